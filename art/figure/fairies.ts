import { GREAT_FAIRIES } from '../cast';
import type { Frame } from '../toon/frame';
import { Mesh } from '../toon/mesh';
import { type View, render } from '../toon/render';
import type { Look } from './looks';
import { detailOf } from './hero';
import { type Pose, REST } from './pose';
import { drawFigure } from './rig';
import { type WingLook, WINGS, drawWings } from './wings';

type Fairy = Look & { wings: WingLook };

const veils = (color: string, tip: string, size = 1): WingLook => ({ color, tip, size, shape: 'veils' });

const fairy = (
  look: Partial<Look> & Pick<Look, 'hair' | 'hairStyle' | 'main'> & { wings: WingLook },
): Fairy => ({
  second: '#ffffff',
  skirt: 'robe',
  weapon: 'none',
  boots: look.main,
  ...look,
});

/** One small companion for each job. */
const OF_JOB: Fairy[] = [
  fairy({
    hair: '#ff8a5a',
    hairStyle: 'spiky',
    eye: '#d0503a',
    main: '#ff6a4a',
    wings: veils('#ffe2b8', '#ff7a3a'),
  }),
  fairy({
    hair: '#c8a8ff',
    hairStyle: 'long',
    eye: '#8a5ae0',
    main: '#9a6ae8',
    wings: veils('#f0e2ff', '#a56aff'),
  }),
  fairy({
    hair: '#a8e07a',
    hairStyle: 'pony',
    eye: '#3a9a5a',
    main: '#5fc06a',
    wings: veils('#f2ffd0', '#5fd08a'),
  }),
  fairy({
    hair: '#9fd0ff',
    hairStyle: 'bob',
    eye: '#3a7ad0',
    main: '#4a90e0',
    wings: veils('#e2f4ff', '#4aa0ff'),
  }),
];

/** What a fairy gains as she grows. */
const GROWTH: Partial<Look>[] = [
  {},
  { scarf: '#fff0c8' },
  { hat: 'ribbon', hatColor: '#fff4dc' },
  { hat: 'circlet' },
  { hat: 'circlet', pads: 'fur', padColor: '#ffffff' },
  { hat: 'crown', pads: 'fur', padColor: '#ffffff' },
  { hat: 'crown', cape: '#fff0c8', pads: 'fur', padColor: '#ffffff' },
  { hat: 'halo', cape: '#ffe27a', pads: 'plate', padColor: '#ffe27a', glow: '#fff0a0' },
];

const GREAT: Fairy[] = [
  fairy({
    hair: '#ffe2a0',
    hairStyle: 'long',
    eye: '#e08a3a',
    main: '#fff4dc',
    second: '#ffb04a',
    hat: 'halo',
    glow: '#ffe27a',
    wings: { ...WINGS.angel, size: 1.3 },
  }),
  fairy({
    hair: '#4a3f78',
    hairStyle: 'twin',
    eye: '#b07aff',
    main: '#3a2f66',
    second: '#c8a8ff',
    hat: 'circlet',
    glow: '#c88aff',
    wings: { ...WINGS.dusk, size: 1.35 },
  }),
  fairy({
    hair: '#7ac06a',
    hairStyle: 'pony',
    eye: '#3a8a4a',
    main: '#4a9a5a',
    second: '#f4ffd8',
    hat: 'crown',
    trim: '#ffe27a',
    wings: veils('#f0ffd8', '#5fd07a', 1.6),
  }),
  fairy({
    hair: '#dff0ff',
    hairStyle: 'bob',
    eye: '#4aa8e0',
    main: '#a8d4f5',
    second: '#ffffff',
    hat: 'circlet',
    glow: '#9fe8ff',
    trim: '#ffffff',
    wings: veils('#f4fcff', '#7fd0ff', 1.6),
  }),
  fairy({
    hair: '#e0502e',
    hairStyle: 'spiky',
    eye: '#ffb03a',
    main: '#8a2430',
    second: '#ff9a3a',
    hat: 'horns',
    hatColor: '#ffe2a8',
    wings: { ...WINGS.flame, size: 1.35 },
  }),
  fairy({
    hair: '#fff4fa',
    hairStyle: 'long',
    eye: '#8a7ae8',
    main: '#c8bcf8',
    second: '#fff0c0',
    hat: 'halo',
    glow: '#fff0b0',
    cape: '#8a7ae0',
    wings: { ...WINGS.moon, size: 1.35 },
  }),
];

/** "2105" is the mage's fairy in her fifth look, "16" a great one. */
export function fairyOf(id: number): Fairy {
  const great = GREAT_FAIRIES.findIndex((entry) => entry.id === id);
  if (great >= 0) return GREAT[great];
  if (id < 1000) return GREAT[id % GREAT.length];
  const first = OF_JOB[(Math.floor(id / 1000) + 3) % 4];
  const stage = ((id % 1000) + 3) % 8;
  const wings = { ...first.wings, size: first.wings.size * (1.15 + stage * 0.06) };
  return { ...first, ...GROWTH[stage], wings };
}

export const FAIRY_FRAMES = 8;

/** She hovers with open arms: her feet trail, her dress swings behind her. */
const hover = (frame: number): Pose => {
  const turn = (frame / FAIRY_FRAMES) * 2 * Math.PI;
  const rise = 0.62 + 0.06 * Math.sin(turn);
  const late = Math.sin(turn - 0.9);
  return {
    ...REST,
    rise,
    lean: 6 + 2 * late,
    headPitch: -4 + 2 * late,
    headRoll: 2 * Math.sin(turn - 0.4),
    rightHand: [-0.54, -0.3 + 0.04 * late, 0.05],
    leftHand: [0.54, -0.3 + 0.04 * late, 0.05],
    rightFoot: [-0.08, rise - 0.02, -0.12 + 0.03 * late],
    leftFoot: [0.08, rise + 0.05, -0.18 - 0.03 * late],
    rightToe: 44,
    leftToe: 52,
    sway: Math.sin(turn - 1.4),
    flare: 0.35,
    lid: frame === 6 ? 1 : 0,
  };
};

const mesh = new Mesh();

export function fairyFrame(look: Fairy, frame: number, view: View): Frame {
  mesh.clear(detailOf(view));
  drawFigure(mesh, look, (before) => hover(frame - before), true);
  drawWings(mesh, hover(frame), 0.62 * Math.sin((frame / FAIRY_FRAMES) * 4 * Math.PI), look.wings);
  return render(mesh, view);
}
