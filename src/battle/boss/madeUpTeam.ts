import { RoleType } from '../../defs/enums/world';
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
