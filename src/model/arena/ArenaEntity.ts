import { newDate, type Time } from '../../core/base/serverClock';
import { FeatureModel } from '../../core/model/FeatureModel';
import { cmdID, prop_ArenaEntity } from '../../defs/models/arenaEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_open } from '../../defs/tables/rowIds';
import { regain } from '../../rules/time/regain';
import { equalsDay } from '../../rules/time/serverDays';
import { isUnlocked } from '../unlocked';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    arenaEntity: ArenaEntity;
  }
}

/** The challenges that are left, and what goes with them. */
export type Challenges = [
  reNum: number,
  lastReNumTime: Time,
  nextFightTime: Time | null | undefined,
  lastResetTime: Time | null | undefined,
  buyNum: number,
  lastBuyTime: Time,
];

/** The player's place among the fighters of the arena. */
export class ArenaEntity extends FeatureModel('arenaEntity', prop_ArenaEntity, features) {
  /** The place of the opponent in the fight that runs. */
  fightRank = 0;
  /** Runs once a challenge has been bought. */
  afterPurchase: (() => void) | undefined;

  override init(): void {
    if (!this.initOk && isUnlocked(id_c_open.arena)) this.ask(cmdID.getInfo, 'a_arena_getInfo');
  }

  get initOk(): boolean {
    return (this.get<number>(prop_ArenaEntity.id) ?? 0) > 0;
  }

  get settings() {
    const {
      1: most = 0,
      3: coolDownCost = 0,
      4: cost = 400,
      6: resetSeconds = 0,
      7: resetCost = 0,
      8: purchases = 12,
      9: interval = 0,
    } = getItemById(cfg_c_game, id_c_game.arenaCfg) ?? {};
    return { most, coolDownCost, cost, resetSeconds, resetCost, purchases, interval };
  }

  getRank(): number | undefined {
    return this.get(prop_ArenaEntity.rank);
  }

  /** Takes over the fields that an answer brings, if any. */
  merge(fields: unknown): void {
    if (fields) this.set(fields);
  }

  /** The counters, with the challenges that have come back by now. */
  getReNumData(): Challenges {
    const { most, interval } = this.settings;
    const [left = 0, since, nextFight, reset, bought = 0, boughtAt] =
      this.get<Partial<Challenges>>(prop_ArenaEntity.reNumData) ?? [];
    const now = newDate();
    const { count, last } =
      !since || left >= most ? { count: most, last: now } : regain(left, since, most, interval);
    const isToday = boughtAt && equalsDay(boughtAt);
    const counters: Challenges = [
      count,
      last,
      nextFight,
      reset,
      isToday ? bought : 0,
      isToday ? boughtAt : now,
    ];
    this.setOne(prop_ArenaEntity.reNumData, counters);
    return counters;
  }

  checkArenaFight(): boolean {
    return this.getReNumData()[0] > 0;
  }
}
