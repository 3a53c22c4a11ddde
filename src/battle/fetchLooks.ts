import { files } from '../platform/files/Files';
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
/** After everything that shows already. */
const PRIORITY = 5;

function fetchLook(path: string): void {
  // Whatever nobody needs in the end is forgotten with the next sweep.
  if (!Animation.urlRefMap.has(path)) Animation.urlRefMap.set(path, 0);
  const options = { priority: PRIORITY };
  files.load<Atlas>(
    path,
    (atlas) => {
      const page = atlas?.frames[0]?.texture.page;
      if (page && !page.source) files.load(page.path, undefined, options);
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
  for (const { prefix, id } of figures.values()) {
    for (const action of ACTIONS) {
      for (const side of SIDES) fetchLook(SAnimRender.getResPath(prefix, id, action, side));
    }
  }
}
