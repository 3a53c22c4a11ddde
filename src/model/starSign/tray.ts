/*
 * Works out how the star soul slots of a sign look and sends the player's wishes about them to the
 * server. A slot's state is derived on each read from the player's soul data, the opening
 * conditions and the souls in the bag. Asking for cp_starSoulInfo also stores the star index in
 * m_starIndex, and the commands send that stored index, so a sign must have been shown before its
 * slots can be opened, filled or emptied.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { starSoulTypeLimit } from '../../defs/consts/slots';
import { CommonState as state } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { c_starSoul_lvl, c_starSoul_type, cfg_c_starSoul, cfg_t_item } from '../../defs/tables/columns';
import { SLOT_OPENINGS } from '../../rules/starSigns';
import type { StarSoul } from '../bag/tabs';
import { player } from '../player';
import type { HeartStuntEntity } from './HeartStuntEntity';

export interface TraySlot {
  index: number;
  state: number;
  openTips: string;
  /** Of the worn soul. */
  itemCfg: Row<'t_item'> | null;
  starSoulCfg: Row<'c_starSoul'> | null;
}

/** A soul of the bag, with the slot for which it is offered. */
export interface SoulOffer extends StarSoul {
  index: number;
}

const soulsInBag = (): StarSoul[] => Game.getEntity('bagEntity').getStarSoulList();

/**
 * Gives 0 for a soul without a table row or without a kind.
 */
export const kindOf = ({ starSoulCfg }: StarSoul): number => starSoulCfg?.[c_starSoul_type] ?? 0;

/** Of the same kind as another soul, and higher. */
export function isBetter(soul: StarSoul, otherId: number): boolean {
  // An id without a row fails the comparison of kinds, because kindOf gives a number, so other is
  // not read for its level. Equal levels are not better: 3 against 3 is false.
  const other = getItemById(cfg_c_starSoul, otherId);
  const level = soul.starSoulCfg?.[c_starSoul_lvl] ?? 0;
  return kindOf(soul) === other?.[c_starSoul_type] && level > (other[c_starSoul_lvl] ?? 0);
}

function slotOf(signs: HeartStuntEntity, starIndex: number, index: number): TraySlot {
  // A missing entry counts as a closed slot without a soul.
  const [soul = 0, isOpened = 0] = player().getStarSoulData()?.[starIndex]?.[index] ?? [];
  const empty = { index, openTips: '', itemCfg: null, starSoulCfg: null };
  // The closed case comes first, so a soul is not looked at here. star_soul_unlock means that the
  // condition is met while the slot itself is still to be opened.
  if (!isOpened) {
    const opening = SLOT_OPENINGS[index];
    const heartStuntId = signs.stateArr[starIndex];
    const { isOpen = false, tips = '' } = opening ? signs.opening(opening, { heartStuntId }) : {};
    return { ...empty, state: isOpen ? state.star_soul_unlock : state.star_soul_lock, openTips: tips };
  }
  // An empty slot asks whether the bag holds a soul of a fitting kind; a filled one asks for a
  // higher soul of the same kind.
  if (!soul)
    return {
      ...empty,
      state: signs.checkStarSoulWear(index) ? state.star_soul_wearing : state.star_soul_null,
    };
  return {
    ...empty,
    state: signs.checkStarSoulChange(soul) ? state.star_soul_change : state.star_soul_weared,
    itemCfg: getItemById(cfg_t_item, soul),
    starSoulCfg: getItemById(cfg_c_starSoul, soul),
  };
}

/** Each signed sign has a tray with nine slots for star souls. */
export class Tray {
  getStarSoulSlotList(this: HeartStuntEntity, starIndex: number): TraySlot[] {
    // The entry in stateArr is also the id handed to the opening check, so a falsy entry means
    // that there is no sign and gives an empty list.
    return this.stateArr[starIndex] ? SLOT_OPENINGS.map((_, index) => slotOf(this, starIndex, index)) : [];
  }

  getStarSoulChangeList(slot: number): SoulOffer[] {
    const kinds: readonly number[] = starSoulTypeLimit[slot];
    // Object.assign writes the index onto the very objects that getStarSoulList returned, so other
    // code that holds them sees it too.
    return soulsInBag()
      .filter((soul) => kinds.includes(kindOf(soul)))
      .map((soul) => Object.assign(soul, { index: slot }));
  }

  checkStarSoulWear(slot: number): boolean {
    return this.getStarSoulChangeList(slot).length > 0;
  }

  checkStarSoulChange(starSoulId: number): boolean {
    // No slot has to be named, since isBetter compares only souls of the worn one's kind.
    return soulsInBag().some((soul) => isBetter(soul, starSoulId));
  }
}

interface AboutSlot {
  slotIndex: number;
}

/**
 * The index is read when the answer arrives, not when the request was sent, so the sign shown last
 * is the one published.
 */
function changed(signs: HeartStuntEntity, answer: PlainRecord = {}): PlainRecord {
  signs.publish('cp_starSoulInfo', { starIndex: signs.m_starIndex });
  return answer;
}

export const tray = {
  values: {
    cp_starSoulInfo: (signs: HeartStuntEntity, { starIndex }: { starIndex: number }) => {
      signs.m_starIndex = starIndex;
      return { starIndex, starSoulList: signs.getStarSoulSlotList(starIndex) };
    },
    cp_starSoulChangeInfo: (signs: HeartStuntEntity, { slotIndex }: AboutSlot): SoulOffer[] =>
      signs.getStarSoulChangeList(slotIndex),
  },

  commands: {
    [cmdID.openSlot]: (signs: HeartStuntEntity, { slotIndex }: AboutSlot): void =>
      signs.buy(cmdID.openSlot, 'a_heartStunt_openSlot', { index: signs.m_starIndex, slotIndex }),
    [cmdID.wearStarSoul]: (
      signs: HeartStuntEntity,
      { slotIndex, starSoulId }: AboutSlot & { starSoulId: number },
    ): void =>
      signs.ask(cmdID.wearStarSoul, 'a_heartStunt_wearStarSoul', {
        index: signs.m_starIndex,
        slotIndex,
        starSoulId: String(starSoulId),
      }),
    [cmdID.takeOffStarSoul]: (signs: HeartStuntEntity, { slotIndex }: AboutSlot): void =>
      signs.ask(cmdID.takeOffStarSoul, 'a_heartStunt_takeOffStarSoul', {
        index: signs.m_starIndex,
        slotIndex,
      }),
  },

  answers: {
    [cmdID.openSlot]: (_signs: HeartStuntEntity, answer: PlainRecord = {}): PlainRecord => answer,
    [cmdID.wearStarSoul]: changed,
    [cmdID.takeOffStarSoul]: changed,
  },
} satisfies Feature<'heartStuntEntity'>;
