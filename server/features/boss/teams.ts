/*
 * Gathers players and neighbours into teams of up to three and sends them into cooperative boss
 * fights. The battle routes look up the caller's team in a registry, check whether he may act and
 * hand over to Team, which keeps its members in order and tells them of changes. A timer offers
 * free seats to neighbours until the team first sets out. setOut makes the room that roomFor later
 * hands to the members. A team leaves the registry when its last real player goes.
 */
import { rowOf } from '../../../content/data';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { cmdID } from '../../../src/defs/models/battleEntity';
import type { TeamMember } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MINUTE, SECOND } from '../../../src/rules/time/serverDays';
import { isNeighbour } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { shownHeroes } from '../../players/shownHeroes';
import { neighboursNear } from '../../rooms/Company';
import type { Sent } from '../../rooms/Room';
import { isRefused } from '../../rooms/rooms';
import { Timers } from '../../rooms/Timers';
import type { GameService } from '../../services/GameService';
import { fields } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { guildOf } from '../guild/guilds';
import { lasting } from '../shared';
import { CooperativeBoss, reachableBoss } from './kinds/CooperativeBoss';

const user = dsConsts.UserEntity;

const SEATS = 3;
/** So long free seats wait for friends: only a free one offers to invite somebody. */
const FOR_FRIENDS = MINUTE;
/** Then neighbours come, one after another. They give up their seats to players. */
const NEIGHBOUR_EVERY = 4000;

/** Up to three who fight the cooperative bosses together. It lasts while a player is in it. */
class Team {
  readonly id: number;
  /** The leader comes first. */
  members: Player[];
  /**
   * Kept after the fight has ended, so from the first setOut on fillSeat adds nobody.
   */
  room: CooperativeBoss | undefined;
  private readonly game: GameService;
  /** The one it was founded for. A guest who has taken over the lead can name no other. */
  private readonly bossId: number;
  private readonly timers: Timers;
  /** Neighbours whom the leader has sent away. */
  private readonly unwanted = new Set<Player>();
  /** When the team was founded, or when somebody last left it. */
  private openSince: number;

  constructor(game: GameService, id: number, leader: Player, bossId: number) {
    this.game = game;
    this.id = id;
    this.members = [leader];
    this.bossId = bossId;
    this.openSince = game.world.now();
    this.timers = new Timers(game.schedule);
    // The level is that of the boss the team was founded for, even if the leader later sets out
    // for another.
    this.timers.every(NEIGHBOUR_EVERY, () => this.fillSeat(rowOf('t_monster', bossId)!.level!));
  }

  private get ids(): number[] {
    return this.members.map(({ id }) => id);
  }

  /** Nobody waits for friends who are not there. */
  private get hasFriendsOutside(): boolean {
    // Everybody online outside this team counts as a friend, members of other teams included.
    return [...this.game.online.keys()].some((id) => !this.ids.includes(id));
  }

  private describe(player: Player): TeamMember {
    return {
      id: player.id,
      isLeader: player === this.members[0],
      name: player.user[user.nickName],
      combat: player.user[user.combat],
      iconId: player.user[user.iconId],
      guildName: guildOf(this.game, player.id).name,
      data: { v: shownHeroes(player) },
    };
  }

  tell(): void {
    const memberList = this.members.map((player) => this.describe(player));
    this.game.send(this.ids, cmdID.syncTeam, { teamId: this.id, memberList });
  }

  /**
   * Adds at most one neighbour a tick. While others are online the first comes about a minute
   * after openSince and the next 4 seconds later, because add does not renew openSince. With
   * nobody else online the first comes after 4 seconds.
   */
  private fillSeat(level: number): void {
    if (this.members.length >= SEATS || this.room) return;
    if (this.hasFriendsOutside && this.game.world.now() - this.openSince < FOR_FRIENDS) return;
    const next = neighboursNear(this.game, this.members[0], level).find(
      (one) => !this.members.includes(one) && !this.unwanted.has(one),
    );
    if (next) this.add(next);
  }

  /**
   * A full team gives up the neighbour who came last: from leader, A and B, B goes and the
   * newcomer sits behind A. If all three are players the join is refused. The room is checked
   * first, so no neighbour loses his seat to a join that fails.
   */
  add(player: Player): void {
    if (this.room?.isRunning) refuse('teamInCopy');
    if (this.room?.isLastWon) refuse('teamDismiss');
    if (this.members.length >= SEATS) {
      const neighbour = this.members.findLast(isNeighbour) ?? refuse('teamMemberFull');
      this.members = this.members.filter((one) => one !== neighbour);
    }
    this.members.push(player);
    this.tell();
  }

  /**
   * Serves kicking, leaving and the left hook alike. The first remaining player who is no
   * neighbour leads and moves to the front: when A leaves A, neighbour, B, the order becomes B,
   * neighbour. If only neighbours remain, the team ends.
   */
  remove(player: Player): void {
    // Only fillSeat looks at this set, so a player who was removed can still come back through
    // joinTeam.
    this.unwanted.add(player);
    this.openSince = this.game.world.now();
    const [before] = this.members;
    const others = this.members.filter((one) => one !== player);
    const leader = others.find((one) => !isNeighbour(one));
    this.members = leader ? [leader, ...others.filter((one) => one !== leader)] : [];
    if (leader) {
      // The others are being led back, for which they must have no team.
      if (this.room?.isLastWon) return;
      this.tell();
      if (leader !== before) this.room?.showResult(leader);
      return;
    }
    // Without this the timer would go on calling fillSeat for a team that has ended.
    this.timers.clear();
    // Otherwise joinTeam could still find the empty team by its id.
    registry(this.game).teams.delete(this);
  }

  /**
   * A missing or zero id means the boss the team was founded for. A room whose fight is over is
   * replaced by a new one.
   */
  setOut(bossId: unknown): void {
    if (this.room?.isRunning) refuse('teamInCopy');
    const row = reachableBoss(this.members[0], bossId || this.bossId, this.game.world.now());
    // The room gets a copy, because add pushes into the team's own array.
    this.room = new CooperativeBoss(this.game, row, [...this.members]);
    this.game.send(this.ids, cmdID.noticeEnterMap, {
      id: row.id,
      type: BossBattleType.cooperate,
      mapId: row.mapId,
    });
  }
}

/** Teams are common to all servers. Ids start from the time, because invitations outlast a restart. */
const registry = lasting((game) => ({
  teams: new Set<Team>(),
  lastId: Math.floor(game.world.now() / SECOND),
}));

/**
 * checkFree keeps a player from founding or joining a second team, so his first match is the only
 * one.
 */
export const teamOf = (game: GameService, player: Player): Team | undefined =>
  [...registry(game).teams].find(({ members }) => members.includes(player));

function ledBy(game: GameService, player: Player): Team {
  const team = teamOf(game, player) ?? refuse('teamDismiss');
  return team.members[0] === player ? team : refuse('noTeamCapitain');
}

function checkFree(game: GameService, player: Player): void {
  if (!isOpen(player, 'cooperate')) refuse('notOpen');
  if (teamOf(game, player)) refuse('haveTeam');
}

/**
 * Reading the sent fields and running the route both happen inside isRefused, so it meets whatever
 * they refuse.
 */
const withTips =
  (run: (game: GameService, player: Player, sent: Sent) => void) =>
  (game: GameService, player: Player, sent: unknown): void =>
    void isRefused(game, player, () => run(game, player, fields(sent)));

/**
 * Does nothing for a player without a team, as the left hook may well bring one.
 */
const leave = (game: GameService, player: Player): void => teamOf(game, player)?.remove(player);

/**
 * roomFor leaves other map types undefined. A player whose team has not set out yet is refused
 * just like one without a team.
 */
export const teams: Feature = {
  roomFor: (game, player, { mapType }) =>
    mapType === BossBattleType.cooperate ? (teamOf(game, player)?.room ?? refuse('teamDismiss')) : undefined,

  battle: {
    createTeam: withTips((game, player, { bossId }) => {
      checkFree(game, player);
      // Looked up before the team is made, since the constructor already starts the timer.
      const { id } = reachableBoss(player, bossId, game.world.now());
      const team = new Team(game, ++registry(game).lastId, player, id);
      registry(game).teams.add(team);
      team.tell();
    }),

    joinTeam: withTips((game, player, { teamId }) => {
      checkFree(game, player);
      ([...registry(game).teams].find(({ id }) => id === teamId) ?? refuse('teamDismiss')).add(player);
    }),

    kickTeamMember: withTips((game, player, { userId }) => {
      const team = ledBy(game, player);
      // The leader cannot send himself away here, and an id that matches no member is ignored.
      const member = team.members.find((one) => one.id === userId && one !== player);
      if (!member) return;
      if (team.room?.isRunning) refuse('teamInCopy');
      team.remove(member);
      // The one sent away needs his own message, because tell inside remove reaches only those who
      // stay.
      game.send([member.id], cmdID.beKickTeam, {});
    }),

    createCooperateMap: withTips((game, player, { id }) => ledBy(game, player).setOut(id)),

    leaveTeam: leave,
  },

  left: ({ game, player }) => leave(game, player),
};
