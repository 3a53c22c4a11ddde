import { createHash, randomBytes, scrypt as scryptWithCallback, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { isPlainObject } from '../../src/core/base/values';
import type { Saves } from '../saves/Saves';
import { refuse } from './refuse';

const scrypt = promisify<string, string, number, Buffer>(scryptWithCallback);

/** Secrets are kept as hashes only. */
export interface Account {
  id: number;
  name: string;
  /** As in the client's `AccountStatus`. */
  status: number;
  salt: string;
  password: string;
  loginKey?: string;
  linkKey?: string;
  /** Nobody has played with these keys yet. */
  hasNewKeys?: boolean;
  /** The servers on which the account has a player, the last one played first. */
  servers: number[];
}

/** What a client gets to show later who it is. */
export interface Keys {
  loginKey: string;
  linkKey: string;
}

const FIRST_ID = 1001;
const NAME = /^[\p{L}\p{N}_.@-]{1,32}$/u;
const LONGEST_PASSWORD = 128;

const hashOf = (secret: string): string => createHash('sha256').update(secret).digest('base64');
const newKey = (): string => randomBytes(24).toString('base64url');
const keyOf = (name: string): string => name.normalize('NFKC').toLowerCase();

function matches(secret: string, hash: string | undefined): boolean {
  return hash !== undefined && timingSafeEqual(Buffer.from(hashOf(secret)), Buffer.from(hash));
}

const isAccount = (content: unknown, id: string): content is Account =>
  isPlainObject(content) &&
  content.id === Number(id) &&
  [content.name, content.salt, content.password].every((field) => typeof field === 'string') &&
  Array.isArray(content.servers);

export const readAccount = (content: unknown, id: string): Account | undefined =>
  isAccount(content, id) ? content : undefined;

export class Accounts {
  private readonly saves: Saves;
  private readonly byName = new Map<string, Account>();
  private readonly byId = new Map<number, Account>();
  /** Of accounts that have not played yet. */
  private readonly firstKeys = new Map<Account, Keys>();
  private lastId = FIRST_ID - 1;

  /** `usedIds` are never given out: players' saves hold them, even if their accounts are gone. */
  constructor(saves: Saves, usedIds: readonly number[] = []) {
    this.saves = saves;
    for (const account of saves.load('accounts', readAccount).values()) this.keep(account);
    for (const id of [...this.byId.keys(), ...saves.damaged('accounts').map(Number), ...usedIds]) {
      if (id > this.lastId) this.lastId = id;
    }
  }

  get(id: number): Account | undefined {
    return this.byId.get(id);
  }

  find(name: string): Account | undefined {
    return this.byName.get(keyOf(name));
  }

  async register(name: string, password: string): Promise<Account> {
    if (!NAME.test(name)) refuse('accountLengthNotCorrect');
    if (password === '' || password.length > LONGEST_PASSWORD) refuse('pwdLengthNotCorrect');
    const salt = newKey();
    const hash = await scrypt(password, salt, 32);
    const known = this.find(name);
    if (!known) return this.create(name, salt, hash.toString('base64'));
    if (known.servers.length > 0) refuse('regHasUser');
    // The answer to his first try may have been lost on its way.
    return this.login(name, password).catch(() => refuse('regHasUser'));
  }

  /** The account of somebody whom a channel knows. Nobody can register or log in under its name. */
  ofChannel(channel: number, person: string): Account {
    const name = `${channel}:${person}`;
    return this.find(name) ?? this.create(name, '', '');
  }

  async login(name: string, password: string): Promise<Account> {
    const account = this.find(name);
    if (!account?.password || password.length > LONGEST_PASSWORD) refuse('loginFalse');
    const hash = await scrypt(password, account.salt, 32);
    if (!timingSafeEqual(hash, Buffer.from(account.password, 'base64'))) refuse('loginFalse');
    return account;
  }

  /**
   * New keys make the old ones worthless. They are known again after a restart. A newcomer keeps his first ones, for
   * what he has asked twice while the link stalled may arrive in any order.
   */
  async giveKeys(account: Account): Promise<Keys> {
    const keys = this.firstKeys.get(account) ?? { loginKey: newKey(), linkKey: newKey() };
    if (account.servers.length === 0) this.firstKeys.set(account, keys);
    account.loginKey = hashOf(keys.loginKey);
    account.linkKey = hashOf(keys.linkKey);
    account.hasNewKeys = true;
    this.save(account);
    await this.saves.safe();
    return keys;
  }

  /** The account whose client shows both keys. */
  check(id: number, { loginKey, linkKey }: Keys): Account | undefined {
    const account = this.byId.get(id);
    return matches(loginKey, account?.loginKey) && matches(linkKey, account?.linkKey) ? account : undefined;
  }

  /**
   * Remembers where the account plays. Answers whether its client was started anew: each start brings new keys, while
   * one that has lost its link shows the old ones.
   */
  played(account: Account, server: number): boolean {
    const { hasNewKeys = false } = account;
    this.firstKeys.delete(account);
    if (!hasNewKeys && account.servers[0] === server) return false;
    account.hasNewKeys = false;
    account.servers = [server, ...account.servers.filter((id) => id !== server)];
    this.save(account);
    return hasNewKeys;
  }

  private save(account: Account): void {
    this.saves.write('accounts', account.id, JSON.stringify(account));
  }

  private create(name: string, salt: string, password: string): Account {
    const account: Account = { id: ++this.lastId, name, status: 0, salt, password, servers: [] };
    this.keep(account);
    return account;
  }

  private keep(account: Account): void {
    this.byName.set(keyOf(account.name), account);
    this.byId.set(account.id, account);
  }
}
