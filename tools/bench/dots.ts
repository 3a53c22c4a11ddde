/*
 * Times the red dots of the bottom menu for the richest player, once as he is and once with a bag
 * full of spare pieces. Each measurement is a step added after the stop's own steps, so it meets
 * the state that they leave behind.
 */
import { pieceId, tierOfLevel } from '../../content/tables/equip';
import { MASTER } from '../../server/players/guests';
import type { Player } from '../../server/players/Player';
import { getEquipTypeByPart } from '../../src/defs/util/equipSlots';
import type { Venue } from '../tour/Client';
import { runStop } from '../tour/runStop';
import { master, Stop } from '../tour/Stop';
import type { Visit } from '../tour/Visit';
import { withoutScreen } from '../tour/withoutScreen';
import { DESKTOP } from './entrance';

const GOAL = 2;
/**
 * Has to be even, since half of it serves as an index below.
 */
const ROUNDS = 40;
const PAUSE = 500;
const SPARE = 200;

/** Pieces that are no better than the worn ones, so that no search ends early. */
function hoard(player: Player): void {
  for (let i = 0; i < SPARE; i++) {
    // Job changes with each piece and part with every fourth: piece 5 has job 2 and part 1. After
    // 16 pieces the pairs repeat.
    const [job, part] = [1 + (i % 4), Math.floor(i / 4) % 4];
    player.givePiece(pieceId(1, job, getEquipTypeByPart(part)!, tierOfLevel(MASTER.level)));
  }
}

/** The game goes on between the rounds. */
async function time({ setting, steps }: Stop, venue: Venue): Promise<string> {
  const times: number[] = [];
  async function run(visit: Visit): Promise<void> {
    for (let round = 0; round < ROUNDS; round++) {
      await visit.ask('wait', PAUSE);
      times.push(await visit.ask('timeDots', 'rd_mainMenuGroup1'));
    }
  }
  const { failure } = await runStop(new Stop(setting, [...steps, { title: 'dots', place: '', run }]), venue);
  // Without this, a failed run would be judged by too few times.
  if (failure) throw new Error(failure);
  // Without a comparison, sort() would order numbers as text.
  times.sort((a, b) => a - b);
  return `${times[ROUNDS / 2].toFixed(2)} ms as a rule (goal ${GOAL}), ${times.at(-1)!.toFixed(2)} at worst`;
}

/** What the dots of the bottom menu take, without a screen. */
export async function dots(): Promise<string> {
  const venue = await withoutScreen(DESKTOP, { timesExactly: true });
  return [
    `the bottom menu of the richest player: ${await time(master, venue)}`,
    `with ${SPARE} spare pieces in his bag: ${await time(master.with(hoard), venue)}`,
  ].join('\n');
}
