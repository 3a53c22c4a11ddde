import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import type { PetChoice } from '../../model/pet/lists';
import { PetChangeUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';

/** Chooses the pet that a hero shows. */
export class PetChange extends PetChangeUI {
  static url = screens.PetChange.url;
  static info = screens.PetChange.info;

  override onAwake(): void {
    this.follow('heroTalismanEntity', prop_HeroTalismanEntity, 'cp_petChange');
  }

  set cp_petChange(pets: PetChoice[]) {
    this.m_list_Pet.array = pets;
    noteWhenEmpty(this.m_list_Pet, pets.length === 0);
  }
}
