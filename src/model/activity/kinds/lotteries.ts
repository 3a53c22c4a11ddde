/*
 * Turns the record of a draw activity into the data its screen shows and into flags for what the
 * player can do now. The flags for one and ten draws share one check of price and cap, and each
 * class passes in its own count of draws made, if it has one. getList puts further flags beside
 * these, for chests, a pack or a target. Every getter reads the current record and the player's
 * goods afresh, so nothing has to be kept in step.
 */
import { newDate } from '../../../core/base/serverClock';
import { CommonState } from '../../../defs/consts/states';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { getItemById } from '../../../defs/tables/access';
import { cfg_c_game, cfg_t_itemAngelDemon } from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import type { Draws } from '../../../rules/activity/forms';
import { drawCapOf, FREE_DRAWS, STAGE_DRAWS, usedOf } from '../../../rules/activity/limits';
import { readNumbers } from '../../../rules/text/parameters';
import { HOUR } from '../../../rules/time/serverDays';
import { ActivityBase } from '../ActivityBase';
import { canAfford, chestGoods, held, heldCounts, itemRows } from '../goods';

/** Whether one and ten draws can be paid, and still fit under the cap. */
function openDraws(lottery: Draws, made = 0): [one: boolean, ten: boolean] {
  // Tens are compared in whole blocks: with a cap of 35 and 11 made, 3 > 2 leaves ten draws open,
  // but at 21 made 3 > 3 closes them, while single draws go on until 35.
  const cap = drawCapOf(lottery);
  const count = held(lottery.costItemId);
  return [
    count >= lottery.price && cap > made,
    count >= lottery.price10 && Math.floor(cap / 10) > Math.ceil(made / 10),
  ];
}

/**
 * A claim is looked at first, so a claimed reward stays claimed even when its threshold is no
 * longer reached.
 */
export const rewardState = (isClaimed: boolean, isReached: boolean): number =>
  isClaimed ? CommonState.reward_already : isReached ? CommonState.reward_can : CommonState.reward_cannot;

/**
 * The player's record is read by place: 2 counts all draws, 3 is the time the wait for a free draw
 * runs from, 4 counts free draws, 5 holds the claimed chests and 7 how often the chests were
 * filled.
 */
export class Lottery extends ActivityBase<'lottery'> {
  /** Draws since the chests were last filled. */
  private get stageDraws(): number {
    // If a stage had 100 draws, 230 draws with 2 fillings would leave 30. A missing record gives
    // 0.
    return (this.userActivity?.[2] ?? 0) - STAGE_DRAWS * (this.userActivity?.[7] ?? 0);
  }

  private get chests() {
    const [needs, ids] = getItemById(cfg_c_game, id_c_game.lotteryChestCfg) ?? [];
    const chestIds = readNumbers(ids);
    // Thresholds and chest ids are two parallel lists, so the index joins a threshold to its chest
    // and to its claim.
    return readNumbers(needs).map((need, index) => ({
      need,
      items: chestGoods(chestIds[index]),
      state: rewardState(Boolean(usedOf(this.userActivity?.[5], index)), this.stageDraws >= need),
    }));
  }

  /** Milliseconds until the next free draw comes back. */
  private get needTime(): number {
    const { 3: last = 0, 4: free = 0 } = this.userActivity ?? [];
    const passed = newDate().getTime() - newDate(last).getTime();
    // No wait is shown once the free draws are at their most, or when the stored time is not yet
    // past. If the wait were 5 hours and 2 had passed, 3 hours in milliseconds would remain.
    return free < FREE_DRAWS.most && passed > 0 ? Math.max(0, FREE_DRAWS.hours * HOUR - passed) : 0;
  }

  override get showData() {
    const { showItems, costItemId } = this.actData.lottery;
    // Each getter is read once here, because chests looks up and builds its whole list on every
    // access.
    const { chests, stageDraws, needTime } = this;
    return {
      ...super.showData,
      itemCfg: itemRows(showItems, [costItemId], ...chests.map(({ items }) => items)),
      bagData: heldCounts([costItemId]),
      lotteryChestCfg: getItemById(cfg_c_game, id_c_game.lotteryChestCfg),
      showItems,
      costItems: costItemId,
      needTime,
      stageDraws,
      chests,
    };
  }

  override getList(): [one: boolean, ten: boolean, chests: boolean[]] {
    const [one, ten] = openDraws(this.actData.lottery);
    const chests = this.chests.map(({ state }) => state === CommonState.reward_can);
    // A free draw lights the single draw even when its price cannot be paid.
    return [one || (this.userActivity?.[4] ?? 0) > 0, ten, chests];
  }
}

export class ShopRechargeLottery extends ActivityBase<'shopRechargeLottery'> {
  override get showData() {
    const { showItems = [], exchange, target, lottery } = this.actData;
    const prizes = [lottery.chestId, lottery.mustGetChestId].map(chestGoods);
    return {
      ...super.showData,
      itemCfg: itemRows(showItems, exchange.items, exchange.costItems, target.items, ...prizes, [
        lottery.costItemId,
      ]),
      itemAngelDemonCfg: Object.fromEntries(
        showItems.map((id) => [id, getItemById(cfg_t_itemAngelDemon, id)]),
      ),
      bagData: heldCounts([item.diamond, lottery.costItemId]),
    };
  }

  override getList(): [pack: boolean, target: boolean, one: boolean, ten: boolean] {
    const { exchange, target, lottery } = this.actData;
    // The third place is skipped: the record holds the pack, the target, something not needed
    // here, and the draws made. Without a record all are undefined, and openDraws then counts from
    // 0.
    const [bought, claimed, , draws] = this.userActivity ?? [];
    return [
      !bought && canAfford(exchange.costItems.slice(0, 1)),
      !claimed && (this.exData.diamondWorth ?? 0) >= target.para,
      ...openDraws(lottery, draws),
    ];
  }
}

export class PoolLottery extends ActivityBase<'poolLottery'> {
  override get showData() {
    const { showItems, costItemId } = this.actData.lottery;
    const itemCfg = itemRows(showItems, [costItemId]);
    return { ...super.showData, itemCfg, bagData: heldCounts([costItemId]), showItems };
  }
  override getList(): [one: boolean, ten: boolean] {
    // Place 4 is the number of draws made here, whereas in Lottery the same place counts free
    // draws.
    return openDraws(this.actData.lottery, this.userActivity?.[4]);
  }
}
