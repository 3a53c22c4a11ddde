import type { Entity } from '../../../core/ecs/Entity';
import type { StageNode } from '../../../platform/node/StageNode';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';

/** The height that each keeps free. A leader's name is long, and two of them close together read as one heap. */
const ROOM = { name: 26, leaderName: 64, title: 46 };

/** The middle of a name or title on the stage, and the room that it keeps. */
interface Place {
  bar: StageNode;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Used again by every run; only the first `taken` count. */
const places: Place[] = [];
let taken = 0;

function isFree({ bar, x, y, width, height }: Place): boolean {
  for (let i = 0; i < taken; i++) {
    const other = places[i];
    if (
      other.bar !== bar &&
      Math.abs(y - other.y) < (height + other.height) / 2 &&
      Math.abs(x - other.x) < (width + other.width) / 2
    )
      return false;
  }
  return true;
}

function showIfFree(bar: StageNode, part: StageNode, height: number): void {
  if (!bar.visible || !bar.parent) return;
  const place = (places[taken] ??= { bar, x: 0, y: 0, width: 0, height: 0 });
  place.bar = bar;
  place.x = part.width / 2;
  place.y = part.height / 2;
  place.width = part.width * bar.parent.scaleY;
  place.height = height;
  part.toStage(place);
  const shows = isFree(place);
  part.alpha = shows ? 1 : 0;
  if (shows) taken++;
}

function showLeaders(bars: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of bars) {
    if (bar instanceof NameBarMain && bar.isOwn === isOwn)
      showIfFree(bar, bar.m_grp_Content, ROOM.leaderName);
  }
  for (const { transform: bar } of bars) {
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    if (bar.hasTitle && bar.m_grp_Content.alpha > 0) showIfFree(bar, bar.m_grp_Medal, ROOM.title);
    else bar.m_grp_Medal.alpha = 0;
  }
}

/**
 * Of names and titles that would cover each other one stays: the player's own, then other leaders' names, their
 * titles, and last the other names; among equals the oldest. Health bars always stay.
 */
export function thinOutNames(bars: readonly Entity[]): void {
  taken = 0;
  showLeaders(bars, true);
  showLeaders(bars, false);
  for (const { transform: bar } of bars) {
    if (bar instanceof NameBarBase) showIfFree(bar, bar.m_txt_Name.parent!, ROOM.name);
  }
}
