/*
 * Shows the treasury of spirits and sends the draws of one or ten. Enabling or refreshing the view
 * asks for cp_spiritTreasure; the setter of that name fills the icons, the video group and the
 * prices, then asks for the red dots. Both buttons go through explore, and the answer to its
 * command opens the result dialog unless it carries an error.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { cmdID as equipCmd, prop_EquipEntity } from '../../defs/models/equipEntity';
import { screens } from '../../defs/screens/screens';
import { ItemData } from '../../rules/item/ItemData';
import { SpiritTreasureUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { ItemIcon } from '../../widgets/item/ItemIcon';
import { showPrices } from './showPrices';

/** The treasury from which spirits are drawn, with the best of what it holds. */
export class SpiritTreasure extends SpiritTreasureUI {
  static url = screens.SpiritTreasure.url;
  static info = screens.SpiritTreasure.info;

  override onAwake(): void {
    hangDots(this, { rd_spiritExplore1: this.m_btn_Explore1, rd_spiritExplore10: this.m_btn_Explore10 });
    this.watch('equipEntity', prop_EquipEntity);
  }

  override onEnable(): void {
    getEntityInfo('equipEntity', 'cp_spiritTreasure');
  }

  override onRefresh(): void {
    super.onRefresh();
    this.onEnable();
  }

  set cp_spiritTreasure(treasury: Value<'equipEntity', 'cp_spiritTreasure'>) {
    const cells = this.m_grp_Item.children.filter((child) => child instanceof ItemIcon);
    // Finds are matched to icons by position, counting just the ItemIcon children of the group.
    // Finds beyond the last icon are skipped, and icons beyond the last find keep what they showed
    // before.
    treasury.showArr.forEach(({ itemCfg, spiritCfg }, i) => {
      const find = new ItemData(itemCfg);
      find.setSpiritCfg(spiritCfg);
      cells[i]?.dataChanged(i, find);
    });
    this.m_grp_Video.visible = treasury.video > 0;
    showPrices(this, treasury);
    getEntityPoint(['rd_spiritExploreGroup1']);
  }

  onClickExplore1(): void {
    this.explore(1);
  }
  onClickExplore10(): void {
    this.explore(10);
  }

  private explore(count: number): void {
    exeCmd(equipCmd.spiritLottery, { count }, this);
  }

  on_cmd_equip_spiritLottery(answer: AnswerTo<'cmd_equip_spiritLottery'>): void {
    if (answer.errorId === undefined) Scene.loadDialog(screens.SpiritExploreResult.url);
  }
}
