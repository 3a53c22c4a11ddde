import { Scale_Num } from '../../../defs/consts/scale';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_t_skill,
  t_monster_defense,
  t_monster_disCritical,
  t_monster_dodge,
  t_skill_cd,
  t_skill_damage,
  t_skill_damageScaleA,
} from '../../../defs/tables/columns';
import { get_t_monster_damageDecrease } from '../../../defs/util/rowReaders';
import { get_t_monster_magicDefence } from '../../../rules/monsters';
import { criticalFactor, defenceAgainst, defenceRate, shareOf } from './fightValues';
import type { HeroEntity } from './HeroEntity';

/** Milliseconds in a unit of the table's cool-downs. */
const CD_UNIT = 10;

/** Damage per second that a hero deals to a monster, on average and without buffs. */
export function getDamagePerSec(hero: HeroEntity, monster: Row<'t_monster'>): number {
  const hit = shareOf(hero.hitFight, monster[t_monster_dodge] ?? 0);
  const critical = shareOf(hero.criticalFight, monster[t_monster_disCritical] ?? 0);
  const defence = defenceAgainst(
    hero.job,
    monster[t_monster_defense] ?? 0,
    get_t_monster_magicDefence(monster),
  );
  const playerLvl = hero.userEntity.get<number>(dsConsts.UserEntity.lvl) ?? 0;
  const perHit =
    hero.attackFight *
    (1 - defenceRate(defence, playerLvl, hero.attackFight)) *
    ((1 + critical * criticalFactor(critical)) / (1 + critical)) *
    (1 + hero.damageIncreaseFight - get_t_monster_damageDecrease(monster) / Scale_Num) *
    hit;

  let sum = 0;
  hero.skillIds.forEach((id, i) => {
    const skill = getItemById(cfg_t_skill, id);
    const cd = (skill?.[t_skill_cd] ?? 0) * CD_UNIT;
    // Without a cool-down a skill has no pace of its own: the player's taps give it.
    if (!skill || cd === 0) return;
    const step = (skill[t_skill_damageScaleA] ?? 0) * (hero.skillLevels[i] - 1);
    const coefficient = ((skill[t_skill_damage] ?? 0) + step) / Scale_Num;
    if (coefficient < 0) sum -= (perHit * coefficient * 1000) / cd;
  });
  return sum;
}
