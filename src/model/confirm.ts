import type { Model } from '../core/model/Model';
import { id_c_msgCode } from '../defs/tables/rowIds';
import { player } from './player';

/** Shows the question of a message code; `goOn` runs when the player confirms. */
export function confirm(model: Model, code: number, data: readonly unknown[], goOn: () => void): void {
  model.error(code, data, (answer: string) => {
    if (answer === 'yes') goOn();
  });
}

/**
 * Asks whether diamonds shall be spent. The price is the question's first value. When it has risen before the player
 * confirms, he is asked anew.
 */
export function confirmPaid(
  model: Model,
  code: number,
  dataNow: () => readonly [price: number, ...more: unknown[]],
  goOn: () => void,
): void {
  const data = dataNow();
  confirm(model, code, data, () => {
    const [price] = dataNow();
    if (price > data[0]) confirmPaid(model, code, dataNow, goOn);
    else if (player().getDiamond() < price) model.error(id_c_msgCode.noDiamond);
    else goOn();
  });
}
