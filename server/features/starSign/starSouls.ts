/*
 * Opens the slots in the trays of star signs, moves souls between them and the bag, and makes
 * higher souls out of materials. `slotAt` finds the slot that a request names and hands out the
 * pair [soul, isOpened] itself, so the answers change the player's record by writing into it.
 * Properties and task progress are read from the same pairs. `career` fills only trays that exist
 * already, so the signs have to be signed before it runs.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { SOUL_DUST } from '../../../content/tables/starSoul';
import { starSoulTypeLimit } from '../../../src/defs/consts/slots';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { SLOT_OPENINGS, type SoulSlot } from '../../../src/rules/starSigns';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { signAt, signsOf, traysOf } from './signs';

/** Ready-made players wear souls of this level. */
const WORN_LEVEL = 3;
/** The soul dust of rich ones. */
const RICHES = 2000;

const slotsOf = (player: Player): SoulSlot[] => Object.values(traysOf(player)).flat();

/**
 * A soul whose row names no kind counts as kind 0.
 */
const fits = (slot: number, type = 0): boolean =>
  (starSoulTypeLimit[slot] as readonly number[]).includes(type);

function slotAt(player: Player, { index, slotIndex }: { index?: unknown; slotIndex?: unknown }) {
  const { place, lit } = signAt(player, index);
  const number = whole(slotIndex, 0, SLOT_OPENINGS.length - 1);
  const opening = SLOT_OPENINGS[number];
  // A slot without a condition cannot be opened by request, as it is open from the start. The
  // others are judged with the stars of the sign they belong to.
  const mayOpen = opening !== undefined && isOpen(player, opening, { stars: lit });
  return { number, slot: traysOf(player)[place][number], mayOpen };
}

function takeOff(player: Player, slot: SoulSlot): void {
  // The soul goes back into the bag while the slot still names it; an empty slot has nothing to
  // give.
  if (slot[0]) player.give([[slot[0], 1]]);
  slot[0] = 0;
}

/** The souls that are worn in the trays of the star signs. */
export const starSouls: Feature = {
  answers: {
    a_heartStunt_openSlot({ player }, args) {
      const { slot, mayOpen } = slotAt(player, args);
      if (slot[1]) refuse('isActivate');
      if (!mayOpen) refuse('conditionMiss');
      slot[1] = 1;
      return {};
    },

    a_heartStunt_wearStarSoul({ player, quiet }, args) {
      const { number, slot } = slotAt(player, args);
      const { id, type } = rowOf('c_starSoul', key(args.starSoulId)) ?? refuse('paramsError');
      if (!slot[1]) refuse('noActivate');
      if (!fits(number, type)) refuse('paramsError');
      // A soul that only goes back into the bag is no gain.
      if (slot[0]) quiet();
      // The new soul leaves the bag before the old one returns to it, so the soul in the slot
      // cannot pay for its own replacement. The slot is written last, because `takeOff` reads the
      // old soul from it and then sets it to 0.
      player.pay([[id, 1]]);
      takeOff(player, slot);
      slot[0] = id;
      return {};
    },

    a_heartStunt_takeOffStarSoul({ player, quiet }, args) {
      const { slot } = slotAt(player, args);
      if (!slot[0]) refuse('noItem');
      quiet();
      takeOff(player, slot);
      return {};
    },

    a_heartStunt_levelUpStarSoul({ player }, { starSoulId }) {
      // The id names the soul to be made, not one that is used up: the price is what its row
      // needs. The result goes into the bag, and no slot is touched.
      const { id, needItems } = rowOf('c_starSoul', key(starSoulId)) ?? refuse('paramsError');
      if (!needItems) refuse('equipNotComp');
      player.pay(needItems.map(([material, count]) => [material, count]));
      player.give([[id, 1]]);
      return {};
    },
  },

  // An empty slot holds soul 0, and whatever has no row or no properties adds nothing.
  properties: (player) => slotsOf(player).flatMap(([soul]) => rowOf('c_starSoul', soul)?.propertys ?? []),

  career(player, { isRich }) {
    const souls = rowsOf('c_starSoul');
    for (const place of signsOf(player).keys()) {
      for (const [number, slot] of traysOf(player)[place].entries()) {
        // Open slots get the first soul of the table that has the level and fits. It is written
        // straight into the slot, without passing through the bag.
        if (slot[1]) slot[0] = souls.find(({ type, lvl }) => lvl === WORN_LEVEL && fits(number, type))!.id;
      }
    }
    if (!isRich) return;
    player.give([[SOUL_DUST, RICHES]]);
    // Two souls each of levels 1 and 4, the latter one level above the worn ones.
    for (const { id, lvl } of souls) if (lvl === 1 || lvl === WORN_LEVEL + 1) player.give([[id, 2]]);
  },

  deeds: {
    soulSlots: {
      entrust: entrust.activeStarNum,
      reached: (player) => slotsOf(player).filter(([, isOpened]) => isOpened).length,
    },
    souls: {
      entrust: entrust.wearSoulNum,
      reached: (player) => slotsOf(player).filter(([soul]) => soul).length,
    },
  },
};
