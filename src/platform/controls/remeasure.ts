import type { StageNode } from '../node/StageNode';
import { Button } from './Button';
import { Label } from './Label';
import { RichText } from './RichText';

/** Measures all texts below a node anew, for example after their font has come. */
export function remeasure(node: StageNode): void {
  if (node instanceof Label || node instanceof RichText || node instanceof Button) node.remeasure();
  for (const child of node.children) remeasure(child);
}
