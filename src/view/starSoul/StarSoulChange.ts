/*
 * Shows the star soul in one slot of the tray and the souls that could take its place. onOpened
 * draws the held soul, or gives its room to the list, and then asks for the offers and their dots
 * by slot. Taking the soul off is done here, while putting one on is the work of the rows in
 * StarSoulChangeItem, which close this dialog by its group name.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { starSoulTypeLimit } from '../../defs/consts/slots';
import { starSoulType } from '../../defs/enums/labels/heroes';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeartStuntEntity } from '../../defs/models/heartStuntEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { c_starSoul_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { SoulOffer, TraySlot } from '../../model/starSign/tray';
import { StarSoulChangeUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { markRows } from '../../widgets/controls/rows';
import { styleText } from '../../widgets/text/styleText';
import { standInMiddle } from '../equip/standInMiddle';
import { soulCell, soulText } from './soulCell';

export const GROUP = 'StarSoulChange';

/** What a slot holds, and the souls of the bag that fit it. */
export class StarSoulChange extends StarSoulChangeUI {
  static url = screens.StarSoulChange.url;

  private m_index = 0;

  override onAwake(): void {
    // The rows close the dialog through this name, so it has to be the same constant they import.
    this.group = GROUP;
    styleText(24, this.m_div_Prop);
    this.watch('heartStuntEntity', prop_HeartStuntEntity);
    this.watch('pointEntity', prop_PointEntity);
  }

  override onOpened({ curInfo: { index: slotIndex, itemCfg, starSoulCfg } }: { curInfo: TraySlot }): void {
    const { m_grp_CurPro: worn, m_list_StarSoul: list } = this;
    this.m_index = slotIndex;
    // Each slot allows certain kinds of soul, and their names are joined with an ampersand.
    this.m_txt_Desc.text =
      getLang(Lang.soulsAllowed) + starSoulTypeLimit[slotIndex].map((kind) => starSoulType[kind]).join('&');
    worn.visible = !!itemCfg;
    if (itemCfg) {
      this.m_item_Icon.dataChanged(null, soulCell(itemCfg));
      this.m_div_Prop.innerHTML = soulText(itemCfg, starSoulCfg);
      standInMiddle(this.m_div_Prop, worn.height);
    } else {
      // An empty slot hides the upper group, so the list moves up into its place and grows by the
      // same distance, leaving its lower edge where it was. With the list at 300 and the group at
      // 100, it gains 200 in height. The height must come first, as it needs the old position.
      list.height += list.y - worn.y;
      list.y = worn.y;
    }
    getEntityInfo('heartStuntEntity', 'cp_starSoulChangeInfo', { slotIndex });
    // The id of the held soul goes along with the slot; for an empty slot it is undefined.
    getEntityPoint(['rd_starSoulChangeList'], [{ slotIndex, curId: starSoulCfg?.[c_starSoul_id] }]);
  }

  set cp_starSoulChangeInfo(offers: SoulOffer[]) {
    this.m_list_StarSoul.array = offers;
    noteWhenEmpty(this.m_list_StarSoul, offers.length === 0);
  }
  set rd_starSoulChangeList(dots: readonly boolean[]) {
    markRows(this.m_list_StarSoul, dots);
  }

  onClickUnload(): void {
    exeCmd(cmdID.takeOffStarSoul, { slotIndex: this.m_index }, this);
  }
  on_cmd_heartStunt_takeOffStarSoul(answer: Answer): void {
    // The dialog stays open while the command counts as unanswered.
    if (!isUnanswered(answer)) this.close();
  }
}
