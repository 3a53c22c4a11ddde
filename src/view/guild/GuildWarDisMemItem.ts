/*
 * Fills one member row with name, post, war contribution and presence, read from the member record
 * by the keys of the protocol.
 */
import { callHook } from '../../core/bridge/platform';
import { guildPostKey } from '../../defs/enums/guild';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { MemberRow } from '../../model/guild/records';
import { GuildWarDisMemItemUI } from '../../ui/zel';
import { showPresence } from './words';

const field = dsConsts.GuildMember;
const POSTS = {
  [guildPostKey.chairman]: Lang.chairman,
  [guildPostKey.viceChairman]: Lang.viceChairman,
  [guildPostKey.rankFile]: Lang.guildMember,
};
const [ONLINE, HOURS, DAYS] = [103, 152, 203];

/** A member to whom something can be handed out. */
export class GuildWarDisMemItem extends GuildWarDisMemItemUI {
  declare dataSource: MemberRow;

  dataChanged(): void {
    const { memberData: member } = this.dataSource;
    const hours = member[field.offlineHour];
    this.m_txt_NickName.text = member[field.nickName];
    this.m_txt_Position.text = getLang(POSTS[member[field.position]]);
    this.m_txt_GuildAct.text = getLang(Lang.warContribution, member[field.guildAct]);
    showPresence(this.m_txt_OnlineStatus, hours, [ONLINE, HOURS, DAYS]);
    // Two cases are enough here, while showPresence gets all three values: zero offline hours pass
    // ONLINE, and one hour already passes DAYS, never HOURS.
    callHook('fixed_nameColor', this, hours > 0 ? DAYS : ONLINE);
  }
}
