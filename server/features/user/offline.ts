import { rowOf } from '../../../content/data';
import { rollLoot, scoreOf, smeltOf } from '../../../content/spoils';
import { lootOfStage, waveSize } from '../../../content/tables/copy/stages';
import { KILLS_A_MINUTE } from '../../../content/tables/curves';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cmdID } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { GUIDES } from '../../../src/rules/guides';
import { HOUR, MINUTE } from '../../../src/rules/time/serverDays';
import { monthCardRates } from '../../players/cards';
import { giveFinds, isAlike } from '../../players/finds';
import { isPiece } from '../../players/goods';
import { jobsOf, stageOf } from '../../players/story';
import { roomOf } from '../../rooms/rooms';
import { isTooEasy } from '../copy/waves';
import { petRates } from '../pet/worth';
import { keepsake, type Call, type Feature } from '../Feature';

const user = dsConsts.UserEntity;

/** Shorter breaks bring nothing. */
const LEAST = 5 * MINUTE;
/** Nor do shorter visits to the city or to a boss, or the report would open over the next fight. */
const LONG_VISIT = HOUR;
const FULL = 8 * HOUR;
const MOST = 24 * HOUR;
const LATE_RATE = 0.8;
/** Time away that brings one level at most before bonuses, so that a night does not open everything at once. */
const A_LEVEL = HOUR;
/** The heroes keep this many pieces of each kind for each job, since rings are worn in pairs, and sell the others. */
const BEST = 2;
/** The client needs this long to show the field, over which the report opens. */
const WELCOME = 2000;

/**
 * When the player was last heard of, how long he has been away without being paid for it, and how long he has now been
 * on maps that players share. Nobody fights in his field meanwhile.
 */
export const seenOf = keepsake('seen', () => ({ at: 0, unpaid: 0, visit: 0 }));

/** Waves that the heroes win in this time. */
function wavesIn(time: number, size: number): number {
  const worth = Math.min(time, FULL) + LATE_RATE * Math.max(0, Math.min(time, MOST) - FULL);
  return Math.floor(((worth / MINUTE) * KILLS_A_MINUTE) / size);
}

/** The heroes fought on without the player, at the stage where he left them. */
function earn({ player, random, now }: Call, away: number): unknown[] {
  const { number, row } = stageOf(player);
  const size = waveSize(number);
  const folk = (row.randMonsters ?? []).map((id) => rowOf('t_monster', id)!);
  const pets = petRates(player);
  const card = monthCardRates(player, now);
  const meanExp = folk.reduce((sum, { userExp = 0 }) => sum + userExp, 0) / folk.length;
  const expRate = 1 + pets.exp + card.exp;
  const wavesOfLevel = wavesIn(A_LEVEL, size);
  const found = new Map<number, number>();
  const pieces: number[] = [];
  let [exp, gold] = [0, 0];
  for (let wave = wavesIn(away, size); wave > 0; wave--) {
    const easy = isTooEasy(player, folk[0].level);
    const loot = rollLoot(lootOfStage(number).wave, jobsOf(player), () => random.next());
    gold += Math.round(loot.gold * (1 + pets.gold + card.gold));
    for (const [id, count] of loot.items) {
      if (!isPiece(id)) found.set(id, (found.get(id) ?? 0) + count);
      else if (!easy) pieces.push(id);
    }
    if (easy) continue;
    const { reqExp } = rowOf('c_lvl', player.user[user.lvl])!;
    const learnt = Math.ceil(Math.min(size * meanExp, reqExp! / wavesOfLevel) * expRate);
    exp += learnt;
    player.give([[item.exp, learnt]]);
  }
  // A full bag would keep the player from the next boss.
  const best: [id: number, count: number][] = [];
  for (const id of pieces.sort((a, b) => scoreOf(b) - scoreOf(a))) {
    if (best.filter(([other]) => isAlike(id, other)).length < BEST) best.push([id, 1]);
    else for (const [stone, count] of smeltOf(id)) found.set(stone, (found.get(stone) ?? 0) + count);
  }
  const came = giveFinds(player, [...found, ...best, [item.gold, gold]], now);
  const kept = came.filter(([id]) => isPiece(id)).length;
  const seconds = Math.floor(Math.min(away, MOST) / 1000);
  return [seconds, exp, gold, player.user[user.lvl], kept, pieces.length - kept, [...found]];
}

/**
 * Pays for the time away as soon as the lessons are over: whoever is still being taught is told nothing else, and is
 * not to learn his first steps at a high level.
 */
export function payAway(call: Call): void {
  const { player } = call;
  const seen = seenOf(player);
  if (seen.unpaid === 0 || Number(player.user[user.exData][extra.guide]) < GUIDES.last) return;
  call.quiet();
  const report = earn(call, seen.unpaid);
  seen.unpaid = 0;
  call.later(WELCOME, ({ push }) => push(cmdID.offLineData, report));
}

/** The player is there, in his field or elsewhere. */
export function noteBeat({ game, player, now }: Call): void {
  const seen = seenOf(player);
  if (roomOf(game, player)) seen.visit += Math.max(0, now - seen.at);
  seen.at = now;
}

/** The player sees his heroes fight again. */
function backInField(call: Call): void {
  const seen = seenOf(call.player);
  if (seen.visit >= LONG_VISIT) seen.unpaid += seen.visit;
  seen.visit = 0;
  payAway(call);
}

/** What the heroes bring in while the player is away. */
export const offline: Feature = {
  /** Every client begins in the field, also after a lost link. */
  entered(call) {
    const { player, now } = call;
    const seen = seenOf(player);
    const away = seen.at > 0 ? now - seen.at : 0;
    seen.at = now;
    if (away >= LEAST) seen.unpaid += away;
    backInField(call);
  },

  /** Only the field asks for waves. Whoever has just left a room may be on his way to the next one. */
  follow(call, { route }) {
    if (route === 'a_fight_getAndInitNextLoot') backInField(call);
  },
};
