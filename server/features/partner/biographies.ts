/*
 * Derives each chapter's progress from the player's own state, remembers the result per player and
 * pays a chapter's reward when it is claimed. A recount fills and refreshes the remembered
 * chapters; they are pushed on entering, whenever a later recount finds a change, and after a
 * claim. The memory starts empty, so a recount has to come before anything reads it.
 */
import { cHeroTaskKey as kind } from '../../../src/defs/enums/tasks';
import { cmdID, prop_TaskEntity } from '../../../src/defs/models/taskEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { equal } from '../../../src/core/base/values';
import { type Chapter, ChapterState, type PartnerRecord, starOf } from '../../../src/rules/partner';
import { rowOf, rowsOf } from '../../../content/data';
import { type Call, type Feature, keepsake } from '../Feature';
import { petsOwned } from '../pet/pets';
import type { Goods, Player } from '../../players/Player';
import { stageOf } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { partnerOf } from './partners';

const user = dsConsts.UserEntity;
const { userData, extData } = dsConsts.ExUserData;

/** How far the player has come, by the kind of a chapter's task. */
const PROGRESS: Readonly<Record<number, (player: Player, partner: PartnerRecord) => number>> = {
  [kind.initHero]: () => 1,
  [kind.heroStar]: (_, partner) => starOf(partner),
  [kind.heroNum]: (player) => Object.keys(player.user[user.heroData]).length,
  // The current stage does not count: at number 5 the progress is 4.
  [kind.normalBoss]: (player) => stageOf(player).number - 1,
  [kind.petNumbers]: (player) => petsOwned(player).length,
  [kind.equipRefineNum]: ({ state }) =>
    state.heroes
      .flatMap((record) => record[dsConsts.HeroEntity.refineArr])
      .reduce((sum, level) => sum + level, 0),
};

/**
 * Built once at load. The place of a row in its list is the chapter's index, by which a claim
 * names it.
 */
const TASKS = new Map(
  rowsOf('t_hero').map(({ id }) => [id, rowsOf('t_heroTask').filter(({ heroId }) => heroId === id)]),
);

/** The chapters of each owned partner, as the client last heard of them. */
const chaptersOf = keepsake<Record<number, Chapter[]>>('biographies', () => ({}));

/** Brings the chapters in line with the player's progress, and tells whether any has changed. */
function count(player: Player): boolean {
  const all = chaptersOf(player);
  let isChanged = false;
  for (const [id, tasks] of TASKS) {
    const partner = player.user[user.heroData][id];
    if (!partner) continue;
    const chapters = tasks.map(({ id: taskId, type = 0, target = 0 }, index): Chapter => {
      const known = all[id]?.[index];
      // A chapter that is done stays done, even if the count behind it falls later.
      if (known && known[2] !== ChapterState.open) return known;
      // With a target of 3, two stars give [taskId, 2, open] and five give [taskId, 3, done].
      const progress = Math.min(target, PROGRESS[type](player, partner));
      return [taskId, progress, progress < target ? ChapterState.open : ChapterState.done];
    });
    // Compare before the next line overwrites the old list. Once a change is found the comparison
    // is skipped, but the new list is still stored.
    isChanged ||= !equal(chapters, all[id]);
    all[id] = chapters;
  }
  return isChanged;
}

const tell = ({ player, push }: Call): void =>
  push(cmdID.update, { [prop_TaskEntity.heroTasks]: chaptersOf(player) });

/** The tasks that unlock the chapters of the partners' stories. */
export const biographies: Feature = {
  entered(call) {
    count(call.player);
    tell(call);
  },

  follow(call) {
    if (count(call.player)) tell(call);
  },

  answers: {
    a_hero_receiveHeroTask(call, { heroId, index: sent }) {
      const { player } = call;
      const [id] = partnerOf(player, heroId);
      // Progress made since the last recount must count for this claim. The result can be ignored
      // because the chapters are pushed below anyway.
      count(player);
      const chapters = chaptersOf(player)[id];
      const index = whole(sent, 0, chapters.length - 1);
      const [taskId, progress, state] = chapters[index];
      if (state === ChapterState.claimed) refuse('hasReceivedReward');
      // The previous chapter must be claimed, not merely done, so index 2 waits for the claim of
      // index 1.
      const isReached = index === 0 || chapters[index - 1][2] === ChapterState.claimed;
      if (state !== ChapterState.done || !isReached) refuse('giftNonstandard');
      // This is the remembered list itself, so the claim survives later recounts, which return it
      // unchanged.
      chapters[index] = [taskId, progress, ChapterState.claimed];
      const reward = rowOf('t_heroTask', taskId)!.reward as Goods;
      player.give(reward);
      // The page shows the reward once the lock has broken.
      call.quiet();
      tell(call);
      return { [userData]: Object.fromEntries(reward), [extData]: id };
    },
  },
};
