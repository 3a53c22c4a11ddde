/*
 * Lets the player pick a head from a list and sends the choice when it is confirmed. The value
 * cp_headIcon fills the list and marks the current head, onSelectHead moves the mark locally, and
 * onClickSure sends the marked hero's id. The index and the array of heads must belong together,
 * as both the marking and the command look heads up by index.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { quietly } from '../../core/screen/binding';
import * as Lang from '../../defs/lang';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { HeadIcon, HeadList } from '../../model/user/profile';
import { AvatarSettingUI } from '../../ui/zel';

/** Chooses a new head among the player's heroes. */
export class AvatarSetting extends AvatarSettingUI {
  static url = screens.AvatarSetting.url;

  private m_index = 0;
  private heads: readonly HeadIcon[] = [];

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_headIcon');
  }

  /** Asking again would lose the choice. */
  override onRefresh(): void {}

  set cp_headIcon({ curId, iconArr }: HeadList) {
    this.heads = iconArr;
    this.m_list_Head.array = iconArr;
    const current = iconArr.findIndex(({ heroId }) => heroId === curId);
    // If the current head is not in the list, findIndex gives -1 and the earlier index stays.
    if (current >= 0) this.m_index = current;
    this.showChoice();
  }

  private showChoice(): void {
    quietly(() => (this.m_list_Head.selectedIndex = this.m_index));
  }

  onSelectHead(index: number): void {
    // A head that is not active cannot be chosen. m_index is still the old one here, so showChoice
    // puts the list back to it.
    if (!this.heads[index].isActive) {
      Game.instance.error(getLang(Lang.partnerNotOwned));
      this.showChoice();
      return;
    }
    // Going from 2 to 5 clears the flag on head 2, sets it on head 5 and redraws just these two.
    // Choosing the same head again leaves it selected, as both rounds meet the same place.
    const last = this.m_index;
    this.m_index = index;
    for (const place of [last, index]) {
      this.heads[place].isSelect = place === index;
      this.m_list_Head.setRecord(place, this.heads[place]);
    }
  }

  onClickSure(): void {
    // With an empty list there is no head at the index, and the id is then undefined.
    exeCmd(cmdID.setIcon, { id: this.heads[this.m_index]?.heroId }, this);
  }
  /** Also after a refusal, which has been told. */
  on_cmd_user_setIcon(answer: Answer): void {
    // Without an answer the dialog stays open with the choice intact.
    if (!isUnanswered(answer)) this.close();
  }
}
