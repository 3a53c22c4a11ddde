/*
 * Shows the guild's level, its member list and how many of its seats are taken, filled through
 * setters from guildEntity.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { levelText } from '../../rules/text/levelText';
import { GuildMemberUI } from '../../ui/zel';

const USUAL_SEATS = 90;

/** The members, by their standing. */
export class GuildMember extends GuildMemberUI {
  static url = screens.GuildMember.url;
  static info = screens.GuildMember.info;

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_memberList');
    getEntityInfo('guildEntity');
  }

  set lvl(level: number) {
    // Caption and level are joined without a space, so any gap has to come from the texts.
    this.m_txt_Lvl.text = getLang(Lang.guildLevel) + levelText(level);
  }

  set cp_memberList({ memberArr, guildPopulation, maxMember }: Value<'guildEntity', 'cp_memberList'>) {
    this.m_list_Member.array = memberArr;
    // A population of 0 or none counts as 1, and a missing maximum as the usual seats, which reads
    // 1/90.
    this.m_txt_Num.text = `${guildPopulation || 1}/${maxMember || USUAL_SEATS}`;
  }
}
