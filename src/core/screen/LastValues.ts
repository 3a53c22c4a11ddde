import type { StageNode } from '../../platform/node/StageNode';
import { Screen } from '../../platform/screen/Screen';
import { currentRenewal } from '../base/renewal';
import { repeat } from '../model/commands';
import { type Asked, questionsOf, upToDate } from '../model/questions';
import { nameWithSubject } from './subjects';

interface LastValue {
  /** Its content, since models change their values in place. */
  content: unknown;
  /** What its setter has asked. */
  asked: readonly Asked[];
}

/** What cannot be compared, such as a value that leads back to itself, counts as new each time. */
function contentOf(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  try {
    return JSON.stringify(value);
  } catch {
    return Symbol('new');
  }
}

/** The page or dialog that a screen is or lies in. */
function pageOf(screen: StageNode): StageNode {
  let page = screen;
  for (let node = screen.parent; node; node = node.parent) if (node instanceof Screen) page = node;
  return page;
}

/** What a screen was last given for its members. Renewals that only repeat it must not move the screen. */
export class LastValues {
  private readonly values = new Map<string, LastValue>();
  /** The renewal that has brought something new. What else it brings may belong to that. */
  private changedIn = 0;

  constructor(private readonly screen: StageNode) {}

  take(member: string, value: unknown): void {
    // Screens watch whole models, and show some of their values.
    if (!(member in this.screen)) return;
    const renewal = currentRenewal();
    const content = contentOf(value);
    const name = nameWithSubject(member, value);
    const last = this.values.get(name);
    const page = pageOf(this.screen);
    if (last && last.content === content && renewal > this.changedIn) {
      for (const question of upToDate(page, last.asked)) repeat(question);
      return;
    }
    if (last && typeof value === 'object') this.changedIn = Math.max(this.changedIn, renewal);
    const asked = questionsOf(page, () => Reflect.set(this.screen, member, value));
    this.values.set(name, { content, asked });
  }
}
