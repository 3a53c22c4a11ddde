import { DESIGN_WIDTH } from '../../platform/stage/Stage';
import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import { FlyMsgUI } from '../../ui/zel';
import { playOnce, popUp, putAway } from '../controls/oneShot';
import { PopUpQueue } from '../controls/PopUpQueue';

const PAUSE = 350;
const Y = 500;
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
    playOnce(this, () => putAway(this));
  }
}
