/*
 * Builds the row of icons at the top of the city from a fixed list and keeps their red dots up to
 * date. Values of the watched entities arrive through the setters, which look up the icon by its
 * number in the list. The icons must therefore be built before the watching starts, as `onAwake`
 * does.
 */
import { followFit } from '../../core/bridge/followFit';
import { platform } from '../../core/bridge/platform';
import { getEntityPoint } from '../../core/model/commands';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { CityTopMenu as statics } from '../../defs/screens/statics';
import { CityTopMenuUI } from '../../ui/zel';
import { inCity } from '../../widgets/controls/followScreens';
import { showWhile } from './following';
import { MidItem } from './MidItem';

/** Icons by the numbers in their list. */
const Icon = { sign: 2, guildGift: 7 };

/** The lists, settings and gifts at the top of the city. */
export class CityTopMenu extends CityTopMenuUI {
  static iconCfg = statics.iconCfg;

  override onAwake(): void {
    // The layout's own distance is read once, before following the fit; adding to the current
    // `top` would pile up with each change. With 10, a notch of 40 and 15 above, the menu sits at
    // 35.
    const { top } = this;
    followFit(this, ({ above, notch }) => (this.top = top + notch - above));
    this.mouseThrough = true;
    showWhile(this, inCity, () => this.updateRed());
    this.addMenuItem();
    this.watch('pointEntity', prop_PointEntity);
    this.follow('guildEntity', prop_GuildEntity, 'cp_guildGiftPackFinish');
  }

  private addMenuItem(): void {
    this.m_grp_Content.destroyChildren();
    for (const icon of statics.iconCfg) {
      // An icon that the platform ignores gets no cell, which is why the callers of `getItem` must
      // allow for undefined.
      if (icon.ignoreId !== undefined && platform.ignore(icon.ignoreId)) continue;
      const cell = this.m_grp_Content.add(new MidItem());
      cell.name = icon.icon;
      cell.dataChanged(icon);
    }
  }

  getItem(actId: number): MidItem | undefined {
    // The cast holds because `addMenuItem` empties the group and then adds nothing but `MidItem`
    // cells.
    return (this.m_grp_Content.children as readonly MidItem[]).find((one) => one.dataSource?.actId === actId);
  }

  override onRefresh(): void {
    super.onRefresh();
    this.updateRed();
  }
  updateRed(): void {
    getEntityPoint(['rd_cityTopMenuGroup1']);
  }
  set rd_homeSignIn(show: boolean) {
    this.getItem(Icon.sign)?.updateRed(show);
  }
  set rd_homeGuildGift(show: boolean) {
    this.getItem(Icon.guildGift)?.updateRed(show);
  }

  /** Once all gifts are claimed, their icon leaves. */
  set cp_guildGiftPackFinish(isFinished: boolean) {
    const icon = this.getItem(Icon.guildGift);
    if (icon) icon.visible = !isFinished;
  }
}
