/*
 * Offers the reward for starting from the home screen, or the way to put the game there. The
 * platform's fromHomeScreen decides which of the two buttons shows, and cp_addToHome brings the
 * rewards to display. Claiming waits for an answer before the dialog closes, while the other
 * button closes it at once.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { callHook, platform } from '../../core/bridge/platform';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { AddToHomeUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';

/** The daily reward for starting the game from the home screen. */
export class AddToHome extends AddToHomeUI {
  static url = screens.AddToHome.url;

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_addToHome');
  }

  set cp_addToHome({ rewards }: Value<'userEntity', 'cp_addToHome'>) {
    // The two checks are separate, not opposites: a value other than YES or NO hides both buttons.
    this.m_btn_Cliam.visible = platform.fromHomeScreen === 'YES';
    this.m_btn_Go.visible = platform.fromHomeScreen === 'NO';
    // A number is written on the item only above 1, so 5 shows as 5 and a single item has no
    // number.
    const items = rewards.map(({ itemCfg, itemNum }) =>
      countedItem(new ItemData(itemCfg), Number(itemNum) > 1 ? itemNum : ''),
    );
    showItems(this.m_grp_Reward, items);
  }

  onClickCliam(): void {
    exeCmd(cmdID.getAddToHomeReward, undefined, this);
  }

  on_cmd_user_getAddToHomeReward(answer: Answer): void {
    // Without an answer the dialog stays open, so the reward can be claimed again.
    if (!isUnanswered(answer)) this.close();
  }

  onClickGo(): void {
    callHook('fixed_SaveGame');
    this.close();
  }
}
