/*
 * Turns rows of item tables into the lines that a tip shows: names and values of properties,
 * affixes with their sets, and spirit weapons. The builders read columns, treat missing ones as
 * empty, and return nodes for the caller to place, except for runes, which become one text. Most
 * lines pass through `line`, which pairs each text with an ink, and percentages are formatted
 * apart from plain numbers. `writeOn` works on finished nodes and changes the labels in place.
 */
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { HBox } from '../../platform/controls/HBox';
import { VBox } from '../../platform/controls/VBox';
import type { StageNode } from '../../platform/node/StageNode';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { Scale_Num } from '../../defs/consts/scale';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  t_affix_energy,
  t_affix_propertys,
  t_affixRes_iconId,
  t_itemAngelDemon_propertys,
  t_itemEquip_fixProp,
  t_itemEquip_isRare,
  t_itemEquip_isUp,
  t_itemEquip_propertys,
  t_itemEquip_randomRate,
  t_itemEquipSpirit_propertys,
  t_itemEquipSpirit_propertysValue,
  t_itemRealm_propertys,
  t_skill_desc,
  t_talismanSkill_desc,
  t_talismanSkill_desc_para,
} from '../../defs/tables/columns';
import { isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { cellText, itemColour, itemName } from '../../rules/text/cellText';
import { createBox, createHBox } from '../text/labels';
import { propName, propValue } from '../../rules/text/properties';
import type { EquipEntry, ItemDetailRecord, SetBonus } from '../../rules/item/records';

/* What an item's tip lists in place of a description. */

const FONT_SIZE = 24;
/**
 * The numbers are keys into the `color` table, not colours. `percent` also serves for a factor
 * that lowers a value.
 */
const Ink = { up: 103, percent: 204, value: 301, spiritValue: 303, name: 354, inactive: 402 } as const;
type Ink = (typeof Ink)[keyof typeof Ink];

/** Texts side by side, each in its ink. */
const line = (...parts: [text: string, ink: Ink][]): HBox =>
  createHBox(
    parts.map(([text]) => text),
    parts.map(([, ink]) => color[ink]),
    FONT_SIZE,
  );

const heading = (lang: number): HBox => line([getLang(lang), Ink.value]);

function column(...lines: StageNode[]): VBox {
  const box = new VBox();
  box.align = 'left';
  box.space = 5;
  for (const one of lines) box.add(one);
  return box;
}

const nameInk = (property: number): Ink => (isPercentProp(property) ? Ink.percent : Ink.name);

/** Between which values a property lies before the piece is won. */
const range = (value: number, rate: number): string =>
  `${Math.round(value * 1.01)} ~ ${Math.round(value * (1 + rate))}`;

/**
 * Without an entry the piece is one that nobody has won yet, so plain values appear as a range.
 * With an entry they are exact sums.
 */
export function equipLines(equip: Row<'t_itemEquip'>, entry?: EquipEntry): StageNode[] {
  const isFixed = !!equip[t_itemEquip_isUp] || !!equip[t_itemEquip_isRare];
  // An upgraded or rare piece takes its extras from the table, even if the entry has rolled ones.
  const extras = (isFixed ? equip[t_itemEquip_fixProp] : entry?.[1]) ?? [];
  // The rate is in percent on top of a base of 20: a column of 10 gives 0.3, and a missing one
  // gives 0.2.
  const rate = ((equip[t_itemEquip_randomRate] ?? 0) + 20) / 100;
  const shown = (id: number, value: number): string => {
    // Percentages are settled first, so they show neither a range nor an extra.
    if (isPercentProp(id)) return propValue(id, value);
    if (!isFixed && !entry) return range(value, rate);
    // The first extra with the same property is added, or 0 if there is none: 100 with an extra of
    // 7 shows 107.
    return String(value + (extras.find(([extra]) => extra === id)?.[1] ?? 0));
  };
  return (equip[t_itemEquip_propertys] ?? []).map(([id, value]) =>
    line([`${propName(id)}：`, nameInk(id)], [shown(id, value), Ink.value]),
  );
}

/**
 * Contracts have no rate column, so the upper end is a fixed 20 percent above the value: 333 gives
 * 336 ~ 400.
 */
export const angelDemonLines = (contract: Row<'t_itemAngelDemon'>): StageNode[] =>
  (contract[t_itemAngelDemon_propertys] ?? []).map(([id, value]) =>
    line(
      [`${propName(id)}：`, nameInk(id)],
      [isPercentProp(id) ? propValue(id, value) : range(value, 0.2), Ink.value],
    ),
  );

/**
 * Each property ends with a line break, the last one included, and a rune without properties gives
 * an empty text.
 */
export const runeText = (rune: Row<'t_itemRealm'>): string =>
  (rune[t_itemRealm_propertys] ?? [])
    .map(([id, value]) => `${propName(id)}：${propValue(id, value)}\n`)
    .join('');

/** An affix, and the set that it belongs to. */
export function affixLines({ affixCfg, groupCfg, groupArr, suitArr = [] }: ItemDetailRecord): StageNode[] {
  // Without an affix there is nothing to list, not even a heading.
  if (!affixCfg) return [];
  const own = column(
    heading(Lang.affixProperties),
    ...(affixCfg[t_affix_propertys] ?? []).map(([id, value]) =>
      line([`${propName(id)}：`, Ink.name], [propValue(id, value), Ink.value]),
    ),
    line(
      [`${getLang(Lang.devilEnergyHeading)}：`, Ink.name],
      [String(affixCfg[t_affix_energy] ?? 0), Ink.value],
    ),
  );
  // The set needs both its own row and its members; if either is missing, only the affix is shown.
  if (!groupCfg || !groupArr) return [own];

  const sign = new Picture();
  sign.skin = getResPath(ResType.rt_affixIcon, groupCfg[t_affixRes_iconId] ?? 0);
  const title = new HBox();
  title.align = 'bottom';
  title.space = 5;
  title.add(heading(Lang.affixSuits));
  title.add(sign);
  // Members that are worn keep the colour of their item, and the others are dimmed.
  const members = createBox(
    400,
    groupArr.map(({ cfg }) => itemName(cfg)),
    groupArr.map(({ cfg, isWear }) => (isWear ? itemColour(cfg) : color[Ink.inactive])),
    22,
  );
  // The same count of worn members is handed to every bonus, which compares it with the number it
  // needs.
  const worn = groupArr.filter(({ isWear }) => isWear).length;
  return [own, column(title, members), column(...suitArr.map((bonus) => bonusLine(bonus, worn)))];
}

/**
 * A talisman row takes precedence over a skill row for the text. With 2 worn, a bonus for 2 is lit
 * and one for 4 is dimmed.
 */
function bonusLine({ suitNum, skillCfg, talismaCfg }: SetBonus, worn: number): HBox {
  const text = talismaCfg
    ? cellText(talismaCfg[t_talismanSkill_desc], talismaCfg[t_talismanSkill_desc_para])
    : cellText(skillCfg?.[t_skill_desc]);
  return createHBox(
    [getLang(Lang.affixPieces, suitNum), text],
    [color[Ink.name], color[worn < suitNum ? Ink.inactive : Ink.value]],
    FONT_SIZE,
    0,
    'top',
    [100, 300],
  );
}

/** A spirit weapon of the player: base values times the factors of the piece. */
export function spiritEntryLines(spirit: Row<'t_itemEquipSpirit'>, entry: EquipEntry): StageNode[] {
  // Looking bases up by property makes the order of the columns irrelevant. A missing column gives
  // an empty map, and so no lines.
  const bases = new Map(spirit[t_itemEquipSpirit_propertysValue] as [number, number][] | undefined);
  return (entry[1] ?? []).flatMap(([id, factor]) => {
    const base = bases.get(id);
    if (base === undefined) return [];
    // The product is rounded down before it is formatted: a base of 200 with a factor of 1.25
    // shows 250.
    const parts: [string, Ink][] = [
      [`${propName(id)}：`, Ink.name],
      [propValue(id, Math.floor(base * factor)), Ink.spiritValue],
    ];
    // The change is the distance of the factor from 1 in percent, without a sign: 0.9 gives 10.0.
    // The text chosen below tells the direction, and a factor of exactly 1 adds nothing.
    const change = (Math.abs(factor - 1) * 100).toFixed(1);
    if (factor > 1) parts.push([getLang(Lang.rise, change), Ink.up]);
    else if (factor < 1) parts.push([getLang(Lang.fall, change), Ink.percent]);
    return [line(...parts)];
  });
}

/** A spirit weapon that nobody has yet: what it has for certain, and how many properties chance adds. */
export function spiritLines(spirit: Row<'t_itemEquipSpirit'>): StageNode[] {
  // Weights and values belong together by position, so the two columns must keep the same order.
  const weights = spirit[t_itemEquipSpirit_propertys] ?? [];
  const values = spirit[t_itemEquipSpirit_propertysValue] ?? [];
  const certain: StageNode[] = [];
  const slots: StageNode[] = [];
  let sum = 0;
  for (const [place, [, weight]] of weights.entries()) {
    // A full weight means that the property is certain. It skips the sum below, so it does not
    // disturb a slot that is still being filled.
    if (weight === Scale_Num) {
      const [id, value] = values[place] ?? [];
      if (id !== undefined)
        certain.push(line([`${propName(id)}: `, Ink.name], [propValue(id, value), Ink.spiritValue]));
      continue;
    }
    sum += weight;
    // Neighbouring weights share a slot until they add up to exactly `Scale_Num`: 5000 and 5000
    // make one slot where the scale is 10000. A remainder that falls short at the end adds no
    // line.
    if (sum !== Scale_Num) continue;
    slots.push(line([getLang(Lang.randomProperty), Ink.name]));
    sum = 0;
  }
  // Certain properties stand before the random slots, whatever their order in the table.
  return [...certain, ...slots];
}

/** Makes written colours readable on the ground of the tip. */
export function writeOn(surface: Label['surface'], nodes: readonly StageNode[]): void {
  // Labels can sit at any depth in boxes, so the walk goes into the children of each node, labels
  // included.
  for (const node of nodes) {
    if (node instanceof Label) node.surface = surface;
    writeOn(surface, node.children);
  }
}
