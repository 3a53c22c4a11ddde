/*
 * Keeps a score per boss in the player's extra data and trades a full box of an illusion boss for
 * its owner reward. addBoxScore raises the score or, given a negative amount, lowers it.
 * openScoreBox makes its refusals first, then draws the items, takes off the price and hands them
 * over.
 */
import { rowOf } from '../../../content/data';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cmdID as bag } from '../../../src/defs/models/bagEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { countsOf } from '../../players/goods';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { refuse } from '../../services/refuse';
import type { Call } from '../Feature';
import { groupDay, MOST_FATIGUE } from './entries';
import { drop } from './spoils';

const { exData } = dsConsts.UserEntity;
const { bagItems } = dsConsts.BagItemChange;

const USUAL_SIZE = 1000;

export const boxScoreOf = ({ user }: Player, bossId: number): number =>
  (user[exData][extra.yjBossScoreData] as ById<number | undefined> | undefined)?.[bossId] ?? 0;

export function addBoxScore(player: Player, bossId: number, more: number): void {
  const score = boxScoreOf(player, bossId) + more;
  ((player.user[exData][extra.yjBossScoreData] ??= {}) as ById<number>)[bossId] = score;
}

/** A full box of an illusion boss holds what his owner gets. */
export function openScoreBox({ player, now, random, quiet, push }: Call, bossId: number): void {
  const row = rowOf('c_bossOther', bossId);
  if (row?.type !== BossBattleType.huanjingBoss) refuse('noBossInfo');
  // A row without a score of its own asks for 1000 points.
  const { score: size = USUAL_SIZE, groupId = 0 } = row;
  if (boxScoreOf(player, bossId) < size) refuse('noReceivedReward');
  if (groupDay(player, groupId, now).num >= MOST_FATIGUE) refuse('guildbosscostsp');
  const items = drop(row.RewardOwner, 1, 1, random);
  // Only one box is paid for and the rest counts on: 2300 points with a size of 1000 leave 1300,
  // enough for another.
  addBoxScore(player, bossId, -size);
  player.give(items);
  quiet();
  push(bag.itemRewardsShow, { [bagItems]: countsOf(items) });
}
