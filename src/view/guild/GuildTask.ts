/*
 * Shows the guild's tasks, its daily and weekly chests and the lucky member of the day. Awakening
 * binds a tap to each chest and starts watching guildEntity; enabling or refreshing asks for
 * cp_guildTask. Its setter keeps both lists of chests and redraws the screen from them. A tap
 * reads the kept lists through tapChest, which claims the chest or shows what is in it.
 */
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { Chest } from '../../model/guild/work';
import { GuildTaskUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { showChest, standOnBar } from './chests';
import { plainCell } from './rewardCells';
import { leaveGuild } from './leaveGuild';

/**
 * Literal indices let names such as m_grp_Week0 type-check. The setter reads a chest for each of
 * them, so the lists must bring at least three for the week and five for the day.
 */
const WEEK = [0, 1, 2] as const;
const DAY = [0, 1, 2, 3, 4] as const;

/**
 * Claims a chest that is ready and opens the preview for one in another state, passing the command
 * and index along. Until the first value arrives the lists are empty, so a tap finds no chest and
 * does nothing.
 */
function tapChest(
  exeId: typeof cmdID.getGTVitalityChest | typeof cmdID.getGWVitalityChest,
  chests: readonly Chest[],
  index: number,
): void {
  const chest = chests.at(index);
  if (chest?.state === CommonState.reward_can) exeCmd(exeId, { index });
  else if (chest) Scene.loadDialog(screens.BoxReward.url, false, { ...chest, exeId, params: { index } });
}

/** The guild's tasks of the day, and the chests that its vitality opens. */
export class GuildTask extends GuildTaskUI {
  static url = screens.GuildTask.url;
  static info = screens.GuildTask.info;

  private dayChests: readonly Chest[] = [];
  private weekChests: readonly Chest[] = [];

  override onAwake(): void {
    // The dots count from 1 and the nodes from 0, so box 1 belongs to index 0.
    hangDots(this, {
      rd_guildTaskWeekBox1: this.m_img_Week0,
      rd_guildTaskWeekBox2: this.m_img_Week1,
      rd_guildTaskWeekBox3: this.m_img_Week2,
      rd_guildTaskDayBox1: this.m_grp_Day0,
      rd_guildTaskDayBox2: this.m_grp_Day1,
      rd_guildTaskDayBox3: this.m_grp_Day2,
      rd_guildTaskDayBox4: this.m_grp_Day3,
      rd_guildTaskDayBox5: this.m_grp_Day4,
    });
    // The list is read inside the callback, at the tap. Handing it over while binding would keep
    // the empty list of the start.
    for (const i of WEEK)
      bindClickEvent(this[`m_grp_Week${i}`], this, () =>
        tapChest(cmdID.getGWVitalityChest, this.weekChests, i),
      );
    for (const i of DAY)
      bindClickEvent(this[`m_grp_Day${i}`], this, () =>
        tapChest(cmdID.getGTVitalityChest, this.dayChests, i),
      );
    this.watch('guildEntity', prop_GuildEntity);
  }

  override onEnable(): void {
    this.onRefresh();
  }
  override onRefresh(): void {
    getEntityInfo('guildEntity', 'cp_guildTask');
  }

  set haveGuild(isMember: boolean) {
    if (!isMember) leaveGuild();
  }

  set cp_guildTask(tasks: Value<'guildEntity', 'cp_guildTask'>) {
    const { dayValue, dayLimit, weekValue, luckyUser, luckyReward } = tasks;
    this.dayChests = tasks.dayBoxList;
    this.weekChests = tasks.weekBoxList;
    this.m_list_Task.array = tasks.taskList;
    for (const i of WEEK) {
      showChest(this[`m_img_Week${i}`], this[`m_ani_Week${i}`], 'we', i, this.weekChests[i]);
      this[`m_txt_Week${i}`].text = `${weekValue}/${this.weekChests[i].need}`;
    }
    for (const i of DAY) {
      const { need, state } = this.dayChests[i];
      this[`m_txt_Day${i}`].text = need;
      // A chest already taken turns grey but still answers taps, with the preview.
      this[`m_grp_Day${i}`].gray = state === CommonState.reward_already;
      // The chest stands at its share of the day's limit: a need of 60 with a limit of 120 gives
      // 0.5.
      standOnBar(this[`m_grp_Day${i}`], this.m_bar_Day, need / dayLimit);
    }
    // More than the limit still shows a full bar: 150 of 120 gives 1.
    this.m_bar_Day.value = Math.min(1, dayValue / dayLimit);
    this.m_txt_DayPoint.text = dayValue;
    this.m_txt_Reward.text = luckyUser ? getLang(Lang.luckyToday, luckyUser) : getLang(Lang.nobodyLuckyYet);
    // With no reward in the list the item is left as it was, since there is no first entry to
    // draw.
    if (luckyReward.length > 0) this.m_item_Reward.dataChanged(0, plainCell(luckyReward[0], false));
    // Asked with each new value, so the chests' dots are brought up to date along with their
    // states.
    getEntityPoint(['rd_guildTaskGroup1']);
  }
}
