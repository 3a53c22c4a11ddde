/*
 * Answers the requests by which players change their name, icon and settings or buy a card. What
 * was sent passes through `text`, `whole` or `flag` before it is written into the player's record.
 * The answers change the state in place and leave saving or undoing it to their caller.
 */
import { parameters } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { otherBuffIdKey as buff, userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { flag, text, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater } from '../../services/serverDay';
import type { Feature } from '../Feature';

const user = dsConsts.UserEntity;

const LONGEST_NAME = 12;
/** Some letters are never drawn: with them a name would be invisible, or look like another one. */
const NAME = /^(?:(?!\p{Default_Ignorable_Code_Point})[\p{L}\p{N}_-])+$/u;

function playerName(sent: unknown): string {
  // Composing comes before the checks: `NAME` has no room for combining marks, so an "e" with a
  // separate accent passes only once both are one letter.
  const name = text(sent).normalize('NFC').trim();
  if (name === '') refuse('inputRoleName');
  // `length` counts UTF-16 units, so a letter outside the basic plane takes two of the twelve.
  if (name.length > LONGEST_NAME) refuse('roleNameOutLenght');
  if (!NAME.test(name)) refuse('sensitiveInRoleName');
  return name;
}

/** The cards by id: their buff, and how many days it lasts. */
const CARDS = [
  [buff.month, 30],
  [buff.week, 7],
] as const;

/** What players change about themselves. */
export const profile: Feature = {
  answers: {
    a_user_changeName({ player, players }, { name }) {
      // The card is taken before the name is checked; after a refusal, `Player.restore` is what
      // brings it back.
      player.pay([[item.changeNameCard, 1]]);
      if (!players.rename(player, playerName(name))) refuse('roleNameUsed');
      return player.user[user.nickName];
    },

    a_user_setIcon({ player }, { id }) {
      const hero = whole(id);
      if (!(hero in player.user[user.heroData])) refuse('noHero');
      player.user[user.iconId] = hero;
    },

    a_user_updateSetting({ player }, settings) {
      for (const [name, value] of Object.entries(settings)) {
        // Settings that were not sent keep their value.
        if (value !== undefined) player.user[user.exData][extra[name as keyof typeof settings]] = flag(value);
      }
    },

    a_user_setAutoFight({ player }, { isAuto }) {
      player.user[user.exData][extra.autoFight] = flag(isAuto);
    },

    a_user_updateGuide({ player }, { guideId }) {
      player.user[user.exData][extra.guide] = whole(guideId);
    },

    /** Only in editions that translate names. */
    a_user_updateJpToName({ player }, { textdataId }) {
      if (textdataId !== undefined) player.user[user.exData][extra.textDataId] = whole(textdataId);
    },

    a_user_buyMonthlyOrWeekCard({ player, now }, { cardId }) {
      // The range matters because the number picks both the row in `CARDS` and the price.
      const card = whole(cardId, 0, CARDS.length - 1);
      const [id, days] = CARDS[card];
      player.pay([[item.dScore, parameters[id_c_game.mouthlycard]![card as 0 | 1]!]]);
      // A card that still runs is extended from its old end: with ten days left, a month card
      // gains its 30 days after those ten. Without a card, or after its end, the days count from
      // `now`.
      const end = Math.max(now, player.user[user.buff][id]?.[1] ?? 0);
      player.user[user.buff][id] = [0, daysLater(end, days)];
    },
  },
};
