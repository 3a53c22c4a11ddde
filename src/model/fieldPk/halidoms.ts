/*
 * Keeps the halidoms that the player holds, and works out which are still guarded and which boxes
 * the others can be made into. The server's list is stored raw in `heldHalidoms`; times, counts
 * and boxes are computed from it at each call, since they depend on the clock. Composing a box, or
 * word of a change, does not alter the list here but asks for it again, and that answer publishes
 * both the list and the boxes. The news about halidoms are converted and told without being
 * stored.
 */
import { localStore } from '../../core/base/localStore';
import { newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { LocalKeys } from '../../defs/consts/storage';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import {
  cfg_t_item,
  cfg_t_itemLogic,
  cfg_t_treasure,
  t_itemLogic_create,
  t_treasure_guardTime,
  t_treasure_items,
} from '../../defs/tables/columns';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { getSecondsBetween } from '../../rules/time/dates';
import type { PkOutEntity } from './PkOutEntity';

const held = dsConsts.TreasureInfo;
const news = dsConsts.TreasureRecordEntity;
/**
 * Only this status counts down; any other makes the halidom unlocked at once.
 */
const GUARDED = 1;

interface HeldHalidom {
  [held.itemId]: number;
  [held.openTime]: Time;
  [held.status]: number;
}

export interface Halidom {
  itemId: number;
  itemCfg: Row<'t_item'>;
  /** Seconds for which it must still be guarded; it is unlocked from 0 down. */
  leftTime: number;
}

export interface HalidomBox {
  index: number;
  boxId: number;
  /** The halidom and the box. */
  costCfg: Row<'t_item'>;
  itemCfg: Row<'t_item'>;
  /**
   * How many unlocked halidoms the box takes, whatever their kind.
   */
  needCount: number;
  unlockCount: number;
  isCompose: boolean;
  /**
   * Counts by item id.
   */
  createItems: Counts;
}

export interface HalidomBoxes {
  boxList: HalidomBox[];
  /** The first box that can be made, else 0. */
  canCompoundMax: number;
  unlockCount: number;
  lockCount: number;
  costCfg: Row<'t_item'>;
}

export interface HalidomNews {
  data: PlainRecord;
  /** As in `treasureRecordTypeKey`. */
  type: number;
  userName: string;
  reward: RewardItem[];
  time: Time;
  itemCfg: Row<'t_item'> | null;
}

/**
 * The id must be in the item table: the `!` is for the compiler only and checks nothing at run
 * time.
 */
const itemRow = (id: number): Row<'t_item'> => getItemById(cfg_t_item, id)!;

/** Halidoms are guarded for a while, and then made into boxes. Those that the tables do not know are left out. */
export class Halidoms {
  /** Undefined until the server has sent the list. */
  heldHalidoms: readonly HeldHalidom[] | undefined = undefined;
  /** The one whose boxes were asked for last. */
  chosenHalidom: number | undefined = undefined;

  /**
   * The `this` type demands the entity, because `ask` is not a method of this class.
   */
  reqHalidomList(this: PkOutEntity): void {
    this.ask(cmdID.getHalidomList, 'a_treasure_getExPkOutInfo');
  }

  getHalidomList(): Halidom[] {
    // Before the list has arrived this gives an empty list, so the counts below are 0 and not
    // undefined.
    return (this.heldHalidoms ?? []).flatMap(
      ({ [held.itemId]: itemId, [held.openTime]: since, [held.status]: status }) => {
        const row = getItemById(cfg_t_treasure, itemId);
        if (!row) return [];
        // May go below 0. With a guard time of 3600 seconds, 600 seconds after `openTime` leave
        // 3000, and 4000 seconds leave -400, which counts as unlocked.
        const left = (row[t_treasure_guardTime] ?? 0) - getSecondsBetween(newDate(since), newDate());
        return [{ itemId, itemCfg: itemRow(itemId), leftTime: status === GUARDED ? left : 0 }];
      },
    );
  }

  /** Of all kinds together. */
  getHalidomUnlockNum(): number {
    // This test and the one in `getHalidomlockNum` must stay opposites, so that a listed halidom
    // falls into exactly one of the two counts.
    return this.getHalidomList().filter(({ leftTime }) => leftTime <= 0).length;
  }
  getHalidomlockNum(): number {
    return this.getHalidomList().filter(({ leftTime }) => leftTime > 0).length;
  }

  /**
   * One box for each pair in the treasure row, in table order; an unknown halidom gives none. With
   * 4 unlocked, a box that needs 3 can be made and one that needs 5 cannot.
   */
  getHalidomBoxList(itemId: number): HalidomBox[] {
    const unlockCount = this.getHalidomUnlockNum();
    return (getItemById(cfg_t_treasure, itemId)?.[t_treasure_items] ?? []).map(
      ([needCount, boxId], index) => ({
        index,
        boxId,
        costCfg: itemRow(itemId),
        itemCfg: itemRow(boxId),
        needCount,
        unlockCount,
        isCompose: unlockCount >= needCount,
        createItems: Object.fromEntries(
          (getItemById(cfg_t_itemLogic, boxId)?.[t_itemLogic_create] ?? []).map(([id, count]) => [id, count]),
        ),
      }),
    );
  }

  /** With `checkLocal`, boxes of which the player does not want to be reminded do not count. */
  checkHalidomBoxCompose(itemId: number, checkLocal = true): boolean {
    // Becomes an empty record when `checkLocal` is off or nothing is stored. A box without an
    // entry counts as wanted, so only a stored `false` silences it.
    const reminds = (checkLocal && localStore.get<Record<number, boolean>>(LocalKeys.halidomRemind)) || {};
    return this.getHalidomBoxList(itemId).some(
      ({ boxId, isCompose }) => isCompose && (reminds[boxId] ?? true),
    );
  }
}

const askAgain = (pk: PkOutEntity): void => pk.reqHalidomList();

export const halidoms = {
  values: {
    // An empty list from the server is still a list, so a player without halidoms does not cause a
    // request at each reading.
    cp_halidomList: (pk: PkOutEntity): Later<Halidom[]> =>
      pk.heldHalidoms ? pk.getHalidomList() : pk.reqHalidomList(),
    cp_halidomBox: (
      pk: PkOutEntity,
      { itemId = pk.chosenHalidom }: { itemId?: number },
    ): HalidomBoxes | undefined => {
      // Neither given nor chosen before: there is nothing to show yet.
      if (itemId === undefined) return undefined;
      // Remembered so that a later call without an id, as after a new list, shows the same
      // halidom.
      pk.chosenHalidom = itemId;
      const boxList = pk.getHalidomBoxList(itemId);
      // A `canCompoundMax` of 0 stands for the first box as well as for none; `isCompose` of that
      // box tells them apart.
      return {
        boxList,
        canCompoundMax: Math.max(
          0,
          boxList.findIndex(({ isCompose }) => isCompose),
        ),
        unlockCount: pk.getHalidomUnlockNum(),
        lockCount: pk.getHalidomlockNum(),
        costCfg: itemRow(itemId),
      };
    },
    cp_haliodmRecord: (pk: PkOutEntity): Later<HalidomNews[]> =>
      pk.ask(cmdID.getHalidomRecord, 'a_pkOut_getTreasurePkRecordList'),
  },

  commands: {
    [cmdID.halidomCompose]: (pk: PkOutEntity, { itemId, boxId }: { itemId: number; boxId: number }): void =>
      pk.buy(cmdID.halidomCompose, 'a_treasure_compose', { itemId, boxId }),
    [cmdID.openTreasure]: (pk: PkOutEntity, { id }: { id: number }): void =>
      pk.ask(cmdID.openTreasure, 'a_treasure_open', { id }),
    [cmdID.getHalidomRecord]: (pk: PkOutEntity): void => pk.publish('cp_haliodmRecord'),
  },

  answers: {
    [cmdID.getHalidomList]: (pk: PkOutEntity, answer: PlainRecord = {}): PlainRecord => {
      // An answer without the list is stored as an empty one, which also marks it as received. It
      // must be stored before the publishing, since both values are computed from it.
      pk.heldHalidoms = (answer[dsConsts.ExPkOutInfo.treasureInfo] ?? []) as HeldHalidom[];
      pk.publish('cp_halidomList');
      // The empty argument makes the value fall back on `chosenHalidom`.
      pk.publish('cp_halidomBox', {});
      return answer;
    },
    [cmdID.halidomCompose]: askAgain,
    [cmdID.HalidomChange]: askAgain,
    [cmdID.getHalidomRecord]: (pk: PkOutEntity, list: readonly PlainRecord[] = []): void =>
      pk.tell(
        'cp_haliodmRecord',
        list.map((data) => ({
          data,
          type: data[news.recordType] as number,
          userName: data[news.userName] as string,
          reward: createRewardItems(data[news.items] as Counts | undefined),
          time: data[news.recordDate] as Time,
          itemCfg: getItemById(cfg_t_item, data[news.treasureId] as number),
        })),
      ),
  },
} satisfies Feature<'pkOutEntity'>;
