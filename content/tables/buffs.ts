import { heroPropKey } from '../../src/defs/enums/heroes';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Tables } from './table';
import { say } from './words';

/** Some ids have a meaning of their own in a fight: these are 4, 93 and 94. */
export const buff = {
  strike: 4,
  valour: 21,
  eagle: 22,
  oath: 23,
  thorns: 24,
  cheer: 25,
  keenness: 26,
  invincible: 93,
  piercing: 94,
} as const;

type Row = NamedRow<'t_buff'>;

interface Buff {
  name: string;
  note: string;
  seconds: number;
  property?: keyof typeof heroPropKey;
  /** In 1/10000, and what each skill level adds. */
  worth?: readonly [number, number];
  effect?: number;
}

const BUFFS: Record<keyof typeof buff, Buff> = {
  strike: { name: '出击', note: '辅助技能也能伤敌。', seconds: 0 },
  valour: {
    name: '勇气',
    note: '攻击提高。',
    seconds: 8,
    property: 'attackScale2',
    worth: [1500, 10],
    effect: 243,
  },
  eagle: {
    name: '鹰眼',
    note: '暴击提高。',
    seconds: 8,
    property: 'criticalScale2',
    worth: [4000, 20],
    effect: 243,
  },
  // Cries that are lent to heroes count beside their own, which may be stronger. Lent shelter stays one buff with the
  // heroes' own: too much of it at once would take away all damage.
  cheer: {
    name: '鼓励',
    note: '攻击提高。',
    seconds: 8,
    property: 'attackScale2',
    worth: [1500, 0],
    effect: 243,
  },
  keenness: {
    name: '敏锐',
    note: '暴击提高。',
    seconds: 8,
    property: 'criticalScale2',
    worth: [4000, 0],
    effect: 243,
  },
  oath: {
    name: '誓言',
    note: '所受伤害减少。',
    seconds: 8,
    property: 'damageDecrease',
    worth: [1500, 8],
    effect: 242,
  },
  thorns: {
    name: '荆棘',
    note: '所受伤害减少。',
    seconds: 8,
    property: 'damageDecrease',
    worth: [1900, 10],
    effect: 242,
  },
  invincible: { name: '无敌', note: '不会受到伤害。', seconds: 3, effect: 10002 },
  piercing: { name: '破甲', note: '攻击无视防御。', seconds: 5, effect: 243 },
};

const row = ([key, { name, note, seconds, property, worth, effect }]: [string, Buff]): Row => ({
  id: buff[key as keyof typeof buff],
  name: say(name),
  note: say(note),
  liftTime: seconds * 100,
  propertyID: property ? heroPropKey[property] : 0,
  baseValue1: worth?.[0],
  linerScale: worth?.[1],
  overlap: 0,
  effectRes: effect,
});

export const buffs: Tables = { t_buff: Object.entries(BUFFS).map(row) };
