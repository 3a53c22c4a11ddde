/*
 * Composes, upgrades and dissolves the gear listed in t_inheritedEquip, all paid in one item, the
 * essence. Heirlooms, built for a job, names the first, next and best template for a part and the
 * price between two templates. Composing charges from the first template up to the chosen one,
 * upgrading from the present one to the next, and dissolving gives back the price from the first
 * up to the piece.
 */
import { parameters, rowOf } from '../../../content/data';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { getEquipTypeByPart } from '../../../src/defs/util/equipSlots';
import { Heirlooms, INHERIT_PARTS } from '../../../src/rules/inherit';
import type { Feature } from '../Feature';
import { heroOf, jobOf } from '../../players/heroOf';
import { mayWear, pieceIn, putOn, remake, takeApart } from '../../players/worn';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const hero = dsConsts.HeroEntity;

/**
 * Cell 0 of this parameter row is the item to pay with; linesOf reads the other cells by job
 * number.
 */
const ESSENCE = Number(parameters[id_c_game.inheritedEquip]![0]);

const linesOf = (job: number): Heirlooms =>
  new Heirlooms(parameters[id_c_game.inheritedEquip]![job], (id) => rowOf('t_inheritedEquip', id));

const isInherited = (template = 0): boolean => rowOf('t_inheritedEquip', template) !== undefined;

/** Pieces for the general parts that grow with the player's level. */
export const inheritedGear: Feature = {
  deeds: { spendingEssence: { task: task.costInheritedItem, spends: ESSENCE } },

  career(player) {
    for (const record of player.state.heroes) {
      const lines = linesOf(jobOf(record));
      const best = lines.best(slot.bracelet2, (id) => mayWear(player, id));
      const worn = record[hero.equipData][slot.bracelet2];
      // The piece given below is one step under the best, and below the first template there is no
      // such step.
      if (best === null || best === lines.first(slot.bracelet2)) continue;
      // Counting down by one relies on neighbouring templates of a line having neighbouring ids.
      putOn(player, record, slot.bracelet2, player.givePiece(best - 1));
      takeApart(player, worn);
    }
  },

  answers: {
    a_equip_compoundEquip({ player }, { itemId, heroId, part: sent }) {
      const record = heroOf(player, heroId);
      const part = whole(sent);
      const lines = linesOf(jobOf(record));
      const best = lines.best(part, (id) => mayWear(player, id)) ?? refuse('NoLvlOpen');
      // An empty slot or ordinary gear may be replaced; inherited gear grows through
      // a_equip_inheritedEquip instead.
      if (isInherited(pieceIn(player, record, part)?.[0])) refuse('equipNotInherit');
      // The player may have gained a level since his screen was drawn: he gets what he has seen.
      const template = whole(itemId, lines.first(part), best);
      player.pay([[ESSENCE, lines.price(lines.first(part), template)]]);
      putOn(player, record, part, player.givePiece(template));
    },

    a_equip_inheritedEquip({ player }, { equipId, heroId }) {
      const record = heroOf(player, heroId);
      // Only worn pieces on the inherit parts are searched, so an id found nowhere there is
      // refused.
      const part = INHERIT_PARTS.find((one) => record[hero.equipData][one] === key(equipId));
      const piece = pieceIn(player, record, part ?? refuse('equipNotHave'))!;
      if (!isInherited(piece[0])) refuse('equipNotLvlup');
      const lines = linesOf(jobOf(record));
      const next = lines.next(piece[0]);
      if (!next || !mayWear(player, next)) refuse('lvlMaxed');
      player.pay([[ESSENCE, lines.price(piece[0], next)]]);
      remake(piece, next);
    },

    /** Gives back what it costs to compose the piece. */
    a_equip_decompoundEquip({ player }, { equipId }) {
      const template = takeApart(player, key(equipId));
      if (!isInherited(template)) refuse('equipNotResolve');
      // The request names no hero, so job and part are derived from the piece's own row.
      const { job, type } = rowOf('t_itemEquip', template)!;
      const lines = linesOf(job!);
      const part = INHERIT_PARTS.find((one) => getEquipTypeByPart(one) === type)!;
      player.give([[ESSENCE, lines.price(lines.first(part), template)]]);
    },
  },
};
