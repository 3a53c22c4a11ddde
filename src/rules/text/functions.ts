/** Puts an element at a place of a list; the later ones move up. */
export function insert<T>(list: T[], index: number, element: T): void {
  if (index < list.length) list.splice(index, 0, element);
  else list[index] = element;
}

// oxlint-disable-next-line typescript/no-explicit-any -- any function can be cached
type AnyFunction = (...args: any[]) => unknown;

const caches = new WeakMap<AnyFunction, Map<string, unknown>>();

/** Wraps a function with a cache of its results; empty results are not cached. */
export function memorize<T, A extends unknown[], R>(
  fn: (this: T, ...args: A) => R,
  target: T,
): (...args: A) => R {
  const cache = (caches.get(fn) ?? new Map()) as Map<string, R>;
  caches.set(fn, cache);
  return (...args) => {
    const key = JSON.stringify(args);
    const known = cache.get(key);
    if (known) return known;
    const result = fn.apply(target, args);
    cache.set(key, result);
    return result;
  };
}
