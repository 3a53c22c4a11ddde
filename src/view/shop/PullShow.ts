import { bounceOut } from '../../platform/clock/ease';
import { random } from '../../platform/clock/random';
import { Timeline } from '../../platform/clock/Timeline';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { ShopPet } from '../../defs/screens/statics';
import { getResPath } from '../../defs/util/resPath';
import type { ShopPetUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';

/** A reel is a strip of three symbols, with the first once more at its end. */
const SYMBOL = 120;
const STRIP = 3 * SYMBOL;
const ROUNDS = [...Array<number>(8).fill(200), 500, 500];
const LAST_ROUND = 1000;
const NEXT_REEL = 300;

/** By the grade of the pull. */
const EGGS = ['egg_r', 'egg_sr', 'egg_ssr', 'egg_ssr'];
const EGG = { inside: { top: 600, maskY: 220 }, out: { top: 860, maskY: 10 }, fall: { ms: 400, pause: 500 } };
const WOBBLES = [
  [8, 220],
  [-8, 280],
  [10, 220],
  [-10, 200],
  [10, 160],
  [-10, 120],
  [16, 80],
  [-16, 60],
  [18, 45],
  [-18, 40],
  [18, 20],
  [0, 10],
] as const;

/** What the slot machine does between a pull and its result. Each act calls `done` at its end. */
export class PullShow {
  private timelines: Timeline[] = [];

  constructor(private readonly machine: ShopPetUI) {}

  /** The reels stop from left to right, on symbols that tell the grade. */
  reels(grade: number, done: () => void): void {
    const { m_img_Roll1, m_img_Roll2, m_img_Roll3, m_img_Egg } = this.machine;
    const symbols = random.pick(ShopPet.arrResult[grade])!;
    m_img_Egg.skin = getResPath(ResType.rt_commRes, EGGS[grade], ResFolder.ui_shop);
    [m_img_Roll1, m_img_Roll2, m_img_Roll3].forEach((reel, i, all) => {
      reel.y = -STRIP;
      const spin = this.timeline().wait(NEXT_REEL * (i + 1));
      for (const ms of ROUNDS) spin.to(reel, { y: 0 }, { ms }).to(reel, { y: -STRIP }, { ms: 0 });
      spin.to(reel, { y: -SYMBOL * symbols[i] }, { ms: LAST_ROUND, ease: bounceOut });
      spin.play(i === all.length - 1 ? { done } : {});
    });
  }

  egg(done: () => void): void {
    const { m_img_Egg: egg, m_img_EggMask: mask } = this.machine;
    this.clearWindow();
    const fall = this.timeline().to(egg, { top: EGG.out.top }, EGG.fall);
    for (const [rotation, ms] of WOBBLES) fall.to(egg, { rotation }, { ms });
    this.timeline().to(mask, { y: EGG.out.maskY }, EGG.fall).play();
    fall.play({
      done: () => {
        egg.top = EGG.inside.top;
        mask.y = EGG.inside.maskY;
        done();
      },
    });
  }

  flash(done: () => void): void {
    const { m_img_Result: light, m_ani_Result: burst } = this.machine;
    this.stop();
    this.clearWindow();
    light.visible = true;
    light.scale = 1;
    this.timeline()
      .to(light, { scaleX: 7, scaleY: 7 }, { ms: 400 })
      .wait(100)
      .label('burst')
      .to(light, { scaleX: 1, scaleY: 1 }, { ms: 500 })
      .play({ passed: () => playAniAndHide(burst, done), done: () => (light.visible = false) });
  }

  stop(): void {
    for (const timeline of this.timelines) timeline.stop();
    this.timelines = [];
  }

  /** The capsules on show give way to the one that was won. */
  private clearWindow(): void {
    this.timeline().to(this.machine.m_grp_Prizes, { alpha: 0 }, { ms: 300 }).play();
  }

  private timeline(): Timeline {
    const timeline = new Timeline();
    this.timelines.push(timeline);
    return timeline;
  }
}
