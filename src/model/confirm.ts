import type { Model } from '../core/model/Model';

/** Shows the question of a message code; `goOn` runs when the player confirms. */
export function confirm(model: Model, code: number, data: readonly unknown[], goOn: () => void): void {
  model.error(code, data, (answer: string) => {
    if (answer === 'yes') goOn();
  });
}
