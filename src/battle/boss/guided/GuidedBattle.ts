/*
 * Carries the frame shared by staged boss fights, while a subclass supplies the cast, the reaction
 * to deaths and the result. When the map is loaded the fight is paused, the player's team is
 * created and enrolled, and createCast adds the others; the subclass must lift the pause itself.
 * At the end battleEnd reports to the server once, and the answer either opens the result or
 * returns the player to the field.
 */
import { Game } from '../../../core/app/Game';
import type { Entity } from '../../../core/ecs/Entity';
import type { AnswerTo } from '../../../core/model/answers';
import { Music } from '../../../defs/consts/sounds';
import { BattleEvent, BattleState, BattleType } from '../../../defs/enums/battle';
import { EType, RoleType, WorldEvent } from '../../../defs/enums/world';
import { cmdID } from '../../../defs/models/battleEntity';
import type { ResultRecord, TargetRecord } from '../../../defs/protocol/battleMessages';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { OWN } from '../../../defs/consts/world';
import type { Point } from '../../../platform/node/geometry';
import { Battle } from '../../Battle';
import { BattleMgr } from '../../BattleMgr';
import { playTranslateEffect } from '../../field/arrival';
import { type Look, looksOfMonsters } from '../../looks';
import { MapView } from '../../MapView';
import { SPEAKERS } from '../../screens/NpcTalk';
import { BossFightBar } from '../../world/bars/BossFightBar';
import { CNameRender } from '../../world/bars/CNameRender';
import { roleOf } from '../../world/fight/componentsOf';
import { World } from '../../world/World';

const MAP = 7;

/** A hero as somebody's target. */
export const aimAtHero = (hero: Entity): TargetRecord => ({
  type: RoleType.player,
  id: hero.get<{ id: number }>('info')!.id,
  heroId: hero.get<number>('heroId')!,
});

/** Makes a hero one whom others can be told to attack. */
export function enrol(hero: Entity, playerId: number): void {
  // Needed before aimAtHero can be used on a hero, as it reads both values without a check. Heroes
  // of one player share the id, and heroId tells them apart.
  hero.set('info', { id: playerId, type: RoleType.player });
  hero.set('heroId', roleOf(hero)!.heroInfo!.id);
}

/** Shows a new player a kind of boss. The client stages all of it; the server only hears of the end, and pays. */
export abstract class GuidedBattle extends Battle {
  protected bossBar: BossFightBar | undefined;
  /** The kind of boss that it shows. */
  private readonly m_fakeType: number;
  /**
   * Set before the request goes out, so a second call to battleEnd does nothing even while the
   * answer is pending.
   */
  private isReported = false;

  constructor(subType: number, bossKind: number, bossId: number) {
    super(BattleType.fake, subType);
    this.m_fakeType = bossKind;
    this.bossId = bossId;
    this.mapId = MAP;
    // Runs before the subclass's fields are set, so onRoleDie has to be a method: an arrow
    // function kept in a field would still be undefined here.
    this.hear(WorldEvent.evt_role_die, this.onRoleDie);
  }

  /** Until the fight begins, the world tells of the one before. */
  protected hear(event: WorldEvent, handler: (role: Entity) => void): void {
    this.listen(event, (role: Entity) => {
      // The handler is called with this battle as its this, which lets subclasses pass plain
      // methods unbound.
      if (this.state === BattleState.fighting) handler.call(this, role);
    });
  }

  /** Puts the boss and everybody else beside the player's heroes. */
  protected abstract createCast(): void;
  protected abstract onRoleDie(role: Entity): void;
  protected abstract showResult(result: Partial<ResultRecord>): void;

  protected get party(): Entity[] {
    return World.instance.findEntitiesByGT(OWN, EType.hero);
  }

  protected get bossTarget(): TargetRecord {
    // A monster has no separate hero id, so its own id fills both places.
    return { type: RoleType.monster, id: this.bossId, heroId: this.bossId };
  }

  protected override get cast(): readonly Look[] {
    return [...looksOfMonsters([this.bossId]), ...super.cast];
  }

  protected override get pictures(): readonly string[] {
    return [...SPEAKERS, ...BossFightBar.PICTURES];
  }

  protected override onMapLoaded(): void {
    // Holds everybody still while the cast is set up; in FakeBattleZL the opening script lets them
    // go.
    this.pause(true);
    // The player's heroes are made and enrolled before createCast, whose scripts may aim others at
    // them.
    for (const hero of World.instance.createMyTeam(MapView.instance!.getPlayerPoint()))
      enrol(hero, BattleMgr.userId);
    this.createCast();
    playTranslateEffect(false);
    BattleMgr.emit(BattleEvent.evt_battle_start);
    Game.instance.playMusic(Music.battle);
  }

  protected createBoss(place: Readonly<Point>, ownerId?: number): Entity {
    const world = World.instance;
    const boss = world.createBoss(getItemById(cfg_t_monster, this.bossId)!, place);
    boss.set('info', { id: this.bossId, type: RoleType.monster, ownerId });
    // Stays undefined when no name view is made, so users of the bar must allow for that.
    this.bossBar = world.createBossNameView(boss, CNameRender.boss)?.transform as BossFightBar | undefined;
    return boss;
  }

  protected battleEnd(): void {
    if (this.isReported || this.destroyed) return;
    this.isReported = true;
    this.ask(cmdID.endGuideBoss, { type: this.m_fakeType });
  }

  on_cmd_end_guide_boss(result: AnswerTo<'cmd_end_guide_boss'>): void {
    // A refused report still has to let the player out, so it leads back to the field without a
    // result.
    if (result.errorId === undefined) this.showResult(result);
    else this.returnToField();
  }
}
