import type { Kind } from '../kind';
import { CONTROLS } from './controls';
import { type Family, toKind } from './family';
import { BANNERS } from './pictures/banners';
import { CARDS } from './pictures/cards';
import { FIGURES } from './pictures/figures';
import { FISHING } from './pictures/fishing';
import { GEAR } from './pictures/gear';
import { HOME_SCREENS } from './pictures/homeScreens';
import { HOSTS } from './pictures/hosts';
import { ICONS } from './pictures/icons';
import { MAIL } from './pictures/mail';
import { MARKS } from './pictures/marks';
import { MENUS } from './pictures/menus';
import { ON_STAGE } from './pictures/onStage';
import { PET_MACHINE } from './pictures/petMachine';
import { PLACES } from './pictures/places';
import { ROW_CARDS } from './pictures/rowCards';
import { SCENES } from './pictures/scenes';
import { THINGS } from './pictures/things';
import { TOWER } from './pictures/tower';
import { WHEEL } from './pictures/wheel';
import { WORDS } from './pictures/words';
import { type Skin, SKINS, type SkinName } from './skins';
import { group } from './svg';

/** The states of a skin stand below each other. */
const skinFamily = ([name, { skin, size, stateNum = 1, soft }]: [string, Skin]): Family => ({
  path: skin,
  soft,
  words: [''],
  size: [size[0], size[1] * stateNum],
  draw: (_, width) =>
    Array.from({ length: stateNum }, (_state, i) =>
      group(0, i * size[1], 1, CONTROLS[name as SkinName](width, size[1], i)),
    ).join(''),
});

/** Whole names come before patterns, and close patterns before wide ones. */
const closeness = ({ path }: Family) => (path.includes('*') ? path.length : Infinity);

export const FAMILIES: readonly Family[] = [
  ...Object.entries(SKINS).map(skinFamily),
  ...FIGURES,
  ...ICONS,
  ...MARKS,
  ...MAIL,
  ...MENUS,
  ...PET_MACHINE,
  ...ON_STAGE,
  HOME_SCREENS,
  HOSTS,
  ...THINGS,
  ...CARDS,
  ...ROW_CARDS,
  ...WORDS,
  ...PLACES,
  ...SCENES,
  ...BANNERS,
  ...WHEEL,
  ...FISHING,
  ...GEAR,
  ...TOWER,
].sort((a, b) => (closeness(a) === closeness(b) ? 0 : closeness(b) - closeness(a)));

export const INTERFACE_KINDS: readonly Kind[] = FAMILIES.map(toKind);
