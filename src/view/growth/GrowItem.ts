/*
 * Draws one row of the growth list and leads to the screen behind it. The row brings its type,
 * texts and open state, while the red dot and the boosts may be absent and then count as unlit and
 * none. A press reads the same row again, so look and behaviour follow one record.
 */
import { Game } from '../../core/app/Game';
import { ResType } from '../../defs/consts/resources';
import { practiceTypeKey as practice } from '../../defs/enums/heroes';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { GrowRow } from '../../model/user/growList';
import { GrowItemUI } from '../../ui/zel';
import type { Marked } from '../../widgets/controls/rows';
import { openScreen, type Target } from '../links/openScreen';
import { type Boosts, showBoosts } from './boosts';

/**
 * The record type demands a screen for each row type, so a new type does not compile until it has
 * one here.
 */
const SCREENS: Readonly<Record<GrowRow['type'], Target>> = {
  [practice.role]: screens.UnlockJob,
  [practice.magister]: screens.MagicSchool,
  [practice.gift]: screens.PetMain,
  [practice.wing]: screens.FairyMain,
  [practice.medal]: screens.MedalMain,
  [practice.rebirth]: screens.TeamRating,
  [practice.heart]: screens.StarSprite,
  [practice.lotus]: screens.MaidCafe,
};

/**
 * Two badges may share a place because GrowMain gives petUpStar to one type of row and the wing
 * boosts to another. The two wing boosts can show together, so they stand 38 apart.
 */
const BADGES = { petUpStar: [5, 120], wingStrength: [5, 120], wingStrengthCrit: [5, 82] } as const;
const Ink = { open: '#ffffff', locked: '#ff6f6f' };

/** One road of the growth hub. */
export class GrowItem extends GrowItemUI {
  declare dataSource: Marked<GrowRow> & { buff?: Boosts };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [550, 0] }]);
  }

  dataChanged(): void {
    const { type, open, title, des, buff = {}, [dot.rd_default1]: isLit = false } = this.dataSource;
    this.m_img_Bg.skin = getResPath(ResType.rt_growItemBg, type);
    this.m_img_Bg.gray = !open;
    this.m_txt_Title.text = title;
    this.m_txt_Desc.text = des;
    this.m_txt_Desc.color = open ? Ink.open : Ink.locked;
    this.setupRedPoint(dot.rd_default1, isLit);
    showBoosts(this, buff, BADGES);
  }

  onClickImgBg(): void {
    const { type, open, des } = this.dataSource;
    // A locked row opens nothing; its description appears as a message instead.
    if (open) openScreen(SCREENS[type]);
    else Game.instance.msgBox(des);
  }
}
