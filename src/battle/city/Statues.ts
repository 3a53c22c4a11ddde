import { clock } from '../../platform/clock/Clock';
import { stopTweens, tween } from '../../platform/clock/Tween';
import type { Point } from '../../platform/node/geometry';
import type { PlainRecord } from '../../core/base/values';
import { CpType } from '../../defs/enums/world';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_medal } from '../../defs/tables/columns';
import { CityStatue, STATUE_PLACES } from '../../widgets/banner/CityStatue';
import { MapView } from '../MapView';
import { drawnX, drawnY } from '../world/render/RoleSprite';
import { World } from '../world/World';
import type { OwnRole } from './OwnRole';

const rank = dsConsts.Rank;

const LOOK = 130;
/** Between two people whom the world has sorted. */
const BETWEEN = 1 / 2000;
/** He may stand so far behind the front of a step and still be seen whole, with his name. */
const ON_STEP = 30;
/** How far his name reaches beside him. */
const NAME = 100;
/** A statue pales before the player, so that he sees where he is. */
const PALE = { alpha: 0.45, ms: 200 };

/** Whoever stops here covers a statue or its name. */
export const beforeStatues: readonly Point[] = STATUE_PLACES.flatMap(([x, y]) =>
  [0, 120].map((below) => ({ x: x + 100, y: y + below })),
);

/** The three best of the arena. People walk around them, and are hidden by them from behind. */
export class Statues {
  private readonly statues: CityStatue[] = [];
  private readonly pale = new Set<CityStatue>();

  constructor(private readonly me: OwnRole) {}

  show(rows: readonly PlainRecord[]): void {
    for (const row of rows.slice(0, STATUE_PLACES.length)) {
      const statue = new CityStatue();
      MapView.instance!.addChild(statue);
      statue.dataChanged({
        rank: (row[rank.rank] as number) - 1,
        name: row[rank.name] as string,
        iconId: row[rank.iconId] as number,
        medalCfg: getItemById(cfg_t_medal, row[rank.medalTitle] as number),
      });
      this.statues.push(statue);
    }
    clock.timers.loop(LOOK, this, this.arrange);
  }

  private arrange(): void {
    const people = World.instance.findEntitiesByCompType(CpType.AnimRender);
    for (const statue of this.statues) {
      let behind = 0;
      for (const person of people) {
        const { transform } = person;
        const room = person === this.me.entity ? ON_STEP : 0;
        if (transform && transform.y + room < statue.y) behind = Math.max(behind, transform.zOrder);
      }
      statue.zOrder = behind + BETWEEN;
      this.turnPale(statue, this.hidesPlayer(statue));
    }
  }

  private hidesPlayer({ x, y, width, height }: CityStatue): boolean {
    const me = this.me.entity?.transform;
    if (!me) return false;
    const [aside, above] = [drawnX(me) - x, y - drawnY(me)];
    return aside > -NAME && aside < width + NAME && above > ON_STEP && above < height;
  }

  private turnPale(statue: CityStatue, isPale: boolean): void {
    if (this.pale.has(statue) === isPale) return;
    if (isPale) this.pale.add(statue);
    else this.pale.delete(statue);
    stopTweens(statue);
    tween(statue, { alpha: isPale ? PALE.alpha : 1 }, { ms: PALE.ms });
  }

  end(): void {
    clock.timers.clearAll(this);
    for (const statue of this.statues) statue.destroy();
    this.statues.length = 0;
    this.pale.clear();
  }
}
