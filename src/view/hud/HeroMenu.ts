/*
 * Shows up to four heroes above certain screens, with the name and combat value of the current
 * one. The header number of the shown screen decides whether the menu and its extra button are
 * visible. Hero lists and dots are requested by command and arrive through the setters, which pass
 * them on to the items. A screen names its growth with `updateRedType` before `updateRed` can ask
 * for matching dots.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import * as Lang from '../../defs/lang';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { HeroSlot } from '../../model/hero/lineUp';
import { HeroMenuUI } from '../../ui/zel';
import { followScreens } from '../../widgets/controls/followScreens';
import type { HeroItem } from './HeroItem';

/** The headers with the own heroes; two of them have a button more. */
const Header = { heroes: 3, pets: 4, inherit: 5 };

/** The player's heroes above the screens that work on one of them. */
export class HeroMenu extends HeroMenuUI {
  /** The growth that the dots stand for. */
  private m_type = 0;

  override onAwake(): void {
    followScreens(this, ({ header }) => {
      // Header 3 shows the heroes alone, 4 adds the pet button, 5 the inherit button; 2 or 6 hides
      // everything.
      this.visible = header >= Header.heroes && header <= Header.inherit;
      this.m_img_Pet.visible = header === Header.pets;
      this.m_img_Inherit.visible = header === Header.inherit;
    });
    this.setupRedMap([{ key: prop_PointEntity.rd_inheritBag, pos: [65, 0], parent: this.m_img_Inherit }]);
    this.watch('pointEntity', prop_PointEntity);
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_heroList');
  }

  private get slots(): readonly HeroItem[] {
    return [this.m_heroItem0, this.m_heroItem1, this.m_heroItem2, this.m_heroItem3];
  }

  getViewInfo(): void {
    getEntityInfo('heroManagerEntity', 'cp_heroList');
  }

  /**
   * The index itself is not used: asking for the whole list again renews the selection marks, name
   * and combat value together.
   */
  set cp_heroChange(_index: number) {
    this.getViewInfo();
  }

  set cp_heroList({ curHero, heroList }: { curHero?: HeroSlot; heroList: readonly HeroSlot[] }) {
    // A list of two fills the first two items and leaves the others as they were; entries after
    // the fourth have no item.
    this.slots.forEach((slot, i) => heroList[i] && slot.dataChanged(heroList[i]));
    if (!curHero?.heroCfg) return;
    this.m_txt_Name.text = getLang(curHero.heroCfg[t_hero_name] ?? 0);
    this.m_txt_Combat.text = `${getLang(Lang.combatWord)}  ${curHero.combat ?? 0}`;
  }

  // ---- red dots

  updateRedType(family: number): void {
    // Stores the family without asking for dots, so the old ones stay until `updateRed` is called
    // with the same family.
    this.m_type = family;
  }
  updateRed(family: number, extra?: unknown): void {
    // With `m_type` at 2, a call for family 3 is dropped, so it cannot overwrite the dots of the
    // current growth.
    if (family === this.m_type) getEntityPoint(['rd_heroMenuGrup1'], [{ ut: family, ext: extra }]);
  }
  set rd_heroMenuGrup1(dots: readonly boolean[]) {
    // A missing entry counts as false and clears the dot.
    this.slots.forEach((slot, i) => slot.updateRed(dots[i] ?? false));
  }
  set rd_inheritBag(show: boolean) {
    this.setupRedPoint(prop_PointEntity.rd_inheritBag, show);
  }

  // ---- taps

  onClickQuene(): void {
    Scene.loadDialog(screens.HeroQuene.url);
  }
  onClickPet(): void {
    Scene.loadView(screens.ShopPet.url, screens.ShopPet.info);
  }
  onClickInherit(): void {
    Scene.loadDialog(screens.InheritEquipBag.url);
  }
}
