/*
 * Plays one seeded fight against a world boss on a plain map, with a clock that the test steps by
 * hand, so that thirty seconds of battle pass without waiting. The heroes' AI gets its target only
 * as an id, which the boss carries in its info. While the clock runs, two things are gathered: the
 * ids of buffs seen on the heroes, and the counts of healing and hurting events. The expectations
 * read them at the end.
 */
import { expect, test, vi } from 'vitest';
import { battlefield } from '../../src/battle/world/battlefield';
import { fightOf, roleOf } from '../../src/battle/world/fight/componentsOf';
import type { HurtData } from '../../src/battle/world/fight/HurtData';
import { kinds } from '../../src/battle/world/kinds';
import { PlainMap } from '../../src/battle/world/testing/PlainMap';
import { World } from '../../src/battle/world/World';
import type { CAI } from '../../src/battle/world/ai/CAI';
import { buff } from '../../content/tables/buffs';
import { CpType, RoleType } from '../../src/defs/enums/world';
import { getItemById } from '../../src/defs/tables/access';
import { cfg_t_monster } from '../../src/defs/tables/columns';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { plainPlayer, startQuietGame } from './quietGame';

const BOSS = { row: 100_020, id: 5 };
const FRAME = 16;
const HALF_A_MINUTE = 30_000;

test('heroes whose boss is named by the services cry, take oaths and heal as in the field', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await startQuietGame(plainPlayer(40));
  random.seed(1);
  Object.assign(battlefield, { map: new PlainMap(), kind: kinds.worldBoss });
  const world = World.create();
  world.run();

  const boss = world.createBoss(getItemById(cfg_t_monster, BOSS.row)!, { x: 960, y: 1300 });
  // The heroes' targets below name this same id; with another one they would point at nobody here.
  boss.set('info', { id: BOSS.id, type: RoleType.monster });
  const team = world.createMyTeam({ x: 960, y: 1500 });
  for (const hero of team) {
    Object.assign(hero.getComponent<CAI>(CpType.AI)!, { manual: true, target: { id: BOSS.id } });
    // Half of the health is gone before the first step, which leaves healing something to restore.
    roleOf(hero)!.hp /= 2;
  }
  const seen = new Set<number>();
  let healed = 0;
  let hurt = 0;
  // The sign of hp decides: 12 counts as healing, 0 and -12 count as hurt.
  world.on(World.evt_sync_battle_hurt, ({ hurtData: { hp } }: { hurtData: HurtData }) => {
    if (hp > 0) healed++;
    else hurt++;
  });
  for (let ms = 0; ms < HALF_A_MINUTE; ms += FRAME) {
    clock.step(FRAME);
    // Buffs are read after each step of 16 ms, so one that comes and goes within a step is not
    // seen.
    for (const hero of team) for (const { id } of fightOf(hero)?.buffs ?? []) seen.add(id);
  }
  // Further buffs, and the order in which they came, do not matter.
  expect([...seen]).toEqual(expect.arrayContaining([buff.valour, buff.oath, buff.eagle]));
  expect([healed > 0, hurt > 30]).toEqual([true, true]);
});
