import { clock } from '../../platform/clock/Clock';
import { ReadingTime } from '../../platform/clock/ReadingTime';
import type { Callback } from '../../platform/clock/Timers';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { sinceScreenLoad } from '../../platform/screen/createScreen';
import { dialogs } from '../../platform/screen/dialogs';
import { Layer, stage } from '../../platform/stage/Stage';
import { expose } from '../../core/app/expose';
import { Game } from '../../core/app/Game';
import { platform } from '../../core/bridge/platform';
import { Model } from '../../core/model/Model';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { GuideMgr as statics } from '../../defs/screens/statics';
import { LoadingCover } from '../../battle/LoadingCover';
import { player } from '../../model/player';
import { GUIDES } from '../../rules/guides';
import { OnBossChecker, OnCanFightChecker, OnInNormalCopyChecker } from './checkers';
import type { GuideChecker, Guider } from './GuideChecker';
import { getGuideInfo, type GuideInfo, type GuideStep, hasPlace, isSpoken } from './guideInfo';
import { GuideLayers } from './GuideLayers';
import { Introducer } from './Introducer';
import { traceShown, traceStart, traceStep } from './guideTraces';

const NONE = -1;

const AUTO_START = 300;
const FREE_CHECK = 250;
/** The press that has begun a guide must not answer its first step. */
const LISTEN = 120;
/** A screen that has not come after so long without any loading was refused or has failed. */
const LONGEST_WAIT = 8000;
/** Whoever was freed from a guide and stays in the field is asked again after so long. */
const COMES_AGAIN = 10_000;
/** So many taps into the hole that nobody answers show that the target is not there. */
const DEAF = 3;

const PlayTime = { shown: 1, answered: 2 } as const;
/** The dialogs in which persons speak. */
export const NPC_GROUP = 'guide';

/** Leads new players through the game, one tap after the other. */
export class GuideMgr extends Model implements Guider {
  static instance: GuideMgr | undefined;
  static readonly checkerMap = new Map<string, GuideChecker>();
  /** What else happens when a step is answered, by the name in the step's row. */
  static readonly autoHandlerMap = new Map<string, { fn: Callback; target: unknown }>();
  static readonly evt_guideDone = statics.evt_guideDone;

  /** True from the request for a guide until its end, so a frame earlier than `isGuiding`. Screens read it. */
  m_inGuide = false;
  readonly introducer = new Introducer(this);

  private m_guideInfo: GuideInfo | undefined;
  private m_step: GuideStep | undefined;
  /** Number of steps begun. */
  private m_curStepIndex = 0;
  /** While a screen opens or the circle shrinks. */
  private m_waitingViewReady = false;
  private m_curTaskId = 0;
  private m_layers: GuideLayers | undefined;
  private readonly m_reading = new ReadingTime(() => this.nextStep());
  private answered: PointerNotice | undefined;
  private unanswered = 0;

  /** Players with all entrusts behind them need nobody to lead them. */
  static get needGuide(): boolean {
    return Game.getEntity('taskEntity').getCurUrgentEntrustId() !== NONE;
  }

  static __init__(): void {
    const manager = new GuideMgr();
    for (const Checker of [OnBossChecker, OnCanFightChecker, OnInNormalCopyChecker]) {
      GuideMgr.checkerMap.set(Checker.id, new Checker(manager));
    }
    GuideMgr.instance = manager;
    expose({ guideMgr: manager });
  }

  constructor() {
    super();
    this.awaitField();
    Game.instance.on(GameEvent.evt_loginSucc, this.recheckAutoStart, this);
  }

  private get layers(): GuideLayers {
    return (this.m_layers ??= new GuideLayers());
  }
  get isGuiding(): boolean {
    return this.m_guideInfo !== undefined;
  }
  get isUnderForce(): boolean {
    return player().isInForceGuide();
  }

  // ---- which guide is next

  private awaitField(): void {
    Game.instance.once(GameEvent.evt_topView, this.checkAutoStart, this);
  }

  private checkAutoStart(): void {
    clock.timers.once(AUTO_START, this, this.autoStart);
  }

  private autoStart(): void {
    const guide = this.due;
    if (guide?.condition) this.checkGuide(guide, true);
  }

  /** The guide after the last finished one. Bosses that have fallen need no guide any more. */
  private get due(): GuideInfo | null {
    const user = player();
    let done = user.getGuide();
    for (;;) {
      const next = getGuideInfo(getGuideInfo(done)?.next ?? NONE);
      if (!next || !isBossOver(next)) return next;
      done = Math.max(next.id, user.checkGuide(next.id));
    }
  }

  /** The player may do by himself what a waiting guide would have shown, or lose the fight before it. */
  passOver(guide: GuideInfo): boolean {
    const { due } = this;
    if (guide.id > GUIDES.last || guide.id === due?.id) return false;
    this.clearCheckers();
    if (due) this.autoStart();
    else player().setGuide(player().getGuide());
    return true;
  }

  private clearCheckers(): void {
    for (const checker of GuideMgr.checkerMap.values()) checker.clearGuideInfo();
  }

  // ---- start

  start(guideId: number | string, taskId = 0): void {
    const guide = getGuideInfo(guideId);
    if (!guide) return;
    if (guide.condition) {
      this.checkGuide(guide, false);
    } else {
      this.m_curTaskId = taskId;
      this.setGuide(guide);
    }
  }

  getChecker(condition: string): GuideChecker | undefined {
    return GuideMgr.checkerMap.get(condition.split(':')[0]);
  }

  checkGuide(guide: GuideInfo, isAuto: boolean): void {
    if (this.getChecker(guide.condition ?? '')?.check(guide, isAuto)) this.setGuide(guide);
  }

  setGuide(guide: GuideInfo): void {
    traceStart(guide.id, this.m_curTaskId);
    if (!this.isGuiding) this.m_inGuide = true;
    clock.timers.callLater(this, this.laterStart, guide);
  }

  private laterStart(guide: GuideInfo): void {
    if (this.isGuiding) return;
    // On the way from one page to the next the field is free for a moment; then the guide waits on.
    const checker = this.getChecker(guide.condition ?? '');
    if (checker && !checker.isCanStartGuide()) {
      this.m_inGuide = false;
      checker.check(guide);
      return;
    }
    // Nobody speaks of a field that cannot be seen yet, nor under a dialog that is on its way.
    if (checker && (LoadingCover.hidesScene || sinceScreenLoad() === 0)) {
      clock.timers.once(FREE_CHECK, this, this.laterStart, guide);
      return;
    }
    this.m_guideInfo = guide;
    this.layers.attach();
    this.listen(false);
    clock.timers.once(LISTEN, this, this.listen, true);
    this.nextStep();
  }

  private listen(isOn: boolean): void {
    Game.instance.off(GameEvent.evt_guideClickResp, this.onResponse, this);
    stage.off('click', this, this.onClickMaskLayer);
    if (!isOn) return;
    Game.instance.on(GameEvent.evt_guideClickResp, this.onResponse, this);
    stage.on('click', this, this.onClickMaskLayer);
  }

  // ---- steps

  nextStep(notice?: PointerNotice): void {
    const guide = this.m_guideInfo;
    if (!guide || this.m_waitingViewReady) return;
    const left = this.m_step;
    if (guide.id === GUIDES.first && !left) {
      platform.report(`create role: ${player().get<number>(dsConsts.UserEntity.id)}`);
    }
    if (notice && left?.handler) {
      const { fn, target } = GuideMgr.autoHandlerMap.get(left.handler) ?? {};
      fn?.call(target);
    }
    traceStep(guide.id, this.m_curStepIndex, left?.id ?? 0, this.m_curTaskId);
    this.rest();
    if (notice && left) playGuideSound(left, PlayTime.answered);
    if (this.m_curStepIndex < guide.steps.length) {
      this.begin(guide.steps[this.m_curStepIndex++]);
      return;
    }
    this.end(guide.id);
    if (guide.next) this.start(guide.next);
  }

  private begin(step: GuideStep): void {
    this.m_step = step;
    this.unanswered = 0;
    this.layers.close();
    if (!step.openNew) {
      this.showStep();
      return;
    }
    this.m_waitingViewReady = true;
    Game.instance.once(GameEvent.evt_viewReady, this.showStep, this);
    clock.timers.once(LONGEST_WAIT, this, this.onOverdue);
  }

  /** On a slow line the screen may still be on its way. */
  private onOverdue(): void {
    const rest = LONGEST_WAIT - sinceScreenLoad();
    if (rest > 0) clock.timers.once(rest, this, this.onOverdue);
    else this.giveUp();
  }

  private showStep(): void {
    const step = this.m_step;
    if (!step) return;
    clock.timers.clear(this, this.onOverdue);
    this.m_waitingViewReady = step.showCircleAni;
    this.layers.aim(step, () => this.onShowenCircle(step));
  }

  private onShowenCircle(step: GuideStep): void {
    this.m_waitingViewReady = false;
    this.showTips(step);
    playGuideSound(step, PlayTime.shown);
    if (step.lastTime) this.m_reading.start(step.lastTime);
    this.layers.open(step);
    traceShown(step.id);
    // Nobody could ever answer it.
    if (!step.lastTime && !step.canSkip && !hasPlace(step)) this.nextStep();
  }

  private showTips(step: GuideStep): void {
    this.layers.point(step);
    if (!step.talk) return;
    const variant = Number(step.talk_type.split(',')[1]);
    if (isSpoken(step)) {
      const words = { openType: variant, talk: step.talk, delay: step.lastTime };
      Scene.loadDialog(screens.NpcGuide.url, false, words);
    } else {
      this.layers.say(step);
    }
  }

  /** Whether words still belong to the step that shows. */
  says(talk: number): boolean {
    return this.m_step?.talk === talk;
  }

  private rest(): void {
    this.m_layers?.hide();
    this.m_reading.stop();
    dialogs.closeGroup(NPC_GROUP);
  }

  // ---- presses

  /** A screen has answered a press, or a tab was chosen. */
  private onResponse(notice?: PointerNotice): void {
    if (notice) {
      // Messages stand before the mask, and several screens may answer one press.
      const isMessage = dialogs.zOrder > Layer.guide || this.layers.isBeside(notice.x, notice.y);
      if (isMessage || notice === this.answered) return;
      this.answered = notice;
    }
    this.unanswered = 0;
    this.nextStep(notice);
  }

  private onClickMaskLayer(notice: PointerNotice): void {
    if (!this.m_guideInfo || notice === this.answered || dialogs.zOrder > Layer.guide) return;
    if (this.m_waitingViewReady && !this.layers.areOpen) return;
    if (!this.layers.isBeside(notice.x, notice.y)) {
      // A target cannot answer while it loads or lies behind an indicator.
      const isBusy = dialogs.isBusy || sinceScreenLoad() === 0;
      if (!isBusy && ++this.unanswered >= DEAF) this.giveUp();
    } else if (this.m_step?.canSkip) {
      this.end(this.m_guideInfo.id, true);
    }
  }

  // ---- end

  /** Without a target there is no way on: the player is free, and the guide comes again in the field. */
  private giveUp(): void {
    if (!this.m_guideInfo) return;
    this.end(this.m_guideInfo.id, true);
    this.awaitField();
    clock.timers.once(COMES_AGAIN, this, this.autoStart);
  }

  end(guideId: number, abort = false): void {
    this.m_inGuide = false;
    // Whoever was led out of a page in the middle of the tutorial still goes through the rest of it.
    if (!abort && !(guideId > GUIDES.last && this.isUnderForce)) player().setGuide(guideId);
    this.clear();
    this.emit(GuideMgr.evt_guideDone, abort, guideId);
  }

  private clear(): void {
    this.clearCheckers();
    this.m_guideInfo = this.m_step = undefined;
    this.m_curStepIndex = 0;
    this.m_waitingViewReady = false;
    this.rest();
    this.m_layers?.detach();
    clock.timers.clear(this, this.onOverdue);
    clock.timers.clear(this, this.listen);
    Game.instance.off(GameEvent.evt_viewReady, this.showStep, this);
    this.listen(false);
  }

  /** After a lost connection the guide goes on when it is still the right one. */
  private recheckAutoStart(): void {
    if (this.m_guideInfo) {
      if (this.m_guideInfo.id === this.due?.id) return;
      this.m_inGuide = false;
    }
    this.clear();
    this.emit(GuideMgr.evt_guideDone, false);
    this.checkAutoStart();
  }
}

/**
 * Whether a guide comes too late. "onCanFight:2" leads to the boss of stage 2, so it ends with him. "onBossDone:1,2"
 * follows the boss of stage 1, and the second number says whose fall ends it; without one it never does.
 */
function isBossOver({ condition = '' }: GuideInfo): boolean {
  const [checker, stages = ''] = condition.split(':');
  const [stage, lastStage] = stages.split(',');
  const present = Game.getEntity('copyEntity').getNormalCurCopyPass();
  if (checker === OnCanFightChecker.id) return present > Number(stage);
  return lastStage !== undefined && present > Number(lastStage);
}

function playGuideSound({ sound, playTime }: GuideStep, moment: number): void {
  if (sound && playTime === moment) Game.instance.playSound(`sound/${sound}`);
}
