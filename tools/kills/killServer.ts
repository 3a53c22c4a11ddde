/*
 * Lets many players act on a real server process, kills it at a random moment and compares its
 * saves with what the players were told. The starting saves are made once and reported on once.
 * Each round then copies them, starts a server on the copy, lets the players act until it dies,
 * and reads the copy again. A fault is an answered deed that is not saved, or a sum that has
 * changed.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { features } from '../../server/features';
import { openSaves } from '../../server/saves/openSaves';
import { MORNING } from '../../server/testing/morning';
import { PlainLink } from '../../server/testing/PlainLink';
import { Playground } from '../../server/testing/Playground';
import { random } from '../../src/platform/clock/random';
import { type Counts, countDeeds, type DeedName, deeds } from './deeds';
import { ServerProcess } from './ServerProcess';
import { settle, type Villager } from './settle';
import { sumsOf } from './sums';

/** The server dies after at most so many answers, and so many milliseconds more. */
const MOST = { answers: 300, milliseconds: 20 };

/** How often each player was told that something was done. */
type Answers = ReadonlyMap<number, Counts>;

/**
 * The deeds are kept by player id. Two reports can be compared only if they are made for the same
 * villagers.
 */
interface Report {
  readonly done: ReadonlyMap<number, Counts>;
  readonly sums: Readonly<Record<string, number>>;
}

const names = Object.keys(deeds) as DeedName[];

const openGround = async (folder: string): Promise<Playground> =>
  new Playground(MORNING, features, await openSaves(folder));

/** What the saves say: what each player has done, and the sums. */
async function report(folder: string, villagers: readonly Villager[]): Promise<Report> {
  // Opens the folder anew, so it sees only what was saved. No server may be at work on it
  // meanwhile.
  const ground = await openGround(folder);
  const lives = villagers.map(({ id }) => ({ ground, player: ground.game.world.players.get(id)! }));
  const done = new Map(lives.map((life) => [life.player.id, countDeeds((name) => deeds[name].done(life))]));
  const sums = sumsOf(lives);
  await ground.close();
  return { done, sums };
}

/** Does one thing after the other until the server is gone. Gives how often he was told that it was done. */
async function bustle(link: PlainLink, villager: Villager, tell: () => void): Promise<Counts> {
  // Counts refused tries too, because the count is also the number handed to the deed: the first
  // letter asked for is 1, the next 2, whether it was granted or not.
  const tried = countDeeds(() => 0);
  const granted = countDeeds(() => 0);
  while (link.socket.readyState === link.socket.OPEN) {
    // Somebody without a friend has no guild yet, so he tries nothing but to found one until that
    // is granted.
    const name = villager.friendId || granted.found ? random.pick(names)! : 'found';
    if (!(await deeds[name].ask(link, ++tried[name], villager))) continue;
    granted[name]++;
    tell();
  }
  return granted;
}

const sumOf = (answers: Answers): number =>
  [...answers.values()].flatMap((counts) => Object.values(counts)).reduce((sum, one) => sum + one, 0);

function faultsOf(before: Report, after: Report, answers: Answers): string[] {
  const lost = [...answers].flatMap(([id, told]) =>
    names.flatMap((name) => {
      // More saved than told is no fault, since the server may die after saving and before
      // answering. Told 5 and saved 4 is one. For deals the counts are negative: from -40 to -38
      // makes 2.
      const saved = after.done.get(id)![name] - before.done.get(id)![name];
      return saved < told[name] ? `${name} of ${id}: ${told[name]} answers, ${saved} saved` : [];
    }),
  );
  const wrong = Object.keys(after.sums).filter((name) => after.sums[name] !== before.sums[name]);
  return [...lost, ...wrong.map((name) => `${name}: ${before.sums[name]} became ${after.sums[name]}`)];
}

/** Kills a server again and again in the middle of everything. Gives after each time what is wrong with its saves. */
export async function* killServer(times: number): AsyncGenerator<{ answers: number; faults: string[] }> {
  const home = mkdtempSync(join(tmpdir(), 'kills-'));
  const [first, copy] = ['first', 'copy'].map((name) => join(home, name));
  const ground = await openGround(first);
  const villagers = await settle(ground);
  await ground.close();
  const before = await report(first, villagers);

  // One process is always forked ahead, so that it can load while the one before it is at work.
  let next = new ServerProcess();
  try {
    for (let time = 0; time < times; time++) {
      const server = next;
      next = new ServerProcess();
      // The first folder is only read, so every round starts from the same saves and the one
      // report on them stays valid.
      await cp(first, copy, { recursive: true });
      const port = await server.start(copy, MORNING);
      const links = await Promise.all(
        villagers.map(({ accountId, keys }) => PlainLink.connect(port, accountId, keys)),
      );
      await Promise.all(links.map((link) => link.enter()));
      // One countdown for all players together. From 2 it goes to 1, then to 0, which calls end;
      // below zero it counts as true again, so end is called only once.
      let left = random.whole(1, MOST.answers);
      let end = (): void => {};
      const isTime = new Promise<void>((done) => (end = done));
      const granted = links.map((link, i) => bustle(link, villagers[i], () => --left || end()));
      await isTime;
      // The players go on during this wait, so the kill can hit requests that are half done.
      await wait(random.whole(0, MOST.milliseconds));
      await server.kill();
      // Each player's loop ends only when his socket is no longer open, so the counts are final
      // here.
      const answers = new Map((await Promise.all(granted)).map((counts, i) => [villagers[i].id, counts]));
      const after = await report(copy, villagers);
      rmSync(copy, { recursive: true });
      yield { answers: sumOf(answers), faults: faultsOf(before, after, answers) };
    }
  } finally {
    // Also runs when a round throws or the caller stops early. The process forked last has not
    // been given a folder, and would otherwise stay.
    await next.kill();
    rmSync(home, { recursive: true });
  }
}
