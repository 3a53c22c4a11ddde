import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/taskEntity';
import { screens } from '../../defs/screens/screens';
import { UrgentTaskSuccUI } from '../../ui/zel';
import { bannerOf } from './banner';

/** All tasks of an entrust are done: here is its own reward. */
export class UrgentTaskSucc extends UrgentTaskSuccUI {
  static url = screens.UrgentTaskSucc.url;

  private m_entrustId = 0;

  override onOpened({ id }: { id: number }): void {
    this.m_entrustId = id;
    this.m_img_Banner.skin = bannerOf(id);
    this.m_ani_Complate.play(0, false);
  }

  onClickOK(): void {
    this.close();
    exeCmd(cmdID.getUrgentEntrustReward, { id: this.m_entrustId });
  }
}
