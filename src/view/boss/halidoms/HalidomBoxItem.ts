/*
 * Draws one box row and lets the player mute its red dot. The mute choices lie in local storage as
 * a single record from box id to flag, which the rows share; drawing, the check box handler and
 * the dot all read it through the same getter. A tap on the background is passed to the callback
 * that came with the row's data.
 */
import type { CheckBox } from '../../../platform/controls/CheckBox';
import { localStore } from '../../../core/base/localStore';
import { color } from '../../../defs/consts/colors';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { LocalKeys } from '../../../defs/consts/storage';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { t_item_iconId } from '../../../defs/tables/columns';
import { getResPath } from '../../../defs/util/resPath';
import type { HalidomBox } from '../../../model/fieldPk/halidoms';
import { HalidomBoxItemUI } from '../../../ui/zel';
import { resetImgScale } from '../../../widgets/text/pictures';
import type { Marked } from '../world/markCells';

export interface BoxRow extends HalidomBox, Marked {
  selected?: boolean;
  choose(): void;
}

const DOT = [215, 10] as const;
const COLOUR = { enough: color[1], missing: color[204] };

const reminders = (): Record<number, boolean | undefined> => localStore.get(LocalKeys.halidomRemind) ?? {};

/** A box with its price in halidoms, and the switch of its red dot. */
export class HalidomBoxItem extends HalidomBoxItemUI {
  declare dataSource: BoxRow;

  private get reminds(): boolean {
    // A box without a stored entry counts as reminded, so its dot can show until the player
    // unticks it.
    return reminders()[this.dataSource.boxId] ?? true;
  }

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: DOT }]);
  }

  dataChanged(): void {
    const { index, costCfg, unlockCount, needCount, isCompose, selected = false } = this.dataSource;
    resetImgScale(this.m_img_Cost, getResPath(ResType.rt_itemIcon, costCfg[t_item_iconId] ?? 0));
    this.m_txt_HaveNum.text = unlockCount;
    this.m_txt_HaveNum.color = isCompose ? COLOUR.enough : COLOUR.missing;
    this.m_txt_NeedItem.text = `/${needCount}`;
    this.m_img_Bg.skin = getResPath(ResType.rt_commRes, `ha_box${index}`, ResFolder.ui_left);
    this.m_img_Light.visible = selected;
    this.m_ckb_Remind.selected = this.reminds;
    this.showDot();
  }

  private showDot(): void {
    // The mark may be undefined, which counts as no dot.
    this.setupRedPoint(dot.rd_default1, this.dataSource.red === true && this.reminds);
  }

  onSelectRemind({ selected }: CheckBox): void {
    // Drawing sets the tick from this same getter, so an event that merely repeats the stored
    // state writes nothing.
    if (selected === this.reminds) return;
    // The whole record is written back with one entry replaced; storing this box's flag alone
    // would lose the choices made for other boxes.
    localStore.set(LocalKeys.halidomRemind, { ...reminders(), [this.dataSource.boxId]: selected });
    this.showDot();
  }

  onClickBg(): void {
    this.dataSource.choose();
  }
}
