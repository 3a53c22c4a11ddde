export { BossLists, bossLists } from './bossLists';
export { lootRecords } from './lootRecords';
export { fightsAcross, ownFights } from './wishes';
