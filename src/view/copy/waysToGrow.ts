import { BattleMgr } from '../../battle/BattleMgr';
import { Game } from '../../core/app/Game';
import type { Dialog } from '../../core/screen/Dialog';
import { GameEvent } from '../../defs/enums/app';
import { LinkMainId as to } from '../../defs/screens/links';
import type { Box } from '../../platform/controls/Box';
import { LinkMgr } from '../links/LinkMgr';

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type ResultClass = abstract new (...args: any[]) => Dialog & { m_box_Upwarn: Box };

const WAYS = {
  Starup: { mainId: to.ForgeMain, subId: 1 },
  Gem: { mainId: to.ForgeMain, subId: 2 },
  Wing: { mainId: to.FairyMain, subId: 0 },
  Equip: { mainId: to.BossWar, subId: 0 },
} as const;
type Way = keyof typeof WAYS;

/** The base of a result that leads a beaten player to four ways of growing stronger. */
export function waysToGrow<L extends ResultClass>(Layout: L) {
  abstract class Result extends Layout {
    /** Those that he has not unlocked yet are grey, and say from when. */
    protected showWays(): void {
      this.m_box_Upwarn.visible = true;
      for (const way of this.m_box_Upwarn.children)
        if (way.name in WAYS) way.gray = this.obstacle(way.name as Way) !== undefined;
    }

    private obstacle(way: Way): string | undefined {
      const { mainId, subId } = WAYS[way];
      return LinkMgr.instance!.obstacle(mainId, subId);
    }

    /** The heroes go back to the field while the player looks after them. */
    private grow(way: Way): void {
      const obstacle = this.obstacle(way);
      if (obstacle !== undefined) {
        LinkMgr.instance!.refuse(obstacle);
        return;
      }
      BattleMgr.battle?.returnToField();
      const { mainId, subId } = WAYS[way];
      Game.instance.emit(GameEvent.evt_linkTo, mainId, subId);
      this.close();
    }
    onClickStarup(): void {
      this.grow('Starup');
    }
    onClickGem(): void {
      this.grow('Gem');
    }
    onClickWing(): void {
      this.grow('Wing');
    }
    onClickEquip(): void {
      this.grow('Equip');
    }
  }
  return Result;
}
