/*
 * Keeps the player's military rank and points, and decides whether the next rank can be bought.
 * Both figures come from the player's record; the table gives the prices. A rise is checked here
 * before it is requested, and its answer stores the new figures before the view is published with
 * isUp set.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID, prop_ArmyGradeEntity as key } from '../../defs/models/armyGradeEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_junxian, t_junxian_exp } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { allows, type CheckResult, needOf, resultOf } from '../check';

declare module '../../core/model/Models' {
  interface Models {
    armyGradeEntity: ArmyGradeEntity;
  }
}

export interface MilitaryRank {
  lv: number;
  curCfg: Row<'t_junxian'> | null;
  /** `null` at the highest rank. */
  nextCfg: Row<'t_junxian'> | null;
  /** What the next rank costs, by item. */
  needItem: Record<number, NeedItem>;
  isMax: boolean;
  /** The player has just risen to it. */
  isUp: boolean;
}

/**
 * The price of leaving rank `lv`, found in that rank's own row and not in the next one. It is 0 if
 * the row is missing.
 */
const priceOf = (lv: number): number => getItemById(cfg_t_junxian, lv)?.[t_junxian_exp] ?? 0;

function rank(
  { jxLvl: lv, jxExp }: ArmyGradeEntity,
  { isUp = false }: { isUp?: boolean } = {},
): MilitaryRank {
  // For rank 2 these are rows 2 and 3. A missing second row marks the highest rank, which then
  // needs no items.
  const [curCfg, nextCfg] = [lv, lv + 1].map((id) => getItemById(cfg_t_junxian, id));
  const needItem: MilitaryRank['needItem'] = nextCfg
    ? { [item.jxExp]: needOf(item.jxExp, priceOf(lv), jxExp) }
    : {};
  return { lv, curCfg, nextCfg, needItem, isMax: !nextCfg, isUp };
}

const rising = {
  values: { cp_armyGrade: rank },
  commands: {
    [cmdID.lvUp]: (model: ArmyGradeEntity): void => {
      if (allows(model, model.checkPkMilitaryUp())) model.ask(cmdID.lvUp, 'a_achieve_jxLevelUp');
    },
  },
  answers: {
    [cmdID.lvUp]: (model: ArmyGradeEntity, fields: PlainRecord = {}): void => {
      // Comes before publishing, so the view shows the rank just reached.
      model.init(fields);
      model.publish('cp_armyGrade', { isUp: true });
    },
    // Stores the news without a view; isUp is left to the lvUp answer.
    [cmdID.update]: (model: ArmyGradeEntity, fields: PlainRecord = {}): void => model.set(fields),
  },
} satisfies Feature<'armyGradeEntity'>;

/** The military rank, which is bought with points from fights against other players. */
export class ArmyGradeEntity extends FeatureModel('armyGradeEntity', key, { rising }) {
  /** Takes its fields out of the player's record. */
  override init(record: PlainRecord = {}): void {
    // Fields absent from the record keep their values, so an answer with only one of them does not
    // wipe the other.
    for (const field of [key.jxLvl, key.jxExp]) if (field in record) this.setOne(field, record[field]);
  }

  get jxLvl(): number {
    // With `||`, a stored 0 counts as the first rank too, just like a missing value.
    return this.get<number>(key.jxLvl) || 1;
  }
  get jxExp(): number {
    return this.get<number>(key.jxExp) ?? 0;
  }

  checkPkMilitaryUp(): CheckResult {
    // Has to come first: the last rank may carry a price of its own, and enough points would
    // otherwise seem to allow a rise.
    if (!getItemById(cfg_t_junxian, this.jxLvl + 1)) return resultOf([code.jxMaxed]);
    return resultOf(priceOf(this.jxLvl) > this.jxExp ? [code.cupValueNotEnough] : undefined);
  }
}
