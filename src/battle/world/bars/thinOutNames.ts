import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import type { StageNode } from '../../../platform/node/StageNode';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { BossFightBar } from './BossFightBar';
import type { CNameRender } from './CNameRender';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';

/** The height that each keeps free. A leader's name is long, and two of them close together read as one heap. */
const ROOM = { name: 26, leaderName: 64, title: 46 };
/** The part of a boss that stays in sight, from the top of his head down. */
const FACE = { width: 160, height: 130 };
/** The same of the player's own leader. */
const FIGURE = { width: 50, height: 90 };

/** The middle of something on the stage, and the room that it keeps. */
export class Spot {
  x = NaN;
  y = NaN;
  width = NaN;
  height = NaN;
}

/** That of a name, a title or a face. */
class Place extends Spot {
  owner: StageNode | undefined = undefined;
  isText = false;
}

/** Used again by every run; only the first `taken` count. */
const places: Place[] = [];
let taken = 0;

function nextPlace(owner: StageNode, x: number, y: number, width: number, height: number): Place {
  const place = (places[taken] ??= new Place());
  place.owner = owner;
  place.x = x;
  place.y = y;
  place.width = width;
  place.height = height;
  place.isText = false;
  return place;
}

function isFree({ owner, x, y, width, height }: Place): boolean {
  for (let i = 0; i < taken; i++) {
    const other = places[i];
    if (
      other.owner !== owner &&
      Math.abs(y - other.y) < (height + other.height) / 2 &&
      Math.abs(x - other.x) < (width + other.width) / 2
    )
      return false;
  }
  return true;
}

function showIfFree(bar: StageNode, part: StageNode, height: number): void {
  if (!bar.visible || !bar.parent) return;
  const place = nextPlace(bar, part.width / 2, part.height / 2, part.width * bar.parent.scaleY, height);
  part.toStage(place);
  place.isText = true;
  const shows = isFree(place);
  part.alpha = shows ? 1 : 0;
  if (shows) taken++;
}

/** Keeps the room of the player's leader, or else that of the bosses. */
function keepFaces(bars: readonly Entity[], isOwn: boolean): void {
  for (const entity of bars) {
    const bar = entity.transform;
    if (!bar || !(isOwn ? bar instanceof NameBarMain && bar.isOwn : bar instanceof BossFightBar)) continue;
    const role = entity.getComponent<CNameRender>(CpType.NameRender)!.target.transform;
    if (!(role instanceof AnimationWrapper) || !role.parent) continue;
    const { width, height } = isOwn ? FIGURE : FACE;
    const { scaleY: scale, animTop } = role;
    role.toStage(nextPlace(bar, role.width / 2, animTop + height / 2, width * scale, height * scale));
    taken++;
  }
}

function showLeaderNames(bars: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of bars) {
    if (bar instanceof NameBarMain && bar.isOwn === isOwn)
      showIfFree(bar, bar.m_grp_Content, ROOM.leaderName);
  }
}

function showTitles(bars: readonly Entity[], isOwn: boolean): void {
  for (const { transform: bar } of bars) {
    if (!(bar instanceof NameBarMain) || bar.isOwn !== isOwn) continue;
    if (bar.hasTitle && bar.m_grp_Content.alpha > 0) showIfFree(bar, bar.m_grp_Medal, ROOM.title);
    else bar.m_grp_Medal.alpha = 0;
  }
}

/**
 * Of names and titles that would cover each other, or the face of a boss whom many fight, only the first stays;
 * among equals that is the oldest. Names of monsters and followers also keep off the player's leader.
 * Health bars always stay.
 */
export function thinOutNames(bars: readonly Entity[]): void {
  taken = 0;
  showLeaderNames(bars, true);
  keepFaces(bars, false);
  showTitles(bars, true);
  showLeaderNames(bars, false);
  showTitles(bars, false);
  keepFaces(bars, true);
  for (const { transform: bar } of bars) {
    if (bar instanceof NameBarBase) showIfFree(bar, bar.m_txt_Name.parent!, ROOM.name);
  }
}

/** Whether a spot covers a name that shows. */
export function coversName({ x, y, width, height }: Spot): boolean {
  for (let i = 0; i < taken; i++) {
    const name = places[i];
    if (
      name.isText &&
      Math.abs(y - name.y) < (height + ROOM.name) / 2 &&
      Math.abs(x - name.x) < (width + name.width) / 2
    )
      return true;
  }
  return false;
}
