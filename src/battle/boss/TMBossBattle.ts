import { newDate } from '../../core/base/serverClock';
import { doCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/battleEntity';
import type { BattleNews, EnterData } from '../../defs/protocol/battleMessages';
import { type Look, looksOfMonsters } from '../looks';
import { BossBattle } from './BossBattle';
import { beSentTo, PAGES } from './leaving';

/** A destiny boss, of the own server or across servers. It follows the list of its kind for the screen. */
export class TMBossBattle extends BossBattle {
  /** On the server's clock. */
  enterTime = 0;
  private isFollowing = false;
  /** To whom the player goes on from here. */
  private nextBoss: number | undefined;

  protected override get extras(): readonly Look[] {
    return looksOfMonsters([this.nextBoss]);
  }

  /** Fetches the pictures of the next boss, who comes on the same map, where nothing waits for them. */
  expectNext(npcId: number | undefined): void {
    if (npcId === this.nextBoss) return;
    this.nextBoss = npcId;
    this.fetchExtras();
  }

  protected override startReady(params: EnterData): void {
    this.enterTime = newDate().getTime();
    super.startReady(params);
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    super.on_syncEnter(news);
    this.isFollowing = true;
    doCmd(cmdID.followBossList, { type: this.subType });
  }

  override on_syncOver({ ret }: BattleNews['syncOver']): void {
    if (!this.entrance) return;
    if (ret === 1) beSentTo(PAGES.destiny);
    else this.end(false);
  }

  override dtor(): void {
    super.dtor();
    if (this.isFollowing) doCmd(cmdID.unfollowBossList, { type: this.subType });
  }
}
