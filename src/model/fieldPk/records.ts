/*
 * Fetches the records of past fights, converts them for display, and passes on the requests to
 * deal with attacks. Both record lists go through `shown`, which changes copies only. Answers to
 * the dealing requests can update the player as well as the PK entity, and their result is kept in
 * a flag on the entity that says whether more is left.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { type FightRecord, isDefence } from '../arena/duels';
import { player } from '../player';
import type { PkOutEntity } from './PkOutEntity';

const field = dsConsts.ArenaRecordEntity;
const deal = dsConsts.ExPkOut;

export interface PkRecord {
  recordDate: FightRecord;
  items: RewardItem[];
}

/** A record holds the stakes from the attacker's side; this converts it to the player's side. */
function shown(pk: PkOutEntity, record: FightRecord): PkRecord {
  // A copy, so that the adjustments below leave the received record as it was.
  const data = { ...record[field.fightData] };
  const isWin = Boolean(record[field.isWin]);
  // Must come before the halving, which then works on 0 for a fight without `isWin`.
  if (!isWin) data.killValue = 0;
  if (isDefence(record)) {
    data.gold = data.expc = 0;
    // Rounded down: a kill value of 5 becomes 2, and a missing one 0.
    data.killValue = Math.floor((data.killValue ?? 0) / 2);
    // In defence the stored PK value is replaced altogether: 0 with `isWin`, else minus
    // `settings[11]`.
    data.pkValue = isWin ? 0 : -(pk.settings[11] ?? 0);
  }
  // The adjusted data takes the place of the old in a new record, and rewards with a count of 0
  // are dropped.
  return {
    recordDate: { ...record, [field.fightData]: data },
    items: createRewardItems(data.items).filter(({ num }) => num),
  };
}

const askToDeal = (pk: PkOutEntity, { fightType }: { fightType: number }): void =>
  pk.ask(cmdID.dealRecord, 'a_pkOut_dealRecord', { fightType });

/** Whether more is left to deal with. */
function takeDeal(pk: PkOutEntity, answer: PlainRecord = {}): boolean {
  // `userData` belongs to the player's entity and `pkOutData` to this one, so they are set
  // separately. An empty answer changes neither and gives false.
  if (answer[deal.userData]) player().set(answer[deal.userData] as PlainRecord);
  pk.merge(answer[deal.pkOutData]);
  return Boolean(answer[deal.hasNewDeal]);
}

/** Past fights in the field, and duels for the ranks. */
export const records = {
  values: {
    cp_battleRecordList: (pk: PkOutEntity): Later<PkRecord[]> =>
      pk.ask(cmdID.getPkRecordList, 'a_pkOut_getPkRecordList'),
    cp_compareRecordList: (pk: PkOutEntity): Later<PkRecord[]> =>
      pk.ask(cmdID.getRankPkRecordList, 'a_pkOut_getRankPkRecordList'),
  },
  commands: {
    [cmdID.dealRecord]: askToDeal,
    [cmdID.dealRankPkRecord]: askToDeal,
    [cmdID.setReadRecord]: (pk: PkOutEntity): void => pk.ask(cmdID.setReadRecord, 'a_pkOut_setPkRecordRead'),
    [cmdID.getRevengeEnemyList]: (pk: PkOutEntity): void =>
      pk.ask(cmdID.getRevengeEnemyList, 'a_pkOut_getRevengeEnemyList'),
    [cmdID.resetBePkKill]: (pk: PkOutEntity): void => pk.ask(cmdID.resetBePkKill, 'a_pkOut_resetBePkKill'),
  },
  answers: {
    [cmdID.getPkRecordList]: (pk: PkOutEntity, list: readonly FightRecord[] = []): void =>
      pk.tell(
        'cp_battleRecordList',
        list.map((record) => shown(pk, record)),
      ),
    [cmdID.getRankPkRecordList]: (pk: PkOutEntity, list: readonly FightRecord[] = []): void =>
      pk.tell(
        'cp_compareRecordList',
        list.map((record) => shown(pk, record)),
      ),
    // `void` discards the value of the assignment, so the handler returns nothing.
    [cmdID.dealRecord]: (pk: PkOutEntity, answer?: PlainRecord): void =>
      void (pk.hasNewDeal = takeDeal(pk, answer)),
    [cmdID.dealRankPkRecord]: (pk: PkOutEntity, answer?: PlainRecord): void =>
      void (pk.hasRankPkNewDeal = takeDeal(pk, answer)),
  },
} satisfies Feature<'pkOutEntity'>;
