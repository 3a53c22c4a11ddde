/*
 * Keeps a level and its experience points, and shows what the next level brings and costs. Server
 * records reach init through the answers, which then publish the view that wall builds from the
 * two fields and the tables. The level-up command sends a request and changes nothing itself; the
 * new values come with the answer.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID, prop_CYBEntity as key } from '../../defs/models/cybEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_cyb, cfg_t_item, t_cyb_exp } from '../../defs/tables/columns';
import { addNeedItems, type NeedItem } from '../../defs/util/items';

declare module '../../core/model/Models' {
  interface Models {
    cybEntity: CYBEntity;
  }
}

export interface WallLevel {
  cybLvl: number;
  curCyInfo: Row<'t_cyb'> | null;
  /** `null` at the highest level. */
  nextCyInfo: Row<'t_cyb'> | null;
  /** What the next level costs. */
  cybPoint: Record<number, NeedItem>;
  cybExp: number;
}

function wall(model: CYBEntity): WallLevel {
  // The view treats a missing or zero level as 1 and so looks up the rows of 1 and 2.
  const cybLvl = model.cybLvl || 1;
  const cybExp = model.cybExp ?? 0;
  const [curCyInfo, nextCyInfo] = [cybLvl, cybLvl + 1].map((id) => getItemById(cfg_t_cyb, id));
  const cybPoint: Record<number, NeedItem> = {};
  const point = getItemById(cfg_t_item, spItemIdKey.cybExp);
  const cost = curCyInfo?.[t_cyb_exp];
  // At a level without a cost, or when the item has no row, cybPoint stays empty.
  if (cost && point) addNeedItems(cybPoint, spItemIdKey.cybExp, cost, point, cybExp);
  return { cybLvl, curCyInfo, nextCyInfo, cybPoint, cybExp };
}

function update(model: CYBEntity, record?: PlainRecord): void {
  // The view reads the model, so the record has to go in before the publishing.
  model.init(record);
  model.publish('cp_cyb');
}

const growing = {
  values: { cp_cyb: wall },
  commands: { [cmdID.lvUp]: (model: CYBEntity) => model.ask(cmdID.lvUp, 'a_achieve_cybLevelUp', {}) },
  answers: { [cmdID.update]: update, [cmdID.lvUp]: update },
} satisfies Feature<'cybEntity'>;

/** The dimension wall: points from daily tasks raise its level, which makes the heroes stronger. */
export class CYBEntity extends FeatureModel('cybEntity', key, { growing }) {
  /** Takes its fields out of the player's record. */
  override init(record: PlainRecord = {}): void {
    // Fields absent from the record keep their values, so a partial record, or none, erases
    // nothing.
    for (const field of [key.cybLvl, key.cybExp]) if (field in record) this.setOne(field, record[field]);
  }

  get cybLvl(): number | undefined {
    return this.get(key.cybLvl);
  }
  get cybExp(): number | undefined {
    return this.get(key.cybExp);
  }

  /** Whether the next level can be paid. */
  checkCYBbtn(): boolean {
    const level = this.cybLvl ?? 0;
    const row = getItemById(cfg_t_cyb, level);
    if (!row || !getItemById(cfg_t_cyb, level + 1)) return false;
    // Missing points count as -1, so that even a cost of 0 is not met before they are known: -1 >=
    // 0 is false.
    return (this.cybExp ?? -1) >= (row[t_cyb_exp] ?? 0);
  }
}
