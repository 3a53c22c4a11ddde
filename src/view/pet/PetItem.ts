/*
 * Draws the card of one pet and handles the clicks that activate it or open its details.
 * dataChanged derives three states from two facts: a pet with petData is active, one without it is
 * either owned and ready to activate or not owned at all. Title, lock, button, background and
 * greyness follow from that state, and a repaint sets each of them again, so a card can pass from
 * one pet to another.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { itemName } from '../../rules/text/cellText';
import type { ItemData } from '../../rules/item/ItemData';
import type { ListedPet } from '../../model/pet/lists';
import { rarityOf } from '../../model/pet/rows';
import { PetItemUI } from '../../ui/zel';
import { levelText, petCell, showFigure } from './petLooks';

/** For a pet between its title and its combat power. */
const ROOM = { depth: 96, height: 126, width: 168 };
/** The title of a locked pet leaves room for the lock. */
const TITLE_X = { active: 5, locked: 50 };

/** The pet stands in its card as a whole, so its cell shows neither picture nor frame. */
const jobSign = (pet: ListedPet): ItemData =>
  Object.assign(petCell(pet), { m_bg: null, m_icon: null, m_quality: null, m_showEffect: false });

/** A pet of the hero's job, owned or not. */
export class PetItem extends PetItemUI {
  declare dataSource: ListedPet & { [dot.rd_default1]?: boolean; [dot.rd_default2]?: boolean };

  /**
   * The place and scale are taken once, before a figure is fitted, so that later pets do not build
   * on the fitting of an earlier one. This runs right after the base constructor, so m_ani_Pet
   * must exist by then.
   */
  private readonly ledge = { ...ROOM, scale: this.m_ani_Pet.scaleY, y: this.m_ani_Pet.y };

  override onAwake(): void {
    this.setupRedMap([
      { key: dot.rd_default1, pos: [87, -4], parent: this.m_btn_Active },
      { key: dot.rd_default2, pos: [143, 7] },
    ]);
  }

  dataChanged(): void {
    const pet = this.dataSource;
    const { petData, isHave } = pet;
    const isActive = petData !== undefined;
    const name = itemName(pet.itemCfg);
    // The lock covers both inactive states. The note shows only for a pet that is not owned and
    // the button only for one that is, so the two never appear together.
    this.m_img_Lock.visible = !isActive;
    this.m_txt_NotHave.visible = !isActive && !isHave;
    this.m_btn_Active.visible = !isActive && isHave;
    this.m_img_Open.visible = this.m_txt_labelCombat.visible = this.m_txt_Combat.visible = isActive;
    this.m_txt_Combat.text = pet.combat;
    this.m_txt_title.text = isActive ? levelText(`${petData[0]}  ${name}`) : name;
    this.m_txt_title.x = isActive ? TITLE_X.active : TITLE_X.locked;
    this.m_txt_title.align = isActive ? 'center' : 'left';
    this.m_img_Bg.skin = getResPath(
      ResType.rt_commRes,
      isActive ? 'pet_it_bg_1' : 'pet_it_bg_2',
      ResFolder.ui_grow,
    );
    this.m_img_Rare.skin = getResPath(ResType.rt_quality, rarityOf(pet));
    this.m_item_Gift.dataChanged(null, jobSign(pet));
    showFigure(this.m_ani_Pet, pet, this.ledge);
    // A pet that is ready to activate stays in colour behind its lock; only one that is not owned
    // turns grey.
    this.m_ani_Pet.gray = !isActive && !isHave;
    // A missing flag is passed on as false, since a card that is used again would otherwise keep
    // the dot of the pet before.
    for (const key of [dot.rd_default1, dot.rd_default2]) this.setupRedPoint(key, pet[key] ?? false);
  }

  onClickActive(): void {
    // The same id of the row serves here as the item to use and below as the pet to open.
    exeCmd(cmdID.useTrumpItem, { itemId: this.dataSource.id });
  }

  onClickBg(): void {
    // The click goes by the row's own isActive, while the drawing goes by petData, so a row has to
    // set both alike.
    const { id: petId, isActive } = this.dataSource;
    if (isActive) Scene.loadView(screens.PetDetail.url, screens.PetDetail.info, { petId });
  }
}
