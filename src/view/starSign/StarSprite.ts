/*
 * Lists the places for star signs and marks them with red dots. Enabling the view asks for
 * cp_starList; its setter fills the list and then asks for the dots, which arrive through
 * rd_starSpriteList and are laid over the rows.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { prop_HeartStuntEntity } from '../../defs/models/heartStuntEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { SignPlace } from '../../model/starSign/signing';
import { StarSpriteUI } from '../../ui/zel';
import { type DotPair, markRowsTwice } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import { welcomeBy } from '../../widgets/controls/welcomeBy';

/** The player's places for star signs. */
export class StarSprite extends StarSpriteUI {
  static url = screens.StarSprite.url;
  static info = screens.StarSprite.info;

  override onAwake(): void {
    this.watch('heartStuntEntity', prop_HeartStuntEntity);
    this.watch('pointEntity', prop_PointEntity);
    welcomeBy(this.m_list_Star, this.m_img_Host, this.m_img_Castle);
  }

  override onEnable(): void {
    getEntityInfo('heartStuntEntity', 'cp_starList');
    tellReady(this);
  }

  set cp_starList(places: SignPlace[]) {
    this.m_list_Star.array = places;
    // The dots are asked for after the list has its array, because they are marked on the rows of
    // that list.
    getEntityPoint(['rd_starSpriteList']);
  }
  set rd_starSpriteList(dots: readonly DotPair[]) {
    markRowsTwice(this.m_list_Star, dots);
  }
}
