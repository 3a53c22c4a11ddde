import { Action, CpType, EType } from '../defs/enums/world';
import { getItemById, type Row } from '../defs/tables/access';
import {
  cfg_t_copy,
  cfg_t_monster,
  cfg_t_talisman,
  t_copy_randMonsters,
  t_monster_displayID,
  t_talisman_iconId,
} from '../defs/tables/columns';
import { get_t_copy_bossID } from '../defs/util/rowReaders';
import type { HeroEntity } from '../model/hero/record/HeroEntity';
import { AHEAD, files, type LoadOptions } from '../platform/files/Files';
import type { Atlas } from '../platform/files/Texture';
import { Animation } from '../widgets/anim/Animation';
import { BattleMgr } from './BattleMgr';
import type { CAnimRender } from './world/render/CAnimRender';
import { SAnimRender, SIDES } from './world/render/SAnimRender';
import { World } from './world/World';

/** How the paths of somebody's animations begin, such as "monster/m101". */
export type Look = string;

const FIGHTERS = [EType.hero, EType.monster, EType.boss] as const;
const ACTIONS = [Action.idle, Action.run, Action.attack, Action.magic] as const;
/** A low priority, so that pictures already on screen load first. */
const options = { priority: AHEAD };

// ---- who looks how

/** A monster, pet or bystander by its display id. */
export const lookOfFigure = (id: number | string): Look => `monster/m${id}`;

export const lookOfMonster = (row: Row<'t_monster'>): Look => lookOfFigure(row[t_monster_displayID] ?? 0);

export const looksOfMonsters = (ids: readonly (number | undefined)[]): Look[] =>
  ids.flatMap((id) => {
    const row = id && getItemById(cfg_t_monster, id);
    return row ? [lookOfMonster(row)] : [];
  });

/** Whom the heroes meet in a copy before its boss. */
export const looksOfCrowd = (copy: Row<'t_copy'>): Look[] => looksOfMonsters(copy[t_copy_randMonsters] ?? []);

/** A hero by what he wears. */
export const lookOfCloth = (id: number | string): Look => `role/r${id}`;

export const lookOfBoss = (copy: Row<'t_copy'>): Look[] => looksOfMonsters([get_t_copy_bossID(copy)]);

/** The next stage begins without a pause, and its boss may be ready at once. */
export function looksOfNextStage(copyId: number): Look[] {
  const next = getItemById(cfg_t_copy, copyId + 1);
  return next ? [...looksOfCrowd(next), ...lookOfBoss(next)] : [];
}

export const lookOfHero = (hero: HeroEntity): Look => lookOfCloth(hero.getClothDisplayID());

/** The player's heroes and the pet of the first. */
export function looksOfTeam(): Look[] {
  const heroes = BattleMgr.fightList;
  const pet = heroes[0] && getItemById(cfg_t_talisman, heroes[0].getTalismanAdorn);
  return [...heroes.map(lookOfHero), ...(pet ? [lookOfFigure(pet[t_talisman_iconId] ?? 0)] : [])];
}

const atlasesOf = (looks: readonly Look[], actions: readonly Action[]): string[] =>
  actions.flatMap((action) =>
    looks.flatMap((look) => SIDES.map((side) => SAnimRender.getResPath(look, '', action, side))),
  );

// ---- before a scene begins

/**
 * Fetches some pictures and how these figures stand, the first of them first, so that they can be drawn as soon as they
 * appear.
 */
export function loadLooks(
  looks: readonly Look[],
  pictures: readonly string[],
  done: () => void,
  how?: LoadOptions,
): void {
  const atlases = atlasesOf([...new Set(looks)], [Action.idle]);
  let left = atlases.length + 1;
  const oneDone = (): void => {
    left--;
    if (left === 0) done();
  };
  const loadPage = (atlas: Atlas | undefined): void => {
    const page = atlas?.frames[0]?.texture.page;
    if (page) files.load(page.path, oneDone, how);
    else oneDone();
  };
  for (const path of atlases) files.load(path, loadPage, how);
  files.loadAll(pictures, oneDone, undefined, how);
}

// ---- while it runs

let kept: readonly string[] = [];

/**
 * Keeps the pictures of these figures, though nobody may show them for a while, until others are kept. Of those who
 * come later it is enough to know how they stand.
 */
export function keepLooks(cast: readonly Look[], later: readonly Look[]): void {
  const old = kept;
  kept = [...new Set([...atlasesOf(cast, ACTIONS), ...atlasesOf(later, [Action.idle])])];
  for (const path of kept) Animation.hold(path);
  for (const path of old) Animation.letGo(path);
}

let waiting: string[] = [];
let isFetching = false;

/** Fetches one atlas at a time, so that urgent requests do not queue behind them. */
function fetchNext(): void {
  const path = waiting.shift();
  isFetching = path !== undefined;
  if (path === undefined) return;
  // Registers the atlas without holders, so that the next sweep releases it if it stays unused.
  if (!Animation.urlRefMap.has(path)) Animation.urlRefMap.set(path, 0);
  files.load<Atlas>(
    path,
    (atlas) => {
      const page = atlas?.frames[0]?.texture.page;
      if (page && !page.source) files.load(page.path, fetchNext, options);
      else fetchNext();
    },
    options,
  );
}

/** Fetches how the fighters on the map move, and how those stand who come later. */
export function fetchLooks(later: readonly Look[] = []): void {
  const looks = new Set<Look>();
  for (const fighter of World.instance.findEntitiesByType(FIGHTERS)) {
    const render = fighter.getComponent<CAnimRender>(CpType.AnimRender);
    if (render && !render.noPlay) looks.add(render.prefix + render.id);
  }
  const here = [...looks];
  const others = later.filter((look) => !looks.has(look));
  const { idle, run, attack } = Action;
  const wanted = [
    ...atlasesOf(here, [idle, run]),
    ...atlasesOf(others, [idle]),
    ...atlasesOf(here, [attack]),
  ];
  waiting = wanted.filter((path) => !files.get<Atlas>(path)?.frames[0]?.texture.page.source);
  if (!isFetching) fetchNext();
}
