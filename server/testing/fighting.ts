import { RoleType } from '../../src/defs/enums/world';
import type { BossRecord, HurtRecord } from '../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { guilds, newGuild, newMember } from '../features/guild/guilds';
import type { Player } from '../players/Player';
import type { GameService } from '../services/GameService';
import type { Guest } from './Playground';

type Fighter = HurtRecord['attack'];

export const heroesOf = ({ player }: { player: Player }): Fighter[] =>
  player.state.heroes.map((hero) => ({
    id: player.id,
    type: RoleType.player,
    heroId: hero[dsConsts.HeroEntity.id],
  }));

export const monster = ({ id }: { id: number }): Fighter => ({ id, type: RoleType.monster });

export const blow = (attack: Fighter, victim: Fighter, hurt: number): HurtRecord => ({
  attack,
  hurt: { ...victim, hurt },
});

/** Enters a room, and gives the boss whom he finds there. */
export function enter(guest: Guest, data: object): BossRecord {
  guest.news();
  guest.say('syncEnter', data);
  return guest.all('syncEnter')[0]?.boss as BossRecord;
}

/** His first hero takes a share of a boss's full hit points. */
export const strike = (guest: Guest, boss: BossRecord, share: number): void =>
  guest.say('syncHurt', [blow(heroesOf(guest)[0], monster(boss), Math.ceil(boss.maxHp * share))]);

export const defeat = (guest: Guest, victim: { player: Player }): void =>
  guest.say(
    'syncHurt',
    // Some heroes stand up again, a few times.
    heroesOf(victim).flatMap((hero) =>
      Array.from({ length: 10 }, () => blow(heroesOf(guest)[0], hero, 1e12)),
    ),
  );

/** Makes players the members of a guild with a given id. */
export function giveGuild(game: GameService, id: number, ...members: { id: number }[]): void {
  game.act((action) => {
    const guild = guilds.change(action, id, () => newGuild({ id, name: `guild ${id}` }, 0));
    for (const member of members) guild.members[member.id] = newMember(member === members[0] ? 1 : 3);
  });
}
