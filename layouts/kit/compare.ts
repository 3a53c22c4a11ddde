/*
 * Checks a written layout against the catalogue's entry of the same name and returns what differs
 * as lines of text. The layout's tree is first made flat, with each node keeping a link to its
 * parent, so that searches run over a plain list and can still climb to what holds a node. Each
 * catalogue entry then takes one fitting node out of a shared pool, and the pair is compared
 * property by property. An empty result means that nothing differs, or that the catalogue has no
 * such name.
 */
import type { Layout, LayoutNode } from '../../src/platform/layout/LayoutNode';
import { type CatalogueLayout, type CatalogueNode, catalogue } from './catalogue';

interface Placed {
  node: LayoutNode;
  parent: Placed | undefined;
}

/** All nodes that belong to the layout itself; those of cell templates and nested classes do not. */
function flatten(node: LayoutNode, parent?: Placed): Placed[] {
  // The root gets no entry of its own, so nodes right below it have no parent.
  return (node.child ?? []).flatMap((child) => {
    if (child.props.renderType === 'render') return [];
    const placed = { node: child, parent };
    return [placed, ...flatten(child, placed)];
  });
}

/** The layout's nodes in drawing order, without those of its cells. */
export const ownNodes = (layout: Layout): LayoutNode[] => flatten(layout).map(({ node }) => node);

const textOf = ({ props }: LayoutNode): unknown => props.text ?? props.label ?? props.innerHTML;

/** Where a written layout does not keep what the catalogue lists. It may hold more. */
export function differences(name: string, layout: Layout): string[] {
  const facts = catalogue[name];
  if (!facts) return [];
  const found: string[] = [];
  const nodes = flatten(layout);
  const say = (one: CatalogueNode, what: string): void => {
    found.push(`${name}: ${one.var ?? one.name ?? one.text ?? one.type} ${what}`);
  };

  if (layout.type !== facts.base) found.push(`${name}: is a ${layout.type} instead of a ${facts.base}`);
  const wanted = facts.nodes.flatMap((one) => one.var ?? []);
  const members = nodes.flatMap(({ node }) => node.props.var ?? []);
  // Extra members are dropped before the comparison, but a listed one that stands twice stays
  // twice: a,x,b passes for a,b while a,b,a does not.
  const order = members.filter((member) => wanted.includes(String(member)));
  if (order.join() !== wanted.join())
    found.push(`${name}: members are ${order.join()} instead of ${wanted.join()}`);

  // Matched nodes leave this set, so two listed pictures that look alike need two nodes.
  const free = new Set(nodes);
  for (const one of facts.nodes) {
    const fitting = nodes.filter((placed) => free.has(placed) && fits(placed.node, one, wanted));
    // A node inside the listed holder comes first. Failing that, the first fit is taken, so that a
    // misplaced node can be told as misplaced and not as missing.
    const match = fitting.find(({ parent }) => !one.in || holders(parent).includes(one.in)) ?? fitting[0];
    if (!match) {
      // A member that stands nowhere in the layout was told already with the order above.
      if (!one.var || order.includes(one.var)) say(one, `is missing as ${describe(one)}`);
      continue;
    }
    free.delete(match);
    compareNode(match, one, facts, (what) => say(one, what));
  }
  return found;
}

/** Listed members are known by themselves; other controls by their kind, name and text. */
function fits(node: LayoutNode, one: CatalogueNode, members: readonly string[]): boolean {
  // The kind is not asked here, so a member of the wrong kind is still found and compareNode can
  // tell it.
  if (one.var) return node.props.var === one.var;
  if (members.includes(String(node.props.var)) || node.type !== one.type) return false;
  // Pages of a stack are named by their place.
  const name = one.name || !/^item\d$/.test(String(node.props.name)) ? (node.props.name ?? '') : '';
  if (name !== (one.name ?? '') || (one.source && node.props.source !== one.source)) return false;
  return one.text === undefined || textOf(node) === one.text;
}

const describe = (one: CatalogueNode): string =>
  [one.type, one.name && `named "${one.name}"`, one.text && `with "${one.text}"`].filter(Boolean).join(' ');

function compareNode(
  { node, parent }: Placed,
  one: CatalogueNode,
  facts: CatalogueLayout,
  say: (what: string) => void,
): void {
  const { props } = node;
  // Kind, name, text and source can differ for listed members only; fits has already demanded them
  // of the other controls.
  if (node.type !== one.type) say(`is a ${node.type} instead of a ${one.type}`);
  if (one.name && props.name !== one.name) say(`is named "${String(props.name)}" instead of "${one.name}"`);
  if (one.text !== undefined && textOf(node) !== one.text)
    say(`says "${String(textOf(node))}" instead of "${one.text}"`);
  if (one.runtime && props.runtime !== one.runtime) say(`is made as ${String(props.runtime)}`);
  if (one.source && props.source !== one.source)
    say(`plays ${String(props.source)} instead of ${one.source}`);
  if (one.cell) {
    const cell = node.child?.find((child) => child.props.renderType === 'render');
    if (cell?.props.runtime !== one.cell)
      say(`has cells of ${String(cell?.props.runtime)} instead of ${one.cell}`);
  }
  // A holder counts only if it is a listed member too. It may be further up than the direct
  // parent, since holders climbs to the top.
  const holder = one.in && facts.nodes.some((other) => other.var === one.in) ? one.in : undefined;
  if (holder && !holders(parent).includes(holder)) say(`is not in ${holder}`);
  const rows = one.tabs ?? one.pages;
  if (rows) {
    const names = (node.child ?? []).map((child) => child.props.name);
    // Two rows need item0 and item1 as the first two children; more may follow.
    if (rows.some((_, index) => names[index] !== `item${index}`)) say(`has the children ${names.join()}`);
  }
  for (const [index, page] of (one.pages ?? []).entries()) {
    const found = node.child?.[index];
    // Pages without a member or class are plain boxes.
    if (found && !page.includes('/') && ![found.props.var, found.type].includes(page))
      say(`has no ${page} as page ${index}`);
  }
  if (one.props?.visible === false && props.visible !== false) say('is not hidden at first');
  // Pictures without a member may take the place of what the listed ones brighten.
  const isKnown = one.var || one.type === 'Animation';
  if (isKnown && one.props?.blendMode !== undefined && props.blendMode !== one.props.blendMode)
    say(`is blended as ${String(props.blendMode)} instead of ${String(one.props.blendMode)}`);
  if (one.props?.mouseEnabled === true && props.mouseEnabled !== true) say('takes no taps');
}

function holders(placed: Placed | undefined): unknown[] {
  const list: unknown[] = [];
  for (let at = placed; at; at = at.parent) list.push(at.node.props.var);
  return list;
}
