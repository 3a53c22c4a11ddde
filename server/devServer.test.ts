/*
 * Starts a real development server over the project and requires the status 403 for saves, in the
 * present form and in older ones, however their path is asked for.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { createServer } from 'vite';
import { expect, test } from 'vitest';
import { editRecord } from './saves/editRecord';
import { SAVES_FOLDER } from './saves/openSaves';
import { startGame } from './testing/startGame';

/** Saves of earlier versions that no start has taken over yet. */
const OLD_FILES = ['accounts/1001.json', 'players/26001001.json', 'shared/guild-260001.json'];

test('the development server hands out no saves', async () => {
  // The folder has to lie inside the project, from which the server does hand out files; outside
  // it, a refusal would prove little.
  mkdirSync('.cache', { recursive: true });
  const folder = mkdtempSync(resolve('.cache/saves-'));
  await (await startGame({ folder }, 'novice:secret')).stop();
  await editRecord(folder, ['get', 'accounts/1001']);
  const saves = readdirSync(join(folder, SAVES_FOLDER), { recursive: true, withFileTypes: true });
  const files = saves.filter((one) => one.isFile()).map((one) => join(one.parentPath, one.name));
  // Makes sure that the real saves contain a JSON file before the made-up old ones join the list.
  expect(files.filter((file) => file.endsWith('.json'))).toHaveLength(1);
  for (const file of OLD_FILES) {
    mkdirSync(join(folder, dirname(file)), { recursive: true });
    writeFileSync(join(folder, file), '{}');
    files.push(join(folder, file));
  }
  const vite = await createServer({
    logLevel: 'silent',
    optimizeDeps: { noDiscovery: true },
    server: { port: 0, ws: false, watch: null },
  });
  await vite.listen();
  const status = async (path: string) => (await fetch(vite.resolvedUrls!.local[0] + path)).status;
  try {
    // An ordinary project file must come through; otherwise a server that refuses everything would
    // pass too.
    expect(await status('package.json')).toBe(200);
    for (const file of files) {
      const path = relative('.', file);
      for (const way of [path, `${path}?raw`, `${path}?import`, `@fs/${file}`]) {
        expect(await status(way), way).toBe(403);
      }
    }
  } finally {
    await vite.close();
    rmSync(folder, { recursive: true });
  }
});
