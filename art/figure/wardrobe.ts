import {
  DEMON_STAGE,
  DEMONS,
  HEROES,
  PEOPLE as TOWN,
  clothesOf,
  demonClothesOf,
  jobOf,
  stagesOf,
  wearerOf,
} from '../cast';
import { type Look, LOOKS, PEOPLE } from './looks';

/** The first clothes of each hero, then what changes in the next stages. */
const WARDROBE: Record<number, [first: Look, ...changes: Partial<Look>[]]> = {
  1: [
    LOOKS.swordsman,
    {
      main: '#2a4a96',
      second: '#ffe9b8',
      scarf: undefined,
      cape: '#c2342e',
      pads: 'plate',
      skirt: 'tasset',
      hatColor: '#ffd24a',
      boots: '#9aa6c0',
      glow: '#63d8ff',
    },
    {
      main: '#9a2436',
      second: '#ffd98a',
      scarf: undefined,
      cape: '#3a1a3a',
      pads: 'plate',
      padColor: '#f2c14e',
      skirt: 'coat',
      hatColor: '#fff0c8',
      boots: '#f2c14e',
      glove: '#f2c14e',
      weaponColor: '#ffe2b0',
      glow: '#ff8a2e',
    },
  ],
  2: [
    LOOKS.mage,
    {
      main: '#2f4fb0',
      second: '#fff4d0',
      hatColor: '#274192',
      cape: '#1f2f78',
      trim: '#dfe8ff',
      glow: '#ffd95a',
    },
    {
      main: '#f2ecfc',
      second: '#8a4ad0',
      hatColor: '#7a3fc0',
      cape: '#5a2a9a',
      pads: 'fur',
      padColor: '#ffffff',
      glow: '#ff9ae0',
    },
  ],
  3: [
    LOOKS.archer,
    {
      main: '#c4603a',
      second: '#fff0cc',
      hatColor: '#9c4428',
      plume: '#7de07a',
      cape: '#7a3a2a',
      weaponColor: '#7a4a8a',
    },
    {
      main: '#eef4ff',
      second: '#4fb08a',
      hat: 'circlet',
      cape: '#3f8a6a',
      weaponColor: '#e0b84a',
      quiver: '#3f8a6a',
      glow: '#8dffb0',
    },
  ],
  4: [
    LOOKS.knight,
    {
      main: '#a8322e',
      plume: '#ffd24a',
      cape: '#a8322e',
      shield: '#a8322e',
      padColor: '#e2d2ac',
      hatColor: '#e2d2ac',
    },
    {
      main: '#4a2f92',
      plume: '#c88aff',
      cape: '#4a2f92',
      shield: '#4a2f92',
      weaponColor: '#eee6ff',
      hatColor: '#eceaff',
      glow: '#c88aff',
    },
  ],
  101: [
    {
      hair: '#e2506a',
      hairStyle: 'twin',
      eye: '#b03a5a',
      main: '#d8404e',
      second: '#fff4ea',
      hat: 'ribbon',
      hatColor: '#3a2a4a',
      skirt: 'tasset',
      weapon: 'sword',
      legs: '#3a3048',
      boots: '#4a3a58',
    },
    {
      cape: '#5a1f3a',
      pads: 'plate',
      padColor: '#f4d8c8',
      weapon: 'katana',
      glow: '#ff6a9a',
      weaponColor: '#d02c4c',
    },
  ],
  102: [
    LOOKS.swordsman2,
    {
      main: '#4a2f86',
      trim: '#c9a0ff',
      cape: '#241a40',
      weaponColor: '#cfc4ff',
      glow: '#a06aff',
      eye: '#9a5ae0',
    },
  ],
  103: [
    {
      hair: '#a9d4ff',
      hairStyle: 'short',
      eye: '#3f7ad0',
      main: '#eaf2ff',
      second: '#3f7ad0',
      scarf: '#3f7ad0',
      skirt: 'coat',
      weapon: 'sword',
      legs: '#4a5a82',
      boots: 'none',
    },
    {
      scarf: undefined,
      cape: '#3f7ad0',
      pads: 'plate',
      hat: 'circlet',
      weaponColor: '#dff4ff',
      glow: '#6fd8ff',
    },
  ],
  104: [
    {
      hair: '#3a3560',
      hairStyle: 'long',
      eye: '#e8a83a',
      main: '#3d3f78',
      second: '#ffd98a',
      trim: '#ffd98a',
      hat: 'circlet',
      skirt: 'tunic',
      weapon: 'sword',
      glow: '#ffe27a',
      cape: '#2a2a58',
      legs: '#2a2a48',
      boots: '#5a4a6a',
    },
    {
      hat: 'halo',
      main: '#f4f0ff',
      second: '#5a5ab0',
      cape: '#5a5ab0',
      weapon: 'great',
      weaponColor: '#fff2c8',
    },
  ],
  201: [
    {
      hair: '#7a5240',
      hairStyle: 'short',
      eye: '#4a8a5a',
      main: '#3f7f6c',
      second: '#f4ecd0',
      skirt: 'robe',
      weapon: 'staff',
      glow: '#8dffb0',
      scarf: '#c9863a',
    },
    { scarf: undefined, hat: 'witch', hatColor: '#2f5f52', cape: '#234a40', glow: '#ffe27a' },
  ],
  202: [
    {
      hair: '#ff9ab8',
      hairStyle: 'twin',
      eye: '#d0508a',
      main: '#ffd3df',
      second: '#ffffff',
      trim: '#ff8fb0',
      hat: 'ribbon',
      hatColor: '#ff5a8a',
      skirt: 'robe',
      weapon: 'staff',
      glow: '#ff8ac0',
    },
    {
      main: '#ff8ab0',
      second: '#fff2d8',
      trim: '#ffd24a',
      cape: '#c24a80',
      pads: 'fur',
      padColor: '#fff4f8',
    },
  ],
  203: [
    LOOKS.mage2,
    {
      main: '#3a3580',
      second: '#ffe27a',
      cape: '#25205a',
      padColor: '#dcd8ff',
      hat: 'halo',
      glow: '#ffe27a',
    },
  ],
  204: [
    { ...PEOPLE.elder, hat: 'hood', hatColor: '#5a7f52', cape: '#5a7f52', glow: '#9aff7a', trim: '#d8c07a' },
    { hat: 'crown', main: '#7a5a3a', cape: '#3f6a44', second: '#f0e6b8', trim: '#ffd24a', glow: '#ffe27a' },
  ],
  301: [
    {
      hair: '#4f9a78',
      hairStyle: 'spiky',
      eye: '#3a7a5a',
      main: '#4a6f5e',
      second: '#f0e4c0',
      hat: 'band',
      hatColor: '#f0e4c0',
      skirt: 'tunic',
      weapon: 'bow',
      pads: 'leather',
      quiver: '#6a4a34',
      plume: '#f0e4c0',
    },
    { cape: '#2f5a48', weaponColor: '#5fb89a', glow: '#8dffd0', pads: 'plate', trim: '#ffd95a' },
  ],
  302: [
    LOOKS.archer2,
    {
      main: '#e8f4ff',
      second: '#4a8ad0',
      hatColor: '#cfe4fb',
      cape: '#9fc4f0',
      quiver: '#9fc4f0',
      glow: '#aef3ff',
    },
  ],
  303: [
    {
      hair: '#d0843f',
      hairStyle: 'bob',
      eye: '#5a9a3a',
      main: '#f2a53a',
      second: '#fff2d8',
      hat: 'ears',
      hatColor: '#d0843f',
      skirt: 'tunic',
      weapon: 'bow',
      scarf: '#e5443a',
      quiver: '#8a4a34',
      plume: '#fff0dc',
    },
    {
      main: '#b8433a',
      second: '#ffe9b8',
      scarf: undefined,
      cape: '#7a2a34',
      weaponColor: '#ffd24a',
      glow: '#ffb03a',
    },
  ],
  304: [
    {
      hair: '#9aa4ba',
      hairStyle: 'spiky',
      eye: '#e0a03a',
      main: '#4a5a7e',
      second: '#dfe6f2',
      hat: 'ears',
      hatColor: '#8a94aa',
      skirt: 'coat',
      weapon: 'bow',
      pads: 'fur',
      padColor: '#e8ecf4',
      quiver: '#3a4560',
      legs: '#3a4058',
    },
    { main: '#2f3a5e', cape: '#25304e', weaponColor: '#9fd0ff', glow: '#7fe0ff', trim: '#dfe8ff' },
  ],
  401: [
    LOOKS.knight2,
    {
      main: '#b02a40',
      second: '#ffe2c8',
      cape: '#5a1a34',
      shield: '#5a1a34',
      weaponColor: '#ffd8d8',
      glow: '#ff6a7a',
    },
  ],
  402: [
    {
      hair: '#6a5040',
      hairStyle: 'short',
      beard: '#6a5040',
      eye: '#5a6a8a',
      main: '#8a6038',
      second: '#e8d4a8',
      hat: 'horns',
      hatColor: '#f0e2c0',
      skirt: 'tasset',
      weapon: 'hammer',
      pads: 'plate',
      padColor: '#a8adb8',
      boots: '#6a6f80',
      glove: '#6a6f80',
      legs: '#4a4048',
    },
    { padColor: '#f2c14e', cape: '#8a2f2a', weaponColor: '#ffe6b0', glow: '#ff9a3a', boots: '#d9a43a' },
  ],
  403: [
    {
      hair: '#ffe6a8',
      hairStyle: 'long',
      eye: '#4fa0e0',
      main: '#fbf7ee',
      second: '#ffc94a',
      hat: 'circlet',
      skirt: 'tasset',
      weapon: 'lance',
      pads: 'plate',
      padColor: '#eef2fb',
      cape: '#ffd27a',
      shield: '#e8b84a',
      boots: '#dfe4f0',
      legs: '#c8b890',
    },
    {
      hat: 'halo',
      main: '#ffe9b8',
      cape: '#ff9a5a',
      padColor: '#ffd970',
      glow: '#fff0a0',
      weaponColor: '#fff6d8',
    },
  ],
  404: [
    {
      skin: '#d39a6c',
      hair: '#3a3640',
      hairStyle: 'spiky',
      eye: '#4a9a6a',
      main: '#4a6248',
      second: '#e2c884',
      skirt: 'coat',
      weapon: 'axe',
      pads: 'fur',
      padColor: '#c8b08a',
      shield: '#6a4a34',
      legs: '#3a3a38',
    },
    {
      main: '#34343e',
      second: '#9fe07a',
      cape: '#23232c',
      weaponColor: '#c8f0b8',
      glow: '#9aff6a',
      pads: 'plate',
    },
  ],
};

const demon = (look: Look): Look => ({
  ...look,
  skin: '#d98a86',
  eye: '#ffb03a',
  ears: 0.32,
  hat: 'horns',
  hatColor: '#f0d9a8',
});

/** What a figure with this display id wears; ids that nobody planned get the clothes of somebody of their job. */
export function lookOf(clothes: number): Look {
  const hero = wearerOf(clothes);
  const stage = clothes % 10;
  const [first, ...changes] = WARDROBE[hero] ?? WARDROBE[standIn(clothes)];
  if (stage === DEMON_STAGE) return demon(first);
  return stage > 1 ? { ...first, ...changes[(stage - 2) % changes.length] } : first;
}

const standIn = (clothes: number) => {
  const sameJob = HEROES.filter(({ id }) => jobOf(id) === jobOf(wearerOf(clothes)));
  const choice = sameJob.length ? sameJob : HEROES;
  return choice[clothes % choice.length].id;
};

/** All clothes that exist. */
export const CLOTHES = [
  ...HEROES.flatMap(({ id }) => Array.from({ length: stagesOf(id) }, (_, stage) => clothesOf(id, stage + 1))),
  ...DEMONS.map(demonClothesOf),
];

/** The clothes of townspeople, in the order of the cast. */
export const personOf = (id: number): Look => {
  const looks = Object.values(PEOPLE);
  return looks[
    Math.max(
      0,
      TOWN.findIndex((entry) => entry.id === id),
    ) % looks.length
  ];
};
