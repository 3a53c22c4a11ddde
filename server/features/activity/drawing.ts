import { activityId, plans } from '../../../content/activities/calendar';
import type { Prize } from '../../../content/activities/Plan';
import { rowOf } from '../../../content/data';
import { itemGetTypeKey } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Random } from '../../../src/platform/clock/random';
import type { Draws, Good, Goods, Kind } from '../../../src/rules/activity/forms';
import { drawCapOf } from '../../../src/rules/activity/limits';
import { countsOf } from '../../players/goods';
import type { Player } from '../../players/Player';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Call } from '../Feature';
import { History } from '../history/History';
import { unpackPartners } from '../partner/joining';
import { Run } from './Run';

const { lotteryItemsArr, exItem } = dsConsts.ExActivityData;
const { tempId } = dsConsts.HeroEntity;

const TEN = 10;

export function pick(random: Random, prizes: readonly Prize[]): Good {
  const [id, count] = prizes[random.weighted(prizes.map(([, , weight]) => weight))];
  return [id, count];
}

const winners = (kind: Kind) =>
  new History(`winners-${kind}`, (random) => ({ items: countsOf([pick(random, plans[kind].prizes!)]) }));

/** The latest prizes of the activities that list them. */
const HISTORIES = new Map(
  (['lottery', 'shopRechargeLottery', 'poolLottery', 'twoWeekTurnTable'] as const).map((kind) => [
    activityId(kind),
    winners(kind),
  ]),
);

export const readWinners = (call: Call, id: unknown): readonly object[] =>
  HISTORIES.get(whole(id))?.read(call) ?? [];

/** Gives prizes without a word: the page shows them one by one, and introduces the partners among them. */
export function win(run: Run, prizes: Goods, extra: Goods = []): object {
  const { call, player } = run;
  call.quiet();
  player.give([...prizes, ...extra]);
  unpackPartners(call, itemGetTypeKey.event);
  const rarest = prizes.reduce((best, one) => (gradeOf(one) > gradeOf(best) ? one : best));
  HISTORIES.get(run.id)?.note(call, { items: countsOf([rarest]) });
  return { [lotteryItemsArr]: prizes.map((prize) => countsOf([prize])), [exItem]: countsOf(extra) };
}

const gradeOf = ([id]: Good): number => rowOf('t_item', id)?.color ?? 0;

const jobOf = (id: number): number | undefined => rowOf('t_itemEquip', id)?.job;

/** Gear is only promised for jobs that the player has. */
function suits({ state }: Player, [id]: Prize): boolean {
  const job = jobOf(id);
  return !job || state.heroes.some((hero) => rowOf('t_hero', hero[tempId])?.job === job);
}

/** Among ten prizes one is of those that the activity promises. A job's gear among the others stands for these. */
export function drawPrizes({ call: { random }, plan, player }: Run, times: number): Goods {
  const sure = plan.sure?.filter((prize) => suits(player, prize));
  const prizes = Array.from({ length: times }, () => {
    const prize = pick(random, plan.prizes!);
    return sure && jobOf(prize[0]) ? pick(random, sure) : prize;
  });
  if (sure && times === TEN) prizes[random.whole(0, TEN - 1)] = pick(random, sure);
  return prizes;
}

export function oneOrTen(sent: unknown): 1 | 10 {
  const times = key(sent);
  return times === 1 || times === TEN ? times : refuse('paramsError');
}

/** Takes the price of one or ten draws that must fit under the cap. */
export function payDraws({ player }: Run, lottery: Draws, times: 1 | 10, made: number): void {
  if (made + times > drawCapOf(lottery)) refuse('lotteryTimesUnenough');
  player.pay([[lottery.costItemId, times === 1 ? lottery.price : lottery.price10]]);
}
