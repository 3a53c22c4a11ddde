import { GameEvent } from '../../defs/enums/app';
import { CopyEntity, GuideMgr } from '../../defs/screens/statics';
import { STAGE_BASE } from '../../rules/copies';
import { GuideChecker, type Guider } from './GuideChecker';
import type { GuideInfo } from './guideInfo';

const { checkers: ids } = GuideMgr;

/** Guides that belong to a stage of the main story. */
abstract class StageChecker extends GuideChecker {
  protected stage = NaN;

  constructor(guider: Guider, event: string) {
    super(guider);
    this.recheckAt(GameEvent.evt_noDialog, GameEvent.evt_topView, GameEvent.evt_closeChat);
    this.copyEntity.on(event, this.onNeedReCheck, this);
  }

  override check(guide: GuideInfo): boolean {
    super.check(guide);
    this.stage = parseInt(this.getParams(guide.condition ?? '')?.[0] ?? '', 10);
    return this.isCanStartGuide();
  }

  protected get curStage(): number {
    return (this.copyEntity.getNormalCurCopyId() ?? 0) - STAGE_BASE;
  }
}

/** After the boss of a stage has fallen. */
export class OnBossChecker extends StageChecker {
  static readonly id = ids.OnBossChecker;

  constructor(guider: Guider) {
    super(guider, CopyEntity.evt_fightEnd);
  }

  /** Whoever has gone on without waiting for the guide still gets it. */
  override isCanStartGuide(): boolean {
    return super.isCanStartGuide() && this.curStage > this.stage;
  }
}

/** When the boss of a stage shows himself. */
export class OnCanFightChecker extends StageChecker {
  static readonly id = ids.OnCanFightChecker;

  constructor(guider: Guider) {
    super(guider, CopyEntity.evt_winningStreak);
  }

  override isCanStartGuide(): boolean {
    if (!super.isCanStartGuide() || this.curStage !== this.stage) return false;
    const [streak, needed] = this.copyEntity.getWinningStreak();
    return streak >= needed;
  }
}

/** In the field; a task's guide waits until the page of a partner is closed. */
export class OnInNormalCopyChecker extends GuideChecker {
  static readonly id = ids.OnInNormalCopyChecker;

  constructor(guider: Guider) {
    super(guider);
    this.recheckAt(GameEvent.evt_partnerDetailClose);
  }

  override check(guide: GuideInfo, isAuto = false): boolean {
    super.check(guide);
    return isAuto && this.isCanStartGuide();
  }
}
