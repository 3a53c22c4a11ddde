import { Game } from '../core/app/Game';
import type { ModelOf } from '../core/model/Models';

/** Screens that work on one hero may name his place; else it is the selected one. */
export interface AboutHero {
  index?: number | null;
}

export const heroes = (): ModelOf<'heroManagerEntity'> => Game.getEntity('heroManagerEntity');

export const placeOf = ({ index }: AboutHero): number => index ?? heroes().selectedIndex;

/** What the screens of a hero's parts are told of each part. */
export interface PartDot {
  part: number;
  red: boolean;
}
