export { FightRevive } from './FightRevive';
export { NormalBattle } from './NormalBattle';
