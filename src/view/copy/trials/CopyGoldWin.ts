import { ResFolder, ResType } from '../../../defs/consts/resources';
import { screens } from '../../../defs/screens/screens';
import { getResPath } from '../../../defs/util/resPath';
import type { ItemData } from '../../../rules/item/ItemData';
import { CopyGoldWinUI } from '../../../ui/zel';
import { pressLater } from '../../../widgets/controls/pressLater';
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
    const hasHeldOut = passWave === totalWave;
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      hasHeldOut ? 'battle_win_bg3' : 'battle_end_bg',
      ResFolder.ui_bg,
    );
    this.m_txt_Progress.text = `${passWave}/${totalWave}`;
    this.m_img_AllPass.visible = hasHeldOut;
    showCells(this.m_box_Get, lootInfo?.baseLoot ?? []);
    showCells(this.m_box_PGet, lootInfo?.extraLoot ?? []);
    pressLater(this.m_btn_OK, time, () => this.onClickBtnOK());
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
