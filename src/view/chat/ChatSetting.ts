/*
 * Keeps two check boxes in step with the player's chat settings. Values from the entity set the
 * boxes quietly, and a change by the player sends both boxes back in one command.
 */
import { exeCmd } from '../../core/model/commands';
import { quietly } from '../../core/screen/binding';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { ChatSettingUI } from '../../ui/zel';

/** Hides barrage messages, and buys the horns for one's own. */
export class ChatSetting extends ChatSettingUI {
  static url = screens.ChatSetting.url;

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_chatSetting');
  }

  set cp_chatSetting(settings: Readonly<Record<number, unknown>>) {
    // Without quietly, setting a box would count as a choice of the player and send the settings
    // straight back.
    quietly(() => {
      // Only the number 1 ticks a box; a setting that is missing leaves it empty.
      this.m_ckb_AutoBuy.selected = settings[extra.autoBuyLittleHorn] === 1;
      this.m_ckb_Barrage.selected = settings[extra.hideDanmu] === 1;
    });
  }

  /**
   * Both settings go out together, so either handler can call this without saying which box has
   * changed.
   */
  private save(): void {
    const setArgsObj = {
      isAutoBuyLaba: this.m_ckb_AutoBuy.selected ? 1 : 0,
      hideDanmu: this.m_ckb_Barrage.selected ? 1 : 0,
    };
    exeCmd(cmdID.updateSetting, { setArgsObj });
  }
  onSelectAutoBuy(): void {
    this.save();
  }
  onSelectBarrage(): void {
    this.save();
  }
}
