/*
 * Builds the list of ways to strengthen the heroes, each with its title, whether it is open and a
 * fitting description. The fixed table gives the candidates, the model's checkOpen judges each
 * one, and the sort puts the open ones on top. Nothing is stored, so each call reflects the
 * present state.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { practiceTypeKey as practice, type PracticeType } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { id_c_open } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { GUIDES } from '../../rules/guides';
import type { UserEntity } from './UserEntity';

export interface GrowRow {
  type: PracticeType;
  open: boolean;
  title: string;
  /** What it is good for, or how to open it. */
  des: string;
  /**
   * Compared only between two closed rows; open rows keep their places from the table.
   */
  order: number;
}

/**
 * A system without an opening id is checked with null as its condition.
 */
type System = readonly [type: PracticeType, title: number, des: number, order: number, openId?: number];

/** The ways to grow, with the ids of their texts. */
const SYSTEMS: readonly System[] = [
  [practice.role, Lang.growRoles, Lang.growRolesGain, 1, id_c_open.openRole2],
  [practice.magister, Lang.magicSchool, Lang.growMagicGain, 8, id_c_open.magister],
  [practice.gift, Lang.pets, Lang.growPetsGain, 2, id_c_open.openTrump],
  [practice.wing, Lang.fairy, Lang.growFairyGain, 3, id_c_open.wing],
  [practice.medal, Lang.titles, Lang.growTitlesGain, 4],
  [practice.rebirth, Lang.teamRating, Lang.growRatingGain, 5, id_c_open.rebirth],
  [practice.heart, Lang.starContracts, Lang.growStarsGain, 6, id_c_open.heartStunt1],
  [practice.lotus, Lang.growCafe, Lang.growCafeGain, 4, id_c_open.expBox],
];

/** Open ones in the order above, then the closed ones in theirs. */
const byOpening = (a: GrowRow, b: GrowRow): number =>
  Number(b.open) - Number(a.open) || (a.open ? 0 : a.order - b.order);

export const growList = {
  values: { cp_growList: (user: UserEntity) => user.getGrowList() },
} satisfies Feature<'userEntity'>;

/** The list of everything that makes the heroes stronger. */
export class GrowList {
  getGrowList(this: UserEntity): GrowRow[] {
    // The role row is left out once all heroes are owned, and also while the guide has not passed
    // the mage step. The other rows never depend on this.
    const isTeamTold = Game.getEntity('heroManagerEntity').isGetAllHero() || this.getGuide() <= GUIDES.mage;
    return SYSTEMS.filter(([type]) => type !== practice.role || !isTeamTold)
      .map(([type, title, des, order, openId]): GrowRow => {
        const { isOpen, tips } = this.checkOpen(openId === undefined ? null : getOpenConditon(openId));
        // A closed row shows the tips from the opening check instead of its gain. If the magic
        // school (order 8) and the star contracts (order 6) are both closed, the star contracts
        // come first; if both are open, the school does, as it stands earlier in the table.
        return { type, open: isOpen, title: getLang(title), des: isOpen ? getLang(des) : tips, order };
      })
      .sort(byOpening);
  }
}
