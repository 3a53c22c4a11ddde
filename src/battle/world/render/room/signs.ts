import { MovingPoint } from '../../../../platform/node/geometry';
import type { StageNode } from '../../../../platform/node/StageNode';
import type { Spot } from '../../bars/Spot';
import { BODY } from './body';
import type { Figure } from './crowd';

/** So many pixels of a sign under somebody are as bad as to stand on somebody. */
const COVERED = 10;
const MOST_COVERED = 3;

interface Sign {
  readonly node: StageNode;
  /** Its height from the top of the node. */
  readonly height: number;
  /** So much of the node at either side of its middle is more than air below the sign. */
  readonly stem: number;
}

export const signs: Sign[] = [];

/** Nobody is drawn over the upper part of a node on the map or inside what carries it, as long as it stands there. */
export function keepFree(node: StageNode, height: number, stem = 0): void {
  signs.push({ node, height, stem });
}

export function letCover(node: StageNode): void {
  const place = signs.findIndex((sign) => sign.node === node);
  if (place >= 0) signs.splice(place, 1);
}

const middle = new MovingPoint();

/** Whether something on the stage lies on a sign, told by its middle. */
export function isOnSign({ x, y, width, height }: Spot): boolean {
  for (let i = 0; i < signs.length; i++) {
    const { node, height: tall } = signs[i];
    middle.x = node.width / 2;
    middle.y = tall / 2;
    node.toStage(middle);
    if (Math.abs(x - middle.x) < (width + node.width) / 2 && Math.abs(y - middle.y) < (height + tall) / 2)
      return true;
  }
  return false;
}

/** How badly somebody covers signs. */
export function overSigns({ x, y, scale }: Figure): number {
  let covered = 0;
  for (let i = 0; i < signs.length; i++) {
    const { node, height, stem } = signs[i];
    const beside = Math.min(x - node.x, node.x + node.width - x) + BODY.picture.beside * scale;
    const down = node.y + height - y + BODY.picture.up * scale;
    const up = y + BODY.picture.down * scale - node.y;
    covered = Math.max(covered, Math.min(beside, down, up));
    if (stem === 0) continue;
    const inside = stem + BODY.picture.beside * scale - Math.abs(x - node.x - node.width / 2);
    covered = Math.max(covered, Math.min(inside, up, node.y + node.height - BODY.picture.down * scale - y));
  }
  return Math.min(covered / COVERED, MOST_COVERED);
}
