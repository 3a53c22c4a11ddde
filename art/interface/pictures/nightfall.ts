import { castle, cloud, pine } from '../landscape';
import { group, path, shaded, type Stop } from '../svg';

/** The land of the start scene some hours later: the sun is gone, and lamps are lit in the castle. */
const CASTLE = {
  walls: ['#2b1c5e', '#1e1448'],
  litWall: '#47327f',
  ledge: '#3d2a76',
  roof: '#3a1f58',
  litRoof: '#5c3268',
  flag: '#8a5468',
  window: '#dcb478',
  gate: '#120b30',
} as const;
const PINE = { trunk: '#150d38', tiers: ['#150d38', '#1a1143', '#2f2166'] } as const;

export const castleByNight = (x: number, foot: number, scale: number): string =>
  group(x, foot, scale, castle(0, 0, CASTLE));

type Place = readonly [x: number, foot: number, scale: number];

export const pinesByNight = (...places: Place[]): string =>
  places.map((place) => pine(...place, PINE)).join('');

export const cloudsByNight = (color: string, opacity: number, ...places: Place[]): string =>
  places.map((place) => cloud(...place, color, opacity)).join('');

/** Mountains with straight slopes, given by the heights of their peaks and valleys at even steps. */
export function mountains(width: number, foot: number, heights: readonly number[], colors: Stop[]): string {
  const step = width / (heights.length - 1);
  const crest = heights.map((height, i) => `L${i * step} ${foot - height}`).join('');
  return path(`M0 ${foot}${crest}V${foot}Z`, shaded(colors));
}
