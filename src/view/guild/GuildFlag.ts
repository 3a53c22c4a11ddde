/*
 * Shows the flag's level, the player's title and the properties the flag gives now and at the next
 * level. The screen follows `cp_guildFlag`, whose setter fills the texts and keeps the player's
 * own member record. `onClickDetail` needs that record to open the nobility screen.
 */
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { c_guildLvl_id, c_guildLvl_props } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { MemberRow } from '../../model/guild/records';
import type { Flag } from '../../model/guild/titles';
import { getPropHtmlString } from '../../rules/text/properties';
import { GuildFlagUI } from '../../ui/zel';
import { GuildNobility } from './GuildNobility';
import { titleName } from './words';

const STYLE = 3;

/** What the guild's flag adds to every hero, now and at the next level. */
export class GuildFlag extends GuildFlagUI {
  static url = screens.GuildFlag.url;
  static info = screens.GuildFlag.info;

  /**
   * Undefined until the first answer; a tap on the details before then does nothing.
   */
  private own: MemberRow | undefined;

  override onAwake(): void {
    // The styles belong to the blocks and not to their content, so setting them once is enough for
    // later answers.
    for (const block of [this.m_div_PreValue, this.m_div_NextValue])
      Object.assign(block.style, getStyle(STYLE));
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildFlag');
  }

  set cp_guildFlag({ c_guildLvl_cur: now, c_guildLvl_next: next, addScale, ennoble, myData }: Flag) {
    this.own = myData;
    // Either level can be null, hence the optional access here and below.
    this.m_txt_FlagLv.text = getLang(Lang.flagLevel, now?.[c_guildLvl_id]);
    this.m_txt_Title.text = titleName(ennoble);
    // The bonus comes in hundredths: 250 is shown as 2.5.
    this.m_txt_AddValue.text = getLang(Lang.flagBonus, addScale / 100);
    this.m_div_PreValue.innerHTML = getPropHtmlString(now?.[c_guildLvl_props], true, 355, 303);
    this.m_div_NextValue.innerHTML = getPropHtmlString(next?.[c_guildLvl_props], true, 355, 103);
    // At the top level there is no next row, and the block is hidden whatever text it was given.
    this.m_div_NextValue.visible = next !== null;
  }

  onClickDetail(): void {
    // Opens the same screen that serves other purposes too; `openType.detail` picks the mode, and
    // the record says whose title to show.
    const { url, info2, openType } = GuildNobility;
    if (this.own) Scene.loadView(url, info2, { userInfo: this.own, openType: openType.detail });
  }
}
