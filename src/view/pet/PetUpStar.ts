/*
 * Raises a pet by one star at a chance of success, and offers to clear its stars. The base from
 * petPage asks for cp_petStarUp, whose setter draws the page and keeps the value. When the answer
 * to a raise comes, that kept value still describes the pet before it, which is what the result
 * dialog needs; only then is the pet asked for again.
 */
import * as Lang from '../../defs/lang';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { cmdID, prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import { t_talismanLvl_id, t_talismanLvl_starLimit } from '../../defs/tables/columns';
import { hideBuff, type BuffOwner } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { PetUpStarUI } from '../../ui/zel';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { showBuff } from '../../widgets/text/pictures';
import { skillRows } from './GiftSkill';
import { findTreat, petPage, Treat } from './petPage';

type StarUp = Value<'heroTalismanEntity', 'cp_petStarUp'>;

const BADGE_AT = [0, -34] as const;

/** Gives a pet a further star, or clears its stars for a new try at their skills. */
export class PetUpStar extends petPage(PetUpStarUI, 'cp_petStarUp') {
  static url = screens.PetUpStar.url;
  static info = screens.PetUpStar.info;

  declare onOpened: (pet: { petId: number }) => void;

  /**
   * The last value drawn. It has to survive until the answer to a raise has been handled, as the
   * answer itself is only read for its success.
   */
  private m_lastStarData: StarUp | undefined;

  override onAwake(): void {
    hangDots(this, { rd_petUpStar: this.m_btn_UpStar });
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
    this.follow('activityEntity', prop_ActivityEntity, 'cp_dropBuff');
  }

  set cp_petStarUp(pet: StarUp) {
    const { successRate, needItems = [] } = pet;
    this.m_lastStarData = pet;
    this.showPet(pet, this.m_txt_Name, this.m_txt_ZiZhi, 'rd_petUpStar');
    this.m_txt_Success.visible = successRate !== 0;
    // The rate comes in hundredths of a percent: 2500 is shown as 25. A rate of 0 hides the text.
    this.m_txt_Success.text = getLang(Lang.successChance, successRate / 100);
    this.m_txt_LimitPotential.text = pet.maxZiZhi;
    this.m_list_Skill.array = skillRows(pet);

    const obstacle = this.obstacleOf(pet);
    this.m_txt_CanNot.text = obstacle;
    this.m_txt_CanNot.visible = obstacle !== '';
    // Costs and button give way to the reason whenever there is one, so a raise can be sent only
    // while obstacleOf returns an empty text.
    this.m_grp_Cost.visible = this.m_btn_UpStar.visible = obstacle === '';
    if (needItems.length > 0)
      showNamedCost([this.m_img_Cost, this.m_txt_CostName, this.m_txt_CostNum], needItems[0]);
  }

  /**
   * Returns why no star can be added, or an empty text if one can. With a limit of 3, a pet of 2
   * stars passes, and one of 3 is told the level it needs for its fourth. A missing level row
   * counts as a limit of 0.
   */
  private obstacleOf({ isMax, petData: [, , star], petLvCfg, nextNeedLvCfg }: StarUp): string {
    if (!isMax && star < (petLvCfg?.[t_talismanLvl_starLimit] ?? 0)) return '';
    if (isMax || !nextNeedLvCfg) return getLang(Lang.petStarsAtTop);
    // The id of a level row is the pet's id plus the level, so the subtraction leaves the level.
    return getLang(Lang.petStarNeedsLevel, nextNeedLvCfg[t_talismanLvl_id] - this.m_petId, star + 1);
  }

  set cp_dropBuff({ petUpStar }: { petUpStar?: number }) {
    // A bonus of 0 is treated like a missing one and takes the badge away.
    if (petUpStar) showBuff({ petUpStar }, BADGE_AT, this.m_grp_Tips);
    else hideBuff(this.m_grp_Tips as BuffOwner);
  }

  onClickUpStar(): void {
    exeCmd(cmdID.upTrumpStar, { trumpId: this.m_petId }, this);
  }

  on_cmd_heroTalisman_upTrumpStar(answer: AnswerTo<'cmd_heroTalisman_upTrumpStar'>): void {
    // Read before askForPet below, since the fresh value will replace it through the setter.
    const before = this.m_lastStarData;
    if (answer.errorId === undefined && before) {
      const curStar = before.petData[2];
      // A skill belongs to the star the pet had before the raise: going from 2 to 3 stars tries
      // the skill whose star is 2.
      const skillInfo = before.skillList.find(({ star }) => star === curStar);
      Scene.loadDialog(screens.PetStarResult.url, false, {
        curStar,
        nextStar: curStar + 1,
        isSuccess: skillInfo !== undefined && answer[0],
        noSkill: !skillInfo,
        skillInfo,
        curMax: before.maxZiZhi,
        nextMax: before.nextMaxZiZhi,
      });
    }
    // Also done after a failed command, so that the page shows the pet's present state in either
    // case.
    this.askForPet();
  }

  onClickClearStar(): void {
    exeCmd(cmdID.recastTrump, { trumpId: this.m_petId });
  }

  onClickBuyCandy(): void {
    findTreat(Treat.candy);
  }
}
