import { readFileSync } from 'node:fs';
import type { Value } from './Piece';

/** A control that a layout must have. */
export interface CatalogueNode {
  type: string;
  var?: string;
  name?: string;
  text?: string;
  /** The member or the handle of the node that holds it; `inGuess` where that is only likely. */
  in?: string;
  inGuess?: string;
  id?: string;
  runtime?: string;
  cell?: string;
  cellLayout?: string;
  source?: string;
  tabs?: string[];
  pages?: string[];
  size?: readonly [number | null, number | null];
  /** "set" and `true` on the root: the key is there, its value is free. */
  props?: Record<string, Value>;
}

/** What screens and game data rely on in a layout; how it looks is free. */
export interface CatalogueLayout {
  class: string;
  namespace: string;
  base: 'View' | 'Dialog' | 'Scene';
  source: 'file' | 'embedded';
  size?: readonly [number | null, number | null];
  rootRuntime?: string;
  rootProps?: Record<string, Value>;
  renderType?: string;
  preloads?: string[];
  nodes: CatalogueNode[];
}

const file = new URL('../catalogue.json', import.meta.url);

/** All layouts in the order in which their classes are defined. */
export const catalogue = JSON.parse(readFileSync(file, 'utf8')) as Record<string, CatalogueLayout>;
