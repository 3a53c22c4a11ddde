/*
 * Runs the machine that gives pets: it sends pulls, turns their results into a reward view and
 * fills the machine's page with prices, holdings and past wins. A pull's answer first puts new
 * pets to use, then tells the reward, then publishes `cp_petShop`. That value only sends a
 * request; the page gets its data when the history's answer arrives.
 */
import { Game } from '../../core/app/Game';
import { doCmd } from '../../core/model/commands';
import { type Feature, type Later, told } from '../../core/model/Feature';
import { employLogTypeKey } from '../../defs/enums/activities';
import { itemTypeKey, spItemIdKey as item } from '../../defs/enums/items';
import { cmdID as petCommand } from '../../defs/models/heroTalismanEntity';
import { cmdID } from '../../defs/models/shopEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import {
  cfg_c_game,
  cfg_t_item,
  cfg_t_talisman,
  t_item_type,
  t_talisman_job,
  t_talisman_skillStar,
} from '../../defs/tables/columns';
import { id_c_game, id_c_open } from '../../defs/tables/rowIds';
import { createRewardItems, packItemStruct, type RewardItem } from '../../rules/item/rewards';
import { player } from '../player';
import { isUnlocked } from '../unlocked';
import type { ShopEntity } from './ShopEntity';

const { bagItems, labaRet } = dsConsts.LabaData;
const { rewardHisList } = dsConsts.ExEmploy;

/** Items by the rarity of the pet inside. */
const EGGS: Readonly<Record<number, number | undefined>> = { 1: 1979, 2: 1980, 3: 1981, 4: 1982 };

interface Pulled {
  [bagItems]?: Counts;
  /**
   * One entry for each pull. Only the first pet of an entry is used below.
   */
  [labaRet]?: readonly (readonly [grade: number, pets: readonly number[]])[];
}

interface History {
  [rewardHisList]?: readonly { userName: string; items: Counts }[];
}

/**
 * An item with the number the player holds at the moment of the call.
 */
type Held = readonly [itemCfg: Row<'t_item'>, count: number];

export interface PetShop {
  haveMoney: { catFood: Held; diamond: Held };
  hisList: { userName: string; itemInfo: Row<'t_item'> }[];
  /** Diamonds for a pull without cat food. */
  everyCost: number;
}

/**
 * What one answer brought: a `petList` entry for each pull, in the server's order, and the other
 * items beside them.
 */
export interface LabaReward {
  petList: {
    itemInfo: Row<'t_item'>;
    tailsInfo: Row<'t_talisman'> | null;
    eggInfo: Row<'t_item'> | null;
    /** The grade of the pull, from 0. */
    petLvl: number;
  }[];
  exItemList: RewardItem[];
}

/**
 * Both prices come from one row and are 0 without it. The red dot of the pet shop uses the food
 * price too.
 */
export function pullPrice(): { food: number; diamonds: number } {
  const row = getItemById(cfg_c_game, id_c_game.labaCfg);
  return { food: row?.[1] ?? 0, diamonds: row?.[2] ?? 0 };
}

const held = (id: number): Held => [packItemStruct(id).itemCfg, player().getItemNum(id)];

/**
 * A new pet joins the hero of its job at once. Its twins stay in the bag, and so does a pet without a hero, or one that
 * comes before pets may be kept: its page offers it later.
 */
function activate(itemId: number): void {
  // While this feature is locked no command is sent, and the pet stays an item in the bag.
  if (!isUnlocked(id_c_open.openTrump)) return;
  const { heroList } = Game.getEntity('heroManagerEntity');
  const job = getItemById(cfg_t_talisman, itemId)?.[t_talisman_job];
  // New means that no hero at all has this pet, not just the one whose job fits.
  const isNew = !heroList.some((hero) => hero.talismanData[itemId]);
  if (isNew && heroList.some((hero) => hero.job === job)) doCmd(petCommand.useTrumpItem, { itemId });
}

function welcome({ [labaRet]: pulls = [], [bagItems]: items }: Pulled): LabaReward {
  // The set sends each kind only once: pulls of pets 5, 5 and 7 activate 5 and 7. `petList` below
  // still shows all three.
  for (const itemId of new Set(pulls.map(([, [id]]) => id))) activate(itemId);
  const petList = pulls.map(([petLvl, [itemId]]) => {
    const tailsInfo = getItemById(cfg_t_talisman, itemId);
    // The pet's star leads to its egg: star 3 gives item 1981. A pet without a row, or with a star
    // not listed in `EGGS`, is looked up as item 0.
    const eggInfo = getItemById(cfg_t_item, EGGS[tailsInfo?.[t_talisman_skillStar] ?? 0] ?? 0);
    return { itemInfo: packItemStruct(itemId).itemCfg, tailsInfo, eggInfo, petLvl };
  });
  // Gifts are left out of the extra items, though they are part of the answer.
  const exItemList = createRewardItems(items).filter(
    ({ itemCfg }) => itemCfg[t_item_type] !== itemTypeKey.gift,
  );
  return { petList, exItemList };
}

/** The machine that gives pets. */
export const slotMachine = {
  values: {
    cp_petShop: (shop: ShopEntity): Later<PetShop> =>
      shop.ask(cmdID.getLabaHistory, 'a_employ_getRewardHistory', { type: employLogTypeKey.laba }),
    cp_labaReward: told<LabaReward>(),
  },

  commands: {
    [cmdID.laba]: (shop: ShopEntity, pull: { type: number; guide: number; num: number }) =>
      shop.draw(cmdID.laba, 'a_shop_laba', pull),
  },

  answers: {
    [cmdID.laba]: (shop: ShopEntity, pulled: Pulled = {}): { success: boolean } => {
      shop.tell('cp_labaReward', welcome(pulled));
      // Asks for the history again, so that the page also rereads the food and diamonds held after
      // the pull.
      shop.publish('cp_petShop');
      return { success: true };
    },

    [cmdID.getLabaHistory]: (shop: ShopEntity, { [rewardHisList]: lines = [] }: History = {}) => {
      const { food, diamonds } = pullPrice();
      // Holdings are read now, when the answer arrives, not when the page asked.
      shop.tell('cp_petShop', {
        haveMoney: { catFood: held(food), diamond: held(item.diamond) },
        hisList: lines.flatMap(({ userName, items }) => {
          // A line shows only the first of its items; one that yields no item is left out of the
          // list.
          const first = createRewardItems(items).at(0);
          return first ? [{ userName, itemInfo: first.itemCfg }] : [];
        }),
        everyCost: diamonds,
      });
    },
  },
} satisfies Feature<'shopEntity'>;
