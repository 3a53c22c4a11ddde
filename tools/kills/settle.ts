/*
 * Fills an empty playground with players who can do every deed many times over, and gives what is
 * needed to connect as them. All get an account, diamonds and letters; then the first founds a
 * guild, which is stocked before the others of its members join. The rest stay without a guild, so
 * that they can found one.
 */
import { range } from '../../content/tables/table';
import { openGuild, sendEnvelope } from '../../server/features/guild/upkeep';
import { ENVELOPES } from '../../content/tables/chests';
import { sendMail } from '../../server/features/mail/mails';
import { live } from '../../server/players/careers';
import { MASTER } from '../../server/players/guests';
import type { Keys } from '../../server/services/Accounts';
import { SERVERS } from '../../server/services/servers';
import { Guest, type Playground } from '../../server/testing/Playground';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { mailTypeKey } from '../../src/defs/enums/mail';
import { findGuild } from '../../server/features/guild/guilds';

/**
 * With 24 members in the one guild, 6 are left to found their own.
 */
const PLAYERS = 30;
/** Of one guild. The others found their own. */
const MEMBERS = 24;
const GUILD_LEVEL = 10;
/** Letters for each, and the guild's envelopes and presents. */
const SUPPLY = 40;
/**
 * Diamonds for each, far more than the letters bring: 40 letters with 7 make 280.
 */
const RICHES = 1_000_000;

export interface Villager {
  readonly id: number;
  readonly accountId: number;
  readonly keys: Keys;
  /** Another member of his guild. */
  readonly friendId?: number;
}

/** Players who have much to give, to take and to pay. */
export async function settle({ game, now }: Playground): Promise<Villager[]> {
  const { accounts, players } = game.world;
  const settlers = range(1, PLAYERS).map((number) => {
    // The number serves as the name within the channel, so each settler gets an account of his
    // own.
    const account = accounts.ofChannel(0, String(number));
    const player = players.create(account.id, SERVERS, now);
    live(player, MASTER);
    player.give([[item.diamond, RICHES]]);
    for (let i = 0; i < SUPPLY; i++)
      sendMail(player, { type: mailTypeKey.admin, items: { [item.diamond]: 7 } }, now);
    player.settle();
    return { account, guest: new Guest(game, player) };
  });

  const members = settlers.slice(0, MEMBERS).map(({ guest }) => guest);
  // Must come first: the guild's id is needed for the stock and for the others who join.
  members[0].ask('a_guild_establishGuild', { name: '村庄' });
  const { id: guildId } = findGuild(game, members[0].id)!;
  game.act((action) => {
    const guild = openGuild(action, guildId);
    guild.level = GUILD_LEVEL;
    for (const place of range(1, SUPPLY)) {
      sendEnvelope(action, guild, members[0].player, ENVELOPES[0]);
      // Places are counted from 1, as the tries of a deal are, so the first deal asks for the
      // first place.
      guild.warehouse[place] = [item.candy, 1];
    }
  });
  for (const member of members.slice(1)) member.ask('a_guild_joinGuild', { guildId });

  // Friends form a ring: place 0 has place 1 as friend, and place 23 has (23 + 1) % 24 = 0. From
  // place 24 on there is no member, and friendId stays undefined, by which others tell that he has
  // no guild.
  return Promise.all(
    settlers.map(async ({ account, guest: { id } }, place) => ({
      id,
      accountId: account.id,
      keys: await accounts.giveKeys(account),
      friendId: members[place] && members[(place + 1) % MEMBERS].id,
    })),
  );
}
