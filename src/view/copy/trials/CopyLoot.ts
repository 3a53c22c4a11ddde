/*
 * Shows the details of one experience trial in a dialog and leads on to the fight, the sweep or
 * the purchase of entries. Opening it stores the copyId and names cp_expCopyLoot for it; the
 * setter of that name fills the labels and the loot and decides between fight and sweep. The
 * buttons then act on the stored copyId. The answer to a purchase refreshes the dialog.
 */
import { BattleMgr } from '../../../battle/BattleMgr';
import type { PlainRecord } from '../../../core/base/values';
import type { Answer } from '../../../core/model/answers';
import { exeCmd } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import { BattleType, PveBattleType } from '../../../defs/enums/battle';
import { cmdID, prop_CopyEntity } from '../../../defs/models/copyEntity';
import { screens } from '../../../defs/screens/screens';
import { t_monster_userExp } from '../../../defs/tables/columns';
import type { ExpCopy } from '../../../model/copy/expTrials';
import { lacking } from '../../../rules/item/costs';
import { itemColour, itemName } from '../../../rules/text/cellText';
import { CopyLootUI } from '../../../ui/zel';
import { rewardCell } from '../../../widgets/controls/rewardCells';
import { tellReady } from '../../../widgets/controls/tellReady';
import { ALL_STARS, shownEntries } from '../rowMarks';

const SHORT = 501;

/** One experience trial: what it costs and brings. With all its stars it is swept instead of fought. */
export class CopyLoot extends CopyLootUI {
  static url = screens.CopyLoot.url;

  /**
   * Set by onOpened before anything is asked for; each button sends this id.
   */
  private copyId = 0;

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened({ copyId }: { copyId: number }): void {
    this.copyId = copyId;
    this.follow('copyEntity', prop_CopyEntity, ['cp_expCopyLoot', { copyId }]);
  }

  set cp_expCopyLoot({ monsterCfg, leftNum, ticketInfo, lootList, starNum }: ExpCopy) {
    const [ticket] = Object.values(ticketInfo);
    this.m_txt_Exp.text = monsterCfg[t_monster_userExp] ?? 0;
    this.m_txt_LeftNum.text = shownEntries(leftNum);
    // Held before needed: 3 tickets with 1 needed reads 3/1 after the item's name.
    this.m_txt_Cost.text = `${itemName(ticket.itemCfg)} ${ticket.num}/${ticket.needNum}`;
    // The item's own colour gives way to a fixed one as soon as tickets are lacking.
    this.m_txt_Cost.color = lacking(ticket) > 0 ? color[SHORT] : itemColour(ticket.itemCfg);
    // The loot is listed without amounts, so null is passed for the number.
    this.m_list_Loot.array = lootList.map(({ id }) => rewardCell({ id, num: null }));
    // The two buttons exclude each other: one star short of ALL_STARS shows the fight, and
    // reaching it shows the sweep instead.
    this.m_btn_Fight.visible = this.m_img_Fight.visible = starNum < ALL_STARS;
    this.m_btn_Sweep.visible = starNum >= ALL_STARS;
  }

  onClickFight(): void {
    BattleMgr.startBattle(BattleType.pve, PveBattleType.state, { copyId: this.copyId });
  }
  onClickSweep(): void {
    Scene.loadDialog(screens.CopySweep.url, false, { copyId: this.copyId });
  }
  onClickAdd(): void {
    // Passes this along, so that on_cmd_copy_buyCopyCount gets the answer and can refresh the
    // entries on show.
    exeCmd(cmdID.buyCopyCount, { copyId: this.copyId }, this);
  }

  on_cmd_copy_buyCopyCount(_answer: Answer<PlainRecord>): void {
    this.onRefresh();
  }
}
