import { img } from './controls';
import type { LayoutSource } from './layout';
import type { Piece } from './Piece';
import { bareDialog } from './templates';

/** The moon and the ribbon take the upper part of the picture; what was won stands on the band below them. */
const HEAD = 408;
/** From the top of the picture to the tip of the moon. */
const SKY = 85;
/** The band ends before the picture does. */
const RIM = 18;
/** Only the band grows with what stands on it. */
const GRID = '600,0,60,0';
/** Rewards stand alone: whatever page or dialog is open below them hardly shows through. */
export const ALONE = { veilAlpha: 0.98 };
/** Room below the band and the buttons' height. */
const FOOT = 34 + 73;

interface ResultOptions {
  /** Height of what stands on the band. */
  room: number;
  /** The backdrops of both outcomes; the screen chooses. */
  won?: string;
  lost?: string;
  /** Other pictures that must be there before it shows. */
  preloads?: readonly string[];
}

/**
 * The end of a fight: moon, ribbon, a band for what was won, buttons. `pieces` gets where the band's room begins and
 * where the buttons stand.
 */
export function result(
  name: string,
  { room, won = 'battle_win_bg3', lost = 'battle_fail_bg1', preloads = [] }: ResultOptions,
  pieces: (top: number, foot: number) => readonly Piece[],
): LayoutSource {
  const backdrops = [won, lost].map((picture) => `ui_bg/${picture}.png` as const);
  const tall = HEAD + room + 12 + RIM;
  const y = Math.round((1136 - SKY - tall + RIM - FOOT) / 2);
  return bareDialog(
    name,
    { w: 640, h: 1136, root: ALONE, preloads: [...backdrops, ...preloads] },
    img('m_img_Bg', backdrops[0], { x: 0, y, w: 640, h: tall, props: { sizeGrid: GRID } }),
    ...pieces(y + HEAD, y + tall - RIM + 34),
  );
}
