/*
 * Draws one skill in the list and raises it on request. dataChanged redraws the row from
 * dataSource, including the price and the red dot; onClickUpgrade sends the skill's index, and an
 * answer without an error plays the effect. RoleSkill calls showRaised too, when the skills have
 * risen together.
 */
import { platform } from '../../core/bridge/platform';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { getLang } from '../../defs/util/lang';
import type { OwnSkill } from '../../model/hero/skills';
import { RoleSkillItemUI } from '../../ui/zel';
import { showUpInRow } from '../../widgets/anim/showUpAni';
import { costPicture } from '../../widgets/controls/costLine';
import { MAGIC, showSkill } from './skillRow';

const Ink = { enough: color[354], short: color[204] };
const RAISED = 4;
const ON_ROW = { x: 123, y: 65 };
/** Middle of the skill's icon. */
const ICON = 59;
const DOT = [100, -5] as const;

const ink = (held: number, needed: number): string => (held >= needed ? Ink.enough : Ink.short);

/** A skill of the selected hero. */
export class RoleSkillItem extends RoleSkillItemUI {
  declare dataSource: OwnSkill & { [dot.rd_default1]?: boolean };

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: DOT, parent: this.m_btn_Upgrade }]);
  }

  /** The list has given the row its skill. */
  dataChanged(): void {
    const skill = this.dataSource;
    const { skillLv, lvLimit, hasGold, needItems } = skill;
    // Levels above MAGIC are stages of magic and are counted from 1 again: MAGIC itself is still
    // shown as an ordinary level, MAGIC + 1 as stage 1.
    const isMagic = skillLv > MAGIC;
    const isOpen = skill.open === 1;
    showSkill(this, skill, isMagic, isMagic ? skillLv - MAGIC : skillLv);
    this.m_img_Bg1.visible = !isMagic;
    this.m_img_Bg2.visible = isMagic;
    this.m_grp_Info.gray = !isOpen;
    this.m_txt_NeedLv.visible = !isOpen;
    this.m_txt_NeedLv.text = getLang(Lang.unlocksAtLevel, lvLimit);
    this.m_btn_Upgrade.visible = isOpen;
    this.m_btn_Upgrade.label = getLang(isMagic ? Lang.raiseStage : Lang.upgrade);

    // An open skill without needItems has nothing more to pay, so its button stays in sight but is
    // dead, and the price is hidden.
    this.m_btn_Upgrade.disabled = !needItems;
    const { gold = 0, items = {} } = needItems ?? {};
    const [reels] = Object.values(items);
    this.m_grp_CostGold.visible = isOpen && needItems !== undefined;
    this.m_txt_CostGold.text = gold;
    this.m_txt_CostGold.color = ink(hasGold, gold);
    this.m_grp_CostItem.visible = isOpen && reels !== undefined;
    if (reels) {
      this.m_img_CostItem.skin = costPicture(reels);
      this.m_txt_CostItem.text = reels.needNum;
      this.m_txt_CostItem.color = ink(reels.num, reels.needNum);
    }
    // A skill that comes without a flag puts the dot out, so nothing stays from the skill drawn
    // before.
    this.setupRedPoint(dot.rd_default1, skill[dot.rd_default1] ?? false);
  }

  onClickUpgrade(): void {
    exeCmd(cmdID.skillUp, { skillIndex: this.dataSource.skillIndex }, this);
  }

  on_cmd_heroManager_skillUp({ errorId }: Answer): void {
    if (!errorId) this.showRaised();
  }

  showRaised(): void {
    // A platform may move the effect sideways; 0 counts as a position, and 123 is used when none
    // is given.
    showUpInRow(RAISED, [platform.config?.aniPosX ?? ON_ROW.x, ON_ROW.y], this, ICON);
  }
}
