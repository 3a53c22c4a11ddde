import { combatOf, type Hero, propertiesOf, type Slot } from '../../content/growth';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { HeroRecord, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

function slotsOf(record: HeroRecord, pieces: PlayerState['user'][typeof user.equipBag]): Hero['slots'] {
  const slots = record[hero.intensifyArr].map((strength, slot): Slot => {
    const piece = pieces[record[hero.equipData][slot]];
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

/** Brings properties and combat power of all heroes in line with what they are and wear. */
export function strengthen({ user: player, heroes }: PlayerState): void {
  let combat = 0;
  for (const record of heroes) {
    const level = player[user.lvl];
    const slots = slotsOf(record, player[user.equipBag]);
    const properties = propertiesOf({ template: record[hero.tempId], level, slots });
    record[hero.lvl] = level;
    record[hero.propArr] = properties;
    record[hero.combat] = combatOf(properties);
    combat += record[hero.combat];
  }
  player[user.combat] = combat;
}
