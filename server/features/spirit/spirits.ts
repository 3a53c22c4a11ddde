/*
 * Lets heroes open spirit slots and take pieces off, and draws new pieces from the treasury. A
 * slot is open when its key is in the hero's `equipData`, and the value there is the piece worn or
 * 0. Whatever changes the pieces must call `activateSuits` afterwards, because the suits are
 * stored with the hero and `properties` reads them from there.
 */
import { parameters, rowOf } from '../../../content/data';
import { spiritProperties } from '../../../content/spoils';
import { spiritId, TREASURY } from '../../../content/tables/spirit';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { Random } from '../../../src/platform/clock/random';
import { spiritEquipCheckMap } from '../../../src/defs/consts/slots';
import { heroEquipIndexKey as slot } from '../../../src/defs/enums/equipment';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { getEquipTypeByPart } from '../../../src/defs/util/equipSlots';
import { spiritOpening, spiritRefusal } from '../../../src/rules/spirits';
import type { Feature } from '../Feature';
import { heroOf } from '../../players/heroOf';
import { isOpen, meets } from '../../players/openings';
import { type Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { pieceIn, putOn } from '../../players/worn';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { activateSuits, SPIRIT_PARTS, spiritsOf, suitProperties } from './suits';

const hero = dsConsts.HeroEntity;
const { extData } = dsConsts.ExUserData;
const { lotteryItemsArr } = dsConsts.ExActivityData;

/**
 * The item that pays for a draw, and how many of it one draw takes.
 */
const [CORE, CORES_A_DRAW] = parameters[id_c_game.spiritCfg]!.map(Number);
const DRAWS = [1, 10];
/**
 * In the order of `TREASURY`, so that the place drawn by weight is also the place of the find.
 */
const WEIGHTS = TREASURY.map(([, , weight]) => weight);

/** Some conditions are about the general slot that goes with a spirit slot. */
const mayUnlock = (player: Player, record: HeroRecord, part: number): boolean =>
  meets(player, rowOf('c_open', spiritOpening(part))?.openRequired, {
    hero: record,
    part: spiritEquipCheckMap[part] ?? part,
  });

function draw(random: Random): Goods[number] {
  const [id, count] = TREASURY[random.weighted(WEIGHTS)];
  return [id, count];
}

/**
 * Both ends of the range are valid slots.
 */
const partOf = (sent: unknown): number => whole(sent, slot.spiritWeapon, slot.spiritParalysisRing);

/**
 * Counts over all heroes. An open slot without a piece counts too, since the key is looked for and
 * not its value.
 */
const opened =
  (parts: readonly number[]) =>
  ({ state }: Player): number =>
    state.heroes.flatMap((record) => parts.filter((part) => part in record[hero.equipData])).length;

/** Six more slots for each hero, and the treasury from which their pieces come. */
export const spirits: Feature = {
  deeds: {
    spiritSlots: { entrust: entrust.openSpirit, reached: opened(SPIRIT_PARTS) },
    spiritHelmet: { entrust: entrust.openSpiritHelmet, reached: opened([slot.spiritHelmet]) },
    spiritNecklace: { entrust: entrust.openSpiritNecklace, reached: opened([slot.spiritNecklace]) },
    spiritsWorn: {
      entrust: entrust.activateSpiritNum,
      // Unlike the deeds above, this counts pieces worn, so it can fall again when one is taken
      // off.
      reached: (player) => player.state.heroes.flatMap((record) => spiritsOf(player, record)).length,
    },
    spiritDraws: {
      entrust: entrust.spiritLotteryNum,
      done: { a_equip_spiritLottery: ({ count }) => Number(count) },
    },
  },

  // The pieces count one by one, and their suits come on top.
  properties: (player, record) => [
    ...spiritsOf(player, record).flatMap(([template, factors]) => spiritProperties(template, factors)),
    ...suitProperties(record),
  ],

  career(player, { isRich }) {
    if (!isOpen(player, 'spiritOpen')) return;
    // Enough for a hundred single draws.
    if (isRich) player.give([[CORE, 100 * CORES_A_DRAW]]);
    player.state.heroes.forEach((record, place) => {
      // The first two spirit slots at most, and of these the ones whose condition the hero meets.
      for (const part of SPIRIT_PARTS.slice(0, 2).filter((one) => mayUnlock(player, record, one))) {
        putOn(player, record, part, player.givePiece(spiritId(place, getEquipTypeByPart(part)!, 3)));
      }
      // Comes after the loop, because the suits are worked out from the pieces then worn.
      activateSuits(player, record);
    });
  },

  answers: {
    a_equip_openSpirit({ player }, { heroId, index }) {
      const record = heroOf(player, heroId);
      const part = partOf(index);
      // Asks for the key, because an open but empty slot holds 0 and would pass for a closed one
      // if its value were tested.
      if (part in record[hero.equipData]) refuse('isActivate');
      if (!mayUnlock(player, record, part)) refuse(spiritRefusal(part));
      record[hero.equipData][part] = 0;
      return { [extData]: part };
    },

    a_equip_stripSpiritEquip({ player }, { heroId, index, equipId }) {
      const record = heroOf(player, heroId);
      const part = partOf(index);
      // The piece named must be the one worn now, so a late request cannot take off another that
      // has since replaced it.
      if (!pieceIn(player, record, part) || record[hero.equipData][part] !== key(equipId))
        refuse('noEquipNow');
      // The 0 leaves the slot open, just empty.
      putOn(player, record, part, 0);
      activateSuits(player, record);
    },

    a_equip_spiritLottery({ player, random, quiet }, { count }) {
      // Takes 1 or 10 as numbers and nothing else.
      const draws = DRAWS.find((one) => one === count) ?? refuse('paramsError');
      player.pay([[CORE, CORES_A_DRAW * draws]]);
      const finds = Array.from({ length: draws }, () => draw(random));
      player.give(finds);
      quiet();
      // One entry for each draw in the order drawn. The same item found twice stays two entries.
      return { [lotteryItemsArr]: finds.map(([id, many]) => ({ [id]: many })) };
    },
  },
};
