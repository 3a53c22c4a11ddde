/*
 * Runs the tower, whose floors are passed strictly in order, and its treasury. The height in
 * highPaTa is what ties the parts together: it names the one floor that may be entered and the
 * treasury row to draw from. Entering a floor and free draws use up strength, which comes from
 * purchases or as an item that counted moves out of the bag.
 */
import { parameters, rowOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { cmdID as bagCommand } from '../../../src/defs/models/bagEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { allowedToday, countPurchase } from '../../players/copyEntries';
import { isNeighbour } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { copiesOf } from '../../players/story';
import { countToday } from '../../players/today';
import { addStrength, takeStrength } from '../../players/towerStrength';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import type { CopyRules } from './copyFights';
import { guardOf } from './dungeons';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;
const { bagItems, delBagItems } = dsConsts.BagItemChange;

/**
 * The parameter is a text with the copy ids of the lowest and the highest floor.
 */
const [first, last] = parameters[id_c_game.towerCopy]![0]!.split(',').map(Number);
const {
  3: drawStrength = 0,
  4: boughtStrength = 0,
  5: strengthPrice = 0,
  6: drawLevel = 0,
} = parameters[id_c_game.power]!;
const DRAW_DIAMONDS = 1000;
const EXTRA_DRAWS = 5;

/** The award of a floor is paid at once, so it opens the next one. */
const PASSED = [-1, 1];

/** The highest floor that the player has passed, from 1; 0 before the first. */
const heightOf = ({ user: player }: Player): number => player[user.highPaTa];

/** The floors of the tower, one after the other. */
export const towerFloor: CopyRules = {
  enter(call, copyId) {
    const { player, now } = call;
    // At height 0 the floor is first itself; at height 4 it is first + 4, the fifth. A passed
    // floor cannot be entered again.
    if (copyId !== first + heightOf(player)) refuse('copyNotPass');
    takeStrength(player, rowOf('t_copy', copyId)!.power ?? 0, now);
    return guardOf(call, copyId);
  },

  win(progress, copyId, stars, player) {
    // One PASSED array is shared by all floors and players, so it must not be changed in place.
    progress[copy.copyObj][copyId] = PASSED;
    progress[copy.copyStar][copyId] = stars;
    // The lowest floor gives 1, since heights count from 1 and ids from first.
    player.user[user.highPaTa] = copyId - first + 1;
  },
};

/** Strength for the tower, and draws from its treasury. */
export const tower: Feature = {
  career(player, { level }) {
    if (!isNeighbour(player) || !isOpen(player, 'paTa')) return;
    const progress = copiesOf(player, copyTypeKey.paTa);
    // Level 10 gives the floors first to first + 7, so height 8. They go upwards because each win
    // overwrites highPaTa and the last one stays. No strength is taken, as enter is not called.
    for (const floor of range(first, first + Math.floor(level * 0.7)))
      towerFloor.win(progress, floor, 3, player);
  },

  /** Strength is given like any item, and goes from the bag to where the tower takes it. */
  counted({ player, now, push }) {
    const { [user.bag]: bag } = player.user;
    const points = bag[item.strength];
    if (!points) return;
    // The points leave the bag before they are added, so the next count does not find them again.
    delete bag[item.strength];
    addStrength(player, points, now);
    // Clients show what comes into the bag, but no gain of strength, since it also comes back by itself.
    const passing = { [item.strength]: points };
    push(bagCommand.bagItemChange, { [bagItems]: passing, [delBagItems]: passing });
  },

  answers: {
    a_copy_buyPataPower({ player, now }) {
      const bought = countToday(player, counter.buyPataPowerNum, now);
      // A count equal to the allowance passes: with 3 allowed, 3 goes on and 4 is refused.
      if (bought > allowedToday(player, 'power_buy', now)) refuse('buyStrengthOver');
      player.pay([[item.diamond, strengthPrice]]);
      addStrength(player, boughtStrength, now);
    },

    a_copy_paTaTreasury({ player, now, random, quiet }, { free }) {
      // The treasury belongs to the highest passed floor, so without one there is nothing to draw
      // from.
      const height = heightOf(player);
      if (height === 0) refuse('noLevelDown');
      const progress = copiesOf(player, copyTypeKey.paTa);
      if (free) {
        if (player.user[user.lvl] < drawLevel) refuse('formulaNoOpen', drawLevel);
        // Holds once the last floor is passed, as the next floor would then lie beyond last.
        const extra = first + height > last ? EXTRA_DRAWS : 0;
        const drawn = countToday(player, counter.freePataTreasuryNum, now);
        if (drawn > allowedToday(player, 'paTaTreasuryCount', now) + extra) refuse('noFrequency');
        takeStrength(player, drawStrength, now);
      } else {
        const drawn = countPurchase(progress, copyTypeKey.paTa, now);
        if (drawn > allowedToday(player, 'buyPaTaTreasuryCount', now)) refuse('noFrequency');
        // A ticket is used before diamonds.
        const hasTicket = player.count(item.paTaTreasuryTessera) > 0;
        player.pay([hasTicket ? [item.paTaTreasuryTessera, 1] : [item.diamond, DRAW_DIAMONDS]]);
      }
      // Height counts from 1, hence the 1 taken off: height 1 reads the row of first.
      const { treasury = [], exData = [] } = rowOf('t_paTaTreasury', first + height - 1)!;
      const [what, count] = random.pick([...treasury, ...exData])!;
      quiet();
      player.give([[what, count]]);
      return { [result.copyProgress]: progress, [result.items]: { [what]: count } };
    },
  },
};
