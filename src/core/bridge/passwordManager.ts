/** A login as browsers keep it. */
interface StoredLogin {
  id: string;
  password?: string;
}

declare global {
  // Only some browsers have it, and only over a safe connection.
  var PasswordCredential: undefined | (new (login: StoredLogin) => Credential);
  interface CredentialRequestOptions {
    password?: boolean;
  }
}

/** The browser's own password manager, as far as a page may use it. A page in a frame may not. */
export const passwordManager = {
  get isThere(): boolean {
    return globalThis.PasswordCredential !== undefined && globalThis.top === globalThis.self;
  },

  /** The player may be asked which login he means. */
  async find(): Promise<StoredLogin | undefined> {
    const found = await navigator.credentials.get({ password: true, mediation: 'optional' });
    return (found as StoredLogin | null) ?? undefined;
  },

  /** The browser asks the player whether it shall keep them. */
  async offer(id: string, password: string): Promise<void> {
    await navigator.credentials.store(new globalThis.PasswordCredential!({ id, password }));
  },
};
