import { parameters } from '../../../content/data';
import { WAR_SPOILS } from '../../../content/tables/chests';
import { guildPostKey } from '../../../src/defs/enums/guild';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { readWarRewards } from '../../../src/rules/guild';
import { readGroups } from '../../../src/rules/text/parameters';
import { HOUR } from '../../../src/rules/time/serverDays';
import { isNeighbour, isNeighbourId } from '../../players/neighbours';
import type { Pairs } from '../../../src/defs/tables/cells';
import type { ById } from '../../players/records';
import { sumByGuild } from '../../rooms/Ranks';
import type { Action } from '../../services/Action';
import type { GameService } from '../../services/GameService';
import { announce } from '../chat/announcing';
import { lasting } from '../shared';
import {
  chairmanOf,
  guilds,
  guildsOn,
  holdersOf,
  isLedByNeighbour,
  memberIds,
  nameOf,
  playersOf,
  nextNumber,
} from './guilds';
import { mailTo, type Reward } from './mailTo';
import { tellGuild } from './news';
import { openGuild } from './upkeep';
import { byScore, forgetFuture, isDecided, openWars, type Warrior, type Wars, wars } from './wars';
import { comingWar, lastEndedWar, warOfWeek } from './warTimes';

const REWARDS = readWarRewards(parameters[id_c_game.guildBattleCfg]!);
/** What a score brings during the war: the points it takes, the item and its count. */
export const BOXES = readGroups(parameters[id_c_game.guildBattleCfg]![3]);
/** The winner finds all spoils in his warehouse, each later guild so many fewer. */
const SPOILS_FEWER_A_RANK = 2;

/** A war in which nobody has scored is fought by the neighbours alone, for no rewards. */
function amongNeighbours(action: Action, serverId: number): ById<Warrior> {
  const warriors: ById<Warrior> = {};
  for (const guild of guildsOn(action.game, serverId)) {
    for (const player of playersOf(action, guild).filter(isNeighbour)) {
      const score = player.user[dsConsts.UserEntity.lvl] * action.random.whole(3, 6);
      const names = { nickName: nameOf(player), guildName: guild.name };
      warriors[player.id] = {
        userId: player.id,
        guildId: guild.id,
        ...names,
        score,
        hurt: 0,
        boxes: [],
        eggs: 0,
      };
    }
  }
  return warriors;
}

function resultOf(action: Action, opens: number, warriors: ById<Warrior>): Wars['last'] {
  const players = byScore(warriors);
  const ranked = sumByGuild(players).flatMap((row) => {
    const guild = guilds.find(action.game, row.guildId);
    return guild ? [{ ...row, chairmanName: nameOf(chairmanOf(action, guild)) }] : [];
  });
  return { opens, winnerId: ranked[0]?.guildId ?? 0, guilds: ranked, players };
}

/** Takes out the boxes that a warrior has reached and not opened. */
function unopened({ score, boxes }: Warrior): Pairs {
  return BOXES.flatMap(([need, item, count], index) => {
    if (score < need || boxes[index]) return [];
    boxes[index] = 1;
    return [[item, count] as const];
  });
}

function reward(
  action: Action,
  { players, guilds: ranked }: Wars['last'],
  warriors: Readonly<ById<Warrior>>,
): void {
  const ofWarriors = players.map(({ userId }, place) => ({
    to: [userId],
    type: mailTypeKey.guildWarRank3,
    goods: [...(REWARDS.warriors[place] ?? []), ...unopened(warriors[userId])],
    args: [place + 1],
  }));
  mailTo(action, [
    ...ranked.flatMap(({ guildId }, place) => rewardGuild(action, guildId, place, players)),
    ...ofWarriors,
  ]);
}

function rewardGuild(action: Action, id: number, place: number, players: Wars['last']['players']): Reward[] {
  const guild = guilds.find(action.game, id)!;
  const members = memberIds(guild);
  const spoils = WAR_SPOILS.slice(0, Math.max(0, WAR_SPOILS.length - place * SPOILS_FEWER_A_RANK));
  const rewards: Reward[] = [
    { to: members, type: mailTypeKey.guildWarRank1, goods: REWARDS.guilds[place], args: [place + 1] },
  ];
  if (place === 0) {
    const to = holdersOf(guild, guildPostKey.chairman);
    rewards.push({ to, type: mailTypeKey.presidentAward, goods: REWARDS.chairman });
  }
  // A neighbour hands out at once what a player would share by hand, and players who have scored come first.
  if (isLedByNeighbour(action, guild)) {
    const scorers = members.filter(
      (one) => !isNeighbourId(one) && players.some(({ userId }) => userId === one),
    );
    const takers = scorers.length > 0 ? scorers : members;
    for (const one of spoils)
      rewards.push({ to: [action.random.pick(takers)!], type: mailTypeKey.dealWareHouse, goods: [one] });
  } else {
    action.aside(`guild ${id}`, (own) => {
      const opened = openGuild(own, id);
      for (const one of spoils) opened.warehouse[nextNumber(opened)] = one;
    });
  }
  return rewards;
}

const PLACES = ['第一名', '第二名', '第三名'];

/** Whoever hears of a war later than this has read its result on its page. */
const NEWS_FOR = HOUR;

function tellResult(action: Action, serverId: number, { guilds: ranked }: Wars['last']): void {
  if (ranked.length === 0) return;
  const best = ranked
    .slice(0, PLACES.length)
    .map(({ guildName, score }, i) => `${PLACES[i]}${guildName}（${score}分）`);
  announce(action, 'war', [ranked[0].guildName, best.join('，')], serverId);
}

/** The servers for whose next war's end a timer runs. */
const awaited = lasting(() => new Set<number>());

function awaitNextEnd(game: GameService, serverId: number, now: number): void {
  if (awaited(game).has(serverId)) return;
  awaited(game).add(serverId);
  game.schedule.after(comingWar(now).ends - now, () => {
    awaited(game).delete(serverId);
    game.act((action) => closeWars(action, serverId));
  });
}

/**
 * Decides the wars that have ended, also those that did while the services were down. The next is then decided
 * at its end, whoever is there.
 */
export function closeWars(action: Action, serverId: number): void {
  const { now, game, openedAt } = action;
  awaitNextEnd(game, serverId, now);
  const { opens, ends } = lastEndedWar(now);
  const known = wars.find(game, serverId);
  if (known && Math.max(known.last.opens, known.current.opens) > now)
    forgetFuture(openWars(action, serverId), now);
  if (ends < openedAt || (known && isDecided(known, opens))) return;
  const record = openWars(action, serverId);
  const { current } = record;
  const hasEnded = current.opens > record.last.opens && warOfWeek(current.opens).ends <= now;
  if (hasEnded && byScore(current.warriors).length > 0) {
    record.last = resultOf(action, current.opens, current.warriors);
    reward(action, record.last, current.warriors);
  }
  if (!isDecided(record, opens)) record.last = resultOf(action, opens, amongNeighbours(action, serverId));
  if (now - ends < NEWS_FOR) tellResult(action, serverId, record.last);
  for (const { id } of guildsOn(game, serverId))
    action.aside(`guild ${id}`, (own) => tellGuild(own, openGuild(own, id)));
}
