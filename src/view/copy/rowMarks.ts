import { ResType } from '../../defs/consts/resources';
import type { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { t_copy_name, t_copy_name_para, t_monster_displayID } from '../../defs/tables/columns';
import { hideBuff } from '../../defs/util/display';
import { getResPath } from '../../defs/util/resPath';
import type { CopyCard } from '../../model/copy/copyCards';
import type { StageNode } from '../../platform/node/StageNode';
import { cellText } from '../../rules/text/cellText';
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

/** A copy with so many stars is swept instead of fought. */
export const ALL_STARS = 3;

/** Whoever has used the entries of a card that has ended has less than none left, and reads 0. */
export const shownEntries = (left: number): number => Math.max(0, left);

export function showRate(
  cell: StageNode,
  { buff }: RowMarks,
  place: readonly [number, number] = BADGE,
): void {
  hideBuff(cell as { buffs?: Record<string, StageNode> });
  if (buff) showBuff(buff, place, cell);
}

/** The card of a kind of copies. */
export const cardOf = (type: number): string => getResPath(ResType.rt_copyItemBg, type);

export const copyName = ({ copyCfg }: CopyCard): string =>
  cellText(copyCfg[t_copy_name], copyCfg[t_copy_name_para]);

export const bossHead = ({ monsterCfg }: CopyCard): string =>
  getResPath(ResType.rt_mhead, monsterCfg[t_monster_displayID] ?? 0);

/** What the activities tell of more loot today, by kind of copy. */
export interface DropBuff {
  copyRate?: Readonly<Record<number, number | undefined>>;
}
