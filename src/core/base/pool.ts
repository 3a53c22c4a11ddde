interface Pooled {
  destroyed?: boolean;
  destroy?: (destroyChildren?: boolean) => void;
}

type Maker<T> = (new () => T) | (() => T);

/** The pools of free objects, by their names (`sign`). */
const pools = new Map<string, object[]>();

/** Takes an object of a sign, or makes one from a class or, with `creates`, by calling a function. */
export function get<T extends object>(sign: string | undefined, make: Maker<T>, creates = false): T {
  const name = sign ?? make.name;
  let pool = pools.get(name);
  if (!pool) pools.set(name, (pool = []));
  const waiting = pool.pop() as T | undefined;
  if (waiting) return waiting;
  return creates ? (make as () => T)() : new (make as new () => T)();
}

/** Returns an object to its pool. The caller must have reset it. */
export function restore(sign: string, object: object): void {
  if ((object as Pooled).destroyed) {
    console.log('restore obj destroyed');
    return;
  }
  const pool = pools.get(sign);
  if (!pool) pools.set(sign, [object]);
  else if (!pool.includes(object)) pool.push(object);
}

/** Destroys what waits under a sign, or everything that waits. */
export function remove(sign?: string, each?: (object: object) => void): void {
  if (sign === undefined) {
    for (const name of pools.keys()) remove(name);
    return;
  }
  const pool = pools.get(sign);
  for (const object of pool?.splice(0) ?? []) {
    each?.(object);
    (object as Pooled).destroy?.(true);
  }
}
