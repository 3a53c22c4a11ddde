import type { PlainRecord } from '../../core/base/values';
import { cmdID } from '../../defs/models/battleEntity';
import type { BattleRequests } from '../../defs/protocol/battleMessages';
import type { BattleEntity } from './BattleEntity';
import type { BattleFeature } from './feature';

type Wish = (battles: BattleEntity, data: never) => void;
type Kind = BattleRequests['syncBossInfo'];

/** What screens want during a fight. Fights across servers hear the same under names of their own. */
const IN_FIGHT = {
  syncTargetView: (battles: BattleEntity, target: BattleRequests['syncTarget']) => battles.syncTarget(target),
  syncBossOwnerView: (battles: BattleEntity, owner: BattleRequests['syncBossOwner']) =>
    battles.syncBossOwner(owner),
  resetHurtView: (battles: BattleEntity) => battles.resetHurt(),
  inspireView: (battles: BattleEntity) => battles.inspire(),
  getPRewardView: (battles: BattleEntity, idx: number) => battles.getPReward(idx),
  createCooperateMapView: (battles: BattleEntity, bossId: number) => battles.createCooperateMap(bossId),
  syncReviveView: (battles: BattleEntity, way: BattleRequests['syncRevive']) => battles.syncRevive(way),
  kickTeamMemberView: (battles: BattleEntity, userId: number) => battles.kickTeamMember(userId),
  userRankView: (battles: BattleEntity) => battles.userRank(),
  guildRankAllView: (battles: BattleEntity) => battles.guildRankAll(),
};

const inFight = (prefix: '' | 'cs'): BattleFeature['commands'] =>
  Object.fromEntries(
    Object.entries(IN_FIGHT).map(([name, step]) => [
      cmdID[`${prefix}${name as keyof typeof IN_FIGHT}`],
      step as Wish,
    ]),
  );

const EVERYWHERE: BattleFeature['commands'] = {
  [cmdID.persistFollowList]: (battles) => battles.followPersistently(),
  [cmdID.closedQuickBoss]: (battles, { bossId }: { bossId: number }) => battles.closeOffer(bossId),
};

/** Fights of the own server. */
export const ownFights: BattleFeature = {
  commands: {
    ...EVERYWHERE,
    ...inFight(''),
    [cmdID.getBossList]: (battles, { type }: Kind) => battles.syncBossInfo({ type }),
    [cmdID.followBossList]: (battles, { type }: Kind) => {
      if (!battles.isFollowed(type)) battles.followBossHp({ type });
    },
    [cmdID.unfollowBossList]: (battles, { type }: Kind) => {
      if (!battles.isPersitFollow(type)) battles.unfollowBossHp({ type });
    },
    [cmdID.endGuideBoss]: (battles, { type }: Kind) =>
      battles.ask(cmdID.endGuideBoss, 'a_boss_endGuideBoss', { bossType: type }),
    [cmdID.hjBossScoreAward]: (battles, { bossId }: { bossId: number }) =>
      battles.ask(cmdID.hjBossScoreAward, 'a_user_yjBossScoreAward', { bossId }),
  },
  answers: {
    [cmdID.endGuideBoss]: (_battles, result: PlainRecord) => result,
  },
};

/** Fights across servers. */
export const fightsAcross: BattleFeature = {
  commands: {
    ...EVERYWHERE,
    ...inFight('cs'),
    [cmdID.getCSBossList]: (battles, { type }: Kind) => battles.syncBossInfo({ type }),
    [cmdID.followCSBossList]: (battles, { type }: Kind) => battles.followBossHp({ type }),
    [cmdID.unfollowCSBossList]: (battles, { type }: Kind) => battles.unfollowBossHp({ type }),
  },
};
