import { BossBattleType as kind } from '../../defs/enums/battle';
import { spItemIdKey } from '../../defs/enums/items';
import { userExDataKey as extra } from '../../defs/enums/player';
import type { BossListRecord } from '../../defs/protocol/battleMessages';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_bossOther_cond,
  c_bossOther_expAward,
  c_bossOther_score,
  c_bossOther_showItems,
  cfg_c_game,
  cfg_t_monster,
  t_monster_magicLvl,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getBossCfg } from '../../defs/util/rowReaders';
import { createRewardItems, packItemStruct, type RewardItem } from '../../rules/item/rewards';
import { player } from '../player';
import type { OpenResult } from '../user/unlocking';

/** A boss of a list with his rows. The model and all screens share one such record. */
export interface ListedBoss extends BossListRecord {
  userIdList: string[];
  bossCfg: Row<'c_bossOther'>;
  monsterCfg: Row<'t_monster'>;
  checkCond: OpenResult;
  rewards: RewardItem[];
  /** Differences of magic levels: easy up to the one at 0, hard from that at 2, very hard from that at 3. */
  dangerRange: readonly number[];
  isFollowed: boolean;
  /** Of illusion bosses. */
  yjBossScore?: number;
  /** Of all-people bosses. */
  expCfg?: RewardItem;
  /** In a quick offer: how many fights one entry buys. */
  fightNum?: number;
}

const USUAL_BOX = 1000;

export const magicLvlOf = ({ monsterCfg }: ListedBoss): number => monsterCfg[t_monster_magicLvl] ?? 0;

/** A destiny boss's magic level below 0 tells from which level of the player on he drops nothing any more. */
export const isOutgrown = (type: number, magicLvl: number, ownLvl: number): boolean =>
  type === kind.tianMing && magicLvl < 0 && -magicLvl <= ownLvl;

/** The player's scores for the boxes of illusion bosses, by boss. */
export const boxScores = (): Readonly<Record<number, number | undefined>> =>
  (player().getExData()[extra.yjBossScoreData] as Record<number, number> | undefined) ?? {};
export const boxScoreOf = (bossId: number): number => boxScores()[bossId] ?? 0;
export const boxSizeOf = (row: Row<'c_bossOther'> | null): number => row?.[c_bossOther_score] || USUAL_BOX;

/** Completes the service's record in place; a boss that the tables do not know gives nothing. */
export function enrich(record: BossListRecord): ListedBoss | undefined {
  const { npcId, type } = record;
  const [bossCfg, monsterCfg] = [getBossCfg(npcId), getItemById(cfg_t_monster, npcId)];
  if (!bossCfg || !monsterCfg) {
    console.warn('boss syncinfo bossId:', npcId);
    return undefined;
  }
  const boss: ListedBoss = Object.assign(record, {
    userIdList: record.userIdList ?? [],
    bossCfg,
    monsterCfg,
    checkCond: player().checkOpen(bossCfg[c_bossOther_cond], null, true),
    rewards: createRewardItems(bossCfg[c_bossOther_showItems]),
    dangerRange: getItemById(cfg_c_game, id_c_game.bossDanger) as readonly number[],
    isFollowed: player().getBossFollowList().includes(npcId),
  });
  if (type === kind.huanjingBoss) boss.yjBossScore = boxScoreOf(npcId);
  if (type === kind.quanMing) boss.expCfg = packItemStruct(spItemIdKey.exp, bossCfg[c_bossOther_expAward]);
  return boss;
}
