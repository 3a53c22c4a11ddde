/*
 * Runs a defence in which the goddess stands in the middle of the map and the heroes hold posts
 * around her. After an opening talk two scripts run side by side: one launches the waves and
 * records the current one, the other sends idle heroes back to their posts. That record also
 * decides the outcome, since the result counts the waves that were survived. Her health drives a
 * warning effect and her cries, and a tap on the map makes her cast a skill on herself.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import { Scene } from '../../core/screen/Scene';
import { Sound } from '../../defs/consts/sounds';
import { BattleEvent, BattleState, BattleType, PveBattleType } from '../../defs/enums/battle';
import { CpType, Direction, EGroup, EntityEvent, State } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getItemById } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_t_monster, t_copy_monsterCount, t_copy_randMonsters } from '../../defs/tables/columns';
import type { Point } from '../../platform/node/geometry';
import { wavesOf } from '../../rules/copies';
import { getFightResultItems } from '../../rules/item/lootLists';
import type { Effect } from '../../widgets/anim/Effect';
import type { Script } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { createEffect } from '../world/effect/createEffect';
import { fightOf, roleOf } from '../world/fight/componentsOf';
import { SFight } from '../world/fight/SFight';
import { kinds } from '../world/kinds';
import { SAnimRender } from '../world/render/SAnimRender';
import type { CState } from '../world/state/CState';
import { World } from '../world/World';
import { postOf, waveOf } from './hellWaves';
import { PveBattle, RESULT_SHOWN } from './PveBattle';
import { showTitleOver } from './showTitleOver';
import { leaveTrial, talkFirst } from './trials';

const { bagItems, exItems } = dsConsts.ExCopyProgress;
/**
 * Post numbers in the order in which the team is created: the second hero starts on post 4. Later
 * keepPosts numbers the guards afresh, so a hero may change his post.
 */
const FIRST_POSTS = [1, 4, 2, 3];
const POST_CHECK = 1000;
const WARNING = { effect: 101, above: 50 };
/** The goddess cries below these shares of her health, and then keeps quiet for a while. */
const CRIES = [
  { below: 0.2, sound: Sound.godness3, pause: 6000 },
  { below: 0.7, sound: Sound.godness1, pause: 3000 },
];

/** Below this share of her health the goddess needs help. */
export const IN_DANGER = 0.8;

export interface HellWave {
  /** From 0. */
  curWave: number;
  /**
   * A count, so during the last wave curWave is totalWave - 1.
   */
  totalWave: number;
  /** Milliseconds until the next one. */
  duration: number;
}

/** A gold trial: the heroes guard the goddess against waves, and each wave that she survives pays. */
export class HellBattle extends PveBattle {
  override readonly kind = kinds.goldTrial;
  /** The last one, for a screen that opens late. */
  wave: HellWave | undefined;
  private centre: Point = { x: 0, y: 0 };
  private warning: Effect | undefined;
  private quietUntil = 0;

  constructor() {
    super(BattleType.pve, PveBattleType.hell);
  }

  private get waves(): number {
    return wavesOf(this.copyInfo![t_copy_randMonsters]);
  }
  /**
   * The number of waves begun: -1 + 1 = 0 before the first, and 3 while curWave is 2.
   */
  private get launched(): number {
    return (this.wave?.curWave ?? -1) + 1;
  }
  private get guards(): Entity[] {
    return World.instance.findEntitiesByGroup(EGroup.friend);
  }

  protected override opensAt({ width, height }: MapView): Readonly<Point> {
    return { x: width / 2, y: height / 2 };
  }

  protected override onMapLoaded(): void {
    const row = this.boss!;
    const world = World.instance;
    const map = MapView.instance!;
    const { sprite } = map;
    // Set before anything is placed, because posts, waves and the warning are all measured from
    // it.
    this.centre = this.opensAt(map);
    const goddess = world.createGirl(row, this.centre);
    world.createBossNameView(goddess, CNameRender.bossNormal);
    goddess.on(EntityEvent.update, this.checkGirlHp, this);
    const heroes = world.createMyTeam(this.centre, goddess);
    for (const [place, hero] of heroes.entries()) {
      // Without Follow the posts alone decide where a hero goes. The ghost flag set next is
      // cleared again in end, or when the goddess dies.
      hero.removeComponentByType(CpType.Follow);
      hero.ghost = true;
      this.post(hero, FIRST_POSTS[place]);
    }
    sprite.on('click', this, this.heal);
    // Registered before the talk, so the listeners are also dropped if the fight ends before the
    // first wave.
    this.atEnd(() => {
      sprite.off('click', this, this.heal);
      goddess.off(EntityEvent.update, this.checkGirlHp, this);
      this.endWarning();
    });
    talkFirst(this, Lang.cheerTheGoddess, () => {
      playTranslateEffect(true, heroes);
      showTitleOver([goddess], row);
      // Has to be played before keepPosts, which reads the wave that this script records in its
      // first step.
      this.play(this.sendWaves());
      this.play(this.keepPosts());
    });
  }

  private *sendWaves(): Script {
    const copy = this.copyInfo!;
    // The cell times 10 gives milliseconds: 2000 means 20 seconds between waves.
    const duration = Number(copy[t_copy_monsterCount]) * 10;
    for (let curWave = 0; curWave < this.waves; curWave++) {
      this.wave = { curWave, totalWave: this.waves, duration };
      BattleMgr.emit(BattleEvent.evt_battle_wave, this.wave);
      // Heroes stand out from a crowd, but not on the head of its leader, who comes alone.
      World.instance.enableSortRoleEntities(curWave + 1 === this.waves);
      for (const place of waveOf(copy, curWave, this.centre)) {
        const row = getItemById(cfg_t_monster, place.id)!;
        const monster = World.instance.createMonster(row, place, { fadesIn: true });
        World.instance.createNameView(monster, CNameRender.other);
        monster.set('infSeeDistance', true);
      }
      yield duration;
    }
  }

  /** Whoever has nothing to do stands on the post of his place among the guards, the newest first. */
  private *keepPosts(): Script {
    // The time by which the last wave has run out: 10 waves of 20 seconds give 200 seconds from
    // now. After that no hero is called back.
    const end = this.duration + this.waves * this.wave!.duration;
    while (this.duration < end) {
      yield POST_CHECK;
      for (const [place, hero] of this.guards.entries()) {
        if (hero.getComponent<CState>(CpType.State)?.isInState(State.idle)) this.post(hero, place + 1);
      }
    }
  }

  private post(hero: Entity, post: number): void {
    SAnimRender.hurryTo(hero, postOf(this.centre, post));
  }

  // ---- the goddess

  private heal(): void {
    const goddess = World.instance.getMainRole();
    // Only the first of her skills is used, and without one the tap does nothing.
    const [skill] = fightOf(goddess)?.skills ?? [];
    if (goddess && skill) SFight.useSkill(skill, goddess, [goddess]);
  }

  private checkGirlHp(goddess: Entity): void {
    const role = roleOf(goddess);
    if (!role) return;
    const share = role.hp / role.maxHp;
    const { x, y } = this.centre;
    // The ??= keeps a single effect however many updates arrive. At exactly 0.8 neither branch
    // runs, and the warning stays as it was.
    if (share < IN_DANGER)
      this.warning ??= createEffect({
        id: WARNING.effect,
        x,
        y: y - WARNING.above,
        aspect: Direction.up,
        loop: true,
      });
    else if (share > IN_DANGER) this.endWarning();

    // The first match counts, so the lower limit must stand first in the list: a share of 0.15
    // lies under both and takes the cry for 0.2, while 0.5 takes the one for 0.7.
    const cry = CRIES.find(({ below }) => share < below);
    if (!cry || this.duration < this.quietUntil) return;
    // A cry at 10,000 ms with a pause of 6000 silences both cries until 16,000.
    this.quietUntil = this.duration + cry.pause;
    Game.instance.playSound(cry.sound);
  }

  private endWarning(): void {
    this.warning?.close();
    this.warning = undefined;
  }

  protected override onRoleDie(entity: Entity): void {
    // Deaths of heroes and monsters change nothing here. When the goddess falls, her guards leave
    // the world with her.
    if (entity.group !== EGroup.main) return;
    entity.off(EntityEvent.update, this.checkGirlHp, this);
    for (const hero of this.guards) {
      hero.ghost = false;
      World.instance.removeEntity(hero);
    }
  }

  // ---- its end

  protected override onEmptyEnemy(): void {
    // An empty field between waves is no win: of 5 waves all 5 must have been launched. The win
    // then ends the fight without waiting for loot.
    if (this.state !== BattleState.fighting || this.launched < this.waves) return;
    this.result.isWin = true;
    this.end(false);
  }

  /** A fallen goddess is reported as a win of the waves before the one that was running. */
  override end(abort: boolean): void {
    if (!this.finish(abort)) return;
    for (const hero of this.guards) hero.ghost = false;
    const { result, launched } = this;
    // Worked out before isWin is overwritten below. If she falls while curWave is 3, launched is 4
    // and passed is 3, which is reported as a win with 3 stars; in the first wave it is a win with
    // 0. Quitting gives no win and no stars.
    const passed = result.isWin ? launched : launched - 1;
    result.isWin = !abort && launched > 0;
    result.stars = result.isWin ? passed : 0;
    this.report();
  }

  protected override doOnCmdEnd(answer: PlainRecord): void {
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    const { isWin, stars } = this.result;
    const cells = (field: number) => getFightResultItems(answer[field] as Counts | undefined);
    // The same screen serves both outcomes; without a win it gets no loot, and 0 passed waves.
    Scene.loadDialog(screens.CopyGoldWin.url, false, {
      time: RESULT_SHOWN,
      lootInfo: isWin ? { baseLoot: cells(bagItems), extraLoot: cells(exItems) } : undefined,
      waveInfo: { totalWave: this.waves, passWave: stars },
      fn: () => leaveTrial(this, LinkMainId.CopyGold),
    });
  }
}
