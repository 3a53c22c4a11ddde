/*
 * Shows the item and the points from an opened door, and goes away by a tap or when its countdown
 * ends.
 */
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { RewardItem } from '../../../rules/item/rewards';
import { addSeconds, SECOND } from '../../../rules/time/serverDays';
import { MazeRewardUI } from '../../../ui/zel';
import { rewardCell } from '../../../widgets/controls/rewardCells';
import { countDown } from '../../../widgets/text/countDown';

const SHOWN = 10;

/** What was behind a door. */
export class MazeReward extends MazeRewardUI {
  static url = screens.MazeReward.url;

  override onOpened({ rewardData, score }: { rewardData: RewardItem; score: number }): void {
    // The points appear only when the cup's animation is complete, and the listener serves once.
    this.m_ani_Cup.once('complete', this, () => (this.m_txt_Score.text = score));
    this.m_ani_Cup.play(0, false);
    this.m_item_Award.dataChanged(0, rewardCell(rewardData));
    // The time left becomes seconds in the button's label: 7000 ms reads as (7).
    countDown(
      this.m_btn_OK,
      addSeconds(null, SHOWN),
      (ms) => `${getLang(Lang.sure)}(${ms / SECOND})`,
      () => this.expire(),
    );
  }

  onClickOK(): void {
    this.close();
  }
}
