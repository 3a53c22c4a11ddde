/*
 * Draws one row of the experience trials and handles the taps on it. dataChanged rebuilds the
 * whole row from dataSource: an open trial shows its entries and any stars, a closed one is grey
 * and shows its condition and the rune button. Taps open the loot dialog, lead to the runes or buy
 * further entries, and those about a trial read the copyId from the current dataSource.
 */
import { Game } from '../../../core/app/Game';
import { exeCmd } from '../../../core/model/commands';
import { Scene } from '../../../core/screen/Scene';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { GameEvent } from '../../../defs/enums/app';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/copyEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { LinkMainId } from '../../../defs/screens/links';
import { screens } from '../../../defs/screens/screens';
import { t_monster_userExp } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { ExpCopy } from '../../../model/copy/expTrials';
import type { Picture } from '../../../platform/controls/Picture';
import { CopyExpItemUI } from '../../../ui/zel';
import { ALL_STARS, bossHead, copyName, type RowMarks, shownEntries } from '../rowMarks';

export class CopyExpItem extends CopyExpItemUI {
  /**
   * The trial's own data joined with the dot flags of its row, so one object is enough to draw
   * everything.
   */
  declare dataSource: ExpCopy & RowMarks;

  override onAwake(): void {
    // Two dots: the first hangs on the rune button, the second has no parent given and is placed
    // by its position alone.
    this.setupRedMap([
      { key: dot.rd_default1, pos: [95, -5], parent: this.m_btn_UpRune },
      { key: dot.rd_default2, pos: [510, 0] },
    ]);
  }

  dataChanged(): void {
    const copy = this.dataSource;
    const {
      openData: { isOpen, tips },
      starNum,
      leftNum,
    } = copy;
    this.m_img_Icon.skin = bossHead(copy);
    this.m_txt_Name.text = copyName(copy);
    this.m_txt_Exp.text = copy.monsterCfg[t_monster_userExp] ?? 0;
    // Stars light up from the first place on: with starNum 2, places 0 and 1 are lit and the rest
    // are dark. Each star is set either way, so a reused row keeps nothing from its former trial.
    for (const [place, star] of (this.m_grp_Star.children as Picture[]).entries()) {
      star.skin = getResPath(
        ResType.rt_commRes,
        place < starNum ? 'star_light' : 'star_dark',
        ResFolder.comm2,
      );
    }
    this.m_txt_Num.text = getLang(Lang.copyTriesLeft, shownEntries(leftNum));
    this.m_txt_Open.text = isOpen ? '' : tips;
    // One value for all three: a closed trial is grey and shows both the rune button and its
    // condition, an open one has none of these.
    this.m_grp_Info.gray = this.m_btn_UpRune.visible = this.m_txt_Open.visible = !isOpen;
    // Without a single star the group is hidden, so a row of dark stars is not shown.
    this.m_grp_Star.visible = isOpen && starNum > 0;
    // The background takes taps on open trials alone, which keeps onClickBg from opening the loot
    // of a closed one.
    this.m_grp_Num.visible = this.m_img_Bg.mouseEnabled = isOpen;
    this.m_btn_Add.visible = leftNum <= 0;
    this.m_btn_Open.label = getLang(starNum < ALL_STARS ? Lang.challenge : Lang.sweep);
    // A flag that is missing counts as false, so a dot from earlier data is cleared.
    for (const key of [dot.rd_default1, dot.rd_default2] as const)
      this.setupRedPoint(key, copy[key] ?? false);
  }

  onClickBg(): void {
    Scene.loadDialog(screens.CopyLoot.url, false, { copyId: this.dataSource.copyId });
  }
  onClickUpRune(): void {
    Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.RoleRune);
  }
  onClickAddCount(): void {
    exeCmd(cmdID.buyCopyCount, { copyId: this.dataSource.copyId });
  }
}
