/*
 * Works out combat power for partners and artifacts from their properties, and adds up figures
 * over all heroes of the player. For an artifact the percentage talent is first turned into a flat
 * amount, measured on the hero of the artifact's job, so that the common formula can weigh it. The
 * totals take ready numbers from the heroes or ask the pet and equipment models. Nothing is stored
 * on the manager, so each call counts afresh.
 */
import { Scale_Num } from '../../defs/consts/scale';
import { heroPropKey as p } from '../../defs/enums/heroes';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_t_heroArms,
  cfg_t_heroArmsLvl,
  t_heroArms_heroId,
  t_heroArms_job,
  t_heroArmsLvl_propertys,
  t_heroArmsLvl_skillPropertys,
} from '../../defs/tables/columns';
import { isBreakRing } from '../../defs/util/equipSlots';
import { Game } from '../../core/app/Game';
import { partnerPlace, partnerProperties } from '../../rules/partner';
import { addProperties } from '../../rules/pet';
import { getCombatByPropObj } from '../../rules/player';
import type { HeroManagerEntity } from './HeroManagerEntity';
import type { HeroEntity } from './record/HeroEntity';

type Properties = Record<number, number>;

/** What a percentage of damage is worth, in attack or hit points. */
const DAMAGE_WORTH = 0.6;

/** How the talent of an artifact turns into plain properties of its hero. */
const TALENTS: Readonly<Record<number, (hero: HeroEntity, rate: number) => readonly [number, number]>> = {
  // The base leaves out the second scale, the one that this talent belongs to, so the gain is
  // measured on the value before such percentages. With 20000 hit points and a rate of 0.1 the
  // hero gains 2000.
  [p.maxHpScale2]: (hero, rate) => [
    p.maxHpTemp,
    hero.getFightPropByIndexNoScale2(p.maxHp, p.maxHpScale, p.maxHpTemp) * rate,
  ],
  [p.dodgeScale2]: (hero, rate) => [
    p.dodgeTemp,
    hero.getFightPropByIndexNoScale2(p.dodge, p.dodgeScale, p.dodgeTemp) * rate,
  ],
  // More damage is counted as attack and less damage taken as hit points. An attack of 10000 and a
  // rate of 0.1001 give 10000 * 0.1001 * 0.6 = 600.6.
  [p.damageIncrease]: (hero, rate) => [p.attackTemp, hero.attackFight * rate * DAMAGE_WORTH],
  [p.damageDecrease]: (hero, rate) => [p.maxHpTemp, hero.maxHpFight * rate * DAMAGE_WORTH],
};

/**
 * Missing values count as 0, and so does an empty list.
 */
const sum = (values: readonly (number | undefined)[]): number =>
  values.reduce<number>((total, value) => total + (value ?? 0), 0);

/** Combat power that the server does not send, and totals over the heroes. */
export class CombatSums {
  /** Of an owned partner: his talents, and what friendship adds. */
  calHeroCombatByTempId(this: HeroManagerEntity, tempId: number): number {
    // A partner without a record is not owned and is worth 0.
    const record = this.getSkinById(tempId);
    return record ? getCombatByPropObj(addProperties({}, partnerProperties(tempId, record))) : 0;
  }

  /** Of a partner's artifact at its present level. */
  calHeroArmsCombat(this: HeroManagerEntity, armId: number): number {
    const row = getItemById(cfg_t_heroArms, armId);
    // The artifact's row names its partner, and his record holds the levels by artifact id. If the
    // row, the partner or the artifact is missing, the lookup falls through to level 0, and
    // without a level row the result is 0.
    const artifacts = this.getSkinById(row?.[t_heroArms_heroId] ?? 0)?.[partnerPlace.artifacts];
    const level = getItemById(cfg_t_heroArmsLvl, artifacts?.[armId]?.[0] ?? 0);
    if (!level) return 0;
    const properties: Properties = Object.fromEntries(level[t_heroArmsLvl_propertys] ?? []);
    // Only the first talent of the level is used.
    const [talent] = level[t_heroArmsLvl_skillPropertys] ?? [];
    if (talent) {
      const [kind, power] = talent;
      const hero = this.getHeroByJob(row?.[t_heroArms_job] ?? 0);
      // Stays undefined when the player has no hero of that job or the kind is not in TALENTS. The
      // talent is then entered under its own kind as a bare rate, replacing a plain property of
      // the same kind.
      const gain = hero && TALENTS[kind]?.(hero, power / Scale_Num);
      // The gain is added on top, because the level may already bring the same property.
      if (gain) addProperties(properties, [gain]);
      else properties[kind] = power / Scale_Num;
    }
    return getCombatByPropObj(properties);
  }

  getTotalCombat(this: HeroManagerEntity): number {
    return sum(this.heroList.map(({ combat }) => combat));
  }
  getTotalHolyCombat(this: HeroManagerEntity): number {
    return sum(this.heroList.map(({ holyCombat }) => holyCombat));
  }
  getTotalPartnerCombat(this: HeroManagerEntity): number {
    return sum(this.heroList.map(({ partnerCombat }) => partnerCombat));
  }
  getAllHeroAttack(this: HeroManagerEntity): number {
    return sum(this.heroList.map(({ attackFight }) => attackFight));
  }

  /** Of the pets of all heroes. */
  getTalismanTotalCombat(this: HeroManagerEntity): number {
    // The pet model gives a list for each hero id, and its first number is the one that counts.
    const pets = Game.getEntity('heroTalismanEntity');
    return sum(this.heroList.map(({ id }) => pets.calTaliCombat(id)[0]));
  }

  /** The scores of everything that the heroes wear, but crystals. */
  getEquipGradeTotal(this: HeroManagerEntity): number {
    const equips = Game.getEntity('equipEntity');
    // The parts are keys of an object and so arrive as strings, while isBreakRing is given a
    // number. A part without an equipment id is scored as id 0.
    const worn = this.heroList.flatMap(({ equipData }) =>
      Object.entries(equipData).filter(([part]) => !isBreakRing(Number(part))),
    );
    return sum(worn.map(([, equipId]) => equips.getEquipEvaluate(equipId ?? 0)));
  }
}
