import { rowOf } from '../../content/data';
import { rollLoot } from '../../content/spoils';
import { KILLS_A_MINUTE } from '../../content/tables/curves';
import { lootOfStage, waveSize } from '../../content/tables/stages';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { userExDataKey as extra } from '../../src/defs/enums/player';
import { cmdID } from '../../src/defs/models/userEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { giveFinds } from '../players/finds';
import { isPiece } from '../players/goods';
import { jobsOf, stageOf } from '../players/story';
import { type Call, type Feature, keepsake } from './Feature';

const user = dsConsts.UserEntity;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
/** Shorter breaks bring nothing. */
const LEAST = 5 * MINUTE;
const FULL = 8 * HOUR;
const MOST = 24 * HOUR;
const LATE_RATE = 0.8;
/** Whoever is still being taught is told nothing else. */
const LAST_LESSON = 10_006;
/** By then the field is on the screen. */
const WELCOME = 2000;

/** When the player was last heard of. */
export const seenOf = keepsake('seen', () => ({ at: 0 }));

/** Waves that the heroes win in this time. */
function wavesIn(time: number, size: number): number {
  const worth = Math.min(time, FULL) + LATE_RATE * Math.max(0, Math.min(time, MOST) - FULL);
  return Math.floor(((worth / MINUTE) * KILLS_A_MINUTE) / size);
}

/** The heroes fought on without the player, at the stage where he left them. */
function earn({ player, random }: Call, away: number): unknown[] {
  const { number, row } = stageOf(player);
  const size = waveSize(number);
  const waves = wavesIn(away, size);
  const folk = (row.randMonsters ?? []).map((id) => rowOf('t_monster', id)!.userExp ?? 0);
  const exp = Math.floor((waves * size * folk.reduce((sum, one) => sum + one, 0)) / folk.length);
  const found = new Map<number, number>();
  let gold = 0;
  for (let wave = 0; wave < waves; wave++) {
    const loot = rollLoot(lootOfStage(number).wave, jobsOf(player), () => random.next());
    gold += loot.gold;
    for (const [id, count] of loot.items) found.set(id, (found.get(id) ?? 0) + count);
  }
  const pieces = [...found].filter(([id]) => isPiece(id)).reduce((sum, [, count]) => sum + count, 0);
  const carried = Object.keys(player.user[user.equipBag]).length;
  giveFinds(player, [...found, [item.gold, gold], [item.exp, exp]]);
  const kept = Object.keys(player.user[user.equipBag]).length - carried;
  const items = [...found].filter(([id]) => !isPiece(id));
  return [
    Math.floor(Math.min(away, MOST) / 1000),
    exp,
    gold,
    player.user[user.lvl],
    kept,
    pieces - kept,
    items,
  ];
}

/** What the heroes bring in while the player is away. */
export const offline: Feature = {
  entered(call) {
    const { player, now } = call;
    const seen = seenOf(player);
    const away = seen.at > 0 ? now - seen.at : 0;
    seen.at = now;
    if (away < LEAST || Number(player.user[user.exData][extra.guide]) < LAST_LESSON) return;
    call.quiet();
    const report = earn(call, away);
    call.later(WELCOME, ({ push }) => push(cmdID.offLineData, report));
  },
};
