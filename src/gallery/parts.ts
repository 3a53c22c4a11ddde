import { SKINS, type SkinName } from '../../art/interface/skins';
import { Label } from '../platform/controls/Label';
import { Picture } from '../platform/controls/Picture';
import type { StageNode } from '../platform/node/StageNode';

/** One page of the gallery; `build` fills a node of 640 by 1030. */
export interface Section {
  readonly name: string;
  build(page: StageNode): void;
}

/** Adds a node with its place and properties. */
export function put<T extends StageNode>(
  page: StageNode,
  node: T,
  x: number,
  y: number,
  properties: Partial<T> = {},
): T {
  Object.assign(node, properties);
  node.moveTo(x, y);
  return page.add(node);
}

/** What a control takes from a skin of the theme. */
export function wear(name: SkinName): { skin: string; sizeGrid?: string; stateNum?: number } {
  const { size: _size, ...properties } = SKINS[name];
  return properties;
}

export function heading(page: StageNode, y: number, text: string): void {
  put(page, new Label(text), 16, y, { fontSize: 18, color: '#ffe9ae' });
}

export function note(page: StageNode, x: number, y: number, text: string): Label {
  return put(page, new Label(text), x, y, { fontSize: 16, bold: false, color: '#cdc7f2' });
}

export function surface(
  page: StageNode,
  name: SkinName,
  x: number,
  y: number,
  w: number,
  h: number,
): Picture {
  return put(page, new Picture(), x, y, { ...wear(name), width: w, height: h });
}
