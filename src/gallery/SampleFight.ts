/*
 * Stages an endless fight on a given map. Constructing it fills the player's models from a sample
 * and points the shared battlefield at the map; begin then starts the world, places the heroes and
 * adds the monsters. From there events keep it going: an empty own side brings a new team, and a
 * removed role leads to a later count that tops the monsters up. Teams of other players and their
 * boss are added once, at the start.
 */
import type { PlainRecord } from '../core/base/values';
import { Game } from '../core/app/Game';
import { BattleType } from '../defs/enums/battle';
import { CpType, Direction, EGroup, EType, RoleType } from '../defs/enums/world';
import { spItemIdKey } from '../defs/enums/items';
import { getItemById } from '../defs/tables/access';
import { cfg_t_monster } from '../defs/tables/columns';
import { clock } from '../platform/clock/Clock';
import { random } from '../platform/clock/random';
import type { Point } from '../platform/node/geometry';
import type { CAI } from '../battle/world/ai/CAI';
import { CNameRender } from '../battle/world/bars/CNameRender';
import { type BattleMap, battlefield } from '../battle/world/battlefield';
import { createTargetEffect } from '../battle/world/effect/createTargetEffect';
import type { CRole } from '../battle/world/role/CRole';
import { World } from '../battle/world/World';
import { samplePlayer } from './samplePlayer';

const PLAYER_MODELS = [
  'userEntity',
  'heroManagerEntity',
  'bagEntity',
  'equipEntity',
  'medalEntity',
  'rebirthEntity',
  'achieveEntity',
  'nobleEntity',
] as const;

/** Monsters of a stage of the main story have these ids. */
const FOES = [1, 2, 3];
/**
 * Gold holds three of the four places, so an even pick yields it 75% of the time.
 */
const LOOT = [spItemIdKey.gold, spItemIdKey.gold, spItemIdKey.gold, spItemIdKey.intensify];

/**
 * REACH is the furthest a new arrival stands from the main hero along either axis, and EDGE the
 * distance it keeps from the map's borders.
 */
const REACH = 300;
const EDGE = 150;
const ARRIVAL = 2;
const BOSS = 1;

export interface FightOptions {
  level: number;
  stage: number;
  /** How many monsters stand on the map at any time. */
  foes: number;
  /** How many teams of other players fight a boss beside. */
  teams?: number;
}

/** The player's heroes against monsters that never end, without a server. */
export class SampleFight {
  readonly world = World.create();
  /**
   * Counts monsters as they are created, not as they die; it gives each one a different number,
   * starting at 0.
   */
  private fallen = 0;

  constructor(
    private readonly map: BattleMap,
    private readonly options: FightOptions,
  ) {
    const { user, heroes } = samplePlayer(options.level);
    const records = heroes as unknown as PlainRecord[];
    // Each model gets its own shallow copy of the user, but they all receive the same array of
    // hero records.
    for (const name of PLAYER_MODELS) Game.getEntity(name).init({ ...user }, records);
    // The battlefield is shared by the whole program, so constructing a second fight redirects it
    // to that fight's map.
    Object.assign(battlefield, { map, type: BattleType.normal, subType: 0 });
  }

  begin(): void {
    const { world } = this;
    world.clearMap(false);
    world.run();
    world.enableSortRoleEntities(true);
    // Comes before the two listeners below, so that it cannot remove them.
    world.off();
    world.on(World.evt_empty_self, this.comeBack, this);
    world.on(World.evt_role_remove, this.replace, this);
    // The heroes must stand before the first monster is added, because somewhere() measures from
    // the main role and falls back to the birth point without one.
    this.comeBack();
    for (let i = 0; i < this.options.foes; i++) this.addFoe();
    if (this.options.teams) this.addTeams(this.options.teams);
  }

  private comeBack(): void {
    this.world.createMyTeam(this.map.getCurBornPoint());
  }

  /** Somewhere around the heroes. */
  private somewhere(): Point {
    const { x, y } = this.world.getMainRole()?.transform ?? this.map.getCurBornPoint();
    // With at 100, a draw of -50 and a size of 2000, the sum 50 is raised to 150. The upper limit
    // is applied last, so it wins on a map smaller than 300.
    const within = (at: number, size: number): number =>
      Math.min(Math.max(at + random.whole(-REACH, REACH), EDGE), size - EDGE);
    return { x: within(x, this.map.width), y: within(y, this.map.height) };
  }

  private addFoe(): void {
    const { world, options } = this;
    // Stage 3 with a pick of 2 reads row 10032. Rows for all three endings have to exist, since
    // the assertion only silences the type checker.
    const row = getItemById(cfg_t_monster, 10_000 + options.stage * 10 + random.pick(FOES)!)!;
    const at = this.somewhere();
    const foe = world.createMonster(row, at, [this.fallen++, [[random.pick(LOOT)!, 1]]]);
    world.createNameView(foe, CNameRender.other);
    createTargetEffect({ id: ARRIVAL, aspect: Direction.up, x: at.x, y: at.y - 60 });
  }

  private replace(): void {
    clock.timers.callLater(this, this.fillUp);
  }

  private fillUp(): void {
    const { world, options } = this;
    // Counting what is left, rather than adding one per removal, keeps the number right when
    // several roles go at once or a hero is the one removed: with 10 wanted and 7 found, 3 are
    // added. A negative result adds none.
    const missing = options.foes - world.findEntitiesByGT(EGroup.enemy, EType.monster).length;
    for (let i = 0; i < missing; i++) this.addFoe();
  }

  /** Other players around a boss that outlives them all. */
  private addTeams(count: number): void {
    const { world, options } = this;
    const boss = world.createBoss(getItemById(cfg_t_monster, 100_000 + options.stage)!, this.somewhere());
    // The other teams' target names this id, so both must stay the same constant.
    boss.set('info', { id: BOSS, type: RoleType.monster });
    // Hit points this high keep the boss standing; nothing here creates another one.
    boss.getComponent<CRole>(CpType.Role)!.hp = Number.MAX_SAFE_INTEGER;
    for (let i = 0; i < count; i++) {
      for (const role of world.createFakeTeam(this.somewhere())) {
        role.set('info', { id: -1, type: RoleType.player });
        role.group = EGroup.other;
        role.ghost = true;
        const ai = role.getComponent<CAI>(CpType.OtherAI)!;
        ai.manual = true;
        ai.target = { id: BOSS };
      }
    }
  }
}
