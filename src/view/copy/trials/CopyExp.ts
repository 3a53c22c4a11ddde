/*
 * Fills a screen with the experience trials, the ticket count and the player's gold and diamonds.
 * Each refresh asks for cp_expCopyList; its setter fills the list and then asks for
 * rd_copyExpList, whose setter marks the rows. The rows draw themselves from the data they are
 * given.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { spItemIdKey as item } from '../../../defs/enums/items';
import { prop_CopyEntity } from '../../../defs/models/copyEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { prop_UserEntity } from '../../../defs/models/userEntity';
import { screens } from '../../../defs/screens/screens';
import { player } from '../../../model/player';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';
import { CopyExpUI } from '../../../ui/zel';
import { markRows } from '../../../widgets/controls/rows';
import { welcomeBy } from '../../../widgets/controls/welcomeBy';
import type { RowMarks } from '../rowMarks';

/** The list of the experience trials. */
export class CopyExp extends CopyExpUI {
  static url = screens.CopyExp.url;
  static info = screens.CopyExp.info;

  override onAwake(): void {
    welcomeBy(this.m_list_Copy, this.m_img_Castle);
    this.watch('pointEntity', dot);
    this.watch('userEntity', prop_UserEntity);
    this.watch('copyEntity', prop_CopyEntity);
    // Both balances are read once here, so the labels are filled from the start and need not wait
    // for a change.
    this.gold = player().getItemNum(item.gold);
    this.diamond = player().getDiamond();
  }

  /** The runes may have risen on another screen. */
  override onEnable(): void {
    // Asks for the list again each time the screen is enabled, since onAwake does not request it.
    this.onRefresh();
  }

  override onRefresh(): void {
    getEntityInfo('copyEntity', 'cp_expCopyList');
  }

  set gold(gold: number) {
    this.m_txt_Gold.text = gold;
  }
  set diamond(diamond: number) {
    this.m_txt_Diamond.text = diamond;
  }

  set cp_expCopyList({ copyList, ticketNum }: Value<'copyEntity', 'cp_expCopyList'>) {
    this.m_txt_Ticket.text = ticketNum;
    this.m_list_Copy.array = copyList;
    // The dots are asked for after the array is set, because markRows works on the rows of this
    // list and needs them in place.
    getEntityPoint(['rd_copyExpList']);
  }

  set rd_copyExpList(dots: readonly RowMarks[]) {
    markRows(this.m_list_Copy, dots);
  }

  onClickAdd(): void {
    raiseGainWay(item.realmTessera);
  }
}
