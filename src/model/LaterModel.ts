import type { PlainRecord } from '../core/base/values';
import { ServingModel } from '../core/model/FeatureModel';
import type { ModelName } from '../defs/models/tables';

/**
 * A model whose feature is still to come: it keeps its fields of the player's record, and has no answer to
 * anything yet.
 */
export function later<N extends ModelName>(...fields: number[]): new () => ServingModel<N> {
  return class LaterModel extends ServingModel<N> {
    constructor() {
      super({} as never, []);
    }

    override init(player?: PlainRecord): void {
      const kept: PlainRecord = {};
      for (const field of fields) if (player?.[field] !== undefined) kept[field] = player[field];
      this.set(kept);
    }
  };
}
