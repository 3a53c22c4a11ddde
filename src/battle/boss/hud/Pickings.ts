import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import { clock } from '../../../platform/clock/Clock';
import { stopTweens, tween } from '../../../platform/clock/Tween';
import { Shape } from '../../../platform/controls/Shape';
import type { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { SECOND } from '../../../rules/time/serverDays';
import { PickAnimeUI, PickBarUI } from '../../../ui/zel';
import { middleOfMap, showOverFight } from '../../../widgets/overFight';
import { BattleMgr } from '../../BattleMgr';
import { keepClearOf } from '../../world/render/room/panels';

const STEP_MS = 100;
const START = -90;
/** Below the chest: over it stands who opens it, with his name. */
const BAR = { width: 125, down: 62 };

/** Closes around a hand while the player himself holds something. */
export class PickCircle extends PickAnimeUI {
  private readonly sector = new Shape();
  private share = 0;

  /** It stands in the middle of the screen at a height of the stage, and is gone when it is full. */
  static show(seconds: number, secondsLeft: number, y: number): PickCircle {
    const circle = new PickCircle();
    circle.mouseEnabled = false;
    circle.m_img_Circle.mask = circle.sector;
    circle.m_txt_Tips.text = getLang(Lang.robbingHoldStill);
    circle.share = 1 - secondsLeft / seconds;
    keepClearOf(circle);
    clock.timers.loop(STEP_MS, circle, circle.grow, STEP_MS / SECOND / seconds);
    return showOverFight(circle, {
      x: (stage.width - circle.width) / 2,
      y: y - circle.height / 2,
    });
  }

  private grow(step: number): void {
    this.share += step;
    if (this.share > 1) return this.destroy();
    const radius = this.m_img_Circle.width / 2;
    const pie = {
      form: 'pie',
      x: radius,
      y: radius,
      radius,
      start: START,
      end: START + 360 * this.share,
    } as const;
    this.sector.clear().paint(pie, { fill: { colour: 0xffffff } });
  }
}

/** Something that is being picked or gathered. */
export interface Held {
  id: number;
  holderId: number | undefined;
  secondsLeft: number | undefined;
  /** What shows it on the map. */
  view: StageNode | undefined;
}

/** Shows how far chests or swords are: a bar over each that somebody holds, and the player's own circle. */
export class Pickings {
  private readonly seconds: number;
  private readonly belowMiddle: number;
  private readonly shown = new Map<
    number,
    { holderId: number | undefined; bar: PickBarUI; circle?: PickCircle }
  >();

  /** `seconds` is how long one has to be held. */
  constructor(seconds: number, belowMiddle: number) {
    this.seconds = seconds;
    this.belowMiddle = belowMiddle;
  }

  /** All that are held now. What runs already goes on. */
  show(held: readonly Held[]): void {
    for (const [id, { holderId, bar, circle }] of this.shown) {
      if (held.some((one) => one.id === id && one.holderId === holderId)) continue;
      this.shown.delete(id);
      stopTweens(bar.m_img_Mask);
      bar.destroy();
      circle?.destroy();
    }
    for (const one of held) if (!this.shown.has(one.id)) this.start(one);
  }

  private start({ id, holderId, secondsLeft = this.seconds, view }: Held): void {
    const isOwn = holderId === BattleMgr.userId;
    const bar = new PickBarUI();
    bar.m_img_Bar.skin = `ui_fight/pickBar${isOwn ? 1 : 2}.png`;
    bar.m_img_Mask.width = (1 - secondsLeft / this.seconds) * BAR.width;
    bar.centerX = 0;
    bar.centerY = BAR.down;
    view?.add(bar);
    tween(bar.m_img_Mask, { width: BAR.width }, { ms: secondsLeft * SECOND, done: () => bar.destroy() });
    const y = middleOfMap() + this.belowMiddle;
    const circle = isOwn ? PickCircle.show(this.seconds, secondsLeft, y) : undefined;
    this.shown.set(id, { holderId, bar, circle });
  }
}
