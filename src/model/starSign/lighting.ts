/*
 * Works out how far a sign's stars are lit, what they give and whether the next one can be paid
 * for. The lit count comes from the model's record, and everything else is derived from it and the
 * level table. A screen's request for one sign stores its place in m_starIndex, and the answer to
 * lighting publishes that place again after the record has been taken over.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  c_heartStunt_layer,
  c_heartStunt_series,
  c_heartStuntLvl_addProperty,
  c_heartStuntLvl_cosGenqi,
  c_heartStuntLvl_cosGold,
  cfg_c_heartStunt,
  cfg_c_heartStuntLvl,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { FLAT_PROPERTIES } from '../../rules/pet';
import { type CheckResult, resultOf } from '../check';
import { player } from '../player';
import type { HeartStuntEntity } from './HeartStuntEntity';
import { getSkillDes } from './skillText';

/**
 * Level rows are numbered from the sign's id: sign 100 with 7 lit stars uses row 107, and row 100
 * is the sign with none lit.
 */
const levelOf = (signId: number, lit: number) => getItemById(cfg_c_heartStuntLvl, signId + lit);

/** What so many lit stars of a sign give together. */
function getPropArrByLvl(signId: number, lit: number): Pairs {
  // Each star brings one pair of property and amount, so the rows from 1 up to the lit count are
  // gathered. A row without a gain gives an empty pair that matches no property.
  const gains = Array.from(
    { length: lit },
    (_, i) => levelOf(signId, i + 1)?.[c_heartStuntLvl_addProperty] ?? [],
  );
  // Every flat property appears in its fixed order, even with a sum of 0. Gains of [2, 10], [3, 5]
  // and [2, 10] make 20 for property 2.
  return FLAT_PROPERTIES.map((property) => [
    property,
    gains.reduce((sum, [id, value]) => sum + (id === property ? value : 0), 0),
  ]);
}

/** A sign's stars are lit one by one, layer after layer. */
export class Lighting {
  /** Lit stars, the layer, and the lit stars of that layer; [-1] for a sign that is not signed. */
  getHeartStuntArr(this: HeartStuntEntity, signId: number): number[] {
    // The two arrays run in parallel: the place of the sign is also the place of its lit count.
    const place = this.stateArr.lastIndexOf(signId);
    if (place < 0) return [-1];
    const lit = this.heartLvlArr[place] ?? 0;
    const sign = getItemById(cfg_c_heartStunt, signId)!;
    // A length of 0 in the table must become 1 as well, or the division below would fail; ?? would
    // let the 0 through.
    const series = sign[c_heartStunt_series] || 1;
    // With ten stars to a layer, 25 lit give layer 3 with 5 stars. The cap matters when all are
    // lit: 30 of 30 would otherwise open a fourth layer.
    const layer = Math.min(Math.floor(lit / series) + 1, sign[c_heartStunt_layer] ?? Infinity);
    return [lit, layer, Math.min(series, lit - (layer - 1) * series)];
  }

  checkStarUpgrade(this: HeartStuntEntity, index: number): CheckResult {
    const id = this.stateArr[index];
    // Before the record has arrived, or for a free place, the refusal carries code 0 instead of a
    // message.
    if (!this.m_initDone || !id) return resultOf([0]);
    const [lit] = this.getHeartStuntArr(id);
    // No row for the next star means that all are lit.
    if (!levelOf(id, lit + 1)) return resultOf([code.lvMax]);
    // The price of the next star stands in the row of the current count: going from 4 to 5 is paid
    // by the row for 4.
    const { [c_heartStuntLvl_cosGold]: gold = 0, [c_heartStuntLvl_cosGenqi]: dust = 0 } = levelOf(id, lit)!;
    if (player().getGold() < gold) return resultOf([code.noGolds]);
    return resultOf(player().getGenuineQi() < dust ? [code.noGas] : undefined);
  }
}

export const lighting = {
  values: {
    cp_starInfo: (signs: HeartStuntEntity, { starIndex }: { starIndex: number }) => {
      // Stored even when the place turns out to be free.
      signs.m_starIndex = starIndex;
      const id = signs.stateArr[starIndex];
      if (!id) return undefined;
      const stuntArr = signs.getHeartStuntArr(id);
      const [lit, layer] = stuntArr;
      return {
        stuntArr,
        curCfg: levelOf(id, lit)!,
        nextCfg: levelOf(id, lit + 1),
        haveMoney: { gold: player().getGold(), electric: player().getGenuineQi() },
        propArr: getPropArrByLvl(id, lit),
        skillDes: getSkillDes(id, layer),
      };
    },
  },

  commands: {
    /** The screen hears of a refusal too, so that it stops lighting by itself. */
    [cmdID.upgradeStar]: (signs: HeartStuntEntity, { starIndex }: { starIndex: number }): void => {
      const { success, code: reason = 0, codeData } = signs.checkStarUpgrade(starIndex);
      if (success) signs.ask(cmdID.upgradeStar, 'a_heartStunt_stuMenCulMethods', { index: starIndex });
      else signs.refuse(cmdID.upgradeStar, reason, codeData);
    },
  },

  answers: {
    [cmdID.upgradeStar]: (signs: HeartStuntEntity, answer: PlainRecord = {}): { isSuccess: boolean } => {
      const isSuccess = Boolean(answer[dsConsts.ExHeartStuntData.isSucceed]);
      // The record has to be in place first, because the values published next read the lit count
      // from it.
      signs.takeRecord(answer);
      // A failure is paid for too, and the screen shows what is left.
      signs.publish('cp_starInfo', { starIndex: signs.m_starIndex });
      if (isSuccess) signs.publish('cp_starList');
      return { isSuccess };
    },
  },
} satisfies Feature<'heartStuntEntity'>;
