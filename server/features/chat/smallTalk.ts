import { GOSSIP, REPLIES } from '../../../content/gossip';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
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

const field = dsConsts.ChatData;
const { serverId: home } = dsConsts.UserEntity;

/** Minutes between two remarks. */
const PAUSE = [2, 7] as const;
/** Whoever comes finds the talk of this long. */
const HISTORY = 90 * MINUTE;
/** Nothing is said again before so much else was. */
const FRESH = 15;
const ANSWERS = 0.6;
const SECONDS_TO_TYPE = [4, 12] as const;

/** When the next remark is due, and whether a timer runs for it. */
const rhythm = lasting(() => ({ next: 0, isRunning: false }));

function fitting(time: number): string[] {
  const hour = (time - startOfDay(time)) / HOUR;
  const isMeant = ({ from = 0, until = 24, day = weekday(time) }: (typeof GOSSIP)[number]): boolean =>
    hour >= from && hour < until && day === weekday(time);
  return GOSSIP.filter(isMeant).map(({ text }) => text);
}

/** The neighbours of the caller's server make all remarks that are due, also those of the time without listeners. */
export function chatter(call: Call): void {
  const { game, now, random, player, players } = call;
  const beat = rhythm(game);
  // A clock that was ahead must not silence them.
  if (beat.next > now + PAUSE[1] * MINUTE) beat.next = now;
  beat.next = Math.max(beat.next, now - HISTORY);
  const around = neighbours(players, player.user[home], now).filter(isNeighbour);
  const place = placeOf(channel.servers);
  for (; beat.next <= now; beat.next += random.whole(...PAUSE) * MINUTE) {
    const lately = new Set(
      talkOf(game)
        .at(place)
        .slice(-FRESH)
        .map((message) => message[field.content]),
    );
    const content = random.pick(fitting(beat.next).filter((text) => !lately.has(text)));
    const speaker = random.pick(around)!;
    const said = { channelType: channel.servers, content };
    if (now - beat.next < MINUTE) speak(call.callOf(speaker), said);
    else talkOf(game).keep(place, writeDown({ player: speaker, now: beat.next }, said));
  }
}

/** They go on while anybody listens. */
export function keepTalking(game: GameService): void {
  const beat = rhythm(game);
  if (beat.isRunning) return;
  beat.isRunning = true;
  game.schedule.after(MINUTE, () => {
    beat.isRunning = false;
    const [listener] = game.online.keys();
    const player = game.world.players.get(listener);
    if (!player) return;
    keepTalking(game);
    game.actAside(player, chatter);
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
