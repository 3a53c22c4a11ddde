/*
 * Turns partner rows and numbers into display text, fills property columns and animates a lock.
 * The helpers keep no state between calls; listProperties builds on exactValue, which expects
 * percentages in hundredths of a percent.
 */
import { Timeline } from '../../platform/clock/Timeline';
import type { StageNode } from '../../platform/node/StageNode';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { t_hero_getDesc, t_hero_getTarget, t_hero_note } from '../../defs/tables/columns';
import { isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { cellText } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import { writeOn } from '../../widgets/item/propertyViews';
import { createHBox } from '../../widgets/text/labels';

const LINE = { size: 24, leading: 10 };

export const UPGRADED = { kind: 4, at: [320, 900], height: 530 } as const;

export const partnerName = (heroCfg: Row<'t_hero'>): string => cellText(heroCfg[t_hero_note]);

export const combatText = (combat: number): string => getLang(Lang.combat, combat);

/**
 * The target number is handed over to be put into the description; a row without one passes 0.
 */
export const howToGet = (heroCfg: Row<'t_hero'>): string =>
  cellText(heroCfg[t_hero_getDesc], Number(heroCfg[t_hero_getTarget] ?? 0));

/** Steps from level to level are small, so percentages keep both decimals. */
export const exactValue = (propertyId: number, value: number): string =>
  isPercentProp(propertyId) ? `${value / 100}%` : String(value);

/** Fills a column on paper with a line for each property. */
export function listProperties(
  column: StageNode,
  properties: Pairs = [],
  valueColour: 301 | 103 = 301,
): void {
  // The old lines go first, so a repeated call replaces the list, and a call without properties
  // leaves the column empty.
  column.destroyChildren();
  for (const [id, value] of properties) {
    // Name and value get their own colours. A value of 1250 reads 12.5% for a percent property and
    // 1250 for another.
    const line = createHBox(
      [`${propName(id)}：`, exactValue(id, value)],
      [color[354], color[valueColour]],
      LINE.size,
      LINE.leading,
    );
    writeOn('paper', [line]);
    column.add(line);
  }
}

/** Rattles a lock: each step is an offset from its place, and a time. */
export function shake(
  lock: StageNode,
  steps: readonly (readonly [offset: number, ms: number])[],
  done: () => void,
): Timeline {
  const timeline = new Timeline();
  // Each target is worked out from lock.x before the timeline plays, so offsets do not add up:
  // from x 50, offsets 6 and -6 lead to 56 and 44. The lock should be at rest when this is called,
  // and a last offset of 0 brings it back.
  for (const [offset, ms] of steps) timeline.to(lock, { x: lock.x + offset }, { ms });
  return timeline.play({ done });
}
