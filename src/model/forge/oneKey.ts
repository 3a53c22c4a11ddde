/*
 * Works out how far one tap can strengthen a hero's worn slots and asks the server for the result.
 * The command hands the selected hero to the planner, which simulates one step after another on
 * local copies of the player's gold and stones. The finished plan leads to a tip, a message about
 * the first shortage, or a request carrying the new levels. Nothing is deducted here; the server's
 * answer updates the hero through `raisedAsData`.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { CommonState } from '../../defs/consts/states';
import { getForgeEquipList } from './slots';
import { strengthLimit, strengthPrice } from './strengthening';
import { raisedAsData } from './track';

const { gold: GOLD, intensify: STONE } = spItemIdKey;

/** What one tap can strengthen. */
export interface StrengthPlan {
  /** New levels by slot. */
  targetObj: Record<number, number>;
  strengthAllFull: boolean;
  /** Whether the very first step can be paid, and what is missing for it. */
  goldEnoughOnce: boolean;
  goldOnceNeed: number;
  strengthEnoughOnce: boolean;
  strengthOnceNeed: number;
}

/** Raises the lowest slot again and again, as long as the player can pay and until one reaches the top. */
export function calOneKeyEquipStrenth(hero: HeroEntity): StrengthPlan {
  const limit = strengthLimit();
  // Empty slots and slots at the limit drop out. The rest are copied into small objects, so the
  // loop can raise `level` without touching the hero.
  const slots = getForgeEquipList(hero)
    .filter(({ state, strengthLvl }) => state === CommonState.equip_wear && strengthLvl < limit)
    .map(({ part, strengthLvl }) => ({ part, level: strengthLvl }));
  const plan: StrengthPlan = {
    targetObj: {},
    strengthAllFull: slots.length === 0,
    goldEnoughOnce: false,
    goldOnceNeed: 0,
    strengthEnoughOnce: false,
    strengthOnceNeed: 0,
  };
  const player = Game.getEntity('userEntity');
  let [gold, stones] = [player.getItemNum(GOLD), player.getItemNum(STONE)];
  while (slots.length > 0) {
    // The strict comparison keeps the earlier slot on a tie: levels 3, 2, 2 become 3, 3, 2, then
    // 3, 3, 3, and only then 4, 3, 3.
    const lowest = slots.reduce((best, slot) => (slot.level < best.level ? slot : best));
    const price = strengthPrice(lowest.level);
    if (gold < price.gold) {
      // A shortage is noted only before the first affordable step. Running out later just ends the
      // plan with the levels reached so far.
      if (!plan.goldEnoughOnce) plan.goldOnceNeed = price.gold - gold;
      break;
    }
    plan.goldEnoughOnce = true;
    if (stones < price.count) {
      if (!plan.strengthEnoughOnce) plan.strengthOnceNeed = price.count - stones;
      break;
    }
    plan.strengthEnoughOnce = true;
    gold -= price.gold;
    stones -= price.count;
    plan.targetObj[lowest.part] = ++lowest.level;
    // A full slot stays in `slots`, so without this stop a lone slot at the limit would be raised
    // past it. It also ends the loop when steps cost nothing.
    if (lowest.level >= limit) break;
  }
  return plan;
}

/** Strengthens all slots at once. */
export const oneKey = {
  commands: {
    [cmdID.equipStrenght2]: (heroes: HeroManagerEntity) => {
      const { selectedHero: hero } = heroes;
      if (!hero) return;
      const plan = calOneKeyEquipStrenth(hero);
      // This must be asked first, because with no slot to raise both `EnoughOnce` flags are still
      // false and would be reported as shortages of 0.
      if (plan.strengthAllFull) heroes.tips(getLang(Lang.allStrengthened));
      else if (!plan.goldEnoughOnce) heroes.error(id_c_msgCode.gainWay, [GOLD, plan.goldOnceNeed]);
      else if (!plan.strengthEnoughOnce) heroes.error(id_c_msgCode.gainWay, [STONE, plan.strengthOnceNeed]);
      else heroes.ask(cmdID.equipStrenght2, 'a_hero_strength2', { heroId: hero.id, equip: plan.targetObj });
    },
  },
  answers: { [cmdID.equipStrenght2]: raisedAsData },
} satisfies Feature<'heroManagerEntity'>;
