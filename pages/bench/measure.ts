/** One line of the printed table: the platform beside the barest way to the same result, in milliseconds. */
export interface Figure {
  what: string;
  platform: number;
  bare: number;
  /** How many times the bare time the platform may take. */
  goal?: number;
  /** A word on what else was seen. */
  note?: string;
}

/** The mean of the fastest quarter: the rest is the machine's own business. */
export function typical(times: number[]): number {
  const fastest = times.sort((a, b) => a - b).slice(0, Math.ceil(times.length / 4));
  return fastest.reduce((sum, ms) => sum + ms, 0) / fastest.length;
}

function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

/** Runs both in turns, so that both have the same machine. */
export function compare(
  platform: () => void,
  bare: () => void,
  rounds = 300,
): { platform: number; bare: number } {
  const times = { platform: [] as number[], bare: [] as number[] };
  for (let round = 0; round < rounds * 1.5; round++) {
    const first = time(platform);
    const second = time(bare);
    // The first rounds only warm the program up.
    if (round < rounds / 2) continue;
    times.platform.push(first);
    times.bare.push(second);
  }
  return { platform: typical(times.platform), bare: typical(times.bare) };
}
