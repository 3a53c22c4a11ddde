/*
 * Tests lists of unlock conditions and words what is lacking when one is not met. `checkOpen` goes
 * through pairs of kind and need, looks each kind up in `RULES` and builds a result from that
 * rule's `isMet`, `always` and `missing`. Most rules come from `reach`, which compares one number
 * with the need, or from `slotReaches`, which does so for a slot of a hero. Progress is read from
 * the user and from entities fetched through `Game` at the moment of the test, so nothing is
 * cached here. A platform hook may answer in place of the whole test.
 */
import { newDate } from '../../core/base/serverClock';
import { Game, type OpenTest } from '../../core/app/Game';
import { callHook } from '../../core/bridge/platform';
import { copyTypeKey } from '../../defs/enums/fights';
import { heroEquipIndex } from '../../defs/enums/labels/equipment';
import type { HeroEquipIndex } from '../../defs/enums/equipment';
import { openRequireTypeKey as kind, propertyDataKey } from '../../defs/enums/player';
import { definitions } from '../../core/bridge/definitions';
import * as Lang from '../../defs/lang';
import { prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { db, getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  c_gem_gemLvl,
  cfg_t_copy,
  cfg_t_item,
  cfg_t_rebirth,
  t_copy_name,
  t_copy_name_para,
  t_copy_randMonsters,
  t_copy_type,
  t_rebirth_name,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { STAGE_BASE } from '../../rules/copies';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { wingPlace } from '../hero/record/records';
import { getNobleLvByData } from '../../rules/player';
import { cellText, itemName } from '../../rules/text/cellText';
import { getSecondsBetween } from '../../rules/time/dates';
import { addDays, getDateZeroTime } from '../../rules/time/serverDays';
import { utils } from '../../rules/utils';
import type { UserEntity } from './UserEntity';

/** Which hero, slot or star a condition is about. */
export interface OpenParams {
  /**
   * Missing or 0 means that no hero is looked up: slot conditions then fail, while the wing
   * condition turns to the selected hero.
   */
  heroId?: number;
  heroEquipIndex?: number;
  heartStuntId?: number;
}

/** The result describes the condition that failed, or else the last one. */
export interface OpenResult extends OpenTest {
  /**
   * Absent when there were no conditions to test.
   */
  openType?: number;
  /** Seconds, when a day of the server has to come. */
  need?: number;
  /** Name of the rating or the item that is needed. */
  extStr?: string;
  /**
   * Filled only by an affix condition that is not met; null after other conditions.
   */
  extData?: Row<'t_item'> | null;
}

/**
 * What a rule gets to know: the caller's params plus the hero that `checkOpen` has looked up once
 * for all conditions.
 */
interface About extends OpenParams {
  hero: HeroEntity | undefined;
}

/**
 * `isMet` decides alone; the other two only add fields to the result, and `missing` wins where
 * both set the same one.
 */
interface Rule {
  isMet(user: UserEntity, need: number, about: About): boolean;
  /** What the result says while the condition is not met. */
  missing?(need: number, about: About): Partial<OpenResult>;
  /** What the result says whether or not the condition is met. */
  always?(need: number): Partial<OpenResult>;
}

type Value = (user: UserEntity, about: About) => number | undefined;

const MONSTERS_A_WAVE = 5;
const WAVES = 10;
/**
 * Turns steps into the layer that the tip names, counted from 1: a need of 25 is shown as layer 3,
 * a need of 30 as layer 4.
 */
const STEPS_A_LAYER = 10;

/** A value that has to reach the need. */
const reach = (value: Value, text: number, shown = (need: number): number => need): Rule => ({
  // A value that does not exist counts as 0, so a need of 0 is met even then.
  isMet: (user, need, about) => (value(user, about) ?? 0) >= need,
  missing: (need) => ({ tips: getLang(text, shown(need)) }),
});

/** A level of one slot of one hero. */
const slotReaches = (value: (hero: HeroEntity, part: number) => number | undefined, text: number): Rule => ({
  // Without a hero the condition fails whatever the need, even 0. A slot that is not given is slot
  // 0.
  isMet: (_user, need, { hero, heroEquipIndex: part = 0 }) =>
    hero !== undefined && (value(hero, part) ?? 0) >= need,
  missing: (need, { heroEquipIndex: part = 0 }) => ({
    tips: getLang(text, heroEquipIndex[part as HeroEquipIndex], need),
  }),
});

/**
 * What counts as passed depends on the type of copy: normal ones are compared by id, hell ones
 * need a number of stars, and the others need any star. A copy without progress is not passed.
 */
function isCopyPassed(copyId: number): boolean {
  const copies = Game.getEntity('copyEntity');
  const progress = copies.getCopyProgressById(copyId);
  if (!progress) return false;
  // Strictly greater, because the current copy is the one still to be beaten: with 105 as the
  // current copy, 104 is passed and 105 is not.
  if (progress.type === copyTypeKey.normal) return (copies.getNormalCurCopyId() ?? 0) > copyId;
  const stars = progress.copyStar[copyId] ?? 0;
  if (progress.type !== copyTypeKey.hell) return stars > 0;
  const monsters = getItemById(cfg_t_copy, copyId)?.[t_copy_randMonsters]?.length ?? 0;
  // One star for each wave of five: 30 monsters ask for 6 stars. Without listed monsters the
  // quotient is 0, which is falsy, so `WAVES` applies and 10 stars are needed.
  return stars >= (monsters / MONSTERS_A_WAVE || WAVES);
}

function copyTip(copyId: number): string {
  const copy = getItemById(cfg_t_copy, copyId);
  // Normal stages are named by their number, which is the id less its base; other copies by their
  // name from the table.
  if (copy?.[t_copy_type] === copyTypeKey.normal) return getLang(Lang.needsStage, copyId - STAGE_BASE);
  return getLang(Lang.needsCopy) + cellText(copy?.[t_copy_name], copy?.[t_copy_name_para]);
}

/** When the server's day of this number begins. */
const startOfServerDay = (day: number): Date =>
  addDays(getDateZeroTime(Game.getEntity('timeEntity').openServerTime), Math.max(0, day - 1));

/**
 * Keyed by the kind of condition. A kind without an entry here counts as met in `checkOpen`, so a
 * new kind locks nothing until it has a rule.
 */
const RULES: Readonly<Record<number, Rule | undefined>> = {
  [kind.lvl]: reach((user) => user.getLvl(), Lang.needsTeamLevel),
  [kind.passCopy]: {
    isMet: (_user, need) => isCopyPassed(need),
    missing: (need) => ({ tips: copyTip(need) }),
  },
  [kind.runeLvl]: reach(() => Game.getEntity('heroManagerEntity').getMaxReamlLvl(), Lang.needsRunes),
  [kind.heartStunt]: reach(
    (user, { heartStuntId = 0 }) =>
      user.get<Record<number, Record<number, number> | undefined>>(key.propertyData)?.[
        propertyDataKey.heartStunt
      ]?.[heartStuntId],
    Lang.needsStarLayer,
    (need) => Math.trunc(need / STEPS_A_LAYER) + 1,
  ),
  [kind.passPataCopy]: {
    isMet: (_user, need) => Game.getEntity('copyEntity').isTwerPassed(need),
    missing: (need) => ({ tips: getLang(Lang.needsFloor, Game.getEntity('copyEntity').getTowerIndex(need)) }),
  },
  [kind.rebirthLvl]: {
    isMet: (_user, need) =>
      (Game.getEntity('rebirthEntity').get<number>(prop_RebirthEntity.rebirthLvl) ?? 0) >= need,
    // Given even when the condition is met, so a filled `tips` does not mean failure; callers have
    // to look at `isOpen`.
    always: (need) => {
      const rating = getItemById(cfg_t_rebirth, need)?.[t_rebirth_name] ?? '';
      return { tips: getLang(Lang.needsRating, rating), extStr: rating };
    },
  },
  [kind.magicLvl]: reach((user) => user.getMagisterLvl(), Lang.needsMagicSchool),
  [kind.openServerDay]: {
    // Days count from 1: day 1 adds nothing to the opening day and day 3 adds two days. A need of
    // 0 is treated like day 1.
    isMet: (_user, need) => startOfServerDay(need) <= newDate(),
    // This `need` replaces the day number in the result with the seconds left until that day
    // begins.
    missing: (need) => ({
      tips: getLang(Lang.opensOnServerDay, need),
      need: getSecondsBetween(newDate(), startOfServerDay(need)),
    }),
  },
  [kind.haveAffix]: {
    isMet: (user, need) => user.getAffixHistory().includes(need),
    // The row goes along as `extData`; an item that the table lacks leaves the name empty.
    missing: (need) => {
      const row = getItemById(cfg_t_item, need);
      const name = row ? itemName(row) : '';
      return { tips: getLang(Lang.needsAffix, name), extStr: name, extData: row };
    },
  },
  [kind.magicKingPoint]: reach(
    () => Game.getEntity('heroManagerEntity').getTopMagicKingPoint(),
    Lang.needsDevilPower,
  ),
  [kind.equipEnchantLvl]: slotReaches(
    (hero, part) => hero.getEnchantLvlByEquipPart(part),
    Lang.needsEnchanting,
  ),
  [kind.nobleLvl]: reach((user) => getNobleLvByData(user.get(key.noble)), Lang.needsNobleLevel),
  [kind.equipGemLvl]: slotReaches((hero, part) => hero.getGemInfoByPart(part)?.[c_gem_gemLvl], Lang.needsGem),
  [kind.equipStarLvl]: slotReaches((hero, part) => hero.getStarLvlByEquipPart(part), Lang.needsStars),
  [kind.equipStrengthLvl]: slotReaches((hero, part) => hero.getStrLvlByEquipPart(part), Lang.needsStrength),
  [kind.isMonthUser]: {
    isMet: (user) => user.isMonthUser(),
    missing: () => ({ tips: getLang(Lang.needsMonthCard) }),
  },
  [kind.wingLvl]: {
    isMet: (_user, need, about) => {
      // Only a call without a hero id falls back to the selected hero. If no hero is found either
      // way, the condition counts as met, unlike those of `slotReaches`.
      const hero = about.heroId ? about.hero : Game.getEntity('heroManagerEntity').selectedHero;
      return !hero || (hero.wingData[wingPlace.lvl] ?? 0) >= need;
    },
    missing: (need) => ({ tips: getLang(Lang.needsFairyStage, need) }),
  },
};

/** The one test of everything that has to be unlocked. */
export class Unlocking {
  /** Tests the pairs of kind and need in their order, up to the first that is not met. */
  checkOpen(
    this: UserEntity,
    conditions: Pairs | null | undefined,
    params?: OpenParams | null,
    repeated?: unknown,
  ): OpenResult {
    // Asked before any rule runs. An answer from the hook is final, and `repeated` serves only the
    // hook: the rules below never see it.
    const replaced = callHook(
      'fixed_checkOpen',
      conditions ?? undefined,
      getLang,
      this,
      definitions,
      db,
      params,
      key,
      utils,
      Boolean(repeated),
    );
    if (replaced) return replaced.value;
    const hero = params?.heroId ? Game.getEntity('heroManagerEntity').getHeroById(params.heroId) : undefined;
    // Stands when the list is empty or null: nothing is required, so it is open.
    let result: OpenResult = { isOpen: true, tips: '' };
    for (const [openType, need] of conditions ?? []) {
      const about = { ...params, hero };
      const rule = RULES[openType];
      const isOpen = rule?.isMet(this, need, about) ?? true;
      // Built anew for each condition, so no text of an earlier one remains. The order of the
      // spreads matters: the rule's fields must come after the blank ones to replace them.
      result = {
        isOpen,
        openType,
        need,
        tips: '',
        extStr: '',
        extData: null,
        ...rule?.always?.(need),
        ...(isOpen ? undefined : rule?.missing?.(need, about)),
      };
      // Stopping here keeps the failed condition in the result; the next one would overwrite it.
      if (!isOpen) break;
    }
    return result;
  }
}
