/*
 * Lists the pets a hero can show, together with a portrait of their owner. Two followed values
 * drive it: the pets decide the rows, the empty note and whether the portrait is visible, while
 * the hero info decides only which picture it has. Neither setter reads what the other has set, so
 * they may arrive in either order.
 */
import type { Value } from '../../core/model/inferred';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import type { PetChoice } from '../../model/pet/lists';
import { PetChangeUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { portraitOf } from './petLooks';

/** With more rows the owner would stand behind them. */
const MOST_PETS = 4;

/** Chooses the pet that a hero shows. */
export class PetChange extends PetChangeUI {
  static url = screens.PetChange.url;
  static info = screens.PetChange.info;

  override onAwake(): void {
    this.follow('heroTalismanEntity', prop_HeroTalismanEntity, 'cp_petChange');
    this.follow('heroManagerEntity', prop_HeroManagerEntity, 'cp_roleHeroInfo');
  }

  set cp_petChange(pets: PetChoice[]) {
    this.m_list_Pet.array = pets;
    noteWhenEmpty(this.m_list_Pet, pets.length === 0);
    // Four pets still leave room for the owner; a fifth hides the portrait.
    this.m_img_Owner.visible = pets.length <= MOST_PETS;
  }

  set cp_roleHeroInfo(hero: Value<'heroManagerEntity', 'cp_roleHeroInfo'>) {
    this.m_img_Owner.skin = portraitOf(hero);
  }
}
