export type Key = string | number;

/** Constructs objects without inherited names. Reading them is twice as fast as with `Object.create(null)`. */
const Bag = function () {} as unknown as new () => object;
Bag.prototype = Object.create(null);

/** Shared by all that hold nothing. */
const EMPTY = new Bag();

/**
 * Values by key. The number 5 and the text "5" are one key. Whole numbers come first and ascending, then
 * the other keys in the order of their first insertion; entity ids and model keys rely on that order.
 */
export class MyWeakMap<T> {
  // A plain object orders its keys in exactly this way.
  private data: Record<Key, T>;

  /** It keeps the record that it begins with. */
  constructor(data = EMPTY as Record<Key, T>) {
    this.data = data;
  }

  set(key: Key, value: T): void {
    if (this.data === EMPTY) this.data = new Bag() as Record<Key, T>;
    this.data[key] = value;
  }

  get(key: Key): T | undefined {
    return this.data[key];
  }

  has(key: Key): boolean {
    return key in this.data;
  }

  del(key: Key): void {
    delete this.data[key];
  }

  get keys(): string[] {
    return Object.keys(this.data);
  }

  clear(): void {
    this.data = EMPTY as Record<Key, T>;
  }
}
