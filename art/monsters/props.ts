import { material, tint } from '../toon/material';
import { at, hex, join, move, turnY, turnZ } from '../toon/math';
import { ring } from '../toon/mesh';
import type { DrawBody } from './families';
import { squash } from './parts';

const GOLD = '#ffcf4a';

/** A wooden chest with golden bands, which can hardly keep still. */
const chest: DrawBody = (mesh, beat) => {
  const body = join(turnY(-22), turnZ(2 * Math.sin(beat.phase)), squash(beat.stretch));
  const plank = hex('#8a4424');
  const wood = (part: number) =>
    material('#c06a34', { part, paint: (_x, y, _z, _u, _v, out) => Math.abs(y) < 0.012 && tint(out, plank) });
  const gold = material(GOLD, { part: 3, gloss: 0.8, metal: 0.6 });
  mesh.box(wood(1), join(body, move(0, 0.25, 0)), 1, 0.5, 0.68, 0.04);
  mesh.box(wood(2), join(body, move(0, 0.66, 0)), 1.04, 0.34, 0.72, 0.16);
  mesh.box(gold, join(body, move(0, 0.5, 0)), 1.08, 0.07, 0.76, 0.02);
  for (const side of [-1, 1]) mesh.box(gold, join(body, move(side * 0.32, 0.42, 0)), 0.12, 0.86, 0.76, 0.05);
  mesh.box(material(GOLD, { part: 4, gloss: 0.8 }), join(body, move(0, 0.47, 0.38)), 0.22, 0.26, 0.07, 0.03);
  const gem = material('#5fe0ff', { part: 5, gloss: 1, glow: 0.4 + 0.3 * Math.sin(beat.phase) });
  mesh.ball(gem, join(body, move(0, 0.47, 0.42)), 0.065);
};

/** A shining sword in a rock. */
const sword: DrawBody = (mesh, beat) => {
  const rock = material('#7c7898', { part: 1, facets: true });
  mesh.lathe(
    rock,
    move(0, 0, 0),
    [ring(0, 0.36), ring(0.26, 0.33), ring(0.46, 0.14), ring(0.5, 0), ring(0, 0)],
    7,
  );
  const blade = join(move(0, 0.25, 0), turnZ(-6));
  const steel = material('#cfeeff', { part: 2, gloss: 1, glow: 0.35 + 0.25 * Math.sin(beat.phase) });
  const outline = [
    [-0.08, 0],
    [-0.13, 0.86],
    [0.13, 0.86],
    [0.08, 0],
  ];
  mesh.plate(steel, blade, outline, 0.035, [0, 0.45], 0.6);
  const gold = material(GOLD, { part: 3, gloss: 0.8, metal: 0.6 });
  mesh.tube(gold, blade, [at(-0.34, 0.82, 0), at(0, 0.92, 0), at(0.34, 0.82, 0)], [0.04, 0.08, 0.04], {
    sides: 8,
  });
  mesh.tube(material('#5a3a9a', { part: 4 }), blade, [at(0, 0.94, 0), at(0, 1.24, 0)], [0.05, 0.045], {
    sides: 8,
  });
  mesh.ball(gold, join(blade, move(0, 1.29, 0)), 0.08);
  mesh.ball(material('#ff5a8a', { part: 5, gloss: 1, glow: 0.4 }), join(blade, move(0, 0.92, 0.07)), 0.06);
};

/** Things that stand among the monsters, by display id. The chest has a second one for its head picture. */
export const PROPS: ReadonlyMap<number, DrawBody> = new Map([
  [558, chest],
  [584, chest],
  [559, sword],
]);
