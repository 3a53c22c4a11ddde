import { GameEvent } from '../../defs/enums/app';
import { GuideMgr } from '../../defs/screens/statics';
import { player } from '../../model/player';
import { clock } from '../../platform/clock/Clock';
import { DESIGN_WIDTH } from '../../platform/stage/Stage';
import { fieldColumns } from '../hud/fieldColumns';
import { GuideChecker, type Guider } from './GuideChecker';
import { getGuideInfo, type GuideInfo, isSpoken } from './guideInfo';

/** The guide that belongs to level n has this id and n. */
const FIRST = 10_200;
/** The field has been quiet for so long before somebody speaks. */
const QUIET = 1500;
/** After so many taps beside a button the player does not want to hear of it. */
const TRIES = 3;

const MIDDLE = DESIGN_WIDTH / 2;

/** The buttons may stand higher than in the layout. */
function lifted(guide: GuideInfo): GuideInfo {
  const steps = guide.steps.map((step) => {
    if (isSpoken(step)) return step;
    const rise = fieldColumns.riseOf(step.x < MIDDLE ? 'left' : 'right');
    return { ...step, y: step.y - rise, ty: step.ty - rise };
  });
  return { ...guide, steps };
}

/** Shows each button beside the field when what is behind it opens, one after the other. */
export class Introducer extends GuideChecker {
  private level: number | undefined;
  private readonly waiting: GuideInfo[] = [];
  private missed = 0;

  constructor(guider: Guider) {
    super(guider);
    this.recheckAt(GameEvent.evt_noDialog, GameEvent.evt_topView, GameEvent.evt_closeChat);
    guider.on(GuideMgr.evt_guideDone, this.onGuideDone, this);
  }

  /** Tells the player's level, at first and whenever it rises. */
  reach(level: number): void {
    for (let passed = (this.level ?? level) + 1; passed <= level; passed++) {
      const guide = getGuideInfo(FIRST + passed);
      if (guide) this.waiting.push(guide);
    }
    this.level = level;
    this.onNeedReCheck();
  }

  /** A tap beside the button may have been meant for something else: it shows again, back in the field. */
  private onGuideDone(isAborted: boolean, guideId?: number): void {
    if (this.waiting.length > 0 && guideId === this.waiting[0].id) {
      if (isAborted && ++this.missed < TRIES) return;
      this.waiting.shift();
      this.missed = 0;
    }
    this.onNeedReCheck();
  }

  override onNeedReCheck(): void {
    if (this.waiting.length > 0) clock.timers.once(QUIET, this, this.introduce);
  }

  private introduce(): void {
    const isBusy = player().isInForceGuide() || this.guider.m_inGuide || !this.isCanStartGuide();
    if (!isBusy && this.waiting.length > 0) this.guider.setGuide(lifted(this.waiting[0]));
  }
}
