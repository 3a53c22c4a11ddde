/*
 * Shows a banner for each newcomer to a fight, one at a time. announce puts the unknown ones in
 * the queue and starts it if it rests; showNext then calls itself at the end of each banner until
 * the queue is empty. known keeps a player from being announced twice, until forget removes him.
 */
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { Timeline } from '../../platform/clock/Timeline';
import { BossEnterInfoUI } from '../../ui/zel';
import { showOverFight } from '../../widgets/overFight';

interface Newcomer {
  id: number;
  name: string;
  iconId: number;
}

const WAY = { y: 300, from: 645, stop: 180, to: -285 };
/**
 * The height mirrors the width around 1, so 0.85 wide is 1.15 high, and the last step restores the
 * shape.
 */
const WOBBLE = [0.85, 1.15, 0.95, 1.05, 1];

/** Announces those who join a fight, one after another, and each only once while he stays. */
export class EnterBanners {
  private waiting: Newcomer[] = [];
  private readonly known = new Set<number>();
  private showing: { banner: BossEnterInfoUI; way: Timeline } | undefined;

  /** For those who were there first. */
  skip(players: readonly Newcomer[]): void {
    for (const { id } of players) this.known.add(id);
  }

  announce(players: readonly Newcomer[]): void {
    // The filter has to run before skip, which marks these same players as known.
    this.waiting.push(...players.filter(({ id }) => !this.known.has(id)));
    this.skip(players);
    if (!this.showing) this.showNext();
  }

  forget(id: number): void {
    this.known.delete(id);
    // One who leaves while waiting is no longer announced.
    this.waiting = this.waiting.filter((player) => player.id !== id);
  }

  /**
   * Removes the present banner but keeps the queue, since showNext uses it between two banners.
   */
  stop(): void {
    this.showing?.way.stop();
    this.showing?.banner.destroy();
    this.showing = undefined;
  }

  private showNext(): void {
    this.stop();
    const player = this.waiting.shift();
    // showing is already undefined here, so the next announce starts the queue again.
    if (!player) return;
    const banner = showOverFight(new BossEnterInfoUI(), { x: WAY.from, y: WAY.y });
    banner.mouseEnabled = false;
    banner.m_txt_Name.text = player.name;
    banner.m_img_Head.skin = getResPath(ResType.rt_head, player.iconId);
    const way = new Timeline().to(banner, { x: WAY.stop }, { ms: 200 });
    for (const scaleX of WOBBLE) way.to(banner, { scaleX, scaleY: 2 - scaleX }, { ms: 100 });
    way.to(banner, { x: WAY.to, alpha: 0.2 }, { ms: 300, pause: 1000 });
    this.showing = { banner, way };
    way.play({ done: () => this.showNext() });
  }
}
