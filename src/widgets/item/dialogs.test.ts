/*
 * Checks the item dialogs, cells and lists on the stage, with small tables made for the purpose. A
 * test opens a dialog, plays the answer to its command by setting a record or calling a handler,
 * presses buttons through their click methods, and then reads labels, flags and posted commands.
 * The tests share one `App`, one command queue and one dialog layer, so `beforeEach` clears all
 * three before the next test starts. Where a test replaces `dialogs.open`, only the request for a
 * dialog is checked and nothing gets loaded.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { HBox } from '../../platform/controls/HBox';
import { List } from '../../platform/controls/List';
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { App } from '../../core/app/App';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { CommonState } from '../../defs/consts/states';
import { itemTypeKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_itemEquip, cfg_t_itemEquipSpirit } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import { setLangTexts } from '../../defs/util/lang';
import { ItemData } from '../../rules/item/ItemData';
import { createRewardItems, packItemStruct } from '../../rules/item/rewards';
import { showItems } from '../controls/itemStrip';
import { useLayouts } from '../testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { BoxReward } from './BoxReward';
import { GainWay } from './GainWay';
import { GetRewardsInfo } from './GetRewardsInfo';
import { ItemCompose } from './ItemCompose';
import { ItemDetail } from './ItemDetail';
import { ItemIcon } from './ItemIcon';
import type { ItemDetailRecord } from '../../rules/item/records';

const BAG = CommonState.item_oper_bag;
const KEY = 9;

const app = new App();
/**
 * Error notices are recorded instead of shown. Clearing the mock between tests drops the recorded
 * calls but keeps this empty body in place.
 */
const error = vi.spyOn(app, 'error').mockImplementation(() => {});

/** Commands that a screen has posted since the last call. */
function posted(): unknown[] {
  const list: unknown[] = [];
  // Taking commands off the shared queue empties it, so a second call returns only what came
  // later. Requests for entity info are dropped to keep them out of the expected lists.
  for (let command = cmdDispather.dequeue(); command; command = cmdDispather.dequeue()) {
    if (command.id !== 'cmd_get_entity_info') list.push([command.id, command.params]);
  }
  return list;
}

const item = (id: number) => packItemStruct(id).itemCfg;

function open<T extends BaseDialog>(dialog: T, params: object): T {
  dialogs.show(dialog, false, params);
  return dialog;
}

/**
 * Opens the tip and sets its record by hand, as an answer would. The player holds 5 of the item
 * unless `more`, which is spread last, says otherwise.
 */
const tip = (itemId: number, more: Partial<ItemDetailRecord>): ItemDetail => {
  const dialog = open(new ItemDetail(), { itemId, operType: BAG });
  dialog.cp_itemDetail = {
    itemId,
    itemCfg: item(itemId),
    itemOper: BAG,
    state: 0,
    userLv: 1,
    num: 5,
    ...more,
  };
  return dialog;
};

beforeAll(() => {
  useLayouts();
  // The colours decide the order in the rewards test: 4 has colour 6, 2 has 5, and 1 and 3 tie at
  // 3. Changing one here can break that test.
  useTables({
    t_item: {
      1: { type: itemTypeKey.commonUseItem, color: 3 },
      2: { type: itemTypeKey.chest, color: 5 },
      3: { type: itemTypeKey.expBall, color: 3 },
      4: { color: 6 },
      [KEY]: { color: 1 },
      5: { type: itemTypeKey.equip, color: 5 },
      99: { type: itemTypeKey.gold, color: 2 },
    },
    t_itemEquip: { 1: {}, 2: { isUp: 1 }, 3: { isSacred: 1 } },
    t_itemEquipSpirit: { 4: {} },
  });
});

beforeEach(() => {
  // Dialogs are closed before the queue is drained, so that a command posted while closing does
  // not reach the next test.
  dialogs.closeAll();
  posted();
  error.mockClear();
});

// Cells are reused while scrolling, so whatever one item sets on a cell must be undone by the next
// item shown there.
test('a list of 1,000 items scrolls with the cells that it has, and they keep nothing of other items', () => {
  const cells = new Set<ItemIcon>();
  const list = Object.assign(new List(), {
    cellFactory: () => {
      const cell = new ItemIcon();
      cells.add(cell);
      return cell;
    },
    renderHandler: (cell: unknown, index: number) => (cell as ItemIcon).dataChanged(index),
  });
  list.vScrollBarSkin = 'bar.png';
  list.setSize(560, 500);
  list.array = Array.from({ length: 1000 }, (_, index) => {
    const data = new ItemData(item(1));
    data.m_des3 = index;
    // Only this one item is red, grey and selected. After the scrolling, no cell may still show a
    // trace of it.
    if (index === 1)
      Object.assign(data, { m_color3: '#ff0000', m_isGray: true, m_select: true, m_red0: true });
    return data;
  });
  stage.add(list);
  // The number of cells and the usual colour are taken before scrolling, as the measure for the
  // checks afterwards.
  const count = cells.size;
  const usual = (list.cells[2] as ItemIcon).m_txt_Des3.color;
  expect((list.cells[1] as ItemIcon).m_txt_Des3.color).toBe('#ff0000');
  // The steps of 7 end at 1001, beyond the last index 999, so this also checks that the list stops
  // at its end.
  for (let index = 0; index < 1007; index += 7) list.scrollTo(index);
  expect([cells.size, (list.cells.at(-1) as ItemIcon).dataSource?.m_des3]).toEqual([count, 999]);
  for (const cell of cells) {
    expect(cell.m_txt_Des3.color).toBe(usual);
    expect([cell.m_grp_Content.gray, cell.m_img_Select.visible]).toEqual([false, false]);
  }
  list.destroy();
});

test('long names are wider than their cells, and never reach the next name', () => {
  const named = Object.assign(new ItemData(item(1)), { m_des3: '冒险家的补给箱' });
  const row = Object.assign(new HBox(), { space: 6 });
  showItems(row, [named, named], 0.8);
  const list = Object.assign(new List(), {
    spaceX: 10,
    cellFactory: () => new ItemIcon(),
    renderHandler: (cell: unknown, index: number) => (cell as ItemIcon).dataChanged(index),
  });
  list.setSize(300, 100);
  list.array = [named, named];
  stage.add(list);
  // Both ways of laying out cells are checked: the row scales them to 0.8, the list leaves them at
  // full size.
  for (const [left, right] of [row.children, list.cells] as ItemIcon[][]) {
    // A label's position and width are in units of its cell, so both are multiplied by the cell's
    // scale before neighbours are compared.
    const [first, next] = [left, right].map(({ x, scaleX, m_txt_Des3: name }) => ({
      from: x + name.x * scaleX,
      to: x + (name.x + name.width) * scaleX,
    }));
    // Without this the test could pass with names so short that they never come near each other.
    expect(first.to - first.from).toBeGreaterThan(left.width * left.scaleX);
    expect(first.to).toBeLessThanOrEqual(next.from + 0.01);
  }
  list.destroy();
});

test('on a card the level stands beside the picture, and the name keeps its room', () => {
  const cell = stage.add(Object.assign(new ItemIcon(), { cardWidth: 325, scale: 0.4 }));
  const piece = Object.assign(new ItemData(item(1)), { m_des2: 'Lv30', m_des3: '低语晨露护腕' });
  // Drawing twice must give the same layout as drawing once, which fails if a shift is added to
  // the previous position.
  for (let shown = 0; shown < 2; shown++) cell.dataChanged(null, piece);
  const { m_txt_Des3: name, m_grp_Des2: level } = cell;
  expect([name.x, name.width]).toEqual([0, 325]);
  expect(level.x).toBeGreaterThanOrEqual(cell.width);
  expect(level.y + level.height).toBeLessThanOrEqual(name.y + 1);
  cell.destroy();
});

test('what is used starts with all of it, and the buttons keep the count in its limits', () => {
  const dialog = tip(1, {});
  const click = dialog as unknown as Record<string, () => void>;
  // From all 5, Plus stays at 5, Min goes to 1, Reduce stays at 1, Plus gives 2 and Max returns to
  // 5.
  const counts = ['Plus', 'Min', 'Reduce', 'Plus', 'Max'].map((name) => {
    click[`onClick${name}`]();
    return dialog.m_txt_Num.text;
  });
  expect(counts.map(Number)).toEqual([5, 1, 1, 2, 5]);
  dialog.onClickUseItem();
  expect(posted()).toEqual([['cmd_bag_itemUse', { itemId: 1, count: 5 }]]);
  // An answer with an error keeps the dialog open for another try; only success closes it.
  dialog.on_cmd_bag_itemUse({ errorId: 1083 });
  expect(dialog.destroyed).toBe(false);
  dialog.on_cmd_bag_itemUse({ success: true });
  expect(dialog.destroyed).toBe(true);
});

test('an unlocked piece tells what can become of it: not everything goes into the furnace', () => {
  const { pieceUnlocked, pieceForSaleOnly, spiritUnlocked } = Lang;
  setLangTexts({
    [pieceUnlocked]: 'sell, smelt',
    [pieceForSaleOnly]: 'sell',
    [spiritUnlocked]: 'take apart',
  });
  // Row 1 is plain, row 2 has `isUp` and row 3 has `isSacred`. Either flag takes smelting out of
  // the text, and a spirit piece has a text of its own.
  const pieces = [1, 2, 3].map((id) => ({ equipCfg: getItemById(cfg_t_itemEquip, id) }));
  const spirit = { spiritCfg: getItemById(cfg_t_itemEquipSpirit, 4) };
  const told = [...pieces, spirit].map((kind) => tip(5, { ...kind, equipData: [5] }).m_txt_State.text);
  expect(told).toEqual(['sell, smelt', 'sell', 'sell', 'take apart']);
});

test('a box without its keys leads to them', () => {
  // Each box costs 2 keys and none are held, so no box can be opened, yet the count still shows 1.
  const needItem = { id: KEY, cfg: item(KEY), oneCost: 2, count: 0 };
  const dialog = tip(2, { needItem });
  expect(dialog.m_txt_Num.text).toBe('1');
  dialog.onClickOpenBox();
  expect(posted()).toEqual([]);
  // The notice names the key and the 2 that a single box needs, and no use command is posted.
  expect(error).toHaveBeenCalledWith({ id: id_c_msgCode.gainWay, data: [KEY, 2] });
  // With 7 keys at 2 a box, 3 of the 5 boxes can be opened, and the new record moves the count to
  // that.
  dialog.cp_itemDetail = {
    ...(dialog as unknown as { m_data: ItemDetailRecord }).m_data,
    needItem: { ...needItem, count: 7 },
  };
  dialog.onClickOpenBox();
  expect(posted()).toEqual([['cmd_bag_itemUse', { itemId: 2, count: 3 }]]);
});

test('a missing material is made first, or looked for; a refusal changes nothing', () => {
  // Replacing `open` keeps the dialog for the material from loading. The spy is restored at the
  // end because `dialogs` is shared by the whole file.
  const load = vi.spyOn(dialogs, 'open').mockImplementation(() => {});
  const dialog = open(new ItemCompose(), { itemId: 4, comNum: 3 });
  // The missing material and its amount become the parameters of the next dialog: `compoundNum` 2
  // is passed on as `comNum` 2.
  dialog.on_cmd_bag_itemCompose({ needComposeGoOn: true, itemId: 1, compoundNum: 2 });
  expect(load).toHaveBeenCalledWith(ItemCompose.url, false, { itemId: 1, comNum: 2 });
  dialog.on_cmd_bag_itemCompose({ noItem: true, itemId: 1, compoundNum: 2 });
  expect(error).toHaveBeenCalledWith({ id: id_c_msgCode.gainWay, data: [1, 2] });
  dialog.on_cmd_bag_itemCompose({ errorId: 925 });
  expect(dialog.destroyed).toBe(false);
  // An answer without any of the flags above counts as done and closes the dialog.
  dialog.on_cmd_bag_itemCompose({});
  expect(dialog.destroyed).toBe(true);
  load.mockRestore();
});

// Each row gives the limit, the count asked for, the buttons pressed and the count expected. A
// limit of -1 means none, so Max and Plus lead from 1 up to 102, while a limit of 0 forces the
// count to 0.
test.each([
  ['starts at the limit', 3, 5, [], 3],
  ['stays at the limit', 3, 1, ['Max'], 3],
  ['has no limit', -1, 1, ['Max', 'Plus'], 102],
  ['is at least 1', -1, 50, ['Min'], 1],
  ['is 0 when nothing is left', 0, 1, ['Reduce'], 0],
])('the count of a quick purchase %s', (_, limitNum, buyNum, clicks, count) => {
  const dialog = open(new GainWay(), { itemId: 1, buyNum });
  const shopBuyData = { shopType: 0, buyIndex: 3, price: 20, costItemId: 200, limitNum };
  // This answer belongs to item 4 while the dialog waits for item 1, so it must be ignored and the
  // dialog stays hidden.
  dialog.cp_itemGainWay = { itemCfg: item(4), gainWayArr: [] };
  expect(dialog.visible).toBe(false);
  dialog.cp_itemGainWay = { itemCfg: item(1), gainWayArr: [], shopBuyData };
  for (const name of clicks) (dialog as unknown as Record<string, () => void>)[`onClick${name}`]();
  // The total follows the count at a price of 20: 3 pieces cost 60, and 102 cost 2040.
  expect([dialog.m_txt_Num.text, dialog.m_txt_AllPrice.text].map(Number)).toEqual([count, count * 20]);
  expect(dialog.getCostDiamond()).toBe(count * 20);
  expect(dialog.m_btn_Buy.disabled).toBe(limitNum === 0);
  dialog.onClickBuy();
  // The click method is called directly, past the disabled button, so the method itself must
  // refuse to buy 0.
  expect(posted()).toEqual(count ? [['cmd_shop_buy', { type: 0, index: 3, num: count }]] : []);
  dialog.on_cmd_shop_buy({ errorId: 925 });
  expect(dialog.destroyed).toBe(false);
});

test('the ways to an item show also when its id comes as a text', () => {
  // The id is the text '1' while the record holds a number, so a strict comparison of the two
  // would leave the dialog hidden.
  const dialog = open(new GainWay(), { itemId: '1' });
  dialog.cp_itemGainWay = { itemCfg: item(1), gainWayArr: [] };
  expect(dialog.visible).toBe(true);
});

test('nobody is left before an unseen dialog for an unknown item', () => {
  // The dialog stays hidden until its answer comes. For an id that is in no table it has to close
  // itself on opening.
  expect(open(new GainWay(), { itemId: 12345 }).destroyed).toBe(true);
});

test('rewards: gold is one sum, the best items stand first, and the caller hears what closed them', () => {
  // The two entries of gold make 100 + 250 = 350 in the label, which leaves one item for the list.
  const reward = createRewardItems([
    [99, 100],
    [1, 2],
    [99, 250],
  ]);
  const box = open(new BoxReward(), { reward, state: CommonState.reward_already, exeId: '' });
  expect([box.m_list_Item.length, box.m_txt_Num.text, box.m_btn_Get.visible]).toEqual([1, '350', false]);

  const heard: unknown[] = [];
  const dialog = open(new GetRewardsInfo(), {
    itemData: { 1: 1, 2: 1, 3: 1, 4: 1 },
    cb: (kind: string) => heard.push(kind),
  });
  // A second dialog of the same class opens and closes over the first. It must neither change the
  // first one's list nor call its callback.
  open(new GetRewardsInfo(), { itemData: { [KEY]: 7 } }).close();
  // Sorted by colour, 6 and 5 come first, and the tie between 1 and 3 keeps their order.
  expect(dialog.m_list_Rewards.array.map((one) => (one as ItemData).itemId)).toEqual([4, 2, 1, 3]);
  expect([dialog.m_list_Rewards.width, dialog.m_list_Rewards.y]).toEqual([465, 500]);
  dialog.close('sure');
  // The clock moves on before the check, so that a callback waiting for it has run by then.
  clock.step(1);
  expect(heard).toEqual(['sure']);
});

test('an empty cell has no tip', () => {
  const load = vi.spyOn(dialogs, 'open').mockImplementation(() => {});
  const cell = new ItemIcon();
  // Two kinds of empty are tried: a cell that never had data, and one whose data has no item.
  ItemDetail.showDetail({ target: cell });
  cell.dataChanged(null, new ItemData(null, {}));
  ItemDetail.showDetail({ target: cell });
  expect(load).not.toHaveBeenCalled();
  cell.dataChanged(null, new ItemData(getItemCfg(1) as ReturnType<typeof item>));
  ItemDetail.showDetail({ target: cell });
  expect(load).toHaveBeenCalledOnce();
  load.mockRestore();
});

// The last column is the smallest font size allowed. At half scale 32 appears as 16, close to the
// 18 of a full cell, but the long count may go down to 18 because it has to fit the width.
test.each([
  [1, '400', 18],
  [0.5, '400', 32],
  // As large as the cell is wide.
  [0.5, '1234.5万', 18],
])('in a cell of size %s the count %s stays readable', (scale, count, size) => {
  const cell = Object.assign(new ItemIcon(), { scale });
  const { m_grp_Des2: shade, m_txt_Des2: label } = cell;
  // The shade may grow for larger text, but only upwards, so its lower edge is noted before
  // anything is drawn.
  const bottom = shade.y + shade.height;
  const data = Object.assign(new ItemData(getItemCfg(1) as ReturnType<typeof item>), { m_des2: count });
  cell.dataChanged(null, data);
  // The second drawing shows that sizes do not add up when a cell is drawn again.
  cell.dataChanged(null, data);
  expect(label.fontSize).toBeGreaterThanOrEqual(size);
  expect(label.textWidth).toBeLessThanOrEqual(shade.width);
  expect(shade.y + shade.height).toBe(bottom);
});
