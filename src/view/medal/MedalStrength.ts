/*
 * Shows one title at its present and next level and strengthens it for an item. Opening follows
 * the value for the given id, and each new value redraws the screen and stores the id that the
 * click needs. The command names this screen as receiver, but its answer only plays the effect;
 * the new level shows when the followed value changes. A guide watch runs while the screen is
 * enabled.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID, prop_MedalEntity } from '../../defs/models/medalEntity';
import { screens } from '../../defs/screens/screens';
import type { Pairs } from '../../defs/tables/cells';
import { getLang } from '../../defs/util/lang';
import { lacking } from '../../rules/item/costs';
import { ItemData } from '../../rules/item/ItemData';
import { itemName } from '../../rules/text/cellText';
import { propName } from '../../rules/text/properties';
import { MedalStrengthUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { hangDots } from '../../widgets/controls/redDots';
import { tellReady } from '../../widgets/controls/tellReady';
import { valueLine } from '../../widgets/text/propertyLines';
import { styleText } from '../../widgets/text/styleText';
import { leadOutWhenIdle } from '../guide/checkCloseGuide';
import { avatarOf } from '../rank/players';
import { showMedal } from './figure';

/**
 * The combat line comes first, then one line for each property with a plus sign, all in the same
 * ink.
 */
const lines = (combat: number, properties: Pairs, ink: number): string =>
  valueLine(getLang(Lang.combatWord), combat, ink) +
  properties.map(([id, value]) => valueLine(propName(id), `+${value}`, ink)).join('');

/** Strengthens one title. */
export class MedalStrength extends MedalStrengthUI {
  static url = screens.MedalStrength.url;
  static info = screens.MedalStrength.info;

  /** Of the title on show. */
  private m_medalId: number | undefined = undefined;
  /**
   * Ends the watch that onEnable started.
   */
  private m_endWatch: (() => void) | undefined = undefined;

  override onAwake(): void {
    hangDots(this, { rd_medalTitleStrength: this.m_btn_Strength });
    styleText(10, this.m_div_CurProp, this.m_div_NextProp);
  }

  override onOpened({ medalId }: { medalId: unknown }): void {
    // The id arrives untyped, so it is made a number before it goes into the request.
    this.follow('medalEntity', prop_MedalEntity, ['cp_medalStr', { id: Number(medalId) }]);
  }

  override onEnable(): void {
    tellReady(this);
    // Each enable starts a watch and each disable ends it, so that they do not pile up.
    this.m_endWatch = leadOutWhenIdle(this);
    const leader = Game.getEntity('heroManagerEntity').mainHero;
    // Without a main hero the picture stays as it is.
    if (leader) this.m_img_Role.skin = avatarOf(leader.tempId);
  }

  override onDisable(): void {
    this.m_endWatch?.();
  }

  set cp_medalStr(medal: Value<'medalEntity', 'cp_medalStr'>) {
    const {
      medalId,
      itemCfg,
      medalCfg,
      curLv,
      curProps,
      nextProps,
      curCombat,
      nextCombat,
      isMax,
      needItems,
    } = medal;
    // Kept for the click, which sends nothing before the first value has come.
    this.m_medalId = medalId;
    showMedal(this.m_img_Medal, this.m_anime_Medal, medalCfg);
    this.m_item_Medal.dataChanged(null, new ItemData(itemCfg));
    this.m_txt_StrLv.text = `+${curLv}`;
    // For a title at level 7 the two texts read +7 and +8.
    this.m_txt_StrNextLv.text = `+${curLv + 1}`;
    this.m_div_CurProp.innerHTML = lines(curCombat, curProps, 302);
    this.m_div_NextProp.innerHTML = lines(nextCombat, nextProps, 102);
    this.m_txt_Max.visible = this.m_txt_Hight.visible = this.m_img_Castle.visible = isMax;
    const { m_div_NextProp, m_grp_StrNextLv, m_btn_Strength, m_item_Need, m_grp_Need } = this;
    // At the top there is no next level, so its properties, the price and the button are hidden
    // together. Visibility is set both ways, so a title below the top gets them back.
    for (const node of [m_div_NextProp, m_grp_StrNextLv, m_btn_Strength, m_item_Need, m_grp_Need]) {
      node.visible = !isMax;
    }
    // Only the first needed item is shown. An empty list gives undefined here, and the price is
    // left untouched.
    const need = needItems.at(0);
    if (need) {
      m_item_Need.dataChanged(null, new ItemData(need.itemCfg));
      this.m_txt_Name.text = `${itemName(need.itemCfg)}:`;
      this.m_txt_Num.text = `${need.num}/${need.needNum}`;
      // Colour 203 marks too few of the item, 301 enough.
      this.m_txt_Num.color = color[lacking(need) ? 203 : 301];
    }
    // The dot depends on the title, so its id goes along with the request.
    getEntityPoint(['rd_medalTitleStrength'], [{ medalId }]);
  }

  onClickStrength(): void {
    if (this.m_medalId) exeCmd(cmdID.warPrintedStrength, { medalId: this.m_medalId }, this);
  }

  on_cmd_medal_warPrintedStrength({ errorId }: AnswerTo<'cmd_medal_warPrintedStrength'>): void {
    // A refusal plays nothing.
    if (errorId === undefined) showUpAni(4, [320, 976], 700);
  }
}
