import { type Material, material } from '../toon/material';
import { at, join, move, turnX, turnZ } from '../toon/math';
import { type Mesh, ring } from '../toon/mesh';
import { collar, gold, wrapped } from './armParts';

/** Its reel, and how it bends from the grip at `HAND` to its tip: places as hundredths of the picture's pixels. */
const HAND = [2.86, 0.86] as const;
const BEND = [
  [2.86, 0.86],
  [2.56, 1.7],
  [2.2, 2.5],
  [1.7, 3.2],
  [1.1, 3.66],
  [0.62, 3.78],
] as const;
export const TIP = BEND[BEND.length - 1];

const skin = (part: number) => material('#ffd0a8', { part, shade: [0.9, 0.66, 0.66], unlit: 0.15 });

/** Whoever fishes holds it from the lower right, so his thumb lies in front. */
function hand(mesh: Mesh) {
  const fist = join(move(HAND[0], HAND[1], 0), turnZ(20));
  mesh.ball(skin(20), join(fist, move(0.14, 0, 0.02)), 0.24, 0.29, 0.2);
  for (let i = 0; i < 4; i++)
    mesh.tube(
      skin(21 + i),
      fist,
      [
        at(0, 0.2 - i * 0.13, -0.16),
        at(-0.15, 0.2 - i * 0.13, -0.06),
        at(-0.15, 0.2 - i * 0.13, 0.1),
        at(-0.06, 0.19 - i * 0.13, 0.17),
      ],
      [0.07, 0.075, 0.075, 0.065],
      { sides: 14, round: true },
    );
  mesh.tube(
    skin(26),
    fist,
    [at(0.22, -0.02, 0.16), at(0.12, 0.14, 0.24), at(0.0, 0.3, 0.2)],
    [0.09, 0.09, 0.07],
    { sides: 14, round: true },
  );
  const sleeve = join(fist, move(0.3, -0.12, 0), turnZ(-128));
  mesh.tube(skin(27), sleeve, [at(0, -0.1, 0), at(0, 0.2, 0)], [0.15, 0.15], { sides: 20 });
  mesh.tube(
    material('#b3263a', { part: 28, unlit: 0.1 }),
    sleeve,
    [at(0, 0.16, 0), at(0, 0.6, 0), at(0, 1.3, 0)],
    [0.22, 0.28, 0.34],
    { sides: 24 },
  );
  collar(mesh, gold(29), join(sleeve, move(0, 0.18, 0)), 0.25, 0.12);
}

/** Bent by what pulls at its line; the picture's lower right corner is where the arm comes from. */
export const fishingRod = (pole: Material, ends: Material) => (mesh: Mesh) => {
  mesh.tube(
    pole,
    move(0, 0, 0),
    BEND.map(([x, y]) => at(x, y, 0)),
    [0.06, 0.052, 0.044, 0.034, 0.024, 0.012],
    { sides: 14, steps: 8 },
  );
  const grip = join(move(HAND[0], HAND[1], 0), turnZ(20));
  mesh.tube(
    material('#8a4a52', { part: 3, paint: wrapped }),
    grip,
    [at(0, -0.52, 0), at(0, 0, 0), at(0, 0.5, 0)],
    [0.08, 0.085, 0.075],
    { sides: 16 },
  );
  collar(mesh, ends, join(grip, move(0, 0.5, 0)), 0.105, 0.1);
  mesh.ball(ends, join(grip, move(0, -0.54, 0)), 0.1);
  const reel = join(grip, move(-0.2, 0.68, 0.06), turnX(90));
  mesh.lathe(
    material('#dfe6ff', { part: 5, gloss: 0.7, metal: 0.2 }),
    reel,
    [ring(0, 0.1), ring(0.2, 0.1), ring(0.22, 0.05), ring(0.22, -0.05), ring(0, -0.08)],
    30,
  );
  mesh.lathe(ends, reel, [ring(0, 0.15), ring(0.08, 0.14), ring(0.09, 0.08)], 20);
  mesh.tube(
    material('#9aa4d0', { part: 7 }),
    join(grip, move(-0.2, 0.68, 0.22)),
    [at(0, 0, 0), at(-0.14, -0.18, 0)],
    [0.028, 0.028],
    { sides: 10 },
  );
  mesh.ball(ends, join(grip, move(-0.35, 0.49, 0.24)), 0.06);
  hand(mesh);
};
