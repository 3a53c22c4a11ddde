/*
 * Keeps the badge and the codex of a hero: activates them, feeds them with materials and turns
 * their levels into properties. Both share one array in the hero's record, with level and
 * experience of side 0 followed by those of side 1, hence the `side * 2` throughout. A side has to
 * be activated, which lifts it from level 0 to 1, before it can be fed.
 */
import { parameters, rowOf } from '../../../content/data';
import { heroPropKey as prop } from '../../../src/defs/enums/heroes';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { readGroups } from '../../../src/rules/text/parameters';
import { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { fields, key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const hero = dsConsts.HeroEntity;

/** Badge and codex, by the index under which they travel. */
const SIDES = [
  {
    exp: 'badgeExp',
    food: 5,
    columns: {
      attackTemp: prop.attackTemp,
      attack: prop.attackScale2,
      defence: prop.defenceScale2,
      critical: prop.criticalScale2,
      hit: prop.hitScale2,
    },
  },
  {
    exp: 'codeExp',
    food: 6,
    columns: {
      maxHpTemp: prop.maxHpTemp,
      maxHp: prop.maxHpScale2,
      magicDefence: prop.magicDefenceScale2,
      disCritical: prop.disCriticalScale2,
      dodge: prop.dodgeScale2,
    },
  },
] as const;

export const holyProperties = (record: HeroRecord): Pairs =>
  SIDES.flatMap(({ columns }, side) => {
    // Level 0 is looked up as well, so the table needs a row for it.
    const row = rowOf('t_holyStrength', record[hero.holyArr][side * 2])!;
    return Object.entries(columns).map(([column, id]) => [id, row[column as keyof typeof columns] ?? 0]);
  });

export function activateHoly(record: HeroRecord, side: number): void {
  if (record[hero.holyArr][side * 2] > 0) refuse('isActivate');
  record[hero.holyArr][side * 2] = 1;
}

/** Experience beyond a level counts towards the next one. */
export function feedHoly(player: Player, record: HeroRecord, side: number, sent: unknown): void {
  const { exp: column, food } = SIDES[side];
  let [level, exp] = record[hero.holyArr].slice(side * 2);
  // This and `need` read the variable `level` anew at each call, so they follow it while the loop
  // below raises it.
  const isTop = (): boolean => !rowOf('t_holyStrength', level + 1);
  const need = (): number => rowOf('t_holyStrength', level)![column]!;
  if (level === 0) refuse('noActivate');
  if (isTop()) refuse('lvlMaxed');
  const worths = readGroups(parameters[id_c_game.holyEquip]![food], ',', ':');
  const meal = Object.entries(fields(sent));
  if (meal.length === 0) refuse('paramsError');
  for (const [id, count] of meal) {
    const [material, worth] = worths.find(([one]) => one === key(id)) ?? refuse('paramsError');
    // Counts below 1 are refused here, before they could add experience.
    player.pay([[material, whole(count, 1)]]);
    exp += worth * whole(count);
  }
  // The body runs before `level++`, so the price is that of the level being left. If level 1 needs
  // 100 and level 2 needs 150, 270 points lead from level 1 to level 3 with 20 left.
  for (; !isTop() && exp >= need(); level++) exp -= need();
  // At the top level the rest is dropped, though its materials are paid.
  record[hero.holyArr].splice(side * 2, 2, level, isTop() ? 0 : exp);
}
