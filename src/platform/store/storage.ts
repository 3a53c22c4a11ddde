/** What is kept between two runs: texts by key. */
export interface TextStore {
  getItem(key: string): string | null;
  setItem(key: string, text: string): void;
  removeItem(key: string): void;
}

class MemoryStore implements TextStore {
  private readonly texts = new Map<string, string>();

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

/** Texts kept in the browser. A store that is full or forbidden forgets, but never stops the game. */
export const storage = {
  store: new MemoryStore() as TextStore,

  get(key: string): string | undefined {
    try {
      return this.store.getItem(key) ?? undefined;
    } catch {
      return undefined;
    }
  },

  set(key: string, text: string): void {
    try {
      this.store.setItem(key, text);
    } catch (error) {
      console.warn(`cannot keep "${key}": ${String(error)}`);
    }
  },

  remove(key: string): void {
    try {
      this.store.removeItem(key);
    } catch {
      // Nothing was kept, so nothing is left to remove.
    }
  },
};
