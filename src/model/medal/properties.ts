/*
 * Works out the properties that medals, capsules and the cup give, for display. `levelRowOf` finds
 * the row of a medal's level, `getStrProperty` raises the medal's own properties by the strength
 * of that row, and `getTotalPrintProperty` passes these lists on with the capsules and the cup.
 * Nothing is stored, so each call follows the current medal data.
 */
import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_t_collector,
  cfg_t_itemAttribute,
  cfg_t_medal,
  cfg_t_medalLvl,
  t_collector_propertys,
  t_itemAttribute_addition,
  t_itemAttribute_propertys,
  t_medal_propertys,
  t_medalLvl_strengthPro,
} from '../../defs/tables/columns';
import { LEVEL_ROWS, medalTotals, raisedBy, sumProperties } from '../../rules/medals';
import { getCombatByPropObj } from '../../rules/player';
import type { MedalEntity } from './MedalEntity';

const cupProperties = (level: number): Pairs =>
  getItemById(cfg_t_collector, level)?.[t_collector_propertys] ?? [];

/** What the screens say that medals give. Properties that nothing raises are left out of all lists. */
export class MedalProperties {
  /** A medal that is not active stands at its level 0. */
  levelRowOf(this: MedalEntity, medalId: number): number {
    // With 100 rows to a medal, medal 3 without an entry stands at row 300.
    return this.medalData[medalId]?.[0] ?? medalId * LEVEL_ROWS;
  }

  /**
   * Without a level row the list is empty, even if the medal has properties of its own. This
   * happens when the level after the last is asked for.
   */
  getStrProperty(medalId: number, rowId: number): Pairs {
    const level = getItemById(cfg_t_medalLvl, rowId);
    const own = getItemById(cfg_t_medal, medalId)?.[t_medal_propertys] ?? [];
    return level ? sumProperties(raisedBy(own, level[t_medalLvl_strengthPro] ?? 0)) : [];
  }

  /**
   * `next` adds 1 to the row id, so a medal at row 301 is valued as at 302.
   */
  calMedalCombatById(this: MedalEntity, medalId: number, next = false): number {
    const properties = this.getStrProperty(medalId, this.levelRowOf(medalId) + Number(next));
    return getCombatByPropObj(Object.fromEntries(properties) as Record<number, number>);
  }

  /** Medals that have ended count until the server takes them away. */
  getTotalPrintProperty(this: MedalEntity): Pairs {
    const medals = Object.keys(this.medalData).map((id) => this.getStrProperty(+id, this.levelRowOf(+id)));
    // A capsule without a table row keeps its count of uses but adds nothing.
    const capsules = Object.entries(this.getMedalCapsuleData()).map(([id, times]) => {
      const row = getItemById(cfg_t_itemAttribute, id);
      return {
        props: row?.[t_itemAttribute_propertys] ?? [],
        addition: row?.[t_itemAttribute_addition] ?? 0,
        times,
      };
    });
    return medalTotals(medals, capsules, cupProperties(this.getMedalCupLv()));
  }

  /** The totals with the next cup. */
  getCupAddProperty(this: MedalEntity, level: number): Pairs {
    const now = new Map(cupProperties(level).map(([id, value]) => [id, value]));
    // The totals already contain the present cup, so only the difference is added: 100 now and 150
    // next give 50. A property missing from the present cup counts from 0, and a 0 in the next row
    // stays 0 and does not turn into a loss. After the last level there are no rises, and the
    // totals stay as they are.
    const rises = cupProperties(level + 1).map(([id, value]) => [id, value && value - (now.get(id) ?? 0)]);
    return sumProperties(this.getTotalPrintProperty(), rises);
  }
}
