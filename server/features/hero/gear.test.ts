/*
 * Plays a guest through the requests that change a hero's gear: runes, contracts, equipment, the
 * badge, suits and the magic arms. Each test gives the guest what it needs, asks as a client
 * would, and then reads the hero's record or the bag. Many also expect a refusal, to show where a
 * rule ends. The guest is made anew before each test, so nothing carries over.
 */
import { beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { contractId } from '../../../content/tables/contract';
import { spiritId, suitId } from '../../../content/tables/spirit';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { heroPropKey as prop } from '../../../src/defs/enums/heroes';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { getEquipTypeByPart } from '../../../src/defs/util/equipSlots';
import { MASTER } from '../../players/guests';
import type { HeroRecord } from '../../players/records';
import { type Guest, Playground } from '../../testing/Playground';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const [DUST, ESSENCE, FEATHER, FOOD, MOON_ESSENCE] = [610, 39, 52, 100_500, 964];
const SWORDS_AFFIXES = rowOf('t_affixRes', 1)!.needAffixes!;

let me: Guest;
let heroId: number;

/**
 * Looks the record up at each use, so that checks after a request see the present state.
 */
const first = (): HeroRecord => me.player.state.heroes[0];
const attack = (): number => first()[hero.propArr][prop.attackTemp];
/**
 * Settles after giving, so that the goods are in place before the next request.
 */
const give = (id: number, count: number): void => {
  me.player.give([[id, count]]);
  me.player.settle();
};

beforeEach(() => {
  me = new Playground(Date.UTC(2027, 0, 4)).join(MASTER);
  heroId = first()[hero.id];
});

test('every stage of runes keeps all that the one before gave, and whoever can pay reaches the top', () => {
  me.player.user[user.lvl] = 40;
  give(DUST, 100_000);
  // Climbs until the table has no row for the next stage, so added stages are tested too.
  while (rowOf('c_realm', first()[hero.realmLvl] + 1)) {
    // Without the runes of the present stage, the step up must be refused.
    expect(() => me.ask('a_hero_upRealm', { heroId })).toThrow();
    me.ask('a_hero_wearAllRune', { heroId });
    const before = first()[hero.propArr];
    me.ask('a_hero_upRealm', { heroId });
    // Collects the properties that fell; an empty list means that none did.
    expect(first()[hero.propArr].filter((value, id) => value < before[id])).toEqual([]);
  }
  expect(() => me.ask('a_hero_wearAllRune', { heroId })).toThrow();
});

test('a contract gives what its next row promises, and the replaced one comes back', () => {
  const demon = contractId(1, 0, 1);
  const old = first()[hero.equipData][slot.angelOrDemon];
  give(demon, 1);
  give(FEATHER, 100);
  me.ask('a_equip_changeAngelDemon', { heroId, itemId: demon });
  // The new contract has left the bag because it is worn, and the old one lies there instead.
  expect([me.player.count(demon), me.player.count(old)]).toEqual([0, 1]);
  const before = attack();
  me.ask('a_equip_angelDemonLevelUp', { heroId, part: slot.angelOrDemon, type: 0 });
  // The row after a contract is its next level, so the attack must grow by exactly the difference
  // of the two rows.
  const [now, next] = [demon, demon + 1].map((id) => rowOf('t_itemAngelDemon', id)!.propertys![0][1]);
  expect(attack() - before).toBe(next - now);
  expect(me.player.user[user.angelDemonId]).toBe(demon + 1);
});

test('an inherited piece gives back exactly what it has cost, and only once it is taken off', () => {
  const ordinary = first()[hero.equipData][slot.weapon];
  // Counted before the piece is made, so the last check covers the cost of making and of
  // inheriting together.
  const held = me.player.count(ESSENCE);
  me.ask('a_equip_compoundEquip', { heroId, part: slot.weapon, itemId: 611_005 });
  const equipId = first()[hero.equipData][slot.weapon];
  me.ask('a_equip_inheritedEquip', { heroId, equipId });
  expect(() => me.ask('a_equip_decompoundEquip', { equipId })).toThrow();
  // Putting the ordinary weapon back on takes the inherited one off, which frees it to be broken
  // up.
  me.ask('a_equip_changeEquip', { heroId, index: slot.weapon, equipId: ordinary });
  me.ask('a_equip_decompoundEquip', { equipId });
  expect(me.player.count(ESSENCE)).toBe(held);
});

test('the badge carries experience over several levels, and eats only its own food', () => {
  give(MOON_ESSENCE, 12);
  expect(() => me.ask('a_hero_holyFos', { heroId, index: 1, items: { [MOON_ESSENCE]: 1 } })).toThrow();
  me.ask('a_hero_holyFos', { heroId, index: 0, items: { [MOON_ESSENCE]: 12 } });
  // Twelve essences bring 1200 points; two levels use up 460 and 520, and 220 stay as experience
  // towards the next.
  expect(first()[hero.holyArr].slice(0, 2)).toEqual([8, 1200 - 460 - 520]);
});

test('a suit has the colour of the poorest piece that it needs', () => {
  const wear = (part: number, kind: number, colour: number): void => {
    // A spirit part has to be opened before its first piece can be put on.
    if (!(part in first()[hero.equipData])) me.ask('a_equip_openSpirit', { heroId, index: part });
    const equipId = me.player.givePiece(spiritId(kind, getEquipTypeByPart(part)!, colour));
    me.ask('a_equip_changeEquip', { heroId, index: part, equipId });
  };
  wear(slot.spiritWeapon, 2, 6);
  wear(slot.spiritClothes, 2, 2);
  wear(slot.spiritHelmet, 2, 5);
  wear(slot.spiritNecklace, 1, 8);
  // Kind 2 has colours 6, 2 and 5 here. The first suit takes the best two pieces, so 5 decides;
  // the necklace of kind 1 does not count, for all its colour 8.
  expect(first()[hero.spiritData].slice(2)).toEqual([[suitId(2, 5)], [], []]);
  wear(slot.spiritNecklace, 2, 4);
  // With a fourth piece the second suit appears, and its poorest piece has colour 2. The first
  // suit keeps its colour 5.
  expect(first()[hero.spiritData].slice(2)).toEqual([[suitId(2, 5)], [suitId(2, 2)], []]);
});

test('feeding all stops where the grade ends', () => {
  give(FOOD, 5000);
  me.ask('a_hero_magicKingUp2', { magicKingId: '1' });
  // Much food is left over, yet level 22 is as far as feeding goes; the grade must be raised by a
  // request of its own.
  expect(first()[hero.magicKingData][1][0]).toBe(22);
  expect(() => me.ask('a_hero_magicKingUp', { magicKingId: 1 })).toThrow();
  me.ask('a_hero_magicKingUpteps', { magicKingId: 1 });
  // A second raise is refused, since the new grade has not been fed to its end.
  expect(() => me.ask('a_hero_magicKingUpteps', { magicKingId: 1 })).toThrow();
});

test.each([
  ['more than its slots', SWORDS_AFFIXES.slice(0, 4)],
  ['those of another job', rowOf('t_affixRes', 2)!.needAffixes!.slice(0, 1)],
  ['what is no affix', [FOOD]],
])('arms do not take %s', (_, affixArr) => {
  expect(() => me.ask('a_hero_kingAffixEdit', { magicKingId: 1, affixArr })).toThrow();
});

test('affixes move between bag and arms, and are never lost or doubled', () => {
  const [worn, , spare] = SWORDS_AFFIXES;
  // The guest owns one spare but names it twice. The worn affix returns to the bag, where another
  // already lies, which makes two.
  me.ask('a_hero_kingAffixEdit', { magicKingId: 1, affixArr: [spare, spare] });
  expect([me.player.count(worn), me.player.count(spare)]).toEqual([2, 0]);
  me.ask('a_hero_resetAffix', { magicKingId: 1 });
  expect(() => me.ask('a_hero_affixDecompose', { affixArr: [spare, spare] })).toThrow();
  // The reset brings back one spare, not two, and the refused request for two has used up none.
  expect(me.player.count(spare)).toBe(1);
});

test('the skills of the arms strike by chance, as hard as each level says', () => {
  for (const { id, skills } of rowsOf('t_magicKing')) {
    const { skillType, damage, damageScaleA } = rowOf('t_skill', skills!)!;
    expect(skillType).not.toBe(0);
    for (const level of rowsOf('t_magicKingLvl')) {
      // Level 1 deals the base damage and each further level adds the scale once, which must match
      // the level table for every weapon.
      expect(damage! + damageScaleA! * (level.id - 1)).toBe(level.damage![id - 1][1]);
    }
  }
});
