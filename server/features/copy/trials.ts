/*
 * Fits the shared dungeon rules to the experience and gold trials, which take over everything from
 * dungeons except the members they replace. The experience trial settles its boss and loot on
 * entering. The gold trial enters with no loot and works it out at the end from the waves
 * survived. For copies of the story, both look up the stars already recorded, through starsOf, so
 * that a repeat is not paid again.
 */
import { rowOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { type CopyType, copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey, entrustTaskTypeKey } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { getInitCopyId, isStoryCopy, STORY_COPIES, wavesOf } from '../../../src/rules/copies';
import { readNumbers } from '../../../src/rules/text/parameters';
import { giveFinds } from '../../players/finds';
import { countsOf } from '../../players/goods';
import type { Goods, Player } from '../../players/Player';
import { copiesOf } from '../../players/story';
import type { Call, Feature } from '../Feature';
import { copyWins } from '../task/deeds';
import type { CopyRules } from './copyFights';
import { admit, dungeons, guardOf, lootOf } from './dungeons';

const copy = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;

/**
 * The type in the copy's row picks which of the player's records to read; a copy without stars
 * counts as 0.
 */
const starsOf = (player: Player, copyId: number): number =>
  copiesOf(player, rowOf('t_copy', copyId)!.type as CopyType)[copy.copyStar][copyId] ?? 0;

/** The trial of the story needs no ticket, and so pays only once. */
export const expTrial: CopyRules = {
  ...dungeons,
  tellsExperience: true,
  enter(call, copyId, many) {
    if (!isStoryCopy(copyId)) return dungeons.enter(call, copyId, many);
    const { boss, loot } = guardOf(call, copyId);
    // The boss is spread into a new object, so taking away its experience leaves the one from
    // guardOf unchanged.
    return starsOf(call.player, copyId) > 0 ? { boss: { ...boss, userExp: 0 }, loot: [] } : { boss, loot };
  },
};

/** What so many waves of a gold trial bring, and what comes on top when they are all. */
export function spoilsOfWaves(
  call: Call,
  copyId: number,
  waves: number,
  paid = 0,
): { base: Goods; bonus: Goods } {
  const row = rowOf('t_copy', copyId)!;
  // A row with a single number uses it for each wave and for the bonus alike.
  const [ofWave, ofAll = ofWave] = readNumbers(row.lootDisplay);
  return {
    base: range(paid + 1, waves).flatMap(() => lootOf(call, copyTypeKey.hell, ofWave)),
    bonus: waves > paid && waves === wavesOf(row.randMonsters) ? lootOf(call, copyTypeKey.hell, ofAll) : [],
  };
}

/** Its stars are the waves survived. */
export const goldTrial: CopyRules = {
  ...dungeons,
  mostStars: (copyId) => wavesOf(rowOf('t_copy', copyId)!.randMonsters),
  enter(call, copyId) {
    // Copies of the story skip admit, so they carry no ticket.
    const ticket = isStoryCopy(copyId) ? undefined : admit(call, copyId);
    return { boss: rowOf('t_monster', copyId)!, loot: [], ticket };
  },
  end(call, { copyId, isWin, stars }) {
    const paid = isStoryCopy(copyId) ? starsOf(call.player, copyId) : 0;
    // A lost fight counts as 0 waves whatever its stars, which also rules out the bonus.
    const { base, bonus } = spoilsOfWaves(call, copyId, isWin ? stars : 0, paid);
    giveFinds(call.player, [...base, ...bonus], call.now);
    return { [result.bagItems]: countsOf(base), [result.exItems]: countsOf(bonus) };
  },
};

export const trials: Feature = {
  deeds: {
    goldTrial: {
      task: cTaskTypeKey.hell,
      entrust: entrustTaskTypeKey.hellCopy,
      opening: 'bossCopy',
      isTallied: true,
      done: copyWins(copyTypeKey.hell),
    },
    slimeStory: {
      entrust: entrustTaskTypeKey.battleGuide2,
      // Capped, because several stars still count as one step.
      reached: (player) => Math.min(1, starsOf(player, STORY_COPIES.exp)),
    },
    goddessStory: {
      entrust: entrustTaskTypeKey.battleGuide4,
      reached: (player) => Number(STORY_COPIES.gold in copiesOf(player, copyTypeKey.hell)[copy.copyObj]),
    },
  },

  /** The first trials are behind them; the rich have tickets anyway. */
  career(player, { isRich }) {
    if (!isRich) return;
    const [gold, exp] = [copyTypeKey.hell, copyTypeKey.state].map(getInitCopyId);
    dungeons.win(copiesOf(player, copyTypeKey.hell), gold, goldTrial.mostStars!(gold), player);
    dungeons.win(copiesOf(player, copyTypeKey.state), exp, 3, player);
  },

  answers: {
    a_copy_buyRealmTessera({ player }) {
      player.pay([[item.diamond, rowOf('t_item', item.realmTessera)!.price!]]);
      player.give([[item.realmTessera, 1]]);
    },
  },
};
