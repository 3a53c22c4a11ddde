import type { Callback } from '../../platform/clock/Timers';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { id_c_msgCode } from '../../defs/tables/rowIds';

const { bagItems } = dsConsts.BagItemChange;

/** Shows what a mail has brought; `closed` hears how that was closed. Refusals have been told already. */
export function showGains(gains: AnswerTo<'cmd_mail_pickItems'>, closed?: Callback): void {
  if (gains.errorId !== undefined) return;
  Game.instance.error({ id: id_c_msgCode.showRewards, data: [gains[bagItems]], cb: closed });
}
