/*
 * Looks up the user entity afresh on each call, caching nothing.
 */
import { Game } from '../core/app/Game';
import type { ModelOf } from '../core/model/Models';

export const player = (): ModelOf<'userEntity'> => Game.getEntity('userEntity');
