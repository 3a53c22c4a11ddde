/*
 * Lets the player choose with arrows who may join and from what level, and sends both on
 * confirming. The setter loads the current choice, step moves and shows it, and until the
 * confirmation the changes stay in this dialog.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { GuildSettingUI } from '../../ui/zel';
import { wordOf } from './words';

const CONDITIONS = 3;

/**
 * Adding count first keeps a step back from turning negative: wrap(-1, 3) is 2, and wrap(3, 3) is
 * 0.
 */
const wrap = (index: number, count: number): number => (index + count) % count;

/** Who may join. */
export class GuildSetting extends GuildSettingUI {
  static url = screens.GuildSetting.url;

  /** From 1. */
  private condition = 1;
  private levelIndex = 0;
  private levels: readonly string[] = [];

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildSetting');
  }

  /** Asking again would lose the choice. */
  override onRefresh(): void {}

  set cp_guildSetting({ joinCon, joinLvl, conditionsLevel }: Value<'guildEntity', 'cp_guildSetting'>) {
    this.condition = joinCon;
    this.levels = conditionsLevel;
    // The list holds strings, so level 30 is sought as '30'. One that is not found gives -1, which
    // is raised to 0, the first entry.
    this.levelIndex = Math.max(0, conditionsLevel.indexOf(String(joinLvl)));
    // Moves nothing and just writes both labels.
    this.step(0, 0);
  }

  private step(conditions: number, levels: number): void {
    // The condition counts from 1 but wraps from 0, hence the shift: one step on from 3 gives
    // wrap(3, 3) + 1 = 1, one back from 1 gives 3.
    this.condition = wrap(this.condition - 1 + conditions, CONDITIONS) + 1;
    // Needs at least one level, as the remainder by 0 is NaN.
    this.levelIndex = wrap(this.levelIndex + levels, this.levels.length);
    this.m_txt_JoinCon.text = wordOf(Lang.joiningConditions, this.condition);
    this.m_txt_Lvl.text = this.levels[this.levelIndex];
  }
  onClickLastCon(): void {
    this.step(-1, 0);
  }
  onClickNextCon(): void {
    this.step(1, 0);
  }
  onClickLastLvl(): void {
    this.step(0, -1);
  }
  onClickNextLvl(): void {
    this.step(0, 1);
  }

  onClickConfirm(): void {
    // The level goes out as the string from the list.
    exeCmd(cmdID.guildSetting, { joinCon: this.condition, joinLvl: this.levels[this.levelIndex] }, this);
  }

  on_cmd_guild_guildSetting({ errorId }: AnswerTo<'cmd_guild_guildSetting'>): void {
    // The guild is dissolved where this button was.
    if (errorId === undefined) this.closeTapped('untilRestNarrow');
  }
}
