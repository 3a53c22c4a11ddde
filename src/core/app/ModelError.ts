/*
 * Turns a message code and its arguments into a message that App.msgBox can show. The table row
 * gives the kind, while the code itself decides whether the arguments become structured data or
 * are put into a text.
 */
import type { Callback } from '../../platform/clock/Timers';
import { escapeMarkup } from '../../platform/text/markup';
import {
  c_msgCode_actionType,
  c_msgCode_region0,
  c_msgCode_text,
  cfg_c_msgCode,
} from '../../defs/tables/columns';
import { getItemById } from '../../defs/tables/access';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { get } from '../base/pool';
import type { Message } from './Message';

/** A literal text, because the language table itself may have failed to load. */
const UNKNOWN = '错误';

/** The message of a code, with its text and kind from the table of message codes. */
export class ModelError implements Message {
  from: unknown;
  /**
   * Fields marked declare create no property of their own at run time; they exist once get assigns
   * them.
   */
  declare id?: number;
  declare cb?: Callback | undefined;
  target: unknown;
  declare type?: number;
  declare text?: string;
  declare actionType?: number;
  declare getItemInfo?: Message['getItemInfo'];
  declare gainWayInfo?: Message['gainWayInfo'];
  declare combatInfo?: Message['combatInfo'];
  declare rewardsInfo?: Message['rewardsInfo'];

  static get(
    from: unknown,
    code: number,
    args: readonly unknown[] = [],
    callback?: Callback,
    target?: unknown,
  ): ModelError {
    // The bare name get is the imported pool function here, not this static method.
    const error = get('ModelError', ModelError);
    error.from = from;
    error.id = code;
    error.cb = callback;
    error.target = target;
    let row = getItemById(cfg_c_msgCode, code);
    if (!row) {
      console.warn(`msgCode not find:${code}`);
      // The row of the general error lends its kind and text, but id keeps the code that was asked
      // for.
      row = getItemById(cfg_c_msgCode, id_c_msgCode.systemError);
    }
    error.type = row?.[c_msgCode_region0];
    const [first, second] = args as [number, number];
    // These four codes carry raw values instead of a text: getItem with 5 and 3 means three of
    // item 5. msgBox reads them by the row's kind, so kind and code must match.
    if (code === id_c_msgCode.gainWay) error.gainWayInfo = { itemId: first, buyNum: second };
    else if (code === id_c_msgCode.getItem) error.getItemInfo = { itemId: first, itemNum: second };
    else if (code === id_c_msgCode.combat) error.combatInfo = { curCombat: first, addCombat: second };
    else if (code === id_c_msgCode.showRewards) error.rewardsInfo = { itemData: args };
    else {
      // Arguments may be names that players have chosen.
      const safe = args.map((arg) => escapeMarkup(String(arg)));
      // Only the arguments are escaped, so markup in the table's own text still works.
      error.text = row ? getLang(row[c_msgCode_text] ?? 0, ...safe) : `${UNKNOWN} ${code}`;
      error.actionType = row?.[c_msgCode_actionType];
    }
    return error;
  }
}
