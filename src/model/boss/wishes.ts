/*
 * Maps the screens' commands to methods of a battle entity, once for the own server and once for
 * fights across servers. The steps keep no state and get the entity as their first argument, so
 * both sets can share them. inFight makes the keys for the shared fight commands, and each set
 * adds its own commands for lists and following.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/battleEntity';
import type { BattleRequests, ResultRecord } from '../../defs/protocol/battleMessages';
import type { BattleEntity } from './BattleEntity';

type Kind = BattleRequests['syncBossInfo'];

/** The screens' commands during a fight. Cross-server fights have the same ones with the prefix "cs". */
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

/**
 * Renames each key to the command id that cmdID holds for it: with the prefix "cs", inspireView
 * becomes the value of cmdID.csinspireView.
 */
type InFight<P extends '' | 'cs'> = {
  readonly [K in keyof typeof IN_FIGHT as (typeof cmdID)[`${P}${K}`]]: (typeof IN_FIGHT)[K];
};

/**
 * Does at run time what InFight says in types; the cast is needed because Object.fromEntries loses
 * the single keys. Each name must be in cmdID both plain and with "cs", or its step would land
 * under the key "undefined".
 */
const inFight = <P extends '' | 'cs'>(prefix: P) =>
  Object.fromEntries(
    Object.entries(IN_FIGHT).map(([name, step]) => [
      cmdID[`${prefix}${name as keyof typeof IN_FIGHT}`],
      step,
    ]),
  ) as InFight<P>;

const EVERYWHERE = {
  // On the cross-server entity this has no effect while its client is not connected.
  [cmdID.persistFollowList]: (battles: BattleEntity) => battles.followPersistently(),
  [cmdID.closedQuickBoss]: (battles: BattleEntity, { bossId }: { bossId: number }) =>
    battles.closeOffer(bossId),
};

/** Fights of the own server. */
export const ownFights = {
  commands: {
    ...EVERYWHERE,
    ...inFight(''),
    [cmdID.getBossList]: (battles: BattleEntity, { type }: Kind) => battles.syncBossInfo({ type }),
    [cmdID.followBossList]: (battles: BattleEntity, { type }: Kind) => {
      if (!battles.isFollowed(type)) battles.followBossHp({ type });
    },
    [cmdID.unfollowBossList]: (battles: BattleEntity, { type }: Kind) => {
      // The service knows one list of followed kinds for both ways to it.
      const isKept = [battles, Game.getEntity('csBattleEntity')].some((one) => one.isPersitFollow(type));
      // A kind stays followed if either entity follows it persistently. Leaving a list of devils
      // here must not end what csBattleEntity still needs.
      if (!isKept) battles.unfollowBossHp({ type });
    },
    [cmdID.endGuideBoss]: (battles: BattleEntity, { type }: Kind) =>
      battles.ask(cmdID.endGuideBoss, 'a_boss_endGuideBoss', { bossType: type }),
    [cmdID.hjBossScoreAward]: (battles: BattleEntity, { bossId }: { bossId: number }) =>
      battles.ask(cmdID.hjBossScoreAward, 'a_user_yjBossScoreAward', { bossId }),
  },
  answers: {
    // Only a result that is undefined becomes an empty object; null passes through as it is.
    [cmdID.endGuideBoss]: (_battles: BattleEntity, result: Partial<ResultRecord> = {}) => result,
  },
} satisfies Feature<'battleEntity'>;

/** Fights across servers. */
export const fightsAcross = {
  commands: {
    ...EVERYWHERE,
    ...inFight('cs'),
    [cmdID.getCSBossList]: (battles: BattleEntity, { type }: Kind) => battles.syncBossInfo({ type }),
    [cmdID.followCSBossList]: (battles: BattleEntity, { type }: Kind) => battles.followBossHp({ type }),
    [cmdID.unfollowCSBossList]: (battles: BattleEntity, { type }: Kind) => battles.unfollowBossHp({ type }),
  },
} satisfies Feature<'battleEntity'>;
