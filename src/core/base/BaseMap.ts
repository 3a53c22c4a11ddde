import { Emitter } from './Emitter';
import { type Key, MyWeakMap } from './MyWeakMap';
import { equal, isPlainObject, type PlainRecord } from './values';

/** An absent value counts as empty. */
const differs = (value: unknown, old: unknown): boolean => (value ?? null) !== (old ?? null);

/** Keyed values with a flag that tells whether something changed. */
export class BaseMap extends Emitter {
  dirty = false;
  protected readonly data: MyWeakMap<unknown>;

  constructor(data?: PlainRecord) {
    super();
    this.data = new MyWeakMap(data);
  }

  set(key: Key, value: unknown): void;
  set(record: object): void;
  set(key: Key | object, value?: unknown): void {
    if (this.destroyed) return;
    if (typeof key !== 'object') {
      if (arguments.length > 1) this.data.set(key, value);
      return;
    }
    if (isPlainObject(key)) for (const name of Object.keys(key)) this.data.set(name, key[name]);
  }

  get<T = unknown>(key: Key): T | undefined {
    return this.data.get(key) as T | undefined;
  }

  has(key: Key): boolean {
    return this.data.has(key);
  }

  del(key: Key): void {
    this.data.del(key);
  }

  setOne(key: Key, value: unknown): void {
    this.set(key, value);
  }

  /** Whether a record says something else than what is stored. */
  isNews(record: PlainRecord): boolean {
    return Object.keys(record).some((name) => !equal(record[name], this.data.get(name)));
  }

  /** Sets the flag, with a value or a record only when something differs from what is stored. */
  markDirty(key?: Key | PlainRecord, value?: unknown): void {
    if (this.destroyed) return;
    if (key === undefined) {
      this.dirty = true;
    } else if (typeof key !== 'object') {
      if (differs(value, this.data.get(key))) this.dirty = true;
      this.data.set(key, value);
    } else {
      for (const name of Object.keys(key).reverse()) {
        if (!differs(key[name], this.data.get(name))) continue;
        this.dirty = true;
        this.data.set(name, key[name]);
      }
    }
  }

  override dtor(): void {
    super.dtor();
    this.data.clear();
  }
}
