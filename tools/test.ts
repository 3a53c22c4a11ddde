import { spawn } from 'node:child_process';
import { availableParallelism, getPriority, setPriority } from 'node:os';
import { findChromium, INSTALL_HINT } from './chromium';
import { wrongImports } from './checkImports';

/**
 * `npm test`: types, lint and house rules first, since they answer in seconds, then all else side by side. The game in
 * a real browser runs in real time and gets the cores that it needs, then come the unit tests; the tour without a
 * screen takes what is left.
 */
const NICENESS = { browser: 0, unit: 5, tour: 15 };

let passed = 0;
let failed = 0;

function report(name: string, ok: boolean): void {
  if (ok) passed++;
  else failed++;
  console.log(`${ok ? '✓' : '✗'} ${name}`);
}

async function run(name: string, niceness: number, command: string, ...args: string[]): Promise<void> {
  const ok = await new Promise<boolean>((done) => {
    // On Windows only a shell finds `npx`. Elsewhere a shell would start it before it has its priority.
    const shell = process.platform === 'win32';
    const child = spawn('npx', ['--no', command, '--', ...args], { stdio: 'inherit', shell });
    // Ordinary users may not raise a priority that the whole run was started with.
    if (child.pid !== undefined) setPriority(child.pid, Math.max(niceness, getPriority()));
    child.on('close', (code) => done(code === 0));
  });
  report(name, ok);
}

await Promise.all([run('types', 0, 'tsc', '--noEmit'), run('lint', 0, 'oxlint', '--type-aware')]);

const wrong = wrongImports(process.cwd());
for (const line of wrong) console.error(line);
report('directions of imports', wrong.length === 0);

/** Clients leave much behind that is soon of no use; with more room it is gathered up less often. */
const ROOM = '--max-semi-space-size=64';
const tour = [ROOM, 'tools/tour/run.ts', '--headless', '--jobs', String(availableParallelism())];
const rest = [
  run('format', NICENESS.unit, 'prettier', '--check', '--log-level=warn', '.'),
  run('unit tests', NICENESS.unit, 'vitest', 'run'),
  run('the tour and random taps', NICENESS.tour, 'tsx', ...tour),
];
if (findChromium()) {
  rest.push(run('the game in a browser', NICENESS.browser, 'tsx', 'tools/browser/run.ts'));
} else {
  const required = process.env.CI === 'true';
  console.log(`No Chromium was found, so the run in a browser is left out. ${INSTALL_HINT}`);
  if (required) report('a browser to test in', false);
}
await Promise.all(rest);

console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
