import { rowsOf } from '../../content/data';
import { range } from '../../content/tables/table';
import { heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { heroJobKey } from '../../src/defs/enums/heroes';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { type Career, live } from './careers';
import { lenderOf } from './costumes';
import { MASTER } from './guests';
import type { Player } from './Player';
import { accountOf, type Players } from './Players';

const user = dsConsts.UserEntity;

const LEVELS_A_STAGE = 1.5;
const LEVELS_A_STAR = 2;

/** Somebody on his way; `step` runs from 0 for a beginner to 11 for one who has seen almost everything. */
const traveller = (level: number, step = 0): Career => ({
  level,
  magicLevel: 0,
  stage: Math.floor(level / LEVELS_A_STAGE),
  heroes: 1 + Math.floor(step / 3),
  quality: step < 4 ? 2 : step < 8 ? 3 : 4,
  strength: Math.floor(level * 0.8),
  star: Math.floor(step / 2),
  starBreak: 0,
  gem: step,
  enchant: Math.floor(step / 3),
  isRich: false,
});

/** Somebody who has joined the arena before he has looked into the forge. */
const beginner = (level: number): Career => ({ ...traveller(level), quality: 1, strength: 0 });

/** Somebody with a companion, but hardly any gems. */
const pair = (level: number): Career => ({ ...traveller(level, 1), heroes: 2 });

const { weapon, bracelet1, bracelet2, necklace } = heroEquipIndexKey;

/** Two with good weapons and no clothes, who strike hard and fall soon. */
const daredevils = (level: number): Career => ({
  ...pair(level),
  parts: [weapon, bracelet1, bracelet2, necklace],
});

/** By account, below the first real one, so nobody can log in as one of them. Saves know them by their places. */
const CAREERS: readonly Career[] = [
  ...range(0, 11).map((step) => traveller(24 + step * 15, step)),
  // The foot of the arena's ladder, whom a newcomer beats in moments.
  ...[8, 10, 12, 14, 16].map(beginner),
  ...[30, 32, 36, 38, 45, 50].map(pair),
  // Its top.
  { ...MASTER, magicLevel: 10, strength: 150, star: 12, starBreak: 1, gem: 25, enchant: 8, isRich: false },
  { ...MASTER, magicLevel: 40, isRich: false },
  { ...MASTER, magicLevel: 80, strength: 200, star: 20, gem: 50, enchant: 18 },
  // Rivals for the next days, each a little stronger than the last.
  ...[18, 20, 22].map(beginner),
  ...[18, 20, 22, 27, 30].map((level) => traveller(level)),
  ...[45, 52, 60].map((level) => traveller(level, 4)),
  ...[64, 76].map((level) => traveller(level, 5)),
  // And for the time with three heroes.
  ...[66, 76, 88, 94, 100].map((level) => traveller(level, 6)),
  ...[122, 136].map((level) => traveller(level, 7)),
  // The first rivals in the field.
  ...[14, 16, 18, 20, 22, 24, 26, 28].map(daredevils),
];

/** By a player's id. */
export const isNeighbourId = (id: number): boolean => accountOf(id) <= CAREERS.length;
export const isNeighbour = ({ id }: Player): boolean => isNeighbourId(id);
/** One of those who stand in the field half dressed. */
export const isDaredevil = ({ id }: Player): boolean => CAREERS[accountOf(id) - 1]?.parts !== undefined;

/** Everybody on a server. On a new one live a few people already, so that the first player is not alone. */
export function neighbours(players: Players, serverId: number, now: number): Player[] {
  const mostStars = rowsOf('t_achieve').at(-1)!.id;
  const newcomers: Player[] = [];
  for (const [place, career] of CAREERS.entries()) {
    const accountId = place + 1;
    if (players.find(accountId, serverId)) continue;
    const player = players.create(accountId, serverId, now);
    live(player, career);
    const stars = Math.floor((career.level + career.magicLevel) / LEVELS_A_STAR);
    player.user[user.achieveLvl] = Math.min(stars, mostStars);
    player.strengthen();
    newcomers.push(player);
  }
  // Lists show those of like strength together, who should not look the same.
  newcomers.sort((a, b) => b.user[user.combat] - a.user[user.combat]);
  for (const [place, player] of newcomers.entries()) {
    player.user[user.iconId] = lenderOf(place, heroJobKey.zs);
    player.settle();
  }
  return [...players.all()].filter((player) => player.user[user.serverId] === serverId);
}
