import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { createServer } from 'vite';
import { expect, test } from 'vitest';
import { startGame } from './testing/startGame';

test('the development server hands out no saves', async () => {
  mkdirSync('.cache', { recursive: true });
  const folder = mkdtempSync(resolve('.cache/saves-'));
  await (await startGame({ folder }, 'novice:secret')).stop();
  const vite = await createServer({
    logLevel: 'silent',
    optimizeDeps: { noDiscovery: true },
    server: { port: 0, ws: false, watch: null },
  });
  await vite.listen();
  const status = async (path: string) => (await fetch(vite.resolvedUrls!.local[0] + path)).status;
  try {
    expect(await status('package.json')).toBe(200);
    for (const file of ['accounts/1001.json', 'players/26001001.json'].map((name) => join(folder, name))) {
      const path = relative('.', file);
      for (const way of [path, `${path}?raw`, `${path}?import`, `@fs${file}`]) {
        expect(await status(way), way).toBe(403);
      }
    }
  } finally {
    await vite.close();
    rmSync(folder, { recursive: true });
  }
});
