import type { StageNode } from '../../platform/node/StageNode';
import { ResType } from '../../defs/consts/resources';
import type { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { hideBuff } from '../../defs/util/display';
import { getResPath } from '../../defs/util/resPath';
import { showBuff } from '../../widgets/text/pictures';

/** What the entrance adds to the records of its rows. */
export interface RowMarks {
  red?: boolean | undefined;
  [dot.rd_default1]?: boolean;
  [dot.rd_default2]?: boolean;
  /** More loot today. */
  buff?: { copyRate: number };
}

/** Dots hang on the corner of a row, or of a button. */
export const CARD_DOT = [546, 6] as const;
export const BUTTON_DOT = [115, -5] as const;

const BADGE = [140, 8] as const;

export function showRate(cell: StageNode, { buff }: RowMarks): void {
  hideBuff(cell as { buffs?: Record<string, StageNode> });
  if (buff) showBuff(buff, BADGE, cell);
}

/** The card of a kind of copies. */
export const cardOf = (type: number): string => getResPath(ResType.rt_copyItemBg, type);
