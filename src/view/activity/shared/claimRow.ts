import { exeCmd } from '../../../core/model/commands';
import type { View } from '../../../core/screen/View';
import { cmdID } from '../../../defs/models/activityEntity';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Goods, Targets } from '../../../rules/activity/forms';
import { stringFormat } from '../../../rules/text/parameters';
import type { ClassOf } from './ClassOf';
import { itemCells } from './items';
import { hangRowDots, showRowDot, type Dotted } from './rows';

/** A reward that is claimed once, when something has been reached. */
export interface ClaimRow extends Dotted {
  activityId: number;
  index: number | string;
  title: string;
  /** Such as "2/3". */
  progress?: string;
  items: Goods;
  isReached: boolean;
  hasGet: boolean;
}

/** The controls of such a row; not every layout has all of them. */
export interface RowParts {
  title: Label;
  progress?: Label;
  rewards?: List;
  get: Button;
  /** Leads to where the row can be reached. */
  go?: Button;
  done: Picture;
}

/** The rows of thresholds in their own order. */
export const targetRows = (
  activityId: number,
  { paras, itemsArr, title }: Targets,
  reached = 0,
  claimed?: readonly number[] | null,
): ClaimRow[] =>
  itemsArr.map((items, index) => ({
    activityId,
    index,
    title: stringFormat(title, [paras[index]]),
    progress: `${reached}/${paras[index]}`,
    items,
    isReached: reached >= paras[index],
    hasGet: claimed?.includes(index) ?? false,
  }));

/** The cell of a `ClaimRow` on any layout. */
export function claimRow<B extends ClassOf<View>>(Base: B, partsOf: (cell: InstanceType<B>) => RowParts) {
  abstract class ClaimCell extends Base {
    declare dataSource: ClaimRow;
    readonly parts = partsOf(this as InstanceType<B>);

    override onAwake(): void {
      hangRowDots(this, this.parts.get);
    }

    dataChanged(): void {
      const { title, progress, rewards, get, go, done } = this.parts;
      const row = this.dataSource;
      title.text = row.title;
      if (progress) progress.text = row.progress ?? '';
      if (rewards) rewards.array = itemCells(row.items);
      get.visible = row.isReached && !row.hasGet;
      if (go) go.visible = !row.isReached && !row.hasGet;
      done.visible = row.hasGet;
      showRowDot(this);
    }

    claim(): void {
      exeCmd(cmdID.receive, { id: this.dataSource.activityId, index: this.dataSource.index });
    }
  }
  return ClaimCell;
}
