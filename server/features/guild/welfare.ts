/*
 * Hands out what a guild member can claim: chests, gift packs and draws from the treasury. The
 * chest answers differ only in their parameter list, the member's marks and the guild total they
 * compare, so they share one helper. Chests and gifts are checked, then marked as taken, then
 * given. Draws are paid for with contribution before the first item is drawn.
 */
import { parameters, rowOf } from '../../../content/data';
import { TREASURES } from '../../../content/tables/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { List } from '../../../src/defs/tables/cells';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { getTreasureLevel } from '../../../src/rules/guild';
import type { Deeds } from '../../players/Deed';
import { goodsOfReward } from '../../players/goods';
import type { Goods } from '../../players/Player';
import type { ById } from '../../players/records';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Call, Feature } from '../Feature';
import { tellStanding } from './news';
import { memberDay, memberWeek, standingOf } from './standing';
import { ownGuild } from './upkeep';

const DRAW_PRICE = parameters[id_c_game.guildAct]![2]!;
const TREASURY_LEVEL = parameters[id_c_game.guildSet]![8]!;
const DRAWS = [1, 10, 100];

const deeds = { guildDraws: { task: task.guildLottery, isTallied: true } } satisfies Deeds;

export const contentsOf = (logicId: number): Goods => rowOf('t_itemLogic', logicId)!.create as Goods;

/** `chests` holds what each needs, and after that what each contains. */
function openChest(call: Call, chests: List<number>, taken: number[], reached: number, sent: unknown): void {
  // The member's list of marks sets how many chests there are, so the index must lie within it.
  const index = whole(sent, 0, taken.length - 1);
  if (taken[index]) refuse('haveReceived');
  if (reached < chests[index]!) refuse('goalNotGet');
  taken[index] = 1;
  // Contents follow the needs in the same flat list: with 5 marks, chest 2 needs chests[2] and
  // contains what chests[7] names.
  call.player.give(contentsOf(chests[index + taken.length]!));
  tellStanding(call);
}

/** What members get from their guild: chests, gift packs and the treasury. */
export const welfare: Feature = {
  deeds,
  answers: {
    a_guildPerson_getGTVitalityChest: (call, { index }) =>
      openChest(
        call,
        parameters[id_c_game.guildVitalityCfg]!,
        memberDay(call.player, call.now).chests,
        ownGuild(call).day.vitality,
        index,
      ),
    a_guildPerson_getGWVitalityChest: (call, { index }) =>
      openChest(
        call,
        parameters[id_c_game.guildWeekVitalityCfg]!,
        memberWeek(call.player, call.now).chests,
        ownGuild(call).week.vitality,
        index,
      ),
    // These chests have marks of their own, and the total they compare is the one that donations
    // raise.
    a_guildPerson_getFuliChest: (call, { index }) =>
      openChest(
        call,
        parameters[id_c_game.guildFuliCfg]!,
        memberDay(call.player, call.now).welfareChests,
        ownGuild(call).day.welfare,
        index,
      ),

    a_guildPerson_getGift(call, { id }) {
      ownGuild(call);
      const row = rowOf('c_guildGift', key(id)) ?? refuse('paramsError');
      // No entry means that the gift was not earned; a set second element means that it was
      // already taken.
      const gift = standingOf(call.player).gifts[row.id] ?? refuse('goalNotGet');
      if (gift[1]) refuse('haveReceived');
      gift[1] = 1;
      call.player.give(goodsOfReward(rowOf('c_reward', row.rewardId!)!));
      tellStanding(call);
    },

    a_guild_lottery(call, { count }) {
      const { player, random, quiet } = call;
      const { level } = ownGuild(call);
      // The comparison is strict, so the text "10" is refused like any number that is not offered.
      const draws = DRAWS.find((offered) => offered === count) ?? refuse('paramsError');
      if (level < TREASURY_LEVEL) refuse('noGuildLevel', TREASURY_LEVEL);
      payContribution(call, draws * DRAW_PRICE);
      // Treasure levels count from 1, the pools from 0.
      const pool = TREASURES[getTreasureLevel(level) - 1];
      const items: ById<number> = {};
      for (let i = 0; i < draws; i++) {
        // The weighted pick returns a place in the pool, whose entries are id, amount and weight.
        const [id, amount] = pool[random.weighted(pool.map(([, , weight]) => weight))];
        // Repeated hits are added up for the answer: two hits on an amount of 5 show as 10.
        items[id] = (items[id] ?? 0) + amount;
        player.give([[id, amount]]);
      }
      player.did(deeds.guildDraws, draws);
      quiet();
      return { [dsConsts.ExGuildData.items]: items };
    },
  },
};

export function payContribution({ player }: Call, points: number): void {
  // Checked ahead of paying, so that a lack of contribution has its own refusal.
  if (player.count(item.guildAct) < points) refuse('ctrbUnenough');
  player.pay([[item.guildAct, points]]);
}
