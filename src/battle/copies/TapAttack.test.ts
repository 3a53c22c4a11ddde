/*
 * Checks which taps make the swordsman strike. Each case builds a map with one hero and one foe,
 * sends a click to the map and looks at the foes handed to the skill. Distance counts from where
 * the foe is drawn, also on a screen taller than the design.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MAPS } from '../../../art/cast';
import { tiledMap } from '../../../art/maps/tiled';
import { TAP_SKILL } from '../../defs/consts/world';
import { heroJobKey } from '../../defs/enums/heroes';
import { EGroup } from '../../defs/enums/world';
import { createNewEnemy } from '../../model/hero/record/createNewEnemy';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { StageNode } from '../../platform/node/StageNode';
import { DESIGN_HEIGHT, stage } from '../../platform/stage/Stage';
import { useTables } from '../../rules/testing/useTables';
import { MapView } from '../MapView';
import { SFight } from '../world/fight/SFight';
import type { RoleSprite } from '../world/render/RoleSprite';
import { addFighter } from '../world/testing/addFighter';
import { putFonts } from '../world/testing/putFonts';
import { usePlayer } from '../world/testing/usePlayer';
import { World } from '../world/World';
import { TapAttack } from './TapAttack';

const MAP = 21;

beforeEach(() => {
  putFonts();
  usePlayer({});
  // The hero needs the job and the skill that TapAttack looks for, otherwise no tap could strike.
  useTables({
    t_monster: { 1: { maxHp: 1 } },
    t_hero: { 1: { job: heroJobKey.zs, displayID: '1011' } },
    t_skill: { [TAP_SKILL]: { attackDistance: 9 } },
  });
  World.create().clear();
  for (const one of MAPS) files.put(`map/${one.id}.json`, tiledMap(one));
  MapView.root = stage.add(new StageNode());
});

afterEach(() => {
  MapView.closeMap();
  MapView.root.destroy();
  // The stage is shared by all cases, and some of them make it taller and move it.
  stage.setSize(stage.width, DESIGN_HEIGHT);
  stage.y = 0;
});

// The numbers are the tap's offset from the foe to the right and downwards, the extra height of
// the screen, and how far above his position the foe is drawn. 98 and 101 lie on either side of
// the reach of 100. A tap 150 px up on a foe drawn 150 px up is at distance 0.
test.each([
  ['98 px beside a foe strikes', 98, 0, 0, 0, true],
  ['101 px beside him misses', 101, 0, 0, 0, false],
  ['98 px above him strikes on a tall screen', 0, -98, 251, 0, true],
  ['101 px above him misses there', 0, -101, 251, 0, false],
  ['101 px below him misses there too', 0, 101, 251, 0, false],
  ['on a foe who is drawn 150 px higher strikes', 0, -150, 0, 150, true],
  ['where nobody is drawn misses', 0, 0, 0, 150, false],
])('a tap %s', (_name, right, down, above, risen, strikes) => {
  // On a tall screen the design lies lower, and the map fills the room above it.
  stage.setSize(stage.width, DESIGN_HEIGHT + above);
  stage.y = above;
  MapView.loadMap(MapView.getUrlById(MAP), MAP);
  clock.step(16);
  const map = MapView.instance!;
  const hero = createNewEnemy({ 1: 8, 3: 1, 13: [0, 9000] });
  addFighter({ group: EGroup.main, hero, skills: [TAP_SKILL] });
  const { entity: foe } = addFighter({ group: EGroup.enemy, x: 900 });
  (foe.transform as RoleSprite).moveAside(0, -risen, Infinity);
  // The spy outlives a case, so calls from earlier ones are cleared. The empty body keeps a real
  // strike from running.
  const strike = vi
    .spyOn(SFight, 'useTapSkill')
    .mockClear()
    .mockImplementation(() => {});
  const taps = new TapAttack(map);
  // A child of the map, used to turn a place on the map into one on the design.
  const ground = new StageNode();
  map.addChild(ground);
  const { x, y } = ground.toStage({ x: foe.transform!.x + right, y: foe.transform!.y + down });
  // Clicks arrive in screen coordinates, so the 251 px that onTap takes off are added here first.
  map.sprite.emit('click', { x, y: y + stage.y });
  // The foes are the third argument. Without a call the list is empty.
  expect(strike.mock.calls.flatMap(([, , foes]) => foes)).toEqual(strikes ? [foe] : []);
  taps.end();
});
