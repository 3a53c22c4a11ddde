/*
 * Shows the mercenaries on offer, sends the requests to renew the offer or hire from it, and turns
 * the reward history into lines for display. A candidate carries its position in the stored offer,
 * and the same position goes back as `idx` when it is hired. Answers store the record before they
 * publish a view built from it. The history is not kept in the record: its view asks for it, and
 * the answer passes it on.
 */
import type { Feature, Later } from '../../core/model/Feature';
import { employLogTypeKey } from '../../defs/enums/activities';
import { cmdID } from '../../defs/models/employEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_c_game, cfg_t_employ, cfg_t_hero } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { createRewardItems } from '../../rules/item/rewards';
import { type MercenaryOffer, renewalPrice } from '../../rules/mercenaries';
import type { EmployAnswer, EmployEntity, ShowItem } from './EmployEntity';

/**
 * Taken out as a constant so that it can serve as a computed key in the type of the history answer
 * below.
 */
const { rewardHisList } = dsConsts.ExEmploy;

/**
 * A fixed list that does not depend on the current offer; the hall shows the item rows built from
 * it.
 */
const BEST_FINDS = [1_000_302, 11_210, 218_000];

export interface Candidate {
  /**
   * The position in eplist, not in the filtered list of candidates.
   */
  index: number;
  ep: MercenaryOffer;
  cfg_t_employ: Row<'t_employ'>;
  cfg_t_hero: Row<'t_hero'>;
}

export interface Hall {
  employList: Candidate[];
  changeNeedDiamond: number;
  leftRefreshTm: number;
  /** On the server's clock. */
  renewsAt: number;
  bestAwardItems: Row<'t_item'>[];
}

interface Find {
  userName: string;
  /** The quality of the mercenary. */
  id2: number;
  items: Counts;
}

export interface FindLine {
  msgData: Find;
  cfg_t_employ: Row<'t_employ'>;
  cfg_t_item: Row<'t_item'>;
}

/**
 * Offers that lack a quality or hero row are dropped, yet the others keep their positions. If the
 * second of three is dropped, the remaining indexes are 0 and 2.
 */
const candidates = ({ employData }: EmployEntity): Candidate[] =>
  employData.eplist.flatMap((ep, index) => {
    const [quality, hero] = [getItemById(cfg_t_employ, ep.id), getItemById(cfg_t_hero, ep.hero)];
    return quality && hero ? [{ index, ep, cfg_t_employ: quality, cfg_t_hero: hero }] : [];
  });

/**
 * Returns one line or none, so that flatMap leaves out finds without a known quality or item. Only
 * the first item of a find is shown.
 */
function findLine(msgData: Find): FindLine[] {
  const quality = getItemById(cfg_t_employ, msgData.id2);
  const found = createRewardItems(msgData.items).at(0);
  return quality && found ? [{ msgData, cfg_t_employ: quality, cfg_t_item: found.itemCfg }] : [];
}

/** The mercenaries on offer, and hiring them. */
export const hiring = {
  values: {
    cp_employMain: (model: EmployEntity): Hall => ({
      employList: candidates(model),
      changeNeedDiamond: renewalPrice(getItemById(cfg_c_game, id_c_game.employCfg)),
      leftRefreshTm: model.employData.leftRefreshTm,
      renewsAt: model.endOf(model.employData.leftRefreshTm),
      bestAwardItems: createRewardItems(BEST_FINDS).map(({ itemCfg }) => itemCfg),
    }),

    cp_employInfo: (
      model: EmployEntity,
      { index }: { index: number },
    ): Later<Candidate & { itemsArr: ShowItem[] }> => {
      // Searches by the stored index, because dropped offers can shift the places in the array.
      const one = candidates(model).find((candidate) => candidate.index === index);
      return one && { ...one, itemsArr: model.getShowItems(one.cfg_t_employ) };
    },

    // The lines come later, through the getRewardHistory answer, which tells this same view.
    cp_rewardHisList: (model: EmployEntity): Later<FindLine[]> =>
      model.ask(cmdID.getRewardHistory, 'a_employ_getRewardHistory', {
        type: employLogTypeKey.exploreReward,
      }),
  },

  commands: {
    [cmdID.refreshEmploy]: (model: EmployEntity) => model.buy(cmdID.refreshEmploy, 'a_employ_refresh'),
    [cmdID.employ]: (model: EmployEntity, { index }: { index: number }) =>
      model.buy(cmdID.employ, 'a_employ_employ', { idx: index }),
  },

  answers: {
    [cmdID.refreshEmploy]: (model: EmployEntity, answer?: EmployAnswer) => {
      model.store(answer);
      model.publish('cp_employMain');
    },
    // Publishes the expedition and not the hall, since a hire puts a mercenary on its way.
    [cmdID.employ]: (model: EmployEntity, answer?: EmployAnswer) => {
      model.store(answer);
      model.publish('cp_employer');
      return { employSucc: true };
    },
    // An answer without a list gives an empty history.
    [cmdID.getRewardHistory]: (model: EmployEntity, answer: { [rewardHisList]?: Find[] } = {}) =>
      model.tell('cp_rewardHisList', (answer[rewardHisList] ?? []).flatMap(findLine)),
  },
} satisfies Feature<'employEntity'>;
