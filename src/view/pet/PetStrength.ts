/*
 * Shows a pet's level with its properties now and after the next level, the costs, and the star
 * limit that goes with the level. The base from petPage keeps the pet's id and asks for
 * cp_petLvUp; the setter of that name then redraws the whole page. A click sends the upgrade
 * command, and its answer only plays an effect.
 */
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import { t_talismanLvl_starLimit } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { PetStrengthUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { levelText, showProperties } from './petLooks';
import { findTreat, petPage, PROPERTY_INK, Treat } from './petPage';

const NEXT_INK = '#029cd5';
const RAISED = 4;
const EFFECT_AT = [320, 930] as const;
/** The id of a level row ends with the level. */
const LEVELS = 1000;

/** Raises a pet's level. */
export class PetStrength extends petPage(PetStrengthUI, 'cp_petLvUp') {
  static url = screens.PetStrength.url;
  static info = screens.PetStrength.info;

  /**
   * A type only: declare emits no field, so the onOpened of petPage still runs. A real field here
   * would hide it, and the id would never be stored.
   */
  declare onOpened: (pet: { petId: number }) => void;

  override onAwake(): void {
    hangDots(this, { rd_petStrength: this.m_btn_Upgrade });
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
  }

  set cp_petLvUp(pet: Value<'heroTalismanEntity', 'cp_petLvUp'>) {
    const { petData, petLvlCfg, nextPetProp, nextStarLv, needItems = [] } = pet;
    const limit = petLvlCfg?.[t_talismanLvl_starLimit] ?? 0;
    this.showPet(pet, this.m_txt_Name, this.m_txt_ZiZhi, 'rd_petStrength');
    this.m_txt_CurLv.text = levelText(petData[0]);
    showProperties([this.m_div_CurProp], pet.petProp, PROPERTY_INK);

    this.m_txt_LimitStar.text = limit;
    // The following limit is taken to be one star more, so a limit of 3 announces 4. It is hidden
    // below when no later level raises it.
    this.m_txt_NextLimitStar.text = limit + 1;
    this.m_txt_NextLimitStar.visible = nextStarLv !== undefined;
    // nextStarLv is a row id, not a level: an id ending in 030 is shown as level 30.
    this.m_txt_NextOpen.text = nextStarLv
      ? getLang(Lang.moreStarsAtLevel, nextStarLv % LEVELS)
      : getLang(Lang.petStarLimitAtTop);

    // Everything that speaks of a further level. A missing nextPetProp marks the top level and
    // hides it all.
    const next = [this.m_grp_Next, this.m_img_Tri, this.m_grp_Need, this.m_btn_Upgrade, this.m_img_Upgrade];
    for (const part of next) part.visible = nextPetProp !== undefined;
    this.m_txt_LvMax.visible = !nextPetProp;
    if (!nextPetProp) {
      // With the right half gone, the current values move to the middle. The return keeps the code
      // below from reading properties that do not exist.
      this.m_grp_Cur.centerX = 0;
      return;
    }
    this.m_txt_NextLv.text = levelText(petData[0] + 1);
    showProperties([this.m_div_NextProp], nextPetProp, NEXT_INK);
    // The page has two cost places. The constant tuple lets the compiler check the built field
    // names, and a place without a cost is hidden, not left with an old one.
    for (const i of [0, 1] as const) {
      const need = needItems.at(i);
      this[`m_grp_Cost${i}`].visible = need !== undefined;
      if (need)
        showNamedCost([this[`m_img_Cost${i}`], this[`m_txt_CostName${i}`], this[`m_txt_CostNum${i}`]], need);
    }
  }

  onClickUpgrade(): void {
    exeCmd(cmdID.upTrumpLvl, { trumpId: this.m_petId }, this);
  }

  on_cmd_heroTalisman_upTrumpLvl(answer: AnswerTo<'cmd_heroTalisman_upTrumpLvl'>): void {
    // An answer with an errorId gets no effect.
    if (answer.errorId === undefined) showUpAni(RAISED, EFFECT_AT, 650);
  }

  onClickBuyCandy(): void {
    findTreat(Treat.candy);
  }
}
