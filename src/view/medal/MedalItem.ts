/*
 * Draws one row of the player's titles, with buttons to activate or strengthen it and a dot on
 * each. A title with an end time shows a countdown in the field that otherwise holds the score.
 * When the countdown ends, the row hides it and asks for the list again.
 */
import { newDate } from '../../core/base/serverClock';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/medalEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { Medal } from '../../model/medal/titles';
import { ItemData } from '../../rules/item/ItemData';
import { SECOND } from '../../rules/time/serverDays';
import { MedalItemUI } from '../../ui/zel';
import type { DotPair } from '../../widgets/controls/rows';
import { countDown, stopCountDown } from '../../widgets/text/countDown';

const DOT = [105, -5] as const;

/** A title in the player's list. */
export class MedalItem extends MedalItemUI {
  declare dataSource: Medal & DotPair;

  override onAwake(): void {
    this.setupRedMap([
      { key: dot.rd_default1, pos: DOT, parent: this.m_btn_Active },
      { key: dot.rd_default2, pos: DOT, parent: this.m_btn_Strength },
    ]);
  }

  dataChanged(): void {
    const { medalId, medalLv, medalCombat, medalScore, isActive, isMax, itemCfg, medalExtra } =
      this.dataSource;
    // Must come first: a row that is drawn again for another title would otherwise keep the old
    // countdown writing over its score.
    stopCountDown(this.m_txt_MedalScore);
    this.m_btn_Active.visible = !isActive;
    this.m_btn_Strength.visible = this.m_img_Strength.visible = isActive;
    this.m_btn_Strength.label = getLang(isMax ? Lang.titleAtTop : Lang.strengthenTitle);
    this.m_txt_MedalCombat.text = getLang(Lang.combat, medalCombat);
    this.m_txt_MedalScore.text = getLang(Lang.score, medalScore);
    // The end of a countdown hides this field, so each draw has to show it again.
    this.m_txt_MedalScore.visible = true;
    // The entry at 1 is the end time; a missing one or 0 means that the title has none.
    this.m_txt_TimeLeft.visible = Boolean(medalExtra?.[1]);
    // The field stands right after the label, at 160 for a label at 100 that is 60 wide. Without
    // an end time it takes the label's place.
    this.m_txt_MedalScore.x = this.m_txt_TimeLeft.x + (medalExtra?.[1] ? this.m_txt_TimeLeft.width : 0);
    this.m_txt_Str.text = getLang(Lang.titleLevel, medalLv);
    this.m_item_Medal.dataChanged(null, new ItemData(itemCfg));
    this.m_img_Medal.skin = getResPath(ResType.rt_medal, medalId);
    // Comes after the score has been written, because the countdown uses the same field.
    if (medalExtra?.[1]) this.countDownTo(medalExtra[1]);
    for (const key of [dot.rd_default1, dot.rd_default2])
      this.setupRedPoint(key, this.dataSource[key] ?? false);
  }

  /** Counts whole seconds: a rest that was rounded to none would ask for a list that still holds the title. */
  private countDownTo(end: number): void {
    const now = newDate().getTime();
    // With 2,300 ms left the end moves to 3,000 ms from now, so the list is asked for just after
    // the title has run out, not before.
    countDown(this.m_txt_MedalScore, now + Math.ceil((end - now) / SECOND) * SECOND, undefined, () => {
      this.m_txt_MedalScore.visible = this.m_txt_TimeLeft.visible = false;
      getEntityInfo('medalEntity', 'cp_medalTitle');
    });
  }

  onClickActive(): void {
    // The command calls the title's id warPrintedId.
    exeCmd(cmdID.activeMedal, { warPrintedId: this.dataSource.medalId });
  }
  onClickStrength(): void {
    Scene.loadView(screens.MedalStrength.url, screens.MedalStrength.info, {
      medalId: this.dataSource.medalId,
    });
  }
}
