/*
 * Fills one row of the skill list from its StarSkill. An active skill gets bright colours and the
 * word for active; a resting one is dimmed and names the star that opens it.
 */
import { color } from '../../defs/consts/colors';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';
import { passiveSkill } from '../../rules/text/passiveSkill';
import type { StarSkill } from '../../model/partner/partners';
import { PartnerSkillItemUI } from '../../ui/zel';

const Ink = { name: color[354], active: color[102], resting: color[401] };

export class PartnerSkillItem extends PartnerSkillItemUI {
  declare dataSource: StarSkill;

  dataChanged(): void {
    const { star, state, cfg } = this.dataSource;
    // Without a table row there is nothing to describe, and the controls keep what they showed
    // before.
    if (!cfg) return;
    const isActive = state === CommonState.partner_skill_active;
    const { name, desc, icon } = passiveSkill(cfg);
    this.m_img_Icon.skin = icon;
    this.m_txt_Name.text = name;
    this.m_txt_Active.text = isActive ? getLang(Lang.active) : getLang(Lang.opensAtStar, star);
    this.m_txt_Value.text = desc;
    this.m_txt_Name.color = this.m_txt_Effect.color = isActive ? Ink.name : Ink.resting;
    this.m_txt_Active.color = this.m_txt_Value.color = isActive ? Ink.active : Ink.resting;
  }
}
