/*
 * Holds the party's rating level and points, and derives from the tables the current and next
 * rating, whether promotion is possible and what the goods cost. Commands only send requests.
 * Their answers publish the values anew, while the numbers themselves are stored by `init` and by
 * the `update` handler, which also reacts to what has changed.
 */
import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID, prop_RebirthEntity as key } from '../../defs/models/rebirthEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_c_game, cfg_t_rebirth, t_rebirth_exp, t_rebirth_lvl } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode } from '../../defs/tables/rowIds';
import { packItemStruct } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { player } from '../player';

declare module '../../core/model/Models' {
  interface Models {
    rebirthEntity: RebirthEntity;
  }
}

export const RATING_HELP = 303;

export interface RatingInfo {
  /** `null` before the first rating. */
  curRebirth: Row<'t_rebirth'> | null;
  /** `null` at the top. */
  nextRebirth: Row<'t_rebirth'> | null;
  expNum: number;
}

export interface Present {
  itemCfg: Row<'t_item'>;
  price: number;
  limit: number;
  /** Held, and bought today. */
  num: number;
  buyNum: number;
}

const rating = {
  values: {
    cp_rebirthInfo: (model: RebirthEntity): RatingInfo => ({
      curRebirth: getItemById(cfg_t_rebirth, model.rebirthLvl),
      nextRebirth: model.next,
      expNum: model.rebirthExp,
    }),
    cp_rebirthGoods: (model: RebirthEntity): Present[] => model.getWineGoodsList(),
    cp_rebirthTips: (): number => RATING_HELP,
  },

  commands: {
    [cmdID.upRebirth]: (model: RebirthEntity): void => model.ask(cmdID.upRebirth, 'a_rebirth_rebirth'),
    [cmdID.buyRebirth]: (model: RebirthEntity, { index, num }: { index: number; num: number }): void =>
      model.buy(cmdID.buyRebirth, 'a_rebirth_buyRebirth', { index, num }),
  },

  answers: {
    // Stores nothing from the answer; a new level or new points come in through `update`.
    [cmdID.upRebirth]: (model: RebirthEntity, answer: PlainRecord = {}): PlainRecord => {
      model.publish('cp_rebirthInfo');
      return answer;
    },
    [cmdID.buyRebirth]: (model: RebirthEntity): void => model.publish('cp_rebirthGoods'),
    [cmdID.update]: (model: RebirthEntity, news: PlainRecord = {}) => {
      // Copied out before `set`, because the getters read the live record and would afterwards
      // give the new numbers on both sides of the comparison.
      const { rebirthLvl, rebirthExp } = model;
      model.set(news);
      if (model.rebirthLvl > rebirthLvl) player().autoFollowBoss();
      const gain = model.rebirthExp - rebirthExp;
      // Only a rise is announced: points going from 80 to 100 report 20, while a fall from 90 to
      // 10 gives -80 and stays silent.
      if (gain > 0) model.error(id_c_msgCode.getItem, [spItemIdKey.rebirthExp, gain]);
    },
  },
} satisfies Feature<'rebirthEntity'>;

/** The rating of the whole party, which presents for the judges help to raise. */
export class RebirthEntity extends FeatureModel('rebirthEntity', key, { rating }) {
  /**
   * Takes just the two rating fields out of the whole user record, so nothing else of it ends up
   * in this model.
   */
  override init(user: PlainRecord = {}): void {
    this.set({ [key.rebirthLvl]: user[key.rebirthLvl], [key.rebirthExp]: user[key.rebirthExp] });
  }

  get rebirthLvl(): number {
    return this.get<number>(key.rebirthLvl) ?? 0;
  }
  get rebirthExp(): number {
    return this.get<number>(key.rebirthExp) ?? 0;
  }
  /**
   * Ratings are numbered by level, so level 0 looks up row 1. A missing row means that the top is
   * reached, and `isTeamMax` relies on that.
   */
  get next(): Row<'t_rebirth'> | null {
    return getItemById(cfg_t_rebirth, this.rebirthLvl + 1);
  }

  isTeamMax(): boolean {
    return !this.next;
  }

  /**
   * Needs both the points and the player level of the next rating. An empty cell counts as 0 and
   * so demands nothing; at the top the result is `false`.
   */
  checkTeamPromote(): boolean {
    const { next } = this;
    if (!next) return false;
    return this.rebirthExp >= (next[t_rebirth_exp] ?? 0) && player().getLvl() >= (next[t_rebirth_lvl] ?? 0);
  }

  getWineGoodsList(): Present[] {
    const row = getItemById(cfg_c_game, id_c_game.rebirth);
    // The first three cells are parallel lists: position i in each belongs to the same good, so
    // they must keep equal length and order.
    const [ids, prices, limits] = [row?.[0], row?.[1], row?.[2]].map((text) => readNumbers(text));
    return ids.map((id, i) => ({
      itemCfg: packItemStruct(id).itemCfg,
      price: prices[i],
      limit: limits[i],
      num: player().getItemNum(id),
      buyNum: this.getBuyRebirthCount(i),
    }));
  }

  /**
   * Takes the position in the goods list, not the item id.
   */
  getBuyRebirthCount(index: number): number {
    return Game.getEntity('shopEntity').getBuyRebirthCount(index);
  }
}
