/*
 * Keeps a fight going for as long as the clock is moved, as a load for measuring. The constructor
 * sets up field, looks and handlers and calls `begin`, which brings the own team and lets `refill`
 * bring the rest. From then on each removed role leads to `refill` and each fallen own team to
 * `begin`, so numbers stay level without a loop of their own. `run` moves the time, and `end` must
 * be called to take the handlers, the looks and the map away again.
 */
import { keepLooks, looksOfMonsters, looksOfTeam } from '../../src/battle/looks';
import { CNameRender } from '../../src/battle/world/bars/CNameRender';
import { battlefield } from '../../src/battle/world/battlefield';
import { kinds } from '../../src/battle/world/kinds';
import type { PlayerRecord } from '../../src/battle/world/factory/createTeam';
import { PlainMap } from '../../src/battle/world/testing/PlainMap';
import { World } from '../../src/battle/world/World';
import type { CAI } from '../../src/battle/world/ai/CAI';
import { CpType, EGroup, RoleType } from '../../src/defs/enums/world';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { getItemById } from '../../src/defs/tables/access';
import { cfg_t_monster } from '../../src/defs/tables/columns';
import { clock } from '../../src/platform/clock/Clock';
import { random } from '../../src/platform/clock/random';
import { stage } from '../../src/platform/stage/Stage';
import { heroesAt } from './quietGame';
import { nextFiles } from './quietFiles';

export const FRAME = 16;
const MIDDLE = { x: 960, y: 1280 };
const SPREAD = 500;
/** All monsters answer to this number, so that other players can aim at them. */
const HORDE = 5;
/**
 * Other players are numbered from 101, well away from the number of the horde.
 */
const FIRST_PLAYER = 100;
const MONSTER = {
  loot: [
    '1',
    [
      [1, 100],
      [18, 1],
    ],
  ],
} as const;

/** A fight that never ends: whoever falls is replaced. */
export class Fray {
  /**
   * Both counters rise when a replacement comes and not when somebody falls, so the first filling
   * counts too: after the constructor `defeats` is 1 and `kills` already holds the first monsters.
   */
  readonly world = World.create();
  readonly map = new PlainMap();
  kills = 0;
  defeats = 0;

  constructor(
    private readonly monster: number,
    private readonly monsters: number,
    private readonly teams = 0,
    private readonly level = 60,
  ) {
    const { world, map } = this;
    battlefield.kind = kinds.field;
    battlefield.map = map;
    stage.add(map.root);
    world.clearMap(false);
    world.run();
    keepLooks([...looksOfTeam(), ...looksOfMonsters([monster])], []);
    world.on(World.evt_role_remove, this.refill, this);
    world.on(World.evt_empty_self, this.begin, this);
    // This comes last because it puts roles on the field at once, and they need the map, the kind
    // and the looks set above.
    this.begin();
  }

  private begin(): void {
    this.defeats++;
    this.world.createMyTeam(MIDDLE);
    this.refill();
  }

  private refill(): void {
    const { world } = this;
    let foes = 0;
    world.iteratorEntitiesByGroup(EGroup.enemy, () => {
      foes++;
    });
    // The gap is counted afresh on each call, so a call too many adds nothing. With six wanted and
    // four standing, two are added.
    for (; foes < this.monsters; foes++) this.addMonster();
    for (let id = 1; id <= this.teams; id++) {
      // A team is replaced as a whole, once nobody with its id is left; a single fallen hero does
      // not come back.
      if (world.getEntitiesById(FIRST_PLAYER + id).length === 0) this.addTeam(FIRST_PLAYER + id);
    }
  }

  private addMonster(): void {
    this.kills++;
    // Each coordinate lies up to SPREAD from the middle, x between 460 and 1460. The draw comes
    // from the seeded `random`, so a fight can be repeated.
    const place = { x: scatter(MIDDLE.x), y: scatter(MIDDLE.y) };
    const entity = this.world.createMonster(getItemById(cfg_t_monster, this.monster)!, place, MONSTER);
    entity.set('info', { id: HORDE, type: RoleType.monster });
    this.world.createNameView(entity, CNameRender.other);
  }

  /** Another player with four heroes who fight for themselves. */
  private addTeam(id: number): void {
    const { level } = this;
    const { heroList, otherDataList, fightData } = dsConsts.ShowHeroData;
    const heroes = heroesAt(level, 4, id);
    const player: PlayerRecord = {
      id,
      name: `玩家${id}`,
      type: RoleType.player,
      data: {
        v: { [heroList]: heroes, [otherDataList]: heroes.map(() => [0, 0, 101]), [fightData]: [level] },
      },
      posArr: [{ id: heroes[0][dsConsts.HeroEntity.id], x: scatter(MIDDLE.x), y: scatter(MIDDLE.y) }],
    };
    for (const [slot, role] of this.world.createEnemyRoles(player, { isOther: true }).entries()) {
      // `refill` counts everybody in the enemy group as a monster, so heroes left in that group
      // would take the places of monsters.
      role.group = EGroup.other;
      role.getComponent<CAI>(CpType.OtherAI)!.target = { id: HORDE };
      this.world.createNameView(role, slot === 0 ? CNameRender.main : CNameRender.other);
    }
  }

  /** Lets time pass, with a moment for files in every second. */
  async run(ms: number): Promise<void> {
    // Time goes in slices of at most a second: 2500 ms become 1000, 1000 and 500, with files
    // served after each.
    for (let second = 0; second < ms; second += 1000) {
      clock.advance(Math.min(1000, ms - second), FRAME);
      await nextFiles();
    }
  }

  end(): void {
    const { world, map } = this;
    // The handlers go before the map is cleared, or removed roles would be replaced while the
    // field is being emptied.
    world.off(World.evt_role_remove, this.refill, this);
    world.off(World.evt_empty_self, this.begin, this);
    world.clearMap(false);
    keepLooks([], []);
    battlefield.map = undefined;
    map.root.destroy();
  }
}

const scatter = (at: number): number => at + random.whole(-SPREAD, SPREAD);
