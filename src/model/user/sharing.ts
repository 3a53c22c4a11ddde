/*
 * Lists the rewards for sharing the game and inviting friends, and decides which can be claimed.
 * The day's shares are kept in the platform record in the extra data, while the invitations are
 * held in m_puxShareData and replaced by each answer about them. After a share, a claim or new
 * invitations the player's data is updated first, then dailyShare is built from it and told. The
 * remaining answers are reshaped or passed on without touching that state.
 */
import { newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import type { Feature, Later } from '../../core/model/Feature';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_c_game, cfg_t_item } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { type ListText, splitText } from '../../rules/text/parameters';
import { addDays, equalsDay, SECOND } from '../../rules/time/serverDays';
import type { ExData, UserEntity } from './UserEntity';

/**
 * The count and the taken marks hold only for the given day; last is the time from which the wait
 * for the next share runs. In taken, 0 marks a reward not yet taken.
 */
type ShareRecord = [shares: number, day: Time, last: Time, taken: number[]];

/** What the platform on which the game was published has given today. */
interface PlatformRecord {
  focus: [number, number];
  verify: [number, number];
  share?: ShareRecord;
}

/** Invited friends, and which of the rewards for them are taken. */
type Invitations = readonly [friends: number, taken: readonly number[]];

interface EarnedReward {
  nickName: string;
  items: Readonly<Record<string, number>>;
}

/** States of a reward in the lists. */
const CLAIMABLE = 0;
const CLOSED = 1;

const parameters = () => getItemById(cfg_c_game, id_c_game.sdkShareCfg);

/**
 * A function and not a constant, since the dates must be current and each record needs its own
 * list of taken marks.
 */
const freshShare = (): ShareRecord => [0, newDate(), addDays(null, -1), [0, 0, 0]];
const baseDataPux = (): PlatformRecord & { share: ShareRecord } => ({
  focus: [0, 0],
  verify: [0, 0],
  share: freshShare(),
});

const itemOf = (itemId: string): Row<'t_item'> | null => getItemById(cfg_t_item, itemId);

/** Groups such as "99:5,200:1"; their parts stay texts. */
const groups = (text: ListText, separator: string): string[][] =>
  splitText(text, separator).map((group) => splitText(group, ':'));

/**
 * Undefined when there is no platform record or it has no share part; callers fall back to
 * freshShare or run checkPuxData first.
 */
const shareOf = (exData: ExData): ShareRecord | undefined =>
  (exData[extra.puxData] as PlatformRecord | undefined)?.share;

export type DailyShare = ReturnType<typeof dailyShare>;

export interface InviteReward {
  userName: string;
  itemId: string;
  itemNum: number;
  itemCfg: Row<'t_item'> | null;
}

function dailyShare(user: UserEntity) {
  // This call has to come before shareOf: it renews an outdated record through checkPuxData, and
  // with the order swapped shareNum could still be the count of an earlier day.
  const threeRewards = user.getShareRewardList();
  const [shareNum, , last] = shareOf(user.getExData()) ?? freshShare();
  return {
    threeRewards,
    fiveRewards: user.getInviteRewardList(),
    shareInfo: {
      nextTime: newDate(last).getTime(),
      timeStamp: parameters()?.[4] ?? 0,
      shareNum,
      sharefriendNum: user.m_puxShareData[0],
    },
    accountName: Game.getEntity('accountEntity').accountName,
    serverId: user.getServerId(),
  };
}

function keepInvitations(user: UserEntity, answer: PlainRecord | null | undefined): void {
  // An answer without invitations resets them to none. The assignment must come before dailyShare,
  // which reads both the friend count and the reward states from this field.
  user.m_puxShareData = (answer?.[dsConsts.InviteData.invite] as Invitations | undefined) ?? [0, []];
  user.tell('cp_dailyShare', dailyShare(user));
}

/** Sharing the game, inviting friends, and starting it from the home screen. */
export const sharing = {
  values: {
    // Both come with the server's answer.
    cp_dailyShare: (user: UserEntity): Later<DailyShare> =>
      user.ask(cmdID.getInviteInfo, 'a_user_getInviteInfo'),
    cp_inviteReward: (user: UserEntity): Later<InviteReward[]> =>
      user.ask(cmdID.inviteReward, 'a_user_getInviteRewardRecord', {}),
    cp_addToHome: () => {
      const text = getItemById(cfg_c_game, id_c_game.addToHomeCfg)?.[0];
      const rewards = groups(text, ',').map(([itemId, itemNum]) => ({
        itemId,
        itemCfg: itemOf(itemId),
        itemNum,
      }));
      return { rewards };
    },
  },

  commands: {
    [cmdID.puxShare]: (user: UserEntity) => user.ask(cmdID.puxShare, 'a_user_puxShare'),
    [cmdID.getPuxShareReward]: (user: UserEntity, { index: idx }: { index: number }) =>
      user.ask(cmdID.getPuxShareReward, 'a_user_getPuxShareReward', { idx }),
    [cmdID.getInviteReward]: (user: UserEntity, { index: idx }: { index: number }) =>
      user.ask(cmdID.getInviteReward, 'a_user_getInviteReward', { idx }),
    [cmdID.collectGame]: (user: UserEntity) => user.ask(cmdID.collectGame, 'a_user_setCollectGame', {}),
    [cmdID.getAddToHomeReward]: (user: UserEntity) =>
      user.ask(cmdID.getAddToHomeReward, 'a_user_getAddToHomeReward', {}),
  },

  answers: {
    [cmdID.puxShare]: (user: UserEntity, player?: PlainRecord | null) => {
      // Here the answer itself holds the player's fields, while the answer to a claim has them one
      // level down, under userData. Both are stored before the lists are built.
      user.set(player ?? {});
      user.tell('cp_dailyShare', dailyShare(user));
    },
    [cmdID.getPuxShareReward]: (user: UserEntity, answer?: PlainRecord | null) => {
      user.set((answer?.[dsConsts.ExUserData.userData] as PlainRecord | undefined) ?? {});
      user.tell('cp_dailyShare', dailyShare(user));
    },
    [cmdID.getInviteInfo]: keepInvitations,
    [cmdID.getInviteReward]: keepInvitations,

    /** What invited friends have brought so far. */
    [cmdID.inviteReward]: (user: UserEntity, answer?: PlainRecord | null) => {
      const earned = (answer?.[dsConsts.InviteData.rewardHisList] as EarnedReward[] | undefined) ?? [];
      const rewards = earned.map(({ nickName: userName, items }) => {
        // One item is shown for each entry. Whole-number keys are listed in ascending order, so
        // {"200": 1, "99": 5} gives item "200"; an empty record gives item "0" with a count of 0.
        const [itemId, itemNum] = Object.entries(items).at(-1) ?? ['0', 0];
        return { userName, itemId, itemNum, itemCfg: itemOf(itemId) };
      });
      user.tell('cp_inviteReward', rewards);
    },

    [cmdID.collectGame]: (_user: UserEntity, answer: unknown) => answer ?? {},
    [cmdID.getAddToHomeReward]: (user: UserEntity, answer: unknown) => {
      user.publish('cp_fightRightMenu');
      return answer ?? {};
    },
  },
} satisfies Feature<'userEntity'>;

export class Sharing {
  m_puxShareData: Invitations = [0, []];

  /** Replaces the platform record when it is from an earlier day. */
  checkPuxData(exData: ExData): ExData {
    // Writes into the object it was given: a missing record is added to exData, and in an existing
    // one only the share part is renewed, so focus and verify stay as they are.
    const record = (exData[extra.puxData] ??= baseDataPux()) as PlatformRecord;
    if (!record.share || !equalsDay(record.share[1])) record.share = freshShare();
    return exData;
  }

  getShareRewardList(this: UserEntity) {
    // The share part cannot be missing here, because checkPuxData has just filled it in.
    const [shares, , , taken] = shareOf(this.checkPuxData(this.getExData()))!;
    // The reward at index 0 needs one share, the next one two, and so on. After 2 shares, indexes
    // 0 and 1 are claimable if not taken and index 2 is closed. CLOSED stands both for not yet
    // earned and for already taken; isGet tells them apart.
    return groups(parameters()?.[2], ';').map(([itemId, itemNum], index) => ({
      itemId,
      itemCfg: itemOf(itemId),
      itemNum,
      numbers: index,
      isGet: taken[index],
      state: shares > index && taken[index] === 0 ? CLAIMABLE : CLOSED,
      index,
    }));
  }

  getInviteRewardList(this: UserEntity) {
    const [friends, taken] = this.m_puxShareData;
    // A group has three parts: "3:99:5" asks for 3 friends and gives 5 of item 99. The parts are
    // texts, so the number of friends is converted before it is compared.
    return groups(parameters()?.[3], ';').map(([friendNum, itemId, itemNum], index) => ({
      itemId,
      friendNum,
      itemCfg: itemOf(itemId),
      itemNum,
      isGet: taken[index] ? 1 : 0,
      state: friends >= Number(friendNum) && !taken[index] ? CLAIMABLE : CLOSED,
      index,
    }));
  }

  /** Whether a share would bring something now. */
  CheckShareBtn(this: UserEntity): boolean {
    // Only reads: an outdated record is not renewed here, and the test of the day below makes up
    // for that.
    const [shares, day, last] = shareOf(this.getExData()) ?? freshShare();
    const rewards = groups(parameters()?.[2], ';').length;
    // The wait is set in seconds. With 3600 and a last share at 10:00, this turns true just after
    // 11:00; without a setting there is no wait.
    const isRested = newDate(last).getTime() + (parameters()?.[4] ?? 0) * SECOND < newDate().getTime();
    // A full count from an earlier day does not block a new share, but 3 shares today with 3
    // rewards do.
    return isRested && (!equalsDay(day) || shares < rewards);
  }

  isCollected(this: UserEntity): boolean {
    // Only the number 1 counts; true or "1" would not.
    return this.getExData()[extra.CollectGame] === 1;
  }

  /** Whether today's start from the home screen is rewarded already. */
  isGetAddToHomeReward(this: UserEntity): boolean {
    const record = this.getExData()[extra.addToHomeData] as { lastTime?: Time } | undefined;
    // Without a stored time there has been no rewarded start yet, so the answer is false and no
    // dates are compared.
    return record?.lastTime ? equalsDay(record.lastTime) : false;
  }
}
