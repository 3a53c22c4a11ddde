export type PlainRecord = Record<string, unknown>;

/** True for objects with named fields, the program's own classes included; false for lists, dates and the like. */
export function isPlainObject(value: unknown): value is PlainRecord {
  return Object.prototype.toString.call(value) === '[object Object]';
}

/** Deep equality of JSON-like values. */
export function equal(value: unknown, old: unknown): boolean {
  if (value === old) return true;
  if (typeof value !== 'object' || typeof old !== 'object') return false;
  if (isPlainObject(value) && isPlainObject(old)) {
    const names = Object.keys(old);
    return names.length === Object.keys(value).length && names.every((name) => equal(value[name], old[name]));
  }
  if (Array.isArray(value) && Array.isArray(old)) {
    return value.length === old.length && value.every((one, index) => equal(one, old[index]));
  }
  return false;
}

/** Deep copy; objects of a class become plain records. */
export function clone<T>(value: T): T {
  if (Array.isArray(value)) return value.map((one: unknown) => clone(one)) as T;
  if (typeof value !== 'object' || value === null) return value;
  const copy: PlainRecord = {};
  // Inherited fields count as well.
  // oxlint-disable-next-line eslint/guard-for-in
  for (const name in value) copy[name] = clone((value as PlainRecord)[name]);
  return copy as T;
}

/** Exchanges the first elements with the last ones, in mirror order, in place. */
export function swapArray<T>(list: T[], count: number): T[] {
  const last = list.length - 1;
  for (let i = 0; i < Math.min(count, list.length); i++) {
    const kept = list[i];
    list[i] = list[last - i];
    list[last - i] = kept;
  }
  return list;
}
