import type { Model } from '../core/model/Model';

/** Asks the player with the text of a message code, and goes on when he says yes. */
export function confirm(model: Model, code: number, data: readonly unknown[], goOn: () => void): void {
  model.error(code, data, (answer: string) => {
    if (answer === 'yes') goOn();
  });
}
