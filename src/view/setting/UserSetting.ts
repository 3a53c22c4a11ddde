/*
 * Shows the player's name and head and lets him switch sound, music and picture quality.
 * cp_getBaseInfo fills the controls, and each change by the player is saved through saveCfg, which
 * reads the state from the check boxes themselves. Sound and music take effect at once, while
 * quality needs a restart and is confirmed first. The other buttons open dialogs or hand over to
 * the platform.
 */
import { sound } from '../../platform/sound/SoundPlayer';
import { Game } from '../../core/app/Game';
import { callHook, platform } from '../../core/bridge/platform';
import { quietly } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { Music } from '../../defs/consts/sounds';
import { msgType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { BaseInfo } from '../../model/user/profile';
import { UserSettingUI } from '../../ui/zel';
import { shownName } from './shownName';

/** The player's name and head, sound and music. */
export class UserSetting extends UserSettingUI {
  static url = screens.UserSetting.url;

  override onAwake(): void {
    this.follow('userEntity', prop_UserEntity, 'cp_getBaseInfo');
    callHook('fixed_bind', this);
    callHook('fixed_policy', this);
    // Has to follow the hooks, which are given this screen and may change its buttons. With the
    // binding button hidden, the policy button moves to the middle.
    if (!this.m_btn_Bound.visible) this.m_btn_Policy.centerX = 0;
  }

  set cp_getBaseInfo({ iconId, nickName, musicEnable, soundEnable, frameLevel }: BaseInfo) {
    this.iconId = iconId;
    this.nickName = nickName;
    // The boxes are only showing stored values here. Without quietly, filling them in could run
    // the onSelect handlers and save the settings again.
    quietly(() => {
      this.m_ckb_Music.selected = !!musicEnable;
      this.m_ckb_Sound.selected = !!soundEnable;
      this.m_ckb_Frame.selected = !!frameLevel;
    });
  }
  set iconId(id: number) {
    // An id of 0 or a missing one falls back to head 1.
    this.m_img_Head.skin = getResPath(ResType.rt_head, id || 1);
  }
  set nickName(name: string) {
    this.m_txt_Name.text = shownName(name);
  }

  /**
   * Saves all three settings together, whichever one changed, so each box must show its true state
   * when this runs.
   */
  private saveCfg(): void {
    Game.instance.saveConfig({
      soundEnable: this.m_ckb_Sound.selected,
      musicEnable: this.m_ckb_Music.selected,
      frameLevel: this.m_ckb_Frame.selected,
    });
    // Effects are silenced by volume. Music is started and stopped in onSelectMusic instead.
    sound.effectVolume = this.m_ckb_Sound.selected ? 1 : 0;
  }

  onSelectSound(): void {
    this.saveCfg();
  }
  onSelectMusic(): void {
    this.saveCfg();
    // The screen on top decides the tune: the city's music for a city view, the fight's for
    // others.
    if (this.m_ckb_Music.selected) Game.instance.playMusic(Scene.topViewInfo.city ? Music.city : Music.fight);
    else Game.instance.stopMusic();
  }
  /** The game starts anew with the other quality, so it asks first. */
  onSelectFrame(): void {
    const box = this.m_ckb_Frame;
    const wanted = box.selected;
    // The box goes back to the old value until the player agrees. Otherwise a refusal would leave
    // it wrong, and the next saveCfg would store a quality he did not confirm.
    quietly(() => (box.selected = !wanted));
    const restart = (answer: string): void => {
      if (answer !== 'yes') return;
      // The order matters: saveCfg reads the box, so the wanted value goes in first, and the
      // reload comes after saving.
      quietly(() => (box.selected = wanted));
      this.saveCfg();
      platform.reload();
    };
    Game.instance.msgBox({ type: msgType.confirm, text: getLang(Lang.qualityRestarts), cb: restart });
  }

  onClickIcon(): void {
    Scene.loadDialog(screens.AvatarSetting.url);
  }
  onClickName(): void {
    Scene.loadDialog(screens.NickSetting.url);
  }
  onClickPolicy(): void {
    Scene.loadDialog(screens.UserPolicy.url);
  }
  onClickBound(): void {
    platform.binding();
  }
}
