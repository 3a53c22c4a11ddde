/*
 * Plays chosen stops of one feature in turn and totals them in a report. The stops come from a
 * module imported by the feature's name; each goes through runStop, and its pictures and findings
 * are gathered on the way. The sheets are written once, after the last stop, so that picture
 * numbers run through the whole errand. Something thrown on the way ends the errand but still
 * yields a report.
 */
import { readdirSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Venue } from './Client';
import type { Findings } from './inside/Watch';
import { runStop } from './runStop';
import { writeSheets } from './sheets';
import type { Stops } from './Stop';
import type { Photo } from './Visit';

/**
 * The closing slash matters: without it, resolving a file name against this URL would replace
 * "stops" instead of going into it.
 */
const STOPS = new URL('stops/', import.meta.url);
/**
 * Relative to the working directory, unlike STOPS, which is relative to this module.
 */
const PICTURES = '.cache/tour';

export interface Report {
  feature: string;
  passed: number;
  failed: number;
  findings: Findings[];
}

/** What one process does at a time. */
export interface Errand {
  feature: string;
  /** Of the stops. */
  names: readonly string[];
}

/** Every file in `stops/` is one. */
export const allFeatures = (): string[] => readdirSync(STOPS).map((file) => file.replace(/\.ts$/, ''));

/**
 * The cast is not checked at run time, so a stops file has to export its stops as the default.
 */
export async function stopsOf(feature: string): Promise<Stops> {
  return ((await import(new URL(`${feature}.ts`, STOPS).href)) as { default: Stops }).default;
}

/** Runs some stops of a feature, and prints how they went. */
export async function runFeature({ feature, names }: Errand, venue: Venue): Promise<Report> {
  try {
    // The await keeps a rejection inside this try; returning the bare promise would let it pass
    // the catch.
    return await runStops({ feature, names }, venue);
  } catch (error) {
    console.log(`✗ ${feature}`, error);
    // The errand counts as one failure here, whatever its earlier stops had added to their report.
    return { feature, passed: 0, failed: 1, findings: [] };
  }
}

const indented = (lines: string): string => lines.replace(/^/gm, '    ');

async function runStops({ feature, names }: Errand, venue: Venue): Promise<Report> {
  const stops = await stopsOf(feature);
  const report: Report = { feature, passed: 0, failed: 0, findings: [] };
  const photos: Photo[] = [];
  for (const name of names) {
    const stop = stops[name];
    const start = performance.now();
    let outcome = await runStop(stop, venue);
    // The first play counts as a try: with venue.tries at 3, a failing stop is played at most
    // twice more.
    for (let tries = 1; outcome.failure && tries < venue.tries; tries++) {
      console.log(`! ${feature}: ${name} is played again after\n${indented(outcome.failure)}`);
      outcome = await runStop(stop, venue);
    }
    // Only the last play counts. Photos and findings of the plays before it are dropped, while the
    // seconds below cover them all.
    const { failure, findings, photos: own } = outcome;
    const seconds = ((performance.now() - start) / 1000).toFixed(1);
    const title = `${feature}: ${name} (${seconds} s)`;
    console.log(failure ? `✗ ${title}\n${indented(failure)}` : `✓ ${title}`);
    report[failure ? 'failed' : 'passed']++;
    report.findings.push(...findings);
    // A photo captioned "list" in the stop "x" becomes "list (x)"; one without a caption gets the
    // stop's name alone.
    photos.push(
      ...own.map(({ caption, picture }) => ({ caption: caption ? `${caption} (${name})` : name, picture })),
    );
  }
  if (photos.length > 0) {
    const folder = resolve(PICTURES, feature);
    // Clears numbered pictures of a longer earlier run, which the new ones would not overwrite.
    // With force, a folder that does not exist yet is no error.
    rmSync(folder, { recursive: true, force: true });
    for (const path of await writeSheets(folder, photos)) console.log(`  ${path}`);
  }
  return report;
}
