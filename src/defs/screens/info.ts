/** What the HUD shows while a full screen is on top. */
export interface ScreenInfo {
  /** Language id of the title bar's text; 0 keeps the text that is there. */
  readonly title: number;
  readonly back: boolean;
  /** Help text behind the title bar's info button; 0 hides the button. */
  readonly help: number;
  /**
   * 0 nothing, 1 the player's header, 2 the title bar, 3 with the own hero bar, 4 with its pet shop,
   * 5 with its inheritance bag, 6 the title bar with another player's hero bar.
   */
  readonly header: 0 | 1 | 2 | 3 | 4 | 5 | 6;
  /** The bottom menu: 0 hidden, 1 with the chat line, 2 without. */
  readonly footer: 0 | 1 | 2;
  /** Tab of the bottom menu; without one it keeps its tab. */
  readonly moduleId?: 0 | 1 | 2 | 3 | 4 | 5 | 6;
  /** The battle or the city itself, below all screens. */
  readonly rootView?: boolean;
  readonly city?: boolean;
}

/** Most full screens show the title bar alone. */
export const page = (title: number, rest: Partial<ScreenInfo> = {}): ScreenInfo => ({
  title,
  back: false,
  help: 0,
  header: 2,
  footer: 0,
  ...rest,
});
