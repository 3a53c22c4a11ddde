/*
 * Tells which parts of the inherited gear can be composed or raised, and marks the spare pieces in
 * the bag. The list hands on the index as the screen gave it, without placeOf, and the two buttons
 * pass null as the place.
 */
import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import type { Place } from '../model/hero/steps';
import type { DotTable } from './dots';
import { type AboutHero, heroes } from './heroes';

const spare = () => Game.getEntity('equipEntity').getInheritEquipBag();

const canCompose = (index: Place, part: number): boolean =>
  heroes().checkInheritEquipCompose(index, part).success;
const canRaise = (index: Place, part: number): boolean => heroes().checkInheritEquipUp(index, part).success;

/** The heroes' inherited gear, and the pieces that nobody wears. */
export const inheritDots = {
  // Each part tells a record with a single point: rd_default1 in the compose state, rd_default2 in
  // any other. Buttons above still light, because lights also searches nested records.
  rd_inheritEquipList: ({ index }: AboutHero) =>
    heroes()
      .getInheritEquipList(index)
      .map(({ part, state }) =>
        state === CommonState.eq_inherit_compose
          ? { [dot.rd_default1]: canCompose(index, part) }
          : { [dot.rd_default2]: canRaise(index, part) },
      ),
  rd_inheritGrpup1: {
    tells: {
      rd_inheritCompose: ({ part }: { part: number }) => canCompose(null, part),
      rd_inheritUpgrade: ({ part }: { part: number }) => canRaise(null, part),
    },
  },
  // Every spare piece is marked, so an empty bag tells an empty list.
  rd_inheritBagList: () => spare().map(() => ({ [dot.rd_default3]: true })),
  rd_inheritBag: { always: true, tells: { rd_inheritBag: () => spare().length > 0 } },
} satisfies DotTable;
