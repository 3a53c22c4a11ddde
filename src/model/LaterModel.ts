import type { PlainRecord } from '../core/base/values';
import { ServingModel } from '../core/model/FeatureModel';
import type { Model } from '../core/model/Model';

/**
 * A model whose feature is still to come: it keeps its fields of the player's record, and has no answer to
 * anything yet.
 */
export function later(...fields: number[]): new () => Model {
  return class LaterModel extends ServingModel<never> {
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
