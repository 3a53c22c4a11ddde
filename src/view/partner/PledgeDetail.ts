/*
 * Shows what one partner's bond asks for and gives, and sends the command that activates it.
 * Opening stores the hero's id and follows that hero's pledge value; each delivery repaints the
 * whole dialog through the setter, which then asks for the red dot of the activate button. A click
 * only sends the command, and the dialog closes once its answer passes the isUnanswered test.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_heroGift_level, t_heroPledge_level, t_heroPledge_properties } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { lacking } from '../../rules/item/costs';
import { PledgeDetailUI } from '../../ui/zel';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { listProperties } from './partnerLooks';

const Ink = { reached: color[352], lacking: color[204] };
const COST_SIZE = 35;

/** The eternal bond with a partner. */
export class PledgeDetail extends PledgeDetailUI {
  static url = screens.PledgeDetail.url;

  private m_heroId = -1;

  override onAwake(): void {
    hangDots(this, { rd_heroPledgeActive: this.m_btn_Active });
  }

  override onOpened(heroId: number): void {
    // The id has to be stored before following, since the setter compares each value with it and
    // drops those of another hero.
    this.m_heroId = heroId;
    this.follow('heroManagerEntity', prop_HeroManagerEntity, ['cp_partnerHeroPledge', { heroId }]);
  }

  set cp_partnerHeroPledge({
    heroId,
    intimacyData,
    pledgeData,
  }: Value<'heroManagerEntity', 'cp_partnerHeroPledge'>) {
    // The answer to a gift for the partner before may still come.
    if (heroId !== this.m_heroId) return;
    const { isActive, pledgeCfg, needItems } = pledgeData;
    // Without a pledge row the level needed is 0, so an intimacy of 0 already counts as close
    // enough.
    const needed = pledgeCfg?.[t_heroPledge_level] ?? 0;
    const isClose = (intimacyData.curCfg?.[t_heroGift_level] ?? 0) >= needed;
    // Only the first needed item is checked and shown. An empty list gives undefined, which
    // neither greys the button nor touches the cost controls.
    const need = needItems.at(0);
    listProperties(this.m_grp_Prop, pledgeCfg?.[t_heroPledge_properties]);
    this.m_txt_UnlockLv.text = getLang(Lang.needsIntimacy, needed);
    this.m_txt_UnlockLv.color = isClose ? Ink.reached : Ink.lacking;
    this.m_txt_UnlockLv.visible = this.m_grp_Cost.visible = this.m_btn_Active.visible = !isActive;
    this.m_txt_Actived.visible = isActive;
    // Blocking and greying differ: too little intimacy stops the mouse, while a lacking item only
    // greys the button and leaves it clickable.
    this.m_btn_Active.mouseEnabled = isClose;
    this.m_btn_Active.gray = !isClose || (need !== undefined && lacking(need) > 0);
    if (need) showNamedCost([this.m_img_CostIcon, this.m_txt_CostName, this.m_txt_CostNum], need, COST_SIZE);
    getEntityPoint(['rd_heroPledgeActive'], [heroId]);
  }

  onClickActive(): void {
    exeCmd(cmdID.heroActivatePledge, { heroId: this.m_heroId }, this);
  }

  on_cmd_heroManager_heroActivatePledge(answer: Answer): void {
    if (!isUnanswered(answer)) this.close();
  }
}
