import { isPlainObject, type PlainRecord } from '../../src/core/base/values';

const kindOf = (value: unknown): string => (Array.isArray(value) ? 'list' : typeof value);

/**
 * Gives a record the fields of a new one that it lacks, as records of earlier versions do. False when a field is of
 * another kind than it should be: the rules cannot work with that.
 */
export function complete(saved: object, fresh: object): boolean {
  const record = saved as PlainRecord;
  return Object.entries(fresh).every(([name, value]) => {
    // What was no number when it was saved is empty now.
    record[name] ??= value;
    return kindOf(record[name]) === kindOf(value);
  });
}

/** The same for any value, and for all records within it. Lists and maps are to be empty in `fresh`. */
export function completeAll(saved: unknown, fresh: unknown): boolean {
  if (!isPlainObject(fresh)) return kindOf(saved) === kindOf(fresh);
  if (!isPlainObject(saved) || !complete(saved, fresh)) return false;
  return Object.entries(fresh).every(([name, value]) => completeAll(saved[name], value));
}
