import { rowOf } from '../../content/data';
import {
  combatOf,
  fightValue,
  type Hero,
  propertiesOf,
  type Properties,
  type Slot,
} from '../../content/growth';
import { heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { isAngelDemon, isBreakRing } from '../../src/defs/util/equipSlots';
import { fameProperties } from './fame';
import type { HeroRecord, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

/** Crystals and contracts stand in their slots as items and not as pieces. */
const holdsItem = (slot: number): boolean => isBreakRing(slot) || isAngelDemon(slot);

function slotsOf(record: HeroRecord, pieces: PlayerState['user'][typeof user.equipBag]): Hero['slots'] {
  const slots = record[hero.intensifyArr].map((strength, slot): Slot => {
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
function withSkills(properties: Properties, levels: readonly number[]): Properties {
  const gain = levels.reduce((sum, level) => sum + level - 1, 0) / levels.length / 100;
  const attack = fightValue(properties, prop.attack, prop.attackTemp);
  return properties.with(prop.attackTemp, properties[prop.attackTemp] + attack * gain);
}

/** Brings properties and combat power of all heroes in line with what they are and wear. */
export function strengthen({ user: player, heroes }: PlayerState): void {
  let combat = 0;
  const more = fameProperties(player);
  for (const record of heroes) {
    const level = player[user.lvl];
    const slots = slotsOf(record, player[user.equipBag]);
    const properties = propertiesOf({
      template: record[hero.tempId],
      level,
      slots,
      more: [...more, ...crystalProperties(record)],
    });
    record[hero.lvl] = level;
    record[hero.propArr] = properties;
    record[hero.combat] = combatOf(withSkills(properties, record[hero.skillLvlArr]));
    combat += record[hero.combat];
  }
  player[user.combat] = combat;
}
