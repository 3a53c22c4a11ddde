/*
 * Draws the cup page: the present cup with its properties, what the next one adds, the points
 * still needed, and three skills. MedalMain passes the whole value to dataChanged, which redraws
 * everything and rebuilds the skill cells that the three click handlers later open. An upgrade is
 * sent with this page as receiver, and its answer only plays the effect and announces the result;
 * the figures change when dataChanged is called again.
 */
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/medalEntity';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  t_collector_exp,
  t_collector_id,
  t_collector_jif,
  t_collector_jpg,
  t_collector_name,
  t_collector_rebirthLvl,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { cellText } from '../../rules/text/cellText';
import { MedalCupUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { hangDots } from '../../widgets/controls/redDots';
import { propertyLines } from '../../widgets/text/propertyLines';
import { styleText } from '../../widgets/text/styleText';
import { announce, border, describe, type SkillCell } from '../fairy/skillCell';

type Cup = Value<'medalEntity', 'cp_medalCup'>;

/**
 * Literal numbers, so that names such as m_grp_Cup0 can be built from a slot and still be checked
 * by type.
 */
const SLOTS = [0, 1, 2] as const;
/**
 * The slots 0 to 2 get the borders 4 to 6.
 */
const FIRST_BORDER = 4;

/** Where the effects of the cups stand. */
const aniCfg: Readonly<Record<string, readonly [x: number, y: number] | undefined>> = {
  ue67: [-64, -64],
  ue68: [-64, -64],
  ue69: [-64, -60],
  ue70: [-64, -58],
};

const pictureOf = (cup: Row<'t_collector'>): string =>
  getResPath(ResType.rt_cubIcon, cup[t_collector_jpg] ?? 0);

/** The cup with all that titles give, and its three skills. */
export class MedalCup extends MedalCupUI {
  private medalSkillArr: SkillCell[] = [];

  override onAwake(): void {
    hangDots(this, { rd_medalCupCapsule: this.m_img_Capsule, rd_medalCupUpgrade: this.m_btn_Upgrade });
    styleText(2, this.m_div_CurProp, this.m_div_nextProp);
  }

  dataChanged(cup: Cup): void {
    const { curLv, curCupInfo, nextCupInfo, totalProp, addProp, cupValue } = cup;
    // Without a present cup the page counts as inactive: a note replaces the properties, and the
    // button reads as activation.
    this.m_txt_NoProp.visible = !curCupInfo;
    this.m_div_CurProp.visible = !!curCupInfo;
    this.m_div_CurProp.innerHTML = propertyLines(totalProp, 301);
    this.m_txt_MedalLv.text = curCupInfo
      ? cellText(curCupInfo[t_collector_name], curLv)
      : getLang(Lang.inactive);
    this.m_btn_Upgrade.label = getLang(curCupInfo ? Lang.upgrade : Lang.activate);
    // Before the first cup the picture is left alone.
    if (curCupInfo) this.showCup(curCupInfo);
    const goal = nextCupInfo?.[t_collector_exp] ?? 0;
    this.m_grp_Need.visible = !!nextCupInfo;
    this.m_grp_Next.visible = addProp.length > 0 && !!nextCupInfo;
    // No next cup means the top is reached, so the button is disabled and the note for it shows.
    this.m_btn_Upgrade.disabled = this.m_txt_Max.visible = !nextCupInfo;
    this.m_div_nextProp.innerHTML = propertyLines(addProp, 102);
    this.m_txt_UpPoint.text = `${cupValue}/${goal}`;
    // Reaching the goal exactly is enough: 300 of 300 takes colour 1, 299 takes colour 203.
    this.m_txt_UpPoint.color = color[cupValue >= goal ? 1 : 203];
    // Rebuilt on every change, so that a tapped skill tells of the present level.
    this.medalSkillArr = SLOTS.map((slot) => this.showSkill(slot, cup));
    getEntityPoint(['rd_medalGroup2']);
  }

  private showCup(cup: Row<'t_collector'>): void {
    const { m_ani_MedalCup: shine } = this;
    const effect = cup[t_collector_jif];
    this.m_img_Cup.skin = pictureOf(cup);
    shine.visible = !!effect;
    // A cup without an effect has its animation hidden above, and nothing is loaded for it.
    if (!effect) return;
    shine.loadAtlas(getResPath(ResType.rt_abyssEffect, effect));
    const place = aniCfg[effect];
    // An effect that is not in the table stays where the animation stands.
    if (place) shine.moveTo(...place);
  }

  private showSkill(slot: (typeof SLOTS)[number], { curLv, medalSkill }: Cup): SkillCell {
    const { skillCfg, collectorCfg } = medalSkill[slot];
    // The collector's id serves as the cup level at which the skill opens.
    const from = collectorCfg[t_collector_id];
    // The name may show before the skill opens. With a name level of 3 and an id of 5, level 4
    // shows the name in grey, and level 5 opens the skill. Without a name level the name stays
    // hidden, as no level reaches Infinity.
    const isNamed = curLv >= (collectorCfg[t_collector_rebirthLvl] ?? Infinity);
    const cell = {
      ...describe({ skillCfg }),
      bg: border(FIRST_BORDER + slot),
      icon: pictureOf(collectorCfg),
      cond: getLang(Lang.cupOpensAt, from),
      open: curLv >= from,
      touch: false,
    };
    this[`m_grp_Cup${slot}`].gray = !cell.open;
    this[`m_img_Cup${slot}`].skin = cell.icon;
    this[`m_txt_Cup${slot}`].text = isNamed ? cell.name : getLang(Lang.opensAtLevel, from);
    this[`m_ani_Cup${slot}`].visible = isNamed;
    return cell;
  }

  private tellOf(slot: number): void {
    const cell = this.medalSkillArr.at(slot);
    // The cells exist only after the first dataChanged; a click before that does nothing.
    if (cell) Scene.loadDialog(screens.FairySkillInfo.url, false, cell);
  }
  onClickCup0(): void {
    this.tellOf(0);
  }
  onClickCup1(): void {
    this.tellOf(1);
  }
  onClickCup2(): void {
    this.tellOf(2);
  }

  onClickCapsule(): void {
    Scene.loadDialog(screens.MedalCapsule.url);
  }

  onClickUpgrade(): void {
    exeCmd(cmdID.upgradeCup, undefined, this);
  }
  on_cmd_medal_upgradeCup(answer: AnswerTo<'cmd_medal_upgradeCup'>): void {
    // A refused upgrade plays no effect and announces nothing.
    if (answer.errorId !== undefined) return;
    playAniAndHide(this.m_ani_upgradeCup);
    announce(answer);
  }
}
