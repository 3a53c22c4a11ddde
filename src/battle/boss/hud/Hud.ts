import type { Callback } from '../../../platform/clock/Timers';
import { AHEAD, files } from '../../../platform/files/Files';
import { fetchLayout } from '../../../platform/layout/layoutFiles';
import { ResType } from '../../../defs/consts/resources';
import type { BattleEvent } from '../../../defs/enums/battle';
import { screens } from '../../../defs/screens/screens';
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

/** Makes a layout the screen over a boss fight: it hears battle events while it lives, and has the way out. */
export function Hud<B extends LayoutWith<object>>(Layout: B) {
  return class extends Layout {
    private readonly heard: (readonly [BattleEvent, Callback])[] = [];

    // oxlint-disable-next-line typescript/no-explicit-any -- as above
    constructor(...args: any[]) {
      super(...args);
      fetchLayout(this.resultUrl);
      files.load(getResPath(ResType.rt_head, BattleMgr.userIco || 1), undefined, { priority: AHEAD });
    }

    /** The dialog with the result of the fight, which is fetched with the face of its winner while the fight runs. */
    get resultUrl(): string {
      return screens.BossFightResult.url;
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
