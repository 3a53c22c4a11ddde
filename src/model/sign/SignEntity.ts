/*
 * Keeps a monthly sign-in record and turns a gift calendar into a list of days with their states.
 * The list command shows a calendar that is already held and otherwise asks the server, whose
 * answer stores it and then shows the list. Answers to signing and patching replace the record
 * before the list is told. Building the list first passes through fixSignData, so a count left
 * from an earlier month is dropped before states are worked out.
 */
import { getServerTime, newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { type Feature, told } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { CommonState as state } from '../../defs/consts/states';
import { cmdID, prop_SignEntity as key } from '../../defs/models/signEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { createRewardItems } from '../../rules/item/rewards';
import { addDays, getDateZeroTime } from '../../rules/time/serverDays';
import { confirmPaid } from '../confirm';
import { player } from '../player';

declare module '../../core/model/Models' {
  interface Models {
    signEntity: SignEntity;
  }
}

const { signData } = dsConsts.GameCommonEntity;

type SignRecord = readonly [days: number, last: Time | null | undefined];

/** Gifts by month times 100 plus day. */
type Calendar = Readonly<Record<number, Counts | undefined>>;

/**
 * A day key such as 305 is the third month's fifth day: 305 % 100 gives back 5.
 */
export const A_MONTH = 100;
const LONGEST_MONTH = 31;

export interface SignDay {
  /** Month times 100 plus day. */
  day: number;
  reward: Counts;
  state: number;
  itemCfg: Row<'t_item'>;
}

function signed(model: SignEntity, user: PlainRecord = {}): void {
  model.setOne(key.sign, user[key.sign]);
  showList(model);
}

const showList = (model: SignEntity): void => model.tell('cp_signList', model.getSignItems());

const signing = {
  values: { cp_signList: told<SignDay[]>() },

  commands: {
    [cmdID.list]: (model: SignEntity) => {
      if (model.calendar) showList(model);
      else model.ask(cmdID.list, 'a_recharge_getFake');
    },
    [cmdID.sign]: (model: SignEntity) => {
      if (model.isTodaySigned()) model.error(code.todayHasSigned);
      else model.ask(cmdID.sign, 'a_user_signReward');
    },
    [cmdID.patchSign]: (model: SignEntity) => {
      // A missing row or cell makes the price 0.
      const price = getItemById(cfg_c_game, id_c_game.patchSignCon)?.[0] ?? 0;
      // Today's gift has to be signed before a missed day can be bought, and this is checked
      // before the diamonds.
      if (!model.isTodaySigned()) model.error(code.cannotSign);
      else if (player().getDiamond() < price) model.error(code.noDiamond);
      else
        confirmPaid(
          model,
          code.ifPatch,
          () => [price],
          () => model.buy(cmdID.patchSign, 'a_user_patchSign'),
        );
    },
  },

  answers: {
    [cmdID.list]: (model: SignEntity, common: { [signData]?: Calendar } = {}) => {
      // An answer without a calendar leaves this undefined: the list comes out empty and the next
      // list command asks again.
      model.calendar = common[signData];
      showList(model);
    },
    [cmdID.sign]: signed,
    [cmdID.patchSign]: signed,
  },
} satisfies Feature<'signEntity'>;

/** A gift for each day of the month. Days are signed in their order; missed ones cost diamonds. */
export class SignEntity extends FeatureModel('signEntity', key, { signing }) {
  /** Asked for once. */
  calendar: Calendar | undefined;

  override init(user: PlainRecord = {}): void {
    // The raw record goes in first, because fixSignData reads it back from the model.
    this.setOne(key.sign, user[key.sign]);
    this.fixSignData();
  }

  getSignData(): readonly [days: number, last: Date | null] {
    const [days = 0, last] = this.get<SignRecord>(key.sign) ?? [];
    return [days, last ? newDate(last) : null];
  }

  /** The count begins again with every month. */
  fixSignData(): readonly [days: number, last: Date | null] {
    const [days, last] = this.getSignData();
    // Both moments go through getServerTime, so their months are compared on the same clock.
    const [now, then] = [getServerTime(), last && getServerTime(last)];
    // The year counts too, so a record from the same month a year ago does not match. Without a
    // last day the left side is undefined, which equals no month, and the record becomes [0,
    // null].
    const isThisMonth = then?.getMonth() === now.getMonth() && then.getFullYear() === now.getFullYear();
    const record = isThisMonth ? ([days, last] as const) : ([0, null] as const);
    this.setOne(key.sign, record);
    return record;
  }

  isTodaySigned(): boolean {
    const [, last] = this.getSignData();
    // A signature lasts until the zero time of the following day: one made on the 10th at 15:00
    // counts until the 11th begins.
    return last !== null && newDate() < addDays(getDateZeroTime(last), 1);
  }

  /** Only the day after the signed ones is on offer. */
  getState(dayKey: number, signedDays: number): number {
    const day = dayKey % A_MONTH;
    if (day <= signedDays) return state.sign_already;
    // With 4 days signed, day 6 and later are refused, and day 5 as well while today is still the
    // 4th.
    if (day > signedDays + 1 || day > getServerTime().getDate()) return state.sign_cannot;
    // On the 10th with 4 days signed, day 5 can be signed as today's. After that 5 are signed, and
    // day 6 is offered as a retroactive one.
    return this.isTodaySigned() ? state.sign_retroactive : state.sign_can;
  }

  getSignItems(): SignDay[] {
    const [signedDays] = this.fixSignData();
    // Months count from 0, so May gives (4 + 1) * 100 + 1 = 501.
    const first = (getServerTime().getMonth() + 1) * A_MONTH + 1;
    // All 31 keys are tried whatever the month's length; those without a gift in the calendar fall
    // out below.
    return Array.from({ length: LONGEST_MONTH }, (_, i) => first + i).flatMap((day) => {
      const reward = this.calendar?.[day];
      const itemCfg = createRewardItems(reward).at(0)?.itemCfg;
      return reward && itemCfg ? [{ day, reward, state: this.getState(day, signedDays), itemCfg }] : [];
    });
  }
}
