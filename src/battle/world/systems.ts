import { System } from '../../core/ecs/System';
import { CpType } from '../../defs/enums/world';
import { SCenterCam } from './camera/SCenterCam';
import { SFollow } from './move/SFollow';
import { SMovement } from './move/SMovement';
import { SAnimRender } from './render/SAnimRender';
import { SSate } from './state/SSate';

/** Names the system of every kind of component. Systems and world know each other, so this runs late. */
export function registerSystems(): void {
  System.registerSystem(CpType.State, SSate);
  System.registerSystem(CpType.CenterCam, SCenterCam);
  System.registerSystem(CpType.AnimRender, SAnimRender);
  System.registerSystem(CpType.Movement, SMovement);
  System.registerSystem(CpType.Follow, SFollow);
}
