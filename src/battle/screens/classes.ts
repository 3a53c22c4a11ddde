export { FightRevive } from './FightRevive';
export { GodnessBattle } from './GodnessBattle';
export { NormalBattle } from './NormalBattle';
