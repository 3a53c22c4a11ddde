import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { dialogs } from '../../platform/screen/dialogs';
import { openScreen } from '../links/openScreen';

/** Links lead to these; the guild's other screens lie above one of them. */
const FOR_MEMBERS: readonly string[] = (
  ['GuildMain', 'GuildCopy', 'GuildCopyDetail', 'GuildDonate', 'GuildTask', 'GuildTreasure'] as const
).map((name) => screens[name].url);

/** Whether the player has left or was sent away, the screens for members give way to the list of guilds. */
export function leaveGuild(): void {
  const lowest = Scene.viewList.find(({ url }) => FOR_MEMBERS.includes(url));
  if (!lowest) return;
  dialogs.closeAll();
  Scene.closeView(lowest.url);
  openScreen(screens.GuildList);
}
