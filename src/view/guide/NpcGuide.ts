/*
 * Shows one talk of a guide beside a picture, and closes on a tap or through its reading
 * countdown. Opening first asks the guide manager whether that talk is still current, then fills
 * in picture and words and may start the countdown; being disabled stops it.
 */
import { ReadingTime } from '../../platform/clock/ReadingTime';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { NpcGuideUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';
import { setText } from '../../widgets/text/controls';
import { GuideMgr, NPC_GROUP } from './GuideMgr';

/** Somebody talks to the player in the middle of a guide. */
export class NpcGuide extends NpcGuideUI {
  static url = screens.NpcGuide.url;

  override group = NPC_GROUP;

  private readonly m_reading = new ReadingTime(
    () => this.expire(),
    (seconds) => setText(this.m_btn_Sure, getLang(Lang.sureIn, seconds)),
  );

  override onEnable(): void {
    tellReady(this);
  }

  override onDisable(): void {
    this.m_reading.stop();
  }

  override onOpened({ openType, talk, delay }: { openType: number; talk: number; delay?: number }): void {
    if (!GuideMgr.instance?.says(talk)) {
      // It has come too late.
      this.close();
      return;
    }
    const picture = openType === 1 ? 'npc_ta1' : 'npc_ta2';
    this.m_img_Npc.skin = getResPath(ResType.rt_commRes, picture, ResFolder.comm2);
    this.m_txt_Talk.text = getLang(talk);
    // With no delay, or one of 0, nothing counts down, and the words stay until the button is
    // tapped or something else closes them.
    if (delay) this.m_reading.start(delay);
  }

  onClickSure(): void {
    this.close();
  }
}
