/*
 * Shows the timed bosses by tab, with details of the chosen one and the way into the fight.
 * Choosing a tab asks for the list of its kind; the answer arrives in one of two setters, which
 * drop a list of the kind not wanted now. Both lead to showList, which builds the rows, restores
 * or resets the choice and sees that the service is followed for that kind. Choosing a row then
 * fills the detail side. The followed kind outlives single lists and is given up when the kind
 * changes or the view is destroyed.
 */
import { asOpened, isRenewal } from '../../../core/base/renewal';
import type { PointerNotice } from '../../../platform/input/PointerNotice';
import { Game } from '../../../core/app/Game';
import { exeCmd } from '../../../core/model/commands';
import { quietly } from '../../../core/screen/binding';
import { Scene } from '../../../core/screen/Scene';
import { color } from '../../../defs/consts/colors';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import { Direction } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { prop_BattleEntity } from '../../../defs/models/battleEntity';
import { cmdID as timeCommand } from '../../../defs/models/timeEntity';
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_mapId, c_bossOther_startTime } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { BossList } from '../../../model/boss/bossLists';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { checkNextRefreshTime } from '../../../rules/bossEntries';
import { ItemData } from '../../../rules/item/ItemData';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { DevilFieldUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';
import { ItemDetail } from '../../../widgets/item/ItemDetail';
import { countDown, stopCountDown } from '../../../widgets/text/countDown';
import { figureOf, lastOwnerText, magicLvlText, nameOf } from '../bossTexts';
import { enterFight, fatigueOf, isTired, offerPotion } from '../entering';
import { askList, followList, unfollowList } from '../lists/listWishes';
import { showCells } from '../../../widgets/controls/rewardCells';
import { namedCell } from '../bossCells';
import type { DevilRow } from './DevilBossItem';
import { DEVIL_TABS } from './devilTabs';
import { obstacleTo } from './entryChecks';

/**
 * The devil tabs have the places 0 to 3, so the guild boss is at 4.
 */
const GUILD_TAB = DEVIL_TABS.length;
/** The guild boss who must not be told from his phantoms. */
const DISGUISED = 995101;
const COLOUR = { rested: color[1], tired: color[201] };
const CONDITION_BOTTOM = { withItem: 90, alone: 100 };

/** The bosses of all servers who come at fixed times: the devils, and the boss of the guilds. */
export class DevilField extends DevilFieldUI {
  static url = screens.DevilField.url;
  static info = screens.DevilField.info;

  declare dataSource: BossList | undefined;
  private m_bossList: DevilRow[] = [];
  private m_bossSelectIndex = 0;
  /**
   * The kind now followed, or 0 while there is none.
   */
  private m_lastFollow = 0;
  /** The player has tapped for the next list. Others, of which any number may come, leave his choice alone. */
  private beginsAnew = true;

  private get wantedKind(): number {
    return this.m_tab_BossTab.selectedIndex === GUILD_TAB ? kind.csGuildBoss : kind.devilBoss;
  }

  override onAwake(): void {
    this.watch('csBattleEntity', prop_BattleEntity);
  }

  override onOpened({ subId = 0 }: { subId?: number | undefined } = {}): void {
    // A place outside 0 to 4 opens the first tab. The tab is set quietly because the next line
    // asks for the list itself.
    quietly(() => (this.m_tab_BossTab.selectedIndex = subId >= 0 && subId <= GUILD_TAB ? subId : 0));
    this.onSelectBossTab();
  }

  override onRefresh(): void {
    // The service forgets with a lost link who followed.
    if (this.m_lastFollow) followList(this.m_lastFollow);
    asOpened(() => this.onSelectBossTab());
  }

  override onDestroy(): void {
    // Ends what showList began; a view that never received a list has nothing to give up.
    if (this.m_lastFollow) unfollowList(this.m_lastFollow);
    exeCmd(timeCommand.updateQuickBoss);
    super.onDestroy();
  }

  onSelectBossTab(): void {
    // During a renewal the mark stays as it is, so the boss chosen before can survive the new
    // list.
    if (!isRenewal()) this.beginsAnew = true;
    askList(this.wantedKind);
  }

  // ---- the list

  set cp_devilBossList(list: BossList) {
    // The player may have changed to the guild tab before this answer came, and that tab has no
    // entry in DEVIL_TABS.
    if (this.wantedKind !== kind.devilBoss) return;
    // The first tab, for example, keeps the bosses of maps 3 and 4.
    const maps = DEVIL_TABS[this.m_tab_BossTab.selectedIndex];
    this.m_txt_PlNum.text = fatigueOf(list);
    this.m_txt_PlNum.color = isTired(list) ? COLOUR.tired : COLOUR.rested;
    this.m_txt_PlMax.text = `/${list.ownerMax}`;
    this.showList(
      list,
      list.bossList.filter(({ bossCfg }) => maps.includes(bossCfg[c_bossOther_mapId])),
    );
  }

  set cp_csGuildBossList(list: BossList) {
    if (this.wantedKind === kind.csGuildBoss) this.showList(list, list.bossList);
  }

  private showList(list: BossList, bosses: readonly ListedBoss[]): void {
    const { m_tab_BossTab: tabs, wantedKind } = this;
    // Any boss other than the disguised one will do as his model.
    const phantom = bosses.find(({ npcId }) => npcId !== DISGUISED);
    this.dataSource = list;
    this.m_txt_Ttile.text = tabs.buttonAt(tabs.selectedIndex)!.label;
    this.m_txt_BossSetting.visible = this.m_grp_Times.visible = wantedKind === kind.devilBoss;
    this.m_grp_BattleInfo.visible = wantedKind === kind.csGuildBoss;
    // Each row holds two bosses: bossInfo is the real one, used for the fight, and shown is the
    // one whose name and figure appear. Without a phantom in the list the disguised boss has to
    // show himself.
    this.m_list_Boss.array = this.m_bossList = bosses.map((bossInfo) => ({
      bossInfo,
      shown: bossInfo.npcId === DISGUISED ? (phantom ?? bossInfo) : bossInfo,
      isSelect: false,
    }));
    // After a tap the choice starts at the top. Otherwise the place is kept if the new list still
    // has it: place 3 in a list of three falls back to 0.
    this.onSelectBoss(!this.beginsAnew && this.m_bossSelectIndex in bosses ? this.m_bossSelectIndex : 0);
    this.beginsAnew = false;
    // Further lists of the same kind end here, so following is asked for once per kind. On a
    // change the old kind is given up before the new one is noted.
    if (this.m_lastFollow === wantedKind) return;
    if (this.m_lastFollow) unfollowList(this.m_lastFollow);
    followList((this.m_lastFollow = wantedKind));
  }

  onSelectBoss(index: number): void {
    this.m_bossSelectIndex = index;
    // The rows are plain objects, so the list must be refreshed below before the new marks can be
    // seen.
    for (const [place, row] of this.m_bossList.entries()) row.isSelect = place === index;
    // Quietly, since this method is itself the answer to a selection.
    quietly(() => (this.m_list_Boss.selectedIndex = index));
    this.m_list_Boss.refresh();
    const row = this.m_bossList.at(index);
    if (row) this.updateCurShowBoss(row.shown);
  }

  // ---- the chosen boss

  private updateCurShowBoss(boss: ListedBoss): void {
    const { type, monsterCfg, lastOwnerGName, lastOwnerUId, lastOwnerUName } = boss;
    // The name of a player counts only together with his id. For the guild boss the guild's name
    // is used instead.
    const owner = lastOwnerUId ? lastOwnerUName : undefined;
    this.m_txt_Lv.text = magicLvlText(boss);
    this.m_txt_Name.text = nameOf(monsterCfg);
    this.m_txt_Owner.text = lastOwnerText(type === kind.csGuildBoss ? lastOwnerGName : owner);
    showCells(this.m_grp_Reward, boss.rewards.map(namedCell));
    createUIAnime(this.m_ani_Boss, {
      id: figureOf(monsterCfg),
      preix: 'monster_stage/m',
      aspect: Direction.down_left,
    });
    this.showTime(boss);
    this.showCondition(boss);
  }

  private showTime({ bossCfg }: ListedBoss): void {
    const { m_txt_NextTime: label } = this;
    // Used both when there is no end time and as the last argument of the countdown, to take over
    // the label from it.
    const showNextStart = (): void => {
      const [hour, minute] = checkNextRefreshTime(bossCfg[c_bossOther_startTime]!);
      // The countdown writes to the same label and would otherwise overwrite the start time.
      stopCountDown(label);
      label.text = getLang(Lang.devilNextStart, hour, minute);
    };
    const end = this.dataSource?.timeActOpenData?.endTime;
    if (end) countDown(label, end, (ms) => getLang(Lang.timeLeft, getTimeStr(ms)), showNextStart);
    else showNextStart();
  }

  /**
   * A boss who is not open shows the tips in place of the button. One who is open but has fallen
   * keeps the button, in gray.
   */
  private showCondition({ hp, checkCond: { isOpen, tips, extData: item } }: ListedBoss): void {
    this.m_btn_Fight.visible = isOpen;
    this.m_btn_Fight.gray = hp <= 0;
    this.m_grp_Tips.visible = !isOpen;
    // The tips sit at 90 when an item is shown with them and at 100 when they stand alone.
    this.m_grp_Tips.bottom = item ? CONDITION_BOTTOM.withItem : CONDITION_BOTTOM.alone;
    this.m_txt_Tips.text = tips;
    this.m_ele_item.visible = Boolean(item);
    if (item) this.m_ele_item.dataChanged(0, new ItemData(item));
  }

  onClickFight(): void {
    // Takes bossInfo and not shown, or the player would be sent to the phantom whose looks the
    // true boss borrows.
    const boss = this.m_bossList.at(this.m_bossSelectIndex)?.bossInfo;
    if (!boss) return;
    // Rows exist only after showList has set dataSource, so a boss found above implies a list.
    const obstacle = obstacleTo(boss, this.dataSource!);
    if (obstacle === undefined) enterFight(boss);
    else Game.instance.error(obstacle);
  }

  onClickBtnClearTimes(): void {
    if (this.dataSource) offerPotion(this.dataSource);
  }
  onClickItem(notice: PointerNotice): void {
    ItemDetail.showDetail(notice);
  }
  onClickHelp(): void {
    Scene.loadDialog(screens.DevilHelpInfo.url);
  }
  onClickBossSetting(): void {
    // Hands over the whole list, not just the bosses that the chosen tab lets through.
    Scene.loadDialog(screens.BossTips.url, false, this.dataSource?.bossList);
  }
}
