import { type Painter, material, tint } from '../toon/material';
import { type Color, hex, join, move, turnX, turnZ } from '../toon/math';
import type { Mesh } from '../toon/mesh';
import { block } from './solids';

type Print = (x: number, y: number) => string | undefined;

const within = (x: number, y: number, [left, bottom, right, top]: readonly number[]): boolean =>
  x > left && x < right && y > bottom && y < top;

/** What is printed on each, on a face that reaches from 0 to 1 both ways. */
const PAPERS = {
  card: {
    paper: '#ffcf56',
    size: [1.3, 0.84],
    print: (x, y) => {
      if (within(x, y, [0.09, 0.16, 0.43, 0.86])) {
        const isPerson =
          Math.hypot((x - 0.26) * 1.5, y - 0.6) < 0.14 || Math.hypot((x - 0.26) * 1.5, y - 0.2) < 0.21;
        return isPerson ? '#9a4a1c' : '#fff3cf';
      }
      const isLine = within(x, y, [0.5, 0.24, 0.9, 0.82]) && (y * 5.4) % 1 > 0.55;
      return isLine ? '#c07a24' : undefined;
    },
  },
  calendar: {
    paper: '#fff6ea',
    size: [1, 1],
    print: (x, y) => {
      if (y > 0.76) return '#e03a50';
      const [column, row] = [(x - 0.08) * 6, (y - 0.06) * 6];
      const isDay = within(x, y, [0.08, 0.06, 0.91, 0.7]) && column % 1 < 0.72 && row % 1 < 0.72;
      if (!isDay) return undefined;
      return Math.floor(column) === 3 && Math.floor(row) === 2 ? '#ff8a3d' : '#b9aee0';
    },
  },
  notice: {
    paper: '#ffe8bd',
    size: [0.94, 1.16],
    print: (x, y) => {
      if (within(x, y, [0.14, 0.82, 0.86, 0.9])) return '#b8633a';
      const row = (y - 0.1) * 4.4;
      if (y > 0.76 || y < 0.1 || row % 1 > 0.4) return undefined;
      if (x > 0.12 && x < 0.24) return Math.floor(row) > 0 ? '#3f9f52' : '#c4a46b';
      return x > 0.32 && x < 0.88 ? '#a67f45' : undefined;
    },
  },
  envelope: {
    paper: '#e03a50',
    size: [0.86, 1.16],
    print: (x, y) => {
      const [dx, dy] = [x - 0.5, (y - 0.62) * 1.35];
      if (Math.hypot(dx, dy) < 0.17) return Math.hypot(dx, dy) < 0.12 ? '#ffe08a' : '#c6842c';
      const flap = 0.62 + Math.abs(dx) * 0.5;
      return Math.abs(y - flap) < 0.018 ? '#8a1738' : y > flap ? '#f2566a' : undefined;
    },
  },
} satisfies Record<string, { paper: string; size: readonly [number, number]; print: Print }>;

export type PaperName = keyof typeof PAPERS;

/** A stiff sheet that leans back a little. */
export function paper(mesh: Mesh, name: PaperName) {
  const { paper: color, size, print } = PAPERS[name];
  const [width, height] = size;
  const inks = new Map<string, Color>();
  const printed: Painter = (x, y, z, _u, _v, out) => {
    if (z < 0.03) return;
    const ink = print(x / width + 0.5, y / height);
    if (!ink) return;
    if (!inks.has(ink)) inks.set(ink, hex(ink));
    tint(out, inks.get(ink)!);
  };
  block(
    mesh,
    material(color, { part: 1, unlit: 0.3, paint: printed }),
    join(turnZ(6), move(0, 0, 0), turnX(-8)),
    [width, height, 0.08],
  );
}
