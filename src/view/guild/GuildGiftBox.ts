/*
 * Lists the guild's red envelopes and the player's contribution. The answer to `cp_guildGiftBox`
 * fills the rows and then asks for their dots, which come back through `rd_guildGiftBoxList` and
 * are marked on the rows.
 */
import { getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { GuildGiftBoxUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { welcomeBy } from '../../widgets/controls/welcomeBy';

/** The red envelopes that have not expired. */
export class GuildGiftBox extends GuildGiftBoxUI {
  static url = screens.GuildGiftBox.url;
  static info = screens.GuildGiftBox.info;

  override onAwake(): void {
    welcomeBy(this.m_list_Gifts, this.m_img_Host, this.m_img_Castle);
    this.watch('pointEntity', prop_PointEntity);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildGiftBox');
  }

  set cp_guildGiftBox({ donate, boxList }: Value<'guildEntity', 'cp_guildGiftBox'>) {
    this.m_txt_Donate.text = getLang(Lang.myContribution, donate);
    this.m_list_Gifts.array = boxList;
    this.m_txt_Empty.visible = boxList.length === 0;
    // Asked after the rows are in place, because the dots arrive as a plain array without ids and
    // are matched to the rows by position.
    getEntityPoint(['rd_guildGiftBoxList']);
  }

  set rd_guildGiftBoxList(dots: boolean[]) {
    // A different order in the dots than in `boxList` would mark the wrong envelopes.
    markRows(this.m_list_Gifts, dots);
  }
}
