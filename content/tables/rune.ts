import { heroProp } from '../../src/defs/enums/labels/heroes';
import type { Pairs } from '../../src/defs/tables/cells';
import { prowess, TOP_LEVEL } from './curves';
import { thing, thingTables } from './item';
import { range, type Tables } from './table';
import { say } from './words';

const RUNE_SLOTS = ['锋芒', '生息', '坚壁', '灵盾', '鹰眼', '疾影'];
const RUNE_PROPERTIES = [34, 33, 35, 36, 37, 38] as const;
/** Of attack and hit points a share of a hero's strength. */
const RUNE_WORTH = [12, 144, 4, 4, 30, 4] as const;
/** Of what a stage adds, this much comes with its rune and the rest with reaching the stage. */
const IN_THE_RUNE = 0.7;
const STAGES = 30;
const RUNE_DUST = 610;
const firstRune = 50_000;
const runeId = (stage: number, slot: number) => firstRune + stage * 10 + slot;
const levelOfStage = (stage: number) => Math.min(TOP_LEVEL, 30 + stage * 5);

const runeRows = range(0, STAGES - 1).flatMap((stage) =>
  RUNE_SLOTS.map((name, slot) => ({ id: runeId(stage, slot), name, slot, stage })),
);

/** What a hero has in all with the rune of a stage. Attack and hit points follow the level, the others a line. */
const withRune = (slot: number, stage: number): number =>
  Math.round(RUNE_WORTH[slot] * (slot < 2 ? prowess(levelOfStage(stage)) : stage + 1));

const runeWorth = (slot: number, stage: number): number =>
  stage === 0
    ? withRune(slot, 0)
    : Math.round(IN_THE_RUNE * (withRune(slot, stage) - withRune(slot, stage - 1)));

/** The later slots help the first two, each with a quarter of what a stage adds there. */
const HELPS: readonly (number | undefined)[] = [undefined, undefined, 1, 1, 0, 0];
const quarter = (slot: number, stage: number): number => Math.floor(runeWorth(slot, stage) / 4);

function runeProperties(slot: number, stage: number): Pairs {
  const helped = HELPS[slot];
  const worth = runeWorth(slot, stage);
  if (helped === undefined) return [[RUNE_PROPERTIES[slot], worth - 2 * quarter(slot, stage)]];
  return [
    [RUNE_PROPERTIES[slot], worth],
    [RUNE_PROPERTIES[helped], quarter(helped, stage)],
  ];
}

function runeNote(slot: number, stage: number) {
  const gains = runeProperties(slot, stage);
  const words = gains.map(([property]) => `${heroProp[property as keyof typeof heroProp]}提高%s`);
  return { note: say(`装上后${words.join('，')}。`), note_para: gains.map(([, worth]) => worth) };
}

export const runes: Tables = {
  t_item: [
    ...thingTables([
      thing(RUNE_DUST, '符文碎屑', 3, '在角色的“符文”里点一个空格，就能用它刻出那里的符文。', {
        icon: 513,
        price: 3,
        ways: ['expTrial', 'field', 'shop'],
      }),
    ]).t_item!,
    ...runeRows.map(({ id, name, slot, stage }) => ({
      id,
      name: say(`${name}符文%s阶`),
      name_para: [stage + 1],
      ...runeNote(slot, stage),
      iconId: 521 + slot,
      itemLvl: levelOfStage(stage),
      // Red dots do not look at levels, so whoever can pay may go on. The prices slow the climb.
      level: 1,
      color: Math.min(5, 2 + Math.floor(stage / 7)),
      type: 2,
      bagTag: 3,
      count: 99,
    })),
  ],
  t_itemRealm: runeRows.map(({ id, slot, stage }) => ({
    id,
    propertys: runeProperties(slot, stage),
    compoundId: id,
  })),
  c_compound: runeRows.map(({ id, stage }) => ({ id, reqItems1: RUNE_DUST, reqCount1: 5 + stage * 3 })),
  c_realm: range(0, STAGES - 1).map((stage) => ({
    id: stage,
    name: say('%s阶符文'),
    name_para: [stage + 1],
    reqItems: RUNE_SLOTS.map((_, slot) => runeId(stage, slot)),
    propertys: RUNE_PROPERTIES.map((property, slot) => [
      property,
      withRune(slot, stage) - runeWorth(slot, stage),
    ]),
  })),
};
