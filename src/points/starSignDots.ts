/*
 * Decides the dots for star signs, from the list of signs down to single souls. A sign's second
 * dot asks rd_starGroup1 through any(), which leads on to the upgrade and the tray of that sign,
 * so starIndex has to be handed along. Souls offered for a slot are compared here by isBetter and
 * kindOf; the rest is answered by the entity.
 */
import { Game } from '../core/app/Game';
import { CommonState as state } from '../defs/consts/states';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import { isBetter, kindOf } from '../model/starSign/tray';
import { any, type DotTable } from './dots';

const signs = () => Game.getEntity('heartStuntEntity');

interface AboutSign {
  starIndex?: number;
}

/** A slot can be opened, filled or improved. */
const CALLING: ReadonlySet<number> = new Set([
  state.star_soul_unlock,
  state.star_soul_wearing,
  state.star_soul_change,
]);

/**
 * Signs in neither state get two false marks, and the checks of rd_starGroup1 run only for those
 * in the normal state.
 */
const getStarSpriteList = () =>
  signs()
    .getStarSpriteList()
    .map(({ index: starIndex, state: placeIs }) => ({
      [dot.rd_default1]: placeIs === state.heart_stunt_sign,
      [dot.rd_default2]: placeIs === state.heart_stunt_normal && any('rd_starGroup1')({ starIndex }),
    }));

/** The best offer that beats the worn soul; for an empty slot the best of each kind. */
function getStarSoulChangeList({
  slotIndex,
  curId,
}: {
  slotIndex: number;
  curId?: number | null;
}): boolean[] {
  // find takes the first match, so the list has to come best first. With kinds a, a, b and an
  // empty slot the flags are true, false, true; with a worn soul at most one is true.
  const offers = signs().getStarSoulChangeList(slotIndex);
  return offers.map(
    (offer) => offer === offers.find((one) => (curId ? isBetter(one, curId) : kindOf(one) === kindOf(offer))),
  );
}

export const checkStarSpriteList = (): boolean => any('rd_starSpriteList')({});

/** Star signs and their souls. */
export const starSignDots = {
  rd_starSpriteList: getStarSpriteList,
  rd_starGroup1: { tells: { rd_starLight: any('rd_starUpgrade'), rd_starTray: any('rd_starTrayGroup1') } },
  rd_starUpgrade: ({ starIndex = 0 }: AboutSign) => signs().checkStarUpgrade(starIndex).success,
  rd_starTrayGroup1: {
    tells: {
      rd_starTrayList: ({ starIndex = 0 }: AboutSign) =>
        signs()
          .getStarSoulSlotList(starIndex)
          .map((slot) => CALLING.has(slot.state)),
      rd_starTrayCompose: () => signs().checkHaveStarSoulCompose(),
    },
  },
  rd_starTrayChange: ({ starSoulId }: { starSoulId: number }) => signs().checkStarSoulChange(starSoulId),
  rd_starSoulChangeList: getStarSoulChangeList,
  // A parent row asks by type, an ordinary row by item.
  rd_starSoulComposeList: ({ starSoulType }: { starSoulType: number }) =>
    signs()
      .getStarSoulComposeList(starSoulType)
      .map((row) =>
        row.isParent
          ? signs().checkHaveStarSoulCompose(row.type)
          : signs().checkStarSoulCompose(row.itemId).success,
      ),
  rd_starSoulCompose: ({ starSoulId }: { starSoulId: number }) =>
    signs().checkStarSoulCompose(starSoulId).success,
} satisfies DotTable;
