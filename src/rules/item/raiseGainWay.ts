import { Game } from '../../core/app/Game';
import { id_c_msgCode } from '../../defs/tables/rowIds';

/** Tells the player where to get what he is short of. */
export function raiseGainWay(itemId: number, missing = 1): void {
  Game.instance.error({ id: id_c_msgCode.gainWay, data: [itemId, missing] });
}
