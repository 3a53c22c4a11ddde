import { clock } from '../../platform/clock/Clock';
import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { dialogs } from '../../platform/screen/dialogs';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../platform/stage/Stage';
import { roomAbove } from '../../core/bridge/followFit';
import { FlyMsgUI } from '../../ui/zel';
import { playOnce, popUp, putAway } from '../controls/oneShot';
import { PopUpQueue } from '../controls/PopUpQueue';

const PAUSE = 350;
const Y = 500;
/** Lower edge of a text that sets out. */
const START = 560;
/** The ribbon with a dialog's title stands out above its frame. */
const RIBBON = 28;
/** Dialogs that stand alone begin with a moon, which may be covered down to this height of the stage. */
const MOON = 330;
/** The veil behind them. */
const ALONE = 0.98;
/** Above a dialog that begins higher than this, a text would leave the screen before it is read. */
const LEAST_ROOM = 200;
const STYLE = { fontSize: 30, bold: true, color: '#ffffff', align: 'center', width: DESIGN_WIDTH } as const;

/** A text that flies up. */
export class FlyMsg extends FlyMsgUI {
  declare ani1: KeyAnimation;

  private static readonly queue = new PopUpQueue<string>(PAUSE, (message) => {
    const view = popUp(FlyMsg);
    view.y = Y;
    view.play(message);
  });

  /** Takes rich text. */
  static push(message: string): void {
    FlyMsg.queue.push(message);
  }

  override onAwake(): void {
    Object.assign(this.m_div_Msg.style, STYLE);
  }

  play(message: string): void {
    this.m_div_Msg.innerHTML = message;
    this.pivotY = 0;
    clock.timers.frameLoop(1, this, this.clearTitle);
    playOnce(this, () => {
      clock.timers.clear(this, this.clearTitle);
      putAway(this);
    });
  }

  /** It flies above a dialog that comes with it or after it, not over the title and what was won. */
  private clearTitle(): void {
    const dialog = dialogs.topmost;
    if (!dialog) return;
    const isFramed = dialog.height < DESIGN_HEIGHT && dialog.veilAlpha < ALONE;
    const edge = isFramed ? -RIBBON : MOON - (DESIGN_HEIGHT - dialog.height) / 2;
    const top = dialog.toStage({ x: 0, y: edge }).y;
    const { above, notch } = roomAbove();
    if (top + above - notch >= LEAST_ROOM) this.pivotY = Math.max(this.pivotY, START - top);
  }
}
