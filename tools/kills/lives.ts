/*
 * Reads from a player and his game what he has done and what he holds, for the counts of deeds and
 * for the sums. Each function takes the same pair of playground and player and works it out anew
 * at each call, so the answers follow the state of that game.
 */
import { rowOf } from '../../content/data';
import { type Envelope, findGuild, type Guild, guilds } from '../../server/features/guild/guilds';
import { memberDay } from '../../server/features/guild/standing';
import type { Player } from '../../server/players/Player';
import { Guest, type Playground } from '../../server/testing/Playground';
import { guildPostKey } from '../../src/defs/enums/guild';
import { mailTypeKey } from '../../src/defs/enums/mail';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../src/defs/tables/namedRows';

const mail = dsConsts.MailEntity;

/** A player as he is saved. */
export interface Life {
  /**
   * Must be the playground the player belongs to: guilds, letters and the current day are looked
   * up through it.
   */
  readonly ground: Playground;
  readonly player: Player;
}

interface Letter {
  isEmpty: boolean;
  isPresent: boolean;
  items: Readonly<Record<number, number>>;
}

/**
 * Covers only the day that the playground's clock gives, and pairs each donation's row with how
 * often it was made.
 */
export const donationsOf = ({ ground, player }: Life): [row: NamedRow<'c_guildAct'>, times: number][] =>
  Object.entries(memberDay(player, ground.now).donations).map(([id, [times]]) => [
    rowOf('c_guildAct', Number(id))!,
    times,
  ]);

/** Those that he has opened. */
export const envelopesOf = ({ ground, player }: Life): Envelope[] =>
  guilds
    .all(ground.game)
    .flatMap(({ envelopes }) => envelopes.filter(({ takers }) => takers.includes(player.id)));

/**
 * Asks for the list as the player himself would, and keeps three facts of each letter.
 */
export const lettersOf = ({ ground, player }: Life): Letter[] =>
  (new Guest(ground.game, player).ask('a_mail_getList') as Record<number, unknown>[]).map((letter) => ({
    isEmpty: letter[mail.isPicked] === 1,
    isPresent: letter[mail.type] === mailTypeKey.dealWareHouse,
    items: letter[mail.items] as Letter['items'],
  }));

/** The guild that he leads. */
export function ledBy({ ground, player }: Life): Readonly<Guild> | undefined {
  const guild = findGuild(ground.game, player.id);
  // A plain member gets undefined, like somebody without a guild.
  return guild?.members[player.id].post === guildPostKey.chairman ? guild : undefined;
}
