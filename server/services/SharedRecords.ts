import { isPlainObject } from '../../src/core/base/values';
import type { Saves } from '../saves/Saves';

export type SharedKey = number | string;

interface Saved {
  kind: string;
  key: SharedKey;
  /** Absent when the record was removed. */
  value?: unknown;
}

type Save = (name: string, content: string) => void;

const isSaved = (content: unknown): content is Saved =>
  isPlainObject(content) && typeof content.kind === 'string' && 'key' in content;

/** Gives a saved value what earlier versions lacked. False when the rules cannot work with it. */
export type Complete = (value: unknown) => boolean;

/** By kind. Features tell them through `shared`. */
export const completions = new Map<string, Complete>();

/** A record as it was saved, or nothing when that cannot be. */
export function readShared(content: unknown): Saved | undefined {
  if (!isSaved(content)) return undefined;
  const isRemoved = content.value === undefined;
  return isRemoved || (completions.get(content.kind)?.(content.value) ?? true) ? content : undefined;
}

const nameOf = (kind: string, key: SharedKey): string => `${kind}-${encodeURIComponent(key)}`;

/** One saved record that belongs to no single player. Like a player it is settled or restored after a change. */
export class SharedRecord {
  value: unknown;
  private settled: string;
  private readonly kind: string;
  private readonly key: SharedKey;
  private readonly save: Save;

  constructor({ kind, key, value }: Saved, save: Save) {
    this.kind = kind;
    this.key = key;
    this.value = value;
    this.save = save;
    this.settled = this.text;
  }

  private get text(): string {
    const { kind, key, value } = this;
    return JSON.stringify({ kind, key, value });
  }

  /** Like `Player.prepare`. */
  prepare(): () => void {
    const { text } = this;
    return () => {
      if (text === this.settled) return;
      this.settled = text;
      this.save(nameOf(this.kind, this.key), text);
    };
  }

  restore(): void {
    this.value = (JSON.parse(this.settled) as Saved).value;
  }
}

/** All shared records by kind and key. Features reach them through `shared`. */
export class SharedRecords {
  private readonly save: Save;
  private readonly kinds = new Map<string, Map<SharedKey, SharedRecord>>();
  /** The names of the records that were set aside. */
  private readonly damaged: readonly string[];

  constructor(saves: Saves) {
    this.save = (name, content) => saves.write('shared', name, content);
    for (const saved of saves.load('shared', readShared).values()) {
      this.ofKind(saved.kind).set(saved.key, new SharedRecord(saved, this.save));
    }
    this.damaged = saves.damaged('shared');
  }

  /** The keys of all records of a kind that ever were, also of removed and damaged ones. */
  keys(kind: string): SharedKey[] {
    const start = nameOf(kind, '');
    const damaged = this.damaged.filter((name) => name.startsWith(start));
    return [
      ...this.ofKind(kind).keys(),
      ...damaged.map((name) => decodeURIComponent(name.slice(start.length))),
    ];
  }

  ofKind(kind: string): Map<SharedKey, SharedRecord> {
    const records = this.kinds.get(kind) ?? new Map<SharedKey, SharedRecord>();
    this.kinds.set(kind, records);
    return records;
  }

  open(kind: string, key: SharedKey): SharedRecord {
    const records = this.ofKind(kind);
    const record = records.get(key) ?? new SharedRecord({ kind, key }, this.save);
    records.set(key, record);
    return record;
  }
}
