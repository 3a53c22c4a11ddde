import { ResFolder, ResType } from '../../../defs/consts/resources';
import { screens } from '../../../defs/screens/screens';
import { getResPath } from '../../../defs/util/resPath';
import type { ItemData } from '../../../rules/item/ItemData';
import { CopyGoldWinUI } from '../../../ui/zel';
import { pressLater } from '../../../widgets/controls/pressLater';
import { restFromTaps } from '../../../widgets/controls/restFromTaps';
import { showCells } from '../../../widgets/controls/rewardCells';

interface Outcome {
  /** Seconds until the button presses itself. */
  time: number;
  lootInfo: { baseLoot: ItemData[]; extraLoot: ItemData[] } | undefined;
  waveInfo: { totalWave: number; passWave: number };
  /** What follows when the player leaves. */
  fn?: () => void;
}

/** The end of a gold trial: the waves survived, and what they have brought. */
export class CopyGoldWin extends CopyGoldWinUI {
  static url = screens.CopyGoldWin.url;

  private goOn: (() => void) | undefined;

  override onOpened({ time, lootInfo, waveInfo: { passWave, totalWave }, fn }: Outcome): void {
    this.goOn = fn;
    restFromTaps(this);
    const hasHeldOut = passWave === totalWave;
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      hasHeldOut ? 'battle_win_bg3' : 'battle_end_bg',
      ResFolder.ui_bg,
    );
    this.m_txt_Progress.text = `${passWave}/${totalWave}`;
    this.m_img_AllPass.visible = hasHeldOut;
    this.showLoot(lootInfo?.baseLoot ?? [], lootInfo?.extraLoot ?? []);
    pressLater(this.m_btn_OK, time, () => this.onClickBtnOK());
  }

  private showLoot(sure: ItemData[], extra: ItemData[]): void {
    const { m_txt_Get: caption, m_box_Get: cells, m_txt_PGet: extraCaption, m_box_PGet: extraCells } = this;
    showCells(cells, sure);
    showCells(extraCells, extra);
    caption.visible = sure.length > 0;
    extraCaption.visible = extra.length > 0;
    if (extra.length > 0) return;
    // What came alone stands in the middle of the room for both.
    const lower = (extraCaption.y - caption.y) / 2;
    caption.y += lower;
    cells.y += lower;
  }

  onClickBtnOK(): void {
    this.close();
  }

  /** However it is closed, the player does not stay on the empty map. */
  override onDestroy(): void {
    super.onDestroy();
    this.goOn?.();
  }
}
