import { newActivityTypeKey as type } from '../../src/defs/enums/activities';
import { FIXED_ID, type Kind } from '../../src/rules/activity/forms';
import { thing, thingTables } from '../tables/item';
import type { Tables } from '../tables/table';
import { say } from '../tables/words';
import { rules } from '../texts/text';
import { carnival } from './carnival';
import { draws, drawTables } from './draws';
import { exchanges, swapMeet } from './exchanges';
import { fishingTables } from './fishing';
import { goods } from './goods';
import { offers, packTables } from './offers';
import type { Plan } from './Plan';
import { sevenTarget } from './sevenTarget';
import { targets } from './targets';

/** One activity of each kind. */
export const plans: { readonly [K in Kind]: Plan<K> } = {
  ...offers,
  ...targets,
  ...exchanges,
  ...draws,
  ...carnival,
  ...sevenTarget,
};

export const KINDS = Object.keys(type) as Kind[];

/** An activity's id is the number of its kind, but clients expect two at other ids, and these swap with them. */
const MOVED: { readonly [K in Kind]?: number } = {
  feeding: FIXED_ID.feeding,
  firstRecharge: type.feeding,
  exchangeRebate: FIXED_ID.rebate,
  monthCard: type.exchangeRebate,
};

export const activityId = (kind: Kind): number => MOVED[kind] ?? type[kind];

/** An activity's place in the calendar. */
export interface Entry<K extends Kind = Kind> {
  readonly id: number;
  readonly kind: K;
  readonly plan: Plan<K>;
}

export const entryOf = <K extends Kind>(kind: K): Entry<K> => ({
  id: activityId(kind),
  kind,
  plan: plans[kind],
});

/** One of each kind, and a second exchange. */
export const ENTRIES: readonly Entry[] = [
  ...KINDS.map((kind) => entryOf(kind)),
  { id: 1000 + type.itemExchange, kind: 'itemExchange', plan: swapMeet },
];

/** Clients fetch these texts by their language ids. */
export const HELP_IDS = new Map(ENTRIES.map(({ id, plan }) => [id, say(rules(...plan.help))]));

const things = thingTables([
  thing(goods.dragonScale, '龙鳞', 3, 'BOSS身上掉下来的鳞片，屠龙远征的市场收它。', { ways: ['bosses'] }),
  thing(goods.dragonClaw, '龙爪', 4, '还很锋利，拿的时候小心。屠龙远征的市场收它。', {
    ways: ['bosses', 'worldBoss'],
  }),
  thing(goods.dragonHeart, '龙珠', 5, '贴近耳朵能听见打呼噜。屠龙远征的市场收它。', { ways: ['worldBoss'] }),
  thing(goods.summons, '招募令', 4, '招募转盘每转一次送一枚，可以兑换伙伴。', { ways: ['limited'] }),
]);

export const activityTables: readonly Tables[] = [things, packTables, drawTables, fishingTables];
