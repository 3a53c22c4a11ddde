import { clothesOf } from '../../cast';
import { fairyOf } from '../../figure/fairies';
import type { Look } from '../../figure/looks';
import { standing } from '../../figure/portraits';
import type { Pose } from '../../figure/pose';
import { lookOf, personOf } from '../../figure/wardrobe';
import { DENSITY } from '../../kind';
import { type ChestName, chest } from '../../things/chest';
import { CUPS, cup } from '../../things/cup';
import { paper, type PaperName } from '../../things/papers';
import { present, type WrappingName } from '../../things/present';
import { fitted, type Thing } from '../../things/thing';
import { clamp } from '../../toon/math';
import type { Size } from '../family';
import { iconPicture } from '../icons';
import type { MaterialName } from '../palette';
import { circle, ellipse, radial, stop } from '../svg';
import { creature, figure, image, type Stance } from './actors';
import { type Place, scenery, type SkyName } from './scenery';

/** Somebody of the cast, or something that he has with him, at his place in a picture of this size. */
export type Actor = (...room: Size) => string;

/** Where it is, and who is there, the farthest first. */
export type Scene = readonly [sky: SkyName, place: Place, ...cast: Actor[]];

/** `calm` lies over the place, but not over those who stand there. They stand above the foot that is covered later. */
export const staged = (
  width: number,
  height: number,
  [sky, place, ...cast]: Scene,
  calm = '',
  foot = 0,
): string =>
  scenery(width, height, sky, place) + calm + cast.map((actor) => actor(width, height - foot)).join('');

type Manner = Omit<Stance, 'unit' | 'stone' | 'room'>;

/**
 * Everybody is seen whole, with his feet a little above the lower edge. A size of 1 fills the height of the picture;
 * tall hats, raised weapons and the edges at the sides make that less.
 */
type Standing = [id: number, x: number, size?: number, manner?: Manner];

/** Between the feet and the lower edge, and between the tip of a hat and the upper one. */
const FOOT = 11;
const HEADROOM = 9;

/** Heads in a body, and the height of the head at which a body is measured. */
const HEADS = 2.2;
const DRAFT = 24;

const someone =
  (lookFor: (id: number) => Look, usual?: Manner) =>
  (...[id, x, size = 1, manner]: Standing): Actor =>
  (width, height) => {
    const look = lookFor(id);
    const stance = { turn: 16, aloft: 0, ...usual, ...manner, pose: { ...usual?.pose, ...manner?.pose } };
    const tallest = standing(look, DRAFT, stance).pivotY / DRAFT;
    const free = height - FOOT - HEADROOM - stance.aloft;
    const unit = free * Math.min(size / HEADS, 1 / tallest);
    return figure(look, x, height - FOOT, { ...stance, unit, room: width });
  };

/** By the number of the hero, or of what he wears later on. */
export const hero = someone((id) => lookOf(id < 1000 ? clothesOf(id) : id));
export const person = someone(personOf);

/** Somebody who is met in one place only, by his clothes. */
export const dressed = (look: Look, x: number, size?: number, manner?: Manner): Actor =>
  someone(() => look)(0, x, size, manner);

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

export const fairy = someone(fairyOf, { aloft: 9, pose: AFLOAT });

/** Bodies and things fill a square, which stays inside the picture. */
const inSquare =
  (x: number, size: number, draw: (x: number, foot: number, side: number) => string): Actor =>
  (width, height) => {
    const foot = height - FOOT;
    const side = Math.round(foot * size);
    return draw(clamp(x, side / 2, width - side / 2), foot, side);
  };

/** Monsters, bosses and pets. Wide ones may be larger than 1. */
export const beast = (id: number, x: number, size = 1): Actor =>
  inSquare(x, size, (...place) => creature(id, ...place));

/** Stands on the ground, or hangs above it. */
export const thing = (model: Thing, x: number, size = 0.46, aloft = 0): Actor =>
  inSquare(
    x,
    size,
    (middle, foot, side) =>
      ellipse(middle, foot - 3, side * 0.48, side * 0.08, '#0d0628', 'opacity=".5"') +
      image(fitted(model, side * DENSITY, side * DENSITY), middle - side / 2, foot - side - aloft),
  );

type Spot = [x: number, size?: number, aloft?: number];

export const gift = (wrapping: WrappingName, ...spot: Spot): Actor =>
  thing((mesh) => present(mesh, wrapping), ...spot);

export const coffer = (name: ChestName, ...spot: Spot): Actor => thing((mesh) => chest(mesh, name), ...spot);

export const prize = (rank: number, ...spot: Spot): Actor => thing((mesh) => cup(mesh, CUPS[rank]), ...spot);

export const sheet = (name: PaperName, x: number, size?: number, aloft = 14): Actor =>
  thing((mesh) => paper(mesh, name), x, size, aloft);

/** Lines of large icons are as fine as those of figures. */
const FINE = 160;

/** A sign in the air, with its middle at x and y. */
export const sign =
  (icon: string, material: MaterialName, x: number, y: number, size: number, tilt = 0): Actor =>
  () =>
    circle(x, y, size * 0.8, radial([stop(0, '#fff3cf', 0.5), stop(1, '#fff3cf', 0)])) +
    `<g transform="translate(${x} ${y}) rotate(${tilt}) scale(${size / FINE}) translate(${-FINE / 2} ${-FINE / 2})">` +
    `${iconPicture([icon, material], FINE)}</g>`;
