import type { Entity } from '../../core/ecs/Entity';
import type { AnswerTo } from '../../core/model/answers';
import { doCmd } from '../../core/model/commands';
import { OWN } from '../../defs/consts/world';
import { BattleEvent, BattleState, BattleType } from '../../defs/enums/battle';
import { CpType, EGroup, State, WorldEvent } from '../../defs/enums/world';
import { cmdID } from '../../defs/models/pkOutEntity';
import { getLang } from '../../defs/util/lang';
import type { HeroEntity } from '../../model/hero/record/HeroEntity';
import { Battle, type BattleParams, type Script } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { addWordAnime } from '../field/speech';
import { type Look, lookOfFigure, lookOfHero } from '../looks';
import { MapView } from '../MapView';
import { ARENA_MAP } from '../pvp/PvpBattle';
import { addNpcTalk, SPEAKERS } from '../screens/NpcTalk';
import { CNameRender } from '../world/bars/CNameRender';
import { kinds } from '../world/kinds';
import type { CMovement } from '../world/move/CMovement';
import { SAnimRender } from '../world/render/SAnimRender';
import type { CState } from '../world/state/CState';
import { World } from '../world/World';

const BEFORE_OPENING = 1200;
const RIVALS_POINT = 2;
/** Where the rivals stand, the toughest first. */
const FORMATION = [
  [0, 0],
  [220, 0],
  [220, 120],
  [0, 120],
] as const;
/** A bubble shows and fades for this long, beside the times of its speech. */
const BUBBLE = 1400;
const WALK_OFF = 600;

export const Side = { left: 0, right: 1 } as const;

/**
 * The frame of all staged fights, against a team that the server makes up. Such a fight can be neither lost nor
 * left; it ends with its closing scene, or as soon as nobody is left to play one.
 */
export abstract class FakeBattle extends Battle {
  readonly kind = kinds.story;
  protected abstract readonly robotId: number;
  protected readonly speech = { delayTime: 400, labelShowTime: 800, cbDelayTime: 300 };
  protected rivals: readonly HeroEntity[] = [];
  protected companion: Entity | undefined;
  /** The display id of the monster that comes along. */
  protected readonly pet: number | undefined = undefined;
  private isClosing = false;

  constructor(subType: number) {
    super(BattleType.fake, subType);
    this.mapId = ARENA_MAP;
    this.listen(WorldEvent.evt_empty_enemy, this.onEmptyEnemy);
    this.listen(WorldEvent.evt_empty_self, this.onEmptySelf);
    this.listen(WorldEvent.evt_role_die, this.onRoleDie);
  }

  /** Everybody stands still while it plays. */
  protected abstract opening(): Script;
  /** One of the rivals is beaten. The world lets him die unless this makes him a ghost. */
  protected abstract onRivalFalls(rival: Entity): void;

  override start(params: BattleParams): void {
    super.start(params);
    this.awaitStart();
    this.getFightRobot();
  }

  protected getFightRobot(): void {
    this.ask(cmdID.fakeStart, { robotId: this.robotId, fightType: this.type });
  }

  on_cmd_pkOut_startPlot(heroes: AnswerTo<'cmd_pkOut_startPlot'>): void {
    if (heroes.errorId !== undefined) {
      this.returnToField();
      return;
    }
    this.rivals = heroes.toSorted((a, b) => b.maxHpFight - a.maxHpFight);
    this.beginFight();
  }

  // ---- the cast

  protected override get cast(): readonly Look[] {
    const pet = this.pet === undefined ? [] : [lookOfFigure(this.pet)];
    return [...super.cast, ...this.rivals.map(lookOfHero), ...pet];
  }

  protected override get pictures(): readonly string[] {
    return SPEAKERS;
  }

  protected get leader(): Entity | undefined {
    return World.instance.getMainRole();
  }

  /** The rivals who still fight; the first of them speaks for all. */
  protected get standing(): Entity[] {
    return World.instance.findEntitiesByGroup(EGroup.enemy, ({ actived, ghost }) => actived && !ghost);
  }

  protected override onMapLoaded(): void {
    const world = World.instance;
    this.createRoles();
    this.createEnemys();
    const { leader, standing } = this;
    if (!leader || standing.length === 0) {
      this.conclude(leader !== undefined);
      return;
    }
    this.createFollowPet();
    this.pause(true);
    const cast = world.findEntitiesByGroup([...OWN, EGroup.enemy]);
    playTranslateEffect(false, cast);
    for (const role of cast) SAnimRender.aspectToEntity(role, role === leader ? standing[0] : leader);
    this.play(this.playShow());
    BattleMgr.emit(BattleEvent.evt_battle_start);
  }

  protected createRoles(): void {
    const { x, y } = MapView.instance!.getPlayerPoint();
    World.instance.createMyTeam({ x: x - 50, y: y - 60 });
  }

  protected createEnemys(): void {
    const map = MapView.instance!;
    map.curPtIndex = RIVALS_POINT;
    const base = map.getCurBornPoint();
    for (const [place, hero] of this.rivals.slice(0, FORMATION.length).entries()) {
      const [x, y] = FORMATION[place];
      const role = World.instance.createRole(hero, {
        isOwn: false,
        position: { x: base.x - 50 + x, y: base.y + y },
      });
      World.instance.createNameView(role, place === 0 ? CNameRender.main : CNameRender.other);
    }
    this.rivals = [];
  }

  protected createFollowPet(): void {
    if (this.pet === undefined) return;
    const leader = this.leader!;
    const { x, y } = leader.transform!;
    this.companion = World.instance.createPetFake(this.pet, leader, x - 80, y + 120);
  }

  // ---- what scenes are made of

  private *playShow(): Script {
    yield BEFORE_OPENING;
    yield* this.opening();
    this.pause(false);
  }

  /** Shows a line over somebody, and tells how long it takes: `yield this.say(Lang.runawayGiveItBack, rival)`. */
  protected say(langId: number, speaker: Entity | undefined, sound?: string): number {
    const { speech } = this;
    if (!speaker?.actived) return 0;
    addWordAnime(getLang(langId), speaker, { ...speech, sound });
    return speech.delayTime + speech.labelShowTime + BUBBLE + speech.cbDelayTime;
  }

  /** Takes somebody out of the fight, but leaves him on the map. */
  protected disarm(role: Entity): void {
    role.removeComponentByType(CpType.AI);
    role.ghost = true;
    const state = role.getComponent<CState>(CpType.State)!;
    state.clearState(State.attack, State.hitted, State.magic);
    state.state = State.idle;
  }

  protected walk(role: Entity | undefined, right: number, down: number): void {
    const sprite = role?.transform;
    if (!sprite) return;
    role.removeComponentByType(CpType.Follow);
    role.getComponent<CMovement>(CpType.Movement)!.pos(sprite.x + right, sprite.y + down);
  }

  protected remove(role: Entity): void {
    role.ghost = false;
    World.instance.removeEntity(role);
  }

  /** The beaten rival has the last word and goes; then the companion says goodbye, and the leader answers. */
  protected *farewell(rival: Entity, { talk, lines, flight, sound }: Farewell): Script {
    const { companion, leader } = this;
    this.lookAt(rival);
    addNpcTalk(talk, Side.right);
    yield this.say(lines[0], rival);
    this.walk(rival, ...flight);
    this.after(WALK_OFF, () => this.remove(rival));
    this.lookAt(companion);
    yield this.say(lines[1], companion);
    if (leader && companion) SAnimRender.aspectToEntity(leader, companion);
    this.lookAt(leader);
    this.walk(companion, 1000, 300);
    yield this.say(lines[2], leader, sound);
  }

  /** The rival calls out, and the companion answers him. */
  protected *quarrel(talk: number, sound: string, [call, answer]: readonly [number, number]): Script {
    const [rival] = this.standing;
    this.lookAt(rival);
    addNpcTalk(talk, Side.left, sound);
    yield this.say(call, rival);
    this.lookAt(this.leader);
    yield this.say(answer, this.companion);
  }

  // ---- its end

  protected onRoleDie(role: Entity): void {
    if (this.state !== BattleState.fighting || role.ghost) return;
    if (role.group !== EGroup.enemy) role.ghost = true;
    else if (this.isClosing) this.disarm(role);
    else this.onRivalFalls(role);
  }

  /** Plays the closing scene, after which the fight is won. */
  protected close(scene: Script): void {
    this.isClosing = true;
    this.pause(true);
    this.play(this.playToTheEnd(scene));
  }

  private *playToTheEnd(scene: Script): Script {
    yield* scene;
    this.conclude(true);
  }

  protected onEmptyEnemy(): void {
    if (!this.isClosing) this.conclude(true);
  }
  protected onEmptySelf(): void {
    this.conclude(false);
  }

  protected conclude(isWin: boolean): void {
    if (this.state !== BattleState.fighting) return;
    this.result.isWin = isWin;
    this.end(false);
    this.returnToField();
  }

  override end(abort: boolean): void {
    if (!this.finish(abort)) return;
    if (abort) this.result.isWin = false;
    doCmd(cmdID.fakeEnd, { robotId: this.robotId });
  }
}

interface Farewell {
  talk: number;
  /** Of the rival, the companion and the leader. */
  lines: readonly [number, number, number];
  flight: readonly [right: number, down: number];
  sound?: string;
}
