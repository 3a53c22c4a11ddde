/** What is kept between two runs: texts by key. */
export interface TextStore {
  readonly length: number;
  key(place: number): string | null;
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

class MemoryStore implements TextStore {
  private readonly texts = new Map<string, string>();

  get length(): number {
    return this.texts.size;
  }

  key(place: number): string | null {
    return [...this.texts.keys()][place] ?? null;
  }

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, text: string): void {
    this.texts.set(key, text);
  }

  removeItem(key: string): void {
    this.texts.delete(key);
  }
}

/** What the browser has refused to keep. */
const unkept = new MemoryStore();

/** Texts kept in the browser. What it refuses, full or forbidden, lasts as long as the page. */
export const storage = {
  store: new MemoryStore() as TextStore,

  get(key: string): string | undefined {
    try {
      return unkept.getItem(key) ?? this.store.getItem(key) ?? undefined;
    } catch {
      return undefined;
    }
  },

  /** False when the text will not outlast the page. */
  set(key: string, text: string): boolean {
    try {
      this.store.setItem(key, text);
      unkept.removeItem(key);
      return true;
    } catch (error) {
      unkept.setItem(key, text);
      console.warn(`cannot keep "${key}": ${String(error)}`);
      return false;
    }
  },

  remove(key: string): void {
    unkept.removeItem(key);
    try {
      this.store.removeItem(key);
    } catch {
      // Nothing was kept, so nothing is left to remove.
    }
  },

  /** Removes all kept texts whose keys are spare. */
  clean(isSpare: (key: string) => boolean): void {
    const { store } = this;
    try {
      const keys = Array.from({ length: store.length }, (_, place) => store.key(place) ?? '');
      for (const key of keys.filter(isSpare)) store.removeItem(key);
    } catch {
      // A browser that keeps nothing has nothing to remove.
    }
  },
};
