import { Timeline } from '../../platform/clock/Timeline';
import type { RichText } from '../../platform/controls/RichText';
import { getStyle } from '../../defs/util/display';
import type { ChatMessage } from '../../model/chat/messages';
import { formChatMsgInFightScene } from './chatText';

const STYLE = 27;
const ROOM = 464;
const ROUND = 10_000;
/** Wide enough for any message in one line. */
const WIDTH = 2000;

/** Shows the last message of the chat in one line. A line that is too long wanders through. */
export class ChatTicker {
  private readonly line: RichText;
  private scrolling: Timeline | undefined;

  constructor(line: RichText) {
    this.line = line;
    Object.assign(line.style, getStyle(STYLE), { width: WIDTH });
  }

  show(message: ChatMessage): void {
    const { line } = this;
    this.stop();
    line.innerHTML = formChatMsgInFightScene(message);
    line.x = line.contentWidth > ROOM ? ROOM : 0;
    if (line.x === 0) return;
    this.scrolling = new Timeline().to(line, { x: -line.contentWidth }, { ms: ROUND }).play({ loop: true });
  }

  stop(): void {
    this.scrolling?.stop();
    this.scrolling = undefined;
  }
}
