/*
 * Collects credits for paid orders by asking the server repeatedly. Each answer is either a
 * credit, the end or neither, and `takeCredit` decides from that whether to ask at once, stop or
 * wait. The pause is kept on the model, so it carries over from one answer to the next.
 */
import { clock } from '../../platform/clock/Clock';
import type { PlainRecord } from '../../core/base/values';
import { callHook } from '../../core/bridge/platform';
import { doCmd } from '../../core/model/commands';
import type { Feature } from '../../core/model/Feature';
import { cmdID as activity } from '../../defs/models/activityEntity';
import { cmdID } from '../../defs/models/rechargeEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { player } from '../player';
import type { RechargeEntity } from './RechargeEntity';

const field = dsConsts.HandleRecharge;

/** The activities that count payments. */
const PAYING = 2;
/** After answers that neither credit nor end, the pause doubles. */
const PAUSE = { first: 1000, longest: 60_000 };

interface Credit {
  [field.rechargeId]?: number;
  [field.isFinish]?: unknown;
  [field.isFirst]?: unknown;
}

function takeCredit(recharge: RechargeEntity, credit: Credit = {}): void {
  const { [field.rechargeId]: rechargeId, [field.isFinish]: isFinish } = credit;
  // Drops a request still waiting from an earlier answer, so that two chains of requests never run
  // side by side. The timer is found by the same owner and method with which it was set.
  clock.timers.clear(recharge, recharge.reqUnfinishPay);
  recharge.publish('cp_rechargeList');
  if (rechargeId) {
    doCmd(activity.getInfoByType, { type: PAYING });
    recharge.notifyCmd(cmdID.pay, { rechargeId });
    callHook('fixed_payDone', getLang);
  }
  if (rechargeId || isFinish) {
    recharge.pause = PAUSE.first;
    // An answer that both credits and finishes is announced above but asks for nothing more.
    if (!isFinish) recharge.reqUnfinishPay();
  } else {
    clock.timers.once(recharge.pause, recharge, recharge.reqUnfinishPay);
    // Idle answers wait 1000, 2000, 4000 and so on to 32000 ms; the next doubling, 64000, is cut
    // to 60000.
    recharge.pause = Math.min(recharge.pause * 2, PAUSE.longest);
  }
  callHook('fixed_firstPayReport', credit[field.isFirst], player());
}

/** The server credits one paid order with each answer, until it says that none is left. */
export const credits = {
  answers: {
    [cmdID.reqUnfinishPay]: takeCredit,
    [cmdID.getInfo]: (recharge: RechargeEntity, record: PlainRecord = {}) => recharge.set(record),
  },
} satisfies Feature<'rechargeEntity'>;

export class Credits {
  pause = PAUSE.first;

  reqUnfinishPay(this: RechargeEntity): void {
    this.ask(cmdID.reqUnfinishPay, 'a_recharge_handleRequest', {});
  }
}
