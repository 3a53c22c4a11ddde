/*
 * Drives the forge from the outside: sets up tables, a player and two heroes, opens ForgeMain, and
 * checks the texts it shows and the commands it sends. Changes pass through cmdDispather, so the
 * helpers run serve before the page is read. game.push plays the server's answer, while game.sent
 * and game.said collect what went out and what the player was told.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { scenes } from '../../platform/screen/scenes';
import { classes } from '../../platform/layout/ClassRegistry';
import { renewing } from '../../core/base/renewal';
import { Game } from '../../core/app/Game';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd } from '../../core/model/commands';
import { GameEvent } from '../../defs/enums/app';
import { openRequireTypeKey as need } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_item, cfg_t_itemEquipEnchant } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { setLangTexts } from '../../defs/util/lang';
import { type ModelGame, useGame } from '../../model/testing/useGame';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { registerCheckers } from '../../points/registerCheckers';
import * as forgeClasses from './classes';
import { ForgeMain } from './ForgeMain';
import { Effect } from '../../widgets/anim/Effect';
import type { ForgeMagic } from './ForgeMagic';
import type { ForgeStar } from './ForgeStar';
import type { ForgeStrength } from './ForgeStrength';
import { Tab } from './tabs';
import { ForgeSpirit } from '../spirit/ForgeSpirit';

let game: ModelGame;
let forge: ForgeMain;

beforeAll(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useLayouts();
  // Names that the registry already holds are skipped. ForgeSpirit is added by hand because the
  // forge classes do not include it.
  for (const [name, type] of Object.entries({ ...forgeClasses, ForgeSpirit })) {
    if (!classes.get(`runtime.${name}`)) classes.add(`runtime.${name}`, type);
  }
});

const serve = (): void => {
  // Loops because a command may queue further ones while it is handled.
  while (cmdDispather.length > 0) cmdDispather.update();
};

/** Two heroes. The first one wears a sword, a bracelet and a helmet, the second one a ring. */
beforeEach(() => {
  useTables({
    c_lvl: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i, { maxUpStarLvl: 9 }])),
    c_game: { 22: [100, 200, 300, 400, 500, 600, 700, 800] },
    t_hero: { 1: { job: 1, skillIds: [] }, 2: { job: 2, skillIds: [] } },
    t_item: { 1: { name: 1 }, 2: { name: 2 }, 3: { name: 3 }, 4: { name: 4 } },
    t_itemEquip: { 1: {}, 2: {}, 3: {}, 4: {} },
  });
  setLangTexts({ 1: 'sword', 2: 'bracelet', 3: 'helmet', 4: 'ring', 163: 'empty', 1072: '%s stars' });
  game = useGame();
  registerCheckers();
  const pieces = Object.fromEntries([1, 2, 3, 4].map((id) => [id, [id, [], 1, 1]]));
  const player = { [user.lvl]: 50, [user.equipBag]: pieces, [user.gold]: 0, [user.bag]: {} };
  for (const name of ['userEntity', 'equipEntity', 'bagEntity'] as const) Game.getEntity(name).init(player);
  // In each hero 1 is the id, 5 the strengthening levels and 6 the stars by slot, and 11 maps a
  // slot to its piece: slot 0 has the sword at +4 with 3 stars, slots 2 and 10 have the bracelet
  // and the helmet with 1 star each.
  Game.getEntity('heroManagerEntity').init(player, [
    { 1: 10, 3: 1, 5: [4, 0, 3], 6: [3, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1], 11: { 0: 1, 2: 2, 10: 3 } },
    { 1: 11, 3: 2, 11: { 3: 4 } },
  ]);
  scenes.destroyChildren();
  forge = scenes.add(new ForgeMain());
  open();
});

function open(params?: { subId: number }): void {
  forge.onOpened(params);
  serve();
}

const tap = (tab: number): void => {
  forge.m_tab_Oper.selectedIndex = tab;
  serve();
};
const chosen = (): string => forge.m_txt_Name.text;
const strength = (): ForgeStrength => forge.m_stk_Oper.pageAt(Tab.strength) as ForgeStrength;
const star = (): ForgeStar => forge.m_stk_Oper.pageAt(Tab.star) as ForgeStar;

test('each tab begins with the slot that comes next', () => {
  expect([chosen(), forge.m_equip0.dataSource?.m_des2, forge.m_equip1.dataSource?.m_isGray]).toEqual([
    'sword',
    '+4',
    true,
  ]);
  tap(Tab.star);
  // Of the slots with the fewest stars the first.
  expect([chosen(), forge.m_equip0.dataSource?.m_des2]).toEqual(['bracelet', '3 stars']);
  // Without this box the tab no longer jumps to the piece with the fewest stars, so coming back
  // lands on the sword.
  star().m_ckb_Low.selected = false;
  tap(Tab.gem);
  tap(Tab.star);
  expect(chosen()).toBe('sword');
  tap(Tab.gem);
  // The list is built in slot order whatever order red has, so [10, 2] also leads to the bracelet
  // in slot 2. With nothing red the choice stays where the step before left it, on the helmet.
  const dots = (...red: number[]) => [0, 2, 10].map((part) => ({ part, red: red.includes(part) }));
  for (const [red, next] of [
    [[2, 10], 'bracelet'],
    [[10, 2], 'bracelet'],
    [[10], 'helmet'],
    [[], 'helmet'],
  ] as const) {
    forge.rd_forgeEquipList = dots(...red);
    serve();
    expect([red, chosen()]).toEqual([red, next]);
  }
  // Slot 0 is red now, yet dots that arrive inside renewing leave the choice alone.
  renewing(() => (forge.rd_forgeEquipList = dots(0)));
  serve();
  expect(chosen()).toBe('helmet');
  doCmd(cmdID.heroChange, { index: 1 });
  serve();
  expect(chosen()).toBe('ring');
});

test('an empty slot is not chosen, and a hero without pieces has nothing to raise', () => {
  forge.m_grp_CommonEquip.emit('click', { target: forge.m_equip3 });
  expect([game.said, chosen()]).toEqual([['empty'], 'sword']);
  // The target is the icon inside the slot, not the slot itself, and must still select slot 2.
  forge.m_grp_CommonEquip.emit('click', { target: forge.m_equip2.m_img_Icon });
  serve();
  expect(chosen()).toBe('bracelet');
  // Strips the second hero of the ring before switching to it.
  game.push(cmdID.update, [{ 1: 11, 11: {} }]);
  doCmd(cmdID.heroChange, { index: 1 });
  serve();
  expect([forge.m_txt_EmptyEquip.visible, forge.m_stk_Oper.visible]).toEqual([true, false]);
});

test('links open a tab, unless it is locked', () => {
  vi.spyOn(game, 'checkOpen').mockImplementation((name) => ({ isOpen: name === 'Enchant', tips: 'later' }));
  const shown = () => [forge.m_tab_Oper.selectedIndex, forge.m_stk_Oper.selectedIndex, game.said];
  open({ subId: Tab.enchant });
  expect(shown()).toEqual([Tab.enchant, Tab.enchant, []]);
  open({ subId: Tab.spirit });
  // The link and the tap on the locked tab are both turned down, so the tip is said twice and the
  // tab goes back to enchant.
  tap(Tab.spirit);
  expect(shown()).toEqual([Tab.enchant, Tab.enchant, ['later', 'later']]);
});

test('a spirit slot leads to the slot and the level that it waits for', () => {
  // The box for the lowest piece has to go off: bracelet and helmet have one star each, and with
  // it on the bracelet would come first.
  game.emit(GameEvent.evt_showSpiritTip, 21, [need.equipStarLvl, 5]);
  serve();
  expect([chosen(), star().m_ckb_Low.selected, strength().m_ani_Btn.visible]).toEqual([
    'helmet',
    false,
    false,
  ]);
  game.emit(GameEvent.evt_showSpiritTip, 19, [need.equipStrengthLvl, 5]);
  serve();
  expect([chosen(), strength().m_ani_Btn.visible]).toEqual(['sword', true]);
});

test('only slots that have risen are shown as raised', () => {
  const raised = vi.fn();
  strength().showRaised = raised;
  const answer = (levels: number[]): void => {
    strength().onClickStrengthAll();
    serve();
    game.push(cmdID.equipStrenght2, { 2: { 1: 10, 5: levels } });
    serve();
  };
  // Slot 0 rises from 4 to 5 and slot 10 to 1; slot 2 stays at 3, and slot 1 wears nothing, so its
  // 9 is not reported.
  answer([5, 9, 3, 0, 0, 0, 0, 0, 0, 0, 1]);
  // Only slot 2 differs from the answer before, so the page must have taken over those levels as
  // its new base.
  answer([5, 9, 4, 0, 0, 0, 0, 0, 0, 0, 1]);
  expect(raised.mock.calls).toEqual([[[0, 10]], [[2]]]);
});

test('quick taps add one star to the lowest piece, and the next one to whichever is the lowest then', () => {
  tap(Tab.star);
  const quickTaps = (): unknown => {
    for (let i = 0; i < 3; i++) {
      star().onClickUpStar();
      serve();
    }
    // splice empties the list too, so each call returns only what was sent since the last one.
    return game.sent.splice(0);
  };
  const raise = (index: number) => [cmdID.equipUpStar, { _0: 10, _1: index }];
  // The first tap is still under way, which stops the other two.
  expect(quickTaps()).toEqual([raise(2)]);
  game.push(cmdID.equipUpStar, { 2: { 1: 10, 6: [3, 0, 4, 0, 0, 0, 0, 0, 0, 0, 1] } });
  // Before serve runs, the page still has the bracelet as its piece, so this tap must send
  // nothing.
  star().onClickUpStar();
  serve();
  expect([game.sent, quickTaps()]).toEqual([[], [raise(10)]]);
  star().m_ckb_Low.selected = false;
  // All three taps go to the same piece now, so none is held back.
  expect(quickTaps()).toHaveLength(3);
});

test('whoever wants protection and has too little is led to it, and enchants nothing', () => {
  useTables({ t_item: { 1: { id: 1 } }, t_itemEquipEnchant: { 0: { avertDrop: 3 }, 1: {} } });
  const itemCfg = getItemById(cfg_t_item, 1)!;
  const magic = forge.m_stk_Oper.pageAt(Tab.enchant) as ForgeMagic;
  const enchant = (held: number) => {
    const protection = { itemCfg, needNum: 3, num: held };
    magic.dataChanged({
      part: 0,
      id: 1,
      enchantLvl: 0,
      itemCfg,
      curCfg: getItemById(cfg_t_itemEquipEnchant, 0),
      nextCfg: getItemById(cfg_t_itemEquipEnchant, 1),
      isMax: false,
      enchantState: { success: true, code: 0, codeData: [] },
      needItems: {},
      noFailItems: { items: { 1: protection } },
    });
    game.sent = [];
    game.said = [];
    magic.onClickMagic();
    serve();
    return [game.sent.length, game.said];
  };
  magic.m_ckb_Prevent.selected = true;
  // With 2 of 3 held the click only brings up the way to gain the item, and the box stays ticked;
  // with 3 one command goes out.
  expect([enchant(2), magic.m_ckb_Prevent.selected]).toEqual([[0, [[id_c_msgCode.gainWay, 1, 1]]], true]);
  expect(enchant(3)).toEqual([1, []]);
});

test('a refused star or enchantment plays no effect', () => {
  const played = vi.spyOn(Effect, 'get');
  // The star handler reads only errorId, so the enchanting answer serves for both.
  const refusal = { cmd: cmdID.equipEnchant, errorId: 1 };
  star().on_cmd_heroManager_equipUpStar(refusal);
  (forge.m_stk_Oper.pageAt(Tab.enchant) as ForgeMagic).on_cmd_heroManager_equipEnchant(refusal);
  expect(played).not.toHaveBeenCalled();
});
