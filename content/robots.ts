import { demonClothesOf, DEMONS } from '../art/cast';

type Team = readonly (readonly [name: string, heroTemplate: number, clothes?: number])[];

/** The opponents of the staged fights by their number, the one who speaks first. */
export const ROBOTS: Readonly<Record<number, Team | undefined>> = {
  1: [
    ['小气的饲主', 102],
    ['看热闹的邻居', 302],
  ],
  2: [
    ['偷月光的贼', 203],
    ['提灯的同伙', 103],
    ['望风的同伙', 303],
  ],
  3: ['收费站长', '点钞恶魔', '抬杆恶魔', '开票恶魔'].map((name, place) => {
    const hero = DEMONS[place];
    return [name, hero, demonClothesOf(hero)];
  }),
};
