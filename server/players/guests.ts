import { parameters, rowOf, rowsOf } from '../../content/data';
import { pieceId, type Quality, tierOfLevel } from '../../content/tables/equipment';
import { copyTypeKey } from '../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { userExDataKey as extra } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { generalPlace, getEquipTypeByPart } from '../../src/defs/util/equipSlots';
import type { Accounts } from '../services/Accounts';
import { SERVERS } from '../services/servers';
import { newHero, newPartner } from './newPlayer';
import type { Player } from './Player';
import type { Players } from './Players';
import { copiesOf } from './story';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const copy = dsConsts.CopyProgressEntity;

/** How far a player for trying things out has come. */
interface Career {
  level: number;
  magicLevel: number;
  stage: number;
  heroes: number;
  /** Of all pieces, and the levels of their slots. */
  quality: Quality;
  strength: number;
  star: number;
  /** Lifts the limit of the stars. */
  starBreak: number;
  gem: number;
  enchant: number;
  /** Owns every partner, and plenty of everything that can be spent. */
  isRich: boolean;
}

/** One has just finished the tutorial, for the other one everything is open. */
const CAREERS: readonly Career[] = [
  {
    level: 8,
    magicLevel: 0,
    stage: 5,
    heroes: 2,
    quality: 2,
    strength: 4,
    star: 0,
    starBreak: 0,
    gem: 0,
    enchant: 0,
    isRich: false,
  },
  {
    level: 200,
    magicLevel: 50,
    stage: 205,
    heroes: 4,
    quality: 5,
    strength: 180,
    star: 18,
    starBreak: 2,
    gem: 40,
    enchant: 15,
    isRich: true,
  },
];

const LAST_LESSON = 10_006;
const FIRST_COPY = 100_000;
const SLOTS = [0, 1, 2, 3, 8, 9, 10, 11];
const RICHES = 5000;
const MONEY = 500_000_000;

/**
 * Makes players for trying things out, unless they are there already. The setting has a name and a password for
 * each of them: "novice:secret,master:other".
 */
export async function welcomeGuests(
  setting: string,
  { accounts, players }: { accounts: Accounts; players: Players },
  now: number,
): Promise<void> {
  const guests = setting.split(',').filter(Boolean);
  for (const [i, career] of CAREERS.entries()) {
    const [, name, password] = /^([^:]+):(.+)$/.exec(guests[i] ?? '') ?? [];
    if (!name || accounts.find(name)) continue;
    const account = await accounts.register(name, password);
    const player = players.create(account.id, SERVERS, now);
    live(player, career);
    player.settle();
    await accounts.played(account, SERVERS);
  }
}

function live(player: Player, career: Career): void {
  const { state, user: record } = player;
  record[user.lvl] = career.level;
  record[user.magicLvl] = career.magicLevel;
  record[user.exData][extra.guide] = LAST_LESSON;
  const stages = copiesOf(player, copyTypeKey.normal);
  for (let stage = 1; stage <= career.stage; stage++) {
    stages[copy.copyObj][FIRST_COPY + stage] = 0;
    if (stage < career.stage) stages[copy.copyStar][FIRST_COPY + stage] = 3;
  }
  for (let place = 0; place < career.heroes; place++) {
    const template = place + 1;
    state.heroes[place] ??= newHero(player.id, place, template);
    record[user.heroData][template] ??= newPartner();
    dress(player, place, career);
  }
  record[user.heroNum] = career.heroes;
  if (career.isRich) enrich(player);
}

function dress(
  player: Player,
  place: number,
  { level, quality, strength, star, starBreak, gem, enchant }: Career,
): void {
  const record = player.state.heroes[place];
  const { job } = rowOf('t_hero', record[hero.tempId])!;
  record[hero.skillLvlArr].fill(Math.max(1, level - 20));
  for (const slot of SLOTS) {
    const id = player.givePiece(pieceId(quality, job!, getEquipTypeByPart(slot)!, tierOfLevel(level)));
    player.user[user.equipBag][id][3] = 1;
    record[hero.equipData][slot] = id;
    record[hero.intensifyArr][slot] = strength;
    record[hero.starArr][slot] = star;
    record[hero.starTopArr][slot] = starBreak;
    record[hero.enchantArr][slot] = enchant;
    if (gem > 0) record[hero.gemArr][slot] = parameters[22]![generalPlace(slot)]! + gem;
  }
}

function enrich(player: Player): void {
  const { user: record } = player;
  for (const { id } of rowsOf('t_hero')) record[user.heroData][id] ??= newPartner();
  for (const id of Object.values(item)) {
    if (rowOf('t_item', id)?.bagTag !== undefined) player.give([[id, RICHES]]);
  }
  record[user.gold] = MONEY;
  record[user.diamond] = MONEY / 1000;
  record[user.prestige] = RICHES;
  record[user.genuineQi] = RICHES;
}
