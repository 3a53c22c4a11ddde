/*
 * Works out which carnival rewards can be claimed and what the screen needs to show them. The
 * player's progress is first filled up with empty defaults, and getList compares it with the
 * activity's configured challenges, tiers and exchange rows. The display data also carries the
 * tier that the claim command last stored on the activity entity.
 */
import { Game } from '../../../core/app/Game';
import { spItemIdKey as item } from '../../../defs/enums/items';
import type { ProgressOf } from '../../../rules/activity/forms';
import { capOf, usedOf } from '../../../rules/activity/limits';
import { ActivityBase } from '../ActivityBase';
import { canAfford, heldCounts, itemRows } from '../goods';

type Tier = [normal: boolean, vip: boolean];

/**
 * These arrays and objects are shared by all results that lack the field, so they must not be
 * changed in place.
 */
const NOTHING_DONE: ProgressOf<'carnival'> = {
  task: [],
  challenge: {},
  challengeReward: [],
  lvl: 0,
  point: 0,
  vip: 0,
  rewards: [],
  exchange: [],
};

/** Weeks of tasks whose points climb a ladder of rewards, with challenges and an exchange beside it. */
export class Carnival extends ActivityBase<'carnival'> {
  /** The server leaves out what is still empty. */
  override get userActivity() {
    const entry = super.userActivity;
    // The defaults come first so that the server's fields win. With no entry at all the result
    // stays undefined, which getList uses to return empty lists.
    return entry && { ...NOTHING_DONE, ...entry };
  }
  override get showData() {
    const { tasks, challenge, reward, rewardUp, exchange = [] } = this.actData;
    // It is -1 until a tier is claimed, and after that the text cut from the claim's index.
    const scrollIndex: number | string = Game.getEntity('activityEntity').m_scrollIndex;
    return {
      ...super.showData,
      itemCfg: itemRows(
        ...[...tasks.flatMap(({ task }) => task), ...challenge, ...exchange].map(({ items }) => items),
        ...reward.flatMap(([, normal, vip]) => [normal, vip]),
        ...[rewardUp, ...exchange].map(({ costItems }) => costItems),
      ),
      bagData: heldCounts([item.dScore, item.point, item.token]),
      scrollIndex,
      weekEnd: this.endOf(this.exData.leftTime),
    };
  }

  override getList(): [
    challenges: boolean[],
    tiers: Tier[],
    upgrade: boolean,
    trades: boolean[],
    all: boolean,
  ] {
    const done = this.userActivity;
    if (!done) return [[], [], false, [], false];
    const { challenge, reward, rewardUp, exchange = [] } = this.actData;
    // Tiers count from 0, so level 2 opens tiers 0 and 1. The VIP half also needs the VIP flag,
    // and each half closes once its own reward is taken.
    const tiers = reward.map((_, tier): Tier => {
      const [normal, vip] = done.rewards[tier] ?? [];
      return [done.lvl > tier && !normal, done.lvl > tier && Boolean(done.vip) && !vip];
    });
    // Challenge progress is looked up by type, but its claimed mark by row. Upgrade and trades
    // test just the first cost item. The last flag sums up the tiers alone, not the challenges or
    // trades.
    return [
      challenge.map(({ type, para }, i) => (done.challenge[type] ?? 0) >= para && !done.challengeReward[i]),
      tiers,
      !done.vip && canAfford(rewardUp.costItems.slice(0, 1)),
      exchange.map((row, i) => usedOf(done.exchange, i) < capOf(row) && canAfford(row.costItems.slice(0, 1))),
      tiers.flat().includes(true),
    ];
  }
}
