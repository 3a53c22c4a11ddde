/*
 * Builds the rich text of one piece: a title, then a line for each property of its template. The
 * template gives the base values; what the piece has beyond them is added by property id, except
 * for percentages, which show the base alone.
 */
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { t_itemEquip_propertys } from '../../defs/tables/columns';
import { isPercentProp } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { itemName } from './cellText';
import { getPropHtmlString } from './properties';

/**
 * Numbers in the table of colours. The title looks its two up here, while getPropHtmlString passes
 * the others on to span.
 */
const Ink = { name: 9, score: 103, value: 355, property: 301, percentage: 204 };

export interface ScoredPiece {
  itemCfg: Row<'t_item'>;
  equipCfg: Row<'t_itemEquip'> | null;
  /** At 1 what the piece has beyond its template. */
  equipData: readonly [itemId: number, extra?: Pairs | null, ...unknown[]];
  evaluate: number;
}

/** A piece that the player owns, for rich text: its name, its score, and a line for each property. */
export function pieceText(
  { itemCfg, equipCfg, equipData, evaluate }: ScoredPiece,
  scoreText = getLang(Lang.score, evaluate),
): string {
  // An extra is found by its property id, so one whose id the template lacks is not shown. Base
  // 100 with extra 20 reads 120.
  const extras = new Map((equipData[1] ?? []) as readonly [number, number][]);
  const title = getLang(Lang.pieceTitle, color[Ink.name], itemName(itemCfg), color[Ink.score], scoreText);
  const lines = (equipCfg?.[t_itemEquip_propertys] ?? []).map(([id, base]) =>
    isPercentProp(id)
      ? getPropHtmlString([[id, base]], false, Ink.percentage, Ink.value)
      : getPropHtmlString([[id, base + (extras.get(id) ?? 0)]], false, Ink.property, Ink.value),
  );
  // Without an equipCfg there are no lines, and the title stands alone.
  return title + lines.join('');
}
