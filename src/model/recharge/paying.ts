/*
 * Takes a purchase from the tap to the shell's payment. The command locks out double taps,
 * `reqGamePay` lets the shell prepare the offer and requests an order, and the server's answer
 * reaches `handOver`, which has the shell collect the money. A paid order is then stored and
 * checked; the paying screen hears only later, when a credit arrives.
 */
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { awaitShell } from '../../core/bridge/awaitShell';
import type { Payment } from '../../core/bridge/Bridge';
import { platform } from '../../core/bridge/platform';
import type { Feature, Later } from '../../core/model/Feature';
import { Scene } from '../../core/screen/Scene';
import { cmdID } from '../../defs/models/rechargeEntity';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { player } from '../player';
import { channelPriceOf } from './offers';
import { cacheSuccOrder } from './pendingOrders';
import type { RechargeEntity } from './RechargeEntity';

/** A second purchase within this many milliseconds is ignored as a double tap. */
const LOCK = 2000;
const WAITING = 2000;
/**
 * `paid` is 0, so outcomes must be compared with `===`; a truth test would confuse it with a
 * missing answer.
 */
const Outcome = { paid: 0, failed: 1, byCode: 2 };

/** Its other fields are the shell's. */
interface Order {
  orderNo?: string | number;
  qrCode?: string;
}

/** Any credited order answers the screen that has paid last: it compares the id with its own. */
export interface Credited {
  rechargeId: number;
}

function handOver(recharge: RechargeEntity, order: Order = {}): void {
  if (order.orderNo === undefined) return;
  // Stored orders and the list of running checks hold strings, so a numeric order number is
  // converted once here.
  const orderNo = String(order.orderNo);
  const user = player();
  const onAnswer = awaitShell(({ ret, check, code }: Partial<Payment>) => {
    Game.instance.closeWaiting();
    if (ret === Outcome.paid && check) {
      // Stored before the check is sent: if no confirmation comes, the order is still there for
      // the next login.
      cacheSuccOrder(orderNo);
      recharge.checkPayResult({ orderNo });
    } else if (ret === Outcome.failed) {
      if (code) recharge.tips(getLang(code));
      else recharge.error(id_c_msgCode.rechargeFail);
    } else if (ret === Outcome.byCode) {
      const card = { url: order.qrCode ?? '', name: user.getName(), userId: user.getId() };
      Scene.loadDialog(screens.RechargeDlg.url, false, card);
    }
  });
  // Shown before `pay`, since the shell may answer within the call and closing must come last.
  Game.instance.showWaiting(true, WAITING);
  platform.pay(order, onAnswer);
}

/** From the tap on an offer to the shell's answer. */
export const paying = {
  commands: {
    [cmdID.pay]: (
      recharge: RechargeEntity,
      offer: { rechargeId: number; goodsId?: unknown },
    ): Later<Credited> => {
      if (clock.now < recharge.lockedUntil) return;
      // Set before the outcome is known, so a purchase that fails at once also locks. A tap at 0
      // blocks until 2000, when the next passes; ignored taps do not extend the lock.
      recharge.lockedUntil = clock.now + LOCK;
      recharge.reqGamePay(offer.rechargeId);
    },
  },
  answers: { [cmdID.reqGamePay]: handOver },
} satisfies Feature<'rechargeEntity'>;

export class Paying {
  lockedUntil = 0;

  reqGamePay(this: RechargeEntity, rechargeId: number): void {
    const sold = channelPriceOf(rechargeId);
    if (!sold) return this.error(id_c_msgCode.noGoods);
    const user = player();
    const offer = { userId: user.getId(), rechargeId, serverId: user.getServerId(), ...sold };
    platform.prePay(offer, ({ next, ext, code }) => {
      // The request goes out only on `next`. A stop with a code shows its text, and one without a
      // code ends silently.
      if (next) this.ask(cmdID.reqGamePay, 'a_recharge_getRequest', { rechargeId, ext });
      else if (code) this.tips(getLang(code));
    });
  }
}
