/*
 * Delivers each command as an event under its id. Synchronous commands run inside `enqueue` and so
 * overtake the queue; the others wait for `update`, which takes one from the front.
 */
import { unserved } from '../app/unserved';
import { Emitter } from '../base/Emitter';
import { inRenewal } from '../base/renewal';
import { CmdImpl } from './CmdImpl';

/** The queue between screens and models: one command runs in each frame. */
export class CmdDispatcher extends Emitter {
  private readonly queue: CmdImpl[] = [];

  get length(): number {
    return this.queue.length;
  }

  isQueued(id: string): boolean {
    // Finds only waiting commands: a running one has already left the queue.
    return this.queue.some((command) => command.id === id);
  }

  enqueue(command: CmdImpl): void {
    if (command.sync) this.execute(command);
    else this.queue.push(command);
  }

  dequeue(): CmdImpl | undefined {
    return this.queue.shift();
  }

  execute(command: CmdImpl): void {
    try {
      if (this.hasEvent(command.id)) inRenewal(command.renewal, () => this.emit(command.id, command));
      else unserved('command', command.id);
    } finally {
      // Happens even if a handler throws. Handlers must not keep the command, since it is emptied
      // and reused.
      CmdImpl.restore(command);
    }
  }

  update(): void {
    const command = this.dequeue();
    if (command) this.execute(command);
  }
}

export const cmdDispather = new CmdDispatcher();
