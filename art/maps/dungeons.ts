import type { DungeonName } from '../cast';
import { hex, mix } from '../toon/math';
import { codeOf } from './codeOf';
import { grows } from './growth';
import type { Region } from './regions';

/** One colour for each part of a place; its tones follow from it. */
type Sketch = Pick<
  Region,
  'kind' | 'wet' | 'shade' | 'light' | 'props' | 'flower' | 'moss' | 'banner' | 'molten'
> &
  Record<'ground' | 'path' | 'cliff' | 'water', string>;

function place(sketch: Sketch): Region {
  const { ground, path, cliff, water, shade } = sketch;
  const lit = (color: string, part: number) => codeOf(mix(hex(color), [1, 1, 1], part));
  const shaded = (color: string, part: number) => codeOf(mix(hex(color), hex(shade), part));
  return {
    ...sketch,
    ground: [shaded(ground, 0.08), ground, lit(ground, 0.07)],
    path: [path, lit(path, 0.1), shaded(path, 0.22)],
    cliff: [cliff, shaded(cliff, 0.28), shaded(cliff, 0.55)],
    tuft: [shaded(ground, 0.2), lit(ground, 0.28)],
    water: [water, lit(water, 0.35), shaded(water, 0.25)],
  };
}

/** A hall of the tower: columns and fires around a paved floor, and the sky far below. */
const floor = (stone: string, around: string, sky: string, fire: string, shade: string) =>
  place({
    kind: 'paved',
    ground: around,
    path: stone,
    cliff: stone,
    water: sky,
    wet: 1,
    moss: codeOf(mix(hex(around), hex(stone), 0.35)),
    banner: codeOf(mix(hex(around), hex(shade), 0.4)),
    shade,
    light: '#fff4d8',
    props: [grows('column', 10, stone), grows('brazier', 8, fire), grows('chest', 2)],
  });

/**
 * An abyss: dark rock, cracked by what flows below it. Wide pools are dimmer than its lights, or they would glare, and
 * its air is paler, or the ground would outshine who fights there.
 */
const abyss = (rock: string, glow: string, ...props: Region['props']) =>
  place({
    kind: 'ash',
    ground: rock,
    path: codeOf(mix(hex(rock), [1, 1, 1], 0.14)),
    cliff: rock,
    water: codeOf(mix(hex(glow), hex(rock), 0.5)),
    wet: 0.6,
    molten: true,
    shade: '#120c24',
    light: codeOf(mix(hex(glow), [1, 1, 1], 0.65)),
    props: [grows('obelisk', 4, rock, glow), grows('brazier', 3, glow), grows('crystal', 2, glow), ...props],
  });

// prettier-ignore
export const DUNGEONS: Record<DungeonName, Region> = {
  blossomLake: place({
    kind: 'grass', ground: '#8fcf9a', path: '#f0dcc8', cliff: '#c0a8b0', water: '#7fd0f0', wet: 0.9,
    shade: '#4a4a8a', light: '#fff0f4', flower: ['#ffb0d0', '#ffffff', '#ffd0e4'],
    props: [grows('oak', 6, '#f4a8c8'), grows('oak', 3, '#ffd0e0'), grows('column', 2, '#f4f0f8'), grows('bush', 4, '#f4a8c8', '#ffffff'), grows('crystal', 1, '#ffe8a0')],
  }),
  slimeDen: place({
    kind: 'cave', ground: '#4f6a74', path: '#71898e', cliff: '#3f5560', water: '#3f8f5e', wet: 0.7,
    shade: '#0c2028', light: '#c8ff9a',
    props: [grows('shroom', 7), grows('stalag', 4, '#4a7472'), grows('rock', 2, '#6a7e84', '#7f9c8a'), grows('chest', 1)],
  }),
  fairyGarden: place({
    kind: 'grass', ground: '#7cbb9c', path: '#dce2bc', cliff: '#7f9a8a', water: '#8fe0e8', wet: 0.4,
    shade: '#24406a', light: '#f0ffd8', flower: ['#ff9ad8', '#c8a0ff', '#fff08a', '#ffffff'],
    props: [grows('oak', 4, '#9a8ae8'), grows('bush', 5, '#4fa878', '#ff9ad8'), grows('shroom', 4), grows('crystal', 2, '#b8ffe0'), grows('lamp', 2)],
  }),
  smithy: place({
    kind: 'paved', ground: '#484652', path: '#74747f', cliff: '#565464', water: '#ff8a2a', wet: 1, molten: true,
    shade: '#1c1828', light: '#ffe4cc', banner: '#4a5878',
    props: [grows('brazier', 9), grows('column', 4, '#6a585c'), grows('barrel', 4), grows('crate', 3)],
  }),
  mine: place({
    kind: 'cave', ground: '#6a625e', path: '#978a78', cliff: '#5a504c', water: '#4f9ab0', wet: 0.1,
    shade: '#20141c', light: '#ffe0a0',
    props: [grows('crystal', 3, '#ff5a6a'), grows('crystal', 3, '#5ae08a'), grows('crystal', 3, '#ffd24a'), grows('lamp', 3), grows('crate', 2), grows('rock', 3, '#8a705c')],
  }),
  hall: place({
    kind: 'paved', ground: '#8c4a56', path: '#e4d6bc', cliff: '#c8b08a', water: '#6fb8e0', wet: 0,
    shade: '#40203c', light: '#ffe8b0',
    props: [grows('obelisk', 6, '#e8dcc4', '#d9a23a'), grows('brazier', 5, '#ffd24a'), grows('column', 4, '#f0c860'), grows('chest', 3)],
  }),
  kitchen: place({
    kind: 'sand', ground: '#f8d4d4', path: '#fff0dc', cliff: '#b8805c', water: '#9a5c3c', wet: 0.35,
    shade: '#7a3f5a', light: '#fff8e8', flower: ['#ff6a8a', '#7ad0f0', '#ffe06a'],
    props: [grows('cake', 4), grows('cake', 3, '#8a5638'), grows('cake', 3, '#ffffff'), grows('tent', 4, '#f07a9a'), grows('barrel', 2)],
  }),
  trail: place({
    kind: 'grass', ground: '#4f7a78', path: '#a89c88', cliff: '#686470', water: '#4f88c0', wet: 0.2,
    shade: '#181c48', light: '#ffd8a0', flower: ['#fff0a0'],
    props: [grows('pine', 7, '#2f5f60'), grows('tent', 2, '#d9583f'), grows('lamp', 5), grows('stump', 2), grows('bush', 3, '#3f7468', '#fff0a0')],
  }),
  fortress: place({
    kind: 'paved', ground: '#6f8458', path: '#9a9894', cliff: '#7c7874', water: '#4f88a0', wet: 0.4,
    shade: '#28304a', light: '#ffe8c0', flower: ['#ffffff', '#ffe08a'], moss: '#7f9460', banner: '#54688e',
    props: [grows('tent', 4, '#3f6ac0'), grows('brazier', 4), grows('crate', 4), grows('barrel', 3), grows('column', 3, '#a8a6a0')],
  }),
  colosseum: place({
    kind: 'paved', ground: '#d8b078', path: '#dcc094', cliff: '#c08c60', water: '#4fbcc8', wet: 0,
    shade: '#5a3048', light: '#fff0c8', flower: ['#ffffff', '#ffd0a0'], moss: '#a5a860',
    props: [grows('column', 9, '#f0e0c0'), grows('brazier', 6), grows('tent', 3, '#c9403c'), grows('obelisk', 2, '#c89868')],
  }),
  stoneFloor: floor('#b4b0a8', '#7f9a70', '#9fd4f4', '#ff9a3a', '#33406a'),
  jadeFloor: floor('#a0bcb0', '#4f8878', '#d8f0e8', '#8affc0', '#1c4450'),
  duskFloor: floor('#c4aaa2', '#8a5c78', '#ffb888', '#ff6a8a', '#48244c'),
  starFloor: floor('#7c82aa', '#404880', '#242a68', '#9fe0ff', '#141438'),
  duskAbyss: abyss('#5a5474', '#b07aff', grows('grave', 4, '#8a82a8')),
  boneAbyss: abyss('#7a6c60', '#ffc23a', grows('stalag', 5, '#e8dcc4'), grows('grave', 2, '#e8dcc4')),
  frostAbyss: abyss('#687c9a', '#9fe8ff', grows('stalag', 5, '#b8dcf4'), grows('rock', 3, '#7f98bc', '#f6fbff')),
  venomAbyss: abyss('#4f5c4e', '#a0f03a', grows('deadTree', 4, '#3f4438'), grows('shroom', 4)),
  demonAbyss: abyss('#5f5270', '#ff3a6a', grows('stalag', 5, '#4a3a5a'), grows('rock', 3, '#6f6080')),
  emberAbyss: abyss('#4c4e60', '#ff7a2a', grows('deadTree', 3, '#30303e'), grows('rock', 4, '#5c6074')),
};
