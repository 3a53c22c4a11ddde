/*
 * Hands each hero the arms of his job and raises them by level. Evolution takes arms from level 0
 * to 1, and feeding then adds experience that Arms.grow turns into levels. Where a grade ends no
 * experience is needed, so feeding is refused and a_hero_magicKingUpteps has to take the step into
 * the next grade.
 */
import { parameters, rowOf } from '../../../content/data';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { FIRST_AFFIX_SLOTS } from '../../../src/rules/devilArms';
import type { Feature } from '../Feature';
import { newArms } from '../../players/newPlayer';
import { isOpen } from '../../players/openings';
import { Player } from '../../players/Player';
import { refuse } from '../../services/refuse';
import { Arms } from './Arms';

const hero = dsConsts.HeroEntity;
const { heroData } = dsConsts.ExUserData;

const [FOOD, FOOD_A_FEEDING, EXP_A_FEEDING] = parameters[id_c_game.magicKingCfg]!.map(Number);

/** Arms that have been deformed and can rise. */
function growing(player: Player, sent: unknown): Arms {
  const arms = new Arms(player, sent);
  if (arms.level === 0) refuse('noActivate');
  if (arms.isTop) refuse('lvlMaxed');
  return arms;
}

function feed(player: Player, arms: Arms): void {
  // Refused before paying, so no food is spent at the end of a grade.
  if (arms.needExp === 0) refuse('systemError');
  player.pay([[FOOD, FOOD_A_FEEDING]]);
  arms.record[1] += EXP_A_FEEDING;
  arms.grow();
}

/** Every hero has the arms of his job and no others; early saves held all four. */
function handOutArms({ state }: Player): void {
  for (const record of state.heroes) {
    const own = Object.entries(newArms(record[hero.tempId]));
    const had = record[hero.magicKingData];
    // Entries the hero already has are kept by id, missing ones start fresh and those of other
    // jobs drop out. Running this again therefore changes nothing.
    record[hero.magicKingData] = Object.fromEntries(own.map(([id, fresh]) => [id, had[Number(id)] ?? fresh]));
  }
}

/** The weapons that strike by themselves: deformed once, then fed. */
export const devilArms: Feature = {
  entered: ({ player }) => handOutArms(player),

  deeds: { armsFed: { entrust: entrust.magicKingMoral, spends: FOOD } },

  combat: (_player, record) =>
    Object.values(record[hero.magicKingData]).reduce(
      (sum, [level]) => sum + (rowOf('t_magicKingLvl', level)?.combat ?? 0),
      0,
    ),

  career(player, { level }) {
    if (!isOpen(player, 'devilArm')) return;
    // The youngest hero's arms still wait to be deformed.
    for (const record of player.state.heroes.slice(0, -1)) {
      for (const [id, arms] of Object.entries(record[hero.magicKingData])) {
        // At level 150 this gives (150 - 130) / 4 = 5.
        arms[0] = Math.floor((level - 130) / 4);
        // The set is looked up under the id of the arms themselves, and its first affixes fill the
        // slots that arms begin with.
        arms[2] = rowOf('t_affixRes', Number(id))!.needAffixes!.slice(0, FIRST_AFFIX_SLOTS);
      }
    }
  },

  answers: {
    a_hero_magicKingActivate({ player }) {
      handOutArms(player);
      return { [heroData]: player.state.heroes };
    },

    a_hero_magicKingEvolution({ player }, { magicKingId }) {
      const arms = new Arms(player, magicKingId);
      if (arms.level > 0) refuse('isActivate');
      const [material, count] = arms.row.reqItems!;
      player.pay([[material, count]]);
      // The first affixes go into the bag, not into the slots; the player still has to engrave
      // them.
      player.give((arms.row.initAffixes ?? []).map((id) => [id, 1]));
      arms.record[0] = 1;
      return arms.answer;
    },

    a_hero_magicKingUp({ player }, { magicKingId }) {
      const arms = growing(player, magicKingId);
      feed(player, arms);
      return arms.answer;
    },

    /** Until the food is gone or the grade ends. */
    a_hero_magicKingUp2({ player }, { magicKingId }) {
      const arms = growing(player, magicKingId);
      // The first feeding runs unchecked, so that a refusal from feed reaches the player. The
      // later ones are checked beforehand, so that running out of food ends the loop quietly.
      do feed(player, arms);
      while (!arms.isTop && arms.needExp > 0 && player.count(FOOD) >= FOOD_A_FEEDING);
      return arms.answer;
    },

    a_hero_magicKingUpteps({ player }, { magicKingId }) {
      const arms = growing(player, magicKingId);
      if (arms.needExp > 0) refuse('NoLvlOpen');
      arms.record[0]++;
      // Experience left over at the end of the grade counts now: with 130 gathered and a last need
      // of 100, the remaining 30 were carried to this point.
      arms.grow();
      return arms.answer;
    },
  },
};
