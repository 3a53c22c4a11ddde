/*
 * Shows a device-specific hint for keeping the game within reach, and claims the reward for it. A
 * click opens a message box with the steps; its callback sends the collectGame command, and the
 * answer to that closes the dialog.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { deviceKind } from '../../platform/browser/deviceKind';
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { msgType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ShortcutUI } from '../../ui/zel';

const WORDS = {
  pc: { call: Lang.addToFavourites, steps: Lang.favouriteSteps },
  phone: { call: Lang.addToHomeScreen, steps: Lang.homeScreenSteps },
};

/** Tells how to keep the game at hand, and rewards that once. */
export class Shortcut extends ShortcutUI {
  static url = screens.Shortcut.url;

  /**
   * Every kind other than 'pc' gets the phone words.
   */
  private readonly words = deviceKind() === 'pc' ? WORDS.pc : WORDS.phone;

  override onAwake(): void {
    this.m_txt_Reward.text = getLang(this.words.call);
    // The picture goes by the exact device kind, so each kind deviceKind can return needs its own
    // shortcut image.
    this.m_img_Tips.skin = getResPath(ResType.rt_commRes, `shortcut_${deviceKind()}`, ResFolder.ui_channel);
  }

  onClickReward(): void {
    Game.instance.msgBox({
      type: msgType.alert,
      text: getLang(this.words.steps),
      align: 'left',
      cb: () => exeCmd(cmdID.collectGame, undefined, this),
      target: this,
    });
  }

  on_cmd_user_collectGame(answer: Answer): void {
    // An unanswered command leaves the dialog open, so the player can click again.
    if (!isUnanswered(answer)) this.close();
  }
}
