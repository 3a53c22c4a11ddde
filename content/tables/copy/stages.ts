import { MAPS } from '../../../art/cast';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { TOP_LEVEL } from '../curves';
import { bossLoot, stageLoot, waveLoot } from '../loot';
import { boss, monster, nameOf, type Monster } from '../monsters';
import { range, type Tables } from '../table';
import { say } from '../words';

const FIRST_COPY = 100_000;
const A_REGION = 10;

interface Region {
  map: number;
  /** Bosses of the middle and the end of the region, by day and by night. */
  day: readonly [middle: number, end: number];
  night: readonly [middle: number, end: number];
  /** How much its monsters take beside common ones, by day and by night. */
  tough?: readonly [day: number, night: number];
}

/** The road of the main story: through all regions by day, and once more by night. */
const ROAD: readonly Region[] = [
  { map: 100, day: [408, 547], night: [576, 555], tough: [2, 1.6] },
  { map: 101, day: [582, 410], night: [548, 601], tough: [2, 1.6] },
  { map: 102, day: [510, 551], night: [432, 564], tough: [2, 2.2] },
  { map: 103, day: [552, 430], night: [530, 579] },
  { map: 21, day: [549, 536], night: [437, 569], tough: [1, 1.8] },
  { map: 22, day: [431, 505], night: [434, 508], tough: [1, 1.8] },
  { map: 23, day: [548, 432], night: [551, 577], tough: [1, 1.8] },
  { map: 24, day: [576, 445], night: [410, 553], tough: [1, 1.8] },
  { map: 25, day: [506, 434], night: [507, 527], tough: [1, 1.8] },
  { map: 26, day: [507, 437], night: [601, 572], tough: [1, 1.8] },
  { map: 27, day: [533, 546], night: [605, 528], tough: [1, 2.1] },
];

/**
 * Whom those who live there follow: the large one of their kind that comes nearest to their colours. Their own pictures
 * would be blurred at this size. Bandits follow nobody.
 */
const GIANTS: Readonly<Record<number, number | undefined>> = {
  101: 576,
  102: 577,
  104: 408,
  111: 548,
  113: 410,
  121: 549,
  123: 549,
  131: 430,
  132: 431,
  134: 430,
  141: 505,
  142: 505,
  144: 505,
  151: 551,
  152: 432,
  153: 432,
  161: 434,
  163: 530,
  171: 506,
  172: 506,
  174: 527,
  183: 552,
  184: 437,
  191: 508,
  194: 546,
  203: 582,
  211: 445,
  212: 445,
  221: 572,
  222: 572,
};
/** Smaller than the great bosses of the middle and the end, and still twice as broad as a hero. */
const GIANT = 8000;

export const STAGES = 2 * ROAD.length * A_REGION;

/** The level that monsters of a stage have; players arrive with about the same. */
const levelOfStage = (stage: number) => Math.round(1 + ((stage - 1) * (TOP_LEVEL - 1)) / (STAGES - 1));

/** Waves to win before the boss of a stage shows itself. */
const wavesOf = (stage: number) => (stage === 1 ? 1 : Math.min(5, 2 + Math.floor(stage / 12)));

/** A whole wave, and one of the last regions, where a blow fells several. */
const FULL = 6;
const HORDE = 9;
const FIRST_HORDE = 151;
/** Nine have room beside each other only if they are smaller. */
const SCALE_OF_HORDE = 8200;

/** Monsters in a wave of a stage; each carries one piece of the wave's loot. */
export const waveSize = (stage: number) =>
  stage < FIRST_HORDE ? Math.min(FULL, 3 + Math.floor(stage / 8)) : HORDE;

/** Gifts on the road: a hero, or items with their counts. */
const GIFTS: Record<number, number | string> = {
  2: '31,2;53,2',
  4: '18,60;1545,5',
  7: '311002,1;18,40',
  10: '321003,1;18,100',
  15: 103,
  // Pets have just moved in.
  20: '2001000,1;200,200',
  25: '1807,5;56,50',
  30: 201,
  38: '200,300;19,60',
  45: 303,
  55: '2005000,1',
  70: '200,500;1551,3',
  80: 301,
  100: 402,
  120: '2009000,1',
  150: '200,1000;1551,10',
  200: '200,2000;39,200',
};

/** A wave does not come in one heap, for each kind has a pace of its own. */
const PACES = [190, 150, 230];

const monsterId = (stage: number, place: number) => 10_000 + stage * 10 + place;

/** Rises evenly from 0 to 1 between two stages. */
const ramp = (stage: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (stage - from) / (to - from)));

/**
 * Bosses beside a common monster. On the first regions most fall in a few seconds to whoever keeps up with his heroes,
 * and those in the middle and at the end of a region are walls before which he has to grow stronger.
 */
const RANKS = {
  usual: { health: 5, force: 14 },
  middle: { health: 9, force: 27 },
  end: { health: 13, force: 23 },
} as const;
/**
 * Later on power grows slowly, so all walls are alike and none holds for days, and whoever has passed one fells the
 * bosses behind it in a few seconds.
 */
const WALL = { health: 5, force: 23 } as const;
const LATER = { usual: { health: 2.5, force: 20 }, middle: WALL, end: WALL } as const;
/** A newcomer stands alone before the first of them, and meets no wall in his first half hour. */
const gentle = (stage: number, steps: number) => Math.min(1, 0.1 + stage / steps);
/** With the fourth hero teams grow much faster than monsters do. The last regions are the work of a week. */
const stern = (stage: number) =>
  1 +
  0.5 * ramp(stage, 100, 110) +
  2 * ramp(stage, 110, 130) +
  3.1 * ramp(stage, 130, 190) +
  4.4 * ramp(stage, 190, 220);

/** What the boss of a stage has beside a common monster. */
function strengthOf(stage: number, rank: keyof typeof RANKS) {
  const early = RANKS[rank];
  const late = LATER[rank];
  const part = (of: 'health' | 'force') => early[of] + (late[of] - early[of]) * ramp(stage, 75, 115);
  return {
    health: part('health') * gentle(stage, 6) * stern(stage),
    force: part('force') * gentle(stage, 35) * stern(stage),
  };
}

function stageRows(stage: number): { copy: NamedRow<'t_copy'>; monsters: Monster[] } {
  const id = FIRST_COPY + stage;
  const region = Math.floor((stage - 1) / A_REGION) % ROAD.length;
  const isNight = stage > ROAD.length * A_REGION;
  const place = ((stage - 1) % A_REGION) + 1;
  const { map, day, night, tough = [1, 1] } = ROAD[region];
  const { name, home } = MAPS.find((entry) => entry.id === map)!;
  const level = levelOfStage(stage);

  const folk = home.slice(0, 3);
  /** More of them live towards the end of a region. */
  const kinds = Math.min(folk.length, 1 + Math.floor((place + 1) / 2));
  // The first monsters fall as easily as common ones.
  const lasting = 1 + (tough[Number(isNight)] - 1) * ramp(stage, 0, 8);
  const monsters = folk.map((look, i) =>
    monster({
      id: monsterId(stage, i + 1),
      look,
      level,
      health: (0.9 + i * 0.15) * lasting,
      scale: stage < FIRST_HORDE ? undefined : SCALE_OF_HORDE,
      more: { moveSpeed: PACES[i] },
    }),
  );
  const [middle, end] = isNight ? night : day;
  const great = place === 5 ? middle : place === A_REGION ? end : undefined;
  const giants = folk.flatMap((one) => {
    const look = GIANTS[one];
    return look ? [{ look, name: `巨大的${nameOf(one)}`, scale: GIANT }] : [];
  });
  const leader = boss({
    id,
    level,
    ...(great ? { look: great } : giants[stage % giants.length]),
    ...strengthOf(stage, place === A_REGION ? 'end' : place === 5 ? 'middle' : 'usual'),
  });

  return {
    monsters: [...monsters, leader],
    copy: {
      id,
      name: say(`${isNight ? '夜之' : ''}${name} ${place}`),
      displayID: map,
      type: copyTypeKey.normal,
      monsterCount: wavesOf(stage),
      lootDisplay: bossLoot(stage),
      // Every other stage wants the one before it.
      cond: stage === 1 ? [] : undefined,
      friend: GIFTS[stage],
      icon: map,
      randMonsters: range(0, waveSize(stage) - 1).map((n) => monsters[n % kinds].id),
    },
  };
}

const all = range(1, STAGES).map(stageRows);

export const stages: Tables = {
  t_copy: all.map(({ copy }) => copy),
  t_monster: all.flatMap(({ monsters }) => monsters),
  t_copyLoot: range(1, STAGES).flatMap((stage) =>
    stageLoot(stage, levelOfStage(stage), Math.max(1, waveSize(stage) / FULL)),
  ),
};

/** The loot of the waves and of the boss of a stage. */
export const lootOfStage = (stage: number) => ({ wave: waveLoot(stage), boss: bossLoot(stage) });
