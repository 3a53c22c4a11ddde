import { dialogs } from '../../platform/screen/dialogs';
import { Game } from '../../core/app/Game';
import { Model } from '../../core/model/Model';
import type { OpenParams } from '../../core/screen/Scene';
import { GameEvent, TimeActiveType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { linkKey } from '../../defs/screens/links';
import { getLang } from '../../defs/util/lang';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { player } from '../../model/player';
import { LINKS } from './linkTable';

/** What must hold before a link is followed. */
export interface LinkTest {
  /** Row of the unlock table. */
  readonly openId?: number;
  /** A timed feature that must be open now. */
  readonly openTimeId?: TimeActiveType;
  readonly battleCheck?: () => boolean;
}

/** Leads somewhere; false when it did not. */
export type Opener = (this: LinkMgr, mainId: number, subId: number, param: unknown) => boolean | void;

interface Row {
  fn: Opener;
  target: LinkMgr;
  linkCheckOpen: LinkTest | undefined;
}

const OTHER_WORLDS_DAY = 3;

/** Takes the player to the place that a link names, however he has come to the link. */
export class LinkMgr extends Model {
  static instance: LinkMgr | undefined;

  private readonly rows = new Map<number, Row>();

  /** From now on links lead somewhere. */
  static __init__(): void {
    if (LinkMgr.instance) return;
    const manager = new LinkMgr();
    LinkMgr.instance = manager;
    manager.registerAll();
    Game.instance.on(GameEvent.evt_linkTo, manager.navigate, manager);
  }

  register(
    mainId: number,
    subId: number | null,
    fn: Opener,
    target: LinkMgr,
    linkCheckOpen?: LinkTest,
  ): void {
    this.rows.set(linkKey(mainId, subId), { fn, target, linkCheckOpen });
  }

  registerAll(): void {
    for (const [mainId, subIds, fn, test] of LINKS) {
      for (const subId of subIds) this.register(mainId, subId, fn, this, test);
    }
  }

  /** False when the link led nowhere; its parameter then carries the mark of a refusal. */
  navigate(mainId: number, subId?: number | null, param?: unknown): boolean {
    const row = this.rows.get(linkKey(mainId, subId));
    const obstacle = row && this.obstacle(mainId, subId);
    if (obstacle !== undefined) this.refuse(obstacle);
    const isOpen = row !== undefined && obstacle === undefined;
    if (isOpen) {
      dialogs.closeAll();
      // One tap buys in some of these places. After a fight they open by themselves, and the next tap is meant.
      dialogs.coverBusyFinger();
    }
    const isDone = isOpen && row.fn.call(row.target, mainId, subId ?? 0, param) !== false;
    if (!isDone && typeof param === 'object' && param !== null) (param as OpenParams).notAllow = true;
    return isDone;
  }

  /** Why a place cannot be entered yet. */
  obstacle(mainId: number, subId?: number | null): string | undefined {
    const { openId, openTimeId, battleCheck } = this.rows.get(linkKey(mainId, subId))?.linkCheckOpen ?? {};
    if (openId !== undefined) {
      const { isOpen, tips } = player().checkOpen(getOpenConditon(openId));
      if (!isOpen) return tips;
    }
    if (openTimeId !== undefined && !Game.getEntity('timeEntity').checkTimeLimitOpen(openTimeId).isOpen) {
      const isYj = openTimeId === TimeActiveType.yjBoss;
      return isYj ? getLang(Lang.opensOnServerDay, OTHER_WORLDS_DAY) : getLang(Lang.closedNow);
    }
    return battleCheck?.() === false ? getLang(Lang.busyFighting) : undefined;
  }

  /** Says why, and answers false. */
  refuse(reason: string): false {
    this.tips(reason);
    return false;
  }
}
