/*
 * Shows the root view and starts the city music only if the city was really entered; after a
 * failure with no battle present it returns to the normal battle.
 */
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { Music } from '../../defs/consts/sounds';
import { LinkMainId } from '../../defs/screens/links';
import { BattleMgr } from '../../battle/BattleMgr';

/** Leads into the city, with the goddess's link straight to her. */
export function enterMainCity(mainId: number = LinkMainId.MainCity): boolean {
  const isEntered = BattleMgr.enterCity(mainId === LinkMainId.Girl);
  if (isEntered) {
    Scene.showRootView(true, true);
    Game.instance.playMusic(Music.city);
  } else if (!BattleMgr.battle) {
    BattleMgr.backToNormalBattle();
  }
  return isEntered;
}
