/*
 * Manages the affixes worn by devil arms, the bonuses of their sets and the number of slots.
 * Editing and resetting both end in engrave, which trades the difference between old and new
 * affixes with the bag. setSkills serves two readers: engrave stores the fighting skills in the
 * arms' record, while properties works out the rest whenever it is asked.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { fightingSkills, skillProperties } from '../../players/suitSkills';
import type { Feature } from '../Feature';
import { Player } from '../../players/Player';
import { key, keys, list, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { Arms } from './Arms';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const KERNEL = Number(parameters[id_c_game.magicKingCfg]![6]);
/**
 * These sizes also form the column names skill2, skill5 and skill8.
 */
const SET_SIZES = [2, 5, 8] as const;
const MOST_AT_ONCE = 9999;

const SETS = rowsOf('t_affixRes');

const affixOf = (sent: unknown) => rowOf('t_affix', key(sent)) ?? refuse('paramsError');

const setSkills = (worn: readonly number[]): Pairs =>
  SETS.flatMap((set) => {
    // Smaller bonuses stay when larger ones are reached: six affixes of a set bring both skill2
    // and skill5, where the set has them.
    const count = set.needAffixes!.filter((id) => worn.includes(id)).length;
    return SET_SIZES.filter((size) => count >= size && set[`skill${size}`]).map(
      (size) => set[`skill${size}`]!,
    );
  });

/** Affixes that come off go back into the bag. */
function engrave(player: Player, arms: Arms, wanted: number[]): object {
  const worn = arms.record[2];
  // Just the difference moves: going from affixes 1 and 2 to 2 and 3 costs one piece of 3 and
  // returns one of 1.
  player.pay(wanted.filter((id) => !worn.includes(id)).map((id) => [id, 1]));
  player.give(worn.filter((id) => !wanted.includes(id)).map((id) => [id, 1]));
  arms.record[2] = wanted;
  // Derived from the affixes, so it has to be renewed whenever they change.
  arms.record[4] = fightingSkills(setSkills(wanted));
  const history = player.user[user.getAffixHistory];
  // Affixes taken off stay in the history, and none is entered again when it is worn anew.
  history.push(...wanted.filter((id) => !history.includes(id)));
  return arms.answer;
}

/** What devil arms wear in their slots. */
export const affixes: Feature = {
  properties: (_player, record) =>
    Object.values(record[hero.magicKingData]).flatMap(([, , worn]) => [
      ...worn.flatMap((id) => rowOf('t_affix', id)?.propertys ?? []),
      ...skillProperties(setSkills(worn)),
    ]),

  career(player, { isRich }) {
    if (isRich) player.give([[KERNEL, 10], ...rowsOf('t_affix').map(({ id }) => [id, 1] as const)]);
  },

  answers: {
    a_hero_kingAffixEdit({ player }, { magicKingId, affixArr }) {
      const arms = new Arms(player, magicKingId);
      const wanted = keys(affixArr);
      // An affix without a job fits all arms. affixOf also refuses unknown ids here, before
      // engrave moves anything.
      const isForeign = wanted.map(affixOf).some(({ job }) => job && job !== arms.row.job);
      if (isForeign) refuse('equipNotPerson');
      if (wanted.length > arms.slots) refuse('paramsError');
      return engrave(player, arms, wanted);
    },

    a_hero_resetAffix: ({ player }, { magicKingId }) => engrave(player, new Arms(player, magicKingId), []),

    /** An id stands there once for each piece. */
    a_hero_affixDecompose({ player }, { affixArr }) {
      for (const { id, itemNum } of list(affixArr, affixOf, MOST_AT_ONCE)) {
        player.pay([[id, 1]]);
        player.give([[itemNum![0], itemNum![1]]]);
      }
    },

    a_hero_addAffixLimit({ player }, { magicKingId, count }) {
      const arms = new Arms(player, magicKingId);
      if (arms.extension.next === undefined) refuse('systemError');
      player.pay([[KERNEL, whole(count, 1, 1)]]);
      // Arms works out the extension from this count, so the slots follow by themselves.
      arms.record[3]++;
      return arms.answer;
    },
  },
};
