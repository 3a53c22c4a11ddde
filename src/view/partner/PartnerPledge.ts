/*
 * Draws the bond with a partner: the heart's filling, the properties of the current and next
 * level, and the cost of a gift. PartnerDetail hands over the data through dataChanged, and the
 * click handlers do nothing until that has happened. A successful gift plays an animation here;
 * the new values appear with the next dataChanged.
 */
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { t_heroGift_level, t_heroGift_properties, t_heroPledge_level } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { lacking } from '../../rules/item/costs';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { PartnerPledgeUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { listProperties, UPGRADED } from './partnerLooks';

type Bond = Value<'heroManagerEntity', 'cp_partnerHeroPledge'>;

/** A heart that is neither empty nor full keeps this much of each colour. */
const MARGIN = 30;
const BESIDE_NEXT = 50;
const NEXT_COLOUR = 103;

/** Gifts for a partner, and the heart that fills up to the pledge. */
export class PartnerPledge extends PartnerPledgeUI {
  private m_data: Bond | undefined;

  override onAwake(): void {
    hangDots(this, { rd_heroSendGift: this.m_btn_Gift, rd_heroPledgeHeart: this.m_grp_Pledge });
  }

  dataChanged(bond: Bond): void {
    const { heroId, intimacyData, pledgeData } = (this.m_data = bond);
    const { isMax, curCfg, nextCfg, needItems } = intimacyData;
    // Before the first gift level there is no current row, and the level counts as 0.
    const level = curCfg?.[t_heroGift_level] ?? 0;
    const fill = pledgeData.isActive
      ? 1
      : Math.min(1, level / (pledgeData.pledgeCfg?.[t_heroPledge_level] ?? 1));
    const margin = fill > 0 && fill < 1 ? MARGIN : 0;
    // The mask covers the part that is still empty. At level 3 of 10 in a group 200 high, fill is
    // 0.3 and the mask (200 - 60) * 0.7 + 30 = 128. Fill 0 covers the full height, fill 1 leaves
    // 0.
    this.m_img_Mask.height = (this.m_grp_Pledge.height - 2 * margin) * (1 - fill) + margin;
    this.m_ani_Heart.visible = fill === 1;
    // Shown while the level suffices but the pledge has not been made.
    this.m_txt_Active.visible = fill === 1 && !pledgeData.isActive;
    this.m_txt_Lv.text = getLang(Lang.level, level);

    this.m_txt_Not.visible = !curCfg;
    listProperties(this.m_grp_CurProp, curCfg?.[t_heroGift_properties]);
    listProperties(this.m_grp_NextProp, nextCfg?.[t_heroGift_properties], NEXT_COLOUR);
    this.m_grp_Cost.visible = this.m_btn_Gift.visible = this.m_grp_Next.visible = !isMax;
    this.m_txt_Max.visible = isMax;
    // With no next level beside it, the current block is centred.
    this.m_grp_Cur.x = isMax ? (this.width - this.m_grp_Cur.width) / 2 : BESIDE_NEXT;
    if (needItems?.length)
      showNamedCost([this.m_img_CostIcon, this.m_txt_CostName, this.m_txt_CostNum], needItems[0]);
    getEntityPoint(['rd_heroPledgeGroup1'], [heroId]);
  }

  onClickPledge(): void {
    if (this.m_data) Scene.loadDialog(screens.PledgeDetail.url, false, this.m_data.heroId);
  }

  onClickGift(): void {
    if (!this.m_data) return;
    // The first item that is short leads to the ways of getting it; the command is sent only if
    // none is.
    const short = this.m_data.intimacyData.needItems?.find((need) => lacking(need) > 0);
    if (short) raiseGainWay(short.id);
    else exeCmd(cmdID.heroGiveGift, { heroId: this.m_data.heroId }, this);
  }

  on_cmd_heroManager_heroGiveGift(answer: AnswerTo<'cmd_heroManager_heroGiveGift'>): void {
    if (answer.errorId === undefined) showUpAni(UPGRADED.kind, UPGRADED.at, UPGRADED.height);
  }
}
