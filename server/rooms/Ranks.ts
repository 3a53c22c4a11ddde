import type { GuildRankRow, RankRow } from '../../src/defs/protocol/battleMessages';
import type { Member } from './Member';

/** What somebody has done in a fight. It stays when he leaves. */
export interface Tally extends RankRow {
  readonly guildId: number;
  inspire: number;
}

type Figures = Pick<RankRow, 'score' | 'hurt'>;

const byMerit = (a: Figures, b: Figures): number => b.score - a.score || b.hurt - a.hurt;

/** The guilds of some players, the best first. */
export function sumByGuild(players: readonly Omit<Tally, 'inspire'>[]): GuildRankRow[] {
  const guilds = new Map<number, GuildRankRow>();
  for (const { guildId, guildName, score, hurt } of players) {
    if (!guildId) continue;
    const guild = guilds.get(guildId) ?? { guildId, guildName, score: 0, hurt: 0 };
    guild.score += score;
    guild.hurt += hurt;
    guilds.set(guildId, guild);
  }
  return [...guilds.values()].sort(byMerit);
}

/** Players and guilds by their score, and where there is none by their damage. */
export class Ranks {
  private readonly tallies = new Map<number, Tally>();

  of({ id, name, guild }: Member): Tally {
    let tally = this.tallies.get(id);
    if (!tally) {
      const { id: guildId, name: guildName } = guild;
      tally = { userId: id, nickName: name, guildId, guildName, score: 0, hurt: 0, inspire: 0 };
      this.tallies.set(id, tally);
    }
    return tally;
  }

  /** Those who have done something, the best first. */
  get players(): Tally[] {
    return [...this.tallies.values()].filter(({ score, hurt }) => score > 0 || hurt > 0).sort(byMerit);
  }

  get guilds(): GuildRankRow[] {
    return sumByGuild(this.players);
  }

  clear(): void {
    this.tallies.clear();
  }
}
