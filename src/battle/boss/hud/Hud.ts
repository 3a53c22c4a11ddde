import type { Callback } from '../../../platform/clock/Timers';
import { AHEAD, files } from '../../../platform/files/Files';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import type { BattleEvent } from '../../../defs/enums/battle';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { getResPath } from '../../../defs/util/resPath';
import { Game } from '../../../core/app/Game';
import type { View } from '../../../core/screen/View';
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

const RESULT_BACKDROP = 'battle_win_bg3';

/** Makes a layout the screen over a boss fight: it hears battle events while it lives, and has the way out. */
export function Hud<B extends LayoutWith<object>>(Layout: B) {
  return class extends Layout {
    private readonly heard: (readonly [BattleEvent, Callback])[] = [];

    // oxlint-disable-next-line typescript/no-explicit-any -- as above
    constructor(...args: any[]) {
      super(...args);
      // Fetched only when the fight ends, they would leave the result standing on nothing, without its winner.
      const backdrop = getResPath(ResType.rt_commRes, RESULT_BACKDROP, ResFolder.ui_bg);
      const winner = getResPath(ResType.rt_head, BattleMgr.userIco || 1);
      files.loadAll([backdrop, winner], undefined, undefined, { priority: AHEAD });
    }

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
