/*
 * Answers the requests that raise the equipment slots of a hero by strengthening, refining, stars,
 * gems and enchanting. The levels lie in arrays of the hero's record, indexed by slot, so they
 * belong to the slot and not to the piece worn in it. A request first has its slot checked, then
 * the table rows and limits, then pays, and only then rolls its luck or raises the level. Keep
 * that order: a refusal must come before the price is taken, and a payment that throws must leave
 * the level as it was.
 */
import { parameters, rowOf } from '../../../content/data';
import { heroEquipIndexKey } from '../../../src/defs/enums/equipment';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { generalPlace, isGeneralEquip } from '../../../src/defs/util/equipSlots';
import { levelForGem } from '../../../src/rules/gems';
import type { Call, Feature } from '../Feature';
import { heroOf } from '../../players/heroOf';
import type { Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { pieceIn } from '../../players/worn';
import { fields, flag, whole } from '../../services/input';
import { chance } from '../../services/luck';
import { refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { heroData, strengthArr } = dsConsts.ExUserData;

/**
 * The same test by which wornSlot accepts a requested index, so both ways of strengthening cover
 * the same slots.
 */
const SLOTS = Object.values(heroEquipIndexKey).filter(isGeneralEquip);

/** What clients hear of a step: the hero, and how the attempt ended where it can fail. */
const outcome = (record: HeroRecord, ...flags: boolean[]) => ({ [heroData]: record, [strengthArr]: flags });

interface SlotArgs {
  heroId?: unknown;
  index?: unknown;
}

/** A slot in which something is worn; only such a slot can be raised. */
function wornSlot(player: Player, { heroId, index }: SlotArgs) {
  const record = heroOf(player, heroId);
  const slot = whole(index);
  // The lines below rely on refuse ending the request; from here on the slot is a valid index into
  // the level arrays.
  if (!isGeneralEquip(slot)) refuse('paramsError');
  const [template] = pieceIn(player, record, slot) ?? refuse('noEquipNow');
  return { record, slot, template };
}

/**
 * Columns that a table row leaves out count as 0, so a step without a price still yields
 * well-formed goods.
 */
const price = (gold = 0, material: number, count = 0): Goods => [
  [item.gold, gold],
  [material, count],
];

function strengthen(player: Player, record: HeroRecord, slot: number): void {
  const levels = record[hero.intensifyArr];
  if (levels[slot] >= parameters[id_c_game.initCfg]![2]!) refuse('strengthMax');
  const row = rowOf('c_lvl', levels[slot]);
  // The row of the present level holds the price of leaving it: going from 4 to 5 is paid by row
  // 4.
  player.pay(price(row?.equipStrengthGold, item.intensify, row?.equipStrengthNum));
  levels[slot]++;
}

/** What one tap strengthens beyond the player's level. */
const FURTHER = 10;

/** One tap brings the worn slots up to the player's level, and from there on step by step. Gold is left for others. */
function limitOfTap({ user: { [user.lvl]: own } }: Player, levels: readonly number[]): number {
  // With a player at level 30, slots at 28 and 35 give a limit of 30, so only the first can rise;
  // slots at 30 and 32 give 40. Without worn slots the minimum is Infinity, which does no harm
  // because the caller then has nothing to raise.
  const lowest = Math.min(...levels);
  return lowest < own ? own : lowest + FURTHER;
}

/** How the slots of a hero's equipment are raised. */
export const forge: Feature = {
  answers: {
    a_hero_strength({ player }, args) {
      const { record, slot } = wornSlot(player, args);
      strengthen(player, record, slot);
      return outcome(record);
    },

    /** The client has planned how far each slot is raised. */
    a_hero_strength2({ player }, { heroId, equip }) {
      const record = heroOf(player, heroId);
      const plan = fields(equip);
      const levels = record[hero.intensifyArr];
      const worn = SLOTS.filter((slot) => pieceIn(player, record, slot));
      // Taken once before anything is raised, since each raise could lift the lowest level and
      // with it the limit.
      const limit = limitOfTap(
        player,
        worn.map((slot) => levels[slot]),
      );
      // Planned slots in which nothing is worn are passed over without a refusal.
      for (const slot of worn.filter((one) => plan[one] !== undefined)) {
        // The plan names target levels, not steps: 50 planned under a limit of 40 ends at 40, and
        // a target at or below the present level costs nothing.
        const level = Math.min(limit, whole(plan[slot], 0, parameters[id_c_game.initCfg]![2]));
        while (levels[slot] < level) strengthen(player, record, slot);
      }
      return outcome(record);
    },

    a_hero_equipRefine({ player, random }, args) {
      const { record, slot } = wornSlot(player, args);
      const levels = record[hero.refineArr];
      const level = levels[slot];
      const row = rowOf('t_strengthRefine', level);
      // The present row gives price and chances, the next one proves that there is a level to
      // reach, so the last row can't be refined.
      if (!row || !rowOf('t_strengthRefine', level + 1)) refuse('refineMax');
      const { needStrLvl = 0, consumeGold, consumeStr, succeedPro, critPro, demotePro } = row;
      if (record[hero.intensifyArr][slot] < needStrLvl) refuse('reinforceRequire', needStrLvl);
      player.pay(price(consumeGold, item.intensify, consumeStr));
      const isRaised = chance(random, succeedPro);
      // A double step needs a row two levels up. If the rows end at 10, a success at 9 leads to 10
      // and no further.
      const isDouble =
        isRaised && chance(random, critPro) && rowOf('t_strengthRefine', level + 2) !== undefined;
      const isDropped = !isRaised && level > 0 && chance(random, demotePro);
      // From level 4 this leads to 5, to 6 with a double, to 3 with a drop, or stays at 4. A drop
      // needs a level above 0, so the result can't become negative.
      levels[slot] += Number(isRaised) + Number(isDouble) - Number(isDropped);
      return outcome(record, isRaised, false, isDouble, isDropped);
    },

    a_hero_upStar({ player }, args) {
      const { record, slot } = wornSlot(player, args);
      const stars = record[hero.starArr];
      // The limit comes from the row of the slot's breakthroughs, not of its stars; without such a
      // row it is 0 and the request is refused.
      const limit = rowOf('c_lvl', record[hero.starTopArr][slot])?.maxUpStarLvl ?? 0;
      if (stars[slot] >= limit) refuse('upStarMax');
      const row = rowOf('c_lvl', stars[slot]);
      player.pay(price(row?.upStarGold, item.starStone, row?.upStarNum));
      stars[slot]++;
      return outcome(record);
    },

    /** Lifts the limit of the stars, if it succeeds. */
    a_hero_starTop({ player, random }, args) {
      const { record, slot } = wornSlot(player, args);
      const breaks = record[hero.starTopArr];
      const row = rowOf('c_lvl', breaks[slot]);
      // The stars must have reached the present limit before it can be lifted.
      if (record[hero.starArr][slot] < (row?.maxUpStarLvl ?? 0)) refuse('canUpStar');
      if (!rowOf('c_lvl', breaks[slot] + 1)?.upStarTop) refuse('upStarTopMax');
      player.pay(price(row?.topCosGold, item.starStone, row?.topCosNum));
      const isRaised = chance(random, row?.succeedPro);
      // A failure costs the price but no level.
      if (isRaised) breaks[slot]++;
      return outcome(record, isRaised);
    },

    a_hero_upGem({ player }, args) {
      const { record, slot } = wornSlot(player, args);
      const gems = record[hero.gemArr];
      // A slot with 0 counts as holding the initial gem of its place, so its first raise goes from
      // that gem to the next id.
      const id = gems[slot] || parameters[id_c_game.gemInitial]![generalPlace(slot)]!;
      const row = rowOf('c_gem', id);
      const next = rowOf('c_gem', id + 1) ?? refuse('gemMax');
      if (player.user[user.lvl] < (levelForGem(parameters[id_c_game.gemLvlLimit]!, next.gemLvl ?? 0) ?? 0))
        refuse('NoLvlOpen');
      // Paid in the item and count of the present gem's row, not of the next one.
      player.pay([[row!.itemID!, row!.count ?? 0]]);
      gems[slot] = id + 1;
      return outcome(record);
    },

    a_hero_enchant: enchant,
  },
};

/** A failure may cost levels, unless the player pays for protection. */
function enchant({ player, random }: Call, args: SlotArgs & { isAvertDrop?: unknown }) {
  const { record, slot, template } = wornSlot(player, args);
  const levels = record[hero.enchantArr];
  const level = levels[slot];
  const row = rowOf('t_itemEquipEnchant', level);
  if (!row || !rowOf('t_itemEquipEnchant', level + 1)) refuse('enchantMax');
  const { level: pieceLevel = 0, magicLvl } = rowOf('t_item', template)!;
  // Without failLvl the level falls back to itself, which means that a failure costs nothing.
  const { equipLvlLimit = 0, avertDrop = 0, failLvl = level } = row;
  if (!magicLvl && pieceLevel < equipLvlLimit) refuse('needEqLvlEnchant', equipLvlLimit);
  player.pay(price(row.needGold, item.devilSoulDust, row.needItem));
  // Protection is charged only where the row has a price for it, and before the roll, so it is
  // spent on a success too.
  const isProtected = avertDrop > 0 && flag(args.isAvertDrop) === 1;
  if (isProtected) player.pay([[item.magicEssence, avertDrop]]);
  const isRaised = chance(random, row.successRate);
  // At level 7 with a failLvl of 5, an unprotected failure leads to 5. Rows without a price for
  // protection don't drop at all.
  const isDropped = !isRaised && avertDrop > 0 && !isProtected && failLvl < level;
  if (isRaised) levels[slot]++;
  if (isDropped) levels[slot] = failLvl;
  return outcome(record, isRaised, isDropped);
}
