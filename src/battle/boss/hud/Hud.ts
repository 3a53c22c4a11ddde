import { Game } from '../../../core/app/Game';
import { platform } from '../../../core/bridge/platform';
import type { View } from '../../../core/screen/View';
import type { BattleEvent } from '../../../defs/enums/battle';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import type { Callback } from '../../../platform/clock/Timers';
import type { StageNode } from '../../../platform/node/StageNode';
import { BattleMgr } from '../../BattleMgr';

// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
export type LayoutWith<Members> = new (...args: any[]) => View & Members;

/** Asks the question of a message code, and goes on when the player agrees while the same battle runs. */
export function confirmInBattle(id: number, data: readonly unknown[], goOn: () => void): void {
  const { battle } = BattleMgr;
  const cb = (answer: string): void => {
    if (answer === 'yes' && battle === BattleMgr.battle) goOn();
  };
  Game.instance.error({ id, data, cb });
}

/** Moves the upper part of a screen clear of a notch. */
export function lowerForNotch(node: StageNode): void {
  const { srHeight, fitHeight, screenScale } = platform;
  if (srHeight) node.top = (node.top || 0) + fitHeight - srHeight / screenScale;
}

/** Makes a layout the screen over a boss fight: it hears battle events while it lives, and has the way out. */
export function Hud<B extends LayoutWith<object>>(Layout: B) {
  return class extends Layout {
    private readonly heard: (readonly [BattleEvent, Callback])[] = [];

    hear(event: BattleEvent, handler: Callback): void {
      this.heard.push([event, handler]);
      BattleMgr.on(event, handler, this);
    }

    override onDestroy(): void {
      for (const [event, handler] of this.heard) BattleMgr.off(event, handler, this);
      super.onDestroy();
    }

    onClickBtnQuit(): void {
      confirmInBattle(id_c_msgCode.tuichu, [], () => BattleMgr.backToNormalBattle());
    }
  };
}
