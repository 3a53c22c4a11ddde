import { copyTypeKey, type CopyType } from '../defs/enums/fights';
import { openRequireTypeKey } from '../defs/enums/player';
import type { Row } from '../defs/tables/access';
import type { Pairs } from '../defs/tables/cells';
import { t_copy_cond, t_copy_id, t_copy_type } from '../defs/tables/columns';
import type { NamedRow } from '../defs/tables/namedRows';
import type { id_c_open } from '../defs/tables/rowIds';

/** The copy id of a stage of the main story is this plus the stage's number. */
export const STAGE_BASE = 100_000;
export const FIRST_STAGE = STAGE_BASE + 1;
/** Up to here the boss comes at once. */
export const LAST_EASY_STAGE = STAGE_BASE + 3;

/** The kinds of copies whose progress the server keeps and sends. */
export const KEPT_COPY_TYPES = (
  [
    'normal',
    'hell',
    'state',
    'paTa',
    'guild',
    'vip7',
    'vip10',
    'vip14',
    'vip17',
    'vip19',
    'vip21',
    'abyss',
  ] as const
).map((name) => copyTypeKey[name]);

const FIRST_COPIES: Partial<Record<CopyType, number>> = {
  [copyTypeKey.normal]: FIRST_STAGE,
  [copyTypeKey.hell]: 2001,
  [copyTypeKey.state]: 3001,
  [copyTypeKey.vip7]: 6501,
  [copyTypeKey.vip10]: 6101,
  [copyTypeKey.vip14]: 6201,
  [copyTypeKey.vip17]: 6301,
  [copyTypeKey.vip19]: 6401,
  [copyTypeKey.vip21]: 6601,
  [copyTypeKey.paTa]: 8001,
  [copyTypeKey.guild]: 20001,
  [copyTypeKey.abyss]: 20049,
};

/** The first copy of a kind, or -1. */
export const getInitCopyId = (type: number): number => FIRST_COPIES[type as CopyType] ?? -1;

/** What has to be unlocked for each kind of copies; the others are always open. */
export const COPY_OPENINGS: { readonly [T in CopyType]?: keyof typeof id_c_open } = {
  [copyTypeKey.state]: 'reamCopy',
  [copyTypeKey.hell]: 'bossCopy',
  [copyTypeKey.vip7]: 'vip7Copy',
  [copyTypeKey.vip10]: 'vip10Copy',
  [copyTypeKey.vip14]: 'vip14Copy',
  [copyTypeKey.vip17]: 'vip17Copy',
  [copyTypeKey.vip19]: 'vip19Copy',
  [copyTypeKey.vip21]: 'vip21Copy',
  [copyTypeKey.paTa]: 'paTa',
  [copyTypeKey.worldBoss]: 'worldboss',
  [copyTypeKey.guildBattle]: 'hanghuizhan',
  [copyTypeKey.nvshen]: 'nvshen',
  [copyTypeKey.abyss]: 'shenyuan',
  [copyTypeKey.maze]: 'maze',
  [copyTypeKey.cooperate]: 'cooperate',
  [copyTypeKey.csGuildBoss]: 'devilField5',
};

/** What opens a copy. Stages and tower floors want the one before them, unless their row says otherwise. */
export function get_t_copy_cond(copy: Row<'t_copy'>): Pairs | undefined {
  const conditions = copy[t_copy_cond];
  const type = copy[t_copy_type];
  if (conditions) return conditions;
  if (type === copyTypeKey.normal) return [[openRequireTypeKey.passCopy, copy[t_copy_id] - 1]];
  if (type === copyTypeKey.paTa) return [[openRequireTypeKey.passPataCopy, copy[t_copy_id] - 1]];
  return undefined;
}

const VIP_COPIES: ReadonlySet<CopyType> = new Set(
  (['vip7', 'vip10', 'vip14', 'vip17', 'vip19', 'vip21'] as const).map((name) => copyTypeKey[name]),
);

/** Copies of these kinds share their daily entries, and all can be swept once the first one is won. */
export const isVipCopy = (type: CopyType): boolean => VIP_COPIES.has(type);

const ALL_STARS = 3;

/** Whether a copy was won well enough to give its loot without a fight. */
export function canBeSwept(type: CopyType, copyId: number, starsOf: (copyId: number) => number): boolean {
  if (isVipCopy(type)) return starsOf(getInitCopyId(type)) > 0;
  return starsOf(copyId) >= (type === copyTypeKey.hell ? 1 : ALL_STARS);
}

/** The number under which today's entries into a copy are counted. */
export const entryCounter = (type: CopyType, copyId: number): number => (isVipCopy(type) ? type : copyId);

type DailyRight = keyof NamedRow<'c_vip'>;

/** Entries of a day: the columns with the free ones and those that can be bought, and the place of their price. */
export interface DailyEntries {
  readonly free: DailyRight;
  readonly more: DailyRight;
  readonly price: number;
}

/** Kinds of copies without a row here have no daily entries of this sort. */
export const DAILY_ENTRIES: { readonly [T in CopyType]?: DailyEntries } = {
  [copyTypeKey.equip]: { free: 'equipCount', more: 'buyEquipCount', price: 0 },
  [copyTypeKey.state]: { free: 'realmCount', more: 'buyRealmCount', price: 1 },
  [copyTypeKey.hell]: { free: 'bossCount', more: 'buyBossCount', price: 2 },
  [copyTypeKey.vip7]: { free: 'copyCountV7', more: 'buyCopyCountV7', price: 3 },
  [copyTypeKey.vip10]: { free: 'copyCountV10', more: 'buyCopyCountV10', price: 4 },
  [copyTypeKey.vip14]: { free: 'copyCountV14', more: 'buyCopyCountV14', price: 5 },
  [copyTypeKey.vip17]: { free: 'copyCountV17', more: 'buyCopyCountV17', price: 6 },
  [copyTypeKey.vip19]: { free: 'copyCountV19', more: 'buyCopyCountV19', price: 7 },
  [copyTypeKey.vip21]: { free: 'copyCountV21', more: 'buyCopyCountV21', price: 8 },
};

/** The two trials that tell a story are open to everybody, without a ticket. */
export const STORY_COPIES = { gold: 2000, exp: 3000 } as const;
export const isStoryCopy = (copyId: number): boolean =>
  copyId === STORY_COPIES.gold || copyId === STORY_COPIES.exp;

export const MONSTERS_A_WAVE = 5;
/** The number of waves in a gold trial, by its list of monsters. */
export const wavesOf = (monsters: readonly number[] = []): number =>
  Math.floor(monsters.length / MONSTERS_A_WAVE);

/** Seconds in which one point of an abyss's fatigue wears off. */
export const ABYSS_REST = 4 * 60;

/** The lords of these abysses can be fought for several times the tickets and the loot. */
export const allowsMultiple = (level = 0, magicLevel = 0): boolean => level >= 140 || magicLevel > 0;
