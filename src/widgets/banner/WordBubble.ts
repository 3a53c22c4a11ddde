import { clock } from '../../platform/clock/Clock';
import { Timeline } from '../../platform/clock/Timeline';
import { type Point, type Rectangle, within } from '../../platform/node/geometry';
import { takeOut } from '../../platform/lists';
import { stage } from '../../platform/stage/Stage';
import { getTextHeight, getTextWidth } from '../../defs/util/textSize';
import { WordBubbleUI } from '../../ui/zel';
import { battle } from '../../rules/battle';
import { BattleLoad } from './BattleLoad';

const HEIGHT = 50;
const SIDES = 20;
const ABOVE_AND_BELOW = 30;
/** From the nearer end of the drawn bubble to its tip. */
const TIP = 40;
/** How far the tip reaches down from the bubble, towards the name of who speaks. */
const TIP_HEIGHT = 16;
/** From the middle of a role to where its speech begins. */
const HEAD = 40;
const Z_ORDER = 10;
/** What speech keeps free of the screen below the header: the bottom menu and a rim at the sides. */
const MARGIN = { side: 6, bottom: 155 };
const GAP = 2;
/** So far the header may push speech onto a hat. Farther down it would seem to be somebody else's. */
const ON_HAT = 40;
/** Milliseconds in which words go out when who says them has fallen. */
const GOES_OUT = 200;
/** Steps up and down to where there is room. */
const STEPS = [0, -1, 1, -2, 2, -3, 3, -4, 4];
/** So many steps up speech still seems to be its speaker's. Below him it would be that of whoever stands there. */
const NEAR = [0, 1];
const ANYWHERE = Infinity;
/** Shorter words are not broken into two lines. */
const BREAKABLE = 100;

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
  speaker?: Speaker;
}

/** Finds where on the map who speaks is drawn, and tells whether he still stands. */
export type Speaker = (place: Point) => boolean;

/** The speech on the map. */
const spoken: WordBubble[] = [];
const spot = { x: NaN, y: NaN };
/** What a bubble covers of the stage. */
const part = { x: NaN, y: NaN, width: NaN, height: NaN };

/** A speech bubble, as large as its text. */
export class WordBubble extends WordBubbleUI {
  private way: Timeline | undefined;
  /** Width of a line that breaks. */
  private readonly longest = this.m_grp_Info.width;
  /** Where it would stand on a screen without end. */
  private wantedX = NaN;
  private wantedY = NaN;
  /** The header has pushed it down from where it would stand. */
  private isPushedDown = false;
  /** But only onto the hat of who speaks. */
  private isOnHat = false;
  private speaker: Speaker | undefined;
  /** Where who speaks was drawn last. */
  private speakerX = NaN;
  private speakerY = NaN;
  /** Something waits until the words have been said, whatever becomes of who says them. */
  private isAwaited = false;

  dataChanged(bubble: BubbleRecord): void {
    const { word, posX, posY, type, showTime = 0, delayTime = 0, cb, speaker } = bubble;
    this.fit(word);
    this.moveTo(posX, posY);
    this.speaker = speaker;
    this.isAwaited = cb !== undefined;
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
    takeOut(spoken, this);
    clock.timers.clear(this, this.goAlong);
  }

  /** Whether speech lies on a place of the map, told by its middle. */
  static covers({ x, y, width, height }: Readonly<Rectangle>): boolean {
    for (const { x: left, y: bottom, width: whole, m_grp_Info: group } of spoken) {
      if (
        Math.abs(x - left - whole / 2) < (width + group.width) / 2 &&
        Math.abs(y - bottom + group.height / 2) < (height + group.height) / 2
      )
        return true;
    }
    return false;
  }

  private fade(way: Timeline, alpha: number, ms: number, pause: number): void {
    way.to<WordBubble>(this, { alpha }, { ms, pause });
  }

  private fit(word: string, inTwo = false): void {
    const { m_grp_Info: group, m_img_Bg: ground, m_txt_Word: label, longest } = this;
    const whole = getTextWidth(word, label.fontSize);
    const breaks = inTwo || whole + SIDES > longest;
    const width = inTwo ? Math.ceil(whole / 2) + label.fontSize : breaks ? longest : whole;
    const height = breaks ? getTextHeight(word, width, label.fontSize) + ABOVE_AND_BELOW : HEIGHT;
    ground.height = height;
    group.setSize(width + SIDES, height);
    label.text = word;
  }

  /** Above a role, with the tip over its head, or as near to that as there is room. */
  private stand(down: number): void {
    this.zOrder = Z_ORDER;
    const { x } = this;
    const y = this.y + down - HEAD;
    if (!this.findRoomNear(x, y)) this.findRoom(x, y, ANYWHERE, () => true);
    spoken.push(this);
    if (this.speaker?.(spot)) {
      this.speakerX = spot.x;
      this.speakerY = spot.y;
    }
    clock.timers.frameLoop(1, this, this.goAlong);
  }

  /**
   * Words rather break into two short lines or cover a name than stand far from who says them, and rather do that than
   * cover a face.
   */
  private findRoomNear(x: number, y: number): boolean {
    const word = this.m_txt_Word.text;
    const canBreak = getTextWidth(word, this.m_txt_Word.fontSize) >= BREAKABLE;
    for (const hides of [battle.showsIn, battle.hasFaceIn])
      for (const up of NEAR)
        for (const inTwo of canBreak ? [false, true] : [false]) {
          this.fit(word, inTwo);
          if (this.findRoom(x, y, up, () => this.isClear(hides))) return true;
        }
    this.fit(word);
    return false;
  }

  /** Goes along with who speaks, and stays on the screen while the map moves below the camera. */
  private goAlong(): void {
    if (this.speaker?.(spot)) {
      this.wantedX += spot.x - this.speakerX;
      this.wantedY += spot.y - this.speakerY;
      this.speakerX = spot.x;
      this.speakerY = spot.y;
    } else if (this.speaker) {
      this.speaker = undefined;
      if (!this.isAwaited) this.goOut();
    }
    this.stayOnScreen();
  }

  private goOut(): void {
    this.way?.stop();
    this.way = new Timeline();
    this.fade(this.way, 0, GOES_OUT, 0);
    this.way.play({ done: () => this.destroy() });
  }

  private findRoom(x: number, y: number, farthest: number, isFine: () => boolean): boolean {
    const { width, height } = this.m_grp_Info;
    const right = width - TIP;
    spot.x = x;
    spot.y = y;
    const { x: atX, y: atY } = this.parent!.toStage(spot);
    const nearest = y - this.hiddenByBanner(atY);
    // The tip is drawn at the right end. Where that leaves no room, the bubble is turned.
    const tips = [right, TIP].filter(
      (tip) => atX - tip >= MARGIN.side && atX - tip + width <= stage.width - MARGIN.side,
    );
    if (tips.length === 0) tips.push(atX < stage.width / 2 ? TIP : right);
    let looksFarther = false;
    for (const step of STEPS) {
      const isNear = farthest === ANYWHERE || (step <= 0 && -step <= farthest);
      if (!isNear && !looksFarther) continue;
      for (const tip of tips) {
        this.m_img_Bg.scaleX = tip === TIP ? 1 : -1;
        this.wantedX = x - (this.width - width) / 2 - tip;
        this.wantedY = nearest + step * (height + GAP);
        this.stayOnScreen();
        if (!this.isHiddenByBanner() && !spoken.some((other) => this.covers(other)) && isFine()) return true;
      }
      // Whom the header pushes down has to look farther.
      if (step === 0) looksFarther = this.isPushedDown;
    }
    return false;
  }

  /** Whether it covers nothing that the fight shows. */
  private isClear(hides: typeof battle.showsIn): boolean {
    if (this.isOnHat) return true;
    const { width, height } = this.m_grp_Info;
    spot.x = this.x + (this.width - width) / 2;
    spot.y = this.y;
    this.parent!.toStage(spot);
    part.x = spot.x;
    part.y = spot.y - height;
    part.width = width;
    part.height = height - TIP_HEIGHT;
    return !hides(part);
  }

  private covers(other: WordBubble): boolean {
    const [own, others] = [this.m_grp_Info, other.m_grp_Info];
    // Both are as wide in their layout, and their words stand in its middle, on its lower edge.
    return (
      Math.abs(this.x - other.x) < (own.width + others.width) / 2 &&
      this.y - own.height < other.y &&
      other.y - others.height < this.y
    );
  }

  private isHiddenByBanner(): boolean {
    if (!this.parent) return false;
    spot.x = this.x;
    spot.y = this.y;
    return this.hiddenByBanner(this.parent.toStage(spot).y) > 0;
  }

  /** The banner with the boss's name lies over the map: so far up speech that ends at this height shows above it. */
  private hiddenByBanner(end: number): number {
    const title = BattleLoad.shown?.m_txt_Title;
    if (!title) return 0;
    spot.x = spot.y = 0;
    const top = title.toStage(spot).y;
    const isHidden = end > top && end - this.m_grp_Info.height < top + title.height;
    return isHidden ? end - top + GAP : 0;
  }

  private stayOnScreen(): void {
    const { parent, m_grp_Info: group } = this;
    if (!parent) return;
    const side = (this.width - group.width) / 2;
    spot.x = this.wantedX;
    spot.y = this.wantedY;
    parent.toStage(spot);
    spot.x = within(MARGIN.side - side, spot.x, stage.width - MARGIN.side - this.width + side);
    // A tall screen begins above the stage.
    const top = stage.designHeight - stage.height + battle.headerEnd() + group.height;
    this.isPushedDown = spot.y < top;
    this.isOnHat = this.isPushedDown && spot.y > top - ON_HAT;
    spot.y = within(top, spot.y, stage.designHeight - MARGIN.bottom);
    parent.fromStage(spot);
    this.moveTo(spot.x, spot.y);
  }
}
