/*
 * Shows one artifact with its levels, talent and cost, and lets the player activate, upgrade, wear
 * or merely try it on. Opening the page or tapping an arrow sets m_aid and follows that artifact;
 * the answer is kept in m_data and redraws everything. The buttons work from m_data, so they do
 * nothing before the first answer. The preview has two forms, the floating picture driven by the
 * timeline and the partner's figure drawn by pose, and just one of them is visible at a time.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { dialogs } from '../../platform/screen/dialogs';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { Action, Direction } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import { PartnerArtifactDetail as statics } from '../../defs/screens/statics';
import type { Row } from '../../defs/tables/access';
import {
  t_hero_id,
  t_hero_name,
  t_heroArms_effects,
  t_heroArms_iconId,
  t_heroArms_skillIcon,
  t_heroArmsLvl_lvl,
  t_heroArmsLvl_propertys,
  t_heroArmsLvl_skillPropertys,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { callHook } from '../../core/bridge/platform';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { cellText, itemName } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import type { ArtifactPage } from '../../model/partner/artifacts';
import { PartnerArtifactDetailUI } from '../../ui/zel';
import { createUIAnime } from '../../widgets/anim/createUIAnime';
import { showCost } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { exactValue, listProperties, partnerName } from './partnerLooks';

const FLOAT = { y: 16, ms: 2000 };
const NEXT_COLOUR = 103;
const COST_SIZE = 40;
const FRAME_MS = 80;

/**
 * Relies on the states being ordered numbers: arms_wear must not lie below arms_active, or a worn
 * artifact would count as not activated.
 */
const isActivated = ({ state }: ArtifactPage): boolean => state >= CommonState.arms_active;

/**
 * Reads the first skill property alone. No level, or a level without such properties, gives an
 * empty text.
 */
function talentText(level: Row<'t_heroArmsLvl'> | null): string {
  const [talent] = level?.[t_heroArmsLvl_skillPropertys] ?? [];
  return talent ? exactValue(talent[0], talent[1]) : '';
}

/** One artifact, floating by itself or worn by its partner. */
export class PartnerArtifactDetail extends PartnerArtifactDetailUI {
  static url = screens.PartnerArtifactDetail.url;
  static info = screens.PartnerArtifactDetail.info;
  /** Clockwise. */
  static readonly directionArr = statics.directionArr;

  private m_aid = 0;
  private m_data: ArtifactPage | undefined;
  /**
   * An index into directionArr, not a direction itself; it starts where the figure faces down.
   */
  private m_aspect = PartnerArtifactDetail.directionArr.indexOf(Direction.down);
  private m_action: Action = Action.attack;
  /**
   * One round takes 4000 ms, 2000 to y = 16 and 2000 back to 0, so a loop joins without a jump.
   */
  private readonly m_tl = new Timeline()
    .to(this.m_grp_Arms, { y: FLOAT.y }, { ms: FLOAT.ms })
    .to(this.m_grp_Arms, { y: 0 }, { ms: FLOAT.ms });

  override onAwake(): void {
    hangDots(this, { rd_artifactActive: this.m_btn_Active, rd_artifactUpgrade: this.m_btn_Upgrade });
  }

  override onOpened({ aid }: { aid: number }): void {
    // One tap activates it, and the next ones raise it.
    dialogs.coverUntilRest('untilRestNarrow');
    this.show(aid);
  }

  private show(aid: number): void {
    // Set before following, because the setter drops answers whose aid differs from it.
    this.m_aid = aid;
    this.follow('heroManagerEntity', prop_HeroManagerEntity, ['cp_partnerArtifactDetail', { aid }]);
  }

  override onDestroy(): void {
    // The float is played as a loop and would not end by itself.
    this.m_tl.stop();
    // Asks for the list again, since an artifact may have been activated, raised or put on here.
    getEntityInfo('heroManagerEntity', 'cp_partnerArtifactList');
    super.onDestroy();
  }

  set cp_partnerArtifactDetail(page: ArtifactPage) {
    // An answer may come after the arrows have led on to another one.
    if (page.aid !== this.m_aid) return;
    // Also stores the page in m_data. This must come before preview, because pose takes the
    // artifact's id from there.
    const { aid, artCfg, heroCfg, state, isMax, needItems } = (this.m_data = page);
    const isActive = isActivated(page);
    // Every accepted answer sets the preview by the real state, so trying on an artifact lasts
    // until the next one.
    this.preview(page, state === CommonState.arms_wear);
    this.m_txt_HeroName.text = getLang(Lang.artifactOf, partnerName(heroCfg));
    this.m_img_Name.skin = getResPath(ResType.rt_artifactName, artCfg[t_heroArms_iconId] ?? 0);
    this.m_btn_Equip.label = getLang(isActive ? Lang.putOn : Lang.tryOn);
    this.m_btn_Active.visible = state === CommonState.arms_disactive;
    this.m_btn_Upgrade.visible = isActive;
    this.m_btn_Upgrade.disabled = isMax;
    this.m_txt_NotHero.visible = state === CommonState.arms_nothero;
    this.showLevels(page);
    this.showTalent(page);

    // Only the first needed item is shown. Without needItems the list is empty, and the item's
    // picture and texts are left alone.
    const [need] = Object.values(needItems?.items ?? {});
    this.m_grp_Cost.visible = !isMax;
    this.m_txt_CostTitle.text = getLang(isActive ? Lang.upgradeCost : Lang.activationCost);
    if (need) {
      showCost(this.m_img_CostItem, this.m_txt_AllItem, this.m_txt_CostItem, need, COST_SIZE);
      this.m_txt_CostName.text = itemName(need.itemCfg);
    }
    getEntityPoint(['rd_artifactGroup1'], [aid]);
  }

  /**
   * Either level may be missing. Before the activation there is no current one, so the left side
   * says so and the right side shows the next; without a next level its line is emptied.
   */
  private showLevels({ curArtLvCfg: now, nextArtLvCfg: next, isMax }: ArtifactPage): void {
    this.m_txt_CurLv.text = now ? getLang(Lang.levelNow, now[t_heroArmsLvl_lvl]) : getLang(Lang.notActiveYet);
    this.m_txt_ArtifactNot.visible = !now;
    listProperties(this.m_grp_CurProp, now?.[t_heroArmsLvl_propertys]);
    this.m_txt_NextLv.text = next ? getLang(Lang.nextLevel, next[t_heroArmsLvl_lvl]) : '';
    listProperties(this.m_grp_NextProp, next?.[t_heroArmsLvl_propertys], NEXT_COLOUR);
    this.m_txt_Max.visible = isMax;
  }

  /** Before the activation it shows what the first level will bring. */
  private showTalent({ artCfg, heroCfg, curArtLvCfg: now, nextArtLvCfg: next }: ArtifactPage): void {
    const shown = now ?? next;
    const nameId = heroCfg[t_hero_name] ?? 0;
    const property = propName(shown?.[t_heroArmsLvl_skillPropertys]?.[0]?.[0] ?? 0);
    this.m_img_SkillIcon.skin = getResPath(ResType.rt_skillIcon, artCfg[t_heroArms_skillIcon] ?? 0);
    this.m_grp_SkillIcon.gray = this.m_txt_SkillNot.visible = !now;
    this.m_txt_SkillCur.text = talentText(shown);
    // Needs both levels: before the activation the next level's talent already stands in the
    // current place and would appear twice.
    this.m_grp_SkillNext.visible = !!now && !!next;
    this.m_txt_SkillNext.text = talentText(next);
    this.m_txt_SkillInfo.text = cellText(nameId) + property;
    callHook('fixed_Addspace', this, getLang, nameId, property);
  }

  /**
   * Switches between the figure and the floating picture. The timeline is stopped and y reset
   * first in both cases, so a new float starts from the top position and none runs on behind the
   * figure.
   */
  private preview({ artCfg }: ArtifactPage, isWorn: boolean): void {
    this.m_tl.stop();
    this.m_grp_Arms.y = 0;
    this.m_grp_Role.visible = isWorn;
    this.m_grp_Arms.visible = this.m_btn_Equip.visible = !isWorn;
    if (isWorn) {
      this.pose(this.m_action);
      return;
    }
    const { m_ani_Pic: glow } = this;
    this.m_img_Pic.skin = getResPath(ResType.rt_artifactPic, artCfg[t_heroArms_iconId] ?? 0);
    glow.loadAtlas(
      getResPath(ResType.rt_effect, artCfg[t_heroArms_effects] ?? 0),
      (atlas) => atlas && glow.setPivot(atlas),
    );
    this.m_tl.play({ loop: true });
  }

  private pose(action: Action): void {
    // Remembered even without data, so an action chosen before the first answer is used once the
    // figure is drawn.
    this.m_action = action;
    if (!this.m_data) return;
    const aspect = PartnerArtifactDetail.directionArr[this.m_aspect];
    createUIAnime(this.m_ani_Role, {
      id: this.m_data.aid,
      preix: 'role_arms/r',
      action,
      aspect,
      interval: FRAME_MS,
    });
  }

  onClickStandby(): void {
    this.pose(Action.idle);
  }
  onClickRun(): void {
    this.pose(Action.run);
  }
  onClickAttact(): void {
    this.pose(Action.attack);
  }
  onClickChange(): void {
    // With eight directions, index 7 goes on to (7 + 1) % 8 = 0.
    this.m_aspect = (this.m_aspect + 1) % PartnerArtifactDetail.directionArr.length;
    this.pose(this.m_action);
  }

  onClickEquip(): void {
    this.dress(true);
  }
  onClickUnEquip(): void {
    this.dress(false);
  }

  /** An artifact that is not activated is only tried on. */
  private dress(isDress: boolean): void {
    const page = this.m_data;
    if (!page) return;
    // The preview changes at once, without waiting for an answer to the command.
    this.preview(page, isDress);
    if (isActivated(page))
      exeCmd(cmdID.artifactWear, { tempId: page.heroCfg[t_hero_id], armsId: page.aid, isDress });
  }

  onClickLeft(): void {
    this.step(-1);
  }
  onClickRight(): void {
    this.step(1);
  }

  private step(by: number): void {
    if (!this.m_data) return;
    const { aid, artKeys } = this.m_data;
    // The remainder keeps its sign and at() counts negative indexes from the end. With five keys,
    // a step back from index 0 gives -1, the last key; a step on from index 4 gives 5 % 5 = 0, the
    // first.
    this.show(artKeys.at((artKeys.indexOf(aid) + by) % artKeys.length)!);
  }

  onClickActive(): void {
    this.send(cmdID.artifactActivate);
  }
  onClickUpgrade(): void {
    this.send(cmdID.artifactUpgrade);
  }

  /**
   * Leaves the page as it is; a new level or state appears when cp_partnerArtifactDetail is set
   * again.
   */
  private send(command: typeof cmdID.artifactActivate | typeof cmdID.artifactUpgrade): void {
    if (this.m_data) exeCmd(command, { heroId: this.m_data.heroCfg[t_hero_id], armsId: this.m_data.aid });
  }
}
