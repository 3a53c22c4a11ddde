export { Earnings, earnings } from './earnings';
export { Ladders, ladders } from './ladders';
export { Openings, openings } from './openings';
