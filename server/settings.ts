import { resolve } from 'node:path';
import { CLOCK_FOLDER, DATA_FOLDER } from './program';
import { serverTime } from './services/serverDay';
import { StartError } from './services/StartError';
import type { ServerOptions } from './start';

const LAST_PORT = 65_535;

function bad(name: string, value: string, wanted: string): never {
  throw new StartError(`${name}=${value} is not understood. ${wanted}`);
}

/** Some things are on unless they are switched off. */
function isOn(name: string, value = 'on'): boolean {
  if (!/^(on|off)?$/.test(value)) bad(name, value, 'It is "on" or "off".');
  return value !== 'off';
}

export interface Settings extends ServerOptions {
  /** Whether pictures are drawn before somebody asks for them. */
  drawAhead: boolean;
}

/** The server's options from the environment variables that the README describes. An empty one is not set. */
export function readSettings(env: Readonly<Record<string, string | undefined>>): Settings {
  const { HOST, DATA, CLOCK, GUESTS } = env;
  const port = env.PORT || '8080';
  if (!/^\d+$/.test(port) || Number(port) > LAST_PORT) bad('PORT', port, `Give a number up to ${LAST_PORT}.`);
  if (CLOCK && Number.isNaN(serverTime(CLOCK))) {
    bad('CLOCK', CLOCK, "Give a day and a time in the server's zone (UTC+8), like 2027-01-03T20:05.");
  }
  return {
    port: Number(port),
    host: HOST || undefined,
    folder: DATA ? resolve(DATA) : CLOCK ? CLOCK_FOLDER : DATA_FOLDER,
    startAt: CLOCK ? serverTime(CLOCK) : undefined,
    practice: isOn('PRACTICE', env.PRACTICE),
    drawAhead: isOn('DRAW_AHEAD', env.DRAW_AHEAD),
    guests: GUESTS,
  };
}
