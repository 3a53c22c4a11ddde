import { Game } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { type OpenParams, Scene } from '../../core/screen/Scene';
import type { OpenedWith } from '../../core/screen/Screens';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import type { ScreenInfo } from '../../defs/screens/info';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import type { Opener } from './LinkMgr';

export interface Target {
  readonly url: string;
  readonly info?: ScreenInfo;
}

/** Links are named after their screens, with one exception. */
const viewCFs = new Map<number, Target | undefined>(
  Object.entries(LinkMainId).map(([name, id]) => [id, (screens as Readonly<Record<string, Target>>)[name]]),
);
viewCFs.set(LinkMainId.ShortcutReward, screens.Shortcut);

/** Opens a full screen, or a dialog in place of the others; false when it is locked. */
export function openScreen<T extends Target>(screen: T, ...params: OpenedWith<T['url']>): boolean;
export function openScreen({ url, info }: Target, params?: unknown): boolean {
  if (info) Scene.loadView(url, info, params);
  else Scene.loadDialog(url, true, params);
  return !(params as OpenParams | undefined)?.notAllow;
}

export const openView: Opener = function (mainId, subId, linkParam) {
  const own = callHook('fixed_Jumpview', this, mainId, linkParam, subId, Scene);
  if (own) return own.value;
  const screen = viewCFs.get(mainId);
  return screen !== undefined && openScreen(screen, { linkParam, subId });
};

export const openDiolog: Opener = (mainId, subId, linkParam) => {
  const screen = viewCFs.get(mainId);
  return screen !== undefined && openScreen({ url: screen.url }, { linkParam, subId });
};

/** Screens of a guild; who has none is shown the list of guilds. */
export const openGuild: Opener = (mainId, _subId, param) => {
  const hasGuild = Game.getEntity('guildEntity').get(prop_GuildEntity.haveGuild);
  return hasGuild ? openScreen(viewCFs.get(mainId)!, param) : openScreen(screens.GuildList);
};
