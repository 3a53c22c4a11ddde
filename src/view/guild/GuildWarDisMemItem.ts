import { callHook } from '../../core/bridge/platform';
import { guildPostKey } from '../../defs/enums/guild';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { MemberRow } from '../../model/guild/records';
import { GuildWarDisMemItemUI } from '../../ui/zel';
import { showPresence } from './words';

const field = dsConsts.GuildMember;
const LANG = { contribution: 3100 };
const POSTS = {
  [guildPostKey.chairman]: 5064,
  [guildPostKey.viceChairman]: 5065,
  [guildPostKey.rankFile]: 5066,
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
    this.m_txt_GuildAct.text = getLang(LANG.contribution, member[field.guildAct]);
    showPresence(this.m_txt_OnlineStatus, hours, [ONLINE, HOURS, DAYS]);
    callHook('fixed_nameColor', this, hours > 0 ? DAYS : ONLINE);
  }
}
