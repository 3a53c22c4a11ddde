/*
 * Writes a hero's fight values into six text blocks. One table names each block, its text and its
 * numbers, and it drives both the styling and the filling, so a new block is added there and in
 * `Sheet`.
 */
import type { RichText } from '../../platform/controls/RichText';
import * as Lang from '../../defs/lang';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { FightSheet } from '../../model/hero/sheet';

const STYLE = 28;

/** The blocks of a sheet, by what stands in them. */
interface Sheet {
  readonly m_div_Id: RichText;
  readonly m_div_Prop1: RichText;
  readonly m_div_Prop2: RichText;
  readonly m_div_Prop3: RichText;
  readonly m_div_Prop4: RichText;
  readonly m_div_PropFormula: RichText;
}

/**
 * The names stand in the order in which `getLang` receives their numbers, so they must agree with
 * the block's text. The formula has no numbers and shows its text alone.
 */
const BLOCKS: readonly (readonly [keyof Sheet, lang: number, numbers: readonly (keyof FightSheet)[]])[] = [
  ['m_div_Id', Lang.sheetId, ['id']],
  ['m_div_Prop1', Lang.sheetBasics, ['maxHpFight', 'attackFight', 'defenceFight', 'magicDefenceFight']],
  ['m_div_Prop2', Lang.sheetHits, ['hitFight', 'dodgeFight', 'criticalFight', 'disCriticalFight']],
  [
    'm_div_Prop3',
    Lang.sheetOffence,
    ['benumbProFight', 'damageIncreaseFight', 'deathBlow', 'criticalHurt', 'dodgeAddHp'],
  ],
  [
    'm_div_Prop4',
    Lang.sheetDefence,
    ['disBenumbProFight', 'damageDecreaseFight', 'criticalDamage', 'criticalDecreaseTemp'],
  ],
  ['m_div_PropFormula', Lang.sheetFormula, []],
];

/** These two tell percentages. */
const RATES: ReadonlySet<keyof Sheet> = new Set(['m_div_Prop3', 'm_div_Prop4']);

export function styleSheet(sheet: Sheet): void {
  // Copies into the style object that the block already has, so settings not named by `getStyle`
  // stay.
  for (const [block] of BLOCKS) Object.assign(sheet[block].style, getStyle(STYLE));
}

/** Shows what a hero is worth in a fight. */
export function showSheet(sheet: Sheet, values: FightSheet): void {
  for (const [block, lang, names] of BLOCKS) {
    // Rates come as fractions: 0.256 turns into 25.6 and shows as 26. The other numbers pass
    // through unrounded.
    const numbers = names.map((name) => (RATES.has(block) ? Math.round(values[name] * 100) : values[name]));
    sheet[block].innerHTML = getLang(lang, ...numbers);
  }
}
