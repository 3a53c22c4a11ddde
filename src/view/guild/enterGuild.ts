import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { openScreen } from '../links/openScreen';

/** The list of guilds gives way to the guild's own screen. */
export function enterGuild(): void {
  Scene.closeView(screens.GuildList.url);
  openScreen(screens.GuildMain);
}
