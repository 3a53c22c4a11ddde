import { Game } from '../../core/app/Game';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { LinkMainId } from '../../defs/screens/links';
import { getLang } from '../../defs/util/lang';
import { BattleMgr } from '../BattleMgr';

/** The pages from which the kinds are entered, as links. */
export const PAGES = {
  destiny: [LinkMainId.BossWar, 2],
  illusion: [LinkMainId.BossWar, 3],
  devil: [LinkMainId.DevilField],
  guildBoss: [LinkMainId.DevilField, 4],
} as const;

type Page = (typeof PAGES)[keyof typeof PAGES];

/** Back to the field, with a page of bosses open. The guild boss's page does not open while he is fought. */
export function leaveTo(page: Page): void {
  BattleMgr.backToNormalBattle();
  Game.instance.emit(GameEvent.evt_linkTo, ...page);
}

/** The boss's time is up. */
export function beSentTo(page: Page): void {
  Game.instance.error(getLang(Lang.bossHasLeft));
  leaveTo(page);
}
