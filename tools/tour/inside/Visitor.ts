import { BattleMgr } from '../../../src/battle/BattleMgr';
import { checkPictures } from '../../../src/battle/world/render/RoleSprite';
import { startBridge } from '../../../src/core/bridge/startBridge';
import { platform } from '../../../src/core/bridge/platform';
import { Game } from '../../../src/core/app/Game';
import { renewing } from '../../../src/core/base/renewal';
import { exeCmd } from '../../../src/core/model/commands';
import { RedDot } from '../../../src/core/screen/RedDot';
import { Scene } from '../../../src/core/screen/Scene';
import { GameEvent } from '../../../src/defs/enums/app';
import type { BattleType } from '../../../src/defs/enums/battle';
import type { ScreenInfo } from '../../../src/defs/screens/info';
import { PointChecker } from '../../../src/model/point/PointChecker';
import { clock } from '../../../src/platform/clock/Clock';
import { Button } from '../../../src/platform/controls/Button';
import { Tab } from '../../../src/platform/controls/Tab';
import { TextInput } from '../../../src/platform/controls/TextInput';
import { pagesOf } from '../../../src/platform/draw/PictureSweep';
import { files } from '../../../src/platform/files/Files';
import { pointer } from '../../../src/platform/input/Pointer';
import type { Point } from '../../../src/platform/node/geometry';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { scenes } from '../../../src/platform/screen/scenes';
import { stage } from '../../../src/platform/stage/Stage';
import { battle } from '../../../src/rules/battle';
import type { AskedKey } from '../../../src/core/model/dots';
import { any } from '../../../src/points/dots';
import { startGame } from '../../../src/start/startGame';
import { type ScreenName, screens } from '../../../src/defs/screens/screens';
import { Screen } from '../../../src/platform/screen/Screen';
import { screenClasses } from '../../../src/view/screens';
import { DOT } from '../../lasting/readings';
import { type Name, spell, type Target } from '../Target';
import type { Exchange } from '../wire';
import { type Census, takeCensus } from './census';
import { Crawler, type Trial, type Trials } from './Crawler';
import { type Mood, Network } from './Network';
import {
  cellOf,
  coverOf,
  find,
  middleOf,
  says,
  scrollTo,
  shownIn,
  spotOf,
  tappable,
  titleOf,
  wordsOf,
} from './nodes';
import { Roamer } from './Roamer';
import { type Findings, isWaiting, openScreens, Watch } from './Watch';

const FRAME = 33;
/** As on a very slow phone. */
const LONG_FRAME = 100;
/** Game time after a tap: long enough for answers to come and dialogs to grow. */
const AFTER_TAP = 400;
/** A second tap on the same spot that follows faster could count as a double tap. */
const BETWEEN_TAPS = 633;
/** Between the taps of a player who cannot wait. */
const HURRY = 300;
/** Game time for which a step waits for what it needs. */
const PATIENCE = 5000;
const LOOK_EVERY = 100;

const linesOf = (screen: StageNode): string[] =>
  shownIn(screen)
    .filter((node) => node.member || node instanceof RedDot)
    .map((node) =>
      node instanceof RedDot ? DOT + titleOf(node.parent!) : `${node.member} ${wordsOf(node)}`.trim(),
    );

function touch({ x, y }: Point): void {
  pointer.press(x, y);
  pointer.release(x, y);
}

/** What differs between a page and a client without a screen. */
export interface Surroundings {
  exchange: Exchange;
  /** Lets everything happen that waits for no clock. */
  idle(): Promise<void>;
  draw(): void;
  /** Milliseconds of script that some work takes. */
  time(work: () => void): number;
}

/** Plays the game from inside the client, on a clock that only moves when he lets it. */
export class Visitor {
  /** The page would have been loaded anew; this client is at its end. */
  hasReloaded = false;
  private readonly watch = new Watch();
  readonly network: Network;
  private readonly roamer = new Roamer(this);
  private readonly crawler = new Crawler(this);
  private lastTap = { x: -1, y: -1, at: 0 };
  private before = { words: new Map<StageNode, string>(), messages: 0, opened: 0 };

  constructor(private readonly around: Surroundings) {
    this.network = new Network(around.exchange);
  }

  async start(now: number, host: string): Promise<void> {
    clock.now = now;
    const bridge = startBridge({ origin: `http://${host}`, host, protocol: 'http:' });
    await this.network.flush();
    await bridge;
    platform.reload = () => void (this.hasReloaded = true);
    startGame();
    await this.see('Index');
  }

  // ---- time

  /** One frame, after which all files and answers that it has asked for are there. */
  private async frame(ms: number, first?: () => void): Promise<void> {
    const spent = this.around.time(() => {
      first?.();
      clock.step(ms);
    });
    await this.endFrame(spent);
  }

  private async endFrame(spent: number): Promise<void> {
    this.watch.afterFrame(spent);
    await this.fetchFiles();
    if (!this.network.isDue) return;
    await this.network.flush();
    await this.around.idle();
  }

  private async fetchFiles(): Promise<void> {
    while (files.reading > 0) await this.around.idle();
  }

  async wait(ms: number, frame = FRAME): Promise<void> {
    for (let rest = ms; rest > 0 && !this.hasReloaded; rest -= frame) await this.frame(Math.min(frame, rest));
  }

  /** Like `wait` at a third of the cost, and not timed: for hours of play. */
  async linger(ms: number): Promise<void> {
    for (let rest = ms; rest > 0; rest -= LONG_FRAME) {
      clock.step(Math.min(LONG_FRAME, rest));
      await this.endFrame(0);
    }
  }

  /** Lets time pass until there is a result; nothing when that takes too long. */
  async until<T>(look: () => T | undefined | false, longest = PATIENCE): Promise<T | undefined> {
    for (let waited = 0; ; waited += LOOK_EVERY) {
      const result = look();
      if (result) return result;
      if (waited >= longest) return undefined;
      await this.wait(LOOK_EVERY);
    }
  }

  /** Lets the services and what they push catch up with the client. */
  async catchUp(): Promise<void> {
    await this.network.flush();
    await this.wait(LOOK_EVERY);
  }

  // ---- doing

  /** Does something as a player's deed: what `told`, `locked` and `changes` ask is counted from here. */
  private async act(deed: () => void): Promise<void> {
    const words = new Map(shownIn(stage).map((node) => [node, wordsOf(node)]));
    this.before = { words, messages: this.watch.messages.length, opened: this.watch.opened };
    await this.frame(FRAME, deed);
    await this.wait(AFTER_TAP);
  }

  private async reach(target: Target): Promise<{ node: StageNode; spot: Point }> {
    const firstOpen = (nodes: StageNode[], prepare?: (node: StageNode) => void) => {
      for (const node of nodes) {
        prepare?.(node);
        const spot = spotOf(node);
        if (spot) return { node, spot };
      }
      return undefined;
    };
    const reached = await this.until(() => {
      if (!pointer.takes()) return undefined;
      const found = find(target);
      const nodes = [...found, ...found.flatMap(cellOf)];
      return firstOpen(nodes) ?? firstOpen(nodes, scrollTo);
    });
    if (reached) return reached;
    const [node] = find(target);
    if (!node) throw new Error(`"${spell(target)}" does not show`);
    const cover = coverOf(node);
    const why = node.disabled ? 'it is disabled' : `a tap there hits ${cover ? titleOf(cover) : 'nothing'}`;
    throw new Error(`"${spell(target)}" shows, but ${why}`);
  }

  async tap(target: Target): Promise<void> {
    await this.tapAt((await this.reach(target)).spot);
  }

  /** Taps what can be reached at this moment, and else does nothing. */
  async tapIfOpen(target: Target): Promise<void> {
    const spot = find(target).map(spotOf).find(Boolean);
    if (spot) await this.tapAt(spot);
  }

  async tapAt({ x, y }: Point): Promise<void> {
    const { lastTap: last } = this;
    if (last.x === x && last.y === y) await this.wait(last.at + BETWEEN_TAPS - clock.now);
    this.lastTap = { x, y, at: clock.now };
    return this.act(() => touch({ x, y }));
  }

  /** A tap after which only a frame passes. */
  touch(spot: Point): Promise<void> {
    return this.frame(FRAME, () => touch(spot));
  }

  /** A hasty finger: all taps after the first hit whatever lies there by then. */
  async tapFast(spot: Point, gap: number, taps = 2): Promise<void> {
    for (let i = 1; i < taps; i++) {
      await this.touch(spot);
      await this.wait(gap);
    }
    await this.act(() => touch(spot));
  }

  async hurry(target: Target, taps: number): Promise<void> {
    await this.tapFast((await this.reach(target)).spot, HURRY, taps);
  }

  async hold(target: Target, ms: number): Promise<void> {
    const { x, y } = (await this.reach(target)).spot;
    pointer.press(x, y);
    await this.wait(ms);
    await this.act(() => pointer.release(x, y));
  }

  async drag(target: Target, to: Target | Point): Promise<void> {
    const { spot } = await this.reach(target);
    const isWay = typeof to === 'object' && 'x' in to;
    const end = isWay ? { x: spot.x + to.x, y: spot.y + to.y } : (await this.reach(to)).spot;
    pointer.press(spot.x, spot.y);
    for (const share of [0.25, 0.5, 0.75, 1]) {
      pointer.move(spot.x + (end.x - spot.x) * share, spot.y + (end.y - spot.y) * share);
      await this.wait(LOOK_EVERY);
    }
    await this.act(() => pointer.release(end.x, end.y));
  }

  async type(target: Target, text: string): Promise<void> {
    const { node } = await this.reach(target);
    if (!(node instanceof TextInput)) throw new Error(`"${spell(target)}" is no field to write in`);
    await this.frame(FRAME, () => node.type(text));
  }

  open({ url, info }: { url: string; info?: ScreenInfo }, params: unknown): Promise<void> {
    return this.act(() => (info ? Scene.loadView(url, info, params) : Scene.loadDialog(url, false, params)));
  }

  link(ids: readonly unknown[]): Promise<void> {
    return this.act(() => Game.instance.emit(GameEvent.evt_linkTo, ...ids));
  }

  /** Gives a command as a screen would.  */
  command(id: string, params: unknown): Promise<void> {
    return this.act(() => (exeCmd as (id: string, params: unknown) => void)(id, params));
  }

  /** Starts a fight as a screen would. */
  battle(type: BattleType, subType: number, params: object): Promise<void> {
    return this.act(() => battle.startBattle(type, subType, { ...params }));
  }

  census(): Promise<Census> {
    return takeCensus((ms) => this.wait(ms));
  }

  /** Like `command`, and waits only until the answer is there. */
  async order(id: string, params: unknown): Promise<void> {
    await this.frame(FRAME, () => (exeCmd as (id: string, params: unknown) => void)(id, params));
    await this.wait(2 * FRAME);
  }

  /** Closes every screen and dialog above the field. */
  async closeAll(): Promise<void> {
    if (!this.isInField()) await this.act(() => Scene.showRootView());
  }

  /**
   * Also leaves a fight, beside which most screens are shut, and unfolds the icons of the activities. The boss of a
   * stage is fought in the field, which may send the player back to him at once.
   */
  async goHome(): Promise<void> {
    await this.act(() => {
      if (!BattleMgr.isNormalBattle && !BattleMgr.isNormalCopy) BattleMgr.backToNormalBattle();
      Scene.showRootView(true, !BattleMgr.isNormalBattle);
    });
    if (this.shows('FightTopMenu') && !this.shows(['FightTopMenu', 'm_grp_Items', 0]))
      await this.tap(['FightTopMenu', 'Shrink']);
  }

  /** Taps where the tutorial points, if it does. */
  async followGuide(): Promise<void> {
    const circle = shownIn(stage).find(
      (node) => !node.member && 'skin' in node && /touch_(circle|corners)/.test(String(node.skin)),
    );
    if (circle) await this.tapAt(middleOf(circle));
  }

  /** Gives the number of taps that were made: fewer when the page would have been loaded anew. */
  roam(taps: number, seed: number): Promise<number> {
    return this.roamer.roam(taps, seed);
  }

  setNetwork(mood: Mood): void {
    this.network.mood = mood;
  }

  /** Phones take more time over some things. */
  useDisplay(display: typeof stage.display): void {
    stage.display = display;
  }

  isInField(): boolean {
    return Scene.isRootView && Scene.isNoDialog;
  }

  isOver(): boolean {
    return this.hasReloaded;
  }

  /** Tries out every new control from here on. Gives how many, and what was wrong. */
  crawl(trial: Trial, tried: readonly string[]): Promise<Trials> {
    return this.crawler.crawl(trial, tried);
  }

  // ---- expecting

  shows(target: Target): boolean {
    return find(target).length > 0;
  }

  /** The classes of the open screens and dialogs. */
  screens(): string[] {
    return openScreens().map((screen) => screen.constructor.name);
  }

  /** The members that show on the topmost screen, with their words; nothing in the field. */
  read(): string[] {
    const screen = dialogs.topmost ?? (Scene.isRootView ? undefined : Scene.curView);
    return screen ? linesOf(screen) : [];
  }

  /** The full screens that can be opened without saying more. */
  plainScreens(): ScreenName[] {
    const { onOpened } = Screen.prototype;
    const classes: Readonly<Record<string, { readonly prototype: Partial<Screen> } | undefined>> =
      screenClasses;
    const isPlain = (name: ScreenName): boolean =>
      'info' in screens[name] && classes[name]?.prototype.onOpened === onOpened;
    return (Object.keys(screens) as ScreenName[]).filter(isPlain);
  }

  /** All open screens ask anew, as after a lost link. */
  renewAll(): void {
    renewing(Scene.renew);
  }

  /** The addresses of the full screens, from the lowest to the topmost. */
  openViews(): string[] {
    return Scene.viewList.map(({ url }) => url);
  }

  /** Covered screens leave the stage. This brings them back, so that each is as it would be on top. */
  uncoverAll(): void {
    for (const screen of Scene.viewList) scenes.add(screen);
  }

  /** Chooses this tab wherever there are so many; -1 is the last one. */
  async chooseTabs(place: number): Promise<void> {
    for (const tabs of openScreens().flatMap((screen) => shownIn(screen))) {
      if (!(tabs instanceof Tab)) continue;
      const buttons = tabs.children.filter((child) => child instanceof Button && child.visible);
      const index = Number(buttons.at(place)?.name.replace('item', '') ?? tabs.selectedIndex);
      await this.frame(FRAME, () => (tabs.selectedIndex = index));
    }
  }

  /** The same of all open screens and dialogs, by their classes. */
  readAll(): Record<string, string[]> {
    const open = [...Scene.viewList, ...dialogs.all];
    return Object.fromEntries(open.map((screen) => [screen.constructor.name, linesOf(screen)]));
  }

  /** Whether a red dot is lit. */
  isLit(key: AskedKey, about: unknown): boolean {
    return any(key)(about);
  }

  /** Milliseconds of script that it takes to work out and show all dots of a key. */
  timeDots(key: AskedKey): number {
    return this.around.time(() => PointChecker.ask(key, null));
  }

  async see(target: Target, longest?: number): Promise<void> {
    if (await this.until(() => find(target).length > 0, longest)) return;
    throw new Error(`"${spell(target)}" does not show`);
  }

  async gone(target: Target, longest?: number): Promise<void> {
    if (await this.until(() => find(target).length === 0, longest)) return;
    throw new Error(`"${spell(target)}" still shows`);
  }

  async changes(target: Target): Promise<void> {
    const { words } = this.before;
    const isChanged = (node: StageNode): boolean => words.has(node) && words.get(node) !== wordsOf(node);
    if (await this.until(() => find(target).some((node) => shownIn(node).some(isChanged)))) return;
    throw new Error(`"${spell(target)}" has not changed`);
  }

  async told(name: Name): Promise<void> {
    const isTold = () => this.watch.messages.slice(this.before.messages).some((text) => says(text, name));
    if (!(await this.until(isTold))) throw new Error(`no message says "${name}"`);
  }

  async locked(name: Name): Promise<void> {
    await this.told(name);
    const top = openScreens().at(-1)!.constructor.name;
    if (this.watch.opened > this.before.opened && top !== 'MsgBox') throw new Error(`${top} has opened`);
  }

  // ---- reporting

  fetchShown(): void {
    for (const page of shownIn(stage).flatMap(pagesOf)) files.open(page, () => {});
  }

  /** Draws the frame at which the clock stands, with all its pictures. */
  async draw(): Promise<void> {
    // Pages that are there before the drawing asks for them show at once and without fading in.
    this.fetchShown();
    await this.fetchFiles();
    // The clock stands, and nobody shall be drawn with his last picture below the new one.
    checkPictures();
    this.around.draw();
  }

  takeFaults(): string[] {
    return this.watch.takeFaults();
  }

  async finish(): Promise<Findings> {
    await this.until(() => !isWaiting(), 2 * PATIENCE);
    return this.watch.findings();
  }

  /** What shows, in words: for whoever writes a stop or reads why it failed. */
  describe(): string {
    const isInFront = (node: StageNode): boolean => (dialogs.topmost ?? stage).contains(node);
    const entry = (node: StageNode): string => {
      const words = wordsOf(node).replace(/\s+/g, ' ').slice(0, 40);
      return words ? `${titleOf(node)}="${words}"` : titleOf(node);
    };
    const front = shownIn(stage).filter(isInFront);
    const lists = front.flatMap((node) => ('cells' in node && 'length' in node ? [node] : []));
    const list = (label: string, entries: string[]): string[] =>
      entries.length > 0 ? [`${label}: ${[...new Set(entries)].join(' ')}`] : [];
    const taps = tappable();
    return [
      ...list(
        'open',
        openScreens().map((screen) => screen.constructor.name),
      ),
      ...list('taps', taps.map(entry)),
      ...list(
        'lists',
        lists.map((node) => `${node.member || node.name}[${String(node.length)}]`),
      ),
      ...list('texts', front.filter((node) => wordsOf(node) && !taps.includes(node)).map(entry)),
      ...list(
        'told',
        this.watch.messages.slice(-5).map((text) => `"${text}"`),
      ),
    ].join('\n');
  }
}
