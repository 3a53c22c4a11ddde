import type { Entity } from '../../../core/ecs/Entity';
import type { StageNode } from '../../../platform/node/StageNode';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';

const LINE = 26;

interface Caption {
  node: StageNode;
  isLeader: boolean;
  /** Its middle on the stage. */
  x: number;
  y: number;
  width: number;
}

function captionOf({ transform: bar }: Entity): Caption[] {
  const isLeader = bar instanceof NameBarMain;
  if (!(isLeader || bar instanceof NameBarBase) || !bar.visible || !bar.parent) return [];
  const node = bar.m_txt_Name.parent!;
  const middle = node.toStage({ x: node.width / 2, y: node.height / 2 });
  return [{ node, isLeader, ...middle, width: node.width * bar.parent.scaleY }];
}

const overlap = (a: Caption, b: Caption): boolean =>
  Math.abs(a.y - b.y) < LINE && Math.abs(a.x - b.x) < (a.width + b.width) / 2;

/** Of names that would cover each other one stays: a leader's, else the oldest. Health bars always stay. */
export function thinOutNames(bars: readonly Entity[]): void {
  const captions = bars.flatMap(captionOf).sort((a, b) => Number(b.isLeader) - Number(a.isLeader));
  const shown: Caption[] = [];
  for (const caption of captions) {
    const isFree = !shown.some((other) => overlap(caption, other));
    caption.node.alpha = isFree ? 1 : 0;
    if (isFree) shown.push(caption);
  }
}
