/*
 * Holds small helpers that result windows share: a background path, a reward list, a place and a
 * sound for the winner. They keep no state and write straight into the controls or items handed to
 * them.
 */
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Game } from '../../../core/app/Game';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { Sound } from '../../../defs/consts/sounds';
import { getResPath } from '../../../defs/util/resPath';
import { BattleMgr } from '../../../battle/BattleMgr';
import type { ItemData } from '../../../rules/item/ItemData';
import { itemName } from '../../../rules/text/cellText';

const MEDALS = 5;

export const backdrop = (name: string): string => getResPath(ResType.rt_commRes, name, ResFolder.ui_bg);

export function showRewards(list: List, items: ItemData[]): void {
  // A description that is already set stays; only a null or undefined one is filled in, on the
  // caller's own item.
  for (const item of items) item.m_des3 ??= item.m_itemCfg ? itemName(item.m_itemCfg) : null;
  list.array = items;
  list.visible = items.length > 0;
}

/** A place from 1: the first ones as a medal, the others as a number. */
export function showPlace(medal: Picture, label: Label, place: number): void {
  // Places 1 to 5 get a medal. Place 0 or 6 goes to the label as a number, so a caller that wants
  // a word for 0 must write it afterwards.
  medal.visible = place >= 1 && place <= MEDALS;
  label.visible = !medal.visible;
  if (medal.visible) medal.skin = getResPath(ResType.rt_rankIcon, place);
  else label.text = place;
}

export function cheerOwner(owner: number | undefined): void {
  if (owner === BattleMgr.userId) Game.instance.playSound(Sound.end);
}
