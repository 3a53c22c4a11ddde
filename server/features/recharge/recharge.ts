import { rowOf } from '../../../content/data';
import { GameEventTypeKey } from '../../../src/defs/enums/server';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { rechargeGoodsTypeKey } from '../../../src/defs/enums/shop';
import { cmdID as heroes } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { timesDone } from '../../players/countDeeds';
import { asGoods } from '../../players/goods';
import { idAbove } from '../../saves/idAbove';
import { text, whole } from '../../services/input';
import { Refusal, refuse } from '../../services/refuse';
import { type Call, type Feature, keepsake, type Offer } from '../Feature';
import { postMail } from '../mail/mails';
import { payments, WORTH } from './payments';

const news = dsConsts.HandleRecharge;

/** An order only moves forwards, and each step is saved before the client hears of it. */
interface Order {
  orderNo: string;
  rechargeId: number;
  state: 'given' | 'paid' | 'credited';
}

/** Older orders are forgotten, unless they wait for their credit. */
const REMEMBERED = 200;

const bookOf = keepsake('orders', () => ({ count: 0, orders: [] as Order[] }));

const isOnSale = (call: Call, offer: Offer): boolean =>
  call.player.rules.features.some((feature) => feature.sells?.(call, offer));

/** Orders that were open side by side can together go beyond a pack's limit. */
function isSoldOut(call: Call, offer: Offer): boolean {
  try {
    isOnSale(call, offer);
    return false;
  } catch (error) {
    if (error instanceof Refusal) return true;
    throw error;
  }
}

/** The money is paid and cannot be given back, so it buys diamonds. */
function makeGood(call: Call, { cost = 0 }: Offer): void {
  call.player.did(payments.moneyPaid, cost);
  postMail(call, {
    type: mailTypeKey.admin,
    fromName: '商会',
    title: '礼包已售完',
    content: '这份礼包你已经买满了，多付的钱换成了钻石。',
    items: { [item.diamond]: cost * WORTH },
  });
}

function credit(call: Call, offer: Offer): void {
  const { player } = call;
  const { diamond = 0, dscore = 0, cost = 0 } = offer;
  player.give([[item.diamond, diamond], [item.dScore, dscore], ...asGoods(offer.items)]);
  player.did(payments.ordersPaid);
  player.did(payments.moneyPaid, cost);
  player.did(payments.diamondsBought, diamond);
  player.did(payments.scoreBought, dscore);
  for (const feature of player.rules.features) feature.paid?.(call, offer);
}

/** Paying with the practice shell, whose word that an order is paid is taken as it comes. */
export const recharge: Feature = {
  deeds: payments,

  sells: (_call, { type }) => type === rechargeGoodsTypeKey.diamond,

  answers: {
    a_recharge_getRequest(call, { rechargeId }) {
      const { player } = call;
      if (!call.practice) refuse('limitPay');
      const offer = rowOf('c_recharge', whole(rechargeId)) ?? refuse('noGoods');
      if (!isOnSale(call, offer)) refuse('noGoods');
      const book = bookOf(player);
      book.count = idAbove(
        book.count,
        book.orders.map((order) => order.orderNo.split('-')[1]),
      );
      const orderNo = `${player.id}-${book.count}`;
      book.orders = book.orders.filter(
        ({ state }, i, all) => state === 'paid' || all.length - i < REMEMBERED,
      );
      book.orders.push({ orderNo, rechargeId: offer.id, state: 'given' });
      return { orderNo, rechargeId: offer.id, price: offer.cost };
    },

    /** Clients repeat the check until they hear its answer. */
    a_recharge_checkPayResult({ player, practice, push }, { orderNo }) {
      const asked = text(orderNo);
      const order = bookOf(player).orders.find((one) => one.orderNo === asked) ?? refuse('noPayNote');
      if (order.state === 'given') order.state = practice ? 'paid' : refuse('limitPay');
      if (order.state === 'paid')
        push(heroes.eventHeroSkin, { [dsConsts.GameEvent.evt]: GameEventTypeKey.rechargeOK });
      return asked;
    },

    /** Credits one paid order at a time. */
    a_recharge_handleRequest(call) {
      const order = bookOf(call.player).orders.find(({ state }) => state === 'paid');
      if (!order) return { [news.isFinish]: 1 };
      const offer = rowOf('c_recharge', order.rechargeId) ?? refuse('noGoods');
      const isFirst = timesDone(call.player, payments.ordersPaid) === 0;
      order.state = 'credited';
      if (isSoldOut(call, offer)) makeGood(call, offer);
      else credit(call, offer);
      return {
        [news.rechargeId]: offer.id,
        [news.addDiamond]: offer.diamond ?? 0,
        [news.isFirst]: isFirst ? 1 : 0,
      };
    },
  },
};
