/*
 * Draws one row of a ranking: the place, its holder with the damage done, and the rewards for it.
 * The same cell serves players and guilds, and a place that nobody holds still shows its rewards.
 * Clicks on the rewards are bound once on awake, while dataChanged redraws the rest.
 */
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { Place } from '../../../model/boss/world/ranks';
import { formatByWan } from '../../../rules/text/numbers';
import { WorldBossRankItemUI } from '../../../ui/zel';
import { showItems } from '../../../widgets/controls/itemStrip';
import { showPlace } from '../results/resultParts';
import { explainItems } from '../../../widgets/controls/rewardCells';
import { countedCell } from '../bossCells';

const SCALE = 0.65;

/** A place with the player or the guild that holds it. */
export class WorldBossRankItem extends WorldBossRankItemUI {
  declare dataSource: Place;

  override onAwake(): void {
    explainItems(this.m_grp_Reward);
  }

  dataChanged(): void {
    const { rank, reward, userInfo, guildInfo } = this.dataSource;
    // A guild comes before a player if the row has both, and the name below follows the same
    // order.
    const holder = guildInfo ?? userInfo;
    showPlace(this.m_img_Rank, this.m_txt_Rank, rank);
    // Name and damage give way to the note for an empty place, and both sides are set each time
    // because a cell can be given another row.
    this.m_txt_Name.visible = this.m_txt_Damage.visible = holder !== undefined;
    this.m_txt_Empty.visible = holder === undefined;
    this.m_txt_Name.text = guildInfo?.guildName ?? userInfo?.nickName ?? '';
    this.m_txt_Damage.text = getLang(Lang.bossDamage, formatByWan(holder?.hurt));
    showItems(this.m_grp_Reward, reward.map(countedCell), SCALE);
  }
}
