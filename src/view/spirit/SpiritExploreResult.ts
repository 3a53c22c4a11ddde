/*
 * Lays the finds of a spirit draw out in a grid, each under a cover, and uncovers them one after
 * the other on a timeline. Every new draw that arrives in cp_spiritLottery stops the old timeline,
 * clears the grid and builds both anew. The explore buttons only send the command, so the same
 * view can show draw after draw.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { Picture } from '../../platform/controls/Picture';
import { exeCmd } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { cmdID as equipCmd, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import type { SpiritLottery } from '../../model/equip/spirits';
import { SpiritExploreResultUI } from '../../ui/zel';
import { ItemIcon } from '../../widgets/item/ItemIcon';
import { pieceCell } from '../../widgets/item/pieceCell';
import { playEffect } from '../../widgets/anim/playEffect';
import { showPrices } from './showPrices';

const GRID = { columns: 5, width: 115, height: 150 };
const COVER = { picture: getResPath(ResType.rt_commRes, 'qu_mark1', ResFolder.comm2), size: 100 };
const STAR = { effect: 81, scale: 1.4 };
const PAUSE = 70;

/** What a draw has brought: the finds are uncovered one by one. */
export class SpiritExploreResult extends SpiritExploreResultUI {
  static url = screens.SpiritExploreResult.url;

  private m_uncovering: Timeline | undefined;

  override onAwake(): void {
    this.follow('equipEntity', prop_EquipEntity, 'cp_spiritLottery');
  }

  override onDestroy(): void {
    // A timeline still running would go on uncovering cells that no longer exist.
    this.m_uncovering?.stop();
    super.onDestroy();
  }

  set cp_spiritLottery(draw: SpiritLottery) {
    const { m_grp_Item: grid } = this;
    // Stopped before the children are destroyed, because its callback holds on to the old cells
    // and covers.
    this.m_uncovering?.stop();
    grid.destroyChildren();
    const uncovering = new Timeline();
    const finds = draw.reward.map(({ itemCfg, spiritCfg }, i) => {
      // Five to a row: find 7 stands in column 2 of row 1, at x 230 and y 150.
      const [x, y] = [(i % GRID.columns) * GRID.width, Math.floor(i / GRID.columns) * GRID.height];
      const cell = grid.add(Object.assign(new ItemIcon(), { x, y, alpha: 0 }));
      cell.dataChanged(i, spiritCfg ? pieceCell({ itemCfg: itemCfg!, spiritCfg }) : new ItemData(itemCfg));
      const cover = grid.add(Object.assign(new Picture(), { x, y, width: COVER.size, height: COVER.size }));
      cover.skin = COVER.picture;
      // One pause before each label: find 0 is uncovered at 70, find 9 at 700. The label is the
      // index as text, which the callback turns back into a number to look up its pair.
      uncovering.wait(PAUSE).label(String(i));
      return { cell, cover };
    });
    this.m_uncovering = uncovering.wait(PAUSE).play({
      passed: (place) => {
        const { cell, cover } = finds[Number(place)];
        cell.alpha = 1;
        cover.alpha = 0;
        // The effect is given stage coordinates, so the middle of the cell, 50 by 50, is converted
        // from the cell's own.
        const { x, y } = cell.toStage({ x: COVER.size / 2, y: COVER.size / 2 });
        playEffect(STAR.effect, [x, y], STAR.scale);
      },
    });
    showPrices(this, draw);
  }

  onClickExplore1(): void {
    exeCmd(equipCmd.spiritLottery, { count: 1 });
  }
  onClickExplore10(): void {
    exeCmd(equipCmd.spiritLottery, { count: 10 });
  }
}
