import { Timeline } from '../../platform/clock/Timeline';
import { getTextHeight, getTextWidth } from '../../defs/util/textSize';
import { WordBubbleUI } from '../../ui/zel';

const HEIGHT = 50;
const SIDES = 20;
const ABOVE_AND_BELOW = 30;
/** From the middle of a role to where its speech begins. */
const HEAD = 40;
const Z_ORDER = 10;

export interface BubbleRecord {
  word: string;
  posX: number;
  posY: number;
  /** 1 is speech over a role, 2 a lasting hint, 3 speech that calls back. */
  type: number;
  /** Milliseconds that speech of the third kind stays, and waits afterwards. */
  showTime?: number;
  delayTime?: number;
  cb?: () => void;
}

/** A speech bubble, as large as its text. */
export class WordBubble extends WordBubbleUI {
  private way: Timeline | undefined;

  dataChanged(bubble: BubbleRecord): void {
    const { word, posX, posY, type, showTime = 0, delayTime = 0, cb } = bubble;
    this.fit(word);
    this.moveTo(posX, posY);
    const way = new Timeline();
    if (type === 1) {
      this.stand(-30);
      this.fade(way, 0, 800, 400);
    } else if (type === 2) {
      this.fade(way, 0, 600, 3000);
      this.fade(way, 1, 600, 3000);
    } else if (type === 3) {
      this.stand(10);
      this.fade(way, 0, 600, 800 + showTime);
      way.wait(delayTime);
    } else {
      return;
    }
    const leave = (): void => {
      cb?.();
      this.destroy();
    };
    this.way = way.play(type === 2 ? { loop: true } : { done: leave });
  }

  override onDestroy(): void {
    this.way?.stop();
  }

  private fade(way: Timeline, alpha: number, ms: number, pause: number): void {
    way.to<WordBubble>(this, { alpha }, { ms, pause });
  }

  private fit(word: string): void {
    const { m_grp_Info: group, m_img_Bg: ground, m_txt_Word: label } = this;
    const textWidth = getTextWidth(word, label.fontSize);
    const breaks = textWidth + SIDES > group.width;
    const width = breaks ? group.width : textWidth;
    const height = breaks ? getTextHeight(word, width, label.fontSize) + ABOVE_AND_BELOW : HEIGHT;
    ground.height = height;
    group.setSize(width + SIDES, height);
    label.text = word;
  }

  /** Above a role, with the tip over its head. */
  private stand(down: number): void {
    const { width } = this.m_grp_Info;
    this.zOrder = Z_ORDER;
    this.x -= (this.width - width) / 2 + (width * 2) / 3;
    this.y += down - HEAD;
  }
}
