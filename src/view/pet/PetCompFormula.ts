/*
 * Follows the special compound formulas and hands each array it receives straight to the list, so
 * a new delivery replaces all the rows at once.
 */
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import type { PetFormula } from '../../model/pet/composing';
import { PetCompFormulaUI } from '../../ui/zel';

/** The pets that come from a certain pair. */
export class PetCompFormula extends PetCompFormulaUI {
  static url = screens.PetCompFormula.url;

  override onAwake(): void {
    this.follow('heroTalismanEntity', prop_HeroTalismanEntity, 'cp_specialPetCompound');
  }

  set cp_specialPetCompound(formulas: PetFormula[]) {
    this.m_list_Formula.array = formulas;
  }
}
