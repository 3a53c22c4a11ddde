/*
 * Runs the slot machine: a pull draws a grade by weight and then a pet of that grade. The pets are
 * sorted into grades once, when the module loads. A request takes its payment, draws the pulls,
 * gives each pet along with an extra, and then notes the best pet in the history and counts the
 * deeds. The history gets the same `pull` for making up entries, so these follow the same chances.
 */
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { Random } from '../../../src/platform/clock/random';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey } from '../../../src/defs/enums/player';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { parameters, rowsOf } from '../../../content/data';
import { PULLS } from '../../../content/tables/shop';
import type { Feature } from '../Feature';
import { History } from '../history/History';
import type { Deeds } from '../../players/Deed';
import { countsOf } from '../../players/goods';
import { refuse } from '../../services/refuse';

const { bagItems, labaRet } = dsConsts.LabaData;

const BEST = 3;
const pets = rowsOf('t_talisman');
/** The machine promises this very pet for three equal symbols. Its peers come with the grade below. */
const dragon = pets.findLast(({ skillStar }) => skillStar === BEST + 1);

/**
 * One, two and three stars give grades 0, 1 and 2. Four stars would give 3 but are held at 2,
 * except for the dragon, which has grade 3 to itself. A pet without stars counts as having one.
 */
const PETS_BY_GRADE = PULLS.weights.map((_, grade) =>
  pets.filter((pet) => (pet === dragon ? BEST : Math.min((pet.skillStar ?? 1) - 1, BEST - 1)) === grade),
);

function pull(random: Random): [grade: number, pets: [id: number]] {
  const grade = random.weighted(PULLS.weights);
  // Relies on each grade that can be drawn having at least one pet.
  return [grade, [random.pick(PETS_BY_GRADE[grade])!.id]];
}

export const pullHistory = new History('pulls', (random) => ({ items: { [pull(random)[1][0]]: 1 } }));

const deeds = {
  pulling: { task: task.labaPet, entrust: entrust.giftLabaNum },
  petWon: { entrust: entrust.labaPet },
} satisfies Deeds;

/** Every pull brings a pet. Cat food pays first, diamonds the rest. */
export const slotMachine: Feature = {
  deeds,

  answers: {
    a_shop_laba(call, { num }) {
      const { player, random } = call;
      // Accepts just the numbers 1 and 10; a text such as "10" is refused.
      const times = num === 1 || num === 10 ? num : refuse('paramsError');
      const [, food = 0, price = 0] = parameters[id_c_game.labaCfg] ?? [];
      // Ten pulls with 4 portions of food take all 4 and then six times the price in diamonds.
      const fed = Math.min(times, player.count(food));
      player.pay([
        [food, fed],
        [item.diamond, (times - fed) * price],
      ]);
      const pulls = Array.from({ length: times }, () => pull(random));
      const goods = pulls.flatMap(([, [id]]) => [[id, 1] as const, random.pick(PULLS.extras)!]);
      player.give(goods);
      // Among pulls of equal grade the earliest stays, since only a higher one replaces it.
      const [, [best]] = pulls.reduce((one, other) => (other[0] > one[0] ? other : one));
      pullHistory.note(call, { items: { [best]: 1 } });
      const record = player.user[dsConsts.UserEntity.exData];
      record[userExDataKey.labaTotalCount] = Number(record[userExDataKey.labaTotalCount] ?? 0) + times;
      player.did(deeds.pulling, times);
      player.did(deeds.petWon, times);
      // The reels tell what was won.
      call.quiet();
      return { [bagItems]: countsOf(goods), [labaRet]: pulls };
    },
  },
};
