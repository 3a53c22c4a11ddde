/*
 * Checks how a screen repeats its questions to a model, and when bound controls may call the
 * screen's handlers. The questions are caught by a listener on the command queue, which a test
 * must work off before it can compare them. The control tests bind a plain node whose members are
 * named as the binding expects, so they need no screen class.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CheckBox } from '../../platform/controls/CheckBox';
import { Tab } from '../../platform/controls/Tab';
import { StageNode } from '../../platform/node/StageNode';
import { ClientStateType } from '../../defs/enums/app';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { Game } from '../app/Game';
import { cmdDispather } from '../model/CmdDispatcher';
import type { CmdImpl } from '../model/CmdImpl';
import { initEvents, quietly } from './binding';
import { Dialog } from './Dialog';
import { Scene } from './Scene';
import { View } from './View';

let asked: unknown[];

beforeEach(() => {
  asked = [];
  cmdDispather.off();
  cmdDispather.on('cmd_get_entity_info', (command: CmdImpl) => asked.push(command.params));
});

/**
 * Works off the queue and hands out what was asked since the last call; `splice(0)` empties the
 * record, so an earlier question is not counted twice.
 */
const serve = (): unknown[] => {
  while (cmdDispather.length > 0) cmdDispather.update();
  return asked.splice(0);
};

test('a screen asks again when a dialog above it was closed', () => {
  const view = new (class extends View {})();
  Scene.viewList.push(view);
  view.follow('bagEntity', prop_BagEntity, 'cp_itemBag', ['cp_itemComp', { itemId: 5 }]);
  const questions = [
    ['bagEntity', 'cp_itemBag'],
    ['bagEntity', 'cp_itemComp', { itemId: 5 }],
  ];
  expect(serve()).toEqual(questions);
  new (class extends Dialog {})().destroy();
  expect(serve()).toEqual(questions);
  view.unwatch('bagEntity');
  new (class extends Dialog {})().destroy();
  expect(serve()).toEqual([]);
  // The list is static and would carry this view into later tests.
  Scene.viewList.length = 0;
});

test('filling a control is no choice of the player', () => {
  const box = new CheckBox();
  const onSelectSound = vi.fn();
  const screen = Object.assign(new StageNode(), { m_ckb_Sound: box, onSelectSound });
  initEvents(screen);
  quietly(() => (box.selected = true));
  expect(onSelectSound).not.toHaveBeenCalled();
  box.selected = false;
  expect(onSelectSound).toHaveBeenCalledWith(box);
});

test('a tab that is tapped while the link is lost stays free to be chosen', () => {
  const tab = new Tab();
  const onSelectKind = vi.fn();
  initEvents(Object.assign(new StageNode(), { m_tab_Kind: tab, onSelectKind }));
  const game: { clientState: ClientStateType; emit: unknown } = {
    clientState: ClientStateType.cst_inGame,
    emit: vi.fn(),
  };
  Game.instance = game as unknown as Game;
  tab.selectedIndex = 0;
  game.clientState = ClientStateType.cst_notInGame;
  tab.selectedIndex = 1;
  // The handler has put the tab back to 0. If it had stayed at 1, choosing 1 below would change
  // nothing and `onSelectKind` would miss its second call.
  expect(tab.selectedIndex).toBe(0);
  game.clientState = ClientStateType.cst_inGame;
  tab.selectedIndex = 1;
  expect(onSelectKind.mock.calls).toEqual([[0], [1]]);
});
