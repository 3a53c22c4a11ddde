/*
 * Connects the controls of a screen with methods found by name on the same object. `initEvents`
 * goes through the members once and installs handlers on the controls it knows; these hold back
 * choices while `isFilling` is set, which `quietly` does for all screens at once. Handled taps are
 * also reported to the guide through `Game`. `removeEvents` takes the handlers off lists, tabs and
 * radio groups again.
 */
import type { Callback } from '../../platform/clock/Timers';
import { CheckBox } from '../../platform/controls/CheckBox';
import { List } from '../../platform/controls/List';
import { Panel } from '../../platform/controls/Panel';
import { RadioGroup } from '../../platform/controls/RadioGroup';
import type { ScrollBar } from '../../platform/controls/ScrollBar';
import { Tab } from '../../platform/controls/Tab';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { ClientStateType, GameEvent } from '../../defs/enums/app';
import { Game } from '../app/Game';
import { callHook } from '../bridge/platform';

type Handlers = Record<string, Callback | undefined>;

const ELASTIC = 100;

/** While the player is not in the game, screens ignore taps. */
const isDead = (): boolean => Game.instance.clientState === ClientStateType.cst_notInGame;

const tellGuide = (notice?: PointerNotice): void => {
  const args = notice ? [notice] : [];
  Game.instance.emit(GameEvent.evt_guideClickResp, ...args);
};

/**
 * Binds a screen's handlers by name: a click on the node "Sure" calls `onClickSure`, a selection in
 * `m_list_Boss` calls `onSelectBoss`, and so for tabs, radio groups and check boxes.
 */
export function initEvents(screen: StageNode): void {
  const handlers = screen as unknown as Handlers;
  screen.on('click', screen, (notice: PointerNotice) => {
    const { name } = notice.target;
    if (!name || isDead()) return;
    const handler = handlers[`onClick${name}`];
    if (!handler) return;
    // A truthy answer from the hook holds the handler back, while the guide is told either way.
    if (!callHook('needDoubleCheck', screen, handler, notice)) handler.call(screen, notice);
    tellGuide(notice);
  });
  // Only own members that exist at this moment are seen, so controls must be in place before the
  // binding.
  for (const member of Object.keys(screen)) {
    const control: unknown = Reflect.get(screen, member);
    if (control instanceof List && member.includes('m_list_'))
      bindList(handlers, control, after(member, 'm_list_'));
    else if (control instanceof Tab && member.includes('m_tab_'))
      bindTab(handlers, control, after(member, 'm_tab_'));
    else if (control instanceof RadioGroup) bindRadio(handlers, control, member.replace('m_radio_', ''));
    else if (control instanceof CheckBox) bindCheckBox(handlers, control, member.replace('m_ckb_', ''));
    else if (control instanceof Panel) hideBars(control);
  }
}

/**
 * Holds only while `fill` runs, so a change that `fill` puts off until later is not muted.
 */
let isFilling = false;

/** Runs `fill` with the `onSelect…` handlers muted, for setting controls from a model. */
export function quietly(fill: () => void): void {
  isFilling = true;
  try {
    fill();
  } finally {
    // Also runs when `fill` throws; otherwise later choices would stay muted.
    isFilling = false;
  }
}

const chosen =
  (screen: Handlers, select: Callback) =>
  (choice: unknown): void => {
    if (!isFilling) select.call(screen, choice);
  };

/**
 * `my_m_list_Boss` gives `Boss`: the prefix starts at 3 and is 7 long, so the text from 10 on is
 * kept.
 */
const after = (member: string, prefix: string): string =>
  member.slice(member.indexOf(prefix) + prefix.length);

function bindList(screen: Handlers, list: List, name: string): void {
  const select = screen[`onSelect${name}`];
  if (select) list.selectHandler = chosen(screen, select);
  list.renderHandler = (cell, index) => (cell as unknown as Handlers).dataChanged?.(index);
  list.mouseHandler = (notice, index) => {
    if (notice.kind !== 'release' || isDead()) return;
    // A click goes by the name of the node, a selection by the name of the member, so the two may
    // differ.
    const click = screen[`onClick${list.name}`];
    if (!click || !list.name) return;
    tellGuide(notice);
    click.call(screen, notice, index);
  };
  hideBars(list);
}

function bindTab(screen: Handlers, tab: Tab, name: string): void {
  let shown = tab.selectedIndex;
  // With tab 0 shown and the player out of the game, choosing 1 sets 0 again. That calls this
  // handler once more with `isFilling` on, so it notes 0 and stops.
  tab.selectHandler = (index) => {
    const select = screen[`onSelect${name}`];
    // The page cannot follow now, and the same tab could not be chosen again.
    if (select && !isFilling && isDead() && shown >= 0) return quietly(() => (tab.selectedIndex = shown));
    // Noted for quiet changes too, so a tab that was set from a model is the one to return to.
    shown = index;
    if (!select || isFilling || isDead()) return;
    tellGuide();
    select.call(screen, index);
  };
}

function bindRadio(screen: Handlers, group: RadioGroup, name: string): void {
  const select = screen[`onSelect${name}`];
  if (select) group.selectHandler = chosen(screen, select);
}

function bindCheckBox(screen: Handlers, box: CheckBox, name: string): void {
  const select = screen[`onSelect${name}`];
  if (select) box.on('change', screen, chosen(screen, select));
}

function hideBars(area: { vScrollBar?: ScrollBar | undefined; hScrollBar?: ScrollBar | undefined }): void {
  for (const bar of [area.vScrollBar, area.hScrollBar]) {
    if (!bar) continue;
    bar.hide = true;
    bar.elasticDistance = ELASTIC;
  }
}

export function removeEvents(screen: StageNode): void {
  // Goes by the kind of control and not by its name, so a handler that the screen itself set on
  // such a member is cleared too.
  for (const control of Object.values(screen)) {
    if (control instanceof List) {
      control.selectHandler = control.renderHandler = control.mouseHandler = undefined;
    } else if (control instanceof Tab || control instanceof RadioGroup) {
      control.selectHandler = undefined;
    }
  }
}

/** Listens to the clicks of one node, whatever its name. */
export function bindClickEvent(
  node: StageNode,
  target: unknown,
  callback: Callback,
  parameter?: unknown,
): void {
  node.on('click', target, (notice: PointerNotice) => {
    tellGuide(notice);
    // Only undefined counts as no parameter; 0, false and null are passed on, ahead of the notice.
    if (parameter === undefined) callback.call(target, notice);
    else callback.call(target, parameter, notice);
  });
}
