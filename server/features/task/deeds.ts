/*
 * Describes what tasks can ask for as a table of deeds, and builds the functions that measure them
 * from the player's records. `reached` reads a standing value, `total` a sum that grows with the
 * work, `done` turns an answered request into steps, and `left` tells how many steps remain. The
 * task record works from these: a daily task is offered only if its deed can be repeated, its
 * opening is met and `left`, where given, covers the target. In entrusts and achievements a
 * reached value replaces the stored one, while steps are added to it.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { copyTypeKey as copyKind, type CopyType } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { isGeneralEquip } from '../../../src/defs/util/equipSlots';
import { isStoryCopy, STAGE_BASE } from '../../../src/rules/copies';
import type { Deed, Deeds } from '../../players/Deed';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { passedStage } from '../../players/story';
import { keys } from '../../services/input';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { wipeCount, isWin: won } = dsConsts.ExCopyProgress;

type Levels =
  typeof hero.intensifyArr | typeof hero.starArr | typeof hero.enchantArr | typeof hero.skillLvlArr;

/**
 * The levels of all heroes in one flat list, so `best` and `sum` no longer know whose slot a level
 * belongs to.
 */
const levelsOf = ({ state }: Player, field: Levels): number[] =>
  state.heroes.flatMap((record: HeroRecord) => record[field]);
/**
 * The highest single level among all heroes. It needs at least one hero, as `Math.max` of nothing
 * is -Infinity.
 */
const best =
  (field: Levels) =>
  (player: Player): number =>
    Math.max(...levelsOf(player, field));
/**
 * `first` is the level that each entry starts from and that counts for nothing: with 1, skills at
 * 1, 1 and 3 add up to 2.
 */
const sum =
  (field: Levels, first = 0) =>
  (player: Player): number =>
    levelsOf(player, field).reduce((all, level) => all + level - first, 0);

/** The steps that all general slots lie below a top. */
const below =
  (field: Levels, top: number) =>
  ({ state }: Player): number =>
    state.heroes
      .flatMap((record) => record[field].filter((_, slot) => isGeneralEquip(slot)))
      .reduce((all, level) => all + top - level, 0);

/**
 * The top for `below`, which adds up the distance of each general slot: with a top of 200, slots
 * at 198 and 200 leave 2 steps.
 */
const TOP_STRENGTH = parameters[id_c_game.initCfg]![2]!;
/**
 * The highest limit of any player level, so the stars left are counted up to the end of the game
 * and not up to what the player's present level allows.
 */
const TOP_STAR = Math.max(...rowsOf('c_lvl').map(({ maxUpStarLvl = 0 }) => maxUpStarLvl));
const FLOORS = rowsOf('t_copy').filter(({ type }) => type === copyKind.paTa).length;

const once = (): number => 1;

/**
 * `Number` makes 1 of true and 0 of false, so a won fight is one step, while a count stands for
 * itself.
 */
const fieldOf = (answer: unknown, field: number): number =>
  Number((answer as Readonly<Record<number, unknown>>)[field]);

/**
 * An id without a row is no copy of any kind, and a story copy does not count even when its type
 * fits.
 */
const isCopy = (copyId: unknown, type: CopyType): boolean =>
  rowOf('t_copy', copyId as number)?.type === type && !isStoryCopy(copyId as number);

/** Won fights in copies of a kind, and sweeps. */
export const copyWins = (type: CopyType): Deed['done'] => ({
  a_copy_end: ({ copyId }, answer) => (isCopy(copyId, type) ? fieldOf(answer, won) : 0),
  // The sweeps are taken from the answer and not from the request, so what counts is what the
  // server reports as done.
  a_copy_copyWipe: ({ copyId }, answer) => (isCopy(copyId, type) ? fieldOf(answer, wipeCount) : 0),
});

/**
 * A chest is known by its key: the first entry of what its row needs.
 */
const isCopperChest = (chestId: unknown): boolean =>
  rowOf('t_itemLogic', chestId as number)?.needItems?.[0] === item.copperKey;

/**
 * Turns the id of the passed copy into a stage number. `boss` leaves this out, because its targets
 * are copy ids.
 */
const stage = (player: Player): number => passedStage(player) - STAGE_BASE;

/** What tasks ask of the player's growth and of the main story. Other features bring `deeds` of their own. */
export const deeds = {
  level: {
    task: task.personLvl,
    entrust: entrust.userLvl,
    reached: ({ user: { [user.lvl]: level } }) => level,
  },
  combat: {
    task: task.combat,
    entrust: entrust.userCombat,
    reached: ({ user: record }) => record[user.combat],
  },
  stage: { task: task.closeTollGate, reached: stage, total: stage },
  /** Entrusts name the stage by its copy. */
  boss: { entrust: entrust.normalBoss, reached: passedStage },
  /** Counted when a day of the player begins. */
  login: {
    task: task.loginGame,
    entrust: entrust.loginNum,
    // The steps come from `renew`, which reports this deed itself when a day begins. The empty
    // `done` is needed all the same: a deed with nothing but `reached` is never offered as a daily
    // task.
    reached: ({ user: record }) => record[user.loginDays],
    done: {},
  },
  heroes: { task: task.clearHero, entrust: entrust.clearHero, reached: ({ state }) => state.heroes.length },
  partners: {
    task: task.heroSkinNum,
    reached: ({ user: record }) => Object.keys(record[user.heroData]).length,
  },

  strength: { task: task.equipStrength, reached: best(hero.intensifyArr) },
  strengthening: {
    task: task.equipStrengthNum,
    entrust: entrust.equipStrength,
    opening: 'strength',
    total: sum(hero.intensifyArr),
    left: below(hero.intensifyArr, TOP_STRENGTH),
  },
  stars: {
    task: task.equipUpStar,
    opening: 'star',
    reached: best(hero.starArr),
    total: sum(hero.starArr),
    left: below(hero.starArr, TOP_STAR),
  },
  starring: { entrust: entrust.upStarEquip, total: sum(hero.starArr) },
  gems: { task: task.gemUp, opening: 'stone', done: { a_hero_upGem: once } },
  enchantment: { entrust: entrust.equipEnchantLvl, reached: best(hero.enchantArr) },
  skill: { task: task.skillLvl, reached: best(hero.skillLvlArr) },
  training: { entrust: entrust.upSkill, total: sum(hero.skillLvlArr, 1) },
  smelting: {
    task: task.equipSmelt,
    entrust: entrust.smeltEquip,
    done: { a_smelt_smelt: ({ equipArr }) => keys(equipArr).length },
  },

  tower: { task: task.paTa, entrust: entrust.passPata, reached: ({ user: record }) => record[user.highPaTa] },
  climbing: {
    task: task.passPataNum,
    opening: 'paTa',
    total: ({ user: record }) => record[user.highPaTa],
    // Near the top of the tower this falls below the target of the daily task, which is then no
    // longer offered.
    left: ({ user: record }) => FLOORS - record[user.highPaTa],
  },
  expTrial: {
    task: task.state,
    entrust: entrust.stateCopy,
    opening: 'reamCopy',
    isTallied: true,
    done: copyWins(copyKind.state),
  },
  elves: {
    task: task.copyV7,
    entrust: entrust.fairyCopy,
    opening: 'vip7Copy',
    isTallied: true,
    done: copyWins(copyKind.vip7),
  },
  metalCopy: { entrust: entrust.metalCopy, isTallied: true, done: copyWins(copyKind.vip10) },
  gemCopy: { entrust: entrust.gemCopy, isTallied: true, done: copyWins(copyKind.vip14) },
  honourCopy: { entrust: entrust.honorCopy, isTallied: true, done: copyWins(copyKind.vip17) },
  candyCopy: { entrust: entrust.candyCopy, isTallied: true, done: copyWins(copyKind.vip19) },

  chat: { task: task.chat, done: { a_chat_sendData: once } },
  chests: {
    task: task.openCopperChest,
    done: { a_user_getBagChest: ({ chestId, count }) => (isCopperChest(chestId) ? Number(count) : 0) },
  },
} satisfies Deeds;
