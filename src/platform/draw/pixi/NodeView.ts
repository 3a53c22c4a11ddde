import { Container, type InstructionSet, type Renderer, type RenderLayer } from 'pixi.js';
import type { StageNode } from '../../node/StageNode';
import { Change, type Drawn, Grey } from '../drawing';
import { Elements } from './elements';
import { type Cover, coverBy, fadeEdges } from './masks';
import type { PixiPainter } from './PixiPainter';

/**
 * What a node looks like to the graphics card: one object of the drawing library for each node, with all its
 * pieces. Pieces are read, texts drawn and pictures fetched only when the node is really seen.
 */
export class NodeView extends Container<NodeView> implements Drawn {
  override readonly renderPipeId = 'pieces';
  grey: Grey = Grey.none;
  /** Set while the node serves as mask of another one, and so is not drawn itself. */
  masks = false;

  private readonly elements = new Elements(this);
  /** Number of elements below the children. */
  private below = 0;
  private greyParent: Grey = Grey.none;
  private stale = true;
  private edition = 0;
  /** From the node's position to where its own points begin. */
  private shiftX = 0;
  private shiftY = 0;
  private childrenWait = true;
  private clip: Cover | undefined;
  private maskedBy: Cover | undefined;

  constructor(
    private readonly painter: PixiPainter,
    readonly node: StageNode,
  ) {
    super();
    this.update(Change.all);
  }

  /** What is out of sight before and after its change asks for no drawing. */
  update(changes: number): void {
    const { painter } = this;
    painter.changed ||= this.isSeen;
    this.follow(changes);
    painter.changed ||= this.isSeen;
  }

  /** Whether it and all above it are visible, up to the root. A mask also works where it does not show itself. */
  private get isSeen(): boolean {
    if (this.masks) return true;
    if (!this.parentRenderGroup) return false;
    let view: Container | null = this;
    while (view?.visible) view = view.parent;
    return view === null;
  }

  private follow(changes: number): void {
    if (changes === Change.position) return this.move();
    if (changes === Change.pieces) return this.touch();
    if (changes & Change.place) this.place();
    else if (changes & Change.position) this.move();
    if (changes & Change.look) this.look();
    if (changes & Change.children) this.childrenWait = true;
    if (this.childrenWait && this.node.visible) this.order();
    if (changes & (Change.mask | Change.children)) this.cover();
    if (changes & Change.pieces) this.touch();
  }

  /** The node knows its matrix itself. */
  override updateLocalTransform(): void {}

  private place(): void {
    const { node, localTransform } = this;
    node.readMatrix(localTransform);
    this.shiftX = localTransform.tx - node.x;
    this.shiftY = localTransform.ty - node.y;
    this._onUpdate();
  }

  private move(): void {
    const { node, localTransform } = this;
    localTransform.tx = node.x + this.shiftX;
    localTransform.ty = node.y + this.shiftY;
    this._onUpdate();
  }

  private look(): void {
    const { node } = this;
    this.alpha = node.alpha;
    this.blendMode = node.blendMode === 'lighter' ? 'add' : 'inherit';
    this.inheritGrey(this.greyParent);
    this.show();
  }

  /** What is grey gives no light. */
  private show(): void {
    const { node } = this;
    const isDark = this.grey === Grey.plain && node.blendMode === 'lighter';
    this.visible = node.visible && !node.isCovered && !isDark;
  }

  private inheritGrey(parent: Grey): void {
    this.greyParent = parent;
    const grey = parent || this.node.greyness;
    if (grey === this.grey) return;
    this.grey = grey;
    this.show();
    this.touch();
    for (const child of this.children) child.inheritGrey(grey);
  }

  /** Brings the children's views into the nodes' order. */
  private order(): void {
    this.childrenWait = false;
    const { children, node, grey } = this;
    const wanted = node.children;
    for (let i = children.length - 1; i >= 0; i--) {
      if (children[i].node.parent !== node) this.removeChild(children[i]);
    }
    for (const child of wanted) {
      const view = viewOf(child);
      if (view.parent !== this) this.addChild(view);
      view.inheritGrey(grey);
    }
    for (let i = 0; i < wanted.length; i++) children[i] = viewOf(wanted[i]);
    this.rebuild();
  }

  /** Sets up or drops the mask and the clipping. */
  private cover(): void {
    const { node } = this;
    if (node.clips !== (this.clip !== undefined)) {
      if (this.clip) this.removeEffect(this.clip);
      this.clip = node.clips ? coverBy(this, true) : undefined;
      if (this.clip) this.addEffect(this.clip);
    }
    const mask = node.mask && !node.mask.destroyed && node.mask.parent ? viewOf(node.mask) : undefined;
    if (mask === this.maskedBy?.mask) return;
    if (this.maskedBy) {
      this.removeEffect(this.maskedBy);
      this.maskedBy.mask.beMask(false);
    }
    this.maskedBy = mask && coverBy(mask, false);
    if (!this.maskedBy) return;
    this.maskedBy.mask.beMask(true);
    this.addEffect(this.maskedBy);
  }

  private beMask(masks: boolean): void {
    this.masks = masks;
    this.includeInBuild = !masks;
    this.rebuild();
  }

  /** Has the pieces read again before the next drawing. */
  touch(): void {
    this.stale = true;
    if (this.masks) this.rebuild();
    if (this.didViewUpdate) return;
    this.didViewUpdate = true;
    this.parentRenderGroup?.onChildViewUpdate(this);
  }

  private rebuild(): void {
    const group = this.renderGroup ?? this.parentRenderGroup;
    if (group) group.structureDidChange = true;
  }

  /** Reads the pieces. True when the batches no longer fit. */
  private read(): boolean {
    const { elements, node, painter } = this;
    const { writer } = painter;
    const { pieces } = node;
    writer.waits = writer.fades = false;
    elements.begin();
    let above = 0;
    for (let i = 0; i < pieces.length; i++) {
      if (pieces[i].above) above++;
      else writer.write(pieces[i], elements);
    }
    const below = elements.length;
    if (above > 0) for (const piece of pieces) if (piece.above) writer.write(piece, elements);
    this.stale = writer.waits;
    this.edition = painter.edition;
    if (writer.fades) painter.fading.add(this);
    const moved = below !== this.below;
    this.below = below;
    return elements.end() || moved;
  }

  // ---- for the pipe

  /** True when the batches must be built anew. */
  validate(): boolean {
    if (this.masks) return true;
    return this.stale && this.globalDisplayStatus === 7 && this.read();
  }

  write(): void {
    const { list } = this.elements;
    for (let i = 0; i < list.length; i++) list[i]._batcher.updateElement(list[i]);
  }

  /** Adds the node's pieces and children to the batches, in the order in which they are drawn. */
  override collectRenderablesSimple(to: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    if (this.stale || this.edition !== this.painter.edition) this.read();
    this.didViewUpdate = false;
    const { batch } = renderer.renderPipes;
    const { elements, below, children, clip } = this;
    const { list } = elements;
    for (let i = 0; i < below; i++) batch.addToBatch(list[i], to);
    if (clip) fadeEdges(this, true, to, renderer);
    for (const child of children) child.collectRenderables(to, renderer, layer);
    if (clip) fadeEdges(this, false, to, renderer);
    for (let i = below; i < list.length; i++) batch.addToBatch(list[i], to);
  }
}

/** The view of a node, made when first asked for. */
export function viewOf(node: StageNode): NodeView {
  // oxlint-disable-next-line typescript/no-unsafe-class-instance-assignment -- there is only one painter
  return node.drawn as NodeView;
}
