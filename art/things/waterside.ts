import { type Painter, material, tint } from '../toon/material';
import { HERE, type Point, at, hex, join, lerp, mix, move, turnX, turnY, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { noise, random } from '../toon/noise';
import { block } from './solids';

const WOOD = hex('#a9745c');

/** Boards on posts that lead from the right into the water, with a lamp at their end. */
export function jetty(mesh: Mesh, long: number) {
  const deck = 0.34;
  const grain: Painter = (x, y, z, _u, _v, out) => {
    const line = noise(x * 4 + y, z * 3);
    if (Math.abs(line - 0.5) < 0.03) tint(out, hex('#6c4048'), 0.5);
    else if (line > 0.66) tint(out, hex('#c9956c'), 0.5);
  };
  const count = Math.round(long / 0.2);
  for (let i = 0; i < count; i++) {
    const color = mix(WOOD, [0.5, 0.3, 0.36], random(i, 3) * 0.3);
    const board = join(move(i * 0.2, deck - 0.04 + random(i, 5) * 0.012, 0), turnY((random(i, 7) - 0.5) * 4));
    block(mesh, material(color, { part: 1 + (i % 3), paint: grain }), board, [0.185, 0.05, 0.74], 1, 0.01);
  }
  const post = (part: number) => material('#7d5058', { part, paint: grain });
  for (let i = 0; i < long; i += 0.8)
    mesh.lathe(
      post(5),
      move(0.06 + i, 0, 0.33),
      [ring(0, deck + 0.12), ring(0.055, deck + 0.11), ring(0.06, 0.2), ring(0.065, -0.3)],
      12,
    );
  block(mesh, post(6), move(long / 2, deck - 0.12, 0.32), [long, 0.07, 0.05]);
  // its lamp
  mesh.tube(
    post(7),
    HERE,
    [at(0.06, deck, -0.3), at(0.06, 1.12, -0.3), at(-0.04, 1.2, -0.3), at(-0.14, 1.18, -0.3)],
    [0.035, 0.03, 0.026, 0.022],
    { sides: 8 },
  );
  const lamp = move(-0.14, 1, -0.3);
  mesh.lathe(
    material('#ffe08a', { part: 8, unlit: 0.9, glow: 0.5 }),
    lamp,
    [ring(0, 0.1), ring(0.055, 0.09), ring(0.062, 0), ring(0.045, -0.06), ring(0, -0.06)],
    12,
  );
  mesh.lathe(
    material('#4a3a64', { part: 9 }),
    lamp,
    [ring(0, 0.18), ring(0.03, 0.15), ring(0.085, 0.085), ring(0, 0.08)],
    12,
  );
}

/** A tuft of reeds with brown heads. */
export function reeds(mesh: Mesh, [x, z]: readonly [number, number], count: number, part: number) {
  for (let i = 0; i < count; i++) {
    const [aside, tall, lean] = [
      random(i, part) - 0.5,
      0.7 + random(i, part + 1) * 0.7,
      (random(i, part + 2) - 0.4) * 0.4,
    ];
    const frame = move(x + aside * 0.7, 0, z + (random(i, part + 3) - 0.5) * 0.3);
    const bow = (up: number): Point => [lean * up * up, tall * up, 0];
    const green = mix(hex('#3f8a7c'), hex('#7fc088'), random(i, part + 4));
    mesh.tube(
      material(green, { part: part + (i % 5) }),
      frame,
      [0, 0.35, 0.7, 1].map(bow),
      [0.03, 0.026, 0.02, 0.004],
      { sides: 6, flat: 0.5 },
    );
    if (i % 2) continue;
    const head = join(frame, move(...bow(0.94)), turnZ(-lean * 50));
    mesh.tube(
      material('#a0644a', { part: part + 5 }),
      head,
      [at(0, -0.14, 0), at(0, -0.12, 0), at(0, 0.07, 0), at(0, 0.09, 0)],
      [0.015, 0.04, 0.04, 0.01],
      { sides: 8 },
    );
  }
}

/** A leaf that swims, with a flower where there is one. */
export function lily(
  mesh: Mesh,
  [x, z]: readonly [number, number],
  size: number,
  part: number,
  flowers = true,
) {
  const leaf: Painter = (px, _y, pz, _u, _v, out) => {
    const vein = ((Math.atan2(px, pz) / Math.PI) * 5 + 10) % 1;
    if (Math.hypot(px, pz) > size * 0.9) tint(out, hex('#a8e0a0'), 0.6);
    else if (Math.abs(vein - 0.5) > 0.46) tint(out, hex('#2f7f74'), 0.6);
  };
  mesh.lathe(
    material('#4fae8a', {
      part,
      paint: leaf,
      clip: (px, _y, pz) => Math.abs(Math.atan2(px - 0.02, pz)) > 0.2,
    }),
    join(move(x, 0.01, z), turnY(part * 70)),
    [ring(0.01, 0), ring(size * 0.6, 0), ring(size, 0.02)],
    12,
  );
  if (!flowers) return;
  for (let i = 0; i < 12; i++) {
    const inner = i >= 7;
    const petal = join(move(x, 0.02, z), turnY(i * (inner ? 72 : 51.4)), turnX(inner ? -58 : -26));
    const long = size * (inner ? 0.46 : 0.6);
    mesh.tube(
      material(inner ? '#ffe4ee' : '#ffb3d2', { part: part + 1 + (i % 4), unlit: 0.3 }),
      petal,
      [at(0, 0, 0), at(0, 0, long * 0.55), at(0, long * 0.1, long)],
      [size * 0.06, size * 0.17, 0.002],
      { sides: 8, flat: 0.3, up: [0, 1, 0] },
    );
  }
  mesh.ball(material('#ffd257', { part: part + 6 }), move(x, 0.02 + size * 0.2, z), size * 0.1);
}

/** A fir by night, whose branches hang in four tiers. */
export function fir(mesh: Mesh, [x, z]: readonly [number, number], tall: number, part: number) {
  const color = mix(hex('#3f6a8e'), hex('#4a7f94'), random(part, 2));
  mesh.tube(
    material('#5a4668', { part }),
    move(x, 0, z),
    [at(0, 0, 0), at(0, tall * 0.3, 0)],
    [tall * 0.06, tall * 0.04],
    { sides: 8 },
  );
  for (let i = 0; i < 4; i++) {
    const wide = lerp(0.34, 0.15, i / 3) * tall;
    const needles: Painter = (_x, _y, _z, u, v, out) => {
      const drop = Math.abs(((u * 11 + i * 0.5) % 1) - 0.5);
      if (v > 0.72 + drop * 0.3) tint(out, hex('#223a6c'), 0.7);
      else if (v < 0.34) tint(out, hex('#8fc0cc'), 0.3);
    };
    mesh.lathe(
      material(color, { part: part + 1 + i, inkTone: 0.5, softness: 0.12, paint: needles }),
      move(x, tall * (0.14 + i * 0.19), z),
      [
        ring(0, tall * 0.33),
        ring(wide * 0.32, tall * 0.22),
        ring(wide * 0.7, tall * 0.08),
        ring(wide, 0),
        ring(0, tall * 0.04),
      ],
      15,
      (around, v) => 1 + (v > 0.45 ? 0.12 * Math.cos(around * 11 + i * 1.57) * v : 0),
    );
  }
}
