import { GOSSIP, REPLIES } from '../../../content/gossip';
import { type ChatChannelType, chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { HOUR, MINUTE, SECOND } from '../../../src/rules/time/serverDays';
import { isNeighbour, neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { Action } from '../../services/Action';
import type { GameService } from '../../services/GameService';
import { startOfDay, weekday } from '../../services/serverDay';
import type { Call } from '../Feature';
import { findGuild, guildOf } from '../guild/guilds';
import { guildTalk } from '../guild/guildTalk';
import { lasting } from '../shared';
import { ownPlace, placeOf, speak, talkOf, writeDown } from './Talk';

const { serverId: home } = dsConsts.UserEntity;

/** Minutes between two remarks. */
const PAUSE = [1, 2] as const;
/** Whoever comes finds the talk of this long. */
const HISTORY = 45 * MINUTE;
/** Nothing is said again before so much else was. `GOSSIP` must have more than this for any hour. */
const FRESH = 80;
const ANSWERS = 0.6;
const SECONDS_TO_TYPE = [4, 12] as const;

/** When the next remark is due in each place, what was said last, and whether a timer runs for them. */
const rhythm = lasting(() => ({ next: new Map<string, number>(), lately: [] as string[], isRunning: false }));

function fitting(time: number): string[] {
  const hour = (time - startOfDay(time)) / HOUR;
  const isMeant = ({ from = 0, until = 24, days }: (typeof GOSSIP)[number]): boolean =>
    hour >= from && hour < until && (!days || days.includes(weekday(time)));
  return GOSSIP.filter(isMeant).map(({ text }) => text);
}

/**
 * The neighbours of the caller's server make all remarks that are due in the open channels, also those of the time
 * without listeners.
 */
export function chatter(call: Call): void {
  chatterIn(call, channel.servers, placeOf(channel.servers));
  chatterIn(call, channel.selfServer, ownPlace(call.player));
}

function chatterIn(call: Call, channelType: ChatChannelType, place: string): void {
  const { game, now, random, player, players } = call;
  const { next: beats, lately } = rhythm(game);
  const due = beats.get(place) ?? 0;
  // A clock that was ahead must not silence them.
  let next = due > now + PAUSE[1] * MINUTE ? now : Math.max(due, now - HISTORY);
  const around = neighbours(players, player.user[home], now).filter(isNeighbour);
  for (; next <= now; next += random.whole(...PAUSE) * MINUTE) {
    const content = random.pick(fitting(next).filter((text) => !lately.includes(text)))!;
    if (lately.push(content) > FRESH) lately.shift();
    const speaker = random.pick(around)!;
    const said = { channelType, content };
    if (now - next < MINUTE) speak(call.callOf(speaker), said);
    else talkOf(game).keep(place, writeDown({ player: speaker, now: next }, said));
  }
  beats.set(place, next);
}

/** They go on while anybody listens, on each server. */
export function keepTalking(game: GameService): void {
  const beat = rhythm(game);
  if (beat.isRunning) return;
  beat.isRunning = true;
  game.schedule.after(MINUTE, () => {
    beat.isRunning = false;
    const online = [...game.online.keys()].flatMap((id) => game.world.players.get(id) ?? []);
    if (online.length === 0) return;
    keepTalking(game);
    const listeners = new Map(online.map((player) => [player.user[home], player]));
    for (const listener of listeners.values()) game.actAside(listener, chatter);
  });
}

/** Those who could answer a player in a channel. */
function company({ game, players, now }: Action, player: Player, channelType: unknown): Player[] {
  if (channelType !== channel.guild) return neighbours(players, player.user[home], now).filter(isNeighbour);
  const members = findGuild(game, player.id)?.members ?? {};
  return Object.keys(members)
    .flatMap((id) => players.get(Number(id)) ?? [])
    .filter(isNeighbour);
}

function lastWords(game: GameService, player: Player, channelType: unknown): unknown {
  if (channelType === channel.guild) return guildTalk.find(game, guildOf(game, player.id).id)?.at(-1);
  const place = channelType === channel.selfServer ? ownPlace(player) : placeOf(channel.servers);
  return talkOf(game).at(place).at(-1);
}

/** A neighbour answers the caller now and then, unless somebody else is faster. */
export function answerSoon(call: Call, channelType: unknown, words: string): void {
  const { game, player, random, after } = call;
  const [, ...texts] = REPLIES.find(([sought]) => sought.test(words)) ?? [];
  const content = random.next() < ANSWERS ? random.pick(texts) : undefined;
  if (!content) return;
  const said = lastWords(game, player, channelType);
  after(random.whole(...SECONDS_TO_TYPE) * SECOND, (action) => {
    const speaker = random.pick(company(action, player, channelType));
    if (speaker && lastWords(game, player, channelType) === said)
      speak(action.callOf(speaker), { channelType, content });
  });
}
