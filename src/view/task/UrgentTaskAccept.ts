/*
 * Shows the story of one entrust and either offers it for acceptance or, in any other state, a
 * different line and a close button. Opening requests the story from the taskEntity, and it
 * arrives in the cp_urgentAccept setter, which keeps the id that the accept command sends later. A
 * successful answer closes this view and opens the task list with its entrance animation.
 */
import { Game } from '../../core/app/Game';
import type { Answer } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { Sound } from '../../defs/consts/sounds';
import * as Lang from '../../defs/lang';
import { cmdID, prop_TaskEntity } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { EntrustState, type UrgentStory } from '../../model/task/entrusts';
import { UrgentTaskAcceptUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';

const OFFER = { text: Lang.urgentOffer, fontSize: 20 };
const WAITS = { text: Lang.urgentWaits, fontSize: 24 };

/** The story of an entrust, and the button that accepts it. */
export class UrgentTaskAccept extends UrgentTaskAcceptUI {
  static url = screens.UrgentTaskAccept.url;
  static info = screens.UrgentTaskAccept.info;

  private m_entrustId = 0;

  override onAwake(): void {
    hangDots(this, { rd_urgentApprove: this.m_btn_Accept });
    this.watch('taskEntity', prop_TaskEntity);
  }

  override onOpened(params?: { entrustId?: number }): void {
    getEntityInfo('taskEntity', 'cp_urgentAccept', { entrustId: params?.entrustId });
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_urgentAccept({ entrustId, title, artical, state }: UrgentStory) {
    const isOffered = state === EntrustState.offered;
    // Text and font size belong together: the offer is set at 20 and the other line at 24, so they
    // are switched as one.
    const { text, fontSize } = isOffered ? OFFER : WAITS;
    // Taken from the data and not from the opening params, where the id may be absent. Accepting
    // needs this value.
    this.m_entrustId = entrustId;
    this.m_txt_Name.text = title;
    this.m_txt_Artical.text = artical;
    this.m_txt_Word.text = getLang(text);
    this.m_txt_Word.fontSize = fontSize;
    this.m_btn_Accept.visible = this.m_img_Accept.visible = isOffered;
    this.m_btn_Close.visible = !isOffered;
    // The first one is told by the tutorial.
    if (isOffered && entrustId > 0) Game.instance.playSound(Sound.sound_33);
    getEntityPoint(['rd_urgentApprove']);
  }

  onClickAccept(): void {
    exeCmd(cmdID.approveUrgentEntrust, { id: this.m_entrustId }, this);
  }
  /**
   * Any non-zero errorId leaves the view as it is, so the button can be tapped again.
   */
  on_cmd_task_approveUrgentEntrust({ errorId }: Answer): void {
    if (errorId) return;
    const { url, info } = screens.UrgentTaskList;
    Scene.closeView(this.url);
    Scene.loadView(url, info, { doEnterAni: true });
    Game.instance.playSound(Sound.start);
  }

  onClickClose(): void {
    Scene.closeView(this.url);
  }
}
