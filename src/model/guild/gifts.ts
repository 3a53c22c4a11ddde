/*
 * Builds the lists of red envelopes and gift packs and handles opening and claiming them. Server
 * answers fill `guild.giftBoxes`, and the list methods turn those records, with tables and the
 * player's points, into sorted display data. Envelopes are paid for with contribution points,
 * whereas packs depend on the earned and taken flags of the membership. Commands only send
 * requests; the lists change when the server's records arrive.
 */
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_guildGift_id,
  c_guildGift_rewardId,
  c_guildGift_seniority,
  cfg_c_game,
  cfg_c_guildGift,
  cfg_c_reward,
  cfg_t_item,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { createRewardItems, getRewardItems, type RewardItem } from '../../rules/item/rewards';
import { readGroups } from '../../rules/text/parameters';
import { player } from '../player';
import type { GuildEntity } from './GuildEntity';
import { GuildGiftBox } from './GuildGiftBox';
import { contentsOf, contributionPoints } from './records';
import { rewardState } from './work';

export interface Envelope {
  id: number;
  itemCfg: Row<'t_item'>;
  giveUser: string;
  costNum: number | undefined;
  rewards: RewardItem[];
  endTime: number;
  isReceived: boolean;
}

export interface GiftPack {
  giftId: number;
  state: number;
  giftCfg: Row<'c_guildGift'>;
  rewards: RewardItem[];
}

/** What has no price cannot be bought. */
const isAffordable = (cost = Infinity): boolean => cost <= contributionPoints();

/**
 * An envelope whose price is `undefined` counts as costing `Infinity`, so it is listed but can't
 * be opened.
 */
export const canOpen = ({ isReceived, costNum }: Envelope): boolean => !isReceived && isAffordable(costNum);

/**
 * Three keys in turn: unopened before opened, affordable before too dear, then the id. Unopened
 * ones run from the lowest id up, opened ones from the highest down, so unopened 3 and 4 and
 * opened 1 and 2 give 3, 4, 2, 1.
 */
const byUse = (a: Envelope, b: Envelope): number =>
  Number(a.isReceived) - Number(b.isReceived) ||
  Number(canOpen(b)) - Number(canOpen(a)) ||
  (a.isReceived ? b.id - a.id : a.id - b.id);

/**
 * An update may be partial, so it is merged into the box already held under that id. Replacing the
 * box would lose the fields not sent. The record itself must carry the id.
 */
function keep({ giftBoxes }: GuildEntity, record: PlainRecord): void {
  const id = record[dsConsts.GuildGiftBoxEntity.id] as number;
  const box = giftBoxes.get(id) ?? new GuildGiftBox();
  box.set(record);
  giftBoxes.set(id, box);
}

const seniorityOf = ({ giftCfg }: GiftPack): number => giftCfg[c_guildGift_seniority] ?? 0;

/**
 * The methods declare `this` as `GuildEntity` because they are mixed into it and use its boxes and
 * membership.
 */
export class Gifts {
  getGiftBoxList(this: GuildEntity): Envelope[] {
    // Each group pairs an item with its price: `1,50;2,500` makes item 1 cost 50 and item 2 cost
    // 500. An item in no group gets `undefined`.
    const prices = readGroups(getItemById(cfg_c_game, id_c_game.guildGiftBoxCfg)?.[0]);
    return [...this.giftBoxes.values()]
      .filter(({ endTime }) => endTime > newDate().getTime())
      .map(({ id, itemId, giver, endTime, takers }) => ({
        id,
        itemCfg: getItemById(cfg_t_item, itemId)!,
        giveUser: giver,
        costNum: prices.find(([item]) => item === itemId)?.[1],
        rewards: contentsOf(itemId),
        endTime,
        isReceived: takers.includes(player().getId()),
      }))
      .sort(byUse);
  }

  getGuildOutGiftList(this: GuildEntity): GiftPack[] {
    return findItems(cfg_c_guildGift, () => true)
      .map((giftCfg) => ({
        giftId: giftCfg[c_guildGift_id],
        state: this.giftState(giftCfg[c_guildGift_id]),
        giftCfg,
        rewards: createRewardItems(getRewardItems(getItemById(cfg_c_reward, giftCfg[c_guildGift_rewardId]!))),
      }))
      .sort((a, b) => a.state - b.state || seniorityOf(a) - seniorityOf(b));
  }

  /**
   * The stored pair is earned first, taken second, while `rewardState` wants them the other way
   * round. A pack without an entry leaves both `undefined`.
   */
  giftState(this: GuildEntity, giftId: number): number {
    const [isEarned, isTaken] = this.guildPersonal.giftData[giftId] ?? [];
    return rewardState(isTaken, isEarned);
  }
}

/** Red envelopes and gift packs. */
export const gifts = {
  values: {
    cp_guildGiftBox: (guild: GuildEntity): { donate: number; boxList: Envelope[] } => ({
      donate: contributionPoints(),
      boxList: guild.getGiftBoxList(),
    }),
    cp_guildGiftPackList: (guild: GuildEntity): GiftPack[] => guild.getGuildOutGiftList(),
    // True once no pack is left in a state other than `reward_already`; an unearned pack therefore
    // keeps it false. With no packs in the table it is true as well.
    cp_guildGiftPackFinish: (guild: GuildEntity): boolean =>
      findItems(cfg_c_guildGift, (row) => guild.giftState(row[c_guildGift_id]) !== CommonState.reward_already)
        .length === 0,
  },

  commands: {
    [cmdID.getGiftBox]: (guild: GuildEntity, { id, costNum }: Pick<Envelope, 'id' | 'costNum'>) => {
      // The price comes from the caller's envelope, but only the id is sent.
      if (isAffordable(costNum)) guild.buy(cmdID.getGiftBox, 'a_guild_getGitfBox', { id });
      else guild.error(code.ctrbUnenough);
    },
    [cmdID.getGift]: (guild: GuildEntity, { giftId }: { giftId: number }) =>
      guild.ask(cmdID.getGift, 'a_guildPerson_getGift', { id: giftId }),
  },

  answers: {
    [cmdID.giftBoxList]: (guild: GuildEntity, records: readonly PlainRecord[] = []) => {
      // This answer is the complete list, so boxes missing from it must go. `giftBoxUpdate` below
      // concerns a single box and leaves the others alone.
      guild.giftBoxes.clear();
      for (const record of records) keep(guild, record);
    },
    [cmdID.giftBoxUpdate]: (guild: GuildEntity, record?: PlainRecord) => {
      if (!record) return;
      keep(guild, record);
      guild.tellNews();
    },
    [cmdID.getGiftBox]: (guild: GuildEntity): void => guild.publish('cp_guildGiftBox'),
    // Nothing is marked as taken here. Both values are computed anew from `giftData`, which
    // belongs to the membership record.
    [cmdID.getGift]: (guild: GuildEntity): void => {
      guild.publish('cp_guildGiftPackList');
      guild.publish('cp_guildGiftPackFinish');
    },
  },
} satisfies Feature<'guildEntity'>;
