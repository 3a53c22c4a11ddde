/*
 * Runs the guild war from the waiting time through the fight for the pillars to the hunt for eggs.
 * Monster records become pillars or guards; chest records go to Eggs, which shares this battle's
 * approach. The player's intent lies in chosenPillar and contest, and syncTarget is the one place
 * through which a new order ends the old one. A contest becomes a chosen pillar when the rival
 * falls, and a chosen pillar becomes a gather request on arrival. Own hits are reported one by one
 * from onBattleHurt.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { Entity } from '../../core/ecs/Entity';
import { BattleEvent, BattleState, BattleType, BossBattleType } from '../../defs/enums/battle';
import { EGroup, RoleType } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import type { BattleNews, ChestRecord, MonsterRecord } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { HITS_A_GUARD, PILLARS, RUIN_GUARD } from '../../rules/guild';
import { REVIVE_WAIT } from '../../rules/revival';
import { BattleMgr } from '../BattleMgr';
import { MapView } from '../MapView';
import { CNameRender } from '../world/bars/CNameRender';
import { roleOf } from '../world/fight/componentsOf';
import { distance } from '../world/geometry';
import { kinds } from '../world/kinds';
import { World } from '../world/World';
import { BossBattle, fighterOf, type Hit } from './BossBattle';
import { Eggs } from './Eggs';
import { Pillar } from './Pillar';
import { aimAt, aiOf, hpOf, infoOf, type RoleInfo, rolesOf, type TargetRequest } from './roles';

/** The war for the ruin: guilds fight each other and its guards, capture three pillars, and then pick eggs. */
export class GuildBattle extends BossBattle {
  override readonly kind = kinds.guildWar;
  /** By id, in the order of their arrival. */
  readonly pillars = new Map<number, Pillar>();
  /**
   * Until this is true, taps on the map and walks to a pillar are refused. Once set, it stays so
   * for the life of this battle.
   */
  isGuildStart = false;

  protected override readonly reviveTime = REVIVE_WAIT.crowd;
  protected override readonly walksOnTap = true;
  /**
   * Field values are set after the base constructor has run, so approach exists by now.
   */
  private readonly eggs = new Eggs(this, this.approach);
  /** The one to which the player walks, or which he captures. */
  private chosenPillar: Pillar | undefined;
  /** The one that he wants as soon as the rival who holds it has fallen. */
  private contest: { pillar: Pillar; rivalId: number } | undefined;

  constructor() {
    super(BattleType.boss, BossBattleType.guildBattle);
  }

  protected override get expected(): readonly number[] {
    return [RUIN_GUARD];
  }

  override dtor(): void {
    super.dtor();
    this.clearGatherItems();
  }

  /**
   * Serves both the end of the battle and the change to the egg hunt, so it leaves nothing of the
   * pillars, guards or eggs behind.
   */
  private clearGatherItems(): void {
    for (const pillar of this.pillars.values()) pillar.destroy();
    for (const monster of this.monsters) World.instance.removeEntity(monster);
    this.pillars.clear();
    // A walk or a contest must not lead to a pillar that has just been destroyed.
    this.chosenPillar = this.contest = undefined;
    this.eggs.clear();
  }

  // ---- phases

  get isInEggActivity(): boolean {
    const { battleEndTime, eggactCloseTime } = this.mapData;
    // If either time is missing or 0, there is no egg hunt.
    if (!battleEndTime || !eggactCloseTime) return false;
    const now = newDate();
    return now > newDate(battleEndTime) && now < newDate(eggactCloseTime);
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    // An answer without the player's own place brings no monsters or chests; the base class deals
    // with it alone.
    if (news.me) {
      this.createMonsters(news.monsterList ?? []);
      this.createChests(news.chestList ?? []);
    }
    super.on_syncEnter(news);
  }

  override on_syncMapData(data: BattleNews['syncMapData']): void {
    // Later map data cannot undo the start, even if its preparation time ends later.
    this.isGuildStart ||= newDate() > newDate(data.prepareEndTime);
    this.mapData = data;
    BattleMgr.emit(BattleEvent.evt_boss_mapData_change, data);
  }

  on_syncReady(): void {
    this.isGuildStart = true;
  }

  on_syncQuitMap(): void {
    Game.instance.error(getLang(Lang.warOver));
    this.returnToField();
  }

  protected override onTapMap(notice: PointerNotice): void {
    if (this.isGuildStart) super.onTapMap(notice);
    else Game.instance.error(getLang(Lang.warNotBegun));
  }

  // ---- guards and pillars

  private get monsters(): Entity[] {
    return World.instance.findEntitiesByGroup(
      EGroup.enemy,
      (role) => infoOf(role)?.type === RoleType.monster,
    );
  }

  protected override createMonsters(list: readonly MonsterRecord[]): void {
    // Compared after the loop, so the event comes once, and only if a pillar was added. Guards
    // alone do not cause it.
    const before = this.pillars.size;
    for (const record of list) {
      if (record.type === RoleType.gather) this.raisePillar(record);
      else this.postGuard(record);
    }
    if (this.pillars.size > before) BattleMgr.emit(BattleEvent.evt_guild_pillar_change);
  }

  private raisePillar(record: MonsterRecord): void {
    // The number of pillars so far picks the corner: the first gets PILLARS[0], the second
    // PILLARS[1]. When the corners are used up, at gives undefined and the record is ignored, as
    // is one whose id already stands.
    const corner = PILLARS.at(this.pillars.size);
    if (!corner || this.pillars.has(record.id)) return;
    const pillar = new Pillar(record, corner);
    this.pillars.set(record.id, pillar);
    MapView.instance!.addChild(pillar);
  }

  private postGuard(record: MonsterRecord): void {
    // A guard without hit points, or with none given, has fallen and is not put up.
    const guard = (record.hp ?? 0) > 0 ? this.createMonster(record) : undefined;
    if (!guard) return;
    // Guards do not act on their own here.
    aiOf(guard)!.enable = false;
    World.instance.createNameView(guard, CNameRender.other);
  }

  /** An empty list opens the hunt for eggs. */
  on_syncMonsterList({ monsterList = [] }: Partial<BattleNews['syncMonsterList']>): void {
    // Without an entrance the list is ignored, so an empty one cannot open the egg hunt too early.
    if (!this.entrance) return;
    if (monsterList.length > 0) {
      this.createMonsters(monsterList);
    } else {
      this.clearGatherItems();
      BattleMgr.emit(BattleEvent.evt_guild_egg_start);
    }
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
  }

  on_syncMonsterProfile(record: BattleNews['syncMonsterProfile']): void {
    const pillar = this.pillars.get(record.id);
    if (!pillar) return;
    // Both are read before update, since the messages below depend on what has changed.
    const { isHeld: wasHeld, info: before } = pillar;
    pillar.update(record);
    // Speaks only of pillars that belonged to the player's guild. If the guild is 5 and the new
    // record says 8, the pillar is lost; if it still says 5 and someone has just begun to hold it,
    // it is attacked. Further records during the same capture say nothing.
    if (before.holderGid === BattleMgr.guildId) {
      if (record.holderGid !== BattleMgr.guildId) this.say(Lang.pillarLost);
      else if (pillar.isHeld && !wasHeld) this.say(Lang.pillarAttacked);
    }
    // Nobody holds the chosen pillar now, so the capture is either complete or broken off. If the
    // pillar belongs to another guild and the player still stands, he is told of the interruption.
    if (pillar === this.chosenPillar && !pillar.isHeld) {
      this.chosenPillar = undefined;
      const isLost = record.holderGid !== BattleMgr.guildId;
      if (isLost && hpOf(rolesOf(BattleMgr.userId)) > 0) Game.instance.error(getLang(Lang.takingInterrupted));
    }
    BattleMgr.emit(BattleEvent.evt_guild_pillar_change);
  }

  checkDisToPillar({ id }: MonsterRecord): void {
    if (!this.isGuildStart) return Game.instance.error(getLang(Lang.warNotBegun));
    // An unknown id leaves this undefined, and then the walk has no goal.
    this.chosenPillar = this.pillars.get(id);
    // The foot is looked up through chosenPillar, so clearing that field also takes away the goal.
    this.approach.start(
      () => this.chosenPillar?.foot,
      () => this.battleEntity.gather({ id }),
    );
  }

  /** Attacks whoever is capturing a pillar, and then goes there. */
  fightForPillar({ id }: MonsterRecord, rival: RoleInfo): void {
    // Must come first: syncTarget clears contest, so one set before it would be lost.
    this.syncTarget(aimAt(rival.id, RoleType.player, rival.mhId));
    const pillar = this.pillars.get(id);
    this.contest = pillar && { pillar, rivalId: rival.id };
  }

  override on_syncTarget(news: BattleNews['syncTarget']): void {
    const { contest } = this;
    // A message for the player himself that names no target means that his target is gone.
    const hasFallen = news.id === BattleMgr.userId && !news.target?.id;
    // Compares with the target stored so far. The base class therefore gets the message last,
    // after this check.
    if (contest && hasFallen && this.targetData?.target?.id === contest.rivalId) {
      this.contest = undefined;
      // If the pillar has become the own guild's meanwhile, there is nothing left to capture.
      if (contest.pillar.info.holderGid !== BattleMgr.guildId) this.checkDisToPillar(contest.pillar.info);
    }
    super.on_syncTarget(news);
  }

  /** Whoever was on his way to a pillar, or was sent there while he lay, goes on. */
  override on_syncRevive(news: BattleNews['syncRevive']): void {
    super.on_syncRevive(news);
    // chosenPillar outlives the death of the heroes, but the walk has to be started anew for the
    // revived ones.
    if (news.id === BattleMgr.userId && this.chosenPillar) this.checkDisToPillar(this.chosenPillar.info);
  }

  /**
   * A chosen pillar counts as an order, also while the player is still on his way.
   */
  protected override get hasOrders(): boolean {
    return super.hasOrders || this.chosenPillar !== undefined;
  }

  attackNearestMonster(): void {
    const hero = World.instance.getMainRole()?.transform;
    if (!hero) return;
    const away = (monster: Entity): number => distance(hero, monster.transform!);
    // Fallen guards are left out first; the rest are sorted by their distance from the main role.
    const nearest = this.monsters.filter((monster) => hpOf([monster]) > 0).sort((a, b) => away(a) - away(b));
    const id = infoOf(nearest[0])?.id;
    // With no guard left the id is undefined, and the present target stays.
    if (id) this.syncTarget(aimAt(id, RoleType.monster, id));
  }

  /** Any target, also none, ends what the player was about. */
  override syncTarget(request: TargetRequest): void {
    // Remembered before the field is cleared, because the service may still have to be told to
    // release it.
    const pillar = this.chosenPillar;
    this.approach.stop();
    this.chosenPillar = this.contest = undefined;
    // Only a pillar that the player holds is released; one he was merely walking to needs no
    // message.
    if (pillar?.isHeldByPlayer) this.battleEntity.unGather({ id: pillar.info.id });
    this.eggs.letGo();
    super.syncTarget(request);
  }

  // ---- eggs

  protected override createChests(list: readonly ChestRecord[]): void {
    this.eggs.add(list);
  }

  on_synChestList({ chestList = [] }: Partial<BattleNews['synChestList']>): void {
    // An empty list clears the eggs at any time, but new ones are put on the map only after the
    // entrance.
    if (chestList.length === 0) this.eggs.clear();
    else if (this.entrance) this.eggs.add(chestList);
  }

  on_syncChestProfile(record: BattleNews['syncChestProfile']): void {
    this.eggs.change(record);
  }

  // ---- hits and scores

  /** Every hit goes out at once and as it is, but all on a guard count the same. */
  protected override onBattleHurt({ attack, target, hurtData }: Hit): void {
    if (this.state !== BattleState.fighting || !attack || !target || !infoOf(target)) return;
    // Only the player's own hits are reported from here, not those of others seen on the map.
    if (infoOf(attack)?.id !== BattleMgr.userId) return;
    const isGuard = target.group === EGroup.enemy;
    // Rounded up, so that the counted hits suffice: with maxHp 1000 and HITS_A_GUARD at 3, each
    // hit counts 334 and three make 1002. For players the damage arrives as a negative number, so
    // -250.4 is reported as 250.
    const hurt = isGuard ? Math.ceil(roleOf(target)!.maxHp / HITS_A_GUARD) : Math.floor(-hurtData.hp);
    this.battleEntity.syncHurt([
      { attack: fighterOf(attack), hurt: { heroId: 0, ...fighterOf(target), hurt } },
    ]);
  }

  override on_syncHp(news: BattleNews['syncHp']): void {
    super.on_syncHp(news);
    BattleMgr.emit(BattleEvent.evt_server_sync_hp, news);
  }

  getScoreReward(idx: number): void {
    this.battleEntity.getPReward(idx);
  }

  override on_syncSelf(record: BattleNews['syncSelf'] = {}): void {
    if (!this.isInEggActivity) return super.on_syncSelf(record);
    // Eggs reads the number picked and the limit from here before it lets the player choose
    // another egg.
    this.selfInfoData = record;
    // Says nothing as long as no egg has been picked.
    if (record.pickedNum) Game.instance.error(getLang(Lang.eggsHeld, record.pickedNum, record.pickMax));
  }

  override on_syncRanks(syncRanks: BattleNews['syncRanks']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, { syncRanks });
  }

  /**
   * Shares its event with the ranks above; the key in the data tells the two apart.
   */
  override on_syncGuildRanks(syncGuildRanks: BattleNews['syncGuildRanks']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, { syncGuildRanks });
  }
}
