/*
 * Lets the player put two pets of the bag into slots and asks for them to be merged. m_pets holds
 * the bag as last delivered and m_choosePet the slots; a change of either ends in showChoice,
 * which redraws the list and the slots from both. The bag is not altered here: the counts shown
 * are the stock less what the slots hold. The answer to the command plays the effects and then
 * opens the dialog of the new pet.
 */
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import type { ItemData } from '../../rules/item/ItemData';
import type { PetInBag } from '../../model/pet/composing';
import { PetComposeUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { petCell } from './petLooks';

const SLOTS = [0, 1] as const;
const SUCCESS = 1;
const EFFECT_AT = [320, 627] as const;

/**
 * Serves both places: a list cell is named and carries the count left, a slot cell is unnamed and
 * carries 1.
 */
const cellOf = ({ itemCfg, talismanCfg }: PetInBag, count: number, isNamed: boolean): ItemData =>
  Object.assign(petCell({ itemCfg, petCfg: talismanCfg }, isNamed), { m_des2: String(count) });

/** Turns two pets of the bag into a new one. */
export class PetCompose extends PetComposeUI {
  static url = screens.PetCompose.url;

  private m_pets: readonly PetInBag[] = [];
  private m_choosePet: (PetInBag | undefined)[] = [];

  override onAwake(): void {
    // Emptying a slot gives its pet back to the list without further work, since the count left is
    // derived from the slots.
    for (const slot of SLOTS)
      bindClickEvent(this[`m_grp_Comp${slot}`], this, () => this.choose(slot, undefined));
  }

  dataChanged(pets: readonly PetInBag[]): void {
    this.m_pets = pets;
    // leftOf compares objects, so a choice kept from an earlier array might match nothing in the
    // new one and go uncounted.
    this.m_choosePet = [];
    this.showChoice();
    noteWhenEmpty(this.m_list_Compose, pets.length === 0);
  }

  private leftOf(pet: PetInBag): number {
    // One pet may fill both slots if its stack allows: a stack of 2 shows 1 after the first pick
    // and 0 after the second.
    return pet.num - this.m_choosePet.filter((chosen) => chosen === pet).length;
  }

  private choose(slot: number, pet: PetInBag | undefined): void {
    this.m_choosePet[slot] = pet;
    this.showChoice();
  }

  private showChoice(): void {
    this.m_list_Compose.array = this.m_pets.map((pet) => cellOf(pet, this.leftOf(pet), true));
    for (const slot of SLOTS) {
      const pet = this.m_choosePet[slot];
      const icon = this[`m_item_Comp${slot}`];
      icon.visible = this[`m_img_Remove${slot}`].visible = pet !== undefined;
      if (pet) icon.dataChanged(null, cellOf(pet, 1, false));
    }
  }

  onSelectCompose(index: number): void {
    // Resetting the selection below may call this handler again with -1, which has to end here.
    if (index < 0) return;
    const pet = this.m_pets[index];
    const free = SLOTS.find((slot) => !this.m_choosePet[slot]);
    // So that the same cell can be picked again.
    this.m_list_Compose.selectedIndex = -1;
    // With both slots filled a pick is ignored; a slot has to be emptied first.
    if (free === undefined) return;
    if (this.leftOf(pet) > 0) this.choose(free, pet);
    else Game.instance.msgBox(getLang(Lang.noSuchPetLeft));
  }

  onClickCompose(): void {
    const [one, other] = this.m_choosePet;
    if (one && other) exeCmd(cmdID.talismanConpound, { trumpId1: one.itemId, trumpId2: other.itemId }, this);
    else Game.instance.msgBox(getLang(Lang.petsNeedTwo));
  }

  on_cmd_heroTalisman_talismanConpound(answer: AnswerTo<'cmd_heroTalisman_talismanConpound'>): void {
    if (answer.errorId !== undefined) return;
    // Object keys are strings, and whole-number keys come in ascending order, so this takes the
    // lowest id in the answer. Without items petId is undefined and no dialog opens.
    const [petId] = Object.keys(answer[dsConsts.ExUserData.bagItems] ?? {}).map(Number);
    showUpAni(SUCCESS, EFFECT_AT, 300);
    playAniAndHide(this.m_ani_Compose, () => {
      if (petId) Scene.loadDialog(screens.PetInfo.url, false, { petId });
    });
  }

  onClickMakePet(): void {
    Scene.loadDialog(screens.PetCompFormula.url);
  }
}
