/*
 * Lets heroes make, raise and take apart abyss pieces, and ties these to the badge and codex of
 * `holy.ts` and to the resonance of the set. The answers check the request, pay, change the hero's
 * record or the piece, and mostly end in `appraise`, which writes down the combat power of all
 * three sources. Resonance is state of its own: it rises through `resonate`, which a request of
 * the client or `career` calls, and not when a piece changes. So `appraise` has to come after
 * whatever changes pieces, badge, codex or resonance.
 */
import { parameters, rowOf } from '../../../content/data';
import { combatOfAlone, slotProperties } from '../../../content/growth';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { isHolyEquip } from '../../../src/defs/util/equipSlots';
import { SUIT_SIZES } from '../../../src/rules/suits';
import { readGroups } from '../../../src/rules/text/parameters';
import type { Feature } from '../Feature';
import { heroOf, jobOf } from '../../players/heroOf';
import { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { mayWear, pieceIn, putOn, remake, takeApart } from '../../players/worn';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { activateHoly, feedHoly, holyProperties } from './holy';

const hero = dsConsts.HeroEntity;
const { heroData, extData } = dsConsts.ExUserData;

const PARTS = Object.values(slot).filter(isHolyEquip);
const STONE = item.abyssDimensity;

/**
 * The parameter holds one entry for each job, with a group for each part counted from the sword; a
 * group begins with the item id of the first piece and its price.
 */
const firstFor = (record: HeroRecord, part: number): readonly number[] =>
  readGroups(parameters[id_c_game.holyEquip]![jobOf(record)], ',', ':')[part - slot.sword];

const partOf = (sent: unknown): number => whole(sent, slot.sword, slot.belt);

/**
 * The record keeps a resonance level for each suit size; a size without a matching row adds
 * nothing.
 */
const resonanceProperties = (record: HeroRecord): Pairs =>
  SUIT_SIZES.flatMap(
    (size) => rowOf('t_holyResonance', record[hero.holyRes][size])?.[`resonance${size}`] ?? [],
  );

/** Each size rises as far as that many parts have come. Tells whether any has risen. */
function resonate(player: Player, record: HeroRecord): boolean {
  // An empty part counts as level 0. Sorted downwards, `levels[size - 1]` is the level that at
  // least `size` pieces have: with 4, 2, 2, 1, 0, 0 a size of three stands at 2.
  const levels = PARTS.map((part) => rowOf('t_item', pieceIn(player, record, part)?.[0] ?? 0)?.itemLvl ?? 0);
  levels.sort((a, b) => b - a);
  // Strictly greater, so a level that was reached stays when pieces go, and a repeated call finds
  // nothing to raise.
  const rising = SUIT_SIZES.filter((size) => levels[size - 1] > (record[hero.holyRes][size] ?? 0));
  for (const size of rising) record[hero.holyRes][size] = levels[size - 1];
  return rising.length > 0;
}

/** Notes the combat power of the abyss gear alone, by which players are compared. */
function appraise(player: Player, record: HeroRecord): HeroRecord {
  const worn = PARTS.flatMap((part) => slotProperties(part, { piece: pieceIn(player, record, part)?.[0] }));
  record[hero.holyCombat] = combatOfAlone([
    ...worn,
    ...holyProperties(record),
    ...resonanceProperties(record),
  ]);
  return record;
}

/**
 * Counts over the heroes together: two heroes with three pieces each make six.
 */
const piecesWorn = (player: Player): number =>
  player.state.heroes.flatMap((record) => PARTS.filter((part) => pieceIn(player, record, part))).length;

/** Six pieces that grow step by step, badge and codex, and the resonance of the pieces. */
export const abyssGear: Feature = {
  deeds: { composingAbyss: { entrust: entrust.hellComposeNum, reached: piecesWorn } },

  // The pieces count like all that are worn.
  properties: (_player, record) => [...holyProperties(record), ...resonanceProperties(record)],

  career(player, { level }) {
    // Level 74 gives no step, 75 one and 100 two. With two steps three parts are filled; the cap
    // leaves the last part empty however high the level.
    const steps = Math.floor((level - 50) / 25);
    if (steps < 1) return;
    for (const record of player.state.heroes) {
      for (const part of PARTS.slice(0, Math.min(steps + 1, PARTS.length - 1))) {
        // Relies on the ids of a part's pieces following each other: step 1 gives the first piece,
        // step 2 the next id.
        putOn(player, record, part, player.givePiece(firstFor(record, part)[0] + steps - 1));
      }
      // Level and experience of the badge, then of the codex. The codex lags one step behind, so
      // at one step it is not yet activated.
      record[hero.holyArr] = [steps, 0, steps - 1, 0];
      resonate(player, record);
      appraise(player, record);
    }
  },

  answers: {
    a_equip_compoundHolyEquip({ player }, { heroId, part: sent }) {
      const record = heroOf(player, heroId);
      const part = partOf(sent);
      if (pieceIn(player, record, part)) refuse('isActivate');
      const [template, price] = firstFor(record, part);
      if (!mayWear(player, template)) refuse('roleLvlUnable');
      // The first entry of the parameter is the item in which the price is paid.
      player.pay([[Number(parameters[id_c_game.holyEquip]![0]), price]]);
      putOn(player, record, part, player.givePiece(template));
      appraise(player, record);
      return { [extData]: part };
    },

    a_equip_holyEquipLevelUp({ player }, { heroId, part: sent }) {
      const record = heroOf(player, heroId);
      const part = partOf(sent);
      const piece = pieceIn(player, record, part) ?? refuse('noEquipNow');
      const { nextId, num = 0 } = rowOf('t_holyEquip', piece[0])!;
      // A piece without a successor is at the end of its line.
      if (!nextId) refuse('lvlMaxed');
      if (!mayWear(player, nextId)) refuse('roleLvlUnable2', rowOf('t_item', nextId)!.level!);
      player.pay([[STONE, num]]);
      remake(piece, nextId);
      appraise(player, record);
      return { [extData]: part };
    },

    a_equip_decompoundHolyEquip({ player }, { equipId }) {
      // The piece is gone before its row is looked up; for a piece that has no row here, the
      // refusal brings it back.
      const row = rowOf('t_holyEquip', takeApart(player, key(equipId))) ?? refuse('equipNotResolve');
      player.give([[STONE, row.costValue ?? 0]]);
    },

    a_hero_holyActivate({ player }, { heroId, index }) {
      const record = heroOf(player, heroId);
      activateHoly(record, whole(index, 0, 1));
      return { [heroData]: appraise(player, record), [extData]: index };
    },

    a_hero_holyFos({ player }, { heroId, index, items }) {
      const record = heroOf(player, heroId);
      feedHoly(player, record, whole(index, 0, 1), items);
      return { [heroData]: appraise(player, record), [extData]: index };
    },

    a_hero_actHolyRes({ player }, { heroId }) {
      const record = heroOf(player, heroId);
      // A request that would raise no size is refused, so the client has to ask after the pieces
      // have grown.
      if (!resonate(player, record)) refuse('nonstandard');
      return appraise(player, record);
    },
  },
};
