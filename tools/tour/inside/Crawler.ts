import { BattleMgr } from '../../../src/battle/BattleMgr';
import { Scene } from '../../../src/core/screen/Scene';
import { ChoiceRow } from '../../../src/platform/controls/ChoiceRow';
import { TextInput } from '../../../src/platform/controls/TextInput';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { HastyFinger } from './HastyFinger';
import { findMoves } from './moves';
import { isTappable, keyOf, shownIn, spotOf, wayOut, wordsOf } from './nodes';
import { stage } from '../../../src/platform/stage/Stage';
import type { Visitor } from './Visitor';
import { isWaiting, openScreens } from './Watch';

/** What is done to each control. */
export type Trial = 'unanswered' | 'twice' | 'hastily' | 'renewed';

export interface Trials {
  /** The controls that were tried, to be left out the next time. */
  tried: string[];
  faults: string[];
}

/** The first row of a list may be the one that cannot be used, and equal icons lead to different screens. */
const MOST_TRIES = { alike: 2, named: 6 };
/** In which the field sends all that it sends by itself. */
const LISTENING = 30_000;
/** Longer than any request waits for its answer. */
const SILENCE = 10_500;
const LONG_FRAME = 100;
const SECOND = 1000;
/** Those that take longer are left. */
const LONGEST_FIGHT = 60_000;
/** Between two taps of a hasty finger. */
const DOUBLE_TAP = 120;
/** Until a slow answer is there, and what it brings. */
const SLOW_ANSWER = 1500;
const WORD = '你好';
/** The crawler goes back by itself when a screen has nothing new. */
const WAY_BACK = /^(Back|close|cancel)$/;

const nameOf = (node: StageNode): string =>
  `${keyOf(node)} ${shownIn(node)
    .map(wordsOf)
    .join(' ')
    .replace(/[\d.]+/g, '')}`;

/** A guide lets the player tap only where it points. */
const isGuided = (): boolean =>
  shownIn(stage).some((node) => node.name === '__guide_mask' && isTappable(node));

const isChoice = (node: StageNode): boolean => wayOut(node).some((one) => one instanceof ChoiceRow);

const shows = (node: StageNode): boolean => node.staged && wayOut(node).every(({ visible }) => visible);

/** Goes through whatever shows, screen by screen, and tries each control out. It knows no screen by its name. */
export class Crawler {
  /** By control, and by control and words. */
  private readonly tries = new Map<string, number>();
  /** Commands that are sent without a tap. */
  private readonly unasked = new Set(['cmd_copy_start', 'cmd_copy_end', 'cmd_activity_rewardHistory']);
  /** Menus are tried only by a crawl that begins in the field, for they lead away from every screen. */
  private fromField = false;
  private faults: string[] = [];
  private readonly finger = new HastyFinger(this.visitor);

  constructor(private readonly visitor: Visitor) {}

  async crawl(trial: Trial, tried: readonly string[]): Promise<Trials> {
    for (const key of tried) this.tries.set(key, MOST_TRIES.named);
    this.faults = [];
    if (tried.length === 0) await this.listen(LISTENING);
    this.fromField = this.visitor.isInField();
    if (trial === 'renewed') await this.lookForMoves();
    while (!this.visitor.hasReloaded) {
      await this.visitor.until(() => !isWaiting(), SILENCE);
      const node = this.next();
      if (node) await this[trial](node);
      else if (!(await this.goBack()) && !(await this.outlastFight())) break;
    }
    return { tried: [...this.tries.keys()], faults: this.faults };
  }

  /** What is in front: a screen, or a fight. */
  private get area(): StageNode | undefined {
    const top = dialogs.topmost ?? (Scene.isRootView ? undefined : Scene.curView);
    return top ?? (this.fromField ? stage : BattleMgr.battle?.battleUI);
  }

  /** Waits once for the end of each kind of fight: nothing else leads to the dialogs that show then. */
  private async outlastFight(): Promise<boolean> {
    const { battle, type, subType, isNormalBattle, isCity } = BattleMgr;
    const fight = `fight ${type} ${subType}`;
    if (isNormalBattle || isCity || this.tries.has(fight)) return false;
    this.tries.set(fight, 1);
    const isOver = (): boolean => BattleMgr.battle !== battle || dialogs.topmost !== undefined;
    for (let time = 0; time < LONGEST_FIGHT && !isOver(); time += SECOND) await this.visitor.linger(SECOND);
    return true;
  }

  private next(): StageNode | undefined {
    const triesOf = (key: string): number => this.tries.get(key) ?? 0;
    const isNew = (node: StageNode): boolean =>
      (triesOf(keyOf(node)) < MOST_TRIES.named && triesOf(nameOf(node)) < MOST_TRIES.alike) ||
      this.finger.isDrawnTo(node);
    const { area } = this;
    // To find out what a finger reaches takes longest.
    const isNext = (one: StageNode): boolean =>
      area?.contains(one) === true &&
      one.takesClicks() &&
      isNew(one) &&
      !WAY_BACK.test(one.name) &&
      isTappable(one);
    const node = shownIn(stage).find(isNext);
    if (!node) return undefined;
    for (const key of [keyOf(node), nameOf(node)]) this.tries.set(key, triesOf(key) + 1);
    if (node instanceof TextInput) node.type(WORD);
    return node;
  }

  private async goBack(): Promise<boolean> {
    const { topmost } = dialogs;
    if (topmost) dialogs.close(topmost);
    else if (!Scene.isRootView) Scene.backView();
    else return false;
    await this.visitor.wait(LONG_FRAME);
    return true;
  }

  private async tap(node: StageNode): Promise<string[]> {
    const { visitor } = this;
    const asked = visitor.network.record();
    const spot = spotOf(node);
    if (spot) await visitor.tapAt(spot);
    return asked.filter((command) => !this.unasked.has(command));
  }

  /** Learns what is sent without a tap. */
  private async listen(ms: number): Promise<void> {
    const asked = this.visitor.network.record();
    await this.visitor.linger(ms);
    for (const command of asked) this.unasked.add(command);
  }

  /** What could be asked once can be asked again, although no answer came. */
  async unanswered(node: StageNode): Promise<void> {
    const { visitor } = this;
    const { network } = visitor;
    const screen = openScreens().at(-1);
    network.mood = 'silent';
    const asked = await this.tap(node);
    if (asked.length > 0) {
      await this.listen(SILENCE);
      // A fight in the field may wait too.
      await visitor.until(() => !isWaiting(), SILENCE);
      const isThere = openScreens().at(-1) === screen && shows(node) && !isGuided();
      if (isThere && !spotOf(node)) this.fault(node, asked, 'takes no taps any more');
      // A chosen tab does nothing when it is tapped again.
      else if (isThere && !isChoice(node) && (await this.tap(node)).length === 0)
        this.fault(node, asked, 'asks nothing any more');
      while (openScreens().at(-1) !== screen && (await this.goBack()));
    }
    network.mood = 'usual';
    if (asked.length > 0) await this.tap(node);
  }

  /** The services see whether that was paid for twice. */
  async twice(node: StageNode): Promise<void> {
    const { visitor } = this;
    visitor.network.mood = 'slow';
    const spot = spotOf(node);
    if (spot) await visitor.tapFast(spot, DOUBLE_TAP);
    await visitor.linger(SLOW_ANSWER);
    visitor.network.mood = 'usual';
  }

  /** What the first tap brings under the finger takes no diamonds at the second. */
  async hastily(node: StageNode): Promise<void> {
    this.faults.push(...(await this.finger.tapTwice(node)));
  }

  /** What is renewed leaves the screen that a tap has led to as it is. */
  async renewed(node: StageNode): Promise<void> {
    await this.tap(node);
    await this.lookForMoves();
  }

  private async lookForMoves(): Promise<void> {
    const screen = dialogs.topmost ?? (Scene.isRootView ? undefined : Scene.curView);
    if (!screen) return;
    const rows = shownIn(screen).filter((one) => one instanceof ChoiceRow);
    const state = [screen.constructor.name, ...rows.map(({ selectedIndex }) => selectedIndex)].join(' ');
    if (this.tries.has(state)) return;
    this.tries.set(state, 1);
    this.faults.push(...(await findMoves(this.visitor, screen)));
  }

  private fault(node: StageNode, asked: string[], what: string): void {
    this.faults.push(`${keyOf(node)} ${what} after silence on ${asked.join(', ')}`);
  }
}
