import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import type { Marked } from '../../widgets/controls/rows';
import { AgeArmsItemOther } from '../otherPlayer/AgeArmsItemOther';

/** One of the player's devil arms in their row. The chosen ones have no dot. */
export class AgeArmsItem extends AgeArmsItemOther {
  declare dataSource: Marked<AgeArmsItemOther['dataSource']>;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [this.width - 34, 4] }]);
  }

  override dataChanged(): void {
    super.dataChanged();
    this.setupRedPoint(
      dot.rd_default1,
      !this.dataSource.isSelect && this.dataSource[dot.rd_default1] === true,
    );
  }
}
