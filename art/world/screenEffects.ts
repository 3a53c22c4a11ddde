import { burst } from '../effects/blasts';
import { cuts, embers, flash, hearts, opening, portal, ripple, shatter, twinkle } from '../effects/glints';
import { levelUp } from '../effects/levelUp';
import type { Effect } from '../effects/light';
import { power } from '../effects/moods';
import { halo, rays, rim, sheen } from '../effects/rims';
import { verdict } from '../effects/words';

interface ScreenEffect {
  effect: Effect;
  color?: string;
}

const GOLD = '#ffc83a';
const EMBER = '#ff8a2e';
const MOON = '#b8a0ff';
const AZURE = '#5ab8ff';
const ROSE = '#ff5a6a';
const LEAF = '#7ae07a';

const of = (effect: Effect, color?: string): ScreenEffect => ({ effect, color });

/** Light over item cells, in the colours of their quality; the cell is 100 wide on the screen. */
const CELLS: Record<string, ScreenEffect> = {
  ue6: of(rim(80), GOLD),
  ue55: of(rim(100), ROSE),
  ue143: of(rim(100), EMBER),
  ue144: of(rim(100), EMBER),
  ue145: of(rim(100), GOLD),
  ue109: of(rim(74, 60), '#ffe27a'),
  ue110: of(rim(74, 24), ROSE),
  ue111: of(rim(74, 24), EMBER),
  ue112: of(rim(74, 24), MOON),
  ue113: of(rim(74, 24), AZURE),
};

/** Buttons ask to be pressed. */
const BUTTONS: Record<string, ScreenEffect> = {
  ue15: of(sheen(200, 73), EMBER),
  ue27: of(sheen(44, 44), GOLD),
  ue137: of(sheen(120, 58), GOLD),
  ue138: of(sheen(150, 64), GOLD),
  ue151: of(sheen(130, 58), EMBER),
  ue152: of(sheen(240, 73), EMBER),
  ue153: of(sheen(300, 80), GOLD),
  ue154: of(sheen(220, 73), EMBER),
};

/** Places that are chosen, worn or lit. */
const SLOTS: Record<string, ScreenEffect> = {
  ue76: of(rim(100, 8, true), GOLD),
  ue96: of(rim(128, 10, true), GOLD),
  ue77: of(embers(150), ROSE),
  ue79: of(embers(150), GOLD),
  ue97: of(embers(150), MOON),
  ue78: of(shatter(120), GOLD),
  ue108: of(shatter(160), GOLD),
  ue148: of(shatter(140), AZURE),
  ue11: of(shatter(240), GOLD),
  ue132: of(rim(84), GOLD),
  ue147: of(rim(96, 8, true), AZURE),
  ue159: of(halo(67, 20, 11, 24), GOLD),
  ue26: of(twinkle(52), AZURE),
  ue28: of(twinkle(48), GOLD),
  ue29: of(rim(130, 12, true), MOON),
  ue162: of(halo(116, 58, 12), GOLD),
};

/** Chests and prizes shine, then they open. */
const PRIZES: Record<string, ScreenEffect> = {
  ue44: of(rays(130), GOLD),
  ue56: of(rays(140), GOLD),
  ue146: of(rays(130), GOLD),
  ue150: of(rays(120), GOLD),
  ue156: of(rays(130), MOON),
  ue51: of(rays(150), GOLD),
  ue59: of(rays(220), GOLD),
  ue91: of(rays(320), GOLD),
  ue157: of(rays(560), GOLD),
  ue3: of(flash(180), GOLD),
  ue81: of(flash(150), GOLD),
  ue90: of(flash(200), GOLD),
  ue9: of(flash(320), GOLD),
  ue158: of(flash(460, false), GOLD),
  ue130: of(opening(160), GOLD),
  ue131: of(opening(180), GOLD),
  ue160: of(opening(200), GOLD),
  ue100: of(opening(240), AZURE),
  ue101: of(opening(240), GOLD),
};

/** Icons of the field and the trade street. */
const ICONS: Record<string, ScreenEffect> = {
  ue21: of(twinkle(90), GOLD),
  ue22: of(twinkle(110), MOON),
  ue23: of(twinkle(110), GOLD),
  ue32: of(embers(130), MOON),
  ue129: of(rays(100), GOLD),
  ue133: of(embers(176), EMBER),
  ue135: of(rays(110), GOLD),
  ue136: of(embers(110), ROSE),
  ue139: of(sheen(360, 70), EMBER),
  ue149: of(burst, EMBER),
};

/** Worn treasures burn in their own colour. The flames lie behind them and must be wider than they are. */
const TREASURES: Record<string, ScreenEffect> = {
  ue46: of(embers(124), AZURE),
  ue47: of(embers(124), ROSE),
  ue48: of(embers(124), LEAF),
  ue49: of(embers(124), GOLD),
  ue63: of(embers(130), ROSE),
  ue64: of(twinkle(120), ROSE),
  ue65: of(embers(130), GOLD),
  ue66: of(twinkle(120), '#fff0b0'),
  ue67: of(embers(256), '#d98a4a'),
  ue68: of(embers(256), '#c8d4ea'),
  ue69: of(embers(256), GOLD),
  ue70: of(embers(256), MOON),
  ue82: of(embers(130), MOON),
  ue83: of(embers(120), ROSE),
  ue84: of(embers(120), LEAF),
  ue85: of(embers(120), AZURE),
  ue86: of(embers(120), GOLD),
  ue87: of(embers(120), MOON),
  ue103: of(embers(370), '#a8a0c0'),
  ue104: of(embers(370), EMBER),
  ue105: of(embers(370), MOON),
  ue106: of(embers(370), LEAF),
  ue107: of(embers(370), AZURE),
  // On the pale stones of the ruin only a pure hue keeps its colour.
  ue61: of(embers(170, 280), '#0018ff'),
  ue61_foe: of(embers(170, 280), '#ff1020'),
  syue_13_000: of(embers(250), MOON),
};

/** What has come of it. */
const OUTCOMES: Record<string, ScreenEffect> = {
  ue43: of(verdict('成功', 54)),
  ue37: of(verdict('升级', 54)),
  ue34: of(verdict('暴击', 44), ROSE),
  ue35: of(verdict('失败', 54, true), MOON),
  ue36: of(verdict('降级', 44, true), MOON),
  ue155: of(burst, GOLD),
  ue75: of(verdict('开战', 72), EMBER),
  ue25: of(levelUp),
  ue52: of(levelUp),
  ue128: of(levelUp),
  ue165: of(levelUp),
  ue88: of(power, MOON),
  ue89: of(flash(320), MOON),
  ue122: of(cuts(170), ROSE),
  ue74: of(hearts(180), ROSE),
  ue92: of(portal(150, 210), MOON),
  ue94: of(portal(320, 320), MOON),
  ue98: of(ripple(180, false)),
  ue99: of(ripple(220, true)),
  ue163: of(ripple(200, false), GOLD),
  ue164: of(ripple(240, true), GOLD),
};

export const SCREEN_EFFECTS: Record<string, ScreenEffect> = {
  ...CELLS,
  ...BUTTONS,
  ...SLOTS,
  ...PRIZES,
  ...ICONS,
  ...TREASURES,
  ...OUTCOMES,
};

/** Names that nobody planned twinkle. */
export const screenEffect = (name: string): ScreenEffect => SCREEN_EFFECTS[name] ?? SCREEN_EFFECTS.ue28;
