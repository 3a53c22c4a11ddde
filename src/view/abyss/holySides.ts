/*
 * Tells badge and codex apart and turns their shared record into the state of one side. SIDES
 * gives each side its texts and table columns, sideOf picks its numbers and row, and holyText
 * reads that row through the side's columns. Apart from this, mealFor works out which units of
 * material to spend on a gap in experience.
 */
import { color } from '../../defs/consts/colors';
import { heroPropKey as prop } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  t_holyStrength_attack,
  t_holyStrength_attackTemp,
  t_holyStrength_badgeExp,
  t_holyStrength_codeExp,
  t_holyStrength_critical,
  t_holyStrength_defence,
  t_holyStrength_disCritical,
  t_holyStrength_dodge,
  t_holyStrength_fdBigIcon,
  t_holyStrength_fdEffect,
  t_holyStrength_fdSmallIcon,
  t_holyStrength_hit,
  t_holyStrength_hzBigIcon,
  t_holyStrength_hzEffect,
  t_holyStrength_hzSmallIcon,
  t_holyStrength_magicDefence,
  t_holyStrength_maxHp,
  t_holyStrength_maxHpTemp,
  t_item_id,
} from '../../defs/tables/columns';
import type { NeedItem } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { propName } from '../../rules/text/properties';
import { Holy } from '../../model/abyss/abyssGear';
import type { HolyParts } from '../../model/abyss/worn';

/**
 * SIDES is indexed with this type, so each name in Holy needs an entry there.
 */
export type Side = keyof typeof Holy;

/** How badge and codex differ. The first two properties are the ones that the page sums up. */
export const SIDES = {
  hz: {
    lang: { name: Lang.moonBadge, bonus: Lang.attackBonus, title: Lang.badgeProperties },
    exp: t_holyStrength_badgeExp,
    icon: t_holyStrength_hzSmallIcon,
    picture: t_holyStrength_hzBigIcon,
    effect: t_holyStrength_hzEffect,
    properties: [
      [prop.attackTemp, t_holyStrength_attackTemp],
      [prop.attackScale2, t_holyStrength_attack],
      [prop.defenceScale2, t_holyStrength_defence],
      [prop.criticalScale2, t_holyStrength_critical],
      [prop.hitScale2, t_holyStrength_hit],
    ],
  },
  fd: {
    lang: { name: Lang.abyssCodex, bonus: Lang.lifeBonus, title: Lang.codexProperties },
    exp: t_holyStrength_codeExp,
    icon: t_holyStrength_fdSmallIcon,
    picture: t_holyStrength_fdBigIcon,
    effect: t_holyStrength_fdEffect,
    properties: [
      [prop.maxHpTemp, t_holyStrength_maxHpTemp],
      [prop.maxHpScale2, t_holyStrength_maxHp],
      [prop.magicDefenceScale2, t_holyStrength_magicDefence],
      [prop.disCriticalScale2, t_holyStrength_disCritical],
      [prop.dodgeScale2, t_holyStrength_dodge],
    ],
  },
} as const;

export interface SideState {
  side: Side;
  /** 0 until it is activated. */
  level: number;
  /**
   * Gained within the present level; the cap is in the column that the side's exp entry names.
   */
  exp: number;
  cfg: Row<'t_holyStrength'>;
}

/**
 * The array holds level and experience of the badge, then of the codex: [3, 40, 0, 0] is a badge
 * of level 3 with 40 experience and a codex not yet activated. Any type but Holy.hz is taken for
 * the codex.
 */
export function sideOf({ holyArr, hzHolyCfg, fdHolyCfg }: HolyParts, type: number): SideState {
  return type === Holy.hz
    ? { side: 'hz', level: holyArr[0], exp: holyArr[1], cfg: hzHolyCfg! }
    : { side: 'fd', level: holyArr[2], exp: holyArr[3], cfg: fdHolyCfg! };
}

/**
 * Keeps one decimal place: 250 gives 2.5 and 1234 gives 12.3.
 */
export const hundredths = (value: number): string => (value / 100).toFixed(1);

/** All that a side gives at a level, for rich text. */
export const holyText = (side: Side, cfg: Row<'t_holyStrength'>): string =>
  SIDES[side].properties
    .map(([id, column], i) => {
      // A missing column counts as 0, and a fraction is cut off, not rounded.
      const value = Math.trunc(cfg[column] ?? 0);
      // The first property is an amount and printed whole, the others are rates in hundredths. The
      // order within SIDES therefore matters.
      return getLang(
        i === 0 ? Lang.holyProperty : Lang.holyRate,
        propName(id),
        color[204],
        i === 0 ? value : hundredths(value),
      );
    })
    .join('');

/** The units that fill the rest of a level, from the materials in their order; the last one may overflow. */
export function mealFor(missingExp: number, foods: readonly NeedItem[]): Record<number, number> {
  const meal: Record<number, number> = {};
  let missing = missingExp;
  for (const { itemCfg, needNum: worth, num } of foods) {
    // For a gap of 70 with two units worth 20, four would be needed but two are taken, leaving 30.
    // One unit worth 50 then covers that and overshoots by 20.
    const units = Math.min(num, Math.ceil(missing / worth));
    // Skips materials not held and, once the gap is closed, all that follow. No entry of 0 is
    // written, so the page can tell by an empty meal that nothing can be fed.
    if (units <= 0) continue;
    meal[itemCfg[t_item_id]] = units;
    missing -= units * worth;
  }
  return meal;
}
