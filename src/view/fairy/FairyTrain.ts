/*
 * Lets the player pick common or advanced training and sends one command that trains up to the
 * next stage. The plan arrives through the cp_wingUpgrade setter, which keeps it, fills the labels
 * and calls choose. From then on the ticked boxes hold the choice: the price, the diamond label
 * and the command are read from them, not from the plan's curType.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { quietly } from '../../core/screen/binding';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { wingFosTypeKey as kind } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { FairyTrainUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';

type Plan = Value<'heroManagerEntity', 'cp_wingUpgrade'>;

const GOLD = getResPath(ResType.rt_commRes, 'ico_gold', ResFolder.comm1);
const TEAR = getResPath(ResType.rt_commRes, 'ico_feather', ResFolder.comm2);

/** Trains a fairy to the last star of her stage at once. */
export class FairyTrain extends FairyTrainUI {
  static url = screens.FairyTrain.url;

  private m_plan: Plan | undefined = undefined;

  override onAwake(): void {
    this.watch('heroManagerEntity', prop_HeroManagerEntity);
    getEntityInfo('heroManagerEntity', 'cp_wingUpgrade');
  }

  set cp_wingUpgrade(plan: Plan) {
    const { curType, wingData, upNeedData } = plan;
    this.m_plan = plan;
    this.m_txt_DiamondNeed.text = getLang(Lang.diamondsExpected, upNeedData.diamondNeed);
    this.m_txt_CurLv.text = getLang(Lang.fairyStageNow, wingData.level);
    this.m_txt_CurStar.text = getLang(Lang.stars, wingData.star);
    this.m_txt_NextLv.text = getLang(Lang.stage, wingData.nextLevel);
    // Each new plan sets the boxes again, so a choice made by hand gives way to the plan's type.
    // Everything but comFoster counts as advanced.
    this.choose(curType !== kind.comFoster);
  }

  onSelectCommon(): void {
    this.choose(false);
  }
  onSelectAdvanced(): void {
    this.choose(true);
  }
  onSelectUseDiamond(): void {
    this.m_txt_DiamondNeed.visible = this.getCostDiamond() > 0;
  }

  private choose(isAdvanced: boolean): void {
    // Without a plan there are no needs to show, so a selection before it arrives changes nothing
    // here.
    if (!this.m_plan) return;
    const { useDiamond, upNeedData } = this.m_plan;
    this.m_img_Item.skin = isAdvanced ? TEAR : GOLD;
    this.m_txt_ItemNeed.text = isAdvanced ? upNeedData.featherNeed : upNeedData.goldNeed;
    quietly(() => {
      // The chosen box stops taking taps and the other one takes them, so a tap can't leave both
      // unticked. With isAdvanced false, Common is ticked and only Advanced can be tapped.
      this.m_ckb_Common.selected = this.m_ckb_Advanced.mouseEnabled = !isAdvanced;
      this.m_ckb_Advanced.selected = this.m_ckb_Common.mouseEnabled = isAdvanced;
      this.m_ckb_UseDiamond.mouseEnabled = isAdvanced;
      this.m_ckb_UseDiamond.selected = isAdvanced && useDiamond;
    });
    // Must follow the block above, since the label's visibility comes from the ticked state of the
    // diamond box.
    this.onSelectUseDiamond();
  }

  getCostDiamond(): number {
    // An unticked box, a missing plan or a negative need all cost 0; a ticked box with a need of
    // 30 costs 30.
    return this.m_ckb_UseDiamond.selected ? Math.max(0, this.m_plan?.upNeedData.diamondNeed ?? 0) : 0;
  }
  getCostScore(): number {
    return 0;
  }

  onClickTrain(): void {
    const fosType = this.m_ckb_Common.selected ? kind.comFoster : kind.advFoster;
    exeCmd(cmdID.fairyFos2Top, { fosType, isUseDiamond: this.m_ckb_UseDiamond.selected }, this);
  }

  on_cmd_heroManager_fairyFos2Top({ errorId }: AnswerTo<'cmd_heroManager_fairyFos2Top'>): void {
    // After an error the dialog stays open, with the boxes as they were.
    if (errorId !== undefined) return;
    showUpAni(1, [320, 826], 500);
    this.close();
  }
}
