/*
 * Lists the chapters of the guild dungeon and shows the details of the selected one, with the way
 * in and the reset. Enabling or refreshing the screen asks for the chapter list; its setter stores
 * the reset state, fills the list and chooses a row. Selecting a row stores the chapter that the
 * reset display and the enter button later read. The reset state belongs to the whole screen,
 * while whether it shows depends on the selected chapter being open.
 */
import { newDate } from '../../core/base/serverClock';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { guildPostKey } from '../../defs/enums/guild';
import * as Lang from '../../defs/lang';
import { cmdID as copyCommand, prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { t_guildCopy_name, t_guildCopy_openLvl } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { GuildChapter } from '../../model/copy/guildCopies';
import { cellText } from '../../rules/text/cellText';
import { SECOND } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { GuildCopyUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import { hangDots } from '../../widgets/controls/redDots';
import { chooseRow, markRows, selectRow } from '../../widgets/controls/rows';
import { countDown } from '../../widgets/text/countDown';
import { explainItems, rewardCell } from '../../widgets/controls/rewardCells';
import { leaveGuild } from './leaveGuild';

/** The chapters of the guild's dungeon. */
export class GuildCopy extends GuildCopyUI {
  static url = screens.GuildCopy.url;
  static info = screens.GuildCopy.info;

  private chapter: GuildChapter | undefined;
  private mayReset = false;
  /**
   * Server time in milliseconds at which the wait ends; 0 means that no wait is running.
   */
  private resetAt = 0;

  override onAwake(): void {
    hangDots(this, { rd_guildCopyEnter: this.m_btn_Enter });
    explainItems(this.m_grp_Reward);
    this.watch('copyEntity', prop_CopyEntity);
    this.watch('guildEntity', prop_GuildEntity);
  }

  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('copyEntity', 'cp_guildCopyChapterList');
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildCopyChapterList({ chapterList, position }: Value<'copyEntity', 'cp_guildCopyChapterList'>) {
    // Both reset fields are set before a row is chosen, because showReset reads them during a
    // selection.
    this.mayReset = position !== guildPostKey.rankFile;
    // The first chapter's wait serves for all of them, so the list must not be empty here.
    this.resetAt = newDate().getTime() + chapterList[0].resetCd * SECOND;
    this.m_list_Copy.array = chapterList;
    // A refresh keeps the player's row; with nothing selected, an index of -1 becomes 0 and the
    // first chapter is taken.
    chooseRow(this.m_list_Copy, Math.max(0, this.m_list_Copy.selectedIndex));
    countDown(
      this.m_txt_ResetTime,
      this.resetAt,
      (ms) => getLang(Lang.guildCopyResetIn, getTimeStr(ms)),
      () => {
        // Zeroing the time before the redraw is what swaps the countdown for the reset button.
        this.resetAt = 0;
        this.showReset();
      },
    );
    getEntityPoint(['rd_guildCopyList']);
  }

  set rd_guildCopyList(dots: boolean[]) {
    markRows(this.m_list_Copy, dots);
  }

  onSelectCopy(index: number): void {
    selectRow(this.m_list_Copy, index);
    this.chapter = this.m_list_Copy.recordAt(index) as GuildChapter;
    const { chapterId, copyCfg, rewards, isOpen, completeNum, copyLen } = this.chapter;
    this.m_txt_Name.text = cellText(copyCfg[t_guildCopy_name]);
    showItems(
      this.m_grp_Reward,
      rewards.map((reward) => rewardCell(reward)),
    );
    this.m_txt_Open.text = getLang(Lang.guildOpensAt, copyCfg[t_guildCopy_openLvl]);
    this.m_txt_Open.visible = !isOpen;
    this.m_txt_Progress.text = getLang(Lang.guildCopyProgress, completeNum, copyLen);
    this.m_txt_Progress.visible = this.m_btn_Enter.visible = isOpen;
    // With 5 of 5 done the button stays visible but is disabled and reads as passed; with 4 of 5
    // it can still be pressed.
    this.m_btn_Enter.disabled = completeNum >= copyLen;
    this.m_btn_Enter.label = getLang(completeNum >= copyLen ? Lang.passed : Lang.enter);
    this.showReset();
    // This dot depends on the chapter, so it is requested again with the new id at each selection.
    getEntityPoint(['rd_guildCopyEnter'], [{ chapterId }]);
  }

  /**
   * At most one of the three shows: the tip for a rank that may not reset, the countdown while
   * resetAt is above 0, or the button once it is 0. A closed chapter, or none selected yet, hides
   * them all.
   */
  private showReset(): void {
    const isOpen = this.chapter?.isOpen === true;
    this.m_txt_ResetTips.visible = isOpen && !this.mayReset;
    this.m_txt_ResetTime.visible = isOpen && this.mayReset && this.resetAt > 0;
    this.m_btn_Reset.visible = isOpen && this.mayReset && this.resetAt === 0;
  }

  onClickReset(): void {
    exeCmd(copyCommand.guildCopyReset);
  }

  onClickEnter(): void {
    const { url, info } = screens.GuildCopyDetail;
    // Before the first selection there is no chapter, and the click does nothing.
    if (this.chapter) Scene.loadView(url, info, { chapterId: this.chapter.chapterId });
  }
}
