/*
 * Checks the paths that getResPath builds, mainly through a table of cases, with separate tests
 * for the two that need outside state: a medal row from the tables and the host's hideStatement
 * flag.
 */
import { afterEach, expect, test } from 'vitest';
import { ResExt, ResFolder, ResType as r } from '../consts/resources';
import { setTableSource, useJson } from '../tables/access';
import { t_medal_chatIconId } from '../tables/columns';
import { host } from './host';
import { getResPath } from './resPath';

afterEach(() => {
  // The flag sits on the shared host object; left true, it would turn every rt_indexTips path into
  // an empty string.
  host.hideStatement = false;
});

/**
 * Fills a skipped position; being undefined, it lets the default ending apply.
 */
const none = undefined;

// The expected path comes first so that %s makes it the test's title; the rest goes to getResPath
// unchanged.
test.each<[path: string, ...Parameters<typeof getResPath>]>([
  ['ui_comm2/rank_ico2.png', r.rt_rankIcon, 2],
  ['ui_item/item_000007.png', r.rt_itemIcon, 7],
  ['ui_item/item_1300005.png', r.rt_itemIcon, '1300005'],
  ['ui_item/item_rare.png', r.rt_itemIcon, 'rare'],
  ['ui_monster/head_00575.png', r.rt_mhead, 575],
  ['ui_monster/head_130009.png', r.rt_mhead, 130009],
  ['ue/ue28.atlas', r.rt_effect, 28],
  ['effect/e28A.atlas', r.rt_effect, 28, none, none, 0],
  ['effect/e28E.atlas', r.rt_effect, 28, none, none, 4],
  ['effect/e28B.atlas', r.rt_effect, 28, none, none, 5],
  ['effect/e28D.atlas', r.rt_effect, 28, none, none, 7],
  ['ui_comm1/ico_gold.png', r.rt_coinIcon, 99],
  ['ui_comm1/99.png', r.rt_coinIcon, '99'],
  ['ui_comm1/cont_1_3.png', r.rt_angelDevilIco, 1, none, none, 3],
  ['angel/jl12_4s.atlas', r.rt_angelEffect, 12],
  ['ui_bg/bg_qqyk1.png', r.rt_rechargeBg, 1, none, ResExt.jpg],
  ['ui_bg/sale.jpg', r.rt_activityBg, 'sale', none, ResExt.png],
  ['ui_index/index_bg.jpg', r.rt_indexBg, 17],
  ['ui_index/index_bg5.jpg', r.rt_indexBg, 5],
  ['ui_index/index_tips2.png', r.rt_indexTips, '5'],
  ['ui_comm4/item_rare.png', r.rt_commRes, 'item_rare', ResFolder.comm4],
  ['ui_comm4/item_rare.jpg', r.rt_commRes, 'item_rare', ResFolder.comm4, ResExt.jpg],
])('%s', (path, ...args) => {
  expect(getResPath(...args)).toBe(path);
});

test('a chat medal shows the icon of its row', () => {
  // Whatever table is asked for, its only row is 9 with icon 12, which the path pads to 00012.
  setTableSource({
    loaded: () => ({ 9: { A: 9, [t_medal_chatIconId]: 12 } }),
    remoteUrl: () => '',
    fetch: () => {},
  });
  useJson(true);
  expect(getResPath(r.rt_chatMedal, 9)).toBe('ui_medal/medal_m00012.png');
});

test('a hidden statement has no picture', () => {
  // Without the flag, channel 5 would give ui_index/index_tips2.png.
  host.hideStatement = true;
  expect(getResPath(r.rt_indexTips, 5)).toBe('');
});
