import type { ScreenName, screens } from '../../defs/screens/screens';

/** The class of each screen by its name. `view/screens.ts` fills it with all that are registered. */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by a later room
export interface Screens {}

/** What any caller may add to a record that opens a screen. */
export interface OpenParams {
  /** Set by the opening when the screen was locked. */
  notAllow?: boolean;
  /** Goes to the unlock test. */
  open?: unknown;
}

type NameAt = { [N in ScreenName as (typeof screens)[N]['url']]: N };

/** A screen without an `onOpened` of its own takes nothing. */
type Taken<P extends unknown[]> = unknown extends P[0]
  ? [params?: undefined]
  : P extends []
    ? [params?: undefined]
    : P;

type ParamsOf<N> = N extends keyof Screens
  ? Screens[N] extends new () => { onOpened(...params: infer P): void }
    ? Taken<P>
    : never
  : [params?: unknown];

/**
 * The parameter of `onOpened` of the screen at an address, as a list of arguments. It is unchecked for an address
 * that is only known as a string.
 */
export type OpenedWith<Url extends string> = Url extends keyof NameAt
  ? ParamsOf<NameAt[Url]>
  : [params?: unknown];
