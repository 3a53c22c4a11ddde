/*
 * Plays one copy from start to end on the game's own clock and returns what happened as a list of
 * timed entries. `play` prepares the field and then only steps the clock; the rest is driven by
 * the world's events. An empty enemy side calls `next`, which sends the following wave, then the
 * boss, then has the loot picked up, while an empty own side or the last loot gone calls `end`,
 * which stops the loop. The clock, `random`, the stage and `battlefield` are shared with all other
 * fights in the process.
 */
import { CNameRender } from '../../src/battle/world/bars/CNameRender';
import { battlefield } from '../../src/battle/world/battlefield';
import { kinds } from '../../src/battle/world/kinds';
import type { HurtData } from '../../src/battle/world/fight/HurtData';
import type { Loot } from '../../src/rules/battle';
import { SRole } from '../../src/battle/world/role/SRole';
import { PlainMap } from '../../src/battle/world/testing/PlainMap';
import { World } from '../../src/battle/world/World';
import type { Entity } from '../../src/core/ecs/Entity';
import { getItemById } from '../../src/defs/tables/access';
import { cfg_t_monster } from '../../src/defs/tables/columns';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { stage } from '../../src/platform/stage/Stage';
import { LootItem } from '../../src/widgets/loot/LootItem';

/** What happened, each with its milliseconds since the start. */
export type Story = readonly (readonly [ms: number, what: string, ...more: unknown[]])[];

const START = { x: 960, y: 1800 };
const WAVES = 3;
const WAVE = 5;
const GOLD = 99;
const LONGEST = 300_000;

/** A copy of the story as a player sees it: waves of monsters, their boss, and the loot at the end. */
export class CopyRun {
  private readonly world = World.create();
  private readonly story: [number, string, ...unknown[]][] = [];
  private readonly start = clock.now;
  private wave = 0;
  private drops = 0;
  private isLooting = false;
  private isOver = false;

  constructor(private readonly number: number) {}

  play(seed: number): Story {
    const { world } = this;
    // The seed is set before anything else happens, so that the same number and seed give the same
    // story.
    random.seed(seed);
    const map = new PlainMap();
    stage.add(map.root);
    Object.assign(battlefield, { map, kind: kinds.stageBoss });
    world.off();
    world.clearMap(false);
    // The systems count their time from the start of the fight.
    world.reset();
    world.run();
    this.listen();
    world.createMyTeam(START);
    this.next();
    // Five minutes of game time, counted from the constructor and not from here, is the limit. A
    // fight that reaches it leaves a story with neither 'won' nor 'lost'.
    while (!this.isOver && clock.now - this.start < LONGEST) clock.step(16);
    world.off();
    world.clearMap(false);
    map.root.destroy();
    return this.story;
  }

  private tell(what: string, ...more: unknown[]): void {
    this.story.push([Math.round(clock.now - this.start), what, ...more]);
  }

  private listen(): void {
    const { world } = this;
    const { evt_sync_battle_hurt, evt_role_die, evt_empty_enemy, evt_empty_self, evt_empty_loot } = World;
    type Hurt = { attack: Entity; target: Entity; hurtData: HurtData };
    world.on(evt_sync_battle_hurt, ({ attack, target, hurtData }: Hurt) =>
      this.tell('hurt', attack.group, target.group, hurtData.skill?.id, hurtData.hp),
    );
    world.on(evt_role_die, ({ type, group }: Entity) => this.tell('die', group, type));
    world.on(evt_empty_enemy, this.next, this);
    world.on(evt_empty_self, () => this.end('lost'));
    world.on(evt_empty_loot, () => this.end('won', LootItem.views.length));
  }

  private end(how: string, ...more: unknown[]): void {
    // Only the first outcome is told; a later event cannot turn a win into a loss.
    if (!this.isOver) this.tell(how, ...more);
    this.isOver = true;
  }

  private next(): void {
    // A hero who falls together with the boss leaves the field empty once more.
    if (this.isLooting) return;
    // `wave` counts from 1 to 4, and 4 is the boss. The empty field after him is the first to find
    // it above WAVES here, and so starts the loot.
    if (this.wave > WAVES) {
      this.isLooting = true;
      this.tell('loot', LootItem.views.length);
      SRole.pickLoots();
      return;
    }
    this.wave++;
    this.tell('wave', this.wave);
    const y = START.y - this.wave * 350;
    // The table needs a row for each id. Copy 20 asks for 10201, 10202, 10203, 10201 and 10202 in
    // a wave, at x 700 to 1220 around the team's 960, and for 100020 as its boss.
    if (this.wave > WAVES) this.add(100_000 + this.number, START.x, y);
    else for (let i = 0; i < WAVE; i++) this.add(10_001 + this.number * 10 + (i % 3), 700 + i * 130, y);
  }

  private add(id: number, x: number, y: number): void {
    const { world } = this;
    const row = getItemById(cfg_t_monster, id)!;
    const loot: Loot = [String(++this.drops), [[GOLD, 10]]];
    if (this.wave > WAVES)
      world.createBossNameView(world.createBoss(row, { x, y }, { loot }), CNameRender.bossNormal);
    else world.createNameView(world.createMonster(row, { x, y }, { loot }), CNameRender.other);
  }
}
