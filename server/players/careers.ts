import { parameters, rowOf, rowsOf } from '../../content/data';
import type { Quality } from '../../content/tables/equip';
import { copyTypeKey } from '../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { userExDataKey as extra } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { generalPlace } from '../../src/defs/util/equipSlots';
import { STAGE_BASE } from '../../src/rules/copies';
import { GUIDES } from '../../src/rules/guides';
import { newHero, newPartner } from './newPlayer';
import type { Player } from './Player';
import { copiesOf } from './story';
import { dress, GENERAL_PARTS } from './worn';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const copy = dsConsts.CopyProgressEntity;

/** How far a player has come who never played himself. */
export interface Career {
  level: number;
  magicLevel: number;
  stage: number;
  heroes: number;
  /** Of all pieces, and the levels of their slots. */
  quality: Quality;
  /** What each hero wears; without it a whole set. */
  parts?: readonly number[];
  strength: number;
  star: number;
  /** Lifts the limit of the stars. */
  starBreak: number;
  gem: number;
  enchant: number;
  /** Owns every partner, and plenty of everything that can be spent. */
  isRich: boolean;
}

const RICHES = 5000;
const MONEY = 500_000_000;
/** Fame is earned by achievements alone, and the tower has strength for everybody. */
const NO_RICHES: ReadonlySet<number> = new Set([item.achieve, item.strength]);

/** Gives a new player everything that he would have by now. */
export function live(player: Player, career: Career): void {
  const { state, user: record } = player;
  record[user.lvl] = career.level;
  record[user.magicLvl] = career.magicLevel;
  record[user.exData][extra.guide] = GUIDES.last;
  const stages = copiesOf(player, copyTypeKey.normal);
  for (let stage = 1; stage <= career.stage; stage++) {
    stages[copy.copyObj][STAGE_BASE + stage] = 0;
    if (stage < career.stage) stages[copy.copyStar][STAGE_BASE + stage] = 3;
  }
  for (let place = 0; place < career.heroes; place++) {
    const template = place + 1;
    state.heroes[place] ??= newHero(player.id, place, template);
    record[user.heroData][template] ??= newPartner();
    equip(player, place, career);
  }
  record[user.heroNum] = career.heroes;
  if (career.isRich) enrich(player);
  for (const feature of player.rules.features) feature.career?.(player, career);
}

function equip(
  player: Player,
  place: number,
  { level, quality, parts, strength, star, starBreak, gem, enchant }: Career,
): void {
  const record = player.state.heroes[place];
  record[hero.skillLvlArr].fill(Math.max(1, level - 20));
  dress(player, record, quality, parts);
  for (const part of GENERAL_PARTS) {
    record[hero.intensifyArr][part] = strength;
    record[hero.starArr][part] = star;
    record[hero.starTopArr][part] = starBreak;
    record[hero.enchantArr][part] = enchant;
    if (gem > 0) record[hero.gemArr][part] = parameters[id_c_game.gemInitial]![generalPlace(part)]! + gem;
  }
}

function enrich(player: Player): void {
  const { user: record } = player;
  for (const { id } of rowsOf('t_hero')) record[user.heroData][id] ??= newPartner();
  const dusts = rowsOf('c_gem').map(({ itemID }) => itemID!);
  for (const id of new Set<number>([...Object.values(item), ...dusts])) {
    if (!NO_RICHES.has(id) && rowOf('t_item', id)?.bagTag !== undefined) player.give([[id, RICHES]]);
  }
  // He has his name already.
  player.pay([[item.changeNameCard, player.count(item.changeNameCard)]]);
  record[user.gold] = MONEY;
  record[user.diamond] = MONEY / 1000;
  record[user.prestige] = RICHES;
  record[user.genuineQi] = RICHES;
}
