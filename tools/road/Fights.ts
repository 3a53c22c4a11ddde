import { rowOf } from '../../content/data';
import { copyTypeKey } from '../../src/defs/enums/fights';
import { iface } from '../../src/defs/protocol/iface';
import type { Sent } from '../tour/wire';
import { SECOND } from './Traveller';

interface Message {
  iface?: string | null;
  args?: Readonly<Record<string, unknown>> | null;
}

const copyStart = iface.a_copy_start_args.copyId;
const copyEnd = iface.a_copy_end_args;

const OTHERS = [
  ['the arena', iface.a_arena_fightEnd, iface.a_arena_fightEnd_args.isWin],
  ['the field PK', iface.a_pkOut_end, iface.a_pkOut_end_args.isWin],
  ['a guild dungeon', iface.a_copy_guildEnd, iface.a_copy_guildEnd_args.isWin],
] as const;

const STAGE_BOSS = 'a stage boss';

const nameOf = (copyId: number): string =>
  rowOf('t_copy', copyId)?.type === copyTypeKey.normal ? STAGE_BOSS : `copy ${copyId}`;

/** Hears from the client how the fights end that it decides by itself. */
export class Fights {
  /** Seconds that each won fight against a stage boss has taken. */
  readonly stageWins: number[] = [];
  /** Stage bosses that he has beaten only after a defeat. */
  walls = 0;
  /** How often he has lost, by what he fought. */
  readonly lost = new Map<string, number>();
  /** Whom he has not beaten since he lost against them. */
  private readonly stronger = new Set<string>();
  private began = 0;

  /** Whether the boss of his stage has beaten him. */
  get isHeldUp(): boolean {
    return this.stronger.has(STAGE_BOSS);
  }

  /** Challenges of stage bosses that he has lost. */
  get defeats(): number {
    return this.lost.get(STAGE_BOSS) ?? 0;
  }

  constructor(private readonly tell: (what: string) => void) {}

  hear(now: number, sent: readonly Sent[]): void {
    for (const one of sent) {
      if (one.kind !== 'frame' || !one.text.startsWith('{')) continue;
      const { iface: route, args } = JSON.parse(one.text) as Message;
      if (!route || !args) continue;
      if (route === iface.a_copy_start && args[copyStart]) this.began = now;
      if (route === iface.a_copy_end)
        this.end(nameOf(Number(args[copyEnd.copyId])), args[copyEnd.isWin], now);
      const other = OTHERS.find(([, end]) => end === route);
      if (other) this.end(other[0], args[other[2]], now);
    }
  }

  private end(against: string, isWin: unknown, now: number): void {
    if (!isWin) {
      this.lost.set(against, (this.lost.get(against) ?? 0) + 1);
      if (!this.stronger.has(against)) this.tell(`loses against ${against}`);
      this.stronger.add(against);
      return;
    }
    const wasStronger = this.stronger.delete(against);
    if (against !== STAGE_BOSS) return;
    this.stageWins.push((now - this.began) / SECOND);
    if (wasStronger) this.walls++;
  }
}
