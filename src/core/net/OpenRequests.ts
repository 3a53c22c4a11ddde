import { clock } from '../../platform/clock/Clock';
import { ANSWER_TIMEOUT } from './timeouts';

/** Counts the requests of each command that wait for a reply. Replies come in the order of their requests. */
export class OpenRequests {
  private readonly sentAt = new Map<string, number[]>();

  add(cmd: string): void {
    this.sentAt.set(cmd, [...this.open(cmd), clock.now]);
  }

  /** Strikes the oldest request of a command, and tells how many later ones are still open. */
  answer(cmd: string): number {
    if (!this.sentAt.has(cmd)) return 0;
    const later = this.open(cmd).slice(1);
    this.sentAt.set(cmd, later);
    return later.length;
  }

  clear(): void {
    this.sentAt.clear();
  }

  private open(cmd: string): number[] {
    return this.sentAt.get(cmd)?.filter((time) => clock.now - time < ANSWER_TIMEOUT) ?? [];
  }
}
