/*
 * Tells a story in chapters, each with a button and a countdown. onOpened picks the first chapter
 * and fades the page in; tell draws it and starts the time; a tap or the end of the time calls
 * goOn, which tells the next number or, where last is set, fades out and leaves. Chapters 1 to 5
 * run through to the end, while 6 is reached by openState and leads to UnlockJob. m_chapter is the
 * shared state: the countdown and the spoken letters look up their chapter through it.
 */
import { clock } from '../../platform/clock/Clock';
import { ReadingTime } from '../../platform/clock/ReadingTime';
import { Timeline } from '../../platform/clock/Timeline';
import { tween } from '../../platform/clock/Tween';
import type { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { Sound } from '../../defs/consts/sounds';
import { GameEvent } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { UnlockAliceUI } from '../../ui/zel';
import { tellReady } from '../../widgets/controls/tellReady';
import { setText } from '../../widgets/text/controls';
import { ALICE_PICTURES } from './alicePictures';

/**
 * A chapter has either word or talk, which decides the box and the button in use. One without last
 * must be followed by the next number in STORY.
 */
interface Chapter {
  /** What is told, or what she says. */
  word?: number;
  talk?: number;
  tip?: number;
  button: number;
  sound?: string;
  isAwake?: boolean;
  /** The house trembles before she speaks. */
  shakes?: boolean;
  /** The screen that follows; nothing when the story only ends. */
  last?: (typeof screens)['UnlockJob'] | 'end';
}

const MEET = 1;

/** She is woken up and promises to come; the last chapter is told when she does. */
const STORY: Readonly<Record<number, Chapter>> = {
  1: { word: Lang.mageSleepsStanding, button: Lang.pinchHerNose, sound: Sound.sound_39 },
  2: { talk: Lang.mageDreams, button: Lang.goOn },
  3: { word: Lang.mageSleepsOn, button: Lang.shoutAtHer },
  4: { talk: Lang.mageWakes, button: Lang.goOn, shakes: true, isAwake: true },
  5: {
    word: Lang.magePromises,
    tip: Lang.mageComesAfterStage,
    button: Lang.itIsADeal,
    last: 'end',
    isAwake: true,
  },
  6: { word: Lang.mageHasPacked, button: Lang.setOutTogether, last: screens.UnlockJob, isAwake: true },
};

const USUAL_SECONDS = 5;
const LETTER_MS = 50;
const FADE = { ms: 1000 };
/**
 * Steps away from the resting place, ever smaller; the closing 0 brings the page back after 7 × 50
 * = 350 ms.
 */
const SHAKE = [-100, 100, -60, 60, -40, 40, 0];
const SHAKE_MS = 50;
const [WIDTH, HEIGHT] = [640, 1136];

/** How the player meets the mage. Every chapter goes on by itself after some seconds. */
export class UnlockAlice extends UnlockAliceUI {
  static url = screens.UnlockAlice.url;
  static info = screens.UnlockAlice.info;

  private m_chapter = MEET;
  private m_letters = 0;
  private readonly m_shake = SHAKE.reduce(
    (shake, by) => shake.to<StageNode>(this, { x: this.x + by }, { ms: SHAKE_MS }),
    new Timeline(),
  );
  private readonly m_reading = new ReadingTime(
    () => this.onTimeUp(),
    (seconds) => this.showTime(seconds),
  );

  override onAwake(): void {
    this.alpha = 0;
    this.fillStage();
  }

  /** The picture keeps its shape: it stands on the lower edge, or is cut above and below. */
  private fillStage(): void {
    // The larger scale covers the stage both ways. On 640 × 2272 it is 2, and the top lies at 1136
    // - 2272 = -1136, so the lower edges meet; on 1280 × 1136 it is 2 as well, but y is half of
    // that, -568.
    const scale = Math.max(stage.width / WIDTH, stage.height / HEIGHT);
    const [width, height] = [WIDTH * scale, HEIGHT * scale];
    const isTall = stage.width / stage.height < WIDTH / HEIGHT;
    this.m_img_Bg.setSize(width, height);
    this.m_img_Bg.moveTo((WIDTH - width) / 2, (HEIGHT - height) / (isTall ? 1 : 2));
  }

  override onEnable(): void {
    tellReady(this);
  }

  override onOpened(params?: { openState?: number }): void {
    this.tell(params?.openState || MEET);
    tween<StageNode>(this, { alpha: 1 }, FADE);
  }

  override onDestroy(): void {
    this.m_shake.stop();
    this.m_reading.stop();
    super.onDestroy();
  }

  private get chapter(): Chapter {
    return STORY[this.m_chapter];
  }

  private tell(number: number): void {
    this.m_chapter = number;
    const { word, talk, tip, shakes, isAwake } = this.chapter;
    this.m_img_Bg.skin = isAwake ? ALICE_PICTURES.awake : ALICE_PICTURES.asleep;
    this.m_grp_Box1.visible = word !== undefined;
    this.m_grp_Box2.visible = talk !== undefined;
    this.m_txt_Word.text = getLang(word ?? 0);
    this.m_txt_Tip.text = getLang(tip ?? 0);
    this.m_txt_Talk.text = '';
    if (shakes) this.m_shake.play();
    if (talk) {
      this.m_letters = 0;
      clock.timers.loop(LETTER_MS, this, this.speak);
    }
    // A missing or zero time gives five seconds.
    const [, seconds] = Game.instance.guideTimeCfg;
    this.m_reading.start(seconds || USUAL_SECONDS);
  }

  private speak(): void {
    const text = getLang(this.chapter.talk ?? 0);
    // Adds one letter every 50 ms and ends its own timer at the last, so 40 letters take two
    // seconds.
    this.m_txt_Talk.text = text.slice(0, ++this.m_letters);
    if (this.m_letters >= text.length) clock.timers.clear(this, this.speak);
  }

  private showTime(secondsLeft: number): void {
    const { talk, button } = this.chapter;
    // The default brings the closing bracket with it, as in "(5s)"; a configured text has to do so
    // too.
    const { second = 's)' } = Game.instance.config;
    setText(talk ? this.m_btn_Sure2 : this.m_btn_Sure1, `${getLang(button)}(${secondsLeft}${second}`);
  }

  /** A guide that waits for a tap on the button goes on as well. */
  private onTimeUp(): void {
    // A tap meant for the chapter that has just run out would otherwise reach the next one, where
    // onClickBg cuts her line short.
    dialogs.catchLateTaps();
    Game.instance.emit(GameEvent.evt_guideClickResp);
    this.goOn();
  }

  private goOn(): void {
    const { sound, last } = this.chapter;
    // She may still be speaking; left running, the timer would go on in the next chapter.
    clock.timers.clear(this, this.speak);
    if (sound) Game.instance.playSound(sound);
    if (last) this.fadeOut(last);
    else this.tell(this.m_chapter + 1);
  }

  private fadeOut(last: NonNullable<Chapter['last']>): void {
    // Otherwise the time could run out during the fade and end the story twice.
    this.m_reading.stop();
    const done = (): void => {
      Scene.backView();
      if (last !== 'end') Scene.loadView(last.url, last.info);
    };
    tween<StageNode>(this, { alpha: 0 }, { ...FADE, done });
  }

  onClickSure1(): void {
    this.goOn();
  }
  onClickSure2(): void {
    this.goOn();
  }
  /** Whoever is in a hurry taps anywhere while she speaks. */
  onClickBg(): void {
    if (this.chapter.talk) this.goOn();
  }
}
