/*
 * Keeps count of shares, invitations and home screen starts, and hands out the rewards for them.
 * The day's shares live in the player's `exData` and start over when the day changes, while
 * invited friends and the rewards taken for them lie in a keepsake that no code here empties. One
 * share raises both counts. The reward lists are texts in `parameters`, cut into numbers on each
 * request, and a reward is marked by `take` before it is given.
 */
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cmdID } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { HOME_SCREEN_LEVEL } from '../../../src/rules/player';
import { type ListText, readNumbers, splitText } from '../../../src/rules/text/parameters';
import { parameters } from '../../../content/data';
import { SECOND } from '../../../src/rules/time/serverDays';
import { type Feature, keepsake } from '../Feature';
import { type Letter, postMail } from '../mail/mails';
import { bringBack, endWaits } from '../../players/bringBack';
import { asGoods } from '../../players/goods';
import type { Player } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater, isSameDay, isWaiting } from '../../services/serverDay';

const { exData, lvl } = dsConsts.UserEntity;
const { invite, rewardHisList } = dsConsts.InviteData;
const { userData } = dsConsts.ExUserData;

/**
 * `day` and `last` are both moments in time. `day` decides when the count and `taken` start over,
 * `last` how soon the next share may follow.
 */
type Share = [shares: number, day: number, last: number, taken: (0 | 1)[]];

interface Friend {
  nickName: string;
  /** What the friend has brought. */
  items: Record<number, number>;
}

/**
 * `taken` goes by the place in the reward list and grows only as far as the highest place taken,
 * so it may be shorter than that list.
 */
interface Invitations {
  friends: Friend[];
  taken: (0 | 1)[];
}

/**
 * One object serves as the player's gift and as the `items` of each friend, so it must not be
 * changed in place.
 */
const GIFT = { 18: 10 };

const SHORTCUT_LETTER: Letter = {
  type: mailTypeKey.admin,
  fromName: '余烬城',
  title: '收藏奖励',
  content: '谢谢你把余烬城放在手边。常回来看看。',
  items: { 200: 100, 1807: 1 },
};

const invitationsOf = keepsake<Invitations>('invitations', () => ({ friends: [], taken: [] }));

/**
 * With `;` as separator, "1:18:10;3:18:20" becomes [[1, 18, 10], [3, 18, 20]]. What the numbers of
 * a group mean depends on the list.
 */
const rewards = (text: ListText, separator: string): number[][] =>
  splitText(text, separator).map((group) => readNumbers(group, ':'));

/**
 * Returns the stored array itself, so what callers change in it stays in the player's record.
 */
function shareOf({ user }: Player, now: number): Share {
  const record = (user[exData][extra.puxData] ??= { focus: [0, 0], verify: [0, 0] }) as { share?: Share };
  if (!record.share || !isSameDay(record.share[1], now)) {
    // `last` outlives the change of day, so a share just before midnight still holds back one just
    // after it. Without an earlier record it is set a day back.
    record.share = [0, now, record.share?.[2] ?? daysLater(now, -1), [0, 0, 0]];
  }
  return record.share;
}

const counts = ({ friends, taken }: Invitations): [friends: number, taken: (0 | 1)[]] => [
  friends.length,
  taken,
];

/** Takes a reward of a list once, when it is earned. */
function take(taken: (0 | 1)[], place: number, isEarned: boolean): void {
  if (!isEarned) refuse('giftNonstandard');
  if (taken[place]) refuse('hasReceivedReward');
  // Places that were skipped get a 0: taking place 2 of an empty list gives [0, 0, 1] and leaves
  // no holes in what is sent.
  for (let i = taken.length; i < place; i++) taken[i] = 0;
  taken[place] = 1;
}

/** Sharing, inviting and starting from the home screen. */
export const sharing: Feature = {
  // With the mark already set, `a_user_setCollectGame` posts no letter to such a player.
  career({ user }, { isRich }) {
    if (isRich) user[exData][extra.CollectGame] = 1;
  },

  clockBack({ player: { user }, now }) {
    const record = user[exData][extra.puxData] as { share?: Share } | undefined;
    // The numbers 1 and 2 are the places of `day` and `last` in `Share` and must follow when its
    // order changes.
    bringBack(record?.share, now, 1);
    endWaits(record?.share, now, 2);
    bringBack(user[exData][extra.addToHomeData] as object, now, 'lastTime');
  },

  answers: {
    /** On a server of one's own nobody follows an invitation, so somebody is made up. */
    a_user_puxShare({ player, players, now, push }) {
      const share = shareOf(player, now);
      // The setting is in seconds. When it is missing the wait is 0.
      if (isWaiting(share[2], (parameters[id_c_game.sdkShareCfg]?.[4] ?? 0) * SECOND, now))
        refuse('tooFrequently');
      share[0]++;
      share[2] = now;
      const { friends } = invitationsOf(player);
      friends.push({ nickName: players.inventName(player.user[dsConsts.UserEntity.serverId]), items: GIFT });
      player.give(asGoods(GIFT));
      // The first message carries just the number of friends and the rewards taken, the second the
      // whole list of friends.
      push(cmdID.getInviteInfo, { [invite]: counts(invitationsOf(player)) });
      push(cmdID.inviteReward, { [rewardHisList]: friends });
      return { [exData]: player.user[exData] };
    },

    a_user_getPuxShareReward({ player, now }, { idx }) {
      const place = whole(idx);
      // Groups of this list hold an item and its count, with no threshold. A place beyond the list
      // is refused.
      const [id, count] =
        rewards(parameters[id_c_game.sdkShareCfg]?.[2], ';')[place] ?? refuse('paramsError');
      const [shares, , , taken] = shareOf(player, now);
      // The place itself is the threshold: place 0 needs one share today, place 2 needs three.
      take(taken, place, shares > place);
      player.give([[id, count]]);
      return { [userData]: { [exData]: player.user[exData] } };
    },

    a_user_getInviteInfo: ({ player }) => ({ [invite]: counts(invitationsOf(player)) }),

    a_user_getInviteReward({ player }, { idx }) {
      const place = whole(idx);
      // Here the first number of a group is how many friends it takes, unlike in the list for
      // shares.
      const [needed, id, count] =
        rewards(parameters[id_c_game.sdkShareCfg]?.[3], ';')[place] ?? refuse('paramsError');
      const invitations = invitationsOf(player);
      take(invitations.taken, place, invitations.friends.length >= needed);
      player.give([[id, count]]);
      return { [invite]: counts(invitations) };
    },

    a_user_getInviteRewardRecord: ({ player }) => ({ [rewardHisList]: invitationsOf(player).friends }),

    a_user_setCollectGame(call) {
      const extras = call.player.user[exData];
      // The letter goes out before the mark is set, and the mark keeps a second request from
      // bringing another one.
      if (!extras[extra.CollectGame]) postMail(call, SHORTCUT_LETTER);
      extras[extra.CollectGame] = 1;
    },

    a_user_getAddToHomeReward({ player, now }) {
      if (player.user[lvl] < HOME_SCREEN_LEVEL) refuse('noOpenNow');
      const extras = player.user[exData];
      // A player who never took this reward counts as having taken it at moment 0, which is not
      // today.
      const { lastTime = 0 } = (extras[extra.addToHomeData] ?? {}) as { lastTime?: number };
      if (isSameDay(lastTime, now)) refuse('hasReceivedReward');
      extras[extra.addToHomeData] = { lastTime: now };
      // This list is parted by commas, and all its groups are given at once. Mapping cuts each
      // group down to an item and its count.
      player.give(rewards(parameters[id_c_game.addToHomeCfg]?.[0], ',').map(([id, count]) => [id, count]));
    },
  },
};
