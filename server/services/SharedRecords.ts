import { isPlainObject } from '../../src/core/base/values';
import { JsonFolder } from '../players/JsonFolder';

export type SharedKey = number | string;

interface Saved {
  kind: string;
  key: SharedKey;
  /** Absent when the record was removed. */
  value?: unknown;
}

const isSaved = (content: unknown): content is Saved =>
  isPlainObject(content) && typeof content.kind === 'string' && 'key' in content;

/** One saved record that belongs to no single player. Like a player it is settled or restored after a change. */
export class SharedRecord {
  value: unknown;
  private settled: string;
  private readonly kind: string;
  private readonly key: SharedKey;
  private readonly files: JsonFolder;

  constructor({ kind, key, value }: Saved, files: JsonFolder) {
    this.kind = kind;
    this.key = key;
    this.value = value;
    this.files = files;
    this.settled = this.text;
  }

  private get text(): string {
    const { kind, key, value } = this;
    return JSON.stringify({ kind, key, value });
  }

  settle(): void {
    const { text } = this;
    if (text === this.settled) return;
    this.settled = text;
    const name = `${this.kind}-${encodeURIComponent(this.key)}`;
    void this.files.write(name, text);
  }

  restore(): void {
    this.value = (JSON.parse(this.settled) as Saved).value;
  }
}

/** All shared records by kind and key, each in a file of its own. Features reach them through `shared`. */
export class SharedRecords {
  private readonly files: JsonFolder;
  private readonly kinds = new Map<string, Map<SharedKey, SharedRecord>>();

  constructor(folder?: string) {
    this.files = new JsonFolder(folder);
    for (const saved of this.files.readAll(isSaved).values()) {
      this.ofKind(saved.kind).set(saved.key, new SharedRecord(saved, this.files));
    }
  }

  ofKind(kind: string): Map<SharedKey, SharedRecord> {
    const records = this.kinds.get(kind) ?? new Map<SharedKey, SharedRecord>();
    this.kinds.set(kind, records);
    return records;
  }

  open(kind: string, key: SharedKey): SharedRecord {
    const records = this.ofKind(kind);
    const record = records.get(key) ?? new SharedRecord({ kind, key }, this.files);
    records.set(key, record);
    return record;
  }

  settled(): Promise<void> {
    return this.files.settled();
  }
}
