/*
 * Shows the selected hero's skills as a list, with the player's stock and the price of raising
 * them together. cp_heroSkill fills the rows and the costs and then asks for the dots, which
 * rd_skillList adds to the rows. onClickUpTen sends the command for all, and its answer makes the
 * open rows play their effect; a single skill is raised by its own row.
 */
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { HeroSkills, OwnSkill } from '../../model/hero/skills';
import { RoleSkillUI } from '../../ui/zel';
import { layDotsOn } from '../../widgets/controls/rows';
import { costPicture } from '../../widgets/controls/costLine';
import { hangDots } from '../../widgets/controls/redDots';
import { watchIdle } from '../guide/checkCloseGuide';
import { heroPage } from './heroPage';
import { RoleSkillItem } from './RoleSkillItem';

const Ink = { enough: color[354], short: color[204] };

/** The skills of the selected hero, which rise one by one or all together. */
export class RoleSkill extends heroPage(RoleSkillUI, { values: ['cp_heroSkill'], dots: 'rd_heroSkill' }) {
  static url = screens.RoleSkill.url;
  static info = screens.RoleSkill.info;

  private m_endWatch: (() => void) | undefined = undefined;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, { rd_skillUpgrade: this.m_btn_UpTen });
  }

  override onEnable(): void {
    super.onEnable();
    this.m_endWatch = watchIdle(this);
  }

  override onDisable(): void {
    // A watch left running could lead a player back who has already left the page.
    this.m_endWatch?.();
    super.onDisable();
  }

  set cp_heroSkill({ skList, needs }: HeroSkills) {
    const { gold = 0, items = {} } = needs.hasItems;
    const { gold: price = 0, items: material = {} } = needs.up10Items;
    // A locked skill does not hold the others back: the maximum is reached when no open skill has
    // a price left. An empty list counts as reached too.
    const isMax = skList.every(({ open, needItems }) => !open || !needItems);
    this.m_list_Skill.array = skList;
    this.m_grp_BottomItem.visible = !isMax;
    this.m_txt_Max.visible = this.m_btn_UpTen.disabled = isMax;
    this.m_txt_AllGold.text = gold;
    this.m_txt_CostGold.text = price;
    this.m_txt_CostGold.color = gold >= price ? Ink.enough : Ink.short;

    const [held] = Object.values(items);
    if (held) {
      this.m_img_AllItem.skin = costPicture(held);
      this.m_txt_AllItem.text = held.num;
      this.m_grp_TopItem.add(this.m_grp_AllItem);
    } else {
      this.m_grp_AllItem.detach();
    }
    const [needed] = Object.values(material);
    this.m_grp_CostItem.visible = !!needed;
    if (needed) {
      this.m_img_CostItem.skin = costPicture(needed);
      this.m_txt_CostItem.text = needed.needNum;
      this.m_txt_CostItem.color = needed.num >= needed.needNum ? Ink.enough : Ink.short;
    }
    // Asked for after the list has its rows, since rd_skillList writes each flag into a row that
    // must already be there.
    this.askForDots('rd_skillList', 'rd_skillUpgrade');
  }

  set rd_skillList(dots: readonly boolean[]) {
    const { m_list_Skill: list } = this;
    layDotsOn(list, () =>
      dots.forEach((show, i) => {
        // There may be more flags than rows. The skill is copied, so the flag goes into the row's
        // record and not into the model's.
        const skill = list.recordAt(i) as OwnSkill | undefined;
        if (skill) list.setRecord(i, { ...skill, [dot.rd_default1]: show });
      }),
    );
  }

  onClickUpTen(): void {
    exeCmd(cmdID.skillUp2, undefined, this);
  }

  on_cmd_heroManager_skillUp2({ errorId }: Answer): void {
    if (errorId) return;
    for (const row of this.m_list_Skill.cells) {
      if (row instanceof RoleSkillItem && row.dataSource?.open) row.showRaised();
    }
  }
}
