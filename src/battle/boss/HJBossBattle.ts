/*
 * The fight on a map that also holds chests. Chest records come in with the news, and later code
 * finds a chest again in the world by the id in its record. A pick runs through several methods:
 * checkDisToBox tests the daily limit and starts the walk, arrival sends pickChest, and
 * on_syncChestProfile and on_syncPickDone handle the answers. They share chestId, which syncTarget
 * clears when the player turns to a target instead.
 */
import { Game } from '../../core/app/Game';
import type { Entity } from '../../core/ecs/Entity';
import { Scene } from '../../core/screen/Scene';
import { BattleEvent, BattleType, BossBattleType } from '../../defs/enums/battle';
import { EType } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import { type BattleNews, type ChestRecord, ChestStatus } from '../../defs/protocol/battleMessages';
import { screens } from '../../defs/screens/screens';
import { getItemById } from '../../defs/tables/access';
import { c_bossOther_groupId, cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { getBossCfg } from '../../defs/util/rowReaders';
import { player } from '../../model/player';
import type { GroupRecord } from '../../model/user/tickets';
import { clock } from '../../platform/clock/Clock';
import { SECOND } from '../../rules/time/serverDays';
import { BattleMgr } from '../BattleMgr';
import { type Look, lookOfFigure } from '../looks';
import { kinds } from '../world/kinds';
import { World } from '../world/World';
import { BossBattle, CHEST_LOOK, type Hit } from './BossBattle';
import { DropShow } from './DropShow';
import { infoOf, ownTarget, type RoleInfo, rolesOf, type TargetRequest } from './roles';

/**
 * Used where the settings give nothing or 0. With 20 chests, a count of 19 still allows a pick and
 * 20 refuses it.
 */
const USUAL = { chests: 20, fatigue: 3 };

const settings = () => getItemById(cfg_c_game, id_c_game.worldBossCfg);

/** What the player has done today with the group of a boss. */
function todayWith(bossId: number | undefined): GroupRecord | undefined {
  // Undefined means that the boss has no row or the player no record, and callers differ on it:
  // onBattleHurt counts it as no fatigue, checkDisToBox refuses the pick.
  const row = getBossCfg(bossId ?? 0);
  return row ? player().getExHJbossData(row[c_bossOther_groupId] ?? 0) : undefined;
}

export const chestEntity = (id: number): Entity | undefined =>
  World.instance.findEntityByType(EType.chest, (chest) => infoOf(chest)?.id === id);

const chestRecord = (id: number): ChestRecord | undefined => chestEntity(id)?.get<ChestRecord>('info');

/** An illusion boss, on a map with chests where players stay from one of his lives to the next. */
export class HJBossBattle extends BossBattle {
  override readonly kind = kinds.freeForAll;
  protected override readonly walksOnTap = true;
  /** The chest to which the player walks, or which he picks. */
  private chestId = 0;
  /**
   * The first refused hit is infinitely later than this, so it shows the message at once.
   */
  private toldTiredAt = -Infinity;
  private readonly drops = new DropShow();

  constructor() {
    super(BattleType.boss, BossBattleType.huanjingBoss);
    this.atEnd(() => this.drops.stop());
  }

  protected override get cast(): readonly Look[] {
    return [...super.cast, lookOfFigure(CHEST_LOOK)];
  }

  override getListInBattle(): RoleInfo[] {
    return this.recordsOf(() => true);
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    if (news.chestList) this.createChests(news.chestList);
    super.on_syncEnter(news);
  }

  giveUpBoss(): void {
    this.battleEntity.syncBossOwner({ ownerId: 0 });
  }

  /** A tired player's hits on the boss do not count. */
  protected override onBattleHurt(hit: Hit): void {
    // Only the player's own hits on the boss are limited; those of others or on other targets
    // pass. With a limit of 3, counts 0 to 2 pass and 3 is refused.
    const isOnBoss = infoOf(hit.attack)?.id === BattleMgr.userId && hit.target?.type === EType.boss;
    if (!isOnBoss || (todayWith(this.bossId)?.num ?? 0) < (settings()?.[16] || USUAL.fatigue)) {
      return super.onBattleHurt(hit);
    }
    // The hit is already refused here; only the message is held back. Refused hits at 0, 400 and
    // 1000 ms show it at 0 and 1000.
    if (clock.now - this.toldTiredAt < SECOND) return;
    this.toldTiredAt = clock.now;
    Game.instance.error(getLang(Lang.tooTiredToFight));
  }

  /**
   * The two checks use different ids: bossId is compared with the player's target, bossNpcId with
   * the boss of this battle. The result event is handed to the drop show as a callback, along with
   * the owner's last role, which is undefined if he has none here.
   */
  override on_syncResult(result: BattleNews['syncResult']): void {
    if (ownTarget()?.id === result.bossId) this.clearTargets();
    if (result.bossNpcId !== this.bossId) return;
    const show = (): void => BattleMgr.emit(BattleEvent.evt_battle_result, result);
    this.drops.play(rolesOf(result.owner).at(-1), result.items, show);
  }

  // ---- chests

  on_synChestList({ chestList = [] }: Partial<BattleNews['synChestList']>): void {
    this.createChests(chestList);
  }

  /**
   * The old walk stops before the limit is tested, so a refused pick ends it too.
   */
  checkDisToBox({ id }: ChestRecord): void {
    this.approach.stop();
    const today = todayWith(this.enterData.bossId);
    if (!today || today.cnum >= (settings()?.[15] || USUAL.chests))
      return Game.instance.error(getLang(Lang.chestsDone));
    // Set before the walk, so that news of this chest on the way is known to concern the player.
    // The first callback gives a place only while the chest is free; its entity exists then,
    // because the record was read from it.
    this.chestId = id;
    this.approach.start(
      () => (chestRecord(id)?.status === ChestStatus.free ? chestEntity(id)!.transform : undefined),
      () => this.battleEntity.pickChest({ chestId: id }),
    );
  }

  override syncTarget(request: TargetRequest): void {
    const { chestId } = this;
    // A chest that is only being walked to is just forgotten. The service is told to unpick only
    // if the record already names the player as owner.
    if (chestId) {
      this.approach.stop();
      this.chestId = 0;
      if (chestRecord(chestId)?.ownerId === BattleMgr.userId) this.battleEntity.unpickChest({ chestId });
    }
    super.syncTarget(request);
  }

  on_syncChestProfile(record: BattleNews['syncChestProfile']): void {
    const chest = chestEntity(record.id);
    const isGone = record.status === ChestStatus.taken || record.status === ChestStatus.gone;
    // Clearing chestId keeps a later syncTarget from unpicking a chest that has ended. The player
    // gets no message if he is the owner himself.
    if (isGone && record.id === this.chestId) {
      this.chestId = 0;
      const text = record.status === ChestStatus.taken ? Lang.takenByOthers : Lang.alreadyGone;
      if (record.ownerId !== BattleMgr.userId) Game.instance.error(getLang(text));
    }
    // A chest that stays gets the whole new record, which later lookups read. The event goes out
    // last, after the removal or the update.
    if (chest && isGone) World.instance.removeEntity(chest);
    else chest?.set('info', record);
    BattleMgr.emit(BattleEvent.evt_boss_userList_change, this.chests);
  }

  on_syncPickDone(counts: BattleNews['syncPickDone']): void {
    // The counts are keyed by item id, and object keys are strings, so { 5: 2 } becomes [[5, 2]].
    const items = Object.entries(counts).map(([id, count]): [number, number] => [Number(id), count]);
    Scene.loadDialog(screens.BossFightResult.url, false, {
      bossId: 0,
      owner: BattleMgr.userId,
      items,
      fromPick: true,
    });
  }
}
