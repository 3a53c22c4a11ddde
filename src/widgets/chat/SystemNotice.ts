import { Timeline } from '../../platform/clock/Timeline';
import { Game } from '../../core/app/Game';
import { followFit } from '../../core/bridge/followFit';
import { Scene } from '../../core/screen/Scene';
import { prop_ChatEntity } from '../../defs/models/chatEntity';
import { getStyle } from '../../defs/util/display';
import type { ChatMessage } from '../../model/chat/messages';
import { SystemNoticeUI } from '../../ui/zel';
import { followScreens, inCity, inField } from '../controls/followScreens';
import { formSysChatMsg } from './chatText';

const TOP = 220;
/** In the city it runs through the bar of the icons, which keeps a place free for it. */
const RAISED = 15;
const STYLE = 47;
const LONGEST = 5000;
const START = 200;
const STANDS = 1000;
/** Pixels a second. */
const SPEED = 100;
/** Milliseconds in which the empty bar leaves the fight behind it free. */
const FADES = 150;

/** So many of the newest wait until the bar can be seen. */
const KEPT = 3;

/** Announcements run through a bar near the top of the field and the city, one after another. */
export class SystemNotice extends SystemNoticeUI {
  /** The bar, once the field is there. */
  static bar: SystemNotice | undefined;

  private readonly waiting: ChatMessage[] = [];
  private playing = false;
  private isOverField = true;
  private isRaised = false;
  private notch = 0;

  override onAwake(): void {
    SystemNotice.bar = this;
    followFit(this, ({ above, notch }) => {
      this.top = TOP - above;
      this.notch = notch;
      this.placeParts();
    });
    Object.assign(this.m_div_Notice.style, getStyle(STYLE), { width: LONGEST });
    this.watch('chatEntity', prop_ChatEntity);
    this.isOverField = Scene.viewList.length <= Scene.countOfTopViews;
    followScreens(this, (info) => {
      this.isOverField = inField(info) || inCity(info);
      this.isRaised = inCity(info);
      this.placeParts();
      if (this.playing) this.visible = this.isOverField;
      else this.next();
    });
  }

  /** The icons above it leave the notch free, and it lies below them. */
  private placeParts(): void {
    for (const part of this.children) part.y = this.notch - (this.isRaised ? RAISED : 0);
  }

  set cp_sysTopNotice(message: ChatMessage | undefined) {
    if (!message || Game.getEntity('userEntity').isInForceGuide()) return;
    this.waiting.push(message);
    if (!this.isOverField) this.waiting.splice(0, this.waiting.length - KEPT);
    if (!this.playing) this.next();
  }

  private next(): void {
    const { m_div_Notice: words } = this;
    const message = this.isOverField ? this.waiting.shift() : undefined;
    this.visible = this.playing = message !== undefined;
    words.innerHTML = message ? formSysChatMsg(message) : '';
    words.x = START;
    this.alpha = 1;
    if (!message) return;
    const length = words.contentWidth + START;
    const ms = Math.floor(length / SPEED) * 1000;
    const msOfWords = (ms * length) / (length + START);
    new Timeline()
      .to(words, { x: -words.contentWidth }, { ms: msOfWords, pause: STANDS })
      .to<SystemNotice>(this, { alpha: 0 }, { ms: FADES })
      .wait(ms - msOfWords - FADES)
      .play({ done: () => this.next() });
  }
}
