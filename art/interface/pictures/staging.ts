import { clothesOf } from '../../cast';
import { fairyOf } from '../../figure/fairies';
import type { Look } from '../../figure/looks';
import type { Pose } from '../../figure/pose';
import { lookOf, personOf } from '../../figure/wardrobe';
import { DENSITY } from '../../kind';
import { creatureOf } from '../../monsters';
import { type ChestName, chest } from '../../things/chest';
import { CUPS, cup } from '../../things/cup';
import { paper, type PaperName } from '../../things/papers';
import { present, type WrappingName } from '../../things/present';
import { fitted, type Thing } from '../../things/thing';
import { visibleBox } from '../../toon/frame';
import { iconPicture } from '../icons';
import type { MaterialName } from '../palette';
import { circle, ellipse, radial, stop } from '../svg';
import { bodyOf, figure, image, type Stance } from './actors';
import { type GroundName, type Moon, scenery, type SkyName } from './scenery';

/** Somebody of the cast, or something that he has with him, at his place in a picture. */
export type Actor = () => string;

/** Where it is, and who is there, the farthest first. */
export type Scene = readonly [sky: SkyName, ground: GroundName, moon: Moon, ...cast: Actor[]];

/** `calm` lies over the place, but not over those who stand there. */
export const staged = (
  width: number,
  height: number,
  [sky, ground, moon, ...cast]: Scene,
  calm = '',
): string => scenery(width, height, sky, ground, moon) + calm + cast.map((actor) => actor()).join('');

type Manner = Omit<Stance, 'unit' | 'stone' | 'room'>;

/** Feet at x and y, below the edge for who is seen from near; `unit` is the height of the head. */
type Place = [id: number, x: number, y: number, unit: number, manner?: Manner];

const someone =
  (lookFor: (id: number) => Look, usual?: Partial<Pose>) =>
  (...[id, x, y, unit, manner]: Place): Actor =>
  () =>
    figure(lookFor(id), x, y, { unit, ...manner, pose: { ...usual, ...manner?.pose } });

/** By the number of the hero, or of what he wears later on. */
export const hero = someone((id) => lookOf(id < 1000 ? clothesOf(id) : id));
export const person = someone(personOf);

/** Feet trail, arms are open. */
const AFLOAT: Partial<Pose> = {
  lean: 6,
  headPitch: -4,
  rightHand: [-0.54, -0.26, 0.05],
  leftHand: [0.54, -0.26, 0.05],
  rightFoot: [-0.08, -0.02, -0.12],
  leftFoot: [0.08, 0.05, -0.18],
  rightToe: 44,
  leftToe: 52,
  sway: 0.6,
  flare: 0.35,
};

export const fairy = someone(fairyOf, AFLOAT);

/** Monsters, bosses and pets: the middle of their feet at x and y, as large as fits a square of this side. */
export const beast =
  (id: number, x: number, y: number, side: number, flies = 0): Actor =>
  () => {
    const frame = bodyOf(creatureOf(id)!, side * DENSITY);
    const { top, width, height } = visibleBox(frame);
    return (
      ellipse(x, y - 1, (width / DENSITY) * 0.48, side * 0.05, '#0d0628', 'opacity=".5"') +
      image(frame, x - side / 2, y - flies - (top + height) / DENSITY)
    );
  };

/** Stands on the ground at x and y, or hangs above it. */
export const thing =
  (model: Thing, x: number, y: number, size: number, aloft = 0): Actor =>
  () =>
    ellipse(x, y - 3, size * 0.48, size * 0.08, '#0d0628', 'opacity=".5"') +
    image(fitted(model, size * DENSITY, size * DENSITY), x - size / 2, y - size - aloft);

type Spot = [x: number, y: number, size: number];

export const gift = (wrapping: WrappingName, ...spot: Spot): Actor =>
  thing((mesh) => present(mesh, wrapping), ...spot);

export const coffer = (name: ChestName, ...spot: Spot): Actor => thing((mesh) => chest(mesh, name), ...spot);

export const prize = (rank: number, ...spot: Spot): Actor => thing((mesh) => cup(mesh, CUPS[rank]), ...spot);

export const sheet = (name: PaperName, x: number, y: number, size: number, aloft = 14): Actor =>
  thing((mesh) => paper(mesh, name), x, y, size, aloft);

/** Lines of large icons are as fine as those of figures. */
const FINE = 160;

/** A sign in the air, with its middle at x and y. */
export const sign =
  (icon: string, material: MaterialName, x: number, y: number, size: number, tilt = 0): Actor =>
  () =>
    circle(x, y, size * 0.8, radial([stop(0, '#fff3cf', 0.5), stop(1, '#fff3cf', 0)])) +
    `<g transform="translate(${x} ${y}) rotate(${tilt}) scale(${size / FINE}) translate(${-FINE / 2} ${-FINE / 2})">` +
    `${iconPicture([icon, material], FINE)}</g>`;
