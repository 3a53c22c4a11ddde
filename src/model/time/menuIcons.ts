import type { ScreenEntry } from '../../defs/screens/entry';

/** An icon at the top of the field or of the city, and what it opens. */
export interface MenuIcon extends Partial<ScreenEntry> {
  readonly icon: string;
  /** A link wins over the screen of the entry. */
  readonly linkArr?: readonly number[];
  /** Handed to the opened screen. */
  readonly actId?: number;
  showEffect?: boolean;
}

/** An icon of the grid above the field. */
export interface TopIcon extends MenuIcon {
  /** Stays when the grid is folded. */
  readonly isPersistIcon: boolean;
  readonly sort: number;
  isShowRed?: boolean;
  /** Kind of the activity, whose screen the grid knows. */
  readonly actType?: number;
  readonly title?: string | number;
}

/** The one event that is offered in the middle of the field. */
export interface MidEvent {
  /** Language id, shown when there is no end to count down to. */
  readonly name: number;
  readonly icon: string;
  readonly linkArr: readonly number[];
  readonly endTime?: Date | undefined;
}
