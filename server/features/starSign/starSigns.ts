/*
 * Answers the requests that sign, light and exchange star signs, and turns the lit stars into
 * properties and task progress. The list of signs gives each its place, stars are kept by sign id
 * and trays by place, so a change of signs has to keep the three in step. Where a request costs
 * something, it is paid after the checks and before the records change.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { sumProperties } from '../../../src/rules/medals';
import { CHANGE_FEE, SIGN_OPENINGS, SLOT_OPENINGS } from '../../../src/rules/starSigns';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { key, whole } from '../../services/input';
import { chance } from '../../services/luck';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { litOf, signAt, signsOf, traysOf } from './signs';

const field = dsConsts.HeartStuntEntity;
const { heartStuntData, isSucceed } = dsConsts.ExHeartStuntData;

/** What the stars of a sign give together, by the row of the last lit one. */
const SUMS = new Map<number, Pairs>();
// Relies on the rows coming in rising order, as each adds its own property to the sum of the row
// before. A row without a property starts a sign at nothing: sign 2000 with three lit stars reads
// the sum at 2003.
for (const { lvl, addProperty } of rowsOf('c_heartStuntLvl')) {
  SUMS.set(lvl, addProperty ? sumProperties(SUMS.get(lvl - 1)!, [addProperty]) : []);
}

const recordOf = (player: Player) => ({
  [field.id]: player.id,
  [field.userId]: player.id,
  [field.stateArr]: signsOf(player),
  [field.heartLvlArr]: signsOf(player).map((id) => litOf(player)[id]),
});

const signOf = (id: unknown): number => (rowOf('c_heartStunt', key(id)) ?? refuse('paramsError')).id;

function sign(player: Player, id: number, lit: number): void {
  // `push` returns the new length, so the sign lands at the end and its tray is stored under that
  // same place. Slots without an opening condition begin open, the others closed, and all are
  // empty.
  const place = signsOf(player).push(id) - 1;
  litOf(player)[id] = lit;
  traysOf(player)[place] = SLOT_OPENINGS.map((opening) => [0, opening ? 0 : 1]);
}

function layerOf(player: Player, id: number): number {
  const { series = 1, layer = 1 } = rowOf('c_heartStunt', id)!;
  // With 10 stars to a layer and 5 layers, 25 stars give floor(2.5) + 1 = 3, and 50 stars stay at
  // 5 instead of 6.
  return Math.min(layer, Math.floor(litOf(player)[id] / series) + 1);
}

/** Up to three star signs, whose stars are lit one by one. */
export const starSigns: Feature = {
  answers: {
    a_heartStunt_getInfo: ({ player }) => recordOf(player),

    /** A sign takes the first free place, whichever of the open ones the player has tapped. */
    a_heartStunt_choMenCulMethods({ player }, { index, heartStuntId }) {
      const place = whole(index, 0, SIGN_OPENINGS.length - 1);
      const id = signOf(heartStuntId);
      if (place < signsOf(player).length || signsOf(player).includes(id)) refuse('isActivate');
      sign(player, id, 0);
      return { [heartStuntData]: recordOf(player) };
    },

    a_heartStunt_stuMenCulMethods({ player, random }, { index }) {
      const { id, lit } = signAt(player, index);
      if (!rowOf('c_heartStuntLvl', id + lit + 1)) refuse('lvMax');
      // Price and chance stand in the row of the last lit star; the next row only proves that
      // there is another star to light. The roll comes after the payment, so a failed try costs as
      // much.
      const { cosGold = 0, cosGenqi = 0, succeedPro } = rowOf('c_heartStuntLvl', id + lit)!;
      player.pay([
        [item.gold, cosGold],
        [item.genuineQi, cosGenqi],
      ]);
      const isLit = chance(random, succeedPro);
      if (isLit) litOf(player)[id]++;
      return { [heartStuntData]: recordOf(player), [isSucceed]: isLit };
    },

    /** Stars and tray stay with the place. A sign of another place changes places with this one. */
    a_heartStunt_chaMenCulMethods({ player }, { index, heartStuntId }) {
      const { place, id: old, lit } = signAt(player, index);
      const id = signOf(heartStuntId);
      if (id === old) refuse('isActivate');
      player.pay([[item.diamond, CHANGE_FEE]]);
      const [signs, stars] = [signsOf(player), litOf(player)];
      // The right side is read first, so the old sign gets the stars of `id` before those are
      // overwritten below. With [1000, 2000] and 2000 chosen for place 0, 1000 moves to place 1
      // with the stars of 2000, and 2000 then gets `lit`.
      if (signs.includes(id)) [signs[signs.indexOf(id)], stars[old]] = [old, stars[id]];
      else delete stars[old];
      [signs[place], stars[id]] = [id, lit];
      return { [heartStuntData]: recordOf(player) };
    },
  },

  // Each entry counts, which is why a sign that is exchanged for a free one has to lose its entry.
  // The keys are strings: without `Number`, '1000' + 2 would be '10002'.
  properties: (player) => Object.entries(litOf(player)).flatMap(([id, lit]) => SUMS.get(Number(id) + lit)!),

  /** The last sign is left for the player to begin. */
  career(player, { level }) {
    // At level 100 the first place gets floor(40 / 1.85) = 21 stars and the second floor(40 /
    // 7.85) = 5.
    for (const [place, { id }] of rowsOf('c_heartStunt').slice(0, -1).entries()) {
      if (isOpen(player, SIGN_OPENINGS[place]))
        sign(player, id, Math.floor((level - 60) / (1.85 + place * 6)));
    }
  },

  deeds: {
    starSigns: {
      task: task.heartStunt,
      entrust: entrust.heartStunt,
      reached: (player) => signsOf(player).length,
    },
    starLayer: {
      task: task.heartLayer,
      // The 0 is for a player without signs, for whom `Math.max` would otherwise give -Infinity.
      reached: (player) => Math.max(0, ...signsOf(player).map((id) => layerOf(player, id))),
    },
  },
};
