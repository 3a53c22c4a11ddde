/*
 * Runs the fight against a devil boss, mostly by adding steps to what the base class does. The
 * start is noted as an entry for the player, and after the entry the boss's table row is sent out
 * for the refresh time. Changes of hit points are passed on as an event once the base class has
 * dealt with them.
 */
import { BattleEvent, BattleType, BossBattleType } from '../../defs/enums/battle';
import type { BattleNews } from '../../defs/protocol/battleMessages';
import { getBossCfg } from '../../defs/util/rowReaders';
import { noteEntry } from '../../rules/bossEntries';
import type { BattleParams } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { kinds } from '../world/kinds';
import { BossBattle } from './BossBattle';
import { beSentTo, PAGES } from './leaving';
import { bossInfo } from './roles';

/** A devil boss, who belongs to the leader in damage. */
export class DevilBattle extends BossBattle {
  override readonly kind = kinds.freeForAll;
  protected override readonly walksOnTap = true;

  constructor() {
    super(BattleType.boss, BossBattleType.devilBoss);
  }

  override start(params: BattleParams): void {
    super.start(params);
    noteEntry(BossBattleType.devilBoss, BattleMgr.userId);
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    super.on_syncEnter(news);
    // Comes after the base class, because it needs the boss's record to find the row.
    this.showBossFieldRefreshTime();
  }

  override on_syncOver({ ret }: BattleNews['syncOver']): void {
    // Takes the place of the base handler; with any other result nothing happens here.
    if (ret === 1) beSentTo(PAGES.devil);
  }

  override on_syncHp(news: BattleNews['syncHp']): void {
    super.on_syncHp(news);
    BattleMgr.emit(BattleEvent.evt_server_sync_hp);
  }

  showBossFieldRefreshTime(): void {
    const boss = bossInfo();
    const row = boss && getBossCfg(boss.npcId);
    // Without a boss or a row for his npc id no event is sent.
    if (row) BattleMgr.emit(BattleEvent.evt_boss_refresh_time, row);
  }

  clearDamage(): void {
    this.battleEntity.resetHurt();
  }
}
