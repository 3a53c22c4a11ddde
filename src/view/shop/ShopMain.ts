/*
 * Shows five tiles that each lead to a merchant's screen. Three of them carry red dots, and the
 * state of those is asked for again whenever the screen is enabled or refreshed. On opening, the
 * tiles grow from nothing with an elastic swing, and the growth is stopped when the screen is
 * destroyed.
 */
import { elasticOut } from '../../platform/clock/ease';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { Box } from '../../platform/controls/Box';
import { getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { screens } from '../../defs/screens/screens';
import { dialogs } from '../../platform/screen/dialogs';
import { ShopMainUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { gameMenu } from '../hud/GameMenu';

const GROWING = 2000;

/** The ways to the five merchants. */
export class ShopMain extends ShopMainUI {
  static url = screens.ShopMain.url;
  static info = screens.ShopMain.info;

  /**
   * Opening and destroying both go through this list, so a new tile must be added here to be
   * animated and stopped.
   */
  private get tiles(): Box[] {
    return [this.m_grp_Groce, this.m_grp_Mystic, this.m_grp_Pet, this.m_grp_Seckill, this.m_grp_Arena];
  }

  override onAwake(): void {
    // The grocer and the arena have no dot.
    hangDots(this, {
      rd_shopPet: this.m_grp_Pet,
      rd_shopSeckill: this.m_grp_Seckill,
      rd_shopMystic: this.m_grp_Mystic,
    });
  }

  override onEnable(): void {
    this.onRefresh();
    gameMenu()?.updateMainMenuRed();
  }
  override onRefresh(): void {
    getEntityPoint(['rd_shopGroup1']);
  }

  override onOpened(): void {
    for (const tile of this.tiles) {
      // A tile may still be growing from the last opening; without the stop, two tweens would set
      // its scale at once.
      stopTweens(tile);
      tile.scale = 0;
      tween(tile, { scaleX: 1, scaleY: 1 }, { ms: GROWING, ease: elasticOut });
    }
  }

  override onDestroy(): void {
    // Keeps a tween of up to two seconds from going on with tiles of a destroyed screen.
    for (const tile of this.tiles) stopTweens(tile);
  }

  onClickGroce(): void {
    Scene.loadView(screens.ShopGroceries.url, screens.ShopGroceries.info);
  }
  onClickMystic(): void {
    Scene.loadView(screens.ShopMystic.url, screens.ShopMystic.info);
  }
  onClickPet(): void {
    // The lever lies there, and one pull takes diamonds.
    dialogs.coverFinger('brief');
    Scene.loadView(screens.ShopPet.url, screens.ShopPet.info);
  }
  onClickSeckill(): void {
    Scene.loadView(screens.ShopSeckill.url, screens.ShopSeckill.info);
  }
  onClickArena(): void {
    Scene.loadView(screens.ShopArena.url, screens.ShopArena.info);
  }
}
