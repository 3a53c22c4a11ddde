import { rowOf } from '../../../content/data';
import { copyTypeKey as copyKind, type CopyType } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import {
  cTaskTypeKey as task,
  type CTaskType,
  entrustTaskTypeKey as entrust,
  type EntrustTaskType,
} from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Route } from '../../../src/defs/protocol/routeArgs';
import type { screens } from '../../../src/defs/screens/screens';
import type { id_c_open } from '../../../src/defs/tables/rowIds';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { stageOf } from '../../players/story';
import type { Args } from '../../services/RouteTable';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { wipeCount, isWin: won } = dsConsts.ExCopyProgress;

/** Something that tasks ask of the player. */
export interface Deed {
  /** The kinds of tasks that ask for it. */
  readonly task?: CTaskType;
  readonly entrust?: EntrustTaskType;
  /** What he has to be able to do before it is asked for. */
  readonly opening?: keyof typeof id_c_open;
  /** Where it is done, when there is only one such screen. */
  readonly screen?: keyof typeof screens;
  /** How far he has come. Tasks of a day or a week count what was done since they began, all others this. */
  readonly reached?: (player: Player) => number;
  /** A number that only grows: each step is a deed. */
  readonly total?: (player: Player) => number;
  /** How often an answered request has done it. */
  readonly done?: { readonly [R in Route]?: (args: Args<R>, answer: unknown) => number };
}

type Levels = typeof hero.intensifyArr | typeof hero.starArr | typeof hero.skillLvlArr;

const levelsOf = ({ state }: Player, field: Levels): number[] =>
  state.heroes.flatMap((record: HeroRecord) => record[field]);
const best =
  (field: Levels) =>
  (player: Player): number =>
    Math.max(...levelsOf(player, field));
const sum =
  (field: Levels, first = 0) =>
  (player: Player): number =>
    levelsOf(player, field).reduce((all, level) => all + level - first, 0);

const once = (): number => 1;
const many = (list: unknown): number => (Array.isArray(list) ? new Set(list).size : 0);

const fieldOf = (answer: unknown, field: number): number =>
  Number((answer as Readonly<Record<number, unknown>>)[field]);

const isCopy = (copyId: unknown, type: CopyType): boolean => rowOf('t_copy', copyId as number)?.type === type;

/** Won fights in copies of a kind, and sweeps. */
const copies = (type: CopyType): Deed['done'] => ({
  a_copy_end: ({ copyId }, answer) => (isCopy(copyId, type) ? fieldOf(answer, won) : 0),
  a_copy_copyWipe: ({ copyId }, answer) => (isCopy(copyId, type) ? fieldOf(answer, wipeCount) : 0),
});

const isCopperChest = (chestId: unknown): boolean =>
  rowOf('t_itemLogic', chestId as number)?.needItems?.[0] === item.copperKey;

const stage = (player: Player): number => stageOf(player).number - 1;

/** Everything that tasks can ask for so far. Features add what is done in them. */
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
  boss: { entrust: entrust.normalBoss, reached: (player) => stageOf(player).copyId - 1 },
  /** Counted when a day of the player begins. */
  login: {
    task: task.loginGame,
    entrust: entrust.loginNum,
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
  },
  stars: { task: task.equipUpStar, opening: 'star', reached: best(hero.starArr), total: sum(hero.starArr) },
  starring: { entrust: entrust.upStarEquip, total: sum(hero.starArr) },
  gems: { task: task.gemUp, opening: 'stone', done: { a_hero_upGem: once } },
  skill: { task: task.skillLvl, reached: best(hero.skillLvlArr) },
  training: { entrust: entrust.upSkill, total: sum(hero.skillLvlArr, 1) },
  smelting: {
    task: task.equipSmelt,
    entrust: entrust.smeltEquip,
    done: { a_smelt_smelt: ({ equipArr }) => many(equipArr) },
  },

  tower: { task: task.paTa, entrust: entrust.passPata, reached: ({ user: record }) => record[user.highPaTa] },
  climbing: {
    task: task.passPataNum,
    opening: 'paTa',
    screen: 'TowerMain',
    total: ({ user: record }) => record[user.highPaTa],
  },
  expTrial: {
    task: task.state,
    entrust: entrust.stateCopy,
    opening: 'reamCopy',
    screen: 'CopyExp',
    done: copies(copyKind.state),
  },
  elves: { task: task.copyV7, entrust: entrust.fairyCopy, opening: 'vip7Copy', done: copies(copyKind.vip7) },

  chat: { task: task.chat, done: { a_chat_sendData: once } },
  chests: {
    task: task.openCopperChest,
    done: { a_user_getBagChest: ({ chestId, count }) => (isCopperChest(chestId) ? Number(count) : 0) },
  },
  mail: { entrust: entrust.getMail, done: { a_mail_pickItems: once, a_mail_pickAllItems: once } },
} satisfies Readonly<Record<string, Deed>>;
export type DeedName = keyof typeof deeds;
