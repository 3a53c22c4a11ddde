/*
 * The common course of a fight against the boss of a copy, whose single steps subclasses replace.
 * A start command goes out, its answer supplies copy and loot, and the loaded map brings boss and
 * heroes. World events then decide the outcome, which is reported, and the second answer opens the
 * result. A win takes two steps: the last enemy's fall marks it and has the loot gathered, and the
 * end comes when no loot is left. The world's events count only while the state is fighting.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Entity } from '../../core/ecs/Entity';
import type { Answer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleState, BattleType, PveBattleType } from '../../defs/enums/battle';
import { EType, WorldEvent } from '../../defs/enums/world';
import { cmdID } from '../../defs/models/copyEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { LinkMainId } from '../../defs/screens/links';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_copy, cfg_t_monster, t_monster_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { get_t_copy_bossID } from '../../defs/util/rowReaders';
import type { CopyOpening } from '../../model/copy/fights';
import { isStoryCopy } from '../../rules/copies';
import type { ItemData } from '../../rules/item/ItemData';
import { getLootsItems } from '../../rules/item/lootLists';
import { playBattleEnterAnime, showBossComing } from '../../widgets/banner/banners';
import { Battle, type BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { playTranslateEffect } from '../field/arrival';
import { addBossWord } from '../field/speech';
import { type Look, lookOfMonster } from '../looks';
import { MapView } from '../MapView';
import { SPEAKERS } from '../screens/NpcTalk';
import { CNameRender } from '../world/bars/CNameRender';
import { type FightKind, kinds } from '../world/kinds';
import { findWays } from '../world/path/findWays';
import { SRole } from '../world/role/SRole';
import { World } from '../world/World';
import { traceCopy } from './funnel';
import { TapAttack } from './TapAttack';

/**
 * These are keys of the protocol, not values: in report they name the fields of fightData. That is
 * why showResult renames the flag it reads from the result to won.
 */
const { isWin, star } = dsConsts.FightData;

/** Spoken of as 30 seconds; the rest is for the way to the boss. */
const IN_TIME = 32_000;
const BEFORE_TAUNT = 2200;
export const RESULT_SHOWN = 5;
const VIP_TAB = 1;

/** A fight against the boss of a copy, which is decided here and reported to the server. */
export class PveBattle extends Battle {
  /**
   * A subclass's own value is assigned only after this constructor has returned, so code run from
   * the constructor would still see this one.
   */
  readonly kind: FightKind = kinds.copy;
  constructor(type: BattleType = BattleType.pve, subType: number = PveBattleType.normal) {
    super(type, subType);
    // The handlers are looked up on the instance, so an override in a subclass is what gets
    // registered. Deaths go through hearOfDeath, which checks the state before it calls onRoleDie.
    this.listen(WorldEvent.evt_empty_enemy, this.onEmptyEnemy);
    this.listen(WorldEvent.evt_empty_self, this.onEmptySelf);
    this.listen(WorldEvent.evt_role_die, this.hearOfDeath);
    this.listen(WorldEvent.evt_empty_loot, this.onEmptyLoot);
  }

  override start(params: BattleParams): void {
    traceCopy(params.copyId, 'start');
    super.start(params);
    this.awaitStart();
    this.doStartCmd(params);
  }

  /**
   * The step to override for a copy with another start command; its answer handler must then call
   * begin itself.
   */
  protected doStartCmd(params: BattleParams): void {
    this.ask(cmdID.start, { ...params, copyId: params.copyId! });
  }

  on_cmd_copy_start(answer: Answer<CopyOpening>): void {
    if (answer.errorId !== undefined) this.returnToField();
    else this.begin(getItemById(cfg_t_copy, answer.copyId), answer);
  }

  protected begin(copy: Row<'t_copy'> | null, { lootArr }: Pick<CopyOpening, 'lootArr'>): void {
    if (!copy) {
      this.returnToField();
      return;
    }
    // Copy and loot have to be in place before the fight begins, as the boss is looked up from the
    // copy's row and made with the first loot entry.
    this.useCopy(copy);
    this.loots = lootArr;
    this.beginFight();
    BattleMgr.emit(BattleEvent.evt_battle_start);
  }

  // ---- who fights

  protected get boss(): Row<'t_monster'> | null {
    return getItemById(cfg_t_monster, get_t_copy_bossID(this.copyInfo!));
  }

  /**
   * The boss's look is put before those of the base class; without a row for him only theirs
   * remain.
   */
  protected override get cast(): readonly Look[] {
    const { boss } = this;
    return boss ? [lookOfMonster(boss), ...super.cast] : super.cast;
  }

  protected override get pictures(): readonly string[] {
    return isStoryCopy(this.copyId) ? SPEAKERS : [];
  }

  protected override onMapLoaded(): void {
    traceCopy(this.copyId, 'map');
    const { boss } = this;
    // Checked before anything is placed, so a copy without a boss row goes back to the field with
    // no team made.
    if (!boss) {
      this.returnToField();
      return;
    }
    const world = World.instance;
    const map = MapView.instance!;
    const place = map.getBossPoint();
    const entity = world.createBoss(boss, place, { loot: this.loots[0], aspect: place.aspect });
    world.createBossNameView(entity, CNameRender.bossNormal);
    playTranslateEffect(false, world.createMyTeam(map.getPlayerPoint()));
    this.announce(getLang(boss[t_monster_name] ?? 0));
    this.rouse(entity, boss);
    this.setClickAttack();
  }

  /** The boss taunts, and knows his way around obstacles. */
  protected rouse(entity: Entity, boss: Row<'t_monster'>): void {
    findWays(this.mapId, entity);
    addBossWord(entity, boss, BEFORE_TAUNT);
  }

  protected announce(bossName: string): void {
    showBossComing(true);
    playBattleEnterAnime(bossName);
  }

  protected setClickAttack(): void {
    const taps = new TapAttack(MapView.instance!);
    // The taps are bound to this map, so they are ended together with the fight.
    this.atEnd(() => taps.end());
  }

  // ---- what the world tells

  protected onEmptyEnemy(): void {
    if (this.state !== BattleState.fighting) return;
    traceCopy(this.copyId, 'enemies');
    // Only marks the win. The state stays fighting while the loot is picked up, and onEmptyLoot
    // ends the fight.
    this.result.isWin = true;
    SRole.pickLoots();
  }

  protected onEmptyLoot(): void {
    // Loot can also run out before the boss is beaten, and that must not end the fight.
    if (!this.result.isWin || this.state !== BattleState.fighting) return;
    traceCopy(this.copyId, 'loot');
    this.end(false);
  }

  protected onEmptySelf(): void {
    if (this.state !== BattleState.fighting) return;
    // Also takes back a win that was already marked, if no hero is left before the loot is in.
    this.result.isWin = false;
    this.end(false);
  }

  /** Until the fight begins those of the field go on falling. */
  private hearOfDeath(entity: Entity): void {
    if (this.state === BattleState.fighting) this.onRoleDie(entity);
  }

  protected onRoleDie(_entity: Entity): void {}

  // ---- its end

  /** The time in which the third star is won, in milliseconds. */
  protected get timeLimit(): number {
    return IN_TIME;
  }

  protected countStars(): void {
    const { result } = this;
    // Compares the heroes still in the world with the size of the line-up: 3 of 4 left means that
    // one has died.
    result.noDie = World.instance.findEntitiesByType(EType.hero).length >= BattleMgr.fightList.length;
    result.timeLmt = this.duration <= this.timeLimit;
    result.isThirty = true;
    result.isSixty = false;
    // From 1 to 3 stars: with one hero lost and 25,000 ms used it is 1 + 0 + 1 = 2. Exactly 32,000
    // ms still counts as in time.
    result.stars = 1 + Number(result.noDie) + Number(result.timeLmt);
  }

  override end(abort: boolean): void {
    // When finish answers false, nothing is counted or reported.
    if (!this.finish(abort)) return;
    traceCopy(this.copyId, 'end');
    const { result } = this;
    // Quitting forfeits even a win already marked, and must be applied before the stars are
    // counted.
    if (abort) result.isWin = false;
    if (result.isWin) this.countStars();
    this.report();
  }

  protected report(): void {
    const { result } = this;
    const fightData = { [isWin]: result.isWin, [star]: result.stars };
    this.ask(cmdID.end, { isWin: result.isWin, fightData });
  }

  on_cmd_copy_end(answer: Answer<PlainRecord>): void {
    if (answer.errorId !== undefined) this.returnToField();
    else this.doOnCmdEnd(answer);
  }

  protected doOnCmdEnd(answer: PlainRecord): void {
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    this.showResult(() => {
      // The link to the copy entrance is sent before the return to the field, and only for month
      // users.
      if (BattleMgr.isMonthUser) {
        Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.CopyEntrance, VIP_TAB);
      }
      this.returnToField();
    });
  }

  /** A lost fight shows the `consolation` in place of its loot. */
  protected showResult(fn: () => void, consolation: ItemData[] = []): void {
    const { isWin: won } = this.result;
    const loots = won ? getLootsItems(this.loots) : consolation;
    // The way back lies in fn, which is handed to the dialog and not called here.
    Scene.loadDialog(this.resultUrl!, false, { isWin: won, time: RESULT_SHOWN, battle: this, loots, fn });
  }
}
