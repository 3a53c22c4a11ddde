import { drawing } from '../../platform/draw/drawing';
import { BaseScene } from '../../platform/screen/BaseScene';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { Screen } from '../../platform/screen/Screen';
import { guard } from '../../platform/clock/guard';
import type { StageNode } from '../../platform/node/StageNode';
import { GameEvent } from '../../defs/enums/app';
import type { ScreenInfo } from '../../defs/screens/info';
import { Game } from '../app/Game';
import { renewing } from '../base/renewal';
import { questions } from '../model/questions';
import { Watchable } from './Watchable';
import { type OpenedWith, type OpenParams } from './Screens';

export type { OpenParams };

type ViewArgs<P extends unknown[]> = [] extends P
  ? [info?: ScreenInfo, params?: P[0], closeOther?: boolean]
  : [info: ScreenInfo, params: P[0], closeOther?: boolean];
type DialogArgs<P extends unknown[]> = [] extends P
  ? [closeOther?: boolean, params?: P[0]]
  : [closeOther: boolean, params: P[0]];

/** What the HUD shows while no full screen is open. */
type TopViewInfo = { -readonly [K in keyof ScreenInfo]: ScreenInfo[K] } & { notNormalBattle?: boolean };

/** Lets a screen and all screens inside it ask anew for what they show. */
function refresh(node: StageNode): void {
  if (node.destroyed) return;
  if (node instanceof Screen) guard(node, node.onRefresh);
  for (const child of node.children.slice()) refresh(child);
}

/** The start scene, the battle scene, and the stack of full screens above the two top views. */
export class Scene extends Watchable(BaseScene) {
  /** The open full screens. The first two, the HUD and the battle scene, stay for ever. */
  static readonly viewList: Screen[] = [];
  static readonly countOfTopViews = 2;
  /** Tells the HUD which header and footer to show. */
  static readonly ShowView = 'showview';
  /** The screen named "main"; it is hidden behind full screens. */
  static rootView: Screen | undefined;
  static gameMenu: Screen | undefined;
  static opening = false;
  /** Tells in which order the open full screens were asked for. */
  private static readonly turns = new WeakMap<Screen, number>();
  private static asked = 0;
  static readonly topViewInfo: TopViewInfo = {
    title: 0,
    back: false,
    help: 0,
    header: 1,
    footer: 1,
    rootView: true,
    city: false,
  };

  override onDestroy(): void {
    this.unbind();
    super.onDestroy();
  }

  static get isRootView(): boolean {
    return Scene.viewList.length === Scene.countOfTopViews && !Scene.opening;
  }

  /** Whether a full screen covers the battle. */
  static get isPageOpen(): boolean {
    return Scene.viewList.length > Scene.countOfTopViews;
  }

  static get isNoDialog(): boolean {
    return dialogs.count === 0;
  }

  static get curView(): Screen | undefined {
    return Scene.viewList.at(-1);
  }

  /** Whether the player has unlocked a screen; if not, he is told why. */
  static checkOpen(url: string, params?: unknown): boolean {
    const test = Game.instance.checkOpen(url, (params as OpenParams | undefined)?.open);
    if (!test || test.isOpen) return true;
    Game.instance.msgBox(test.tips);
    return false;
  }

  private static refuse(params: unknown): void {
    // Some callers pass a plain number, on which `notAllow` cannot be set.
    if (typeof params === 'object' && params !== null) (params as OpenParams).notAllow = true;
  }

  /** Opens a full screen above the others, or returns to it. */
  static loadView<Url extends string>(url: Url, ...rest: ViewArgs<OpenedWith<Url>>): void;
  static loadView(url: string, info?: ScreenInfo, params?: unknown, closeOther = false): void {
    if (!Scene.checkOpen(url, params)) {
      Scene.refuse(params);
      return;
    }
    if (closeOther) Scene.showRootView(false, false, true);
    const { viewList } = Scene;
    if (viewList.length === Scene.countOfTopViews) {
      if (Scene.rootView) Scene.rootView.visible = false;
    } else if (viewList.length > Scene.countOfTopViews) {
      const open = viewList.find((view) => view.url === url);
      if (open) {
        open.onOpened(params);
        if (Scene.curView === open) return;
        while (Scene.curView !== open && viewList.length > Scene.countOfTopViews) Scene.closeTop();
        Scene.renewPage();
        return;
      }
      Scene.curView?.detach();
    }
    Scene.opening = true;
    Game.instance.showWaiting(true);
    // What is in memory comes with the next frame. Until then nothing but the sign would show.
    drawing.leaveOut();
    const turn = ++Scene.asked;
    scenes.open(url, false, params, (view) => Scene.opened(view, info, turn));
  }

  private static opened(view: Screen | undefined, info: ScreenInfo | undefined, turn: number): void {
    Scene.opening = false;
    Game.instance.showWaiting(false);
    if (!view) {
      Scene.showCurrent();
      return;
    }
    if (view.name === 'main') Scene.rootView = view;
    Scene.turns.set(view, turn);
    const later = Scene.viewList.findIndex(
      (other, place) => place >= Scene.countOfTopViews && Scene.turns.get(other)! > turn,
    );
    if (later >= 0) {
      // Its pictures came late, and it must not cover what was asked for after it.
      Scene.viewList.splice(later, 0, view);
      view.detach();
      return;
    }
    // A page that was asked for in the same moment could not be hidden yet.
    if (Scene.isPageOpen) Scene.curView!.detach();
    Scene.viewList.push(view);
    if (Scene.viewList.length === Scene.countOfTopViews) Game.instance.emit(GameEvent.evt_topView);
    if (info) scenes.emit(Scene.ShowView, info);
  }

  /** After a screen failed to open, shows the one that was on top before. */
  private static showCurrent(): void {
    if (Scene.viewList.length <= Scene.countOfTopViews) Scene.showRoot();
    else if (Scene.curView) scenes.add(Scene.curView);
  }

  private static showRoot(): void {
    if (Scene.rootView) Scene.rootView.visible = true;
  }

  /** Closes a screen and everything above it. */
  static closeView(url: string): void {
    const place = Scene.viewList.findIndex((view) => view.url === url);
    if (place < 0) return;
    for (const view of Scene.viewList.splice(place).reverse()) view.destroy();
    if (Scene.isPageOpen) {
      scenes.add(Scene.curView!);
      Scene.tellInfo();
      Scene.renewPage();
    } else {
      Game.instance.emit(GameEvent.evt_topView);
      Scene.showRoot();
      scenes.emit(Scene.ShowView, Scene.topViewInfo);
    }
  }

  /** Closes the top screen. With `inBattle` given, the last one returns to the top views altogether. */
  static backView(inBattle?: boolean): void {
    Scene.closeTop(inBattle);
    Scene.renewPage();
  }

  private static closeTop(inBattle?: boolean): void {
    const { viewList } = Scene;
    if (viewList.length > Scene.countOfTopViews) viewList.pop()!.destroy();
    if (viewList.length > Scene.countOfTopViews) {
      scenes.add(Scene.curView!);
    } else if (typeof inBattle === 'boolean') {
      Scene.showRootView(true, inBattle);
    } else {
      Game.instance.emit(GameEvent.evt_topView);
      Scene.showRoot();
    }
    Scene.tellInfo();
  }

  /** The page that has come back asks anew: on those above it the player may have bought or used what it shows. */
  private static renewPage(): void {
    const { curView: page } = Scene;
    if (page && Scene.isPageOpen) renewing(() => guard(page, page.onRefresh));
  }

  /** What lies on top asks anew for what it shows: a dialog above was closed, or what it offered is over. */
  static refreshTop(): void {
    for (const screen of [dialogs.topmost, Scene.curView]) screen?.onRefresh();
  }

  /** Every open screen asks anew, the topmost first: a new day has begun, or a lost link stands again. */
  static renew(): void {
    for (const screen of [...Scene.viewList, ...dialogs.all].reverse()) refresh(screen);
  }

  private static tellInfo(): void {
    const above = Scene.isPageOpen;
    const info = above ? (Scene.curView!.constructor as { info?: ScreenInfo }).info : Scene.topViewInfo;
    if (info) scenes.emit(Scene.ShowView, info);
  }

  /** Shows or hides the last line of the chat below the battle. */
  static showChatLine(shows: boolean): void {
    Scene.topViewInfo.footer = shows ? 1 : 2;
    if (Scene.isRootView) scenes.emit(Scene.ShowView, Scene.topViewInfo);
  }

  /** Closes all full screens, which leaves the HUD and the battle scene. */
  static showRootView(isTop = true, notNormalBattle = false, noMsg = false, noCloseDlg = false): void {
    if (!noCloseDlg) dialogs.closeAll();
    for (const view of Scene.viewList.splice(Scene.countOfTopViews).reverse()) view.destroy();
    if (!noMsg) Game.instance.emit(GameEvent.evt_topView);
    Scene.showRoot();
    Scene.topViewInfo.notNormalBattle = notNormalBattle;
    if (isTop) scenes.emit(Scene.ShowView, Scene.topViewInfo);
  }

  static loadDialog<Url extends string>(url: Url, ...rest: DialogArgs<OpenedWith<Url>>): void;
  static loadDialog(url: string, closeOther = false, params?: unknown): void {
    if (Scene.checkOpen(url, params)) dialogs.open(url, closeOther, params);
    else Scene.refuse(params);
  }
}

questions.front = () => dialogs.topmost ?? Scene.curView;
