/*
 * Lets the player rearrange the fight order locally and sends it when he saves. The entity's list
 * arrives in `cp_heroQuene`, taps on the cells come back as positions, and each change redraws all
 * the cells. `m_data` holds the order that will be saved, `m_selectNum` the first tap of a pair.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { HeroQuene as event } from '../../defs/screens/statics';
import type { LineUpPlace } from '../../model/hero/lineUp';
import { HeroQueneUI } from '../../ui/zel';
import { HeroQueneItem } from './HeroQueneItem';

const NONE = -1;

/** The order in which the heroes stand in a fight. Two taps let two of them change places. */
export class HeroQuene extends HeroQueneUI {
  static url = screens.HeroQuene.url;
  static readonly HERO_SELECT = event.HERO_SELECT;

  private m_data: readonly LineUpPlace[] = [];
  private m_selectNum = NONE;

  override onAwake(): void {
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_heroQuene');
  }

  set cp_heroQuene(places: readonly LineUpPlace[]) {
    this.m_data = places;
    // A new list drops swaps not yet saved, and a first tap too, since its position may now hold
    // another hero.
    this.m_selectNum = NONE;
    this.showHeroes();
  }

  private showHeroes(): void {
    this.m_grp_Hero.destroyChildren();
    this.m_data.forEach((place, i) => {
      const cell = this.m_grp_Hero.add(new HeroQueneItem());
      cell.on(HeroQuene.HERO_SELECT, this, this.onSelect);
      // `pos` and `isSelect` follow the spread so that they win over fields of the same name.
      cell.dataChanged({ ...place, pos: i, isSelect: i === this.m_selectNum });
    });
  }

  private onSelect(index: number): void {
    const { m_selectNum: first } = this;
    if (first === NONE) {
      this.m_selectNum = index;
    } else {
      this.m_selectNum = NONE;
      const places = [...this.m_data];
      // From A B C D, taps on 0 and 2 give C B A D. Two taps on the same cell just take the
      // selection back. The swap is made in a copy, so the list received from the entity stays
      // unchanged.
      [places[first], places[index]] = [places[index], places[first]];
      this.m_data = places;
    }
    this.showHeroes();
  }

  onClickSave(): void {
    exeCmd(cmdID.saveFightList, { fightArr: this.m_data.map(({ heroId }) => heroId) }, this);
  }
  on_cmd_heroManager_saveFightList(answer: Answer): void {
    // Without an answer the dialog stays open with the arranged order, and the player can save
    // again.
    if (!isUnanswered(answer)) this.close();
  }
}
