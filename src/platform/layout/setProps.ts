import { BUILD_KEYS, fitsKind, type PropKind, PROPS } from '../controls/props';
import type { StageNode } from '../node/StageNode';
import { captions } from '../text/captions';
import { complain } from './complain';
import type { LayoutNode } from './LayoutNode';

const tableOf = (props: object): Map<string, PropKind> => new Map(Object.entries(props));
const TABLES = new Map(Object.entries(PROPS).map(([type, props]) => [type, tableOf(props)]));
/** A class of the game goes by the name of its own layout, which is a view. */
const VIEW = tableOf(PROPS.View);
const ALL_KEYS = new Set(Object.values(PROPS).flatMap((props) => Object.keys(props)));

/** Gives a node its properties. Those that only other controls know are left out without a word. */
export function setProps(node: StageNode, { type, props }: LayoutNode, file: string): void {
  const target = node as unknown as Record<string, unknown>;
  const table = TABLES.get(type) ?? VIEW;
  for (const key of Object.keys(props)) {
    const kind = table.get(key);
    const value = props[key];
    if (!kind) {
      if (!ALL_KEYS.has(key) && !BUILD_KEYS.has(key))
        complain(file, `no control knows the property "${key}"`);
    } else if (fitsKind(kind, value)) {
      target[key] = kind === 'caption' ? captions.translate(value as string) : value;
    } else {
      complain(file, `"${key}" of a ${type} cannot be ${JSON.stringify(value)}`);
    }
  }
}
