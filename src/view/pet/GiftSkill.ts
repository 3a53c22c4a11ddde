/*
 * Draws one skill of a pet as tinted rich text with an icon. skillRows copies the pet's data into
 * each skill, because a row sees only its own dataSource, and dataChanged derives the state and
 * the colours from the two together.
 */
import * as Lang from '../../defs/lang';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { Game } from '../../core/app/Game';
import { passiveSkill } from '../../rules/text/passiveSkill';
import type { PetPage, PetSkill } from '../../model/pet/pages';
import { AchieveSkillItemUI } from '../../ui/zel';

const Ink = { name: '#5c411f', active: '#53C253', resting: '#9e9a9a' };
const STYLE = 46;
const TEXT_WIDTH = 370;

export const skillRows = ({ skillList, petData }: PetPage): GiftSkill['dataSource'][] =>
  skillList.map((skill) => ({ ...skill, petData }));

/** A skill of a pet. */
export class GiftSkill extends AchieveSkillItemUI {
  declare dataSource: PetSkill & Pick<PetPage, 'petData'>;

  override onAwake(): void {
    Object.assign(this.m_div_Desc.style, getStyle(STYLE), {
      width: Game.instance.config.descWid ?? TEXT_WIDTH,
    });
  }

  dataChanged(): void {
    const { star, skillCfg, petData } = this.dataSource;
    // The skill counts as active when petData[4] has an entry at star + 1, so star 0 looks at
    // entry 1. A missing part or entry means inactive.
    const isActive = petData[4]?.[star + 1] !== undefined;
    const { name, desc, icon } = passiveSkill(skillCfg);
    // The two tints differ only for an active skill; an inactive one is drawn in the resting
    // colour throughout.
    const plain = (text: string) => getLang(Lang.tinted, isActive ? Ink.name : Ink.resting, text);
    const marked = (text: string) => getLang(Lang.tinted, isActive ? Ink.active : Ink.resting, text);
    const state = isActive ? getLang(Lang.active) : getLang(Lang.activeAtStar, star + 1);
    this.m_div_Desc.innerHTML = `${plain(name)}${marked(state)}<br>${plain(getLang(Lang.effect))}${marked(desc)}`;
    this.m_img_Icon.skin = icon;
  }
}
