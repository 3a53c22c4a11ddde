import { readdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Venue } from './Client';
import type { Findings } from './inside/Watch';
import { runStop } from './runStop';
import { writeSheets } from './sheets';
import type { Stops } from './Stop';
import type { Photo } from './Visit';

const STOPS = new URL('stops/', import.meta.url);
const PICTURES = '.cache/tour';

export interface Report {
  feature: string;
  passed: number;
  failed: number;
  findings: Findings[];
}

/** Every file in `stops/` is one. */
export const allFeatures = (): string[] => readdirSync(STOPS).map((file) => file.replace(/\.ts$/, ''));

export async function stopsOf(feature: string): Promise<Stops> {
  return ((await import(new URL(`${feature}.ts`, STOPS).href)) as { default: Stops }).default;
}

/** Runs the stops of a feature whose names hold one of the words, and prints how they went. */
export async function runFeature(feature: string, words: readonly string[], venue: Venue): Promise<Report> {
  try {
    return await runStops(feature, words, venue);
  } catch (error) {
    console.log(`✗ ${feature}`, error);
    return { feature, passed: 0, failed: 1, findings: [] };
  }
}

const indented = (lines: string): string => lines.replace(/^/gm, '    ');

async function runStops(feature: string, words: readonly string[], venue: Venue): Promise<Report> {
  const stops = Object.entries(await stopsOf(feature));
  const unknown = words.find((word) => !stops.some(([name]) => name.includes(word)));
  if (unknown !== undefined) throw new Error(`no stop of ${feature} is called "${unknown}"`);
  const chosen = stops.filter(([name]) => words.some((word) => name.includes(word)));
  const report: Report = { feature, passed: 0, failed: 0, findings: [] };
  const photos: Photo[] = [];
  for (const [name, stop] of chosen) {
    const start = performance.now();
    let outcome = await runStop(stop, venue);
    for (let tries = 1; outcome.failure && tries < venue.tries; tries++) {
      console.log(`! ${feature}: ${name} is played again after\n${indented(outcome.failure)}`);
      outcome = await runStop(stop, venue);
    }
    const { failure, findings, photos: own } = outcome;
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    const title = `${feature}: ${name} (${seconds} s)`;
    console.log(failure ? `✗ ${title}\n${indented(failure)}` : `✓ ${title}`);
    report[failure ? 'failed' : 'passed']++;
    report.findings.push(...findings);
    photos.push(
      ...own.map(({ caption, picture }) => ({ caption: caption ? `${caption} (${name})` : name, picture })),
    );
  }
  if (photos.length > 0) {
    const folder = resolve(PICTURES, feature);
    rmSync(folder, { recursive: true, force: true });
    for (const path of await writeSheets(folder, photos)) console.log(`  ${path}`);
  }
  return report;
}
