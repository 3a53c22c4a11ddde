import { APPAREL } from '../../things/apparel';
import { DEVIL_ARMS } from '../../things/devilArms';
import { PARTNER_ARMS } from '../../things/partnerArms';
import { spellBook } from '../../things/spellBook';
import type { Thing } from '../../things/thing';
import { WEAPONS } from '../../things/weapons';
import { ARTIFACTS } from '../artifacts';
import { type Family, fromTable } from '../family';
import { FORGED_PICTURES, gearPicture, type IconPicture } from '../iconPictures';
import { MATERIALS } from '../palette';
import { framed } from './cards';
import { SKIES, type SkyName } from './scenery';
import { ellipse, radial, rect, shaded, stop } from '../svg';
import { drawn } from './things';

/** The skies that the arms are shown under. */
const ARMS_SKIES: readonly SkyName[] = ['grey', 'ember', 'violet', 'azure', 'rose'];
const HELD = { turn: -14, pitch: 8, centred: true };

/** One of the arms lies across its card, as long as that is wide. */
const armsCard = (sky: SkyName, width: number, height: number, word: string): string => {
  const [light, middle, dark] = SKIES[sky];
  const long = width * 0.82;
  const [x, y] = [width / 2, height / 2];
  return framed(
    width,
    height,
    rect(0, 0, width, height, 0, shaded([dark, middle, light])) +
      ellipse(x, y, x, y * 1.2, radial([stop(0, '#fff3cf', 0.55), stop(1, '#fff3cf', 0)])) +
      `<g transform="translate(${x} ${y}) rotate(28)">${drawn(DEVIL_ARMS[Number(word)], long, long, HELD, -long / 2, -long / 2)}</g>`,
  );
};

const ARTIFACT_THINGS = Object.fromEntries(ARTIFACTS.map(({ partner }, i) => [i + 1, PARTNER_ARMS[partner]]));

/** Weapons by the numbers of their icons. */
const WEAPON_THINGS = new Map<string, Thing>(
  Object.entries(WEAPONS).flatMap(([job, looks]) =>
    looks.map((weapon, look) => [String(gearPicture(Number(job), 0, look)), weapon] as const),
  ),
);

/** A piece of equipment that stands alone. */
const piece = ([icon, made]: IconPicture, size: number, _: number, word: string): string => {
  const [, body, shade] = MATERIALS[made];
  const model = WEAPON_THINGS.get(word) ?? APPAREL[icon]?.([body, shade]);
  if (!model) throw new Error(`nobody models "${icon}"`);
  return drawn(model, size, size, HELD);
};

/** The five books of magic by their bindings. */
const BOOKS = ['#e0465c', '#3f9f52', '#3f7ae0', '#e0a02e', '#8d52d8'];

const numbered = (things: readonly Thing[]): Record<string, Thing> =>
  Object.fromEntries(things.map((thing, i) => [i + 1, thing]));

/** Arms and gear that stand alone on their pages, drawn by the hand that draws the figures. */
export const GEAR: readonly Family[] = [
  fromTable('ui_item/piece_*.png', [160, 160], FORGED_PICTURES, piece),
  ...(
    [
      ['ui_artico/art_ico_*.png', 80],
      ['ui_artani/art_ani_*.png', 200],
    ] as const
  ).map(([path, size]) =>
    fromTable(path, [size, size], ARTIFACT_THINGS, (arm, w, h) => drawn(arm, w, h, HELD)),
  ),
  fromTable('ui_role/da_ico_*.png', [220, 220], Object.fromEntries(DEVIL_ARMS.entries()), (arm, w, h) =>
    drawn(arm, w, h, HELD),
  ),
  fromTable('ui_role/da_bg_*.png', [160, 80], Object.fromEntries(ARMS_SKIES.entries()), armsCard),
  fromTable(
    'ui_grow/mag_book_*.png',
    [110, 110],
    numbered(BOOKS.map((binding) => (mesh) => spellBook(mesh, binding))),
    (book, w, h) => drawn(book, w, h, { turn: -34, pitch: 16, centred: true }),
  ),
].map((family) => ({ ...family, slow: true }));
