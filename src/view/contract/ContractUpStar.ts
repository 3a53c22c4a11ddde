/*
 * Shows what the next star of a contract would bring and cost, and asks the server for it. The
 * model's value fills the dialog and is kept, since the command needs its part. A successful
 * answer plays an animation and closes the dialog; after an error it stays open. A contract at its
 * last star gets a view of its own, without a comparison or a price.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Answer } from '../../core/model/answers';
import { exeCmd, isUnderWay } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { t_itemAngelDemon_star } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { type ContractStar, Raise, starOf } from '../../model/contract/contracts';
import { ContractUpStarUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showItems } from '../../widgets/controls/itemStrip';
import { ItemIcon } from '../../widgets/item/ItemIcon';
import { needCell } from '../../widgets/item/needCell';
import { createHBox } from '../../widgets/text/labels';
import { showRows } from '../../widgets/text/textRows';
import { starBonuses } from './contractFacts';

/**
 * Each call makes a new ItemData, so the star text set on one cell does not show up on the other.
 */
function starCell(itemCfg: Row<'t_item'> | undefined, stars: number): ItemData {
  const cell = new ItemData(itemCfg);
  cell.m_des3 = getLang(Lang.stars, stars);
  return cell;
}

/** Gives the selected hero's contract another star. */
export class ContractUpStar extends ContractUpStarUI {
  static url = screens.ContractUpStar.url;

  private m_data: ContractStar | undefined;

  override onAwake(): void {
    this.m_grp_Cost.on('click', this, ({ target }: PointerNotice) => {
      // A click may land on something inside an icon, so the cell that contains the target is
      // looked up. A click between the icons finds none and does nothing.
      const cell = this.m_grp_Cost.children.find((one) => one.contains(target));
      if (cell instanceof ItemIcon) raiseGainWay(cell.dataSource!.itemId!);
    });
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_contractUpStar');
  }

  set cp_contractUpStar(step: ContractStar) {
    const { isMax, itemCfg, nextItemCfg, nextContractCfg, needItems = {} } = step;
    const stars = starOf(step);
    this.m_data = step;
    this.m_grp_Content.visible = !isMax;
    this.m_grp_Max.visible = isMax;
    // At the last star there is one cell to fill, and the method ends after it; otherwise the
    // current star goes here and the next one below.
    (isMax ? this.m_item_Max : this.m_item_Cur).dataChanged(null, starCell(itemCfg, stars));
    if (isMax) return;
    this.m_item_Next.dataChanged(null, starCell(nextItemCfg, nextContractCfg?.[t_itemAngelDemon_star] ?? 0));
    const row = (lang: number, text: string) =>
      createHBox([getLang(lang), text], [color[301], color[103]], 24);
    // The list starts with the first star at index 0, so the index of the present count gives the
    // star to come: with 2 stars, at(2) is the bonus of the third. Past the end of the list there
    // is none, and the limit stands alone.
    const bonus = starBonuses(step.starPropCfg).at(stars);
    const limit = row(Lang.levelLimit, getLang(Lang.grade, step.lvlLimit));
    showRows(this.m_grp_Info, 'paper', bonus ? [row(Lang.starProperties, bonus), limit] : [limit]);
    showItems(this.m_grp_Cost, Object.values(needItems).map(needCell));
  }

  /** A second tap would pay for a star that the player has not seen. */
  onClickUpStar(): void {
    if (!this.m_data || isUnderWay(cmdID.contractUpgrade)) return;
    const { part } = this.m_data;
    exeCmd(cmdID.contractUpgrade, { part, type: Raise.star }, this);
  }

  on_cmd_heroManager_contractUpgrade({ errorId }: Answer): void {
    if (errorId) return;
    showUpAni(1, [320, 840], 470);
    this.close();
  }
}
