/*
 * Shows one spirit slot of the forge: the unlock condition, an empty slot's help text, or the worn
 * piece's values with its suits. The forge hands in a SpiritDetail through dataChanged, which
 * remembers the slot for the buttons and lays out the card. Unlocking sends a command, and its
 * answer puts a shaking lock on the stage above the slot. Those locks lie outside this page, so
 * the page keeps a list of them and destroys them when it is disabled.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import { spiritEquipCheckMap } from '../../defs/consts/slots';
import { GameEvent } from '../../defs/enums/app';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { Pairs } from '../../defs/tables/cells';
import { c_help_helpText, t_itemEquipSpirit_propertysValue } from '../../defs/tables/columns';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { spiritValues } from '../../rules/spirits';
import { cellText } from '../../rules/text/cellText';
import { getPropHtmlString } from '../../rules/text/properties';
import { span } from '../../rules/text/spans';
import { subjectOf } from '../../model/hero/steps';
import type { SpiritDetail } from '../../model/spirit/spiritSlots';
import type { OpenResult } from '../../model/user/unlocking';
import { ForgeSpiritUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { ShakingLock } from './ShakingLock';
import { suitLines, suitName } from './spiritTexts';

const VALUES = { style: 23, width: 160 };
const SUITS = { style: 8, width: 280 };
/** Of the card in which the worn piece's values stand above its suits. */
const CARD_HEIGHT = 209;
const GAP = 12;

/** The forge's page for a spirit slot: what unlocks it, or what is worn there and which suits that makes. */
export class ForgeSpirit extends ForgeSpiritUI {
  static url = screens.ForgeSpirit.url;

  /** The forge tells where the cell of a slot is on the stage. */
  declare middleOf: (part: number) => readonly [x: number, y: number];

  /**
   * The slot that the buttons act on; dataChanged must set it before a tap can mean any other
   * slot.
   */
  private m_part: number = slot.spiritWeapon;
  private m_openCon: Pairs = [];
  private readonly m_lockArr: ShakingLock[] = [];
  /** Below the words about an empty slot. */
  private readonly m_suitsY = this.m_div_SuitPro.y;

  override onAwake(): void {
    hangDots(this, {
      rd_spiritUnlock: this.m_btn_Unlock,
      rd_spiritWear: this.m_btn_AddSpirit,
      rd_spiritDecompose: this.m_img_Decompose,
      rd_spiritTreasury: this.m_img_Treasure,
    });
    // Only the width of the style is replaced, so that two columns of values fit side by side.
    for (const { style } of [this.m_div_AddPro1, this.m_div_AddPro2]) {
      Object.assign(style, getStyle(VALUES.style), { width: VALUES.width });
    }
    Object.assign(this.m_div_SuitPro.style, getStyle(SUITS.style), { width: SUITS.width });
  }

  override onDisable(): void {
    this.clearAni();
  }

  clearAni(): void {
    // splice(0) empties the list while handing out its locks, so a second call finds nothing to
    // destroy twice. A lock that has burst is merely invisible and is also removed here.
    for (const lock of this.m_lockArr.splice(0)) lock.destroy();
  }

  dataChanged(detail: SpiritDetail): void {
    const { part, isLock, spiritCfg, equipData, helpCfg, openInfo } = detail;
    this.m_part = part;
    this.m_openCon = detail.openCon;
    this.m_txt_Info.visible = !equipData;
    this.m_txt_Info.text = cellText(helpCfg?.[c_help_helpText]);
    this.m_txt_Preview.visible = Boolean(equipData);
    this.m_grp_Open.visible = this.m_btn_Unlock.visible = isLock;
    this.m_div_SuitPro.visible = this.m_btn_AddSpirit.visible = !isLock;
    // The strict comparison hides the button when there is no openInfo at all, as well as when the
    // condition is met.
    this.m_btn_Go.visible = openInfo?.isOpen === false && spiritEquipCheckMap[part] !== undefined;
    if (openInfo) this.showCondition(openInfo);

    const values = spiritValues(spiritCfg?.[t_itemEquipSpirit_propertysValue], equipData?.[1]);
    [this.m_div_AddPro1, this.m_div_AddPro2].forEach((column, side) => {
      column.visible = Boolean(equipData);
      // Places 0, 2 and 4 go to the first column, 1, 3 and 5 to the second, so the values read in
      // rows from left to right.
      const own = values.filter(({ place }) => place % 2 === side);
      column.innerHTML = getPropHtmlString(own.map(({ id, value }) => [id, value]));
    });
    this.m_div_SuitPro.innerHTML = suitLines(detail, 352, (skill) => span(suitName(skill), skill[0]));
    // Must come after the texts are set, since the layout measures their contentHeight.
    this.placeSuits(Boolean(equipData));
  }

  /** Values and suits stand together in the middle of the card. */
  private placeSuits(hasValues: boolean): void {
    const { m_div_AddPro1: left, m_div_AddPro2: right, m_div_SuitPro: suits } = this;
    // Puts the suits back first: an earlier worn piece may have moved them, and an empty slot
    // needs them below its help text.
    suits.y = this.m_suitsY;
    if (!hasValues) return;
    // The taller column counts. With columns of 40 and 60 and suits of 50, values is 72, the
    // columns start at round((209 - 72 - 50) / 2) = 44 and the suits at 116.
    const values = Math.max(left.contentHeight, right.contentHeight) + GAP;
    left.y = right.y = Math.round((CARD_HEIGHT - values - suits.contentHeight) / 2);
    suits.y = left.y + values;
  }

  private showCondition({ isOpen, tips }: OpenResult): void {
    this.m_txt_Unlock.visible = !isOpen;
    // Once the condition is met, a fixed text in larger type takes the place of the tips that say
    // what is still lacking.
    this.m_txt_Open.text = isOpen ? getLang(Lang.spiritCanUnlock) : tips;
    this.m_txt_Open.fontSize = isOpen ? 26 : 18;
    this.m_txt_Open.color = color[isOpen ? 103 : 203];
  }

  onClickUnlock(): void {
    exeCmd(cmdID.spiritUnlock, { part: this.m_part }, this);
  }

  on_cmd_heroManager_spiritUnlock(answer: AnswerTo<'cmd_heroManager_spiritUnlock'>): void {
    if (answer.errorId !== undefined) return;
    // The slot is taken from the answer, not from m_part, which may have moved on to another slot
    // while the command was under way.
    const part = subjectOf(answer);
    if (part) this.m_lockArr.push(new ShakingLock(this.middleOf(part)));
  }

  onClickGo(): void {
    Game.instance.emit(GameEvent.evt_showSpiritTip, this.m_part, this.m_openCon[0]);
  }
  onClickAddSpirit(): void {
    Scene.loadDialog(screens.SpiritChoose.url, false, this.m_part);
  }
  onClickPreview(): void {
    Scene.loadDialog(screens.SpiritPreview.url, false, this.m_part);
  }
  onClickDecompose(): void {
    Scene.loadDialog(screens.SpiritDecompose.url);
  }
  onClickTreasure(): void {
    Scene.loadView(screens.SpiritTreasure.url, screens.SpiritTreasure.info);
  }
}
