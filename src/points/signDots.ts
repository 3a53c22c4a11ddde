import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import type { DotTable } from './dots';

const signing = () => Game.getEntity('signEntity');

export const signDots = {
  rd_signInList: {
    tells: {
      rd_signInList: () =>
        signing()
          .getSignItems()
          .map(({ state }) => state === CommonState.sign_can),
    },
    // The calendar is not known before the page was opened.
    isLit: () => !signing().isTodaySigned(),
  },
} satisfies DotTable;
