import { HOURS, spokenTime } from '../../../content/hours';
import { guildPostKey as post } from '../../../src/defs/enums/guild';
import { isNeighbour, neighbours } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import { idAbove } from '../../saves/idAbove';
import type { Action } from '../../services/Action';
import { shared } from '../shared';
import { combatOf, type Guild, guilds, guildsOn, newGuild, newMember } from './guilds';
import { followGuild } from './standing';

/** The guild ids of a server begin with its number. */
const IDS_A_SERVER = 10_000;

/** They take everybody: whoever looks for his first guild taps the first of the list. */
const OF_NEIGHBOURS = [
  {
    name: '余烬守望',
    level: 16,
    notice: `周日晚${spokenTime(HOURS.guildWar.opens)}遗迹集合，迟到的负责洗碗。`,
  },
  { name: '月光面包房', level: 7, notice: '每天记得捐献，面包管够。' },
  { name: '史莱姆之友', level: 3, notice: '新人都欢迎！有问题就在行会频道里喊。' },
];

/** By server. The id of a dissolved guild is never given again. */
const registers = shared('guildRegister', () => ({ founded: 0 }));

export function foundGuild(action: Action, serverId: number, name: string): Guild {
  const register = registers.change(action, serverId);
  const numbers = guilds
    .keys(action.game)
    .map((id) => Number(id) - serverId * IDS_A_SERVER)
    .filter((number) => number > 0 && number < IDS_A_SERVER);
  register.founded = idAbove(register.founded, numbers);
  const id = serverId * IDS_A_SERVER + register.founded;
  return guilds.change(action, id, () => newGuild({ id, name }, serverId));
}

/** Gives a server the guilds of its neighbours, unless it has had them. */
export function settleNeighbours(action: Action, serverId: number): void {
  if (registers.find(action.game, serverId) || guildsOn(action.game, serverId).length > 0) return;
  const strongestFirst = neighbours(action.players, serverId, action.now)
    .filter((player) => isNeighbour(player) && isOpen(player, 'guild'))
    .sort((a, b) => combatOf(b) - combatOf(a));
  for (const [place, { name, ...settings }] of OF_NEIGHBOURS.entries()) {
    const guild = Object.assign(foundGuild(action, serverId, name), settings);
    const members = strongestFirst.filter((_, i) => i % OF_NEIGHBOURS.length === place);
    for (const [i, player] of members.entries()) {
      const member = newMember([post.chairman, post.viceChairman][i] ?? post.rankFile);
      guild.members[player.id] = { ...member, title: Math.max(member.title, 3 - i) };
      followGuild(action.callOf(player).player, guild);
    }
  }
}
