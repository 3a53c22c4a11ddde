import { Game } from '../../core/app/Game';
import { id_c_msgCode } from '../../defs/tables/rowIds';

/** Opens the gain ways of an item that the player lacks. */
export function raiseGainWay(itemId: number, missing = 1): void {
  Game.instance.error({ id: id_c_msgCode.gainWay, data: [itemId, missing] });
}
