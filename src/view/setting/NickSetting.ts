/*
 * Edits the player's name and sends it when confirmed. The name arrives through cp_getBaseInfo,
 * which fills the field unless the player has already typed in it. The answer to the command
 * closes the dialog, and it stays open if none came.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { localStore } from '../../core/base/localStore';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { LocalKeys } from '../../defs/consts/storage';
import { cmdID, prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import type { BaseInfo } from '../../model/user/profile';
import { NickSettingUI } from '../../ui/zel';
import { shownName } from './shownName';

/** Changes the player's name for a card. */
export class NickSetting extends NickSettingUI {
  static url = screens.NickSetting.url;

  /**
   * The name last received, as shown, without its server part. It tells typed text from filled-in
   * text, and a changed name from the same one.
   */
  private m_nickName = '';
  m_cardNum = 0;

  override onAwake(): void {
    this.watch('userEntity', prop_UserEntity);
    getEntityInfo('userEntity', 'cp_getBaseInfo');
    // The reminder above the field has done its work.
    localStore.set(LocalKeys.changeNameRd, true);
  }

  override onDestroy(): void {
    getEntityInfo('activityEntity', 'cp_main_topList');
    super.onDestroy();
  }

  set cp_getBaseInfo({ nickName, cardNum }: BaseInfo) {
    // The old name has to be read before the next line replaces it. At first both it and the field
    // are empty, so the name is filled in. If the player has typed "Bob" over "Ann", the two
    // differ and "Bob" stays.
    const { m_txt_Name: field, m_nickName: before } = this;
    this.m_nickName = field.prompt = shownName(nickName);
    // What the player has written stays.
    if (field.text === before) field.text = this.m_nickName;
    this.m_cardNum = cardNum;
  }

  onClickSure(): void {
    const name = this.m_txt_Name.text;
    // An empty or unchanged name sends nothing, and the dialog stays open.
    if (name && name !== this.m_nickName) exeCmd(cmdID.changeName, { name }, this);
  }
  /** Also after a refusal, which has been told. */
  on_cmd_user_changeName(answer: Answer): void {
    if (!isUnanswered(answer)) this.closeTapped();
  }
}
