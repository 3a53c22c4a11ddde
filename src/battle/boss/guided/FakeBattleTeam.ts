/*
 * A staged fight in which time, not damage, beats the boss. createCast sets the party and the boss
 * on each other, starts the chain of helping teams and plays the opening words. The first hit
 * starts a timer that drains the boss and reports the player's total, and his death leads through
 * onRoleDie to the end of the battle.
 */
import { clock } from '../../../platform/clock/Clock';
import type { Entity } from '../../../core/ecs/Entity';
import { Scene } from '../../../core/screen/Scene';
import { Sound } from '../../../defs/consts/sounds';
import { OWN } from '../../../defs/consts/world';
import { BattleEvent, BossBattleType, FakeBattleType } from '../../../defs/enums/battle';
import { EGroup, EType, WorldEvent } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getRandomName } from '../../../defs/util/texts';
import { type BattleParams, LOOK_EVERY, type Script } from '../../Battle';
import { BattleMgr } from '../../BattleMgr';
import { type Look, lookOfCloth } from '../../looks';
import { MapView } from '../../MapView';
import { addNpcTalk } from '../../screens/NpcTalk';
import { Side } from '../../scripted/FakeBattle';
import { roleOf } from '../../world/fight/componentsOf';
import type { HurtData } from '../../world/fight/HurtData';
import { createMadeUpTeam } from '../madeUpTeam';
import { madeUpName } from '../QMBossBattle';
import { bossEntity, MADE_UP, obey } from '../roles';
import { kinds } from '../../world/kinds';
import { aimAtHero, GuidedBattle } from './GuidedBattle';

/**
 * Either role may be absent, so onBattleHurt tests both before it counts the damage.
 */
interface Hit {
  attack?: Entity;
  target?: Entity;
  hurtData: HurtData;
}

/**
 * The same id creates the battle, tells the made-up teams whom to fight and names the boss in the
 * result, so these must stay equal.
 */
const BOSS = 300_000;
/** Where the teams come from, one after the other, and what they wear by job. */
const TEAMS = [
  { place: { x: 0, y: 0 } },
  { place: { x: 1350, y: 0 }, clothes: { 1: 1161, 2: 2081 } },
  { place: { x: 0, y: 1800 } },
  { place: { x: 1350, y: 900 } },
  { place: { x: 0, y: 900 } },
  { place: { x: 1350, y: 1800 }, clothes: { 1: 1101, 2: 2151 } },
];
/**
 * The first team comes at once and the sixth after five waits, 5 * 1600 = 8000.
 */
const TEAM_AFTER = 1600;
/** Hits take nothing from this boss; he loses his hit points with time. */
const DRAIN = { ms: 1500, hp: 2_000_000 };

/** The first all-people boss: made-up teams hurry to help, and the player always hits hardest. */
export class FakeBattleTeam extends GuidedBattle {
  readonly kind = kinds.guidedTeam;
  private m_totalDamage = 0;
  private isDraining = false;

  constructor() {
    super(FakeBattleType.team, BossBattleType.quanMing, BOSS);
    this.listen(WorldEvent.evt_sync_battle_hurt, this.onBattleHurt);
  }

  override start(params: BattleParams): void {
    super.start(params);
    this.beginFight();
  }

  /**
   * Adds the four clothes named in TEAMS, so that the looks of teams who come later belong to the
   * cast from the start. Teams without clothes add nothing.
   */
  protected override get cast(): readonly Look[] {
    const clothes = TEAMS.flatMap((team) => Object.values(team.clothes ?? {}));
    return [...super.cast, ...clothes.map(lookOfCloth)];
  }

  protected createCast(): void {
    const { party } = this;
    // The party must have a member of the main group, since the boss is told to aim at him.
    const leader = party.find(({ group }) => group === EGroup.main)!;
    obey(this.createBoss(MapView.instance!.getBossPoint()), aimAtHero(leader));
    for (const hero of party) obey(hero, this.bossTarget);
    this.createFakeRoles(0);
    this.play(this.opening());
  }

  /** Nobody speaks of a boss who cannot be seen yet, and the fight waits for the words. */
  private *opening(): Script {
    while (!MapView.instance!.isUncovered) yield LOOK_EVERY;
    addNpcTalk(Lang.mostDamageWins, Side.left, Sound.sound_27, () => this.destroyed || this.pause(false));
  }

  /**
   * Each team schedules the next, and the chain ends at index 5. All share the id MADE_UP and
   * differ by name and place; the last has a name without the server's prefix.
   */
  private createFakeRoles(index: number): void {
    const isLast = index === TEAMS.length - 1;
    const name = isLast ? getRandomName(index) : madeUpName(index);
    createMadeUpTeam({ ...TEAMS[index], id: MADE_UP, name }, BOSS);
    if (!isLast) this.after(TEAM_AFTER, () => this.createFakeRoles(index + 1));
  }

  /**
   * Damage comes as negative hit points, so a hit of -500 raises the total by 500. Only hits from
   * the own side on an enemy count, but any hit starts the drain.
   */
  private onBattleHurt({ attack, target, hurtData }: Hit): void {
    if (attack && OWN.includes(attack.group) && target?.group === EGroup.enemy)
      this.m_totalDamage -= hurtData.hp;
    // Never set back, so the timer is started only once, and hits after the boss's death do not
    // start another.
    if (this.isDraining) return;
    this.isDraining = true;
    clock.timers.loop(DRAIN.ms, this, this.drain);
  }

  /**
   * A boss with 5,000,000 hit points is used up at the third turn, after 4500 ms. The timer also
   * ends if he is gone, and the total is still sent on that last turn.
   */
  private drain(): void {
    const boss = roleOf(bossEntity());
    if (boss) boss.hp -= DRAIN.hp;
    if (!boss || boss.hp <= 0) this.notAfter(this.drain);
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, this.m_totalDamage);
  }

  protected onRoleDie(role: Entity): void {
    if (role.type === EType.boss) this.battleEnd();
  }

  /**
   * The ranking holds the player alone, so he comes first whatever the total. The boss's id is
   * written after the spread and replaces one in the result.
   */
  protected showResult(result: Partial<ResultRecord>): void {
    const ranking = [{ userId: BattleMgr.userId }];
    Scene.loadDialog(screens.TeamFightResult.url, false, [{ ...result, bossNpcId: BOSS }, ranking]);
  }
}
