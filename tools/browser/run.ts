/*
 * Starts one server and one browser, runs the chosen checks against them in turn, and turns the
 * count of failed ones into the exit code.
 */
import { startServer } from '../../server/start';
import { openBrowser } from './openBrowser';
import { CHECKS } from './checks';
import { NOVICE, VETERAN } from './logIn';
import { runCheck } from './runCheck';

/** Plays the built game in a real browser: `npx tsx tools/browser/run.ts [names of checks]`. */
const wanted = process.argv.slice(2);

const guests = [NOVICE, VETERAN].map(({ name, password }) => `${name}:${password}`).join();
/**
 * Port 0 lets the system pick a free one, which `server.port` then tells.
 */
const server = await startServer({ port: 0, guests });
const browser = await openBrowser();
let failed = 0;

for (const [name, check] of Object.entries(CHECKS)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  if (!(await runCheck(browser, name, check, `http://localhost:${server.port}/`))) failed++;
}
await browser.close();
await server.close();
process.exit(failed === 0 ? 0 : 1);
