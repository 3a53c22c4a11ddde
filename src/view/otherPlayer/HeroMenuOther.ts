/*
 * Shows the heroes of the looked-at player in a bar that stays across several pages. Two switches
 * hide it: visible follows the header of the current screen, and alpha hides old heroes until the
 * next list arrives. A change of hero asks for the whole list again, and its answer fills the
 * places, the name and the combat value.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_hero_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { cellText } from '../../rules/text/cellText';
import { HeroMenuOtherUI } from '../../ui/otherPlayer';
import { followScreens } from '../../widgets/controls/followScreens';

const HEADER = 6;
const PLACES = [0, 1, 2, 3] as const;

/** The bar with another player's heroes, above all of his pages. */
export class HeroMenuOther extends HeroMenuOtherUI {
  override onAwake(): void {
    followScreens(this, ({ header }) => {
      this.visible = header === HEADER;
      // The next player's page must not open with these heroes.
      if (!Scene.viewList.some(({ url }) => url === screens.RoleMainOther.url)) this.alpha = 0;
    });
    this.watch('enemyManagerEntity', prop_EnemyManagerEntity);
  }

  getViewInfo(): void {
    getEntityInfo('enemyManagerEntity', 'cp_heroList');
  }

  set cp_heroChange(_index: number) {
    this.getViewInfo();
  }

  set cp_heroList({ curHero, heroList }: Value<'enemyManagerEntity', 'cp_heroList'>) {
    this.alpha = 1;
    // Goes through the fixed places, not the list, so with two heroes the places 2 and 3 are
    // handed undefined and do not keep an earlier player's hero.
    for (const place of PLACES) this[`m_heroItem${place}`].dataChanged(heroList[place]);
    // Name and combat are written for a hero in the normal state; otherwise they stay as they are.
    if (curHero.state !== CommonState.hero_normal) return;
    this.m_txt_Name.text = cellText(curHero.heroCfg?.[t_hero_name]);
    this.m_txt_Combat.text = `${getLang(Lang.combatWord)}  ${curHero.combat}`;
  }
}
