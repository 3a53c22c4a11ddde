/*
 * Shows who has applied to the guild, beside the count of its members. The screen subscribes once
 * on waking, and each later value replaces the whole list, so rows are not added or removed singly
 * here.
 */
import type { Value } from '../../core/model/inferred';
import * as Lang from '../../defs/lang';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { GuildApplyUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';

/** Those who wait to be let in. */
export class GuildApply extends GuildApplyUI {
  static url = screens.GuildApply.url;

  override onAwake(): void {
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildApplyList');
  }

  set cp_guildApplyList({
    applylist,
    guildPopulation,
    maxMember,
  }: Value<'guildEntity', 'cp_guildApplyList'>) {
    this.m_txt_MemberNum.text = getLang(Lang.guildMembers, guildPopulation, maxMember);
    this.m_list_Apply.array = applylist;
    // The flag is passed on each update, false included, so the note follows the list both ways.
    noteWhenEmpty(this.m_list_Apply, applylist.length === 0);
  }
}
