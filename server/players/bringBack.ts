type Times = Record<PropertyKey, unknown>;

/** Changes the times that a record has from the future: those at these places, or all of them. */
const change =
  (toWhat: (now: number) => number) =>
  (record: object | undefined, now: number, ...places: PropertyKey[]): void => {
    const times = (record ?? {}) as Times;
    for (const place of places.length > 0 ? places : Object.keys(times)) {
      if (Number(times[place]) > now) times[place] = toWhat(now);
    }
  };

/** What happened in the future, because a clock was ahead, has just happened. */
export const bringBack = change((now) => now);

/** What is to be waited for since a moment of the future has come. Clients count these waits too. */
export const endWaits = change(() => 0);
