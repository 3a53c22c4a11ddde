import { prop_ArenaEntity } from '../../defs/models/arenaEntity';
import type { ArgName, Route } from '../../defs/protocol/routeArgs';
import type { ArenaCommand } from './feature';
import { ranking } from './ranking';
import { FeatureModel } from '../FeatureModel';

declare module '../../core/model/Models' {
  interface Models {
    arenaEntity: ArenaEntity;
  }
}

/** The player's place among the fighters of the arena. */
export class ArenaEntity extends FeatureModel<'arenaEntity'> {
  constructor() {
    super(prop_ArenaEntity, [ranking]);
  }

  /** Sends a request with its named arguments. */
  ask<R extends Route>(
    command: ArenaCommand,
    route: R,
    args?: { readonly [A in ArgName<R>]?: unknown },
  ): void {
    this.send(command, route, args);
  }
}
