/*
 * Draws one gold trial in the list, rebuilt in full by dataChanged. An open trial shows its name
 * and progress, a closed one a lock and what it takes to open it, and the selected flag swaps the
 * backgrounds and holds back the dot.
 */
import { color } from '../../../defs/consts/colors';
import { openRequireTypeKey } from '../../../defs/enums/player';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { getLang } from '../../../defs/util/lang';
import type { GoldRow } from '../../../model/copy/goldTrials';
import { CopyGoldItemUI } from '../../../ui/zel';
import type { Marked } from '../../../widgets/controls/rows';
import { bossHead, copyName } from '../rowMarks';

const COLOURS = { done: 202, open: 101 } as const;

export class CopyGoldItem extends CopyGoldItemUI {
  /**
   * The selected flag may be absent, which counts as not selected.
   */
  declare dataSource: Marked<GoldRow> & { selected?: boolean };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [150, 5] }]);
  }

  dataChanged(): void {
    const copy = this.dataSource;
    const {
      openData: { isOpen, openType, need, tips },
      progress,
      waves,
      selected = false,
    } = copy;
    const isDone = progress >= waves;
    this.m_img_Icon.skin = bossHead(copy);
    // A closed trial shows its condition in place of its name. A magic level has a text of its
    // own; for other conditions the tips are used, with a line break put in after the first
    // full-width colon.
    if (isOpen) this.m_txt_Name.text = copyName(copy);
    else
      this.m_txt_Name.text =
        openType === openRequireTypeKey.magicLvl
          ? getLang(Lang.copyNeedsMagic, need)
          : tips.replace('：', '：\n');
    this.m_img_Lock.visible = this.m_grp_Info.gray = !isOpen;
    this.m_img_Bg.visible = !selected;
    this.m_img_Select.visible = selected;
    this.m_txt_Progress.visible = isOpen;
    // With 10 waves, progress 10 reads as passed, 4 names the 4 waves held, and 0 says that it was
    // never tried.
    this.m_txt_Progress.text = isDone
      ? getLang(Lang.passed)
      : progress > 0
        ? getLang(Lang.wavesHeld, progress)
        : getLang(Lang.neverTried);
    this.m_txt_Progress.color = color[isDone ? COLOURS.done : COLOURS.open];
    // The selected row shows no dot, even when its flag is set.
    this.setupRedPoint(dot.rd_default1, !selected && copy[dot.rd_default1] === true);
  }
}
