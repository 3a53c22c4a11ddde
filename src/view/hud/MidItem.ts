/*
 * Shows a menu icon with an optional dot and effect, and on a tap follows the entry's link or
 * opens its screen. `dataChanged` stores the entry that the tap handler reads later.
 */
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { getResPath } from '../../defs/util/resPath';
import type { MenuIcon } from '../../model/time/menuIcons';
import { MidItemUI } from '../../ui/zel';

declare module '../../ui/Parts' {
  interface Parts {
    MidItem: MidItem;
  }
}

/** An icon that follows a link, or opens a screen. */
export class MidItem extends MidItemUI {
  /**
   * `declare` narrows the type without creating a field, which could otherwise reset the inherited
   * value to undefined during construction.
   */
  declare dataSource: MenuIcon | undefined;

  override onAwake(): void {
    this.setupRedMap([{ key: prop_PointEntity.rd_default1, pos: [45, -5] }]);
  }

  dataChanged(entry: MenuIcon): void {
    this.dataSource = entry;
    this.m_img_Icon.skin = getResPath(ResType.rt_iconMenu, entry.icon);
    if (entry.showEffect) this.m_ani_Effect.visible = true;
  }

  updateRed(show: boolean): void {
    this.setupRedPoint(prop_PointEntity.rd_default1, show);
  }

  onClickIcon(): void {
    // Without an entry everything is undefined and the tap does nothing. A link wins over a `url`,
    // and any `openType` but 'view' opens a dialog.
    const { linkArr, url, openType, viewInfo, actId } = this.dataSource ?? {};
    // An `actId` of 0 is passed on as undefined.
    const params = actId || undefined;
    if (linkArr) Game.instance.emit(GameEvent.evt_linkTo, linkArr[0], linkArr[1], { isCheck: false });
    else if (!url) return;
    else if (openType === 'view') Scene.loadView(url, viewInfo, params);
    else Scene.loadDialog(url, false, params);
  }
}
