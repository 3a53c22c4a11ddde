import { presenters } from '../../../src/core/app/presenters';
import * as Lang from '../../../src/defs/lang';
import { getLang } from '../../../src/defs/util/lang';
import { clock } from '../../../src/platform/clock/Clock';
import { classes } from '../../../src/platform/layout/ClassRegistry';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { BaseDialog } from '../../../src/platform/screen/BaseDialog';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { scenes } from '../../../src/platform/screen/scenes';
import { Screen } from '../../../src/platform/screen/Screen';
import { stage } from '../../../src/platform/stage/Stage';
import { plain, shownIn, titleOf, wayOut, wordsOf } from './nodes';

const BROKEN_TEXT = /undefined|NaN|%s|\[object/;
/** The text for what is switched off. */
const FEATURE_OFF = Lang.featureOff;
/** A lost link is back by then; a little later the indicator gives up by itself. */
const LONGEST_WAITING = 9000;
/** In frames. */
const LOOK_EVERY = 6;
/** Frames before and after a screen comes that count as its opening: the tap, its making, its first answers. */
const OPENING = { before: 3, after: 4 };
const REGISTERED = 'runtime.';

export interface Findings {
  faults: string[];
  /** Registered screens and cells, and whether they have shown. */
  shown: Record<string, boolean>;
  /** Script time of each screen's opening in milliseconds. */
  openings: [screen: string, ms: number][];
}

export const isWaiting = (): boolean =>
  dialogs.children.some((node) => node instanceof BaseDialog && node.isIndicator);

/** The screens and dialogs that are open, from the lowest to the topmost. */
export const openScreens = (): StageNode[] =>
  [...scenes.children, ...dialogs.children].filter(
    (node) => node instanceof Screen && !(node instanceof BaseDialog && node.isIndicator),
  );

/** Looks on while the game runs, and notes what no player should meet. */
export class Watch {
  /** Fly texts and message boxes, the oldest first. */
  readonly messages: string[] = [];
  /** How many screens and dialogs have opened. */
  opened = 0;
  private readonly faults = new Set<string>();
  private readonly seen = new Set<unknown>();
  private readonly known = new WeakSet<StageNode>();
  /** Script times of the last frames. */
  private readonly frameTimes: number[] = [];
  private readonly openings: { screen: string; ms: number; framesLeft: number }[] = [];
  private frames = 0;
  private waitingSince = Infinity;
  private hearing: unknown;

  constructor() {
    for (const kind of ['warn', 'error'] as const) {
      console[kind] = (...words: unknown[]) =>
        this.fault(words.map((one) => (one instanceof Error ? one.stack : String(one))).join(' '));
    }
  }

  /** Steps between the game and whoever shows its messages, also after the game has named somebody else. */
  private hearMessages(): void {
    const { fly, box } = presenters;
    if (fly === this.hearing) return;
    presenters.fly = this.hearing = (text: string) => {
      this.hear(text);
      fly(text);
    };
    presenters.box = (message) => {
      this.hear(message.text ?? '');
      box(message);
    };
  }

  fault(what: string): void {
    this.faults.add(what);
  }

  afterFrame(ms: number): void {
    this.hearMessages();
    const { frameTimes, openings } = this;
    if (frameTimes.push(ms) > OPENING.before + 1) frameTimes.shift();
    for (let i = openings.length - 1; i >= 0 && openings[i].framesLeft > 0; i--) {
      openings[i].ms += ms;
      openings[i].framesLeft--;
    }
    for (const screen of openScreens()) {
      if (this.known.has(screen)) continue;
      this.known.add(screen);
      this.opened++;
      const soFar = frameTimes.reduce((sum, one) => sum + one);
      openings.push({ screen: screen.constructor.name, ms: soFar, framesLeft: OPENING.after });
    }
    this.waitingSince = isWaiting() ? Math.min(this.waitingSince, clock.now) : Infinity;
    if (clock.now - this.waitingSince > LONGEST_WAITING) this.fault('the waiting indicator stays');
    if (this.frames++ % LOOK_EVERY === 0) this.look();
  }

  /** The faults since the last call. */
  takeFaults(): string[] {
    this.look();
    const faults = [...this.faults];
    this.faults.clear();
    return faults;
  }

  findings(): Findings {
    const names = classes.names.filter((name) => name.startsWith(REGISTERED));
    return {
      faults: this.takeFaults(),
      shown: Object.fromEntries(
        names.map((name) => [name.slice(REGISTERED.length), this.seen.has(classes.get(name))]),
      ),
      openings: this.openings.map(({ screen, ms }) => [screen, ms]),
    };
  }

  private hear(markup: string): void {
    const text = plain(markup);
    this.messages.push(text);
    if (text === getLang(FEATURE_OFF)) this.fault(`shut: the game says "${text}"`);
    if (BROKEN_TEXT.test(text)) this.fault(`a message says "${text}"`);
  }

  private look(): void {
    for (const node of shownIn(stage)) {
      this.seen.add(node.constructor);
      const words = wordsOf(node);
      if (!BROKEN_TEXT.test(words)) continue;
      const owner = wayOut(node).find((one) => one instanceof Screen) ?? stage;
      this.fault(`${titleOf(node)} in ${owner.constructor.name} shows "${words}"`);
    }
  }
}
