/*
 * Shows one row of a reward list for the world boss, whose type decides both the wording of the
 * title and whether anything can be claimed by hand. The list hands over a record as dataSource,
 * and dataChanged redraws the whole cell from it. Only rows for damage show progress and the
 * receive group; a click there sends a command and leaves the record as it is, so the cell changes
 * when new data is drawn.
 */
import { exeCmd } from '../../../core/model/commands';
import { CommonState } from '../../../defs/consts/states';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { cmdID } from '../../../defs/models/worldBossEntity';
import { getLang } from '../../../defs/util/lang';
import type { DamageRow } from '../../../model/boss/world/damageRewards';
import { GUILD_TIERS, type RewardRow } from '../../../model/boss/world/rankRewards';
import { formatByWan } from '../../../rules/text/numbers';
import { WorldBossRewardItemUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { asShellLikes, countedCell } from '../bossCells';
import type { Marked } from './markCells';

const DOT = [85, -3] as const;
const SCALE = 0.8;

/**
 * Takes undefined as well, because the damage fields are optional in the record and dataChanged
 * formats them for rank rows too, where the text is hidden.
 */
const rounded = (damage: number | undefined): string => formatByWan(damage, 0, 1);

/** A tier of guilds, a place, or a step of damage, with what it brings. */
export class WorldBossRewardItem extends WorldBossRewardItemUI {
  /**
   * With declare this only narrows the type of the inherited property. A real field here could
   * overwrite what the base class has set.
   */
  declare dataSource: RewardRow & Partial<DamageRow> & Marked;

  /**
   * The dot must be registered here under the same key that dataChanged later switches.
   */
  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: DOT, parent: this.m_btn_Receive }]);
    explainItems(this.m_grp_Reward);
  }

  /**
   * Ranks count from 0. For a single place, rank 0 reads as place 1. For guild tiers, GUILD_TIERS
   * holds the last place of each tier: if it began 1, 3, 10, then rank 1 would read 2 to 3, and
   * rank 0, having no tier before it, would start at 1.
   */
  private get title(): string {
    const { type, rank, needDamage } = this.dataSource;
    if (type === CommonState.boss_reward_damage) return getLang(Lang.rewardFromDamage, rounded(needDamage));
    if (type === CommonState.boss_reward_output) return getLang(Lang.rewardPlace, rank + 1);
    return getLang(Lang.rewardPlaces, (GUILD_TIERS[rank - 1] ?? 0) + 1, GUILD_TIERS[rank]);
  }

  /**
   * Sets each part again for every record, hidden or not, so that nothing of an earlier record
   * stays in the cell.
   */
  dataChanged(): void {
    const { type, reward, curDamage, needDamage, state, red } = this.dataSource;
    this.m_txt_Title.text = this.title;
    this.m_txt_Damage.visible = this.m_grp_Receive.visible = type === CommonState.boss_reward_damage;
    this.m_txt_Damage.text = `${rounded(curDamage)}/${rounded(needDamage)}`;
    this.m_btn_Receive.visible = state === CommonState.reward_can;
    this.m_img_Receive.visible = state === CommonState.reward_already;
    showItems(this.m_grp_Reward, reward.map(countedCell).map(asShellLikes), SCALE);
    // A flag that has not come yet is undefined and counts as no dot.
    this.setupRedPoint(dot.rd_default1, red === true);
  }

  onClickReceive(): void {
    const { state, rank } = this.dataSource;
    // The row's rank doubles as the index of the damage step. In any other state the click does
    // nothing.
    if (state === CommonState.reward_can) exeCmd(cmdID.getCSWbossDamageReward, { index: rank });
  }
}
