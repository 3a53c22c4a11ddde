import { System } from '../../core/ecs/System';
import { CpType } from '../../defs/enums/world';
import { SAI } from './ai/SAI';
import { SMAI } from './ai/SMAI';
import { SOtherAI } from './ai/SOtherAI';
import { SCenterCam } from './camera/SCenterCam';
import { SFight } from './fight/SFight';
import { SFollow } from './move/SFollow';
import { SMovement } from './move/SMovement';
import { SPath } from './path/SPath';
import { SAnimRender } from './render/SAnimRender';
import { SPickLoot } from './role/SPickLoot';
import { SRole } from './role/SRole';
import { SSate } from './state/SSate';

/**
 * Names the system of every kind of component that has one. Some systems and components know each other, so
 * this runs when all of them are loaded.
 */
export function registerSystems(): void {
  System.registerSystem(CpType.PickLoot, SPickLoot);
  System.registerSystem(CpType.State, SSate);
  System.registerSystem(CpType.CenterCam, SCenterCam);
  System.registerSystem(CpType.AnimRender, SAnimRender);
  System.registerSystem(CpType.Path, SPath);
  System.registerSystem(CpType.Fight, SFight);
  System.registerSystem(CpType.Role, SRole);
  System.registerSystem(CpType.Movement, SMovement);
  System.registerSystem(CpType.Follow, SFollow);
  System.registerSystem(CpType.AI, SAI);
  System.registerSystem(CpType.MAI, SMAI);
  System.registerSystem(CpType.OtherAI, SOtherAI);
}
