/*
 * Runs a trial whose boss bursts into monsters when it dies, and these split into smaller pairs in
 * their turn. Loading the map places the team and the boss and pauses the fight; the talk and then
 * the opening script lead up to the moment when it is released. After that the deaths of enemies
 * drive everything: each goes either to the burst or to the split, and both create their monsters
 * through hatch. What a monster may still become is kept per entity and handed from parent to
 * child, so the swarm dies out when the splits are used up. The copy id alone decides the time
 * limit and which star rule is reported.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import { BattleEvent, BattleType, PveBattleType } from '../../defs/enums/battle';
import { EGroup, EType } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { LinkMainId } from '../../defs/screens/links';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_monster,
  t_copy_monsterCount,
  t_copy_randMonsters,
  t_monster_displayID,
  t_monster_name,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import type { Point } from '../../platform/node/geometry';
import type { StageNode } from '../../platform/node/StageNode';
import type { Loot } from '../../rules/battle';
import { isStoryCopy } from '../../rules/copies';
import { readNumbers } from '../../rules/text/parameters';
import type { NormalBattleUI } from '../../ui/battle';
import { playBattleEnterAnime, showBossComing } from '../../widgets/banner/banners';
import type { Script } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { addBossWord, addWordAnime } from '../field/speech';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { roleOf } from '../world/fight/componentsOf';
import { bodyOf, findRoom, NUMBER, placesOf } from '../world/fight/findRoom';
import { createFlyLabel, restoreFlyLabel } from '../world/fight/flyLabels';
import { course, FlyTimeline } from '../world/fight/FlyTimeline';
import { kinds } from '../world/kinds';
import { SMovement } from '../world/move/SMovement';
import { World } from '../world/World';
import { PveBattle } from './PveBattle';
import { leaveTrial, talkFirst } from './trials';

/**
 * Both the team's place and the point the map opens at, so change them together.
 */
const START = { x: 365, y: 1200 };
/** From this trial on the third star wants one minute, before it two. */
const FIRST_QUICK = 3006;
/**
 * Milliseconds: one minute or two, each with two seconds on top.
 */
const IN_TIME = { quick: 62_000, slow: 122_000 };
/**
 * The pause is longer than the flight, 800 against 300 ms, so the brood is thrown out while the
 * fight stands still.
 */
const BURST = { reach: 280, ms: 300, pause: 800 };
const SPLIT = { reach: 200, ms: 500 };
/** How much smaller the children are, and the size at which that ends. */
const SHRINK = { step: 0.1, least: 0.5 };
const GIANT = { look: 577, step: 0.25, least: 0.25 };

/** What a monster that came out of the boss hands down. */
interface Brood {
  /** It splits while this is not below 0. */
  splits: number;
  /** The last of the boss's own line carries the loot. */
  isHeir: boolean;
  /**
   * Kept beside the sprite's own scale because the next generation's size is worked out from it.
   */
  scale: number;
}

/** An experience trial: the boss bursts into a swarm, which splits again. */
export class StateBattle extends PveBattle {
  override readonly kind = kinds.experienceTrial;
  /**
   * Held weakly, so an entry does not keep a dead monster in memory. The boss has no entry and is
   * told by its type.
   */
  private readonly broods = new WeakMap<Entity, Brood>();
  /**
   * The screen may open before or after the talk ends. Both moments call showHint, and the later
   * one finds both conditions met.
   */
  private hasBegun = false;

  constructor() {
    super(BattleType.pve, PveBattleType.state);
  }

  protected override onScreenOpened(): void {
    this.showHint();
  }

  /** When there is a boss to tap at, and nobody speaks in its place. */
  private showHint(): void {
    const screen = this.battleUI as NormalBattleUI | undefined;
    if (screen && this.hasBegun) screen.m_txt_Tips.visible = true;
  }

  protected override opensAt(): Readonly<Point> {
    return START;
  }

  protected override onMapLoaded(): void {
    const row = this.boss!;
    const world = World.instance;
    world.createMyTeam(START);
    const boss = world.createBoss(row, MapView.instance!.getBossPoint());
    world.createNameView(boss, CNameRender.other);
    showBossComing(false, isStoryCopy(this.copyId) ? 'speech' : undefined);
    playTranslateEffect(false);
    playBattleEnterAnime(getLang(row[t_monster_name] ?? 0));
    // Must come before talkFirst, which calls back at once outside story copies. The opening
    // script lifts the pause again, 3600 ms after it starts.
    this.pause(true);
    // If the battle is no longer being fought when a story talk ends, the callback is dropped, and
    // neither hint nor opening comes.
    talkFirst(this, Lang.slimesMultiply, () => {
      this.hasBegun = true;
      this.showHint();
      this.play(this.opening(boss, row));
    });
  }

  private *opening(boss: Entity, row: Row<'t_monster'>): Script {
    yield 1000;
    this.lookAt(boss);
    if (isStoryCopy(this.copyId))
      addWordAnime(getLang(Lang.slimeTaunt), boss, { delayTime: 500, labelShowTime: 800 });
    else addBossWord(boss, row);
    yield 2600;
    this.lookAt(World.instance.getMainRole());
    this.pause(false);
    // Taps count only from here on, when the fight has been released.
    this.setClickAttack();
  }

  protected override onRoleDie(entity: Entity): void {
    // Deaths on the player's own side breed nothing.
    if (entity.group !== EGroup.enemy) return;
    if (entity.type === EType.boss) this.play(this.burst(entity));
    else this.split(entity);
  }

  private *burst(boss: Entity): Script {
    // The first number belongs to the first monster of the list, the second to all others. One
    // that is left out becomes -1, which means no split at all.
    const [ofHeir = -1, ofOthers = -1] = readNumbers(this.copyInfo![t_copy_monsterCount]);
    for (const [place, id] of (this.copyInfo![t_copy_randMonsters] ?? []).entries()) {
      const row = getItemById(cfg_t_monster, id);
      const isHeir = place === 0;
      // An id without a row is skipped. If that is the first one, there is no heir, and no split
      // hands on the loot.
      if (row) this.hatch(row, boss, BURST, { splits: isHeir ? ofHeir : ofOthers, isHeir, scale: 1 });
    }
    this.pause(true);
    yield BURST.pause;
    this.pause(false);
  }

  /**
   * Replaces a dead monster by two smaller ones with one split less. With splits at 1 it leaves
   * two with 0, these leave four with -1, and those die for good: six descendants in all.
   */
  private split(parent: Entity): void {
    const brood = this.broods.get(parent);
    // Enemies that did not come out of hatch have no brood and simply die.
    if (!brood || brood.splits < 0) return;
    const row = roleOf(parent)!.monsterInfo!;
    const { step, least } = row[t_monster_displayID] === GIANT.look ? GIANT : SHRINK;
    // The size is compared before the step is taken off. A giant goes 1, 0.75, 0.5, 0.25 and then
    // stays, as 0.25 is not above its least.
    const child = { splits: brood.splits - 1, scale: brood.scale > least ? brood.scale - step : brood.scale };
    // Only one child in each split stays heir, so a line reaches 0 as heir just once and the loot
    // is given out once. It goes to the child that is not the heir.
    const loot = brood.isHeir && brood.splits === 0 ? this.loots[0] : undefined;
    this.hatch(row, parent, SPLIT, { ...child, isHeir: false }, loot).transform!.scale = child.scale;
    this.hatch(row, parent, SPLIT, { ...child, isHeir: brood.isHeir }).transform!.scale = child.scale;
  }

  /**
   * Creates a monster on the spot where its parent died, notes its brood and pushes it to a random
   * place. The brood's scale is only noted here; split sets it on the sprite itself.
   */
  private hatch(
    row: Row<'t_monster'>,
    parent: Entity,
    { reach, ms }: typeof SPLIT,
    brood: Brood,
    loot?: Loot,
  ): Entity {
    const { x, y } = parent.transform!;
    const monster = World.instance.createMonster(row, { x, y }, { loot });
    const sprite = monster.transform!;
    World.instance.createNameView(monster, CNameRender.other);
    this.broods.set(monster, brood);
    // Each axis is drawn on its own, so the landing places fill a square and not a circle.
    const [toX, toY] = [x, y].map((from) => from + random.whole(-reach, reach));
    SMovement.pushToPosition(MapView.instance!, sprite, toX, toY, ms);
    // Before they land all are in one heap.
    clock.timers.once(ms, sprite, showExpTip, sprite);
    return monster;
  }

  protected override get timeLimit(): number {
    // Copy 3005 still has 122 seconds, copy 3006 has 62.
    return this.copyId >= FIRST_QUICK ? IN_TIME.quick : IN_TIME.slow;
  }

  /** Also a lost fight tells which limit there was. */
  override end(abort: boolean): void {
    this.result.isSixty = this.copyId >= FIRST_QUICK;
    super.end(abort);
  }

  protected override countStars(): void {
    // Saved before the super call and put back after it, so whatever that call writes into these
    // two fields does not last.
    const { isSixty } = this.result;
    super.countStars();
    Object.assign(this.result, { isThirty: false, isSixty });
  }

  protected override doOnCmdEnd(answer: PlainRecord): void {
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    this.showResult(() => leaveTrial(this, LinkMainId.CopyExp));
  }
}

const EXP_TIP = course({ scale: 1.2, ms: 150 }, { scale: 0.8, ms: 100 }, { rise: 30, ms: 300, pause: 100 });
/**
 * Two places to try at the head, the second 26 px higher than the first.
 */
const OVER_SLIME = [{ places: placesOf([0, 'head', -16], [0, 'head', -42]), cares: NUMBER }];

function showExpTip(slime: StageNode): void {
  // The slime may have left the stage while it was flying.
  if (!slime.parent) return;
  const tip = slime.parent.add(createFlyLabel(0, 'txt_expup'));
  tip.claim.over = slime;
  // The label is already on the stage when room is sought, so it has to be given back if there is
  // none.
  if (findRoom(tip, bodyOf(slime), OVER_SLIME, 0.8)) FlyTimeline.play(tip, EXP_TIP);
  else restoreFlyLabel(tip);
}
