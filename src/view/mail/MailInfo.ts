/*
 * Shows one opened mail and lets the player take what is in it. Opening stores the id and asks for
 * the record, which comes back through cp_mailInfo, fills the screen and stays in m_data for the
 * claim. The followed bag room decides whether a claim is sent or refused. The claim's answer goes
 * to a receiver outside the class, because the view goes back as soon as the command is sent.
 */
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { prop_EquipEntity } from '../../defs/models/equipEntity';
import { cmdID, prop_MailEntity } from '../../defs/models/mailEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_color } from '../../defs/tables/columns';
import type { MailInfoRecord, MailReward } from '../../model/mail/letters';
import { MailInfoUI } from '../../ui/zel';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { hasRoomForMail } from './roomForMail';
import { showGains } from './showGains';

/**
 * A reward whose item row has no colour counts as 0.
 */
const colourOf = ({ itemCfg }: MailReward): number => itemCfg[t_item_color] ?? 0;

function cellOf({ itemCfg, equipCfg, equipSpiritCfg, num }: MailReward): ItemData {
  const cell = new ItemData(itemCfg);
  cell.setEquipCfg(equipCfg);
  cell.setSpiritCfg(equipSpiritCfg);
  return countedItem(cell, String(num ?? ''));
}

/** Hears the answer for a mail that is closed by then. */
const receiver = { on_cmd_mail_pickItems: showGains };

/** One mail with what is in it. */
export class MailInfo extends MailInfoUI {
  static url = screens.MailInfo.url;
  static info = screens.MailInfo.info;

  private id = 0;
  private m_data: MailInfoRecord | undefined;
  /**
   * Stays 0 until the followed value arrives, which counts as too little room.
   */
  private equipBagSurplusGrid = 0;

  override onAwake(): void {
    this.watch('mailEntity', prop_MailEntity);
    this.follow('equipEntity', prop_EquipEntity, 'cp_equipBagSurplusGrid');
  }

  override onOpened(id: number): void {
    // Stored before the request, because the setter drops a record with another id.
    this.id = id;
    getEntityInfo('mailEntity', 'cp_mailInfo', { id });
  }

  set cp_mailInfo(record: MailInfoRecord) {
    const { info, rewards } = record;
    // The mail that was emptied last is told too.
    if (info.m_id !== this.id) return;
    const isFull = rewards.length > 0 && !info.m_isGet;
    this.m_data = record;
    this.m_txt_Title.text = info.m_title;
    this.m_txt_Content.text = info.m_content;
    this.m_img_Get.visible = rewards.length > 0 && info.m_isGet;
    this.m_btn_Get.visible = isFull;
    this.m_btn_Sure.visible = !isFull;
    // The highest colour comes first; toSorted works on a copy, so the record keeps its own order.
    this.m_list_Reward.array = rewards.toSorted((a, b) => colourOf(b) - colourOf(a)).map(cellOf);
  }
  set cp_equipBagSurplusGrid(room: number) {
    this.equipBagSurplusGrid = room;
  }

  /** The mail closes at once; what it has brought shows above the list. */
  onClickGet(): void {
    // Until the record has arrived a click does nothing, and the room is not even checked.
    if (!this.m_data || !hasRoomForMail(this.equipBagSurplusGrid)) return;
    exeCmd(cmdID.pickItems, { id: this.m_data.info.m_id }, receiver);
    Scene.backView();
  }
  onClickSure(): void {
    Scene.backView();
  }
}
