/*
 * Shows one buff as an icon with a countdown and destroys itself when the time is up.
 * `dataChanged` fills the item and starts the countdown; `onDestroy` stops it, however the item
 * comes to its end.
 */
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { otherBuffIdKey } from '../../defs/enums/player';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { BuffItemUI } from '../../ui/zel';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { getTimeStr2 } from '../../rules/time/timeTexts';

export interface BuffRecord {
  buffId: number;
  resName: string;
  /** Its value, and when it ends on the server's clock. */
  cfg: readonly [value: unknown, end: number];
}

/** Something that lasts for a time, and then leaves. */
export class BuffItem extends BuffItemUI {
  private buffId = 0;

  dataChanged({ buffId, resName, cfg }: BuffRecord): void {
    this.buffId = buffId;
    this.m_img_Buff.skin = getResPath(ResType.rt_commRes, resName, ResFolder.comm1);
    countDown(this.m_txt_Time, cfg[1], getTimeStr2, () => this.destroy());
  }

  clearTm(): void {
    // If the item goes early, a countdown left running would still work on the label of a
    // destroyed item.
    stopCountDown(this.m_txt_Time);
  }
  override onDestroy(): void {
    this.clearTm();
  }

  onClickBuff(): void {
    // Only the week and month buffs have a screen; for another id the lookup gives undefined and
    // the tap does nothing.
    const card = { [otherBuffIdKey.week]: screens.WeekCard, [otherBuffIdKey.month]: screens.MonthCard }[
      this.buffId
    ];
    if (card) Scene.loadView(card.url, card.info);
  }
}
