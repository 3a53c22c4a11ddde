import { keepsake } from '../../players/keepsake';
import type { ById } from '../../players/records';

export interface Calendar {
  /** The last day on which the player's activities were brought up to date. */
  day: number;
  /** The start of each round, by the activity's id. */
  starts: ById<number>;
  /** Saves from before the gold pass lost its first row are completed with this beginning. */
  isPassMoved: boolean;
}

export const calendarOf = keepsake('activityRounds', (): Calendar => ({
  day: 0,
  starts: {},
  isPassMoved: false,
}));
