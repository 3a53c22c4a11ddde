/*
 * Sets the rules of a story boss fight. enter admits the player to his current stage once enough
 * waves are won, and rolls the loot; win records the stars and opens the next stage.
 */
import { rowOf } from '../../../content/data';
import { rollLoot } from '../../../content/spoils';
import { lootOfStage } from '../../../content/tables/copy/stages';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { jobsOf, stageOf, wavesBefore } from '../../players/story';
import { refuse } from '../../services/refuse';
import type { CopyRules } from './copyFights';

const copy = dsConsts.CopyProgressEntity;

/** The boss at the end of a stage: he shows himself after some waves, and guards the way to the next stage. */
export const stageBoss: CopyRules = {
  enter({ player, random }, copyId) {
    const stage = stageOf(player);
    if (copyId !== stage.copyId) refuse('copyNotPass');
    if (stage.progress[copy.winningStreak] < wavesBefore(stage)) refuse('bossNotPass');
    const { gold, items } = rollLoot(lootOfStage(stage.number).boss, jobsOf(player), () => random.next());
    // A bossID of 0 or none falls back to the monster that has the id of the stage.
    return {
      boss: rowOf('t_monster', stage.row.bossID || copyId)!,
      loot: [[item.gold, gold], ...items],
    };
  },

  win(progress, copyId, stars) {
    progress[copy.copyStar][copyId] = stars;
    // The next boss needs waves of his own. After the last stage no row follows, and nothing is
    // opened.
    progress[copy.winningStreak] = 0;
    if (rowOf('t_copy', copyId + 1)) progress[copy.copyObj][copyId + 1] = 0;
  },
};
