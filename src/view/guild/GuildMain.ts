/*
 * Shows the guild's card and the player's standing in it, and opens the guild's other screens from
 * its buttons. On awake it hangs the red dots, puts a placeholder into the value labels and starts
 * watching guildEntity. Enabling or refreshing then asks for cp_guildMain and for the dots of the
 * selected tab. The cp_guildMain setter fills the labels and keeps the levels that the treasure
 * button checks. When haveGuild is set to false, leaveGuild takes over.
 */
import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { guildPost } from '../../defs/enums/labels/guild';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { levelText } from '../../rules/text/levelText';
import { GuildMainUI } from '../../ui/zel';
import { openScreen } from '../links/openScreen';
import { hangDots } from '../../widgets/controls/redDots';
import { leaveGuild } from './leaveGuild';
import { memberLevelText, titleName, treasuryName } from './words';

/** By tab: what is asked for its page, and its own dot. */
const PAGES = [
  ['rd_guildGroup2', 'rd_guildMainTask'],
  ['rd_guildGroup3', 'rd_guildMainWelfare'],
  ['rd_guildBattleEnter', 'rd_guildMainBattle'],
] as const;

/**
 * The literal names let this[value] in onAwake type-check, so a name added here must be a label of
 * this screen.
 */
const VALUES = [
  'm_txt_Name',
  'm_txt_President',
  'm_txt_Lv',
  'm_txt_Exp',
  'm_txt_Id',
  'm_txt_Members',
  'm_txt_Rank',
  'm_txt_MemExp',
  'm_txt_Nobility',
  'm_txt_Job',
  'm_txt_DonatePoint',
] as const;
/** Stands in them until the guild is known. */
const UNKNOWN = '…';

/** The guild's card, the player's standing in it, and the ways to all its features. */
export class GuildMain extends GuildMainUI {
  static url = screens.GuildMain.url;
  static info = screens.GuildMain.info;

  /**
   * Both start at 0, so the check in onClickTreasure compares 0 with 0 until the first
   * cp_guildMain value replaces them.
   */
  private levels = { guildLvl: 0, openTreasureGuildLvl: 0 };

  override onAwake(): void {
    // The tab's children are taken by position, so their order has to match PAGES: task, welfare,
    // battle.
    const [rd_guildMainTask, rd_guildMainWelfare, rd_guildMainBattle] = this.m_tab_Guild.children;
    // The last argument is false for the selected tab's own dot and true for the others. With tab
    // 0 selected it refuses rd_guildMainTask. It reads selectedIndex when it is called, so it
    // follows the tab.
    hangDots(
      this,
      {
        rd_guildMainTask,
        rd_guildMainWelfare,
        rd_guildMainBattle,
        rd_guildCopy: this.m_grp_Copy,
        rd_guildTask: this.m_grp_Task,
        rd_guildDonate: this.m_grp_Donate,
        rd_guildTreasure: this.m_grp_Treasure,
        rd_guildRedEnvelopes: this.m_grp_RedEnvelopes,
        rd_guildBattleEnter: this.m_grp_AncientBattle,
        rd_guildApply: this.m_btn_Manage,
      },
      (name) => name !== PAGES[this.m_tab_Guild.selectedIndex][1],
    );
    callHook('fixed_DivUnlock', this);
    // Placeholders go in before watch, so a value that arrives from there on is not overwritten by
    // them.
    for (const value of VALUES) this[value].text = UNKNOWN;
    this.watch('guildEntity', prop_GuildEntity);
  }

  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('guildEntity', 'cp_guildMain');
    this.onSelectGuild(this.m_tab_Guild.selectedIndex);
  }

  /**
   * Serves both a tab change and onRefresh, which passes the current index to ask for the open
   * page's dots again. The index must lie within PAGES: 1 shows the second page and asks for
   * rd_guildGroup1 and rd_guildGroup3.
   */
  onSelectGuild(index: number): void {
    this.m_stk_Guild.selectedIndex = index;
    getEntityPoint(['rd_guildGroup1', PAGES[index][0]]);
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildMain(guild: Value<'guildEntity', 'cp_guildMain'>) {
    this.levels = guild;
    this.m_txt_Name.text = guild.guildName;
    this.m_txt_President.text = guild.chairmanName;
    this.m_txt_Lv.text = levelText(guild.guildLvl);
    // Without a needed amount the experience stands alone: 50 with needExp 200 reads 50/200, and
    // with needExp 0 just 50.
    this.m_txt_Exp.text = guild.needExp ? `${guild.guildExp}/${guild.needExp}` : guild.guildExp;
    this.m_txt_Id.text = guild.guildId;
    this.m_txt_Members.text = `${guild.guildPopulation}/${guild.maxMember}`;
    // A missing rank leaves the label empty instead of keeping the placeholder.
    this.m_txt_Rank.text = guild.rank ?? '';
    this.m_txt_MenLvl.text = this.m_txt_MemLvlTitle.text = memberLevelText(guild.myLvl);
    this.m_txt_MemExp.text = `${guild.guildAct}/${guild.needGuildAct}`;
    // The bar stops at full: 150 of 100 gives 1. A needed amount of 0 is replaced by 1, so 0 of 0
    // gives 0 and not NaN.
    this.m_bar_MemExp.value = Math.min(1, guild.guildAct / (guild.needGuildAct || 1));
    this.m_txt_Nobility.text = titleName(guild.ennoble);
    this.m_div_Unlock.innerHTML = getLang(Lang.nextPeerage, titleName(guild.unLockEnnoble));
    this.m_txt_Job.text = guildPost[guild.position];
    this.m_txt_DonatePoint.text = guild.guildAct;
    this.m_txt_TreasureLvl.text = treasuryName(guild.treasureLevel);
    this.m_txt_Combat.text = getLang(Lang.combat, `+${guild.flagAddCombat}`);
    getEntityPoint(['rd_guildManage']);
    // The hook may take over the notice; the plain text is set when it returns nothing truthy.
    if (!callHook('fixed_cpGuildMain', guild, this)) this.m_txt_Notice.text = guild.notice;
  }

  onClickCopy(): void {
    openScreen(screens.GuildCopy);
  }
  onClickBoss(): void {
    openScreen(screens.BossWar);
  }
  onClickTask(): void {
    openScreen(screens.GuildTask);
  }
  onClickDonate(): void {
    openScreen(screens.GuildDonate);
  }
  onClickTreasure(): void {
    const { guildLvl, openTreasureGuildLvl: needed } = this.levels;
    // Reaching the level is enough: level 3 with 5 needed gives the message with 5 in it, level 5
    // opens the screen.
    if (guildLvl < needed) Game.instance.error({ id: id_c_msgCode.noGuildLevel, data: [needed] });
    else openScreen(screens.GuildTreasure);
  }
  onClickFlag(): void {
    openScreen(screens.GuildFlag);
  }
  onClickRedEnvelopes(): void {
    openScreen(screens.GuildGiftBox);
  }
  onClickAncientBattle(): void {
    openScreen(screens.GuildWarMain);
  }
  onClickManage(): void {
    Scene.loadDialog(screens.GuildManage.url);
  }
  onClickMember(): void {
    openScreen(screens.GuildMember);
  }
  onClickRank(): void {
    openScreen(screens.GuildRank);
  }
}
