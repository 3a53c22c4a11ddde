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
/** Of won and lost fights. */
const BACKDROPS = ['battle_win_bg3', 'battle_fail_bg1'];
const OTHER_BACKDROPS: Readonly<Record<string, readonly string[] | undefined>> = {
  BossCSGuildResult: ['battle_win_bg2', 'battle_fail_bg2'],
  CopyGoldWin: ['battle_win_bg3', 'battle_end_bg'],
  GuildCopyWinOrFail: ['battle_win_bg3', 'battle_fail_bg3'],
};
/** Room below the band and the buttons' height. */
const FOOT = 34 + 73;

/**
 * The end of a fight: moon, ribbon, a band for what was won, buttons. The screen chooses one of the
 * backdrops by the outcome. `pieces` gets where the band's room begins and where the buttons stand.
 */
export function result(
  name: string,
  room: number,
  pieces: (top: number, foot: number) => readonly Piece[],
): LayoutSource {
  const preloads = (OTHER_BACKDROPS[name] ?? BACKDROPS).map((picture) => `ui_bg/${picture}.png`);
  const tall = HEAD + room + 12 + RIM;
  const y = Math.round((1136 - SKY - tall + RIM - FOOT) / 2);
  return bareDialog(
    name,
    { w: 640, h: 1136, root: ALONE, preloads },
    img('m_img_Bg', 'ui_bg/battle_win_bg3.png', { x: 0, y, w: 640, h: tall, props: { sizeGrid: GRID } }),
    ...pieces(y + HEAD, y + tall - RIM + 34),
  );
}
