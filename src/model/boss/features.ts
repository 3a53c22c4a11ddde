export { lootRecords } from './lootRecords';
export { fightsAcross, ownFights } from './wishes';
