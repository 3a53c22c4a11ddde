import { readFileSync } from 'node:fs';

const file = new URL('runtimes.json', import.meta.url);

/** The class behind each runtime name, and the layout that it builds, in the order of registration. */
export const RUNTIMES = JSON.parse(readFileSync(file, 'utf8')) as Record<
  string,
  { class: string; layout: string | null }
>;
