import type { Family } from '../cast';
import type { Mesh } from '../toon/mesh';
import { bat } from './bat';
import type { Beat } from './beat';
import { chick } from './chick';
import { bandit, goblin, imp, skeleton } from './costumes';
import { crab } from './crab';
import { cub } from './cub';
import { dragon } from './dragon/dragon';
import { flower } from './flower';
import { fox } from './fox';
import { ghost } from './ghost';
import { golem } from './golem';
import { mushroom } from './mushroom';
import type { AnyLook, Draw } from './parts';
import { slime } from './slime';
import { spider } from './spider';
import { wolf } from './wolf';

export type DrawBody = (mesh: Mesh, beat: Beat) => void;

/** One way to draw, some common colours and bosses that wear more of everything. */
export interface FamilyLooks {
  colors: DrawBody[];
  bosses: DrawBody[];
  /** Pixels per unit that give a boss its size. */
  bossScale: number;
  /** Half the width of the shadow, in pixels, at common size. */
  shadow: number;
  /** Stays in the air: its shadow does not follow its hops. */
  flies?: boolean;
}

const family = <L extends AnyLook>(
  draw: Draw<L>,
  sizes: Omit<FamilyLooks, 'colors' | 'bosses'>,
  colors: L[],
  bosses: L[],
): FamilyLooks => ({
  ...sizes,
  colors: colors.map((look) => (mesh, beat) => draw(mesh, look, beat)),
  bosses: bosses.map((look) => (mesh, beat) => draw(mesh, { ...look, boss: true }, beat)),
});

export const FAMILIES: Record<Family, FamilyLooks> = {
  slime: family(
    slime,
    { bossScale: 138, shadow: 27 },
    [
      { color: '#5cecac', second: '#0f9a72', third: '#c8f04a' },
      { color: '#58b7f5', second: '#3a6fe0' },
      { color: '#ff8fb0', second: '#e0508a' },
      { color: '#ffc04a', second: '#ee7a2e' },
    ],
    [
      { color: '#ffb13d', second: '#f2682e' },
      { color: '#ff9ac0', second: '#d9508f' },
      { color: '#4fd08a', second: '#1f8a6a' },
      { color: '#a88af5', second: '#5a4ad0' },
    ],
  ),
  mushroom: family(
    mushroom,
    { bossScale: 116, shadow: 22 },
    [
      { color: '#e5533f', second: '#f7e6cc' },
      { color: '#5a7fe0', second: '#e8ecf7' },
      { color: '#a85ad0', second: '#f0e0f0', glow: '#c8ff7a' },
      { color: '#e8f0fa', second: '#cfdcf0', glow: '#8fd8ff' },
    ],
    [
      { color: '#7a3fa8', second: '#efe0e8', glow: '#a8ff6a' },
      { color: '#c83a34', second: '#f7e6cc', glow: '#ffe27a' },
    ],
  ),
  bat: family(
    bat,
    { bossScale: 128, shadow: 17, flies: true },
    [
      { color: '#9a5ccc', second: '#e894e8' },
      { color: '#a34a4a', second: '#d9705a', eye: '#ff8a2e' },
      { color: '#4a6f8a', second: '#6fa8c4', eye: '#37c4e0' },
      { color: '#dfe8f5', second: '#a8c4ea', eye: '#4a8ae0' },
    ],
    [
      { color: '#3a3050', second: '#c0364a' },
      { color: '#2f3a66', second: '#4a9ae0', eye: '#4ac8ff' },
    ],
  ),
  wolf: family(
    wolf,
    { bossScale: 104, shadow: 33 },
    [
      { color: '#8592ab', second: '#e9edf5' },
      { color: '#a84e36', second: '#ffe8c0' },
      { color: '#4a4660', second: '#9a8fb8', eye: '#ff5a4a' },
      { color: '#7a9cd8', second: '#ffffff', eye: '#ffd24a' },
    ],
    [
      { color: '#4f74b8', second: '#e6f4ff', glow: '#8fefff', eye: '#7ff0ff' },
      { color: '#7a2f3a', second: '#ffd8b0', glow: '#ff8a4a', eye: '#ffd24a' },
    ],
  ),
  goblin: family(
    goblin,
    { bossScale: 84, shadow: 23 },
    [
      { costume: {} },
      { costume: { skin: '#d86e3c', main: '#3a628a', boots: '#a8583a' } },
      { costume: { skin: '#9a8fd0', main: '#3f3a5a', boots: '#7a6fb0', weapon: 'sword' } },
      { costume: { skin: '#8fc8d8', main: '#5a7a9a', boots: '#6aa0b8', hatColor: '#e8f2fa', weapon: 'axe' } },
    ],
    [
      { costume: {} },
      {
        costume: {
          skin: '#8a78c8',
          main: '#33284f',
          cape: '#241c3c',
          hair: '#d8d0f0',
          padColor: '#b8a8e0',
          glow: '#c88aff',
        },
      },
    ],
  ),
  spider: family(
    spider,
    { bossScale: 112, shadow: 34 },
    [
      { color: '#b8603a', second: '#ffd86a' },
      { color: '#8a5238', second: '#ffd98a' },
      { color: '#8450a4', second: '#b8ff7a', eye: '#c8ff5a' },
      { color: '#8aa8cc', second: '#f2fbff', eye: '#6ae0ff' },
    ],
    [
      { color: '#33283f', second: '#ff3d6a', eye: '#ff3d6a' },
      { color: '#24453a', second: '#7dff6a', eye: '#c8ff5a' },
    ],
  ),
  skeleton: family(
    skeleton,
    { bossScale: 80, shadow: 23 },
    [
      { costume: {} },
      { costume: { main: '#8a3434', shield: '#8a3434', eye: '#ff6a3c' } },
      {
        costume: {
          skin: '#bfe0d8',
          glove: '#bfe0d8',
          main: '#2f5a5a',
          shield: undefined,
          hat: 'hood',
          hatColor: '#3f6f6a',
          weapon: 'bow',
          weaponColor: '#8fa0a0',
          eye: '#8dff9a',
        },
      },
      { costume: { skin: '#e0f0fa', glove: '#e0f0fa', main: '#3a5a8a', shield: '#5a84b8', eye: '#7fe0ff' } },
    ],
    [
      { costume: {} },
      {
        costume: {
          main: '#6a1f24',
          cape: '#3a1218',
          glow: '#ff7a2e',
          eye: '#ff8a3a',
          weaponColor: '#ffb08a',
          padColor: '#8a4a40',
        },
      },
      {
        costume: {
          main: '#234a7a',
          cape: '#16305a',
          glow: '#6fe0ff',
          eye: '#7fe8ff',
          weaponColor: '#b8ecff',
          padColor: '#6a94c0',
        },
      },
      {
        costume: {
          main: '#8a6420',
          cape: '#5a1f2a',
          glow: '#ffe06a',
          eye: '#ffd24a',
          weaponColor: '#fff0b8',
          padColor: '#f2c14e',
        },
      },
    ],
  ),
  ghost: family(
    ghost,
    { bossScale: 122, shadow: 19, flies: true },
    [
      { color: '#f2f6ff', second: '#8fb0ef', glow: '#3f7ae0' },
      { color: '#e6ffe8', second: '#5fc98a', glow: '#1f9a5a' },
      { color: '#ffe9f2', second: '#e07aa8', glow: '#c22f6a' },
      { color: '#8a80c0', second: '#3f3a78', glow: '#ffe27a' },
    ],
    [
      { color: '#54468a', second: '#352a5e', glow: '#8fffd0' },
      { color: '#8a3a58', second: '#561f3a', glow: '#ffb06a' },
      { color: '#dfe6f5', second: '#9aa8c8', glow: '#6fc8ff' },
    ],
  ),
  golem: family(
    golem,
    { bossScale: 96, shadow: 34 },
    [
      { color: '#9a938c', second: '#7fb04f' },
      { color: '#d9ab6c', second: '#f0d298', glow: '#ffd95a' },
      { color: '#6a98d4', second: '#e6f6ff', glow: '#aef3ff' },
      { color: '#5f4c52', second: '#8a3a2e', glow: '#ff8a2e' },
    ],
    [
      { color: '#5a4a55', second: '#8a3a2e', glow: '#ff8a2e' },
      { color: '#7fa8d4', second: '#f2fbff', glow: '#8fefff' },
      { color: '#d9a436', second: '#fff0b0', glow: '#ff6a8a' },
      { color: '#8a86b8', second: '#e6e2ff', glow: '#ffe27a' },
    ],
  ),
  dragon: family(
    dragon,
    { bossScale: 92, shadow: 30 },
    [
      { color: '#e5603a', second: '#ffe0a0', third: '#ffa03a' },
      { color: '#3fa88a', second: '#f0f5c0', third: '#8fe07a' },
      { color: '#5a7ae0', second: '#dff2ff', third: '#8fd0ff' },
      { color: '#5a4a8a', second: '#e6d8ff', third: '#b07ae0', eye: '#ffe06a' },
    ],
    [
      { breed: 'flame', color: '#a8283a', second: '#ffd08a', third: '#ff7a2e', eye: '#ffe03a' },
      {
        breed: 'thunder',
        color: '#3a56a8',
        second: '#d8e8ff',
        third: '#ffe06a',
        eye: '#fff07a',
        glow: '#9fd0ff',
      },
      {
        breed: 'gale',
        color: '#2f8a6a',
        second: '#eaf7c0',
        third: '#a8e86a',
        eye: '#e8ff7a',
        glow: '#b8ff8a',
      },
      {
        breed: 'moon',
        color: '#3a2f62',
        second: '#cfc0f0',
        third: '#a05ae0',
        eye: '#ff8aff',
        glow: '#d88aff',
      },
      {
        breed: 'frost',
        color: '#8fb8e0',
        second: '#ffffff',
        third: '#dff4ff',
        eye: '#4ab8ff',
        glow: '#bff4ff',
      },
      {
        breed: 'light',
        color: '#f0e2b8',
        second: '#ffffff',
        third: '#ffc94a',
        eye: '#ff9a3a',
        glow: '#fff0a0',
      },
      { color: '#5a1c28', second: '#ff9a4a', third: '#ff5a1e', eye: '#fff07a', glow: '#ffb02e' },
    ],
  ),
  flower: family(
    flower,
    { bossScale: 110, shadow: 26 },
    [
      { color: '#e8486a', second: '#ffe0b0' },
      { color: '#a06ae0', second: '#f4e2ff' },
      { color: '#b8d84a', second: '#f8ffc0', third: '#4a7a52' },
      { color: '#bfe2fa', second: '#ffffff', third: '#7fb4c4' },
    ],
    [{ color: '#c8325a', second: '#ffe6c0', third: '#3f8a4a', glow: '#ffe27a' }],
  ),
  crab: family(
    crab,
    { bossScale: 118, shadow: 34 },
    [
      { color: '#e8583f', second: '#ffe0c0' },
      { color: '#4a8ae0', second: '#e4f2ff' },
      { color: '#c89a5f', second: '#fff0d0' },
      { color: '#5a4450', second: '#ff9a4a' },
    ],
    [{ color: '#d9405a', second: '#ffe4d0', glow: '#ff9ad0' }],
  ),
  imp: family(
    imp,
    { bossScale: 84, shadow: 23 },
    [
      { costume: {} },
      {
        costume: {
          skin: '#8a62c8',
          main: '#2a2448',
          cape: '#3f2a6a',
          legs: '#7a52b8',
          glove: '#7a52b8',
          second: '#ffb0e0',
        },
      },
      {
        costume: {
          skin: '#5fae8a',
          main: '#23403a',
          cape: '#1f5a4a',
          legs: '#4f9a78',
          glove: '#4f9a78',
          second: '#d8ff7a',
        },
      },
      {
        costume: {
          skin: '#8fc0e6',
          main: '#2f4a72',
          cape: '#4a78b0',
          legs: '#7aaed8',
          glove: '#7aaed8',
          second: '#ffffff',
        },
      },
    ],
    [{ costume: {} }],
  ),
  bandit: family(
    bandit,
    { bossScale: 84, shadow: 24 },
    [
      { costume: {} },
      {
        costume: { main: '#c8a468', hatColor: '#ead2a0', mask: '#a8503a', hair: '#3a2a24', weapon: 'sword' },
      },
      {
        costume: {
          main: '#3a3a54',
          hatColor: '#2c2c44',
          mask: '#5a4a7a',
          weapon: 'bow',
          weaponColor: '#6a5a8a',
        },
      },
      {
        costume: {
          main: '#7a94b0',
          hatColor: '#e6eef8',
          mask: '#4a6a94',
          weapon: 'axe',
          pads: 'fur',
          padColor: '#ffffff',
        },
      },
    ],
    [{ costume: {} }],
  ),
};

const pet = <L extends AnyLook>(unit: number, draw: Draw<L>, look: L) => ({
  unit,
  body: (mesh: Mesh, beat: Beat) => draw(mesh, look, beat),
});

/** Small families in friendly colours, in the order of the cast; they fill their page and are halved in the field. */
export const PET_LOOKS: { unit: number; body: DrawBody }[] = [
  pet(76, chick, { color: '#ffe06a', second: '#fff6d0' }),
  pet(76, chick, { color: '#8fd0ff', second: '#f0fbff', third: '#5a7ae0' }),
  pet(70, fox, { color: '#f08a3c', second: '#fff1dc', third: '#8a4326', eye: '#5a3a2a' }),
  pet(46, dragon, { color: '#b88ae8', second: '#fff0d8', third: '#ffb3d9', eye: '#ff9ad0' }),
  pet(62, ghost, { color: '#f2f6ff', second: '#8fb0ef', glow: '#3f7ae0' }),
  pet(62, slime, { color: '#ff8fb0', second: '#e0508a' }),
  pet(72, cub, { color: '#f4f4fa', second: '#ffffff', third: '#ffb8c8' }),
  pet(72, cub, { color: '#4a4460', second: '#d8d0f0', eye: '#ffd24a' }),
  pet(72, cub, { color: '#f2a04a', second: '#fff4e0' }),
  pet(72, cub, { color: '#b8a8f0', second: '#fff8e0', third: '#ffe27a', eye: '#5a4ad0' }),
  pet(70, fox, { color: '#dce6f4', second: '#ffffff', third: '#8fa4c8', eye: '#4a9ae0' }),
  pet(46, dragon, { color: '#ffd970', second: '#fffbe8', third: '#ff9ab8', eye: '#7a9aff' }),
  pet(60, mushroom, { color: '#ff8a7a', second: '#fff4e0' }),
  pet(44, golem, { color: '#b8b0a8', second: '#9fd06a', glow: '#ffe27a' }),
  pet(78, chick, { color: '#f08a1c', second: '#ffe9a0', glow: '#4ad8ff', boss: true }),
  pet(46, dragon, { color: '#8a3040', second: '#ffd8a0', third: '#ff8a3a', eye: '#ffe06a' }),
];
