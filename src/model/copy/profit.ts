/*
 * Estimates what an hour on the current normal stage yields, from the health of a wave, the damage
 * of the heroes and the loot row. getNormalCopyProfit works out the number of waves first, since
 * gold and exp follow from it, and takes the level figures from toNextLevel. cp_copyProfit passes
 * the player's bonus rates along without multiplying them in.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { Scale_Num } from '../../defs/consts/scale';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import {
  c_lvl_reqExp,
  cfg_c_game,
  cfg_c_lvl,
  cfg_t_copyLoot,
  cfg_t_monster,
  t_copyLoot_exItems,
  t_copyLoot_moneyMax,
  t_monster_maxHp,
  t_monster_userExp,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { get_t_monster_level } from '../../rules/monsters';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';

const HOUR = 3600;
/** Seconds from one wave to the next. */
const PAUSE = 5.3;
const DROPS_AN_HOUR = 1800;

/**
 * Compared with the item id cut down by 100, so 51 covers 5100 to 5199, whereas KEYS holds whole
 * ids.
 */
const CHESTS = new Set([51, 52, 53]);
const KEYS = new Set([1545, 1550, 1551]);

type Drop = [item: number, count: number];

/** What an hour on the present stage brings, read by position. */
export type HourlyProfit = [
  gold: number,
  exp: number,
  waves: number,
  pieces: number,
  nextLevel: number,
  missingExp: number,
  hoursToLevel: number,
  expOfMonster: number,
  chests: Drop[],
  keys: Drop[],
];

function toNextLevel(expAnHour: number): [level: number, missing: number, hours: number] {
  const user = dsConsts.UserEntity;
  const level = player().get<number>(user.lvl) ?? 0;
  // At the level cap there is nothing left to reach; a missing cap counts as 0 and ends here too.
  if (level >= (getItemById(cfg_c_game, id_c_game.initCfg)?.[0] ?? 0)) return [0, 0, 0];
  const needed = getItemById(cfg_c_lvl, level)?.[c_lvl_reqExp] ?? 0;
  const missing = needed - (player().get<number>(user.expc) ?? 0);
  // The divisor falls back to 1, so no exp an hour never divides by zero. 6000 missing at 1500 an
  // hour gives 4 hours.
  return [level + 1, missing, missing / (expAnHour || 1)];
}

/** The first monster of the wave stands for all. */
export function getNormalCopyProfit(copies: CopyEntity): HourlyProfit {
  const { curCopyRandMonsters: monsters, curCopyLoot0 } = copies;
  const count = monsters.length;
  const monster = getItemById(cfg_t_monster, monsters[0] ?? 0);
  const loot = getItemById(cfg_t_copyLoot, curCopyLoot0);
  const heroes = Game.getEntity('heroManagerEntity').heroList;
  const level = player().get<number>(dsConsts.UserEntity.lvl) ?? 0;
  const health = count * (monster?.[t_monster_maxHp] ?? 0);

  const attack = heroes.reduce((sum, hero) => sum + hero.attackFight, 0);
  const damage = monster ? heroes.reduce((sum, hero) => sum + hero.getDamagePerSec(monster), 0) : 0;
  // A wave costs its killing time plus the pause: 1000 health at 100 damage a second takes 10 +
  // 5.3 seconds, and 3600 / 15.3 rounds to 235 waves.
  const waves = Math.round(HOUR / (health / (damage || 1) + PAUSE));
  const exp = monster?.[t_monster_userExp] ?? 0;
  const expAnHour = waves * count * exp;
  // With a limit of 10, a player of level 50 finds monsters of level 39 too easy, but not those of
  // level 40. Without a configured limit nothing is too easy.
  const tooEasy =
    (getItemById(cfg_c_game, id_c_game.lootLimit)?.[0] ?? Infinity) <
    level - (monster ? get_t_monster_level(monster) : 0);
  const pieces = Math.floor((0.06 + level * 0.001) * (attack / (health || 1)) * HOUR);

  // The chance counts in parts of Scale_Num: a hundredth of it with a number of 2 gives 18 * 2 =
  // 36 an hour, whatever the waves.
  const drops = (loot?.[t_copyLoot_exItems] ?? []).map(([item, number, chance]): Drop => {
    const many = ((chance * DROPS_AN_HOUR) / Scale_Num) * number;
    return [item, Number(many.toFixed(1))];
  });
  // The order must match HourlyProfit; toNextLevel fills the three places after the pieces.
  return [
    (loot?.[t_copyLoot_moneyMax] ?? 0) * waves,
    expAnHour,
    waves,
    tooEasy ? 0 : pieces,
    ...toNextLevel(expAnHour),
    tooEasy ? 0 : Math.round(exp),
    drops.filter(([item]) => CHESTS.has(Math.trunc(item / 100))),
    drops.filter(([item]) => KEYS.has(item)),
  ];
}

export const profit = {
  values: {
    cp_copyProfit: (copies: CopyEntity) => ({
      baseProfit: getNormalCopyProfit(copies),
      buffAddExpRate: player().getUserBuffAddExpRate(),
      buffAddGoldRate: player().getUserBuffAddGoldRate(),
      expcRate: player().getExpcRate(),
      skillRateAdd: player().getSkillRateAdd(),
    }),
  },
} satisfies Feature<'copyEntity'>;
