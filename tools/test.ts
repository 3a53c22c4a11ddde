import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { findChromium, INSTALL_HINT } from './chromium';
import { wrongImports } from './checkImports';

/**
 * `npm test`: types, lint and house rules first, since they answer in seconds, then the tests, then side by side the
 * tour without a screen and the game in a real browser.
 */
let passed = 0;
let failed = 0;

function report(name: string, ok: boolean): void {
  if (ok) passed++;
  else failed++;
  console.log(`${ok ? '✓' : '✗'} ${name}`);
}

function run(command: string, ...args: string[]): Promise<boolean> {
  return new Promise((done) => {
    const child = spawn('npx', ['--no', command, '--', ...args], { stdio: 'inherit' });
    child.on('close', (code) => done(code === 0));
  });
}

report('types', await run('tsc', '--noEmit'));
report('lint', await run('oxlint', '--type-aware'));
report('format', await run('prettier', '--check', '--log-level=warn', '.'));

const wrong = wrongImports(process.cwd());
for (const line of wrong) console.error(line);
report('directions of imports', wrong.length === 0);

report('unit tests', await run('vitest', 'run'));

const jobs = String(Math.ceil(availableParallelism() / 2));
const tour = run('tsx', 'tools/tour/run.ts', '--headless', '--jobs', jobs);

if (findChromium()) {
  report('the game in a browser', await run('tsx', 'tools/browser/run.ts'));
} else {
  const required = process.env.CI === 'true';
  console.log(`No Chromium was found, so the run in a browser is left out. ${INSTALL_HINT}`);
  if (required) report('a browser to test in', false);
}
report('the tour and random taps', await tour);

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
