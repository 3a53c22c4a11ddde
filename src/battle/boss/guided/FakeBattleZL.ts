/*
 * Stages a scripted boss fight in which a rival team, sent by the server, holds the boss first.
 * Control runs from start through the server's answer and the base class's map loading to
 * createCast, which sets up rivals and boss and plays the opening. From then on deaths drive the
 * course: onRoleDie deals out new targets, brings the rivals back once and hands the boss to the
 * player. The rivals list, m_revived and isBossDown are shared by handlers and scripts, so
 * comeBack and setGuideUI look at them anew after a wait, since the fight goes on meanwhile.
 */
import type { StageNode } from '../../../platform/node/StageNode';
import { BattleEvent, BossBattleType, FakeBattleType } from '../../../defs/enums/battle';
import { heroJobKey } from '../../../defs/enums/heroes';
import { EGroup, EntityEvent, EType, RoleType, WorldEvent } from '../../../defs/enums/world';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/pkOutEntity';
import type { ResultRecord, TargetRecord } from '../../../defs/protocol/battleMessages';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { screens } from '../../../defs/screens/screens';
import type { Entity } from '../../../core/ecs/Entity';
import type { AnswerTo } from '../../../core/model/answers';
import { Scene } from '../../../core/screen/Scene';
import { SECOND } from '../../../rules/time/serverDays';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { showBossComing } from '../../../widgets/banner/banners';
import type { BattleParams, Script } from '../../Battle';
import { BattleMgr } from '../../BattleMgr';
import type { FakeBossBattle } from '../hud/FakeBossBattle';
import { aiOf, bossEntity, bossInfo, obey } from '../roles';
import { Shield } from '../Shield';
import { type Look, lookOfHero } from '../../looks';
import { MapView } from '../../MapView';
import { addNpcTalk } from '../../screens/NpcTalk';
import { Side } from '../../scripted/FakeBattle';
import { CNameRender } from '../../world/bars/CNameRender';
import { fightOf, roleOf } from '../../world/fight/componentsOf';
import { Skill } from '../../world/fight/Skill';
import { kinds } from '../../world/kinds';
import { World } from '../../world/World';
import { aimAtHero, enrol, GuidedBattle } from './GuidedBattle';
import { type Aside, TapHint } from './TapHint';

const ROBOT = 3;
const BOSS = { id: 219_999, up: 150 };
/** The boss fills the room right beside the attacker's panel: the words stand above him, and in front of nobody. */
const ABOVE_BOSS: Aside = { up: 126, width: 242 };
/**
 * Both waits are in milliseconds and comeBack yields them one after the other, so the second hint
 * comes 7000 ms after the rivals first fall.
 */
const RIVAL = { point: 2, apart: 100, backAfter: 5000, hintAfter: 2000, skill: 105 };
const SHIELD = { from: 0.1, hp: 50_000, seconds: 15, invincible: 100_000 };
const NOBODY: TargetRecord = { id: 0, type: RoleType.monster, heroId: 0 };

/** Gives a role its target and tells the screen. */
function aim(role: Entity | undefined, target: TargetRecord): void {
  // Callers pass lookups unchecked, such as the main role when no hero of the player's is left.
  if (!role) return;
  aiOf(role)!.target = target;
  BattleMgr.emit(BattleEvent.evt_update_targets_for_guide, { ent: role, target });
}

/** The first field boss: the player takes him from a made-up rival, holds him against that rival, and kills him. */
export class FakeBattleZL extends GuidedBattle {
  readonly kind = kinds.guidedFieldBoss;
  private m_enemies: readonly HeroEntity[] = [];
  /** The rival's heroes who still stand. */
  private rivals: Entity[] = [];
  /**
   * Set when the rivals start to come back, so that their second defeat is final.
   */
  private m_revived = false;
  private hint: TapHint | undefined;
  private readonly shield = new Shield();
  /**
   * Once true, later deaths, hints and giving up are ignored, and what remains is the closing talk
   * and the report.
   */
  private isBossDown = false;

  constructor() {
    super(FakeBattleType.zhongLi, BossBattleType.zhongLi, BOSS.id);
    this.hear(WorldEvent.evt_role_remove, this.updateAttackTarget);
    this.hear(WorldEvent.evt_empty_self, this.giveUp);
    this.atEnd(() => {
      // The hint hangs on the stage itself, so it would outlive a fight that ends before the tap.
      this.hint?.remove();
      this.shield.close();
    });
  }

  private get hud(): FakeBossBattle | undefined {
    return this.battleScreen as FakeBossBattle | undefined;
  }

  override start(params: BattleParams): void {
    super.start(params);
    this.awaitStart();
    this.ask(cmdID.fakeStart, { robotId: ROBOT, fightType: this.type });
  }

  on_cmd_pkOut_startPlot(heroes: AnswerTo<'cmd_pkOut_startPlot'>): void {
    // An error leaves without a report, while an empty team goes through giveUp, which reports the
    // end first.
    if (heroes.errorId !== undefined) return this.returnToField();
    if (heroes.length === 0) return this.giveUp();
    // Stored before the fight begins, because cast and createFakeRoles both build from it.
    this.m_enemies = heroes;
    this.beginFight();
  }

  /** There is no button to leave by, so a fight that cannot go on counts as seen. */
  private giveUp(): void {
    // After the boss's fall the talk's callback reports the end and the result follows, so leaving
    // here would cut that short.
    if (this.isBossDown) return;
    this.battleEnd();
    this.returnToField();
  }

  // ---- the opening

  protected override get cast(): readonly Look[] {
    return [...super.cast, ...this.m_enemies.map(lookOfHero)];
  }

  protected createCast(): void {
    const { x, y } = MapView.instance!.getBossPoint();
    // The rivals come first, since the boss is created with the first rival's player id as his
    // owner.
    this.createFakeRoles();
    const boss = this.createBoss({ x, y: y - BOSS.up }, aimAtHero(this.rivals[0]).id);
    boss.on(EntityEvent.update, this.checkBossHp, this);
    // checkBossHp takes itself off when the shield goes up; this covers a fight that ends before
    // that.
    this.atEnd(() => boss.off(EntityEvent.update, this.checkBossHp, this));
    this.showHud(false);
    this.play(this.opening(boss));
  }

  private createFakeRoles(): void {
    const [world, map] = [World.instance, MapView.instance!];
    map.curPtIndex = RIVAL.point;
    const { x, y } = map.getCurBornPoint();
    for (const [place, hero] of this.m_enemies.entries()) {
      // The list is empty at the start of both calls, so the first hero finds no leader and
      // becomes the one whom the rest are given. Each next hero stands 100 further along x and 100
      // less along y: the third is at x + 200, y - 200.
      const [leader] = this.rivals;
      const position = { x: x + RIVAL.apart * place, y: y - RIVAL.apart * place };
      const role = world.createRole(hero, { isOwn: false, position, leader });
      role.group = EGroup.other;
      world.createNameView(role, leader ? CNameRender.other : CNameRender.main);
      enrol(role, Number(hero.get(dsConsts.HeroEntity.userId)));
      this.rivals.push(role);
    }
  }

  private *opening(boss: Entity): Script {
    // The pause set in onMapLoaded still holds here. Targets are dealt out after 2500 ms and the
    // fight is let go at once; the view returns to the leader 3000 ms later, and the hint follows
    // after another 800, at 6300 ms in all.
    yield 2500;
    for (const role of [...this.party, boss]) obey(role, undefined);
    aim(boss, aimAtHero(this.rivals[0]));
    for (const rival of this.rivals) aim(rival, this.bossTarget);
    // The leader gets an empty target, so that it is the tap on the hint that sends him against
    // the rival.
    aim(World.instance.getMainRole(), NOBODY);
    this.lookAt(boss);
    this.pause(false);
    yield 3000;
    this.lookAt(World.instance.getMainRole());
    this.showHud(true);
    yield 800;
    if (this.hud) this.setGuideUI(this.hud.m_btn_AttackOwner, Lang.attackTheOwner);
  }

  private showHud(isShown: boolean): void {
    if (this.hud) this.hud.visible = isShown;
  }

  /** A tap on the hint sends the leader against the rival. */
  private setGuideUI(over: StageNode, langId: number, aside?: Aside): void {
    // The scripts get here after a wait, in which the last rival or the boss may have fallen;
    // without a rival the tap would have nobody to aim at.
    if (this.rivals.length === 0 || this.isBossDown) return;
    this.hint?.remove();
    // Reads the first rival at the moment of the tap, as the one who led when the hint appeared
    // may be dead by then.
    const strike = () => aim(World.instance.getMainRole(), aimAtHero(this.rivals[0]));
    this.hint = new TapHint(over, langId, strike, aside);
  }

  // ---- falls

  protected onRoleDie(role: Entity): void {
    if (this.isBossDown) return;
    if (role.type === EType.boss) return this.onBossDown();
    const isRival = this.rivals.includes(role);
    // A fall is told until the body is gone.
    if (!isRival && role.group === EGroup.other) return;
    // For one of the player's own heroes this changes nothing, yet the code below still runs and
    // deals the targets out again to those who are left.
    this.rivals = this.rivals.filter((rival) => rival !== role);
    if (this.rivals.length > 0) return this.setTargets(aimAtHero(this.rivals[0]), aimAtHero(this.rivals[0]));
    this.hint?.remove();
    // Ownership is kept in the boss's info. The copy keeps his id and type and changes the owner
    // alone.
    bossEntity()?.set('info', { ...bossInfo(), ownerId: BattleMgr.userId });
    this.turnOnBoss();
    if (!this.m_revived) this.play(this.comeBack());
  }

  /** Another hero may lead the team once a fallen one is gone. */
  private updateAttackTarget(): void {
    // While rivals stand, onRoleDie does the aiming. This covers the time without them, including
    // the wait before their return, when boss and party must turn to the new leader's situation.
    if (this.m_revived && this.rivals.length === 0 && !this.isBossDown) this.turnOnBoss();
  }

  private turnOnBoss(): void {
    const leader = World.instance.getMainRole();
    if (leader) this.setTargets(aimAtHero(leader), this.bossTarget);
    BattleMgr.emit(BattleEvent.evt_fake_battle_clear_enemy);
  }

  private setTargets(ofBoss: TargetRecord, ofParty: TargetRecord): void {
    aim(bossEntity(), ofBoss);
    for (const hero of this.party) aim(hero, ofParty);
  }

  private *comeBack(): Script {
    // Set before the wait, so that one of the player's heroes falling within those five seconds
    // does not start a second return.
    this.m_revived = true;
    yield RIVAL.backAfter;
    const leader = World.instance.getMainRole();
    // Five seconds are enough for the boss or the player's last hero to fall, and then there is
    // nothing to come back for.
    if (!leader || this.isBossDown) return;
    this.createFakeRoles();
    for (const rival of this.rivals) {
      aiOf(rival)!.manual = true;
      aim(rival, aimAtHero(leader));
      // The skill goes to the front of the list, ahead of those that the hero already has.
      if (roleOf(rival)!.heroInfo!.job === heroJobKey.zs)
        fightOf(rival)!.skills.unshift(new Skill(RIVAL.skill, 1));
    }
    showBossComing(false, 'buttons');
    yield RIVAL.hintAfter;
    // The cell is there only if the screen has listed an attacker by now; otherwise the hint is
    // left out.
    const attacker = this.hud?.m_list_BeAttacked.cellAt(0);
    if (attacker) this.setGuideUI(attacker, Lang.strikeBack, ABOVE_BOSS);
  }

  // ---- the boss's end

  /** Runs before the world asks whether he is dead, so no blow is great enough to pass the shield. */
  private checkBossHp(boss: Entity): void {
    const role = roleOf(boss);
    // With a full health of 1,000,000 the shield goes up at 100,000 or less.
    if (!role || role.hp > role.maxHp * SHIELD.from) return;
    // Taken off before the script starts, so the shield goes up once in a fight.
    boss.off(EntityEvent.update, this.checkBossHp, this);
    // This can raise his health as well as lower it: a blow that leaves him at -5,000 puts him at
    // 50,000, and so does one that leaves him at 80,000. A boss with less than 50,000 in full gets
    // his full health.
    role.hp = Math.min(SHIELD.hp, role.maxHp);
    this.play(this.shielded(boss));
  }

  private *shielded(boss: Entity): Script {
    const fight = fightOf(boss)!;
    boss.ghost = true;
    // The script ends this itself by setting zero below, after 1 + 14 seconds, which matches the
    // 15 seconds given to the shield's display.
    fight.invincibleTime = SHIELD.invincible;
    this.shield.show(boss, this.bossBar, { shield: true, shieldEndTime: SHIELD.seconds });
    yield SECOND;
    boss.ghost = false;
    yield (SHIELD.seconds - 1) * SECOND;
    this.shield.close();
    fight.invincibleTime = 0;
  }

  private onBossDown(): void {
    // Set first, so that deaths and removals during the talk no longer move any targets.
    this.isBossDown = true;
    this.hint?.remove();
    addNpcTalk(Lang.ownerWinsAll, Side.left, undefined, () => this.battleEnd());
  }

  protected showResult(result: Partial<ResultRecord>): void {
    Scene.loadDialog(screens.BossFightResult.url, false, result);
  }
}
