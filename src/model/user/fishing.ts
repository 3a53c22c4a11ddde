/*
 * Runs the fishing contest: it sends casts and ranking requests, and turns the server's short
 * replies into complete data for the screens. A cast's answer is told as cp_getFish and then
 * refreshes cp_fishing, while a ranking's answer is told as cp_fishRank. The rules row of the game
 * table supplies rewards, least weights and hours to nearly all of it. Whether casting is allowed
 * comes from the time model, separately from the window shown with the ranking.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { told, type Feature, type Later } from '../../core/model/Feature';
import { TimeActiveType } from '../../defs/enums/app';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userExDataKey } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import {
  c_fish_fishType,
  c_fish_itemId,
  c_help_helpText,
  cfg_c_fish,
  cfg_c_game,
  cfg_c_help,
  cfg_c_reward,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import { BEST_FISH, FishKind, leastWeight } from '../../rules/activity/fish';
import { createRewardItems, getRewardItems } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { addMinutes, getDateZeroTime } from '../../rules/time/serverDays';
import { isFishingDay } from '../time/windows';
import type { UserEntity } from './UserEntity';

/**
 * These are the keys of the reply fields, used below as computed names. Some functions reuse the
 * same words for local values, so check which one is in scope.
 */
const { fishWeight, items } = dsConsts.FishData;
const { myRank, myFishId, myFishWeight, rankList } = dsConsts.FishRankData;
const { name, fishId, weight } = dsConsts.Rank;

const PANEL_HELP = 317;

/** Where the contest of the week stands. */
export const FishWindow = { before: 1, after: 2, open: 3 } as const;

export interface FishRankReply {
  [myRank]?: number;
  [myFishId]?: number;
  [myFishWeight]?: number;
  [rankList]?: readonly { [name]: string; [fishId]: number; [weight]: number }[];
}

export interface Cast {
  regionType: number;
  baitType: number;
  colorType: number | undefined;
}

/**
 * The row is taken for granted; without it, the functions that read its columns would throw.
 */
const rules = () => getItemById(cfg_c_game, id_c_game.fishing)!;
const isOpen = (): boolean => Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.fishing).isOpen;
const bestOf = (user: UserEntity): readonly number[] =>
  (user.getExData()[userExDataKey.fishData] as number[] | undefined) ?? [];

/**
 * An id of 0 or undefined means no fish, and so does an id without a table row.
 */
function fishOf(id: number | undefined) {
  const row = id ? getItemById(cfg_c_fish, id) : null;
  return row ? { c_fish: row, t_item: getItemCfg(row[c_fish_itemId] ?? 0) } : undefined;
}

function bestFish(user: UserEntity, kind: keyof typeof BEST_FISH) {
  // The best catches share one flat list, and BEST_FISH gives the places of weight and id for each
  // kind. A kind with no weight or no known fish gives undefined.
  const { [BEST_FISH[kind].weight]: fishWeight, [BEST_FISH[kind].id]: fishId } = bestOf(user);
  const fish = fishOf(fishId);
  return fish && fishWeight ? { fishId, fishWeight, fishInfo: fish.c_fish, itemCfg: fish.t_item } : undefined;
}

const costInfo = (user: UserEntity) => ({
  normalFishBait: user.getItemNum(item.normalFishBait),
  goldFishBait: user.getItemNum(item.goldFishBait),
  normalFishBaitCfg: getItemCfg(item.normalFishBait),
  goldFishBaitCfg: getItemCfg(item.goldFishBait),
  diamondCfg: getItemCfg(item.diamond),
});

function catchOf(user: UserEntity, reply: { [fishWeight]?: number; [items]?: Counts }) {
  // Only the first item of the reply counts as the catch. With no items this is NaN, which equals
  // no row's item, so the function ends with undefined.
  const itemId = Number(Object.keys(reply[items] ?? {})[0]);
  const fish = findItems(cfg_c_fish, (row) => row[c_fish_itemId] === itemId).at(0);
  if (!fish) return undefined;
  return {
    fishWeight: reply[fishWeight] ?? 0,
    fishType: fish[c_fish_fishType] ?? 0,
    t_item: getItemCfg(itemId),
    c_game: rules(),
    fishData: bestOf(user),
    costInfo: costInfo(user),
    userName: user.getName(),
    haveNum: user.getItemNum(itemId),
  };
}

export type Catch = NonNullable<ReturnType<typeof catchOf>>;

function windowNow(): { type: number; leftsecond?: number } {
  // A text such as 19:00 becomes 19 and 0, thus 1140 minutes after the day's midnight.
  const [start, end] = [rules()[4], rules()[5]].map((text) => {
    const [hours, minutes] = readNumbers(text, ':');
    return addMinutes(getDateZeroTime(), hours * 60 + minutes).getTime();
  });
  const now = newDate().getTime();
  // Without a day in the rules, the contest has its window every day.
  const isOtherDay = rules()[8] !== undefined && !isFishingDay();
  // A day without the contest counts as before, even late in the evening.
  if (isOtherDay || now < start) return { type: FishWindow.before };
  // The end itself is still open, with 0 left. The remaining time is in milliseconds: at 19:00
  // with an end at 20:00 it is 3600000.
  return now > end ? { type: FishWindow.after } : { type: FishWindow.open, leftsecond: end - now };
}

function rankingOf(reply: FishRankReply) {
  const entries = reply[rankList] ?? [];
  const myFishCfg = fishOf(reply[myFishId]);
  // The first entry decides the kind for the whole list, so a ranking is expected to hold one
  // kind. An empty list falls back on the player's own fish, and without that the kind is 0.
  const fishType =
    (entries.length > 0 ? fishOf(entries[0][fishId]) : myFishCfg)?.c_fish[c_fish_fishType] ?? 0;
  // Any kind other than big, 0 included, takes the rewards of the second column.
  const rewardIds = readNumbers(rules()[fishType === FishKind.big ? 0 : 1]);
  // Everything from the first fish below the least weight is dropped, which is right only if the
  // entries arrive with the heaviest first.
  const tooLight = entries.findIndex((entry) => entry[weight] < leastWeight(rules(), fishType));
  // With three rewards and weights of 1000 and 999 against a least weight of 1000, the second is
  // too light and one place remains. The limit also keeps every index below within the reward ids.
  const places = Math.min(rewardIds.length, tooLight < 0 ? entries.length : tooLight);
  const ranklist = entries.slice(0, places).map((userData, index) => ({
    index,
    rewardArr: createRewardItems(getRewardItems(getItemById(cfg_c_reward, rewardIds[index]))),
    fishType,
    userData,
    fishItemCfg: fishOf(userData[fishId])?.t_item ?? {},
  }));
  // The window is fixed at the moment of the reply and does not move on by itself; a new request
  // brings a new one.
  return {
    c_game: rules(),
    myFishCfg,
    myFishWeight: reply[myFishWeight] ?? 0,
    myRank: reply[myRank] ?? 0,
    ranklist,
    ...windowNow(),
  };
}

export type FishRanking = ReturnType<typeof rankingOf>;

/**
 * Serves both the value and the command. It returns nothing itself; the ranking comes later, when
 * the answer's handler tells it.
 */
const askRanking = (user: UserEntity, { rankType }: { rankType: number }): void =>
  user.ask(cmdID.getFishRankData, 'a_user_getFishRankList', { rankType });

/** The weekly fishing contest. */
export const fishing = {
  values: {
    cp_fishList: () => ({ isOpen: isOpen(), c_game: rules() }),
    cp_fishing: (user: UserEntity) => ({
      bestFish: { big: bestFish(user, FishKind.big), small: bestFish(user, FishKind.small) },
      helpMsg: getItemById(cfg_c_help, PANEL_HELP)?.[c_help_helpText] ?? 0,
      c_game: rules(),
      costInfo: costInfo(user),
    }),
    cp_getFish: told<Catch>(),
    cp_fishRank: (user: UserEntity, kind: { rankType: number }): Later<FishRanking> => askRanking(user, kind),
  },

  commands: {
    // Outside the contest the player sees an error and no request goes out.
    [cmdID.fishingActivity]: (user: UserEntity, cast: Cast): void => {
      if (isOpen()) user.draw(cmdID.fishingActivity, 'a_user_fishing', cast);
      else Game.instance.error(getLang(Lang.activityOver));
    },
    [cmdID.getFishRankData]: askRanking,
  },

  answers: {
    [cmdID.fishingActivity]: (user: UserEntity, reply: Parameters<typeof catchOf>[1] = {}): void => {
      const caught = catchOf(user, reply);
      // An empty reply, or an item that is no fish, tells no catch, yet the next line still
      // refreshes the panel with its bait counts and best fish.
      if (caught) user.tell('cp_getFish', caught);
      user.publish('cp_fishing');
    },
    [cmdID.getFishRankData]: (user: UserEntity, reply: FishRankReply = {}): FishRankReply => {
      user.tell('cp_fishRank', rankingOf(reply));
      return reply;
    },
  },
} satisfies Feature<'userEntity'>;

export class Fishing {
  /** Whether the player could cast now without paying diamonds. */
  checkFishing(this: UserEntity): boolean {
    // Either bait will do, since the two counts are added.
    return isOpen() && this.getItemNum(item.normalFishBait) + this.getItemNum(item.goldFishBait) > 0;
  }
}
