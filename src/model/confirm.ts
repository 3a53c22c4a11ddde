import type { Model } from '../core/model/Model';
import { id_c_msgCode } from '../defs/tables/rowIds';
import { player } from './player';

/** Shows the question of a message code; `goOn` runs when the player confirms. */
export function confirm(model: Model, code: number, data: readonly unknown[], goOn: () => void): void {
  model.error(code, data, (answer: string) => {
    if (answer === 'yes') goOn();
  });
}

/** Asks whether diamonds shall be spent, unless the player has too few. The price is the question's first value. */
export function confirmPaid(
  model: Model,
  code: number,
  price: number,
  goOn: () => void,
  ...more: unknown[]
): void {
  if (player().getDiamond() < price) model.error(id_c_msgCode.noDiamond);
  else confirm(model, code, [price, ...more], goOn);
}
