/*
 * Displays the pet a hero shows beside the totals of all his pets. One value delivers both through
 * dataChanged: the pet's half swaps with a placeholder when there is no pet, while the totals are
 * written either way.
 */
import { heroJob } from '../../defs/enums/labels/heroes';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { Scene } from '../../core/screen/Scene';
import { FLAT_PROPERTIES } from '../../rules/pet';
import { itemName } from '../../rules/text/cellText';
import type { ShownPet } from '../../model/pet/lists';
import { rarityOf } from '../../model/pet/rows';
import { PetShowUI } from '../../ui/zel';
import { levelText, rarityIcon, rarityLight, showFigure, showProperties } from './petLooks';

const VALUE_INK = '#52A716';

/**
 * One zero for each flat property, so that a hero without pets still gets a full table of lines
 * instead of empty columns.
 */
const NOTHING = Object.fromEntries(FLAT_PROPERTIES.map((id) => [id, 0]));

/** The pet that a hero shows, and what all his pets add. */
export class PetShow extends PetShowUI {
  dataChanged({ petCfg, itemCfg, petData, job, combatInfo }: ShownPet): void {
    const [combat, properties, pets, skills, groups] = combatInfo;
    const jobName = heroJob[job as keyof typeof heroJob];
    // These pieces and the placeholder hang on petCfg alone and are opposites, so exactly one side
    // is visible after each call.
    for (const piece of [this.m_grp_Info, this.m_img_Light, this.m_ani_Pet])
      piece.visible = petCfg !== undefined;
    this.m_grp_Empty.visible = petCfg === undefined;
    // All three rows are optional in the type and are needed together; the texts stay untouched if
    // one is lacking.
    if (petCfg && itemCfg && petData) {
      this.m_txt_Lv.text = levelText(petData[0]);
      this.m_txt_Name.text = itemName(itemCfg);
      this.m_img_Rare.skin = rarityIcon(rarityOf({ petCfg }));
      this.m_img_Light.skin = rarityLight(rarityOf({ petCfg }));
      showFigure(this.m_ani_Pet, { petCfg });
    }
    this.m_txt_PropTitle.text = getLang(Lang.petsOf, jobName);
    this.m_txt_Combat.text = getLang(Lang.petCombatOf, jobName, combat);
    this.m_txt_GiftNum.text = getLang(Lang.petCount, pets);
    this.m_txt_GongMingNum.text = getLang(Lang.petGroupCount, groups);
    this.m_txt_SkillNum.text = getLang(Lang.petSkillCount, skills);
    showProperties([this.m_div_PropLeft, this.m_div_PropRight], pets > 0 ? properties : NOTHING, VALUE_INK);
  }

  onClickChange(): void {
    Scene.loadView(screens.PetChange.url, screens.PetChange.info);
  }
}
