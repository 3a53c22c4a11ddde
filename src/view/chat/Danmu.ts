/*
 * Sends each chat message across the screen from right to left as one line of text in one of
 * twenty lanes. A new message joins a queue, and the first free lane takes the oldest one waiting.
 * A lane counts as taken until its text has come in whole with a gap behind it; then it is freed
 * and asks for the next message, while the text flies on and destroys itself at the far side.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { RichText } from '../../platform/controls/RichText';
import { prop_ChatEntity } from '../../defs/models/chatEntity';
import { getStyle } from '../../defs/util/display';
import type { ChatMessage } from '../../model/chat/messages';
import { DanmuUI } from '../../ui/zel';
import { formChatMsgInFightScene } from '../../widgets/chat/chatText';

const DANMU_WIDTH = 640;
const DANMU_HEIGHT = 500;
const DANMU_NUM = 20;

const STYLE = 27;
/** The texts lie on the fight itself. */
const OUTLINE = { stroke: 3, strokeColor: '#1a0f30' };
const TOP = 10;
/** Behind each text. */
const GAP = 100;
/** Pixels a second. */
const SPEED = 150;
const LONGEST = 2000;
const MOST_WAITING = 100;

const msFor = (way: number): number => (way / SPEED) * 1000;

/** Messages that fly over the fight. */
export class Danmu extends DanmuUI {
  private readonly waiting: ChatMessage[] = [];
  /** True for the lanes whose last text is still coming in. */
  private readonly taken = Array<boolean>(DANMU_NUM).fill(false);
  private readonly flights = new Set<Timeline>();

  override onAwake(): void {
    this.mouseEnabled = false;
    this.watch('chatEntity', prop_ChatEntity);
  }

  override onDestroy(): void {
    for (const flight of this.flights) flight.stop();
  }

  set cp_danmu({ msg }: { msg: ChatMessage }) {
    this.waiting.push(msg);
    // In a flood the oldest waiting message is dropped, so the queue holds at most 100.
    if (this.waiting.length > MOST_WAITING) this.waiting.shift();
    this.next();
  }

  private next(): void {
    // The lane is looked up first, so a message leaves the queue only when it can fly at once.
    const lane = this.taken.indexOf(false);
    const message = lane < 0 ? undefined : this.waiting.shift();
    if (message) this.fly(message, lane);
  }

  private fly(message: ChatMessage, lane: number): void {
    this.taken[lane] = true;
    const text = new RichText();
    Object.assign(text.style, getStyle(STYLE), OUTLINE, { width: LONGEST });
    text.innerHTML = formChatMsgInFightScene(message);
    // Lanes are 500 / 20 = 25 pixels apart: lane 0 lies at y 10, lane 1 at 35 and lane 19 at 485.
    text.moveTo(DANMU_WIDTH, (DANMU_HEIGHT / DANMU_NUM) * lane + TOP);
    this.m_pan_Danmu.add(text);
    const length = text.contentWidth + GAP;
    const free = (): void => {
      this.taken[lane] = false;
      this.next();
    };
    // Both legs run at 150 pixels a second. A text 200 wide has a length of 300: it enters in 2000
    // ms, then crosses the 640 pixels in about 4267 ms.
    const flight = new Timeline()
      .to(text, { x: DANMU_WIDTH - length }, { ms: Math.floor(msFor(length)) })
      .label('moveToCenter')
      .to(text, { x: -length }, { ms: msFor(DANMU_WIDTH) });
    this.flights.add(flight);
    const land = (): void => {
      this.flights.delete(flight);
      text.destroy();
    };
    flight.play({ passed: free, done: land });
  }
}
