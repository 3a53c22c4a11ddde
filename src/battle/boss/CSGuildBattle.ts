/*
 * Runs a boss fight in which a hit on the boss is turned into a score from the settings row, and
 * in which monsters of the gather type serve as swords. Service messages arrive in the on_
 * methods, which change entities or stored ranks and emit battle events for the views. A hit
 * passes through onBattleHurt, which rewrites its amount before the base class sees it. The sword
 * in question is kept in swordId: checkDisToSword sets it, the approach reads it, and a new target
 * or a profile message clears it.
 */
import { Game } from '../../core/app/Game';
import { BattleEvent, BattleType, BossBattleType } from '../../defs/enums/battle';
import { EType, RoleType } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import {
  type BattleNews,
  GatherStatus,
  type GuildRankRow,
  type MonsterRecord,
} from '../../defs/protocol/battleMessages';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { noteEntry } from '../../rules/bossEntries';
import type { BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { type Look, looksOfMonsters } from '../looks';
import { kinds } from '../world/kinds';
import type { RoleSprite } from '../world/render/RoleSprite';
import { World } from '../world/World';
import { BossBattle, type Hit } from './BossBattle';
import { aiOf, bossEntity, bossInfo, hpOf, infoOf, rolesOf, type TargetRequest } from './roles';

const settings = () => getItemById(cfg_c_game, id_c_game.CSGuildBossCfg);
/**
 * The first entry of the row is an npc id. Without the row it is undefined, and the score below
 * falls back to 0.
 */
const trueForm = (): number | undefined => settings()?.[0];

/** The guild boss of all servers: every hit on him scores the same, and swords can be gathered. */
export class CSGuildBattle extends BossBattle {
  override readonly kind = kinds.guildBoss;
  protected override readonly walksOnTap = true;
  /** The guilds by their scores. */
  guildRanks: readonly GuildRankRow[] = [];
  /** The sword to which the player walks, or which he gathers. */
  private swordId = 0;

  constructor() {
    super(BattleType.boss, BossBattleType.csGuildBoss);
  }

  override start(params: BattleParams): void {
    super.start(params);
    noteEntry(BossBattleType.csGuildBoss, BattleMgr.userId);
  }

  /** The boss may show his true form at any time. */
  protected override get extras(): readonly Look[] {
    return looksOfMonsters([trueForm()]);
  }

  /**
   * The monsters are created before the base class handles the entry, so it finds them in the
   * world. A missing list counts as empty.
   */
  override on_syncEnter(news: BattleNews['syncEnter']): void {
    this.createMonsters(news.monsterList ?? []);
    super.on_syncEnter(news);
  }

  /** The score takes the place of the damage, as a gain: so it is shown, and so it is reported. */
  protected override onBattleHurt(hit: Hit): void {
    if (hit.target?.type === EType.boss) {
      const { 5: score = 0 } = settings() ?? {};
      // With a score of 30, a hit on the true form is written as 60 and a hit on another form as
      // 30. Targets that are not the boss keep their damage.
      hit.hurtData.hp = infoOf(hit.target)?.npcId === trueForm() ? 2 * score : score;
    }
    super.onBattleHurt(hit);
  }

  override on_syncHp(news: BattleNews['syncHp']): void {
    super.on_syncHp(news);
    BattleMgr.emit(BattleEvent.evt_server_sync_hp);
  }

  /**
   * Replaces the boss by one with another npc id. A message for an id that is not the present
   * boss's changes nothing.
   */
  on_bossShape({ id, npcId }: BattleNews['bossShape']): void {
    const [boss, record] = [bossEntity(), bossInfo()];
    if (!boss || record?.id !== id) return;
    const { x, y, aspect: dir = record.dir } = boss.transform as RoleSprite;
    // The new boss takes over the place, the facing and the hit points of the old one. These
    // arguments are read before createBoss runs, so they still come from the old entity.
    this.createBoss({ ...record, npcId, x, y, dir, hp: hpOf([boss]) });
    // He may have fallen with the very hit that changed him.
    this.bossId = npcId;
    BattleMgr.emit(BattleEvent.evt_boss_monster_change);
  }

  /**
   * Both rank messages share one event, and the key in its data tells the listeners which list has
   * come.
   */
  override on_syncRanks(syncRanks: BattleNews['syncRanks']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, { syncRanks });
  }

  override on_syncGuildRanks(syncGuildRanks: BattleNews['syncGuildRanks']): void {
    this.guildRanks = syncGuildRanks;
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, { syncGuildRanks });
  }

  // ---- swords

  on_syncMonsterList({ monsterList = [] }: Partial<BattleNews['syncMonsterList']>): void {
    this.createMonsters(monsterList);
  }

  protected override createMonsters(list: readonly MonsterRecord[]): void {
    for (const record of list) {
      const monster = this.createMonster(record);
      if (!monster) continue;
      // A sword has to stay where it is, so its AI is switched off. Other monsters keep theirs.
      if (record.type === RoleType.gather) aiOf(monster)!.enable = false;
      BattleMgr.emit(BattleEvent.evt_boss_userList_change);
    }
  }

  /**
   * Walks to a sword and then asks to gather it. The goal is looked up anew through swordId, so a
   * walk begun for sword 4 has no goal once sword 6 is chosen or sword 4 has left the world.
   */
  checkDisToSword({ id }: { id: number }): void {
    this.swordId = id;
    this.approach.start(
      () => (this.swordId === id ? rolesOf(id)[0]?.transform : undefined),
      () => this.battleEntity.gather({ id }),
    );
  }

  override syncTarget(request: TargetRequest): void {
    const { swordId: id } = this;
    if (id) {
      this.approach.stop();
      // 0 means that no sword is chosen. This also takes the goal from the walk.
      this.swordId = 0;
      // Only a sword that the player holds is handed back; if he was still walking there, nothing
      // had been taken.
      if (infoOf(rolesOf(id)[0])?.holdingUserId === BattleMgr.userId) this.battleEntity.unGather({ id });
    }
    super.syncTarget(request);
  }

  on_syncMonsterProfile(record: BattleNews['syncMonsterProfile']): void {
    const [sword] = rolesOf(record.id);
    if (!sword) return;
    // Read before the new record replaces the old one, since the new one may no longer name the
    // holder.
    const wasOwn = infoOf(sword)!.holdingUserId === BattleMgr.userId;
    const isGone = record.gatherStatus === GatherStatus.gone;
    sword.set('info', record);
    if (isGone) World.instance.removeEntity(sword);
    // Any status but gathering ends the player's interest in the sword. The message about others
    // appears only if the sword is gone and he was not its holder, so his own success stays
    // silent.
    if (record.id === this.swordId && record.gatherStatus !== GatherStatus.gathering) {
      this.swordId = 0;
      if (isGone && !wasOwn) Game.instance.error(getLang(Lang.takenByOthers));
    }
    BattleMgr.emit(BattleEvent.evt_boss_monster_change);
  }
}
