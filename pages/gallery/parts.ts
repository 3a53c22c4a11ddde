import { SKINS, type SkinName } from '../../art/interface/skins';
export type { SkinName };
import { Label } from '../../src/platform/controls/Label';
import { Picture } from '../../src/platform/controls/Picture';
import type { StageNode } from '../../src/platform/node/StageNode';

/** One page of the gallery; `build` fills a node of 640 by 980. */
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

/** Tabs have no outline round their captions. */
export const tabLook = { ...wear('tab'), labelStroke: 0, labelColors: '#e3def9,#e3def9,#4a2206' };

export function heading(page: StageNode, y: number, text: string): void {
  put(page, new Label(text), 16, y, { fontSize: 18, color: '#ffe9ae' });
}

/** A picture of the theme, stretched to a size. */
export function picture(
  page: StageNode,
  name: SkinName,
  x: number,
  y: number,
  width: number,
  height: number,
): Picture {
  return put(page, new Picture(), x, y, { ...wear(name), width, height });
}
