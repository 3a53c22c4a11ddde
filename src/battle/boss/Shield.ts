/*
 * Ties a looping bubble and a draining bar to one shield, so that both end together. Each show
 * begins with close, and the end of the countdown calls close as well, so repeated news replaces
 * what is shown.
 */
import { newDate } from '../../core/base/serverClock';
import type { Entity } from '../../core/ecs/Entity';
import { Direction } from '../../defs/enums/world';
import * as Lang from '../../defs/lang';
import type { BattleNews } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { stopTweens, tween } from '../../platform/clock/Tween';
import { addSeconds, SECOND } from '../../rules/time/serverDays';
import { getTimeStr } from '../../rules/time/timeTexts';
import type { Effect } from '../../widgets/anim/Effect';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import type { BossFightBar } from '../world/bars/BossFightBar';
import { createEffect } from '../world/effect/createEffect';
import { AT_FEET } from '../world/fight/showHit';

const BUBBLE = 10_002;
/**
 * The time at which the bar is full: 15 seconds left give 1, and 6 give 0.4.
 */
const SECONDS = 15;

/** Shows a boss's shield: a bubble around him, and on his bar the time that it lasts. */
export class Shield {
  private bubble: Effect | undefined;
  private bar: BossFightBar | undefined;

  /**
   * In shieldEndTime come the seconds that are left, not a moment: they are added to the server's
   * present time for the countdown.
   */
  show(
    boss: Entity,
    bar: BossFightBar | undefined,
    { shield, shieldEndTime = 0 }: BattleNews['syncBoss'],
  ): void {
    // Without this, the countdown of the earlier shield would close the new one when it ran out.
    this.close();
    if (shieldEndTime > 0) {
      this.bubble = createEffect({
        id: BUBBLE,
        y: AT_FEET,
        loop: true,
        aspect: Direction.up,
        parent: boss.transform,
      });
    }
    if (!shield || !bar) return;
    this.bar = bar;
    bar.m_box_Shield.visible = true;
    bar.m_bar_Shield.value = shieldEndTime / SECONDS;
    tween(bar.m_bar_Shield, { value: 0 }, { ms: shieldEndTime * SECOND });
    const write = (ms: number): string => getLang(Lang.shieldTimeLeft, getTimeStr(ms));
    countDown(bar.m_txt_Shield, addSeconds(newDate(), shieldEndTime), write, () => this.close());
  }

  close(): void {
    const { bar, bubble } = this;
    // The fields are emptied first, so a second call finds nothing to do. A destroyed bar is left
    // untouched.
    this.bar = this.bubble = undefined;
    bubble?.close();
    if (!bar || bar.destroyed) return;
    stopCountDown(bar.m_txt_Shield);
    stopTweens(bar.m_bar_Shield);
    bar.m_box_Shield.visible = false;
  }
}
