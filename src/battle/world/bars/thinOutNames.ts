import type { Entity } from '../../../core/ecs/Entity';
import type { StageNode } from '../../../platform/node/StageNode';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';

const LINE = 26;

/** The middle of a name on the stage, and its width. */
interface Place {
  x: number;
  y: number;
  width: number;
}

/** Used again by every run; only the first `taken` count. */
const places: Place[] = [];
let taken = 0;

function isFree({ x, y, width }: Place): boolean {
  for (let i = 0; i < taken; i++) {
    const other = places[i];
    if (Math.abs(y - other.y) < LINE && Math.abs(x - other.x) < (width + other.width) / 2) return false;
  }
  return true;
}

function showIfFree(name: StageNode, scale: number): void {
  const place = (places[taken] ??= { x: 0, y: 0, width: 0 });
  place.x = name.width / 2;
  place.y = name.height / 2;
  place.width = name.width * scale;
  const shows = isFree(name.toStage(place));
  name.alpha = shows ? 1 : 0;
  if (shows) taken++;
}

function showNames(bars: readonly Entity[], ofLeaders: boolean): void {
  for (const { transform: bar } of bars) {
    const isLeader = bar instanceof NameBarMain;
    if (isLeader !== ofLeaders || !(isLeader || bar instanceof NameBarBase)) continue;
    if (bar.visible && bar.parent) showIfFree(bar.m_txt_Name.parent!, bar.parent.scaleY);
  }
}

/** Of names that would cover each other one stays: a leader's, else the oldest. Health bars always stay. */
export function thinOutNames(bars: readonly Entity[]): void {
  taken = 0;
  showNames(bars, true);
  showNames(bars, false);
}
