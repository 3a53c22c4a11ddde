/*
 * Shows a star sign's slots and the details of the selected soul, and turns taps into selection,
 * opening or a dialog. `dataChanged` stores the list and picks the selection, and `changeSelect`
 * then redraws slots and details. A slot that is being opened or filled is remembered between the
 * tap and what follows it. After a slot is opened, its effect plays first and the tray's data is
 * requested a little later.
 */
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { c_starSoul_id, c_starSoul_propertys } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { TraySlot } from '../../model/starSign/tray';
import { itemColour, itemName } from '../../rules/text/cellText';
import { getPropHtmlString } from '../../rules/text/properties';
import { tm } from '../../rules/time/TimeManager';
import { StarTrayUI } from '../../ui/zel';
import { hangDots } from '../../widgets/controls/redDots';
import { styleText } from '../../widgets/text/styleText';
import type { StarSoulItem } from './StarSoulItem';

const NONE = -1;
/** An opened slot shows as open while its effect is at its brightest. */
const OPENS_AFTER = 200;

/** The nine slots of a star sign, and the soul in the selected one. */
export class StarTray extends StarTrayUI {
  /**
   * Remembered so that the data of the same sign can be requested again after a slot was opened.
   */
  private m_starIndex = 0;
  private m_starSoulList: readonly TraySlot[] = [];
  /** Only a slot with a soul is ever selected. */
  private m_index = NONE;
  /** The slot that was last opened or filled; it takes the selection once it holds a soul. */
  private m_operIndex = NONE;

  private get cells(): readonly StarSoulItem[] {
    // Child order must match slot order, since taps use the child's place and drawing uses
    // `slot.index` for the same cell.
    return this.m_grp_StarSoul.children as StarSoulItem[];
  }

  override onAwake(): void {
    hangDots(this, { rd_starTrayCompose: this.m_btn_Compose, rd_starTrayChange: this.m_btn_Change });
    styleText(3, this.m_div_Left, this.m_div_Right);
    for (const [index, cell] of this.cells.entries()) {
      cell.mouseEnabled = true;
      bindClickEvent(cell, this, () => this.tapSlot(index));
    }
  }

  dataChanged({ starIndex, starSoulList }: Value<'heartStuntEntity', 'cp_starSoulInfo'>): void {
    this.m_starIndex = starIndex;
    this.m_starSoulList = starSoulList;
    // The slot worked on goes before the selected one. With slot 2 selected and 4 noted, a soul in
    // 4 moves the selection there and clears the note. While 4 is empty, the note stays and the
    // first slot with a soul is selected.
    const wanted = this.m_operIndex === NONE ? this.m_index : this.m_operIndex;
    const isWorn = Boolean(starSoulList[wanted]?.itemCfg);
    if (isWorn) this.m_operIndex = NONE;
    // Without any soul `findIndex` gives -1, which equals `NONE`, so nothing is selected.
    this.changeSelect(isWorn ? wanted : starSoulList.findIndex(({ itemCfg }) => itemCfg));
    getEntityPoint(['rd_starTrayGroup1'], [{ starIndex }]);
  }

  set rd_starTrayList(dots: readonly boolean[]) {
    for (const [i, isLit] of dots.entries()) this.cells[i].updateRed(isLit);
  }

  private changeSelect(index: number): void {
    this.m_index = index;
    // All listed slots are redrawn, not just the new one, so that the former selection loses its
    // mark.
    for (const slot of this.m_starSoulList) this.cells[slot.index].dataChanged(slot, slot.index === index);
    // For `NONE` there is no entry, and the empty object leads to the hint instead of the details.
    const { itemCfg, starSoulCfg } = this.m_starSoulList[index] ?? {};
    this.m_grp_Info.visible = !!itemCfg;
    this.m_txt_Empty.visible = !itemCfg;
    if (!itemCfg || !starSoulCfg) {
      // No dot is requested without a soul, so the one of the former selection must be put out
      // here.
      this.setupRedPoint(dot.rd_starTrayChange, false);
      return;
    }
    const properties = starSoulCfg[c_starSoul_propertys] ?? [];
    this.m_txt_Name.text = itemName(itemCfg);
    this.m_txt_Name.color = itemColour(itemCfg);
    // The first two properties go left and the rest right: of five, two stand left and three
    // right.
    this.m_div_Left.innerHTML = getPropHtmlString(properties.slice(0, 2), true);
    this.m_div_Right.innerHTML = getPropHtmlString(properties.slice(2), true);
    getEntityPoint(['rd_starTrayChange'], [{ starSoulId: starSoulCfg[c_starSoul_id] }]);
  }

  private tapSlot(index: number): void {
    const slot = this.m_starSoulList.at(index);
    if (!slot) return;
    // The order of the cases matters: a locked slot only tells its condition, and another slot
    // with a soul is selected. What remains is a slot without a soul, or a second tap on the
    // selected one, which opens the dialog to change it.
    if (slot.state === CommonState.star_soul_lock) Game.instance.msgBox(slot.openTips);
    else if (slot.itemCfg && index !== this.m_index) this.changeSelect(index);
    else {
      this.m_operIndex = index;
      if (slot.state === CommonState.star_soul_unlock) exeCmd(cmdID.openSlot, { slotIndex: index }, this);
      else Scene.loadDialog(screens.StarSoulChange.url, false, { curInfo: slot });
    }
  }

  on_cmd_heartStunt_openSlot({ errorId }: AnswerTo<'cmd_heartStunt_openSlot'>): void {
    const opened = this.m_operIndex;
    // Cleared before the error check, so that a refused opening leaves no slot noted.
    this.m_operIndex = NONE;
    if (errorId !== undefined || opened === NONE) return;
    this.cells[opened].playUnlockAni();
    // Copied now, because the tray may show another sign by the time the delay is over.
    const starIndex = this.m_starIndex;
    tm.later(() => getEntityInfo('heartStuntEntity', 'cp_starSoulInfo', { starIndex }), this, OPENS_AFTER);
  }

  onClickCompose(): void {
    Scene.loadDialog(screens.StarSoulCompose.url);
  }

  onClickChange(): void {
    if (this.m_index === NONE) Game.instance.msgBox(getLang(Lang.chooseSoulFirst));
    else Scene.loadDialog(screens.StarSoulChange.url, false, { curInfo: this.m_starSoulList[this.m_index] });
  }
}
