import type { StageNode } from '../node/StageNode';
import { complain } from './complain';

export type NodeClass<T extends StageNode = StageNode> = new () => T;

/** The classes that layouts name, in the order in which they came. */
export class ClassRegistry {
  private readonly classes = new Map<string, NodeClass>();

  /** Called when a layout names a class that is not here. */
  onMissing = (name: string, file: string): void => complain(file, `there is no class "${name}"`);

  add(name: string, type: NodeClass): void {
    if (this.classes.has(name)) throw new Error(`"${name}" names a class already`);
    this.classes.set(name, type);
  }

  get(name: string): NodeClass | undefined {
    return this.classes.get(name);
  }

  get names(): string[] {
    return [...this.classes.keys()];
  }
}

export const classes = new ClassRegistry();
