/*
 * Builds the list of abysses and decides whether one may be entered. The setting row supplies both
 * the copies with their ticket costs and the fatigue limit, while the player supplies fatigue,
 * tickets and levels. The published value combines the sorted list with the player's fatigue and
 * tickets, and is computed anew from the present state on every call.
 */
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game, t_copy_lootDisplay } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { ABYSS_REST } from '../../rules/copies';
import type { RewardItem } from '../../rules/item/rewards';
import { readGroups, strToObj } from '../../rules/text/parameters';
import { addSeconds } from '../../rules/time/serverDays';
import { player } from '../player';
import { type CopyCard, copyCard, lootShownBy } from './copyCards';
import type { CopyEntity } from './CopyEntity';

export interface AbyssRow extends CopyCard {
  lootList: RewardItem[];
  /** Tickets for one fight. */
  costNum: number;
  userLv: number;
  magicLv: number;
  fatigueFull: boolean;
}

const settings = () => getItemById(cfg_c_game, id_c_game.syCopyCfg);
/**
 * Without a setting this is NaN, and as no comparison with NaN holds, nobody counts as tired then.
 */
const fatigueLimit = (): number => Number(settings()?.[4]);
const isTired = (): boolean => player().getSyCopyData()[0] >= fatigueLimit();

/** The abysses, which cost tickets and add fatigue. */
export class Abysses {
  /** The open ones from the hardest, then those to come. */
  getAbyssCopyList(): AbyssRow[] {
    // The text '20049:2' gives one row: copy 20049 for 2 tickets. The setting has to name the
    // copies from the easiest, since the order below relies on it.
    const rows = readGroups(settings()?.[0], ',', ':').map(([copyId, costNum]): AbyssRow => {
      const card = copyCard(copyId);
      return {
        ...card,
        costNum,
        lootList: lootShownBy(card.copyCfg[t_copy_lootDisplay]),
        userLv: player().getLvl(),
        magicLv: player().get<number>(dsConsts.UserEntity.magicLvl) ?? 0,
        fatigueFull: isTired(),
      };
    });
    // filter returns new arrays, so reverse leaves `rows` as it is for the second filter.
    return [
      ...rows.filter(({ openData }) => openData.isOpen).reverse(),
      ...rows.filter(({ openData }) => !openData.isOpen),
    ];
  }

  checkAbyssCopy(copyId: number): boolean {
    // The same text as in the list, read as a map from copy to cost. A copy that is not named
    // there costs 0, so only its opening and fatigue can refuse it.
    const cost = strToObj(settings()?.[0])[copyId] ?? 0;
    return (
      copyCard(copyId).openData.isOpen && !isTired() && player().getItemNum(item.shenyuanTessera) >= cost
    );
  }
}

export const abysses = {
  values: {
    // The second number of getSyCopyData is the time from which ABYSS_REST seconds are counted.
    // The screen gets the end of that rest in milliseconds.
    cp_abyssCopyList: (copies: CopyEntity) => {
      const [fatigueNum, last] = player().getSyCopyData();
      return {
        fatigueNum,
        fatigueLimit: fatigueLimit(),
        ticketNum: player().getItemNum(item.shenyuanTessera),
        refreshTime: addSeconds(last, ABYSS_REST).getTime(),
        copyList: copies.getAbyssCopyList(),
      };
    },
  },
} satisfies Feature<'copyEntity'>;
