/*
 * Cuts, masks and fades what is drawn, by instructions that stand before and after the batches
 * they touch. While an instruction set is built, `push` and `pop` pick a way for a cover and add a
 * beginning and an ending instruction, or leave the work to the library's stencil pipe;
 * `fadeEdges` adds such pairs for soft edges. While it is drawn, `execute` keeps one stack for
 * each kind and sets the scissor or the shader's uniforms from its top. Every beginning therefore
 * needs its ending, properly nested.
 */
import {
  type Container,
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  Matrix,
  type Renderer,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rectangle } from '../../node/geometry';
import type { Texture } from '../../files/Texture';
import type { NodeView } from './NodeView';
import { stretchedPart } from './nineSlice';
import type { Pages } from './Pages';
import { NO_FADE, type PieceShader, pieceShader } from './PieceShader';

/** Shows only what lies under a node's picture or shape, or inside its size. */
export interface Cover extends Effect {
  readonly mask: NodeView;
  readonly clips: boolean;
  /** How the mask is drawn, as chosen when the batches were last built. */
  way: 'none' | 'rectangle' | 'picture' | 'shape';
}

export const coverBy = (mask: NodeView, clips: boolean): Cover => ({
  pipe: 'cover',
  priority: 0,
  mask,
  clips,
  way: 'none',
  destroy() {},
});

interface CoverInstruction extends Instruction {
  cover: Cover;
  begins: boolean;
}

interface FadeInstruction extends Instruction {
  /** The node at whose edges its children fade out. */
  fades: NodeView;
  begins: boolean;
  /**
   * Four pairs of an edge's position and a factor, in the order top, bottom, left, right.
   * `CoverPipe.fade` fills them anew at each drawing, so a moved node needs no new instructions.
   */
  edges: Float32Array;
}

/** Stands before and after the children of a node that clips. */
export function fadeEdges(fades: NodeView, begins: boolean, to: InstructionSet, renderer: Renderer): void {
  // Ends the running batch, so that pieces added before are drawn with the old edges and later
  // ones with the new.
  renderer.renderPipes.batch.break(to);
  to.add({
    renderPipeId: 'cover',
    canBundle: false,
    fades,
    begins,
    edges: new Float32Array(NO_FADE.length),
  } as FadeInstruction);
}

/** Left, top, right and bottom in device pixels. */
type Box = readonly [left: number, top: number, right: number, bottom: number];

const NO_MASK = new Float32Array(4);

/**
 * Rectangles are cut by the card itself, a picture is laid over in the shader, and only free shapes need the
 * stencil; so no mask costs a picture of its own.
 */
export class CoverPipe implements InstructionPipe<CoverInstruction | FadeInstruction> {
  /**
   * The name has to equal the `pipe` of a cover and the `renderPipeId` of the instructions, by
   * which the library finds this pipe.
   */
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'cover' };
  /** Set by the painter, as the library creates the pipe itself. */
  static pages: Pages;

  /**
   * Each box is already cut by the one below it, so the top alone is enough for the scissor, and a
   * pop brings back the outer one.
   */
  private readonly boxes: Box[] = [];
  /**
   * Only the top picture is laid; an outer one holds again when the inner one ends.
   */
  private readonly pictures: NodeView[] = [];
  private readonly fades: Float32Array[] = [];
  private readonly place = new Matrix();
  private readonly frame = new Float32Array(4);

  constructor(private readonly renderer: WebGLRenderer) {}

  push(effect: Effect, view: Container, to: InstructionSet): void {
    const cover = effect as Cover;
    // Chosen once here and only read by `pop` and `execute`. If `pop` chose again, a page that
    // arrived in between could leave a beginning without its ending.
    cover.way = wayOf(cover);
    if (cover.way === 'shape') this.renderer.renderPipes.stencilMask.push(cover, view, to);
    else if (cover.way !== 'none') this.add(cover, true, to);
  }

  pop(effect: Effect, view: Container, to: InstructionSet): void {
    const cover = effect as Cover;
    if (cover.way === 'shape') this.renderer.renderPipes.stencilMask.pop(cover, view, to);
    else if (cover.way !== 'none') this.add(cover, false, to);
  }

  private add(cover: Cover, begins: boolean, to: InstructionSet): void {
    this.renderer.renderPipes.batch.break(to);
    to.add({ renderPipeId: 'cover', canBundle: false, cover, begins } as CoverInstruction);
  }

  execute(instruction: CoverInstruction | FadeInstruction): void {
    const { begins } = instruction;
    // Only fade instructions have this key; it tells the two kinds apart.
    if ('fades' in instruction) return this.fade(instruction);
    const { cover } = instruction;
    if (cover.way === 'rectangle') {
      if (begins) this.boxes.push(this.boxOf(cover));
      else this.boxes.pop();
      this.cut();
    } else {
      if (begins) this.pictures.push(cover.mask);
      else this.pictures.pop();
      this.lay(this.pictures.at(-1));
    }
  }

  destroy(): void {}

  /** The part of the display that a rectangle leaves, inside those that hold already. */
  private boxOf(cover: Cover): Box {
    const { x, y, width, height } = rectangleOf(cover);
    const { a, b, c, d, tx, ty } = cover.mask.worldTransform;
    // The smaller product is taken because a mirrored node has negative factors. With a = -2, c =
    // 0, tx = 100, x = 0 and width = 10, left is -20 + 100 = 80 and right is 80 + 20 = 100. For a
    // turned node this gives the box around it.
    const left = Math.min(a * x, a * (x + width)) + Math.min(c * y, c * (y + height)) + tx;
    const top = Math.min(b * x, b * (x + width)) + Math.min(d * y, d * (y + height)) + ty;
    const right = left + Math.abs(a * width) + Math.abs(c * height);
    const bottom = top + Math.abs(b * width) + Math.abs(d * height);
    const outer = this.boxes.at(-1) ?? [0, 0, this.renderer.width, this.renderer.height];
    // Boxes that do not meet come out inverted: 120 to 150 inside 0 to 100 gives left 120 and
    // right 100. `cut` makes that an empty area.
    return [
      Math.max(outer[0], Math.round(left)),
      Math.max(outer[1], Math.round(top)),
      Math.min(outer[2], Math.round(right)),
      Math.min(outer[3], Math.round(bottom)),
    ];
  }

  private cut(): void {
    const { gl, height } = this.renderer;
    const box = this.boxes.at(-1);
    if (!box) return gl.disable(gl.SCISSOR_TEST);
    const [left, top, right, bottom] = box;
    gl.enable(gl.SCISSOR_TEST);
    // WebGL counts from the bottom: at a height of 600, a box from 50 to 200 starts at 400 and is
    // 150 high. Negative sizes would be an error that leaves the old scissor in force, hence the
    // zeros.
    gl.scissor(left, height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }

  /** Inside another list the inner one rules only at those edges where it fades itself. */
  private fade({ fades: { node, worldTransform }, begins, edges }: FadeInstruction): void {
    const { fades, renderer } = this;
    const before = fades.at(-1) ?? NO_FADE;
    if (!begins) fades.pop();
    else if (node.softTop > 0 || node.softBottom > 0 || node.softLeft > 0 || node.softRight > 0) {
      // Positions count from the bottom here too. Edge minus position, times the factor, runs from
      // 0 at the edge to 1 where the soft strip ends. With height 600, ty = 100, d = 2 and softTop
      // = 10 the top edge is 500 and the factor 1/20, so 490 gives 0.5. Only scale and position
      // enter, no rotation.
      const { a, d, tx, ty } = worldTransform;
      const top = renderer.height - ty;
      // Starts from the outer edges, so those that this node does not soften stay in force.
      edges.set(before);
      if (node.softTop > 0) {
        edges[0] = top;
        edges[1] = 1 / (d * node.softTop);
      }
      if (node.softBottom > 0) {
        edges[2] = top - d * node.height;
        edges[3] = -1 / (d * node.softBottom);
      }
      if (node.softLeft > 0) {
        edges[4] = tx;
        edges[5] = -1 / (a * node.softLeft);
      }
      if (node.softRight > 0) {
        edges[6] = tx + a * node.width;
        edges[7] = 1 / (a * node.softRight);
      }
      // A node without soft edges pushes the outer array again, which keeps the pops in step.
      fades.push(edges);
    } else fades.push(before);
    const now = fades.at(-1) ?? NO_FADE;
    // The same array means that nothing changed, which saves the upload.
    if (now === before) return;
    const shader = pieceShader(renderer.limits.maxBatchableTextures);
    shader.mask.uniforms.uFade = now;
    this.update(shader);
  }

  private lay(mask: NodeView | undefined): void {
    const shader = pieceShader(this.renderer.limits.maxBatchableTextures);
    if (mask) this.setPicture(mask, shader);
    else shader.mask.uniforms.uMaskFrame = NO_MASK;
    this.update(shader);
  }

  private update(shader: PieceShader): void {
    const { renderer } = this;
    // `true` skips the syncing of all the shader's resources; the mask's group is uploaded alone
    // afterwards. The bind must come first, as uniforms go to the program in use.
    renderer.shader.bind(shader, true);
    renderer.shader.updateUniformGroup(shader.mask);
  }

  private setPicture(mask: NodeView, shader: PieceShader): void {
    const [piece] = mask.node.pieces;
    if (piece?.kind !== 'picture' || !piece.texture) return;
    const page = CoverPipe.pages.get(piece.texture.page);
    if (!page) return;
    const [x, y, width, height] = piece.texture.frame;
    const { width: pageWidth, height: pageHeight } = page.texture;
    const { uniforms } = shader.mask;
    // The picture's place as fractions of its page: 128 × 64 at (256, 0) on a page of 512 × 256
    // gives 0.5, 0, 0.25, 0.25.
    this.frame.set([x / pageWidth, y / pageHeight, width / pageWidth, height / pageHeight]);
    uniforms.uMaskFrame = this.frame;
    stretchedPart(piece, uniforms.uMaskEnds, uniforms.uMaskCuts);
    // Maps the unit square onto the piece. A side of zero would leave a matrix that cannot be
    // inverted.
    this.place.set(Math.max(piece.width, 0.01), 0, 0, Math.max(piece.height, 0.01), piece.x, piece.y);
    // Inverted, it leads from the group's coordinates to 0 to 1 across the piece: with x = 20,
    // width = 50 and no other transform, 45 becomes 0.5.
    uniforms.uMaskMatrix.copyFrom(mask.groupTransform).append(this.place).invert();
    this.renderer.texture.bind(page.texture, shader.pictures);
  }
}

/**
 * Takes the cheapest way that fits. Only the mask's first piece counts, and clipping to the size
 * goes before any piece; a rectangle with round corners or a hole needs the stencil.
 */
function wayOf(cover: Cover): Cover['way'] {
  if (cover.clips) return 'rectangle';
  const [piece] = cover.mask.node.pieces;
  if (piece?.kind === 'picture') return isThere(piece.texture) ? 'picture' : 'none';
  if (piece?.kind !== 'shape') return 'none';
  return piece.outline.form === 'rectangle' && !piece.outline.radius && !piece.hole ? 'rectangle' : 'shape';
}

const isThere = (texture: Texture | undefined): boolean =>
  texture !== undefined && CoverPipe.pages.get(texture.page) !== undefined;

function rectangleOf(cover: Cover): Rectangle {
  const { node } = cover.mask;
  if (cover.clips) {
    const { overhang, overhangBeside: beside } = node;
    // The overhang widens both sides but only the top: 100 × 50 with an overhang of 8 and 5 beside
    // gives x = -5, y = -8, 110 × 58.
    return { x: -beside, y: -overhang, width: node.width + 2 * beside, height: node.height + overhang };
  }
  const [piece] = node.pieces;
  if (piece?.kind !== 'shape' || piece.outline.form !== 'rectangle')
    return { x: 0, y: 0, width: 0, height: 0 };
  const { x, y, width, height } = piece.outline;
  return { x: x + piece.x, y: y + piece.y, width, height };
}
