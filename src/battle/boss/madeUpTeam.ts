import { type HeroJob, heroJobKey } from '../../defs/enums/heroes';
import { RoleType } from '../../defs/enums/world';
import { findItems } from '../../defs/tables/access';
import { cfg_t_hero, t_hero_id, t_hero_job } from '../../defs/tables/columns';
import { getClothByTempId } from '../../defs/util/rowReaders';
import type { Point } from '../../platform/node/geometry';
import type { Clothes } from '../world/factory/createTeam';
import { World } from '../world/World';
import { MADE_UP, obey } from './roles';

interface MadeUpTeam {
  id: number;
  name: string;
  place: Readonly<Point>;
  clothes?: Clothes | undefined;
}

/** What partners of the same jobs wear, or the player would see his own heroes come in. */
export function lentClothes(number: number): Clothes {
  const lend = (job: HeroJob): [HeroJob, string] => {
    const partners = findItems(cfg_t_hero, (row) => row[t_hero_job] === job && row[t_hero_id] !== job);
    return [job, getClothByTempId(partners[number % partners.length][t_hero_id])];
  };
  return Object.fromEntries(Object.values(heroJobKey).map(lend));
}

/** Lets a team that exists on this client alone attack a boss. Nothing can hit it. */
export function createMadeUpTeam({ id, name, place, clothes }: MadeUpTeam, bossId: number): void {
  const info = { id, type: MADE_UP };
  for (const role of World.instance.createFakeTeam(place, clothes, { name })) {
    role.set('info', info);
    role.set('heroId', MADE_UP);
    role.ghost = true;
    obey(role, { id: bossId, type: RoleType.monster, heroId: bossId });
  }
}
