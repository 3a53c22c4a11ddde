/*
 * Turns the medal entity's record and the medal, item and level tables into views for the medal
 * screens, and handles the requests that activate, wear or strengthen a medal. The methods declare
 * `this: MedalEntity`, so they work on that entity's record and keep no state of their own. Each
 * list gathers ids, passes them through transWarPrintData and sorts the result; the views then
 * pick from those lists. Commands send requests, and the answers store any new fields before they
 * publish, because publishing builds the view from the record.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/medalEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, getItemKeys, type Row } from '../../defs/tables/access';
import {
  cfg_t_item,
  cfg_t_medal,
  cfg_t_medalLvl,
  t_item_color,
  t_item_level,
  t_medal_cupValue,
  t_medal_id,
  t_medal_isAchivement,
  t_medalLvl_lvl,
  t_medalLvl_reqItems,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { createNeedItems } from '../../rules/item/costs';
import { allows, type CheckResult, resultOf, shortOfAny } from '../check';
import { player } from '../player';
import type { MedalEntity, MedalEntry } from './MedalEntity';

/** A medal that is active or lies in the bag. */
export interface Medal {
  medalId: number;
  medalLv: number;
  medalCombat: number;
  medalRare: number;
  /** What it adds to the cup. */
  medalScore: number;
  /**
   * Stays false for an inactive medal, even if no level row follows its own.
   */
  isMax: boolean;
  isActive: boolean;
  itemCfg: Row<'t_item'>;
  medalCfg: Row<'t_medal'>;
  /**
   * Undefined when the record has no entry for this medal. The second element of an entry is the
   * moment it ends.
   */
  medalExtra: MedalEntry | undefined;
}

/** The id is 0 when no title is worn. */
export interface WornTitle {
  id: number;
  itemCfg: Row<'t_item'> | null;
  medalCfg: Row<'t_medal'> | null;
}

/**
 * The next level is the row whose id is one higher than the medal's own. The rows of one medal
 * must therefore have consecutive ids, with a gap after the last, or the medal would run on into
 * the levels of another.
 */
const nextLevelOf = (medals: MedalEntity, medalId: number) =>
  getItemById(cfg_t_medalLvl, medals.levelRowOf(medalId) + 1);

/**
 * A medal without an item row, or without a level in it, counts as needing level 0.
 */
const isOldEnough = (medalId: number): boolean =>
  player().getLvl() >= (getItemById(cfg_t_item, medalId)?.[t_item_level] ?? 0);

/**
 * Higher combat first, then higher rarity, then the lower id. With combat 50 each and rarities 3
 * and 4, the second medal leads.
 */
const byWorth = (a: Medal, b: Medal): number =>
  b.medalCombat - a.medalCombat || b.medalRare - a.medalRare || a.medalId - b.medalId;

export class Titles {
  /**
   * The id must have a row in both the item and the medal table, since fields are read from both
   * without a null check. A missing level row is allowed and gives level 0.
   */
  transWarPrintData(this: MedalEntity, medalId: number): Medal {
    const itemCfg = getItemById(cfg_t_item, medalId)!;
    const medalCfg = getItemById(cfg_t_medal, medalId)!;
    const isActive = this.isActiveMedal(medalId);
    return {
      medalId,
      medalLv: getItemById(cfg_t_medalLvl, this.levelRowOf(medalId))?.[t_medalLvl_lvl] ?? 0,
      medalCombat: this.calMedalCombatById(medalId),
      medalRare: itemCfg[t_item_color] ?? 0,
      medalScore: medalCfg[t_medal_cupValue] ?? 0,
      isMax: isActive && !nextLevelOf(this, medalId),
      isActive,
      itemCfg,
      medalCfg,
      medalExtra: this.medalData[medalId],
    };
  }

  /** The active medals that have not ended. */
  getWarPrintedList(this: MedalEntity): Medal[] {
    const now = newDate().getTime();
    // An entry without an end time, or with 0, is kept for good. One that ends exactly now is
    // already dropped. Object.entries yields the ids as strings, hence the conversion back to
    // numbers.
    return Object.entries(this.medalData)
      .filter(([, entry]) => !entry?.[1] || entry[1] > now)
      .map(([id]) => this.transWarPrintData(Number(id)))
      .sort(byWorth);
  }

  getToBeActivatedList(this: MedalEntity): Medal[] {
    // Starts from the table, as inactive medals need not be in medalData. Active medals are
    // skipped even when copies of them lie in the bag.
    return getItemKeys(cfg_t_medal)
      .map(Number)
      .filter((id) => !this.isActiveMedal(id) && player().getItemNum(id) > 0)
      .map((id) => this.transWarPrintData(id))
      .sort(byWorth);
  }

  getAllWarPrintList(this: MedalEntity): Medal[] {
    // Each half is sorted by itself, so the whole is not in one order; getMedalTitleList ranks it
    // anew.
    return [...this.getToBeActivatedList(), ...this.getWarPrintedList()];
  }

  /** Medals that can be activated or raised come first. */
  getMedalTitleList(this: MedalEntity): Medal[] {
    // The rank is worked out once per medal before sorting, so the checks do not run again for
    // each comparison.
    const ranked = this.getAllWarPrintList().map((medal) => {
      const { medalId: id, medalRare, medalLv, medalCombat } = medal;
      // The first two chances exclude each other: one needs an inactive medal, the other an active
      // one. As activation stands first, a medal that can be activated precedes one that can only
      // be raised.
      const chances = [
        this.checkMedalActive(id).success,
        this.checkMedalStrength(id).success,
        isOldEnough(id),
      ];
      // Larger values win at each position, so level and id are negated to let the lower one win.
      return { medal, rank: [...chances.map(Number), medalRare, -medalLv, medalCombat, -id] };
    });
    // The first position that differs decides. If all is equal up to levels 2 and 3, the values
    // are -2 and -3, and the medal of level 2 comes first.
    return ranked
      .sort((a, b) => b.rank.map((value, i) => value - a.rank[i]).find(Boolean) ?? 0)
      .map(({ medal }) => medal);
  }

  /**
   * Looks at the player's level but not at the bag; for the lists, getToBeActivatedList has
   * already done that.
   */
  checkMedalActive(this: MedalEntity, medalId: number): CheckResult {
    if (this.isActiveMedal(medalId)) return resultOf([code.isActivate]);
    return resultOf(isOldEnough(medalId) ? undefined : [code.NoLvlOpen]);
  }

  /**
   * The order of the checks sets the reason given: inactive, then no next level, then whatever
   * items are short.
   */
  checkMedalStrength(this: MedalEntity, medalId: number): CheckResult {
    if (!this.isActiveMedal(medalId)) return resultOf([code.noActivate]);
    const next = nextLevelOf(this, medalId);
    return resultOf(next ? shortOfAny(next[t_medalLvl_reqItems]) : [code.medalMax]);
  }

  /** The player has titles and wears none. */
  checkMedalChange(this: MedalEntity): boolean {
    return !this.getMedalTitle() && this.getWarPrintedList().length > 0;
  }
}

function worn(medals: MedalEntity): WornTitle {
  const id = medals.getMedalTitle();
  return { id, itemCfg: getItemById(cfg_t_item, id), medalCfg: getItemById(cfg_t_medal, id) };
}

/**
 * Gives undefined for an inactive medal. At the top level there is no next row, so nextLv is
 * undefined and isMax tells the view to expect that.
 */
function strengthening(medals: MedalEntity, { id }: { id: number }) {
  if (!medals.isActiveMedal(id)) return undefined;
  const { itemCfg, medalCfg, medalLv, medalCombat, isMax } = medals.transWarPrintData(id);
  const row = medals.levelRowOf(id);
  const next = nextLevelOf(medals, id);
  return {
    medalId: id,
    itemCfg,
    medalCfg,
    curLv: medalLv,
    nextLv: next?.[t_medalLvl_lvl],
    curProps: medals.getStrProperty(id, row),
    nextProps: medals.getStrProperty(id, row + 1),
    curCombat: medalCombat,
    nextCombat: medals.calMedalCombatById(id, true),
    isMax,
    needItems: createNeedItems(next?.[t_medalLvl_reqItems], Game.getEntity('bagEntity').bag),
  };
}

export const titles = {
  values: {
    cp_medalTitle: (medals: MedalEntity) => ({
      curTitle: worn(medals),
      titleArr: medals.getMedalTitleList(),
    }),
    // Keeps the ranking of the full list but leaves out medals from the bag and the one already
    // worn.
    cp_medalChange: (medals: MedalEntity) => ({
      curMedal: worn(medals),
      medalList: medals
        .getMedalTitleList()
        .filter(({ isActive, medalId }) => isActive && medalId !== medals.getMedalTitle()),
    }),
    cp_medalWayList: (medals: MedalEntity) => {
      // An ended medal with no copy in the bag is not in this set, so it shows as not obtained.
      const held = new Set(medals.getAllWarPrintList().map(({ medalId }) => medalId));
      return findItems(cfg_t_medal, (row) => Boolean(row[t_medal_isAchivement])).map((medalInfo) => ({
        hasGet: held.has(medalInfo[t_medal_id]),
        medalInfo,
        itemCfg: getItemById(cfg_t_item, medalInfo[t_medal_id]),
      }));
    },
    cp_medalStr: strengthening,
    cp_getMedalCfgById: (_medals: MedalEntity, { id }: { id: number }) => ({
      id,
      itemCfg: getItemById(cfg_t_item, id),
    }),
  },

  commands: {
    [cmdID.activeMedal]: (medals: MedalEntity, { warPrintedId }: { warPrintedId: number }): void =>
      medals.ask(cmdID.activeMedal, 'a_user_activeMedal', { warPrintedId }),
    // The caller's medalId travels as warPrintedId, the name used in all three requests here.
    [cmdID.setMedalTitle]: (medals: MedalEntity, { medalId }: { medalId: number }): void =>
      medals.ask(cmdID.setMedalTitle, 'a_user_setMedalTitle', { warPrintedId: medalId }),
    [cmdID.warPrintedStrength]: (medals: MedalEntity, { medalId }: { medalId: number }): void => {
      // Nothing is sent unless the medal is active, has a next level and its items are at hand.
      if (!allows(medals, medals.checkMedalStrength(medalId))) return;
      medals.ask(cmdID.warPrintedStrength, 'a_user_warPrintedStrength', { warPrintedId: medalId });
    },
  },

  answers: {
    // Stores the fields without publishing a view.
    [cmdID.update]: (medals: MedalEntity, fields: PlainRecord = {}): void => medals.set(fields),
    [cmdID.activeMedal]: (medals: MedalEntity, data: PlainRecord = {}): { data: PlainRecord } => {
      medals.set(data);
      medals.publish('cp_medalTitle');
      return { data };
    },
    // Writes nothing itself; the view shows whichever title the record holds by now.
    [cmdID.setMedalTitle]: (medals: MedalEntity): void => medals.publish('cp_medalTitle'),
    [cmdID.warPrintedStrength]: (medals: MedalEntity, answer: PlainRecord = {}): PlainRecord => {
      // The answer names the medal in extData. It is turned into a number because strengthening
      // looks medals up by numeric id.
      medals.publish('cp_medalStr', { id: Number(answer[dsConsts.ExUserData.extData]) });
      medals.publish('cp_medalTitle');
      return answer;
    },
  },
} satisfies Feature<'medalEntity'>;
