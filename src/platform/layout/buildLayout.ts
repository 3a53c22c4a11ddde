import { List } from '../controls/List';
import type { StageNode } from '../node/StageNode';
import { classes } from './ClassRegistry';
import { complain } from './complain';
import { plainControl } from './controlTypes';
import { KeyAnimation } from './KeyAnimation';
import type { Layout, LayoutNode } from './LayoutNode';
import { setProps } from './setProps';

/** Prefix of names that ask for nothing but the control itself. */
const PLAIN = 'platform.';

/** Builds nodes whose members go to one owner. */
class Builder {
  /** For the layout's animations. */
  readonly byId = new Map<number, StageNode>();
  private readonly members: Record<string, unknown>;
  private readonly file: string;

  constructor(owner: StageNode, file: string) {
    this.members = owner as unknown as Record<string, unknown>;
    this.file = file;
  }

  /** Properties and children of a node that exists already. */
  fill(node: StageNode, layout: LayoutNode): void {
    if (layout.compId !== undefined) this.byId.set(layout.compId, node);
    setProps(node, layout, this.file);
    for (const child of layout.child ?? []) {
      if (isNode(child)) this.addChild(node, child);
      else complain(this.file, `no control: ${JSON.stringify(child)}`);
    }
  }

  animate(owner: StageNode, layout: Layout): void {
    for (const animation of layout.animations ?? []) {
      try {
        const player = new KeyAnimation(owner, animation, this.byId);
        this.members[animation.name] = player;
        if (animation.action) player.play();
      } catch (error) {
        complain(this.file, error instanceof Error ? error.message : String(error));
      }
    }
  }

  private addChild(parent: StageNode, layout: LayoutNode): void {
    const { props } = layout;
    if (props.renderType === 'render' && parent instanceof List) {
      parent.cellFactory = () => buildCell(layout, this.file);
      return;
    }
    const node = createNode(layout, this.file);
    if (typeof props.var === 'string' && props.var) {
      node.member = props.var;
      this.members[props.var] = node;
    }
    this.fill(node, layout);
    parent.add(node);
    if (props.renderType === 'mask') parent.mask = node;
  }
}

/** Files are written by hand and may hold anything. */
export function isNode(child: unknown): child is LayoutNode {
  const { type, props } = (child ?? {}) as Partial<LayoutNode>;
  return typeof type === 'string' && typeof props === 'object' && props !== null;
}

/** A class of the game where the layout names one, else the plain control. */
function createNode({ type, props }: LayoutNode, file: string): StageNode {
  const { runtime } = props;
  if (typeof runtime === 'string' && runtime && !runtime.startsWith(PLAIN)) {
    const named = classes.get(runtime);
    if (named) return new named();
    classes.onMissing(runtime, file);
  }
  return plainControl(type, file);
}

/** The members of a cell are its own. */
function buildCell(layout: LayoutNode, file: string): StageNode {
  const cell = createNode(layout, file);
  new Builder(cell, file).fill(cell, layout);
  return cell;
}

/**
 * Builds a layout into an object: the root's properties become the object's, the root's children its
 * children, and every node with a `var` its member. Faults of the file cost a console line and the part that
 * they are in.
 */
export function buildLayout(into: StageNode, layout: Layout, file: string): void {
  const builder = new Builder(into, file);
  builder.fill(into, layout);
  builder.animate(into, layout);
}

/** Makes the object that a layout's root asks for. A class of the game builds its own layout. */
export function buildRoot(layout: Layout, file: string): StageNode {
  const node = createNode(layout, file);
  if (!classes.get(String(layout.props.runtime))) buildLayout(node, layout, file);
  return node;
}
