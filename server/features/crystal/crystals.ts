/*
 * Puts breakthrough crystals on heroes and raises them. A worn crystal is the id of a t_itemBreak
 * row, kept in the hero's equipData under the slot that the row's position names. Wearing fills an
 * empty slot and breaking through moves a filled one to the next id; both make their checks first,
 * then pay, then write the record. The deeds read the same slots and add up levels over all
 * heroes.
 */
import { parameters, rowOf } from '../../../content/data';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { isBreakRing } from '../../../src/defs/util/equipSlots';
import type { Feature } from '../Feature';
import { heroOf } from '../../players/heroOf';
import { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { heroData } = dsConsts.ExUserData;

/**
 * The order matters: firstIn uses a slot's place here to find its first crystal in parRingCfg, and
 * career staggers the slots by it.
 */
const SLOTS = Object.values(slot).filter(isBreakRing);
const LEVELS_A_CRYSTAL = 30;

/** The slot of a crystal, which is told by its kind. */
const slotOf = (crystal: number): number => rowOf('t_itemBreak', crystal)?.position ?? refuse('paramsError');
/**
 * A part outside SLOTS finds nothing, so a_smelt_wearParRing refuses it when it compares.
 */
const firstIn = (part: number): number =>
  parameters[id_c_game.parRingCfg]![SLOTS.indexOf(part as (typeof SLOTS)[number])]!;

const levelsIn =
  (part: number) =>
  ({ state }: Player): number =>
    state.heroes.reduce((sum, one) => sum + (rowOf('t_itemBreak', one[hero.equipData][part])?.level ?? 0), 0);

/** Four crystals a hero, each of which is broken through to the next one of its kind. */
export const crystals: Feature = {
  deeds: {
    earthCrystal: { task: task.paralysisUp, total: levelsIn(slot.paralysisRing) },
    waterCrystal: { task: task.reviveUp, total: levelsIn(slot.reviveRing) },
    windCrystal: { task: task.protectUp, total: levelsIn(slot.protectRing) },
    fireCrystal: { task: task.harmUp, total: levelsIn(slot.harmRing) },
  },

  career(player, { level }) {
    const reached = Math.floor(level / LEVELS_A_CRYSTAL);
    for (const record of player.state.heroes) {
      SLOTS.forEach((part, i) => {
        // Later slots lag one step each. At level 120 reached is 4, so the first slot gets its
        // first crystal plus 2, the second plus 1, the third plus 0, and a fourth is left as it
        // was.
        if (reached > i + 1) record[hero.equipData][part] = firstIn(part) + reached - i - 2;
      });
    }
  },

  answers: {
    /** Every slot begins with the first crystal of its kind. */
    a_smelt_wearParRing({ player }, { heroId, breakId }) {
      const record = heroOf(player, heroId);
      const crystal = whole(breakId);
      const part = slotOf(crystal);
      if (record[hero.equipData][part]) refuse('haveEquip');
      if (firstIn(part) !== crystal) refuse('equipNotHere');
      player.pay([[crystal, 1]]);
      record[hero.equipData][part] = crystal;
      return { [heroData]: record };
    },

    a_smelt_ringBreak({ player }, { heroId, breakId }) {
      const record = heroOf(player, heroId);
      const crystal = whole(breakId);
      const part = slotOf(crystal);
      // The request names the crystal worn now, not the one it is to become.
      if (record[hero.equipData][part] !== crystal) refuse('noEquipNow');
      const next = rowOf('t_itemBreak', crystal + 1) ?? refuse('lvMax');
      // The price stands under the id of the next crystal; without such a row no level is asked.
      const { needLvl = 0, reqItems1 = 0, reqCount1 = 0 } = rowOf('c_compound', next.id) ?? {};
      if (player.user[user.lvl] < needLvl) refuse('roleLvlUnable2', needLvl);
      player.pay([[reqItems1, reqCount1]]);
      record[hero.equipData][part] = next.id;
      return { [heroData]: record };
    },
  },
};
