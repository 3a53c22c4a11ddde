/*
 * Drives the gear slots and the detail picture for a page that supplies the controls. showList
 * fills the slots and ends by choosing one; a choice made there or by a click stores the key in
 * the SlotPanel and requests the details from the given model. The details are drawn when the
 * owner calls showPiece or showSide, so choosing alone does not change the picture. Slots are
 * keyed by number throughout, with sides converted to their Holy type.
 */
import { getEntityInfo } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import * as Lang from '../../defs/lang';
import type { Row } from '../../defs/tables/access';
import {
  t_holyEquip_effect,
  t_holyEquip_icon,
  t_item_itemLvl,
  t_itemEquip_propertys,
} from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { isHolyEquip } from '../../defs/util/equipSlots';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { propName, propValue } from '../../rules/text/properties';
import { Holy } from '../../model/abyss/abyssGear';
import type { AbyssEquip, AbyssEquips, AbyssPiece } from '../../model/abyss/worn';
import { RoleAbyssOtherUI } from '../../ui/otherPlayer';
import { loopEffect } from '../../widgets/anim/loopEffect';
import { SlotPanel } from '../../widgets/item/SlotPanel';
import { type Side, sideOf, SIDES, type SideState } from './holySides';

const BORDER = getResPath(ResType.rt_itemBorder, 9);
const HOLY_EFFECT = '55';

export const ABYSS_STYLE = 20;

/**
 * Their order is also the key order given to the SlotPanel, with the two sides after them.
 */
const PARTS = [slot.sword, slot.shield, slot.cape, slot.tshirt, slot.shoe, slot.belt] as const;

/**
 * Names just the controls used here, so any page that has them fits, whatever its class.
 */
type Page = Pick<
  RoleAbyssOtherUI,
  | `m_equip${(typeof PARTS)[number] | Side}`
  | 'm_grp_Equip'
  | 'm_txt_Name'
  | 'm_img_Icon'
  | 'm_ani_Icon'
  | 'm_div_CurProp'
>;

/**
 * The single test for a finished piece; level, grey state, name and light all depend on it.
 */
export const isMade = ({ state }: AbyssEquip): boolean => state === CommonState.eq_abyss_up;

/**
 * A missing row, or one without properties, gives an empty string, which clears the text when
 * assigned.
 */
export const abyssText = (row: Row<'t_itemEquip'> | null | undefined): string =>
  (row?.[t_itemEquip_propertys] ?? [])
    .map(([id, value]) => getLang(Lang.holyProperty, propName(id), color[303], propValue(id, value)))
    .join('');

/**
 * Changes the given cell and returns the same object. Level 0 means grey without effect; anything
 * above is coloured with effect.
 */
function withLevel(cell: ItemData, level: number): ItemData {
  cell.m_des2 = getLang(Lang.level, level);
  cell.m_isGray = level === 0;
  cell.m_showEffect = level > 0;
  return cell;
}

/**
 * The eight slots of a hero's abyss gear around the picture of the chosen one. Badge and codex go by their type,
 * which no abyss part has as its number.
 */
export class AbyssStage {
  private readonly slots: SlotPanel<number>;

  constructor(
    private readonly page: Page,
    private readonly model: 'heroManagerEntity' | 'enemyManagerEntity',
  ) {
    // The page names its side controls by letters, but the panel looks them up by number, so both
    // are entered again under their Holy type.
    const cells = {
      ...Object.fromEntries(PARTS.map((part) => [`m_equip${part}`, page[`m_equip${part}`]])),
      [`m_equip${Holy.hz}`]: page.m_equiphz,
      [`m_equip${Holy.fd}`]: page.m_equipfd,
    };
    const keys = [...PARTS, Holy.hz, Holy.fd];
    this.slots = new SlotPanel<number>(cells, keys, page.m_grp_Equip, (key) => this.choose(key), {
      showsEffects: true,
    });
    Object.assign(page.m_div_CurProp.style, getStyle(ABYSS_STYLE));
  }

  /** A part, or the type of a side. */
  get chosen(): number {
    // Before anything is chosen, and after forget, this reports the sword although the panel holds
    // no choice.
    return this.slots.chosen ?? slot.sword;
  }

  /** The next list opens on the first slot that holds something. */
  forget(): void {
    this.slots.chosen = undefined;
  }

  showList({ eqList, abyss }: AbyssEquips): void {
    // Without abyss data nothing is drawn or requested, and the earlier choice stays.
    if (!abyss) return;
    for (const piece of eqList) {
      const cell = withLevel(
        new ItemData(piece.itemCfg),
        isMade(piece) ? (piece.itemCfg?.[t_item_itemLvl] ?? 0) : 0,
      );
      if (this.model === 'heroManagerEntity') cell.m_bg = BORDER;
      this.slots.show(piece.part, cell);
    }
    const types = Object.values(Holy);
    for (const type of types) {
      const { side, level, cfg } = sideOf(abyss, type);
      const cell = withLevel(new ItemData(), level);
      cell.m_icon = getResPath(ResType.rt_itemIcon, cfg[SIDES[side].icon] ?? 0);
      cell.m_bg = BORDER;
      cell.m_effectId = HOLY_EFFECT;
      this.slots.show(type, cell);
    }
    // Made pieces come first in eqList order, then a side above level 0. With only the belt made,
    // the belt is chosen even if a side has a level.
    const first = eqList.find(isMade)?.part ?? types.find((type) => sideOf(abyss, type).level > 0);
    // An earlier choice wins, so refreshing the list keeps the player's slot; choosing it again
    // also requests its details anew.
    this.choose(this.slots.chosen ?? first ?? slot.sword);
  }

  mark(dots: readonly { part: number | Side; red: boolean }[]): void {
    // Dots may name a side by its letters; the panel knows only numbers, so strings go through
    // Holy first.
    this.slots.mark(
      dots.map(({ part, red }) => ({ part: typeof part === 'string' ? Holy[part] : part, red })),
    );
  }

  private choose(key: number): void {
    this.slots.chosen = key;
    // The two kinds need different properties and argument names: a part is sent as part, a side
    // as type.
    if (isHolyEquip(key)) getEntityInfo(this.model, 'cp_abyssEquip', { part: key });
    else getEntityInfo(this.model, 'cp_abyssHZFD', { type: key });
  }

  /** A piece that is not made yet has no grade in its name. */
  showPiece(piece: AbyssPiece): void {
    const name = itemName(piece.itemCfg ?? {});
    const { [t_holyEquip_icon]: picture, [t_holyEquip_effect]: effect } = piece.holyEquipCfg ?? {};
    // Cuts from the first digit to the end of the line: Blade 3 Rare becomes Blade, with the space
    // before the digit kept.
    this.showPicture(isMade(piece) ? name : name.replace(/\d.*/, ''), picture, effect, isMade(piece));
    this.page.m_div_CurProp.innerHTML = abyssText(piece.equipCfg);
  }

  /**
   * At level 0 the name carries no level and the picture is grey. The text in m_div_CurProp is not
   * touched here.
   */
  showSide({ side, level, cfg }: SideState): void {
    const { lang, picture, effect } = SIDES[side];
    const name = getLang(lang.name) + (level > 0 ? getLang(Lang.levelWord, level) : '');
    this.showPicture(name, cfg[picture], cfg[effect], level > 0);
  }

  /**
   * The defaults replace undefined, as when a piece has no holyEquipCfg.
   */
  private showPicture(
    name: string,
    picture: number | string = 0,
    effect: number | string = 0,
    isLit = false,
  ): void {
    const { m_txt_Name: title, m_img_Icon: image, m_ani_Icon: light } = this.page;
    title.text = name;
    image.skin = getResPath(ResType.rt_abyssEquip, picture);
    image.gray = !isLit;
    // Being lit is not enough: an effect of 0 hides the light, and the else branch then stops any
    // loop left from the previous choice.
    light.visible = isLit && Boolean(effect);
    if (light.visible) loopEffect(light, getResPath(ResType.rt_abyssEffect, effect));
    else light.stop();
  }
}
