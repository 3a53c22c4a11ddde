/*
 * Shows the month's sign-in days as a list and the 28th day's gift large beside it. onAwake
 * watches the entities first and then requests the list; the days arrive in cp_signList, which
 * fills the page and asks for the red dots, and these come back through rd_signInList.
 */
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { getServerTime } from '../../core/base/serverClock';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { cmdID, prop_SignEntity } from '../../defs/models/signEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_id } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { SignDay } from '../../model/sign/SignEntity';
import { ItemData } from '../../rules/item/ItemData';
import { SignInUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { ItemDetail } from '../../widgets/item/ItemDetail';

/** The gift of the 28th day is shown large, some before a picture of their own. */
const GREAT_GIFT = 27;
/** It stands there itself, without a cell. */
const ROYAL_CHEST = 218_000;
/**
 * Keyed by the item id of the great gift; an id not found here gets the plain sign_bg.
 */
const GROUNDS: Readonly<Record<number, string | undefined>> = {
  1_000_001: 'sign_bg1',
  1_000_107: 'sign_bg2',
  1_000_205: 'sign_bg3',
};

/** The days of the month with their gifts. */
export class SignIn extends SignInUI {
  static url = screens.SignIn.url;
  static info = screens.SignIn.info;

  override onAwake(): void {
    this.watch('signEntity', prop_SignEntity);
    this.watch('pointEntity', prop_PointEntity);
    this.onRefresh();
  }
  override onRefresh(): void {
    exeCmd(cmdID.list);
  }

  set cp_signList(days: SignDay[]) {
    // getMonth counts from 0, so January needs the 1 added to show as 1.
    this.m_txt_Month.text = getServerTime().getMonth() + 1;
    this.m_list_Reward.array = days;
    // Index 27 is the 28th entry. A shorter or empty list gives undefined, and the large gift then
    // stays as it was.
    const gift = days.at(GREAT_GIFT)?.itemCfg;
    if (gift) {
      const isChest = gift[t_item_id] === ROYAL_CHEST;
      this.m_img_Chest.visible = isChest;
      // Unseen, it still takes the taps.
      this.m_item_Gift.alpha = isChest ? 0 : 1;
      this.m_item_Gift.dataChanged(null, new ItemData(gift));
      this.m_img_signBg.skin = getResPath(ResType.rt_activityBg, GROUNDS[gift[t_item_id]] ?? 'sign_bg');
    }
    // Asked for after the rows are set, since the dots are marked on the rows of this list.
    getEntityPoint(['rd_signInList']);
  }

  set rd_signInList(dots: boolean[]) {
    markRows(this.m_list_Reward, dots);
  }

  onClickGift(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }
}
