import { Button } from '../../../../platform/controls/Button';
import { Label } from '../../../../platform/controls/Label';
import { Picture } from '../../../../platform/controls/Picture';
import { MovingPoint } from '../../../../platform/node/geometry';
import type { StageNode } from '../../../../platform/node/StageNode';
import type { Spot } from '../../bars/Spot';
import { bossBarTop } from '../../bars/bossBarTop';
import { battlefield } from '../../battlefield';
import { stage } from '../../../../platform/stage/Stage';
import { BODY } from './body';
import { addThing } from './boxes';
import type { Figure } from './crowd';
import { keepOut } from './limits';
import { WORTHS } from './worths';

/** What a panel or a button covers of the stage. */
class Panel {
  left = NaN;
  right = NaN;
  top = NaN;
  bottom = NaN;
}

/** Milliseconds between looks at what shows. */
const LOOKS_EVERY = 300;
/** What is broader comes and goes above the fight, or lies below it. */
const BROADEST = 400;

const watched: StageNode[] = [];
/** Used again at every look; only the first `count` places count. */
const panels = { all: [] as Panel[], count: 0, looksIn: 0 };
/** In the field the next opponent stands in a tag at the left edge. */
const tag = { node: undefined as StageNode | undefined, shows: false, panel: new Panel() };
const corner = new MovingPoint();

/**
 * Nobody stands, and no number flies, where something in this node shows, also while the node itself is hidden for a
 * moment.
 */
export function keepClearOf(node: StageNode): void {
  watched.push(node);
  panels.looksIn = 0;
}

/**
 * Names the tag, which is inside a node that is kept clear: nobody of the player's team stands behind it or at its
 * left. There is only one, the last that was named.
 */
export function keepTeamOff(node: StageNode): void {
  tag.node = node;
  panels.looksIn = 0;
}

export function findPanels(ms: number): void {
  panels.looksIn -= ms;
  if (panels.looksIn > 0) return;
  panels.looksIn = LOOKS_EVERY;
  panels.count = 0;
  tag.shows = false;
  for (let i = watched.length - 1; i >= 0; i--) {
    if (watched[i].destroyed) watched.splice(i, 1);
    else if (watched[i].staged && showsWith(watched[i].parent)) gatherIn(watched[i]);
  }
}

function showsWith(parent: StageNode | null): boolean {
  for (let node = parent; node; node = node.parent) if (!node.visible) return false;
  return true;
}

function gatherIn(parent: StageNode): void {
  for (const node of parent.children) {
    if (!node.visible || node.alpha === 0) continue;
    if (node === tag.node) {
      tag.shows = true;
      measure(node, tag.panel);
    }
    if (node instanceof Picture || node instanceof Button || (node instanceof Label && node.text)) add(node);
    gatherIn(node);
  }
}

function add(node: StageNode): void {
  const panel = (panels.all[panels.count] ??= new Panel());
  measure(node, panel);
  const isBroad = panel.right - panel.left > BROADEST;
  if (!isBroad && !isInside(panel)) panels.count++;
}

function measure(node: StageNode, panel: Panel): void {
  corner.x = corner.y = 0;
  node.toStage(corner);
  panel.left = corner.x;
  panel.top = corner.y;
  corner.x = node.width;
  corner.y = node.height;
  node.toStage(corner);
  panel.right = corner.x;
  panel.bottom = corner.y;
}

/** What lies on a panel covers no more than that. */
function isInside({ left, right, top, bottom }: Panel): boolean {
  for (let i = 0; i < panels.count; i++) {
    const other = panels.all[i];
    if (left >= other.left && right <= other.right && top >= other.top && bottom <= other.bottom) return true;
  }
  return false;
}

/** The clock or the boss's bar at the top of a fight with panels. */
const TOP = 120;

/** From the stage, on which panels are measured, to the map. */
const toMapX = (x: number): number => x - battlefield.map!.viewPortX;
/** On a tall screen the map begins above the stage. */
const toMapY = (y: number): number => y + stage.height - stage.designHeight - battlefield.map!.viewPortY;

/** Adds what somebody would cover of panels, buttons and the header, or they of him. */
export function addPanels({ scale }: Figure): void {
  for (let i = 0; i < panels.count; i++) {
    const { left, right, top, bottom } = panels.all[i];
    addThing(scale, toMapX(left), toMapX(right), toMapY(top), toMapY(bottom), WORTHS.panel);
  }
  const { screen, formation } = battlefield.kind;
  if (!screen.hasPanels && formation !== 'rows') return;
  const top = -battlefield.map!.viewPortY;
  addThing(scale, toMapX(0), toMapX(stage.width), top, top + bossBarTop(TOP), WORTHS.panel);
}

/** Whoever stands right above the tag keeps his ring. */
const RING = 18;

/** Nobody of the player's team stands behind the tag. */
export function keepOffTag(): void {
  if (!battlefield.kind.screen.hasCards || !tag.shows) return;
  const { right, top, bottom } = tag.panel;
  keepOut(
    -Infinity,
    toMapX(right) + BODY.beside,
    toMapY(top) - BODY.half - RING,
    toMapY(bottom) + BODY.withBar,
  );
}

/** Between the tag and a name beside it, or both would read as one line. */
const GAP = 12;

/** Whether a name runs into the tag, told by its middle. */
export function isAtTag({ x, y, width, height }: Spot): boolean {
  const { right, top, bottom } = tag.panel;
  return (
    tag.shows &&
    battlefield.kind.screen.hasCards &&
    x - width / 2 < right + GAP &&
    y + height / 2 > top &&
    y - height / 2 < bottom
  );
}

/** Whether something lies under a panel, told by its middle. */
export function isUnderPanel({ x, y, width, height }: Spot): boolean {
  for (let i = 0; i < panels.count; i++) {
    const { left, right, top, bottom } = panels.all[i];
    if (x + width / 2 > left && x - width / 2 < right && y + height / 2 > top && y - height / 2 < bottom)
      return true;
  }
  return false;
}
