/*
 * Shows the state of a running HellBattle: the wave count, the countdown to the next wave and a
 * hint that pulses while the main role is low on health. Until the first wave is shown, a
 * repeating timer plays talk lines. Each evt_battle_wave then refreshes the counters, and from
 * there the main role's own update events drive the hint. The timer, countdown, pulse and wave
 * listener all end in onDestroy.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { Entity } from '../../core/ecs/Entity';
import { BattleEvent } from '../../defs/enums/battle';
import { EntityEvent } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import { Timeline } from '../../platform/clock/Timeline';
import { GodnessBattleUI } from '../../ui/battle';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { BattleMgr } from '../BattleMgr';
import { HellBattle, type HellWave, IN_DANGER } from '../copies/HellBattle';
import { roleOf } from '../world/fight/componentsOf';
import { World } from '../world/World';
import { confirmQuit } from './confirmQuit';
import { liftUpperPart } from './liftUpperPart';

const TALK_EVERY = 5000;
const TALK = { well: 11, hurt: 12, dying: 13 };
const BEAT = { ms: 100 };

/** The screen of a gold trial: the waves, and the call to heal the goddess. */
export class GodnessBattle extends GodnessBattleUI {
  private health = 1;
  private pulse: Timeline | undefined;

  override onAwake(): void {
    liftUpperPart(this);
    const { m_txt_Tips: hint } = this;
    // It pulses about its middle.
    hint.moveTo(hint.x + hint.width / 2, hint.y + hint.height / 2);
    // Moving the anchor to the middle would draw the text half its size up and to the left; the
    // move above makes up for that.
    hint.anchorX = hint.anchorY = 0.5;
    BattleMgr.on(BattleEvent.evt_battle_wave, this.updateGirlUI, this);
    clock.timers.loop(TALK_EVERY, this, this.godnessTalk);
    const { battle } = BattleMgr;
    // A wave that began before this screen woke has already sent its event, so its data is read
    // from the battle.
    if (battle instanceof HellBattle && battle.wave) this.updateGirlUI(battle.wave);
  }

  override onDestroy(): void {
    this.pulse?.stop();
    clock.timers.clear(this, this.godnessTalk);
    stopCountDown(this.m_txt_TimeNext);
    BattleMgr.off(BattleEvent.evt_battle_wave, this.updateGirlUI, this);
    super.onDestroy();
  }

  private godnessTalk(): void {
    const { health } = this;
    Game.instance.playTalk(health > 0.7 ? TALK.well : health > 0.3 ? TALK.hurt : TALK.dying);
  }

  private updateGirlUI({ curWave, totalWave, duration }: HellWave): void {
    // From now on the fight lets her cry.
    clock.timers.clear(this, this.godnessTalk);
    this.m_grp_Wave.visible = this.m_txt_Tips.visible = true;
    // curWave counts from 0: with a totalWave of 5, a curWave of 4 reads "5/5" and counts as the
    // last.
    this.m_txt_WaveNum.text = `${curWave + 1}/${totalWave}`;
    const isLast = curWave + 1 === totalWave;
    this.m_txt_Last.visible = isLast;
    this.m_box_Next.visible = !isLast;
    countDown(this.m_txt_TimeNext, newDate().getTime() + duration);
    World.instance.getMainRole()?.on(EntityEvent.update, this.checkGirlTips, this);
  }

  private checkGirlTips(goddess: Entity): void {
    const role = roleOf(goddess);
    // The listener stays on the role after onDestroy, so an update can still reach a destroyed
    // screen.
    if (this.destroyed || !role) return;
    const { m_txt_Tips: hint } = this;
    this.health = role.hp / role.maxHp;
    // A set pulse means that the animation runs, so further updates at low health don't start a
    // second one. At exactly IN_DANGER neither branch applies and the hint stays as it is.
    if (this.health < IN_DANGER && !this.pulse) {
      this.pulse = new Timeline();
      // Two swells of 200 ms, then a rest of 1000 ms: one round takes 1.4 seconds.
      for (const scale of [1.1, 1, 1.1, 1]) this.pulse.to(hint, { scaleX: scale, scaleY: scale }, BEAT);
      this.pulse.wait(1000).play({ loop: true });
    } else if (this.health > IN_DANGER && this.pulse) {
      this.pulse.stop();
      this.pulse = undefined;
      // The pulse may stop in the middle of a swell, so the size is put back by hand.
      hint.scale = 1;
    }
  }

  onClickBtnQuit(): void {
    confirmQuit();
  }
}
