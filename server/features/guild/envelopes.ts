/*
 * Turns a purchase that contains a gift box into an envelope of the buyer's guild, and lets guild
 * members list and open those envelopes. The envelopes live in the guild record, each with the ids
 * of those who have opened it. Opening costs guild points by the envelope's item, and the changed
 * record is pushed back to the caller.
 */
import { parameters } from '../../../content/data';
import { cmdID } from '../../../src/defs/models/guildEntity';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { readGroups } from '../../../src/rules/text/parameters';
import { key } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { findGuild } from './guilds';
import { endOf, envelopeRecord, ownGuild, sendEnvelope } from './upkeep';
import { contentsOf, payContribution } from './welfare';

/** In guild points, by the envelope. */
export const PRICES = new Map(
  readGroups(parameters[id_c_game.guildGiftBoxCfg]![0]) as [item: number, price: number][],
);

/** Red envelopes: a member's purchase brings one, and every member may open it once. */
export const envelopes: Feature = {
  paid(call, { guildGiftBox }) {
    // A buyer without a guild brings no envelope, and his purchase goes on without a refusal.
    if (guildGiftBox && findGuild(call.game, call.player.id))
      sendEnvelope(call, ownGuild(call), call.player, guildGiftBox);
  },

  answers: {
    /** Clients ask by themselves, and the player may have been sent away meanwhile. */
    a_guild_getGitfBoxList({ game, player }) {
      const guild = findGuild(game, player.id);
      return guild?.envelopes.map((envelope) => envelopeRecord(guild, envelope)) ?? [];
    },

    a_guild_getGitfBox(call, args) {
      const { player, now, push } = call;
      const guild = ownGuild(call);
      const id = key(args.id);
      // An unknown id and an expired envelope get the same refusal; at the very moment of its end
      // an envelope is already closed.
      const envelope =
        guild.envelopes.find((one) => one.id === id && endOf(one) > now) ?? refuse('noReceivedReward');
      if (envelope.takers.includes(player.id)) refuse('haveReceived');
      // Paying comes first: if it throws, the player is not yet a taker and has received nothing.
      payContribution(call, PRICES.get(envelope.item)!);
      envelope.takers.push(player.id);
      player.give(contentsOf(envelope.item));
      push(cmdID.giftBoxUpdate, envelopeRecord(guild, envelope));
    },
  },
};
