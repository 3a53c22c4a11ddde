/*
 * Stands between the player's wish to fight or sweep and the requests sent to the server. The
 * commands first ask `obstacle` whether a cooldown runs or no challenge is left, and either go
 * ahead or pass the rest of the action to `offer`. After the purchase of a challenge that rest
 * waits in `afterPurchase` on the entity until the answer has renewed the counters. Most answers
 * go through `renew`, which stores the new fields and refreshes the main page.
 */
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { cmdID } from '../../defs/models/arenaEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { battle } from '../../rules/battle';
import { getSecondsBetween } from '../../rules/time/dates';
import type { HeroEntity } from '../hero/record/HeroEntity';
import type { ArenaEntity } from './ArenaEntity';
import { type FightReport, rivalsOf } from './duels';
import { renew } from './ladder';
import { confirmPaid } from '../confirm';

const { updateArena, hasChangeRank } = dsConsts.FightResult;
const { arenaData } = dsConsts.ExUserData;

function offerRest(arena: ArenaEntity): void {
  confirmPaid(
    arena,
    code.cleanArenaTime,
    () => [arena.settings.coolDownCost],
    () => arena.buy(cmdID.refreshCD, 'a_arena_refreshCD'),
  );
}

/** What must be paid before the player can fight, if anything. */
function obstacle(arena: ArenaEntity): number | undefined {
  // Reading the counters first adds the challenges regained by now, so the player is not asked to
  // pay for one that has already come back.
  const [left, , nextFight] = arena.getReNumData();
  // The cooldown is looked at first: with no challenge left and 30 seconds still to wait, the
  // question is about the cooldown.
  if (nextFight && getSecondsBetween(newDate(), newDate(nextFight)) > 0) return code.cleanArenaTime;
  return left > 0 ? undefined : code.noCopyTimes;
}

/** Asks whether the player pays to remove the obstacle; a bought challenge is used at once. */
function offer(arena: ArenaEntity, question: number, goOn: () => void): void {
  // Here `goOn` is dropped: paying away the cooldown does not start the fight, so the player has
  // to choose it again.
  if (question === code.cleanArenaTime) return offerRest(arena);
  const { cost, purchases } = arena.settings;
  // The purchase is answered in a separate handler, which finds the continuation only through the
  // entity. A later offer replaces it.
  arena.afterPurchase = goOn;
  confirmPaid(
    arena,
    question,
    () => [cost, arena.getReNumData()[4], purchases],
    () => arena.buy(cmdID.buyPKNum, 'a_arena_buyPKNum'),
  );
}

/**
 * Serves both the sweep and the end of a fight. Publishing the opponents' list makes the ladder
 * ask the server for it again, since a result can alter the places. The result is returned for
 * whoever waits on the command.
 */
function takeResult(arena: ArenaEntity, result: PlainRecord = {}): PlainRecord {
  renew(arena, result[updateArena]);
  if (result[hasChangeRank]) arena.error(code.rankChanged);
  arena.publish('cp_fightUserList');
  return result;
}

/** Challenges of higher-ranked players, and sweeps of lower-ranked ones. */
export const challenging = {
  commands: {
    [cmdID.refreshCD]: offerRest,

    [cmdID.fightStart]: (arena: ArenaEntity, { rank }: { rank: number }): void => {
      // Kept because the report at the end of the fight carries no rank; `fightEnd` reads it from
      // here.
      arena.fightRank = rank;
      const question = obstacle(arena);
      if (question === undefined) return arena.ask(cmdID.fightStart, 'a_arena_fightStart', { rank });
      // Answers first, so that the battle has ended before the question shows.
      arena.notifyCmd(cmdID.fightStart, { errorId: question });
      // Starts a new battle instead of repeating the request, as the refused one has just been
      // answered with an error.
      offer(arena, question, () => battle.startBattle(BattleType.pvp, PvpBattleType.arena, { rank }));
    },

    [cmdID.arenaSweep]: (arena: ArenaEntity, { rank }: { rank: number }): void => {
      // A sweep opens no battle, so the same request can serve at once or as the continuation
      // after a purchase.
      const sweep = (): void => arena.buy(cmdID.arenaSweep, 'a_arena_fightSweep', { rank });
      const question = obstacle(arena);
      if (question === undefined) sweep();
      else offer(arena, question, sweep);
    },

    [cmdID.fightEnd]: (arena: ArenaEntity, { isWin, fightData }: FightReport): void =>
      arena.ask(cmdID.fightEnd, 'a_arena_fightEnd', { rank: arena.fightRank, isWin, fightData }),
  },

  answers: {
    [cmdID.refreshCD]: (arena: ArenaEntity, answer: PlainRecord = {}): void =>
      renew(arena, answer[arenaData]),
    [cmdID.buyPKNum]: (arena: ArenaEntity, answer: PlainRecord = {}): void => {
      const { afterPurchase } = arena;
      // Cleared before the continuation runs, so that it runs once and may itself store a new one
      // through `offer`.
      arena.afterPurchase = undefined;
      renew(arena, answer[arenaData]);
      // Comes after `renew`, so that a new check of the counters already sees the bought
      // challenge.
      afterPurchase?.();
    },
    [cmdID.fightStart]: (arena: ArenaEntity, answer: PlainRecord = {}): HeroEntity[] => {
      // Merges without telling the main page, unlike `renew`; the caller gets the opponent's
      // heroes in return.
      arena.merge(answer[dsConsts.ExArena.arenaData]);
      return rivalsOf(answer, dsConsts.ExArena);
    },
    [cmdID.arenaSweep]: takeResult,
    [cmdID.fightEnd]: takeResult,
  },
} satisfies Feature<'arenaEntity'>;
