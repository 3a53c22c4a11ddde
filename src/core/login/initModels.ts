import { guard } from '../../platform/clock/guard';
import type { ModelName } from '../../defs/models/tables';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { Game } from '../app/Game';
import type { Model } from '../model/Model';

const { user, heroList, copyProgressList, openTime } = dsConsts.LoginData;

export type LoginData = Readonly<Record<number, unknown>>;
type Step = readonly [model: ModelName, ...fields: number[]];

/** What each model takes from the login data. Later ones read the state of earlier ones. */
export const PLAYER_MODELS: readonly Step[] = [
  ['userEntity', user],
  ['bagEntity', user],
  ['equipEntity', user],
  ['medalEntity', user],
  ['heroManagerEntity', user, heroList],
  ['employEntity', user],
  ['pkOutEntity'],
  ['rebirthEntity', user],
  ['achieveEntity', user],
  ['armyGradeEntity', user],
  ['cybEntity', user],
  ['arenaEntity'],
  ['copyEntity', copyProgressList],
  ['signEntity', user],
  ['demonLotusEntity'],
  ['heartStuntEntity'],
  ['shopEntity'],
  ['nobleEntity', user],
];

/** The models that are initialised after the player was welcomed. */
export const WORLD_MODELS: readonly Step[] = [
  ['activityEntity', user],
  ['timeEntity', openTime],
];

/** An exception in one model's `init` does not stop the others. Some services write null for an empty list. */
export function initModels(steps: readonly Step[], login: LoginData): void {
  for (const [name, ...fields] of steps) {
    const model: Model = Game.getEntity(name);
    guard(model, () => model.init(...fields.map((field) => login[field] ?? undefined)));
  }
}
