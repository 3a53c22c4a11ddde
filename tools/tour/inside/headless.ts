import type { FileSource } from '../../../src/platform/files/FileSource';
import { clock } from '../../../src/platform/clock/Clock';
import { files } from '../../../src/platform/files/Files';
import { stage } from '../../../src/platform/stage/Stage';
import type { Exchange } from '../wire';
import { Visitor } from './Visitor';

/** Hardly anything shows for less. */
const GLANCE = 300;

export interface Wishes {
  /** Every picture that shows is fetched, as if the client drew it. */
  fetchesPictures: boolean;
  /** Times are right on a busy machine too, which costs something in every frame. */
  timesExactly: boolean;
}

function time(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** The clock on the wall also counts other programs, the processor's time also other threads: the less is nearer. */
function timeExactly(work: () => void): number {
  const used = process.cpuUsage();
  const passed = time(work);
  const { user, system } = process.cpuUsage(used);
  return Math.min(passed, (user + system) / 1000);
}

/** The client without a screen. Each run of this program is a client of its own. */
export function arrive(
  exchange: Exchange,
  source: FileSource,
  width: number,
  height: number,
  { fetchesPictures, timesExactly }: Wishes,
): Visitor {
  files.source = source;
  stage.setScreen(width, height);
  stage.display = 'desktop';
  const visitor = new Visitor({
    exchange,
    idle: () => new Promise(setImmediate),
    draw: () => {},
    time: timesExactly ? timeExactly : time,
  });
  if (fetchesPictures) clock.timers.loop(GLANCE, visitor, visitor.fetchShown);
  return visitor;
}
