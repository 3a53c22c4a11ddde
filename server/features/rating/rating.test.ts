/*
 * Checks the raising of the rating through its route, from the refusals to the price that is
 * taken, and that the shop does not sell the first goods of the rating's shop type.
 */
import { expect, test } from 'vitest';
import { rowOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { shopTypeKey } from '../../../src/defs/enums/shop';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MASTER } from '../../players/guests';
import { serverTime } from '../../services/serverDay';
import { Playground } from '../../testing/Playground';
import { refusalOf } from '../../testing/refusalOf';

const { rebirthLvl, lvl } = dsConsts.UserEntity;

test('a raise needs the level and takes the experience', () => {
  const ground = new Playground(serverTime('2027-01-04T10:00'));
  const anna = ground.join(MASTER);
  const raise = () => refusalOf(() => anna.ask('a_rebirth_rebirth'));
  // The guest starts from rating 0 at a set level and pays away all the experience, so the first
  // refusal can only come from the lack of it.
  ground.game.actFor(anna.player, ({ player }) => {
    Object.assign(player.user, { [rebirthLvl]: 0, [lvl]: 40 });
    player.pay([[item.rebirthExp, player.count(item.rebirthExp)]]);
  });
  expect(raise()).toBe('addExpUnenough');
  ground.game.actFor(anna.player, ({ player }) => player.give([[item.rebirthExp, 5000]]));
  // The level is asked about before the experience, so the second raise names the level whatever
  // is left of the 5000.
  expect([raise(), raise()]).toEqual([undefined, 'roleLvlUnable2']);
  expect(anna.player.user[rebirthLvl]).toBe(1);
  // The refused raises took nothing: one price is missing, that of the row of the new rating.
  expect(anna.player.count(item.rebirthExp)).toBe(5000 - rowOf('t_rebirth', 1)!.exp!);
});

test('the present without a price is not to be had from the shop', () => {
  const anna = new Playground(serverTime('2027-01-04T10:00')).join(MASTER);
  const order = { type: shopTypeKey.rebirth, index: 0, num: 1 };
  expect(refusalOf(() => anna.ask('a_shop_buy', order))).toBe('goodsSellOut');
});
