import { AHEAD, files } from '../platform/files/Files';
import type { Atlas } from '../platform/files/Texture';
import { Action, CpType, Direction, EType } from '../defs/enums/world';
import { Animation } from '../widgets/anim/Animation';
import type { CAnimRender } from './world/render/CAnimRender';
import { SAnimRender } from './world/render/SAnimRender';
import { World } from './world/World';

const FIGHTERS = [EType.hero, EType.monster, EType.boss] as const;
const ACTIONS = [Action.idle, Action.run, Action.attack] as const;
/** The other sides are mirrored. */
const SIDES = [Direction.up, Direction.up_right, Direction.right, Direction.down_right, Direction.down];
/** A low priority, so that pictures already on screen load first. */
const options = { priority: AHEAD };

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

/** Fetches how the fighters on the map move, or they would vanish for a moment at every first step and blow. */
export function fetchLooks(): void {
  const figures = new Map<string, CAnimRender>();
  for (const fighter of World.instance.findEntitiesByType(FIGHTERS)) {
    const render = fighter.getComponent<CAnimRender>(CpType.AnimRender);
    if (render && !render.noPlay) figures.set(render.prefix + render.id, render);
  }
  waiting = ACTIONS.flatMap((action) =>
    [...figures.values()].flatMap(({ prefix, id }) =>
      SIDES.map((side) => SAnimRender.getResPath(prefix, id, action, side)),
    ),
  ).filter((path) => !files.get<Atlas>(path)?.frames[0]?.texture.page.source);
  if (!isFetching) fetchNext();
}
