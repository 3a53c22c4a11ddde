import { type Painter, material, tint } from '../toon/material';
import { type Color, hex, mix, move } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';

interface EggLook {
  shell: string;
  /** Of the lower part, and of the speckles in turn. */
  foot: string;
  speckles: readonly string[];
}

/** By what hatches, and the two that lie about after a battle. */
const EGGS = {
  leaf: { shell: '#8ede74', foot: '#3fa658', speckles: ['#f2ffd0'] },
  azure: { shell: '#74c4fa', foot: '#3b78dc', speckles: ['#ecfbff'] },
  gold: { shell: '#ffcf52', foot: '#f08a2c', speckles: ['#fff6cf', '#e8485a'] },
  coloured: { shell: '#c795ff', foot: '#7a55e0', speckles: ['#ffe27a', '#7fe6f0', '#ff9ac0'] },
} satisfies Record<string, EggLook>;

export type EggName = keyof typeof EGGS;

/** Degrees about the egg from its front, height, and size. */
const SPECKLES = [
  [-48, 0.62, 0.13],
  [24, 1.02, 0.095],
  [4, 0.58, 0.115],
  [50, 0.7, 0.14],
  [-66, 0.98, 0.1],
  [-12, 1.24, 0.06],
  [84, 1, 0.1],
] as const;

const RADII = [0, 0.16, 0.29, 0.4, 0.47, 0.5, 0.49, 0.43, 0.31, 0.17, 0];
const HEIGHTS = [1.34, 1.3, 1.2, 1.04, 0.85, 0.62, 0.42, 0.23, 0.08, 0.015, 0];

/** Speckled, with a darker foot whose edge runs in waves. */
export function egg(mesh: Mesh, name: EggName) {
  const { shell, foot, speckles }: EggLook = EGGS[name];
  const colours: readonly Color[] = speckles.map(hex);
  const [low, seam] = [hex(foot), mix(hex(foot), hex('#2a1426'), 0.35)];
  const spots = SPECKLES.map(([turn, height, size]) => {
    const around = (turn * Math.PI) / 180;
    return [Math.sin(around) * 0.48, height, Math.cos(around) * 0.48, size] as const;
  });
  const speckled: Painter = (x, y, z, _u, _v, out) => {
    const edge = 0.36 + 0.05 * Math.cos(Math.atan2(x, z) * 7);
    if (y < edge) tint(out, y > edge - 0.028 ? seam : low);
    else
      spots.forEach(([left, height, front, size], i) => {
        if (Math.hypot(x - left, (y - height) * 0.85, z - front) < size)
          tint(out, colours[i % colours.length]);
      });
  };
  mesh.lathe(
    material(shell, { part: 1, gloss: 0.9, unlit: 0.15, paint: speckled }),
    move(0, 0, 0),
    RADII.map((radius, i) => ring(radius, HEIGHTS[i])),
    32,
  );
}
