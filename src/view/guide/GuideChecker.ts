import type { Callback } from '../../platform/clock/Timers';
import { Game } from '../../core/app/Game';
import { Emitter } from '../../core/base/Emitter';
import type { ModelOf } from '../../core/model/Models';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleMgr } from '../../battle/BattleMgr';
import { gameMenu } from '../hud/GameMenu';
import type { GuideInfo } from './guideInfo';

/** What the checkers want of the guide manager. */
export interface Guider extends Emitter {
  readonly m_inGuide: boolean;
  setGuide(guide: GuideInfo): void;
  end(guideId: number, abort?: boolean): void;
  /** Whether the player has gone past a guide that still waits; then the right one is looked for. */
  passOver(guide: GuideInfo): boolean;
}

/** Lets a guide begin when its condition holds; until then the guide waits here. */
export class GuideChecker extends Emitter {
  protected m_guideInfo: GuideInfo | undefined;

  constructor(protected readonly guider: Guider) {
    super();
  }

  protected get copyEntity(): ModelOf<'copyEntity'> {
    return Game.getEntity('copyEntity');
  }

  /** Asks again at these events of the application. */
  protected recheckAt(...events: (typeof GameEvent)[keyof typeof GameEvent][]): void {
    for (const event of events) Game.instance.on(event, this.onNeedReCheck as Callback, this);
  }

  /** The texts behind the checker's id. */
  getParams(condition: string): string[] | null {
    const colon = condition.indexOf(':');
    return colon < 0 ? null : condition.slice(colon + 1).split(',');
  }

  /** Whether the guide may begin now. */
  check(guide: GuideInfo, _isAuto = false): boolean {
    this.m_guideInfo = guide;
    return true;
  }

  clearGuideInfo(): void {
    this.m_guideInfo = undefined;
  }

  /** Nothing else may want the player: he stands in the field, with nothing open. */
  isCanStartGuide(): boolean {
    const isChatting = gameMenu()?.getMainMenuChatIsOpen() ?? false;
    return !isChatting && Scene.isNoDialog && Scene.isRootView && BattleMgr.isNormalBattle;
  }

  onNeedReCheck(): void {
    const guide = this.m_guideInfo;
    if (!guide || this.guider.passOver(guide) || !this.isCanStartGuide()) return;
    this.guider.setGuide(guide);
    this.clearGuideInfo();
  }
}
