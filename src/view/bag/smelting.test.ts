/*
 * Plays the smelting and selling dialogs against a simulated game and checks which piece ids they
 * send. Each test opens a real dialog, works its controls and then serves the command queue, since
 * the effects of a click are only there once the queue has run. The entities are filled anew
 * before each test, and game.sent collects the messages that the expectations read.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { dialogs } from '../../platform/screen/dialogs';
import { Game } from '../../core/app/Game';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { bagTypeKey, itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/equipEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { type ModelGame, useGame } from '../../model/testing/useGame';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { EquipSale } from './EquipSale';
import { EquipSmelt } from './EquipSmelt';
import { SmeltChoose } from './SmeltChoose';
import type { SmeltChooseItem } from './SmeltChooseItem';

/**
 * Three more than the furnace takes, so some pieces are left over to choose.
 */
const PIECES = 12;
let game: ModelGame;

beforeAll(() => void vi.spyOn(console, 'warn').mockImplementation(() => {}));

/** The player has twelve white pieces of a job that nobody has. */
beforeEach(() => {
  useLayouts();
  useTables({
    t_item: { 1: { color: 1, type: itemTypeKey.equip, bagTag: bagTypeKey.equip } },
    t_itemEquip: { 1: { type: 0, job: 3 } },
  });
  game = useGame();
  // The ids run from 10 to 21, and the third field rises with them from 0 to 11.
  const pieces = Object.fromEntries(Array.from({ length: PIECES }, (_, i) => [10 + i, [1, [], i, 0]]));
  const player = { [user.lvl]: 31, [user.equipBag]: pieces, [user.exData]: { 1: 10_006 } };
  for (const name of ['userEntity', 'equipEntity'] as const) Game.getEntity(name).init(player);
  game.sent = [];
});

/**
 * Goes on until the queue is empty, so commands queued by other commands are served as well.
 */
const serve = (): void => {
  while (cmdDispather.length > 0) cmdDispather.update();
};

function open<D extends EquipSmelt | EquipSale | SmeltChoose>(dialog: D): D {
  dialogs.show(dialog, false);
  serve();
  return dialog;
}

/**
 * Empties the record first, so that the first message in it comes from this click, and returns the
 * ids that message carries.
 */
const smelt = (furnace: EquipSmelt): unknown => {
  game.sent = [];
  furnace.onClickMelting();
  serve();
  // The pieces stay.
  game.refuse(cmdID.smelt, 0);
  return (game.sent as [string, { _0: string[] }][])[0][1]._0;
};

test('the player fills the furnace, and its ninth piece closes the choice', () => {
  const furnace = open(new EquipSmelt());
  expect(smelt(furnace)).toEqual(['10', '11', '12', '13', '14', '15', '16', '17', '18']);
  // Takes piece 12 out of the furnace, which is why it is missing from the last list below.
  furnace.m_item_Equip2.emit('click', { target: furnace });
  serve();
  expect(smelt(furnace)).toHaveLength(8);

  const choice = open(new SmeltChoose());
  // The rows are put up gradually, so time must pass before all twelve can be counted.
  clock.advance(200, 20);
  const rows = choice.m_grp_Equip.children as SmeltChooseItem[];
  expect([rows.length, choice.m_txt_Num.text]).toEqual([PIECES, '8/9']);
  // Eight marked less piece 10 makes seven; pieces 20 and 21 bring it to nine, and the second of
  // them closes the dialog.
  rows[0].m_ckb_Choose.selected = false;
  for (const row of rows.slice(-2)) row.m_ckb_Choose.selected = true;
  expect(choice.destroyed).toBe(true);
  serve();
  expect(smelt(furnace)).toEqual(['11', '13', '14', '15', '16', '17', '18', '20', '21']);
  dialogs.closeAll();
});

test('a piece of two ticked groups is sold once', () => {
  const sale = open(new EquipSale());
  sale.onClickSale();
  serve();
  expect(game.said).toEqual([]);
  // Two boxes are ticked, yet the command must carry twelve ids, one for each piece.
  sale.m_ckb_Choose1.selected = sale.m_ckb_Low.selected = true;
  sale.onClickSale();
  serve();
  const [command, { _0: ids }] = (game.sent as [string, { _0: string[] }][])[0];
  expect([command, ids.length]).toEqual([cmdID.saleEquip, PIECES]);
  dialogs.closeAll();
});
