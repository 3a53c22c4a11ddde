/*
 * Lists the bosses of one chapter, shows the details of the selected one and starts the fight
 * against the current one. Opening, refreshing and a successful clearing of the rest ask for
 * `cp_guildCopyBossList`; its setter fills the list and settles the selection. The selection asks
 * for `cp_guildCopyBossInfo`, whose setter draws the details. That second setter reads the row
 * from the list's `selectedIndex`, so a row has to be selected before its answer arrives.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { CommonState } from '../../defs/consts/states';
import { BattleType, PveBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { cmdID as copyCommand, prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { t_guildCopy_name, t_monster_displayID, t_monster_name } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import type { GuildBoss } from '../../model/copy/guildCopies';
import { cellText } from '../../rules/text/cellText';
import { SECOND } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import { GuildCopyDetailUI } from '../../ui/zel';
import { createUIAnime } from '../../widgets/anim/createUIAnime';
import { showItems } from '../../widgets/controls/itemStrip';
import { hangDots } from '../../widgets/controls/redDots';
import { chooseRow, selectRow } from '../../widgets/controls/rows';
import { countDown } from '../../widgets/text/countDown';
import { explainItems } from '../../widgets/controls/rewardCells';
import { namedCells } from './rewardCells';
import { leaveGuild } from './leaveGuild';

const SCROLL_MS = 100;

/** The bosses of a chapter. Only the first who still stands can be fought. */
export class GuildCopyDetail extends GuildCopyDetailUI {
  static url = screens.GuildCopyDetail.url;
  static info = screens.GuildCopyDetail.info;

  /**
   * Set in `onOpened` before the first request, and sent with the requests, the dot and the fight.
   */
  private chapterId = 0;
  /**
   * The boss to fight, as named by the latest list. It may differ from the boss whose row is
   * selected.
   */
  private curBossId = 0;
  /**
   * True from the arrival of a list until its countdown has run out.
   */
  private isResting = false;

  override onAwake(): void {
    hangDots(this, { rd_guildCopyFight: this.m_btn_Chanllenge });
    explainItems(this.m_grp_PassReward);
    explainItems(this.m_grp_KillReward);
    this.watch('copyEntity', prop_CopyEntity);
    this.watch('guildEntity', prop_GuildEntity);
  }

  override onOpened({ chapterId }: { chapterId: number }): void {
    this.chapterId = chapterId;
    this.askBosses();
  }

  override onRefresh(): void {
    this.askBosses();
  }

  private askBosses(): void {
    getEntityInfo('copyEntity', 'cp_guildCopyBossList', { chapterId: this.chapterId });
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildCopyBossList({
    copyCfg,
    completeNum,
    copyLen,
    curBossId,
    bossList,
    cdTime,
    maxCd,
  }: Value<'copyEntity', 'cp_guildCopyBossList'>) {
    // Compared before `curBossId` is overwritten. While the current boss stays the same, a refresh
    // leaves the player on the row they were reading.
    const isSame = curBossId === this.curBossId && this.m_list_Boss.selectedIndex >= 0;
    this.curBossId = curBossId;
    this.m_txt_CopyName.text = cellText(copyCfg[t_guildCopy_name]);
    this.m_txt_Progress.text = getLang(Lang.guildCopyProgress, completeNum, copyLen);
    this.m_txt_Tips.text = getLang(Lang.guildCopyRule, maxCd / 60);
    // Raised before the countdown starts, since the callback lowers it; in the other order a
    // callback that ran at once would be overwritten.
    this.isResting = true;
    countDown(this.m_txt_CdTime, newDate().getTime() + cdTime * SECOND, getTimeStr, () => {
      this.isResting = this.m_grp_CdTime.visible = false;
    });
    this.m_list_Boss.array = bossList;
    // A kept row needs its details asked for directly. Otherwise the first boss still standing is
    // chosen: with 5 bosses and 3 beaten that is index 3, and with all 5 beaten the minimum gives
    // 4, the last row, instead of 5.
    if (isSame) this.showBoss(this.m_list_Boss.selectedIndex);
    else chooseRow(this.m_list_Boss, Math.min(completeNum, copyLen - 1));
  }

  onSelectBoss(index: number): void {
    this.showBoss(index);
    // Keeps the boss above in sight: selecting index 4 scrolls to row 3.
    if (index > 0) this.m_list_Boss.scrollTo(index - 1, SCROLL_MS);
  }

  private showBoss(index: number): void {
    const { bossId } = this.m_list_Boss.recordAt(index) as GuildBoss;
    selectRow(this.m_list_Boss, index);
    getEntityInfo('copyEntity', 'cp_guildCopyBossInfo', { chapterId: this.chapterId, bossId });
  }

  set cp_guildCopyBossInfo(boss: Value<'copyEntity', 'cp_guildCopyBossInfo'>) {
    const { bossId, monsterCfg, state } = boss;
    const index = this.m_list_Boss.selectedIndex;
    // The row above supplies the name for "beat this one first"; if there is none, the name stays
    // empty.
    const before = this.m_list_Boss.recordAt(index - 1) as GuildBoss | undefined;
    const isCurrent = state === CommonState.guild_copy_normal;
    createUIAnime(this.m_ani_Boss, { id: monsterCfg[t_monster_displayID]!, preix: 'monster_stage/m' });
    this.m_txt_Wave.text = `${boss.leftWave}/${boss.maxWave}`;
    this.m_txt_BossName.text = `${index + 1}.${cellText(monsterCfg[t_monster_name])}`;
    showItems(this.m_grp_PassReward, namedCells(boss.passReward));
    showItems(this.m_grp_KillReward, namedCells(boss.killReward));
    this.m_txt_Open.text =
      state === CommonState.guild_copy_passed
        ? getLang(Lang.passed)
        : getLang(Lang.beatFirst, before ? cellText(before.monsterCfg[t_monster_name]) : '');
    this.m_txt_Open.visible = !isCurrent;
    this.m_txt_Tips.visible = this.m_btn_Chanllenge.visible = isCurrent;
    // The rest concerns the current boss alone, so other rows hide the timer even while it runs.
    this.m_grp_CdTime.visible = isCurrent && this.isResting;
    getEntityPoint(['rd_guildCopyFight'], [{ chapterId: this.chapterId, bossId }]);
  }

  /**
   * The order of the checks matters: without attempts left, the player gets the error and is not
   * led to clear a rest that would gain nothing. The fight is for `curBossId`, and the button is
   * visible just for a boss in the normal state.
   */
  onClickChanllenge(): void {
    const { chapterId, curBossId: bossId } = this;
    const copies = Game.getEntity('copyEntity');
    if (copies.getGuildCopyCount(bossId) <= 0) Game.instance.error({ id: id_c_msgCode.noCopyTimes1 });
    else if (copies.mustRest()) exeCmd(copyCommand.clearGuildCopy, { bossId }, this);
    else BattleMgr.startBattle(BattleType.pve, PveBattleType.guild, { chapterId, bossId });
  }

  on_cmd_guildCopy_clearGuildCopy({ errorId }: AnswerTo<'cmd_guildCopy_clearGuildCopy'>): void {
    // An answer without `errorId` means success; asking for the list again brings the new rest
    // time.
    if (errorId === undefined) this.askBosses();
  }
}
