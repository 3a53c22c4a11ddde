import { BossBattle, running } from '../../battle/boss/BossBattle';
import { CooperateBattle } from '../../battle/boss/CooperateBattle';
import { BattleMgr } from '../../battle/BattleMgr';

/** Somebody on the map of the running boss fight. A guided fight is always won by the player. */
export const playerOnMap = (userId: number): { iconId?: number; name?: string } | undefined =>
  BattleMgr.isGuideBossBattle
    ? { iconId: BattleMgr.userIco, name: BattleMgr.userName }
    : running(BossBattle)?.getOtherInfo(userId);

export const teamFight = (): CooperateBattle | undefined => running(CooperateBattle);
