import type { Layout, LayoutNode } from '../../src/platform/layout/LayoutNode';
import { arrange, sizeOf } from './arrange';
import { type CatalogueLayout, catalogue } from './catalogue';
import type { Movement } from './movement';
import type { Piece, Surface, Value } from './Piece';

export type Base = CatalogueLayout['base'];

/** A written layout. Its name is its path below "zel". */
export interface LayoutSource {
  name: string;
  base: Base;
  body: Piece;
  surface: Surface;
  /** Values for root keys that the catalogue leaves free, and keys of its own. */
  root: Record<string, Value>;
  preloads: string[];
  animations?: Movement[];
}

const USUAL_ROOT: Record<string, Value> = {
  zOrder: 1,
  visible: false,
  centerX: 0,
  mouseThrough: true,
  mouseEnabled: true,
  isPopupCenter: true,
};

type RootFacts = Pick<CatalogueLayout, 'rootRuntime' | 'rootProps' | 'renderType' | 'preloads'>;

/** What holds for the root of a layout that the catalogue does not know. */
const newRoot = ({ name, base }: LayoutSource): RootFacts => ({
  rootRuntime: `runtime.${classOf(name)}`,
  ...(base === 'Dialog' && { rootProps: { isModal: true, isShowEffect: true, autoDestroyAtClosed: true } }),
});

/** The name of the screen's class. */
export const classOf = (name: string): string => name.slice(name.lastIndexOf('/') + 1);

/** The layout as its file holds it. Samples stay in for previews. */
export function buildLayout(source: LayoutSource): Layout {
  const facts: RootFacts = catalogue[source.name] ?? newRoot(source);
  const [width, height] = sizeOf(source.body);
  const nodes: LayoutNode[] = [];
  arrange(source.body, { x: 0, y: 0, width, height }, { nodes, width, height }, source.surface);

  const props: Record<string, Value> = { width };
  // Without a height of its own a row is as high as what is written in it.
  if (height > 0) props.height = height;
  for (const [key, value] of Object.entries(facts.rootProps ?? {})) {
    props[key] = value === true && key in USUAL_ROOT ? USUAL_ROOT[key] : value;
  }
  if (source.base === 'Dialog') props.isPopupCenter = true;
  if (facts.renderType) props.renderType = facts.renderType;
  if (facts.rootRuntime) props.runtime = facts.rootRuntime;
  Object.assign(props, source.root);
  const layout: Layout = { type: source.base, props, child: nodes };
  const loadList = [...new Set([...(facts.preloads ?? []), ...source.preloads, ...needs(nodes)])];
  if (loadList.length > 0) layout.loadList = loadList;
  const ids = number(layout);
  if (source.animations) {
    const idOf = (target: string): number => {
      const id = ids.get(target) ?? Number(target);
      if (!id) throw new Error(`"${source.name}" moves "${target}", which it does not have`);
      return id;
    };
    layout.animations = source.animations.map((one) => ({
      ...one,
      nodes: one.nodes.map((moved) => ({ ...moved, target: idOf(moved.target) })),
    }));
  }
  dropIds(layout, new Set(layout.animations?.flatMap(({ nodes }) => nodes.map(({ target }) => target))));
  return layout;
}

/** Ids follow the drawing order; the root comes first. Gives the ids of the members. */
function number(layout: Layout): Map<unknown, number> {
  const ids = new Map<unknown, number>();
  let next = 2;
  const visit = (node: LayoutNode): void => {
    node.compId = next++;
    ids.set(node.props.var, node.compId);
    node.child?.forEach(visit);
  };
  layout.compId = 1;
  layout.child?.forEach(visit);
  return ids;
}

/** Only animations ask for ids, and those of all other nodes would be a tenth of what players load. */
function dropIds(node: LayoutNode, moved: ReadonlySet<number>): void {
  if (node.compId !== undefined && !moved.has(node.compId)) delete node.compId;
  for (const child of node.child ?? []) dropIds(child, moved);
}

/** Pictures and nested layouts that a layout file names as its needs. */
function needs(nodes: readonly LayoutNode[]): string[] {
  return nodes.flatMap(({ props, child = [] }) => {
    const own = [props.vScrollBarSkin, props.hScrollBarSkin].filter((skin) => typeof skin === 'string');
    return [...own, ...needs(child)];
  });
}
