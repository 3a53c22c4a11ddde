import {
  type Container,
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionPipe,
  type InstructionSet,
  type RenderPipe,
} from 'pixi.js';
import type { NodeView } from './NodeView';
import type { TextSheets } from './TextSheets';

/** Marks the root, so that every drawing begins with the texts that are new. */
export const textsFirst: Effect = { pipe: 'pieces', priority: 0, destroy() {} };

/** Where the drawing library asks what changed. Views add themselves to the batches, with their children. */
export class PiecePipe implements RenderPipe<NodeView>, InstructionPipe<Instruction> {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'pieces' };
  /** Set by the painter, as the library creates the pipe itself. */
  static texts: TextSheets;

  addRenderable(): void {}

  validateRenderable(view: NodeView): boolean {
    return view.validate();
  }

  updateRenderable(view: NodeView): void {
    view.write();
  }

  push(_effect: Effect, _root: Container, to: InstructionSet): void {
    to.add({ renderPipeId: 'pieces', canBundle: false });
  }

  pop(): void {}

  /** Runs when all pieces are read and before anything is drawn. */
  execute(): void {
    PiecePipe.texts.upload();
  }

  destroy(): void {}
}
