import { GLOW, type Painter, UNLIT, material, tint } from '../toon/material';
import { DEG, HERE, type Point, clamp, hex, join, lerp, mix, move, turnY } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { noise } from '../toon/noise';
import { block } from './solids';

const WALL = '#5a4ca4';
const TRIM = '#8d80cf';
const JOINT = hex('#31266a');

/** The part of the tower that shows, and how much wider it is at its foot. */
const HIGH = 7;
const radiusAt = (y: number): number => lerp(1.62, 1.36, y / HIGH);

/** A place on the wall: degrees to the right of its middle, and the height. */
export type OnWall = readonly [angle: number, y: number];

export interface Ledge {
  /** Of the middle of its floor. */
  x: number;
  y: number;
}

/** How far its middle stands before that of the tower. */
export const OUT = 1.25;
const LEDGE = { radius: 1.18, thick: 0.46 };
const WINDOW = { half: 0.13, foot: 0.24, arch: 0.13 };

const bricks: Painter = (_x, y, _z, u, _v, out) => {
  const row = Math.floor(y / 0.24);
  const along = u * 26 + (row % 2) * 0.5;
  const isJoint = y / 0.24 - row < 0.06 || along % 1 < 0.035;
  const worn = noise(Math.floor(along) * 5.3 + 2, row * 3.7);
  if (isJoint) tint(out, JOINT, 0.5);
  else if (worn > 0.68) tint(out, hex('#8577cc'), 0.4);
  else if (worn < 0.3) tint(out, hex('#4a3d8e'), 0.4);
};

/** Panes with light behind them, in a frame of stones. */
function window(mesh: Mesh, [angle, y]: OnWall, part: number) {
  const frame = join(move(0, y, 0), turnY(angle), move(0, 0, radiusAt(y) - 0.03));
  const { half, foot, arch } = WINDOW;
  const light: Painter = (x, up, _z, _u, _v, out) => {
    const isBar = Math.abs(x) < 0.012 || Math.abs(up) < 0.012;
    tint(out, isBar ? hex('#4a2a3c') : mix(hex('#ff9a4a'), hex('#fff0b4'), clamp(up * 1.8 + 0.6)));
    out[UNLIT] = 0.9;
    out[GLOW] = isBar ? 0 : 0.25;
  };
  const outline = [
    [-half, -foot],
    [half, -foot],
    ...Array.from({ length: 13 }, (_, i) => {
      const turn = (i * Math.PI) / 12;
      return [Math.cos(turn) * half, arch + Math.sin(turn) * half];
    }),
  ];
  mesh.plate(material('#ffd98a', { part, paint: light }), frame, outline, 0.04);
  const bow = outline
    .slice(1)
    .concat([outline[0]])
    .map(([x, up]): Point => [x * 1.16, up, 0.05]);
  const stone = material(TRIM, { part: part + 1 });
  mesh.tube(
    stone,
    frame,
    bow,
    bow.map(() => 0.045),
    { sides: 6, steps: 2 },
  );
  block(mesh, stone, join(frame, move(0, -foot - 0.08, 0.05)), [half * 2 + 0.2, 0.09, 0.16]);
}

/** A ring around the tower, on small stones that carry it. */
function cornice(mesh: Mesh, y: number, part: number) {
  const radius = radiusAt(y);
  const stone = material(TRIM, { part });
  mesh.lathe(
    stone,
    move(0, y, 0),
    [
      ring(radius, 0.12),
      ring(radius + 0.13, 0.1),
      ring(radius + 0.15, 0.02),
      ring(radius + 0.06, -0.05),
      ring(radius, -0.07),
    ],
    20,
  );
  for (let angle = -86; angle <= 86; angle += 10.75)
    block(
      mesh,
      material(WALL, { part: part + 1 }),
      join(move(0, y - 0.2, 0), turnY(angle), move(0, 0, radius)),
      [0.13, 0.15, 0.16],
    );
}

/** Stones of what carries a ledge. */
const ribs: Painter = (_x, _y, _z, u, v, out) => {
  const row = Math.floor(v * 5);
  if ((v * 5) % 1 < 0.07 || (u * 12 + (row % 2) * 0.5) % 1 < 0.03) tint(out, JOINT, 0.5);
};

/** Two circles on the floor of a ledge, and stones between them. */
const flags: Painter = (x, y, z, _u, _v, out) => {
  const far = Math.hypot(x, z);
  const stone = ((Math.atan2(x, z) / Math.PI) * 7 + 14) % 1;
  const isCircle = Math.abs(far - 0.86) < 0.012 || Math.abs(far - 0.45) < 0.01;
  const isJoint = far > 0.45 && far < 0.86 && Math.abs(stone - 0.5) > 0.485;
  if (y > -0.01 && (isCircle || isJoint)) tint(out, hex('#5b4da2'), 0.7);
};

/** A round floor that grows out of the wall; its front has room for a plate. */
function ledge(mesh: Mesh, { x, y }: Ledge, part: number) {
  const { radius, thick } = LEDGE;
  const floor = move(x, y, OUT);
  mesh.lathe(
    material('#a499de', { part, paint: flags }),
    floor,
    [ring(0.01, 0), ring(radius * 0.6, 0), ring(radius - 0.03, 0), ring(radius, -0.02)],
    24,
  );
  mesh.lathe(
    material(TRIM, { part: part + 1 }),
    floor,
    [ring(radius, -0.02), ring(radius + 0.02, -0.05), ring(radius, -0.09), ring(radius - 0.04, -0.1)],
    24,
  );
  mesh.lathe(
    material('#7668bc', { part: part + 2, noShadow: true }),
    floor,
    [ring(radius - 0.04, -0.09), ring(radius - 0.04, -thick)],
    24,
  );
  mesh.lathe(
    material(TRIM, { part: part + 3 }),
    floor,
    [
      ring(radius - 0.04, -thick + 0.02),
      ring(radius, -thick),
      ring(radius, -thick - 0.06),
      ring(radius - 0.1, -thick - 0.09),
    ],
    24,
  );
  // What carries it leans back to the wall.
  const wallX = x * 0.82;
  mesh.grid(material('#6a5cb2', { part: part + 4, noShadow: true, paint: ribs }), HERE, 72, 14, (u, v) => {
    const turn = u * 2 * Math.PI;
    const size = (radius - 0.12) * (1 - v) ** 1.35 + 0.1;
    const back = v ** 1.4;
    return [
      lerp(x, wallX, back) + Math.sin(turn) * size,
      y - thick - 0.06 - v * 0.95,
      lerp(OUT, OUT * 0.62, back) + Math.cos(turn) * size,
    ];
  });
  mesh.ball(material(TRIM, { part: part + 5 }), move(wallX, y - thick - 1.03, OUT * 0.62), 0.14);
}

/** Steps around the front of the wall, from one ledge up to the next. */
function stairs(mesh: Mesh, from: Ledge, to: Ledge, part: number) {
  const way = Math.sign(to.x - from.x);
  const angleAt = (x: number) => Math.asin(x / 1.8) / DEG;
  const [first, last] = [angleAt(from.x + way * 0.3), angleAt(to.x - way * 1.08)];
  const count = Math.round((to.y - from.y) / 0.14);
  const wide = (Math.abs(last - first) / count) * DEG * 1.9;
  for (let i = 1; i < count; i++) {
    const y = lerp(from.y, to.y, i / count);
    const frame = join(turnY(lerp(first, last, i / count)), move(0, y - 0.34, radiusAt(y) + 0.12));
    block(mesh, material('#a196dc', { part: part + (i % 2) }), frame, [wide, 0.34, 0.44], 1, 0.01);
  }
}

/** A tower that goes on above and below: ledges at its sides, stairs between them, light in its windows. */
export function skyTower(
  mesh: Mesh,
  ledges: readonly Ledge[],
  windows: readonly OnWall[],
  rings: readonly number[],
) {
  mesh.lathe(
    material(WALL, { part: 1, paint: bricks, softness: 0.3 }),
    // The seam of its stones lies behind.
    turnY(180),
    [
      ring(radiusAt(HIGH), HIGH),
      ring(radiusAt(HIGH / 2), HIGH / 2),
      ring(radiusAt(0), 0),
      ring(radiusAt(0), -1),
    ],
    24,
  );
  rings.forEach((y, i) => cornice(mesh, y, 10 + i * 2));
  windows.forEach((place, i) => window(mesh, place, 20 + i * 2));
  ledges.forEach((place, i) => ledge(mesh, place, 40 + i * 10));
  ledges.slice(1).forEach((place, i) => stairs(mesh, ledges[i], place, 80 + i * 2));
}
