/*
 * Shows one pet with its skills and properties and leads to the three pages that raise it. Each
 * value that reaches the setter is kept in m_data and repaints the page. The click handlers take
 * their open tests from that stored value, so greyed buttons stay useful: a click on one can tell
 * why its page is closed.
 */
import { prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import { t_item_rareLevel } from '../../defs/tables/columns';
import { Game, type OpenTest } from '../../core/app/Game';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { PetDetailUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { skillRows } from './GiftSkill';
import { levelText, rarityIcon, showProperties } from './petLooks';
import { petPage, PROPERTY_INK } from './petPage';

type Detail = Value<'heroTalismanEntity', 'cp_petForge'>;

/** One pet, with the ways to raise it. */
export class PetDetail extends petPage(PetDetailUI, 'cp_petForge') {
  static url = screens.PetDetail.url;
  static info = screens.PetDetail.info;

  /**
   * This only narrows the type of the parameter; the method that runs is the inherited one.
   */
  declare onOpened: (pet: { petId: number }) => void;

  /**
   * Undefined until the first value arrives; clicks before that reach goTo without a test and do
   * nothing.
   */
  private m_data: Detail | undefined;

  override onAwake(): void {
    hangDots(this, {
      rd_petDetailFeed: this.m_btn_Feed,
      rd_petDetailUp: this.m_btn_Strength,
      rd_petDetailStar: this.m_btn_UpStar,
    });
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
  }

  set cp_petForge(pet: Detail) {
    this.m_data = pet;
    this.showPet(pet, this.m_txt_GiftName, this.m_txt_QianLi, 'rd_petDetail');
    this.m_img_Rare.skin = rarityIcon(pet.itemCfg[t_item_rareLevel]);
    this.m_txt_Lv.text = levelText(pet.petData[0]);
    // Each row gets its own copy of the skill joined with this pet's data, which GiftSkill needs
    // to judge the star.
    this.m_list_Skill.array = skillRows(pet);
    this.m_btn_Feed.gray = !pet.xlOpenData.isOpen;
    this.m_btn_Strength.gray = !pet.strOpenData.isOpen;
    this.m_btn_UpStar.gray = !pet.upStarOpenData.isOpen;
    showProperties([this.m_div_PropL, this.m_div_PropR], pet.petProp, PROPERTY_INK);
  }

  onClickFeed(): void {
    this.goTo('PetFeed', this.m_data?.xlOpenData);
  }
  onClickStrength(): void {
    this.goTo('PetStrength', this.m_data?.strOpenData);
  }
  onClickUpStar(): void {
    this.goTo('PetUpStar', this.m_data?.upStarOpenData);
  }

  /**
   * An open test loads the page for the same pet, and a closed one shows its tips. A closed test
   * without tips ends silently.
   */
  private goTo(page: 'PetFeed' | 'PetStrength' | 'PetUpStar', test: OpenTest | undefined): void {
    if (test?.isOpen) Scene.loadView(screens[page].url, screens[page].info, { petId: this.m_petId });
    else if (test?.tips) Game.instance.msgBox(test.tips);
  }
}
