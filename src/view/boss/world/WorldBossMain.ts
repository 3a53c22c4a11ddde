/*
 * Runs a view with two tabs, one for the world boss and his hours, one for the halidoms. Opening,
 * enabling and refreshing all end in onSelectBoss, which turns the page and asks for its data; the
 * answers arrive through the cp_ setters. The boss page keeps itself current: each answer sets a
 * timer for the next start or end, and that timer asks again. Flags for the halidom cells are
 * requested only after their list is filled.
 */
import { clock } from '../../../platform/clock/Clock';
import { newDate } from '../../../core/base/serverClock';
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { Value } from '../../../core/model/inferred';
import { quietly } from '../../../core/screen/binding';
import { Scene } from '../../../core/screen/Scene';
import * as Lang from '../../../defs/lang';
import { prop_PkOutEntity } from '../../../defs/models/pkOutEntity';
import { prop_WorldBossEntity } from '../../../defs/models/worldBossEntity';
import { screens } from '../../../defs/screens/screens';
import type { Numbers } from '../../../defs/tables/cells';
import {
  c_bossCSWorld_endTime,
  c_bossCSWorld_startTime,
  c_help_helpText,
} from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import type { Halidom, HalidomNews } from '../../../model/fieldPk/halidoms';
import { get_t_monster_level } from '../../../rules/monsters';
import { cellText } from '../../../rules/text/cellText';
import { WorldBossMainUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';
import { noteWhenEmpty } from '../../../widgets/controls/emptyNote';
import { hangDots } from '../../../widgets/controls/redDots';
import { welcomeBy } from '../../../widgets/controls/welcomeBy';
import { figureOf, nameOf } from '../bossTexts';
import { HalidomUseItem } from '../halidoms/HalidomUseItem';
import { enterWorldBoss, eveningOf } from './evening';
import { markCells, showMarked } from './markCells';

/**
 * The numbers are both the tab's index and the page's index in the stack.
 */
const Page = { boss: 0, halidoms: 1 };

/**
 * Only the minute is padded: [20, 5] gives 20 and '05'. A missing cell counts as midnight.
 */
const clockFace = ([hour, minute]: Numbers = [0, 0]): [hour: number, minute: string] => [
  hour,
  String(minute).padStart(2, '0'),
];

/** The world boss with his hours, and the halidoms that he drops. */
export class WorldBossMain extends WorldBossMainUI {
  static url = screens.WorldBossMain.url;
  static info = screens.WorldBossMain.info;

  override onAwake(): void {
    const { m_tab_Boss: tabs } = this;
    // The condition at the end is false for the dot of the tab that is open, and true for the
    // other tab and both buttons.
    hangDots(
      this,
      {
        rd_worldBoss: tabs.buttonAt(Page.boss),
        rd_halidom: tabs.buttonAt(Page.halidoms),
        rd_worldBossFight: this.m_btn_Battle,
        rd_worldBossReward: this.m_btn_Reward,
      },
      (name) => name !== (tabs.selectedIndex === Page.boss ? 'rd_worldBoss' : 'rd_halidom'),
    );
    welcomeBy(this.m_list_Halidom, this.m_img_Host);
    this.watch('worldBossEntity', prop_WorldBossEntity);
    this.watch('pkOutEntity', prop_PkOutEntity);
    // The record is asked for once here, not on each change of tab as the list is.
    getEntityInfo('pkOutEntity', 'cp_haliodmRecord');
  }

  override onOpened({ subId = Page.boss }: { subId?: number | undefined } = {}): void {
    // onRefresh loads the page right after this, so the tab is set quietly to keep its own change
    // from loading it too.
    quietly(() => (this.m_tab_Boss.selectedIndex = subId));
    this.onRefresh();
  }

  override onEnable(): void {
    this.onRefresh();
  }

  override onRefresh(): void {
    this.onSelectBoss(this.m_tab_Boss.selectedIndex);
  }

  onSelectBoss(index: number): void {
    this.m_stk_Boss.selectedIndex = index;
    // Only the data of the page being shown is requested.
    if (index === Page.boss) getEntityInfo('worldBossEntity', 'cp_bossInfo');
    else getEntityInfo('pkOutEntity', 'cp_halidomList');
    getEntityPoint(['rd_worldBossGroup1']);
  }

  // ---- the boss

  /** The bar shows how much of the evening is left. */
  set cp_bossInfo({ bossCfg, monsterCfg, helpCfg }: Value<'worldBossEntity', 'cp_bossInfo'>) {
    // Number turns the two dates into milliseconds, which can be compared and subtracted.
    const [start, end] = eveningOf(bossCfg).map(Number);
    const now = newDate().getTime();
    // The start belongs to the evening and the end does not, so at the very end the fight already
    // counts as over.
    const isOn = start <= now && now < end;
    // For an evening from 20:00 to 21:00, the time 20:45 gives 15 / 60 = 0.25, shown as 25%.
    // Outside the hours the bar is full.
    const share = isOn ? (end - now) / (end - start) : 1;
    const opening = clockFace(bossCfg[c_bossCSWorld_startTime]);
    const closing = clockFace(bossCfg[c_bossCSWorld_endTime]);
    createUIAnime(this.m_ani_Boss, { id: figureOf(monsterCfg), preix: 'monster_stage/m' });
    this.m_txt_Name.text = getLang(Lang.worldBossName, get_t_monster_level(monsterCfg), nameOf(monsterCfg));
    this.m_txt_Time.text = getLang(Lang.worldBossHours, ...opening, ...closing);
    this.m_bar_Hp.value = share;
    this.m_txt_Hp.text = `${Math.trunc(share * 100)}%`;
    // The battle button and the information box take turns, so exactly one of them is visible.
    this.m_btn_Battle.visible = isOn;
    this.m_grp_BossInfo.visible = !isOn;
    // The label takes plain line breaks, so the table's tags are replaced.
    this.m_txt_BossInfo.text = cellText(helpCfg[c_help_helpText]).replaceAll('<br>', '\n');
    // Before the start the timer waits for the start, during the fight for the end. After the end
    // none is set, because the evening holds no further change.
    if (now < end) clock.timers.once((isOn ? end : start) - now, this, this.turn);
    getEntityPoint(['rd_worldBossGroup2']);
  }

  /** The fight begins or ends while the page shows. */
  private turn(): void {
    // On the other tab nothing is asked; returning to the boss page requests fresh data anyway,
    // which sets the timer anew.
    if (this.m_tab_Boss.selectedIndex === Page.boss) getEntityInfo('worldBossEntity', 'cp_bossInfo');
  }

  onClickReward(): void {
    Scene.loadView(screens.WorldBossReward.url, screens.WorldBossReward.info);
  }
  onClickRank(): void {
    Scene.loadView(screens.WorldBossRank.url, screens.WorldBossRank.info);
  }
  onClickBattle(): void {
    enterWorldBoss();
  }

  // ---- halidoms

  set cp_halidomList(halidoms: Halidom[]) {
    showMarked(this.m_list_Halidom, halidoms);
    // The note for an empty list is switched both ways, so it goes away once halidoms arrive.
    this.m_txt_Empty.visible = halidoms.length === 0;
    getEntityPoint(['rd_halidomList']);
  }

  set cp_haliodmRecord(records: HalidomNews[]) {
    // The old lines go first, or each new record would repeat them.
    this.m_grp_Msg.destroyChildren();
    // These items are built by hand and not by a list, so each one is given its record directly.
    for (const record of records) this.m_grp_Msg.add(new HalidomUseItem()).dataChanged(record);
    noteWhenEmpty(this.m_pan_Msg, records.length === 0);
  }

  set rd_halidomList(flags: readonly boolean[]) {
    markCells(this.m_list_Halidom, flags);
  }
}
