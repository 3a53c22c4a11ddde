import { BattleMgr } from '../../battle/BattleMgr';

interface WithPlayers {
  getOtherInfo(userId: number): { iconId?: number; name?: string } | undefined;
}

interface TeamFight {
  isLeader: boolean;
  isInTeam: boolean;
  bossId: number;
  enterData?: { bossId?: number; extraInfo?: number };
}

/** Somebody on the map of the running boss fight. */
export const playerOnMap = (userId: number): ReturnType<WithPlayers['getOtherInfo']> =>
  BattleMgr.isBossBattle || BattleMgr.isGuideBossBattle
    ? (BattleMgr.battle as unknown as WithPlayers).getOtherInfo(userId)
    : undefined;

export const teamFight = (): TeamFight | undefined =>
  BattleMgr.isCooperateBattle ? (BattleMgr.battle as unknown as TeamFight) : undefined;
