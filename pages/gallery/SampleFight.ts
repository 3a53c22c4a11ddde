/*
 * Runs an endless fight inside a stage node. Enabling it fills the models with a sample player,
 * tells the battlefield which map it has, starts the world and adds the heroes and the first
 * monsters. From then on the world's events drive it: one brings the team back, the other leads to
 * a recount that fills up the monsters. Disabling it unhooks the events and stops the world.
 */
import { initModels, PLAYER_MODELS } from '../../src/core/login/initModels';
import { Direction, EGroup, EType } from '../../src/defs/enums/world';
import { spItemIdKey } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { getItemById } from '../../src/defs/tables/access';
import { cfg_t_monster } from '../../src/defs/tables/columns';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import type { Point } from '../../src/platform/node/geometry';
import { StageNode } from '../../src/platform/node/StageNode';
import { CNameRender } from '../../src/battle/world/bars/CNameRender';
import { type BattleMap, battlefield } from '../../src/battle/world/battlefield';
import { createTargetEffect } from '../../src/battle/world/effect/createTargetEffect';
import { kinds } from '../../src/battle/world/kinds';
import { World } from '../../src/battle/world/World';
import { samplePlayer } from './samplePlayer';

const { user: USER, heroList: HEROES } = dsConsts.LoginData;

/** Monsters of a stage of the main story have these ids. */
const FOES = [1, 2, 3];
/**
 * Gold takes three of the four places, so a pick lands on it more often.
 */
const LOOT = [spItemIdKey.gold, spItemIdKey.gold, spItemIdKey.gold, spItemIdKey.intensify];

const REACH = 300;
const EDGE = 150;
const ARRIVAL = 2;

export interface FightOptions {
  level: number;
  stage: number;
  /** How many monsters stand on the map at any time. */
  foes: number;
}

/** The player's heroes against monsters that never end, without a server. The fight lasts as long as its page shows. */
export class SampleFight extends StageNode {
  private readonly world = World.create();
  private fallen = 0;

  constructor(
    private readonly map: BattleMap,
    private readonly options: FightOptions,
  ) {
    super();
  }

  override onEnable(): void {
    const { map, options, world } = this;
    const { user, heroes } = samplePlayer(options.level);
    initModels(PLAYER_MODELS, { [USER]: user, [HEROES]: heroes });
    // The map has to be known before the world runs and before the team is placed on it.
    Object.assign(battlefield, { map, kind: kinds.field });
    world.run();
    world.enableSortRoleEntities(true);
    world.on(World.evt_empty_self, this.comeBack, this);
    world.on(World.evt_role_remove, this.replace, this);
    this.comeBack();
    for (let i = 0; i < options.foes; i++) this.addFoe();
  }

  override onDisable(): void {
    const { world } = this;
    // The listeners go first, so that roles removed by the clearing cannot call for new ones.
    world.off();
    world.clearMap(false);
    world.stop();
  }

  private comeBack(): void {
    this.world.createMyTeam(this.map.getCurBornPoint());
  }

  /** Somewhere around the heroes. */
  private somewhere(): Point {
    // Without a main role, as before the team is there, the birth point is the centre.
    const { x, y } = this.world.getMainRole()?.transform ?? this.map.getCurBornPoint();
    // Keeps a place at least 150 from both edges: on a map 2000 wide, 1900 + 200 is drawn back to
    // 1850, and 100 - 50 is raised to 150.
    const within = (at: number, size: number): number =>
      Math.min(Math.max(at + random.whole(-REACH, REACH), EDGE), size - EDGE);
    return { x: within(x, this.map.width), y: within(y, this.map.height) };
  }

  private addFoe(): void {
    const { world, options } = this;
    // Stage 12 gives the ids 10121 to 10123. The table must have a row for each of them.
    const row = getItemById(cfg_t_monster, 10_000 + options.stage * 10 + random.pick(FOES)!)!;
    const at = this.somewhere();
    // The number goes up with each monster made, so that no two pieces of loot from this fight
    // share a key.
    const foe = world.createMonster(row, at, { loot: [String(this.fallen++), [[random.pick(LOOT)!, 1]]] });
    world.createNameView(foe, CNameRender.other);
    createTargetEffect({ id: ARRIVAL, aspect: Direction.up, x: at.x, y: at.y - 60 });
  }

  private replace(): void {
    // The count is put off until later rather than taken in the middle of the removal.
    clock.timers.callLater(this, this.fillUp);
  }

  private fillUp(): void {
    const { world, options } = this;
    // The count decides, not the number of events: with 5 wanted and 3 standing, two are added,
    // and a further call finds none missing. A negative result adds nothing.
    const missing = options.foes - world.findEntitiesByGT(EGroup.enemy, EType.monster).length;
    for (let i = 0; i < missing; i++) this.addFoe();
  }
}
