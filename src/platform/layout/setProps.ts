import type { StageNode } from '../node/StageNode';
import type { LayoutNode } from './LayoutNode';

export function setProps(node: StageNode, { props }: LayoutNode, _file: string): void {
  const target = node as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(props ?? {})) {
    if (key in node && typeof target[key] !== 'function') target[key] = value;
  }
}
