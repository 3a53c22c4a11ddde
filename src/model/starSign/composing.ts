/*
 * Lists the star souls that can be composed, tests whether the bag covers their materials and
 * sends the request. The tree is a flat list in which the levels of the one unfolded kind follow
 * their parent row. Asking for the tree stores that kind on the model, and the answer to composing
 * uses it to publish the same view again. The tree, the hint and the command all rest on the same
 * shortage test.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { starSoulTypeKey as kind } from '../../defs/enums/heroes';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_starSoul_id,
  c_starSoul_lvl,
  c_starSoul_needItems,
  c_starSoul_type,
  cfg_c_starSoul,
  cfg_t_item,
} from '../../defs/tables/columns';
import { createNeedItems } from '../../rules/item/costs';
import { allows, type CheckResult, resultOf, shortOfAny } from '../check';
import type { HeartStuntEntity } from './HeartStuntEntity';

type SoulRow = Row<'c_starSoul'>;

/** The kinds in their order, each with the highest level that shows while no higher one can be composed. */
const showMaxLv = [
  [kind.xiuLuo, 6],
  [kind.taiTan, 6],
  [kind.shengBi, 6],
  [kind.jiMie, 5],
] as const;

/** A row of the tree: a kind, or one level of the unfolded kind. */
export type Branch = { index: number; type: number; isSelect: boolean } & (
  { isParent: true } | { isParent: false; itemId: number; itemCfg: Row<'t_item'>; lv: number }
);

const levelOf = (soul: SoulRow): number => soul[c_starSoul_lvl] ?? 0;
/**
 * Without a type the souls of all kinds are returned.
 */
const soulsOf = (type: number | undefined): SoulRow[] =>
  findItems(cfg_c_starSoul, (soul) => type === undefined || soul[c_starSoul_type] === type);
const hasMaterials = (soul: SoulRow): boolean => !shortOfAny(soul[c_starSoul_needItems]);

/**
 * A soul's id is also its item id, so every soul row needs an item row with the same id.
 */
const withItem = (starSoulCfg: SoulRow) => ({
  starSoulCfg,
  itemCfg: getItemById(cfg_t_item, starSoulCfg[c_starSoul_id])!,
});

function levelsOf(type: number, usualTop: number): SoulRow[] {
  const souls = soulsOf(type);
  // The top rises to the highest level with enough materials and never falls below the usual one.
  // With a usual top of 6 and materials for level 8, levels 2 to 8 show, level 7 included even if
  // it cannot be paid for.
  const top = Math.max(usualTop, ...souls.filter(hasMaterials).map(levelOf));
  // Level 1 is left out, as there is no lower soul to make it from. The filter yields a new array,
  // so sorting leaves the source list as it was.
  return souls
    .filter((soul) => levelOf(soul) > 1 && levelOf(soul) <= top)
    .sort((a, b) => levelOf(a) - levelOf(b));
}

/** Higher star souls are made of lower ones. */
export class Composing {
  getStarSoulComposeList(unfolded: number): Branch[] {
    const tree: Branch[] = [];
    for (const [type, usualTop] of showMaxLv) {
      // The length before the push is the row's own position, which keeps index equal to the place
      // in the list.
      tree.push({ index: tree.length, type, isParent: true, isSelect: type === unfolded });
      // Only the unfolded kind adds levels; a value that matches no kind, such as -1, leaves just
      // the four parents.
      for (const soul of type === unfolded ? levelsOf(type, usualTop) : []) {
        const level = { itemId: soul[c_starSoul_id], itemCfg: withItem(soul).itemCfg, lv: levelOf(soul) };
        tree.push({ index: tree.length, type, isParent: false, isSelect: false, ...level });
      }
    }
    return tree;
  }

  /** Of any kind when none is named. */
  checkHaveStarSoulCompose(type?: number): boolean {
    // Souls without a list of materials are passed over, or they would count as composable for
    // lack of any shortage.
    return soulsOf(type).some((soul) => soul[c_starSoul_needItems]?.length && hasMaterials(soul));
  }

  checkStarSoulCompose(starSoulId: number): CheckResult {
    // The shortage itself becomes the reason of the refusal, where the tree needs only a yes or
    // no.
    return resultOf(shortOfAny(getItemById(cfg_c_starSoul, starSoulId)?.[c_starSoul_needItems]));
  }
}

export const composing = {
  values: {
    cp_starSoulComposeList: (
      signs: HeartStuntEntity,
      { starSoulType }: { starSoulType: number },
    ): Branch[] => {
      // Kept for the answer below, which has no kind of its own to go by.
      signs.m_starSoulType = starSoulType;
      return signs.getStarSoulComposeList(starSoulType);
    },
    cp_getCurComposeInfo: (_signs: HeartStuntEntity, { itemId }: { itemId: number }) => {
      const soul = getItemById(cfg_c_starSoul, itemId);
      // The soul one level lower of the same kind is the one shown as the starting point: level 4
      // for level 5. If there is none, or the id is unknown, the value is undefined.
      const lower = soul && soulsOf(soul[c_starSoul_type]).find((one) => levelOf(one) === levelOf(soul) - 1);
      if (!lower) return undefined;
      const needItems = createNeedItems(soul[c_starSoul_needItems], Game.getEntity('bagEntity').bag);
      return { preData: withItem(lower), curData: withItem(soul), needItems };
    },
  },

  commands: {
    [cmdID.levelUpStarSoul]: (signs: HeartStuntEntity, { starSoulId }: { starSoulId: number }): void => {
      // The materials are tested at the moment of asking, whatever the tree showed earlier.
      if (!allows(signs, signs.checkStarSoulCompose(starSoulId))) return;
      signs.ask(cmdID.levelUpStarSoul, 'a_heartStunt_levelUpStarSoul', { starSoulId: String(starSoulId) });
    },
  },

  answers: {
    [cmdID.levelUpStarSoul]: (signs: HeartStuntEntity, answer: PlainRecord = {}): PlainRecord => {
      // Composing changes the bag and with it the highest level to show, so the whole tree is
      // built again.
      signs.publish('cp_starSoulComposeList', { starSoulType: signs.m_starSoulType });
      return answer;
    },
  },
} satisfies Feature<'heartStuntEntity'>;
