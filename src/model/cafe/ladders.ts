/*
 * Handles the three ways of raising the cafe: luxury, reputation and the maid. For each there is a
 * function that finds the first obstacle, a value for the screen, a command and an answer. A
 * command runs the check first and asks the server only if it allows the step. The answer stores
 * the new record and then publishes the matching value, so the screen shows the new level and the
 * next price.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/demonLotusEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import {
  c_demonLotus_advCosLotus,
  c_demonLotus_advNeedLvl,
  c_demonLotus_treaCosGenqi,
  c_demonLotus_treaCosLotus,
  c_demonLotus_treaNeedUserLvl,
  c_demonLotus_treaSucceedPro,
  c_lvl_upLotusNum,
  cfg_c_demonLotus,
  cfg_c_lvl,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { allows, type CheckResult, needOf, type Obstacle, resultOf, shortOf } from '../check';
import { player } from '../player';
import type { DemonLotusEntity } from './DemonLotusEntity';

/**
 * Undefined when the table has no further level; the screen value then has no next row.
 */
const nextLuxury = ({ lvl }: DemonLotusEntity) => getItemById(cfg_c_lvl, lvl + 1);
const rowAfter = (level: number) => getItemById(cfg_c_demonLotus, level + 1);

/**
 * The top level comes from the settings, not from the end of the table. The price stands in the
 * row of the level to be reached: going from 29 to 30 costs what row 30 says.
 */
function cannotDecorate(cafe: DemonLotusEntity): Obstacle | undefined {
  const { coffee, maxLv } = cafe.rules;
  return cafe.lvl >= maxLv ? [code.lvMax] : shortOf(coffee, nextLuxury(cafe)?.[c_lvl_upLotusNum]);
}

/**
 * Unlike luxury, the price stands in the row of the present level, and the ladder ends where the
 * table has no next row. The luxury level is checked first, and the level needed goes along with
 * the message code.
 */
function cannotAdvertise({ lvl, advanceLvl, reputation, rules }: DemonLotusEntity): Obstacle | undefined {
  const luxury = reputation[c_demonLotus_advNeedLvl] ?? 0;
  if (lvl < luxury) return [code.advanceLvl, luxury];
  return rowAfter(advanceLvl) ? shortOf(rules.coffee, reputation[c_demonLotus_advCosLotus]) : [code.lvMax];
}

/**
 * The order decides which obstacle the player is told of: the end of the ladder, his own level,
 * the coffee and last the star dust. If both coffee and dust are short, only the coffee is named.
 */
function cannotTrain({ treasureLvl, maid, rules }: DemonLotusEntity): Obstacle | undefined {
  if (!rowAfter(treasureLvl)) return [code.lvMax];
  if ((maid[c_demonLotus_treaNeedUserLvl] ?? 0) > player().getLvl()) return [code.roleLvlEnough];
  const lacksDust = (maid[c_demonLotus_treaCosGenqi] ?? 0) > player().getGenuineQi();
  return shortOf(rules.coffee, maid[c_demonLotus_treaCosLotus]) ?? (lacksDust ? [code.noGas] : undefined);
}

/**
 * Until the record arrives no obstacle function runs, since the levels would read as 0; the result
 * is then made from the bare code 0.
 */
const check = (cafe: DemonLotusEntity, obstacle: typeof cannotTrain): CheckResult =>
  resultOf(cafe.isReady ? obstacle(cafe) : [0]);

/** The cafe's three ladders: luxury, reputation and the maid. */
export class Ladders {
  checkMaidDecorateShop(this: DemonLotusEntity): CheckResult {
    return check(this, cannotDecorate);
  }
  checkMaidPropagandaShop(this: DemonLotusEntity): CheckResult {
    return check(this, cannotAdvertise);
  }
  checkMaidTrain(this: DemonLotusEntity): CheckResult {
    return check(this, cannotTrain);
  }
}

/**
 * Keyed by item id, so that a second item can be added, as the maid's training does with star
 * dust. The count is undefined when there is no next luxury row.
 */
const coffeeNeed = ({ rules: { coffee } }: DemonLotusEntity, count?: number): Record<number, NeedItem> => ({
  [coffee]: needOf(coffee, count),
});

/**
 * Makes the answer handler for one ladder. The record must be taken before publishing, or the
 * value would be built from the old level. An answer without the success flag counts as not
 * succeeded, but the value is published all the same.
 */
const raised =
  (value: 'cp_lotusLvInfo' | 'cp_lotusAdvInfo' | 'cp_lotusTreaInfo') =>
  (cafe: DemonLotusEntity, answer: PlainRecord = {}): { isSucceed: boolean } => {
    cafe.takeRecord(answer);
    cafe.publish(value);
    return { isSucceed: Boolean(answer[dsConsts.ExDemonLotusData.isSucceed]) };
  };

export const ladders = {
  values: {
    cp_lotusLvInfo: (cafe: DemonLotusEntity) => {
      if (!cafe.canTell('cp_lotusLvInfo')) return undefined;
      const nextLvCfg = nextLuxury(cafe);
      return {
        userLv: player().getLvl(),
        curLv: cafe.lvl,
        maxLv: cafe.rules.maxLv,
        lvlCfg: cafe.luxury,
        nextLvCfg,
        needItems: coffeeNeed(cafe, nextLvCfg?.[c_lvl_upLotusNum]),
      };
    },
    cp_lotusAdvInfo: (cafe: DemonLotusEntity) => {
      if (!cafe.canTell('cp_lotusAdvInfo')) return undefined;
      return {
        curLv: cafe.lvl,
        curAdvLv: cafe.advanceLvl,
        lotusCfg: cafe.reputation,
        nextLotusCfg: rowAfter(cafe.advanceLvl),
        needItems: coffeeNeed(cafe, cafe.reputation[c_demonLotus_advCosLotus]),
      };
    },
    cp_lotusTreaInfo: (cafe: DemonLotusEntity) => {
      if (!cafe.canTell('cp_lotusTreaInfo')) return undefined;
      const { maid } = cafe;
      const needItems = coffeeNeed(cafe, maid[c_demonLotus_treaCosLotus]);
      // The amount owned is passed in from `getGenuineQi`, the same source that `cannotTrain`
      // compares with, so the screen and the check agree.
      needItems[item.genuineQi] = needOf(
        item.genuineQi,
        maid[c_demonLotus_treaCosGenqi],
        player().getGenuineQi(),
      );
      return {
        userLv: player().getLvl(),
        curTreaLv: cafe.treasureLvl,
        lotusCfg: maid,
        nextLotusCfg: rowAfter(cafe.treasureLvl),
        needItems,
        successRate: maid[c_demonLotus_treaSucceedPro] ?? 0,
      };
    },
  },

  commands: {
    [cmdID.upLotus]: (cafe: DemonLotusEntity): void => {
      // The same check is open to screens as a method, so a button and the command follow one
      // rule.
      if (allows(cafe, cafe.checkMaidDecorateShop())) cafe.ask(cmdID.upLotus, 'a_demonLotus_upLotus');
    },
    [cmdID.lotusAdvance]: (cafe: DemonLotusEntity): void => {
      if (allows(cafe, cafe.checkMaidPropagandaShop()))
        cafe.ask(cmdID.lotusAdvance, 'a_demonLotus_lotusAdvance');
    },
    [cmdID.treasureTrain]: (cafe: DemonLotusEntity): void => {
      if (allows(cafe, cafe.checkMaidTrain())) cafe.ask(cmdID.treasureTrain, 'a_demonLotus_treasureTrain');
    },
  },

  answers: {
    [cmdID.upLotus]: raised('cp_lotusLvInfo'),
    [cmdID.lotusAdvance]: raised('cp_lotusAdvInfo'),
    [cmdID.treasureTrain]: raised('cp_lotusTreaInfo'),
  },
} satisfies Feature<'demonLotusEntity'>;
