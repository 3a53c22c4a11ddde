// Made by tools/makeLayouts.ts from layouts/features: change those, not this file.

import type { Box } from '../platform/controls/Box';
import type { HBox } from '../platform/controls/HBox';
import type { VBox } from '../platform/controls/VBox';
import type { Picture } from '../platform/controls/Picture';
import type { Label } from '../platform/controls/Label';
import type { Button } from '../platform/controls/Button';
import type { List } from '../platform/controls/List';
import type { Panel } from '../platform/controls/Panel';
import type { ProgressBar } from '../platform/controls/ProgressBar';
import type { RichText } from '../platform/controls/RichText';
import { viewLayout } from './layoutClass';
import type { Part } from './Parts';

/**
 * The fields are declare-only: they give a type to a control and emit no code. A plain field
 * would, under define semantics, be set to undefined after the base constructor returns, wiping a
 * control that had been put there during construction.
 */
export class DevilArmsOtherUI extends viewLayout('zel/otherPlayer/DevilArmsOther') {
  declare m_pan_Affix: Panel;
  declare m_grp_Affix: Box;
  declare m_div_Affix: RichText;
  declare m_img_Arm: Picture;
  declare m_ani_Arms: Part<'Animation'>;
  declare m_txt_Lvl: Label;
  declare m_txt_AffixMaxNum: Label;
  declare m_list_AffixProp: List;
  declare m_txt_Energy: Label;
  /**
   * An HBox here, while DevilArmsUI types its own m_grp_Star as a Box, so code shared by the two
   * screens can rely only on what both types offer.
   */
  declare m_grp_Star: HBox;
  /**
   * Ten pictures with the suffixes 0 to 9. There is no m_img_star10, so a loop that builds the
   * names must stop below 10.
   */
  declare m_img_star0: Picture;
  declare m_img_star1: Picture;
  declare m_img_star2: Picture;
  declare m_img_star3: Picture;
  declare m_img_star4: Picture;
  declare m_img_star5: Picture;
  declare m_img_star6: Picture;
  declare m_img_star7: Picture;
  declare m_img_star8: Picture;
  declare m_img_star9: Picture;
  declare m_grp_StarAni: Box;
  declare m_pro_Exp: ProgressBar;
  declare m_txt_Exp: Label;
  declare m_img_Skill: Picture;
  declare m_div_SkillDes: RichText;
  declare m_list_Arms: List;
}

/**
 * The icon is m_item_Rune here but m_item_Crystal in EquipBreakUI, so code written for one of the
 * two does not fit the other by field name.
 */
export class EquipBreakOtherUI extends viewLayout('zel/otherPlayer/EquipBreakOther') {
  declare m_grp_Info: Box;
  declare m_item_Rune: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
  declare m_txt_Empty: Label;
}

export class EquipDetailOtherUI extends viewLayout('zel/otherPlayer/EquipDetailOther') {
  declare m_grp_Info: Box;
  declare m_img_Piece: Picture;
  declare m_item_Equip: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_pan_Info: Panel;
  declare m_vbox_Info: VBox;
  declare m_txt_Empty: Label;
}

export class HeroMenuOtherUI extends viewLayout('zel/otherPlayer/HeroMenuOther') {
  declare m_txt_Combat: Label;
  declare m_txt_Name: Label;
  /**
   * Four slots, 0 to 3, typed as HeroItemOther parts. HeroMenuUI has the same four field names
   * with HeroItem parts.
   */
  declare m_heroItem0: Part<'HeroItemOther'>;
  declare m_heroItem1: Part<'HeroItemOther'>;
  declare m_heroItem2: Part<'HeroItemOther'>;
  declare m_heroItem3: Part<'HeroItemOther'>;
}

export class RoleAbyssOtherUI extends viewLayout('zel/otherPlayer/RoleAbyssOther') {
  declare m_grp_Equip: Box;
  /**
   * The suffixes do not follow the declaration order: 12, 13, 14, hz, then 17, 16, 15, fd. Reach a
   * slot by its name, not by its place in this list. A loop over 12 to 17 misses hz and fd, which
   * have no number.
   */
  declare m_equip12: Part<'ItemIcon'>;
  declare m_equip13: Part<'ItemIcon'>;
  declare m_equip14: Part<'ItemIcon'>;
  declare m_equiphz: Part<'ItemIcon'>;
  declare m_equip17: Part<'ItemIcon'>;
  declare m_equip16: Part<'ItemIcon'>;
  declare m_equip15: Part<'ItemIcon'>;
  declare m_equipfd: Part<'ItemIcon'>;
  declare m_txt_Name: Label;
  declare m_img_Icon: Picture;
  declare m_grp_Ani: Box;
  declare m_ani_Icon: Part<'Animation'>;
  declare m_grp_Info1: Box;
  declare m_grp_CurProp: Box;
  declare m_txt_CurTitle: Label;
  declare m_div_CurProp: RichText;
}

export class RoleContractOtherUI extends viewLayout('zel/otherPlayer/RoleContractOther') {
  declare m_grp_Content: Box;
  declare m_item_Icon: Part<'ItemIcon'>;
  declare m_txt_StarLv: Label;
  declare m_txt_Lv: Label;
  declare m_grp_CurLvProp: Box;
  declare m_grp_CurLvVal: VBox;
  declare m_grp_NextLvProp: Box;
  declare m_grp_NextLvVal: VBox;
  /**
   * A Box here but a VBox in RoleContractUI, although the four level groups above have the same
   * types in both classes.
   */
  declare m_grp_StarProp: Box;
  declare m_txt_Empty: Label;
}

export class RoleMainOtherUI extends viewLayout('zel/otherPlayer/RoleMainOther') {
  declare m_img_Role: Picture;
  declare m_img_Job: Picture;
  declare m_txt_Name: Label;
  declare m_grp_Equip: Box;
  /**
   * Slots 0 to 3 come first, then 11 down to 8, and 4 to 7 follow after m_grp_Crystal. Together
   * the twelve fields cover 0 to 11 once each.
   */
  declare m_equip0: Part<'ItemIcon'>;
  declare m_equip1: Part<'ItemIcon'>;
  declare m_equip2: Part<'ItemIcon'>;
  declare m_equip3: Part<'ItemIcon'>;
  declare m_equip11: Part<'ItemIcon'>;
  declare m_equip10: Part<'ItemIcon'>;
  declare m_equip9: Part<'ItemIcon'>;
  declare m_equip8: Part<'ItemIcon'>;
  declare m_grp_Crystal: Box;
  declare m_equip4: Part<'ItemIcon'>;
  declare m_equip5: Part<'ItemIcon'>;
  declare m_equip6: Part<'ItemIcon'>;
  declare m_equip7: Part<'ItemIcon'>;
  /**
   * The suffixes 4 to 7 are those of m_equip4 to m_equip7, so a loop that pairs the two starts at
   * 4, not at 0. RoleMainUI names its four m_ani_Crystal4 to m_ani_Crystal7.
   */
  declare m_ani_Tring4: Part<'Animation'>;
  declare m_ani_Tring5: Part<'Animation'>;
  declare m_ani_Tring6: Part<'Animation'>;
  declare m_ani_Tring7: Part<'Animation'>;
  declare m_grp_Contract: Box;
  declare m_img_ContractIcon: Picture;
  declare m_ani_angel: Part<'Animation'>;
  declare m_ani_angel2: Part<'Animation'>;
  declare m_ani_demon: Part<'Animation'>;
  declare m_ani_demon2: Part<'Animation'>;
  declare m_img_ContractBg: Picture;
  declare m_txt_ContractName: Label;
  declare m_btn_Abyss: Button;
  declare m_btn_DevilArms: Button;
}

/**
 * The same seven fields as RolePropertyUI, with the same types. The compiler therefore takes one
 * for the other, but instanceof does not, as each extends a base class of its own.
 */
export class RolePropertyOtherUI extends viewLayout('zel/otherPlayer/RolePropertyOther') {
  declare m_pan_Property: Panel;
  declare m_div_Id: RichText;
  declare m_div_Prop1: RichText;
  declare m_div_Prop2: RichText;
  declare m_div_Prop3: RichText;
  declare m_div_Prop4: RichText;
  declare m_div_PropFormula: RichText;
}

/**
 * These five fields are also in RoleSkillItemUI, which adds the level, cost and upgrade controls.
 * Code that fills only these five can serve both.
 */
export class RoleSkillItemOtherUI extends viewLayout('zel/otherPlayer/RoleSkillItemOther') {
  declare m_img_Bg1: Picture;
  declare m_img_Bg2: Picture;
  declare m_img_Icon: Picture;
  declare m_txt_Name: Label;
  declare m_txt_Info: Label;
}

export class RoleSkillOtherUI extends viewLayout('zel/otherPlayer/RoleSkillOther') {
  declare m_list_Skill: List;
}

/** In the order of registration. */
export const otherPlayerLayouts = {
  DevilArmsOtherUI,
  EquipBreakOtherUI,
  EquipDetailOtherUI,
  HeroMenuOtherUI,
  RoleAbyssOtherUI,
  RoleContractOtherUI,
  RoleMainOtherUI,
  RolePropertyOtherUI,
  RoleSkillItemOtherUI,
  RoleSkillOtherUI,
};
