import { MovingPoint } from '../../../../platform/node/geometry';
import type { StageNode } from '../../../../platform/node/StageNode';
import type { Spot } from '../../bars/Spot';
import { BODY } from './body';
import { addThing } from './boxes';
import type { Figure } from './crowd';
import { WORTHS } from './worths';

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

/** Adds what a fighter would cover of signs. */
export function addSigns({ scale }: Figure): void {
  for (let i = 0; i < signs.length; i++) {
    const { node, height, stem } = signs[i];
    const { x, y, width } = node;
    addThing(scale, x, x + width, y, y + height, WORTHS.sign);
    if (stem === 0) continue;
    // Whoever stands before its foot covers nothing of it.
    const foot = y + node.height - (BODY.half + BODY.withBar) * scale;
    addThing(scale, x + width / 2 - stem, x + width / 2 + stem, y, foot, WORTHS.sign);
  }
}
