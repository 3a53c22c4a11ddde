/*
 * Presents the hero who can be called next and sends the call. The button stays disabled until
 * cp_unlockJob has brought the data, and the guide is told there, not on enabling, that the page
 * is ready, so it finds the button in its final state. The job is kept for onClickUnlock, which
 * sends it and goes back without waiting for an answer.
 */
import { dialogs } from '../../platform/screen/dialogs';
import { platform } from '../../core/bridge/platform';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { heroJobKey } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { UnlockJob as NextJob } from '../../model/hero/calling';
import { UnlockJobUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';

const MAGE_CALLED = [9, 4] as const;
const JOB_NAMES: Readonly<Record<number, number>> = {
  [heroJobKey.zs]: Lang.swordsman,
  [heroJobKey.fs]: Lang.mage,
  [heroJobKey.ds]: Lang.archer,
  [heroJobKey.ys]: Lang.knight,
};

/** The next hero who can join, and what he waits for. */
export class UnlockJob extends UnlockJobUI {
  static url = screens.UnlockJob.url;
  static info = screens.UnlockJob.info;

  private m_job = 0;

  override onAwake(): void {
    this.m_btn_Unlock.disabled = true;
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_unlockJob');
  }

  set cp_unlockJob({ job, heroCfg, unlockInfo, canUnlock }: NextJob) {
    this.m_job = job;
    const jobName = JOB_NAMES[job];
    // A job without an entry in JOB_NAMES closes the page before anything is drawn or reported as
    // ready.
    if (!jobName) {
      Scene.backView();
      return;
    }
    // Without a row for the hero the picture stays as it was.
    if (heroCfg) this.m_img_Role.skin = getResPath(ResType.rt_avatar, heroCfg[t_hero_id]);
    this.m_txt_Info.text = unlockInfo;
    this.m_btn_Unlock.label = getLang(Lang.callJob, getLang(jobName));
    this.m_btn_Unlock.disabled = !canUnlock;
    this.m_ani_Unlock.visible = canUnlock;
    // The tutorial points at the button as it finds it.
    tellReady(this);
  }

  onClickUnlock(): void {
    // Two of the jobs are noted on the platform before the command: fs by a trace, ds by a report.
    if (this.m_job === heroJobKey.fs) platform.trace(...MAGE_CALLED);
    if (this.m_job === heroJobKey.ds) platform.report('unlock job');
    exeCmd(cmdID.callHero, { job: this.m_job });
    // The forge's tab lies below, and the tutorial goes on in the field.
    dialogs.coverFinger();
    Scene.backView();
  }
}
