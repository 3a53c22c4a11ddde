/*
 * Works out the properties and combat power of a player's heroes and writes them back into his
 * state. `strengthen` gathers for each hero what the features add, what the slots hold and what
 * the crystals give, lets `propertiesOf` make one list of it, and values that list together with
 * the skills. The heroes' power then adds up to the player's. Results are reckoned anew on each
 * run and not added to the old ones, so a second run does not count a bonus twice.
 */
import { rowOf } from '../../content/data';
import {
  combatOf,
  combatOfAlone,
  fightValue,
  propertiesOf,
  type Hero,
  type Properties,
  type Slot,
} from '../../content/growth';
import { equal } from '../../src/core/base/values';
import { heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { isAngelDemon, isBreakRing } from '../../src/defs/util/equipSlots';
import type { Player } from './Player';
import type { HeroRecord, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

/** Crystals and contracts stand in their slots as items and not as pieces. */
const holdsItem = (slot: number): boolean => isBreakRing(slot) || isAngelDemon(slot);

function slotsOf(record: HeroRecord, pieces: PlayerState['user'][typeof user.equipBag]): Hero['slots'] {
  const slots = record[hero.intensifyArr].map((strength, slot): Slot => {
    // Crystal and contract slots hold a template, which must not be looked up among the ids of
    // pieces. The slot still passes on its strength, star and the like, just as an empty one does.
    const piece = holdsItem(slot) ? undefined : pieces[record[hero.equipData][slot]];
    return {
      piece: piece?.[0],
      extra: piece?.[1],
      strength,
      refine: record[hero.refineArr][slot],
      star: record[hero.starArr][slot],
      starBreak: record[hero.starTopArr][slot],
      gem: record[hero.gemArr][slot],
      enchant: record[hero.enchantArr][slot],
    };
  });
  return Object.fromEntries(slots.entries());
}

const CRYSTALS = Object.values(heroEquipIndexKey).filter(isBreakRing);

const crystalProperties = (record: HeroRecord) =>
  CRYSTALS.flatMap((slot) => rowOf('t_itemBreak', record[hero.equipData][slot])?.props ?? []);

/** Each level makes a skill stronger by a hundredth, which counts like so much more attack. */
function withSkills(properties: Properties, record: HeroRecord): Properties {
  const { skillIds = [] } = rowOf('t_hero', record[hero.tempId])!;
  const levels = record[hero.skillLvlArr].slice(0, skillIds.length);
  // Levels 11, 21, 1 and 1 give 10 + 20 + 0 + 0 = 30 over four skills, so 7.5 and a gain of 0.075;
  // with 2000 attack that adds 150.
  const gain = levels.reduce((sum, level) => sum + level - 1, 0) / levels.length / 100;
  const attack = fightValue(properties, prop.attack, prop.attackTemp);
  // `with` makes a copy, so the skills count for combat power but stay out of the list that is
  // kept in `propArr`.
  return properties.with(prop.attackTemp, properties[prop.attackTemp] + attack * gain);
}

/**
 * Brings properties and combat power of all heroes in line with what they wear and what the features add. False when
 * the player's state is as it was.
 */
export function strengthen(player: Player): boolean {
  let hasChanged = false;
  function put<T extends object, K extends keyof T>(record: T, field: K, value: T[K]): void {
    if (equal(value, record[field])) return;
    record[field] = value;
    hasChanged = true;
  }
  const { more } = player.state;
  const kept = Object.keys(more).length;
  const { features } = player.rules;
  const level = player.user[user.lvl];
  let combat = 0;
  for (const record of player.state.heroes) {
    const added = features.flatMap((feature) => {
      const pairs = feature.properties?.(player, record) ?? [];
      // Written also when there are no pairs, so that the field does not keep the value of
      // something the hero no longer has.
      if (feature.appraisedIn) put(record, feature.appraisedIn, combatOfAlone(pairs));
      return pairs;
    });
    const properties = propertiesOf({
      template: record[hero.tempId],
      level,
      slots: slotsOf(record, player.user[user.equipBag]),
      more: [...added, ...crystalProperties(record)],
    });
    const gemLevels = record[hero.gemArr].reduce((sum, row) => sum + (rowOf('c_gem', row)?.gemLvl ?? 0), 0);
    put(record, hero.lvl, level);
    put(record, hero.gemSumLvl, gemLevels);
    put(record, hero.propArr, properties);
    const power = features.reduce(
      (sum, feature) => sum + (feature.combat?.(player, record) ?? 0),
      combatOf(withSkills(properties, record)),
    );
    put(record, hero.combat, power);
    combat += record[hero.combat];
  }
  put(player.user, user.combat, combat);
  // Features make their keepsakes when they first need them.
  return hasChanged || Object.keys(more).length > kept;
}
