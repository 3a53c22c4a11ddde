import { Scene } from '../../core/screen/Scene';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { screens } from '../../defs/screens/screens';
import type { GuildRow } from '../../model/guild/membership';
import { GuildListUI } from '../../ui/zel';
import { welcomeBy } from '../../widgets/controls/welcomeBy';
import { openScreen } from '../links/openScreen';

/** The guilds of the server, for a player who has none. */
export class GuildList extends GuildListUI {
  static url = screens.GuildList.url;
  static info = screens.GuildList.info;

  override onAwake(): void {
    welcomeBy(this.m_list_Guild, this.m_img_Host, this.m_img_Castle);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildList');
  }

  /** The server tells it before it answers who founds or joins, and also when an application was accepted. */
  set haveGuild(isMember: boolean) {
    if (!isMember) return;
    Scene.closeView(screens.GuildList.url);
    openScreen(screens.GuildMain);
  }

  set cp_guildList(rows: GuildRow[]) {
    this.m_list_Guild.array = rows;
  }

  onClickSearch(): void {
    Scene.loadDialog(screens.GuildSearch.url);
  }
  onClickCreate(): void {
    Scene.loadDialog(screens.GuildCreate.url);
  }
}
