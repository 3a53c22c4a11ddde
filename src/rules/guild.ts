import { Scale_Num } from '../defs/consts/scale';
import type { Pairs } from '../defs/tables/cells';
import type { id_c_msgCode } from '../defs/tables/rowIds';
import { readGroups, splitText } from './text/parameters';
import { getStringLength } from './text/strings';

const LONGEST_NAME = 12;

export const FOUNDING_PRICE = 100;
export const LONGEST_NOTICE = 60;
/** How long a player must wait after leaving a guild. */
export const MINUTES_BEFORE_JOINING = 15;
/** How many of the ruin's six boxes a player may open. */
export const RUIN_PICKS = 3;
/** How long the war can be entered, counted from its opening. */
export const MINUTES_TO_ENTER_WAR = 25;
/** The monster that stands about in the war, to be knocked over for points. */
export const RUIN_GUARD = 700_101;
/** A guard of the ruin falls after so many hits, however hard they are. */
export const HITS_A_GUARD = 11;
export const SECONDS_A_CAPTURE = 10;

/** The corners of the pillars' pictures on the map of the war, in the order in which they are told. */
export const PILLARS = [
  { x: 940, y: 1640 },
  { x: 1290, y: 1220 },
  { x: 1650, y: 1640 },
] as const;

/** Where one stands to capture a pillar. */
export const footOf = ({ x, y }: { x: number; y: number }): { x: number; y: number } => ({
  x: x + 150,
  y: y + 280,
});

export function faultOfGuildName(name: string): keyof typeof id_c_msgCode | undefined {
  if (!name) return 'guildNameIsNull';
  if (getStringLength(name) > LONGEST_NAME) return 'guildNameTooLong';
  return /['"\\\p{C}]/u.test(name) ? 'guildNameIllegal' : undefined;
}

/** 0 while the treasury is shut. */
export const getTreasureLevel = (guildLevel: number): number =>
  [5, 15, 30].filter((from) => guildLevel >= from).length;

/** The properties of a guild's flag for a member whose title adds so many ten-thousandths. */
export const underFlag = (properties: Pairs = [], bonus = 0): Pairs =>
  properties.map(([id, value]) => [id, Math.floor((value * (Scale_Num + bonus)) / Scale_Num)]);

const readGoods = (text: string | undefined): Pairs => readGroups(text, ',', ':');

/** What a war brings, from the parameters of the war: the winners' chairman, and guilds and warriors by rank. */
export const readWarRewards = (settings: { readonly [P in 0 | 1 | 2]?: string }) => ({
  chairman: readGoods(settings[0]),
  guilds: splitText(settings[1], ';').map(readGoods),
  warriors: splitText(settings[2], ';').map(readGoods),
});
