export { abyssTrader } from './abyssTrader';
export { buying } from './buying';
export { News } from './news';
export { Offers, offers } from './offers';
export { slotMachine } from './slotMachine';
