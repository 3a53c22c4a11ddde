/*
 * Plays the steps of one stop in a fresh visit and ends at the first step that leaves a fault.
 * Console output, thrown errors, faults taken from the client and refusals all flow into one list,
 * which is emptied after each step, so that a fault is charged to the step during which it was
 * heard. On failure the text is composed from the step, its faults and the screen. The visit is
 * closed and the console restored in either case.
 */
import { format } from 'node:util';
import type { Venue } from './Client';
import type { Findings } from './inside/Watch';
import type { Step, Stop } from './Stop';
import { type Photo, Visit } from './Visit';

const STACK_LINES = 8;

export interface Outcome {
  /** Which step failed, why, and what was on the screen. */
  failure: string | undefined;
  photos: Photo[];
  findings: Findings[];
}

/** What the services and the drawing programs complain of counts like the client's own console. */
function overhear(lines: string[]): () => void {
  // The console belongs to the whole process, so two stops running at once would hear each other.
  // What is heard goes to the list and is not printed until the returned function puts the old
  // methods back.
  const { warn, error } = console;
  console.warn = console.error = (...words: unknown[]) => void lines.push(`services: ${format(...words)}`);
  return () => void Object.assign(console, { warn, error });
}

/**
 * "page.evaluate: Error: boom" with a stack below it becomes "boom". Before another kind, such as
 * a TypeError, only the preface goes and the stack stays. Outside a page, too, a plain Error gives
 * just its message and other kinds give their stack.
 */
function messageOf(error: unknown): string {
  if (!(error instanceof Error)) return String(error);
  // Errors of a page come with a preface and with their stack.
  const message = error.message.replace(/^page\.evaluate: (Error: ([^\n]*)[^]*)?/, '$2');
  return error.name === 'Error' ? message : (error.stack ?? message);
}

const shorten = (fault: string): string => fault.split('\n').slice(0, STACK_LINES).join('\n');

export async function runStop(stop: Stop, venue: Venue): Promise<Outcome> {
  const heard: string[] = [];
  const stopHearing = overhear(heard);
  const visit = new Visit(venue, stop.setting);
  const end: Step = {
    title: 'the end',
    place: '',
    // A stop without a photo step gets one picture here, with an empty caption. Leaving is part of
    // a step so that what it returns is judged like other faults.
    async run() {
      if (!stop.steps.some(({ title }) => title === 'photo')) await visit.photograph('');
      heard.push(...(await visit.leave()));
    },
  };
  const steps = [...stop.steps, end];

  async function faultsOf(step: Step, next: Step | undefined): Promise<string[]> {
    try {
      await step.run(visit);
    } catch (error) {
      heard.push(messageOf(error));
    }
    // Asked even after the step threw, as the client's own faults may explain the error.
    heard.push(...((await visit.client?.ask('takeFaults')) ?? []));
    // Refusals stay with the visit when the next step expects one, so that it can find them;
    // otherwise they are faults of this step.
    if (!next?.expectsRefusal) heard.push(...visit.takeRefusals());
    // The splice empties the list before the filter, so allowed faults are gone too and do not
    // come up again after the next step.
    return heard.splice(0).filter((fault) => !stop.allowed.some((allowed) => allowed.test(fault)));
  }

  let failure: string | undefined;
  try {
    // Inside the try, so that a failing start still closes the visit; the error itself goes on to
    // the caller.
    await visit.begin();
    for (const [i, step] of steps.entries()) {
      const faults = await faultsOf(step, steps[i + 1]);
      if (faults.length === 0) continue;
      const screen = (await visit.client?.ask('describe')) ?? '';
      // Numbers steps from 1. The end has no place, and its empty brackets are cut out below.
      const lines = [`step ${i + 1}, ${step.title} (${step.place})`, ...faults.map(shorten), screen];
      failure = venue.locate(lines.join('\n').replace(' ()', '').trim());
      if (visit.client) await visit.photograph(`FAILED at ${step.title}`);
      // The added end step is not reached after a failure, so the visit is left here.
      await visit.leave();
      break;
    }
  } finally {
    await visit.close();
    stopHearing();
  }
  return { failure, photos: visit.photos, findings: visit.findings };
}
