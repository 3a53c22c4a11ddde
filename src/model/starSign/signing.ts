/*
 * Lists the places for star signs and lets the player sign a sign or swap one for a fee. The
 * record on the model is the only source: signed signs come first in the list, and the rest fill
 * the free places. Until the first answer has set m_initDone, asking for the list only starts the
 * request, and the list follows when the answer publishes it. The other answers also store the
 * record before publishing.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { CommonState as state } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heartStuntEntity';
import { getItemById, getItemKeys, type Row } from '../../defs/tables/access';
import { cfg_c_heartStunt } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { CHANGE_FEE, SIGN_OPENINGS } from '../../rules/starSigns';
import { confirmPaid } from '../confirm';
import type { HeartStuntEntity } from './HeartStuntEntity';

/** A place for a sign. While it is free, some sign that is not signed only fills the row. */
export interface SignPlace {
  index: number;
  id: number;
  cfg: Row<'c_heartStunt'>;
  state: number;
  /**
   * Here the level is the number of lit stars, and point is the number within the current layer.
   * All three stay 0 for a free place.
   */
  lv: number;
  layer: number;
  point: number;
  openTips: string;
}

/** A sign that may be taken into a place. */
export interface SignOffer {
  id: number;
  cfg: Row<'c_heartStunt'>;
  /**
   * The place that the sign would go into, handed back as the index of the command.
   */
  changeIndex: number;
  state: number;
}

interface Choice {
  id: number;
  index: number;
}

/**
 * Table keys are strings; as numbers they can be compared with the ids in the record.
 */
const allSigns = (): number[] => getItemKeys(cfg_c_heartStunt).map(Number);
const unsigned = ({ stateArr }: HeartStuntEntity): number[] =>
  allSigns().filter((id) => !stateArr.includes(id));
const signOf = (id: number) => getItemById(cfg_c_heartStunt, id)!;

const offers = (ids: readonly number[], changeIndex: number, offered: number): SignOffer[] =>
  ids.map((id) => ({ id, cfg: signOf(id), changeIndex, state: offered }));

export class Signing {
  getStarSpriteList(this: HeartStuntEntity): SignPlace[] {
    // The index decides what a row is: with two signs signed, rows 0 and 1 are theirs, and from
    // row 2 on the ids only fill up the list.
    return [...this.stateArr, ...unsigned(this)].map((id, index) => {
      const place = { index, id, cfg: signOf(id), lv: 0, layer: 0, point: 0, openTips: '' };
      if (index < this.stateArr.length) {
        // The id comes from the record itself, so the [-1] for unsigned signs cannot turn up here.
        const [lv, layer, point] = this.getHeartStuntArr(id);
        return Object.assign(place, { state: state.heart_stunt_normal, lv, layer, point });
      }
      // Places beyond the end of the opening list have no condition and count as open.
      const opening = SIGN_OPENINGS.at(index);
      const { isOpen = true, tips = '' } = opening ? this.opening(opening) : {};
      return Object.assign(place, {
        state: isOpen ? state.heart_stunt_sign : state.heart_stunt_not,
        openTips: tips,
      });
    });
  }
}

function signed(signs: HeartStuntEntity, answer: PlainRecord = {}): PlainRecord {
  signs.takeRecord(answer);
  signs.publish('cp_starList');
  return answer;
}

export const signing = {
  values: {
    cp_starList: (signs: HeartStuntEntity): Later<SignPlace[]> => {
      const { isOpen, tips } = signs.opening('heartStunt1');
      // A closed feature answers with its tips, and no request is sent.
      if (!isOpen) return signs.tips(tips);
      // init sends the request but returns no list.
      return signs.m_initDone ? signs.getStarSpriteList() : signs.init();
    },
    cp_starSignList: (signs: HeartStuntEntity, { index }: { index: number }): SignOffer[] =>
      offers(unsigned(signs), index, state.heart_stunt_sign),
    // Only the sign already in this place is left out; signs that are signed in other places are
    // offered as well.
    cp_starChangeList: ({ stateArr }: HeartStuntEntity, { index }: { index: number }): SignOffer[] =>
      offers(
        allSigns().filter((id) => id !== stateArr[index]),
        index,
        state.heart_stunt_normal,
      ),
  },

  commands: {
    [cmdID.getInfo]: (signs: HeartStuntEntity): void => signs.init(),
    [cmdID.signStar]: (signs: HeartStuntEntity, { id, index }: Choice): void =>
      signs.ask(cmdID.signStar, 'a_heartStunt_choMenCulMethods', { index, heartStuntId: id }),
    // The purchase is passed on as a function, to be run by the confirmation and not here.
    [cmdID.changeStar]: (signs: HeartStuntEntity, { id, index }: Choice): void =>
      confirmPaid(
        signs,
        code.changeheartStunt,
        () => [CHANGE_FEE],
        () => signs.buy(cmdID.changeStar, 'a_heartStunt_chaMenCulMethods', { index, heartStuntId: id }),
      ),
  },

  answers: {
    [cmdID.getInfo]: (signs: HeartStuntEntity, answer?: PlainRecord): void => {
      // Set before the list is published, or cp_starList would send the request again instead of
      // giving the list.
      signs.m_initDone = true;
      signed(signs, answer);
    },
    [cmdID.signStar]: signed,
    [cmdID.changeStar]: signed,
  },
} satisfies Feature<'heartStuntEntity'>;
