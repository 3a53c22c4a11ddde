/*
 * A boss battle that tops up a thin crowd on the client. Entering and every change of hiding lead
 * to checkFakes, which counts the heroes on the map and adds or removes made-up teams. Rank rows
 * are padded on their way to the base class, with names from the same madeUpName that the teams
 * use.
 */
import type { Entity } from '../../core/ecs/Entity';
import { BattleType, BossBattleType } from '../../defs/enums/battle';
import { EType } from '../../defs/enums/world';
import type { BattleNews, BossRecord, PlayerRecord, RankRow } from '../../defs/protocol/battleMessages';
import { getRandomName } from '../../defs/util/texts';
import { random } from '../../platform/clock/random';
import { BattleMgr } from '../BattleMgr';
import { World } from '../world/World';
import { CrowdBattle } from './CrowdBattle';
import { createMadeUpTeam, lentClothes } from './madeUpTeam';
import { aiOf, bossInfo, bossShare, infoOf, MADE_UP } from './roles';

/**
 * Indexes wrap here, so index 6 asks for the same name as index 0.
 */
const NAMES = 6;
const RANK_ROWS = 3;
/** The map looks full with so many teams of three. */
const TEAMS = 3;
/**
 * Picked at random for each team, so two teams can start from the same place.
 */
const WAYS_IN = [
  { x: 35, y: 710 },
  { x: 50, y: 1060 },
  { x: 50, y: 1350 },
  { x: 1200, y: 1380 },
  { x: 1250, y: 1050 },
];

/** A name like those on the player's server. */
export const madeUpName = (index: number): string =>
  `${BattleMgr.userName.split('.')[0]}.${getRandomName(index % NAMES)}`;

/** The weaker the boss, the harder the player hits. */
export function getExtraHurt(): number {
  // The bounds are exclusive: a share of 0.2 gives 4, exactly 0.25 gives 2, and exactly 0.5 gives
  // 1.
  const share = bossShare();
  return share < 0.25 ? 4 : share < 0.5 ? 2 : 1;
}

/** The all-people boss. Where few fight him, made-up teams and rank rows fill the gaps; they are never reported. */
export class QMBossBattle extends CrowdBattle {
  /**
   * Counts the teams ever made and is never lowered, so ids do not repeat within a battle.
   */
  private madeUpTeams = 0;

  constructor() {
    super(BattleType.boss, BossBattleType.quanMing);
  }

  override get extraHurt(): number {
    return getExtraHurt();
  }

  override on_syncRanks(rows: BattleNews['syncRanks']): void {
    const last = rows.at(-1);
    if (!last) return;
    const padded = [...rows];
    while (padded.length < RANK_ROWS) {
      // Each row is figured from the last real one, so none exceeds it. A single row of 1000 is
      // followed by 900 and 800.
      const hurt = Math.floor((last.hurt * (10 - padded.length)) / 10);
      padded.push({ nickName: madeUpName(padded.length - rows.length), hurt } as RankRow);
    }
    super.on_syncRanks(padded);
  }

  /**
   * The count comes after the base class has handled the news, so that heroes it puts on the map
   * are included.
   */
  override on_syncEnter(news: BattleNews['syncEnter']): void {
    super.on_syncEnter(news);
    this.checkFakes();
  }

  /** He chooses his targets by himself on each client. */
  protected override createBoss(boss: BossRecord): Entity | undefined {
    const role = super.createBoss(boss);
    if (role) aiOf(role)!.manual = false;
    return role;
  }

  protected override createOthers(players: readonly PlayerRecord[]): void {
    if (!this.needHide) super.createOthers(players);
  }

  override hideInBoss(flag: boolean): void {
    super.hideInBoss(flag);
    this.checkFakes();
  }

  private checkFakes(): void {
    if (this.needHide) return;
    const world = World.instance;
    const heroes = world.findEntitiesByType(EType.hero);
    // Rounding lets an incomplete team count: 4 heroes make one team and leave two missing, 5 make
    // two and leave one.
    const missing = TEAMS - Math.round(heroes.length / 3);
    for (let team = 0; team < missing; team++) this.createFakePlayer();
    if (missing > 0) return;
    for (const role of heroes.filter((hero) => infoOf(hero)?.type === MADE_UP)) {
      role.ghost = false;
      world.removeEntity(role);
    }
  }

  private createFakePlayer(): void {
    const boss = bossInfo();
    if (!boss) return;
    // Ids run 0, -1, -2 and so on, and never become positive. Without a boss the method returns
    // earlier and uses up no number.
    const number = this.madeUpTeams++;
    const place = random.pick(WAYS_IN)!;
    const team = { id: 0 - number, name: madeUpName(number), place, clothes: lentClothes(number) };
    createMadeUpTeam(team, boss.id);
  }
}
