import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/rechargeEntity';
import { clearSuccOrder, pendingOrders } from './pendingOrders';
import type { RechargeEntity } from './RechargeEntity';

/** The server confirms paid orders, one after the other. */
export const checks = {
  answers: {
    [cmdID.checkPayResult]: (recharge: RechargeEntity, orderNo?: string | number) => {
      recharge.checking.shift();
      if (!orderNo) return;
      clearSuccOrder(String(orderNo));
      checkNext(recharge);
    },
  },
} satisfies Feature<'rechargeEntity'>;

function checkNext(recharge: RechargeEntity): void {
  const { checking, refusedOrders } = recharge;
  const orderNo = pendingOrders().find((one) => !refusedOrders.has(one) && !checking.includes(one));
  if (orderNo !== undefined) recharge.checkPayResult({ orderNo });
}

export class Checks {
  /** Checks that wait for their answers, in order: a refusal does not name its order. */
  checking: string[] = [];
  /** Orders whose check was refused. They stay stored for the next login, and must not hold up the others. */
  readonly refusedOrders = new Set<string>();

  checkPayResult(this: RechargeEntity, { orderNo }: { orderNo: string }): void {
    if (this.tryAsk(cmdID.checkPayResult, 'a_recharge_checkPayResult', { orderNo }))
      this.checking.push(orderNo);
  }

  /** After a login: begins to check all stored orders. */
  reqPendingOrder(this: RechargeEntity): void {
    this.checking = [];
    this.refusedOrders.clear();
    checkNext(this);
  }

  skipRefusedOrder(this: RechargeEntity): void {
    const orderNo = this.checking.shift();
    if (orderNo !== undefined) this.refusedOrders.add(orderNo);
    checkNext(this);
  }
}
