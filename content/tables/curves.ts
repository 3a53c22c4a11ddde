/** The highest level of players, pieces and skills; beyond it the magic levels begin. */
export const TOP_LEVEL = 200;

/** Attack and hit points of a level beside those of level 1: twice at 7, 10 times at 45, 100 times at 190. */
export const might = (level: number): number => (60 + 12 * level + 0.9 * level ** 1.75) / 72.9;

/**
 * Attack and hit points of a hero who has grown as one does by that level, beside the bare ones of level 1: pieces,
 * forge and skills add more and more to what the level gives. Whatever raises heroes brings a share of this.
 */
export const prowess = (level: number): number => might(level) * (1 + level / 15);

/** Values that only meet others of their own kind, such as hit and dodge, grow in a straight line. */
export const skillful = (level: number): number => 1 + level / 10;

/** Defence that keeps its worth while the attackers' levels rise. */
export const armour = (level: number): number => 1 + 0.015 * level;

/** What a level is worth in minutes of play; prices follow it. */
export const worthOfLevel = (level: number): number => 0.3 * (1 + (level / 12) ** 2.4);

const LONGEST_LEVEL = 137;

/** From the fourth hero on a team fights nearly all the time, and gains experience faster than it grows. */
const busy = (level: number): number => 1 + 0.25 * Math.min(1, Math.max(0, (level - 65) / 15));

/** Minutes that a busy player spends on a level. The last level is a week away. */
export const minutesOfLevel = (level: number): number =>
  Math.min(LONGEST_LEVEL, worthOfLevel(level) * busy(level));

/** Monsters that a team beats in a minute on a stage of its level. */
export const KILLS_A_MINUTE = 22;

/** Experience for a monster of a level. */
export const expOfMonster = (level: number): number => Math.round(10 * might(level));

/** Gold that a minute in the field brings on a stage of a level. */
export const goldOfMinute = (level: number): number => 900 * might(level) ** 0.9;
