import { INTRODUCTIONS_FROM } from '../../defs/consts/introductions';
import { GameEvent } from '../../defs/enums/app';
import { GuideMgr } from '../../defs/screens/statics';
import { id_c_open as open } from '../../defs/tables/rowIds';
import { player } from '../../model/player';
import { isUnlocked } from '../../model/unlocked';
import { clock } from '../../platform/clock/Clock';
import { viewer } from '../../platform/clock/viewer';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { DESIGN_WIDTH } from '../../platform/stage/Stage';
import { Game } from '../../core/app/Game';
import { fieldColumns } from '../hud/fieldColumns';
import { buttonAt } from './buttonAt';
import { GuideChecker, type Guider } from './GuideChecker';
import { getGuideInfo, type GuideInfo, type GuideStep, hasPlace } from './guideInfo';
import { areaOf } from './legible';

/** The field has been quiet for so long before somebody speaks. */
const QUIET = 1500;
/** So often it is asked whether the player still stands in the field. */
const LOOK = 100;
/** Whoever is led away sooner has not read the words. */
const READ = 2000;

const MIDDLE = DESIGN_WIDTH / 2;

/** The buttons may stand higher than in the layout. */
function lifted(guide: GuideInfo): GuideInfo {
  const steps = guide.steps.map((step) => {
    const rise = fieldColumns.riseOf(step.x < MIDDLE ? 'left' : 'right');
    return { ...step, y: step.y - rise, ty: step.ty - rise };
  });
  return { ...guide, steps };
}

/** Not every player has every button: where nobody can be invited, that one never shows. */
function canStart({ steps: [step] }: GuideInfo): boolean {
  return !hasPlace(step) || buttonAt(step.x, step.y) !== undefined;
}

function liesOn(button: StageNode, { x, y }: GuideStep): boolean {
  const { left, top, right, bottom } = areaOf(button);
  return x >= left && x <= right && y >= top && y <= bottom;
}

/** These show before what is behind them opens. Whoever has only looked in still hears of it. */
const OPENINGS: Readonly<Record<string, number | undefined>> = {
  Employ: open.mercenary,
  Pk: open.pkOut,
  Boss: open.teamBoss,
  Devil: open.devilField,
};

function isClosed({ name }: StageNode): boolean {
  const opening = OPENINGS[name];
  return opening !== undefined && !isUnlocked(opening);
}

/** Shows each button beside the field when what is behind it opens, one after the other. */
export class Introducer extends GuideChecker {
  private level: number | undefined;
  private waiting: GuideInfo[] = [];
  private shown: { id: number; since: number } | undefined;
  /** The buttons that the player has tapped. */
  private readonly known = new Set<StageNode>();

  constructor(guider: Guider) {
    super(guider);
    this.recheckAt(GameEvent.evt_noDialog, GameEvent.evt_topView, GameEvent.evt_closeChat);
    guider.on(GuideMgr.evt_guideDone, this.onGuideDone, this);
    Game.instance.on(GameEvent.evt_guideClickResp, this.onTap, this);
  }

  /** Whether the guide that shows is an introduction, which leaves by itself when a dialog opens. */
  get isShowing(): boolean {
    return this.shown !== undefined;
  }

  /** Tells the player's level, at first and whenever it rises. */
  reach(level: number): void {
    for (let passed = (this.level ?? level) + 1; passed <= level; passed++) {
      const guide = getGuideInfo(INTRODUCTIONS_FROM + passed);
      if (guide && !this.isKnown(guide)) this.waiting.push(guide);
    }
    this.level = level;
    this.onNeedReCheck();
  }

  /** Whoever finds a button by himself need not hear of it. */
  private onTap(notice?: PointerNotice): void {
    if (!notice || !fieldColumns.hold(notice.target) || isClosed(notice.target)) return;
    this.known.add(notice.target);
    this.waiting = this.waiting.filter((guide) => !this.isKnown(guide));
  }

  private isKnown(guide: GuideInfo): boolean {
    const [step] = lifted(guide).steps;
    return [...this.known].some((button) => liesOn(button, step));
  }

  private onGuideDone(_isAborted: boolean, guideId?: number): void {
    clock.timers.clear(this, this.watch);
    this.shown = undefined;
    this.waiting = this.waiting.filter(({ id }) => id !== guideId);
    this.onNeedReCheck();
  }

  override isCanStartGuide(): boolean {
    return viewer.seesPage && super.isCanStartGuide();
  }

  /**
   * A fight or a window that comes over the field takes the words away, and so does a player who leaves the page. They
   * come again if nobody has read them.
   */
  private watch(): void {
    const { shown } = this;
    if (!shown || this.isCanStartGuide()) return;
    const guide = this.waiting.find(({ id }) => id === shown.id);
    this.guider.end(shown.id, true);
    if (!guide || viewer.hasSeen(shown.since) >= READ) return;
    this.waiting.unshift(guide);
    this.onNeedReCheck();
  }

  override onNeedReCheck(): void {
    if (this.waiting.length > 0) clock.timers.once(QUIET, this, this.introduce);
  }

  private introduce(): void {
    if (viewer.hasSeen(0) < QUIET) {
      this.onNeedReCheck();
      return;
    }
    const isBusy = player().isInForceGuide() || this.guider.m_inGuide || !this.isCanStartGuide();
    if (isBusy) return;
    // What has no button now waits on, and holds up nobody.
    const guide = this.waiting.map(lifted).find(canStart);
    if (!guide) return;
    this.shown = { id: guide.id, since: clock.now };
    this.guider.setGuide(guide);
    clock.timers.loop(LOOK, this, this.watch);
  }
}
