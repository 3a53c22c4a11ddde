/*
 * Plays the start sound and talk 0 when the dialog awakes, and lets a countdown on its button make
 * it expire.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import { Sound } from '../../defs/consts/sounds';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { WelcomeUI } from '../../ui/zel';
import { countDown } from '../../widgets/text/countDown';

const USUAL_SECONDS = 5;

/** Greets a new player, and goes by itself. */
export class Welcome extends WelcomeUI {
  static url = screens.Welcome.url;

  override onAwake(): void {
    Game.instance.playSound(Sound.start);
    this.autoCloseTimer();
    Game.instance.playTalk(0);
  }

  private autoCloseTimer(): void {
    // A configured 0 falls back to the usual time as a missing entry does. With 5 seconds the end
    // lies 5000 ms ahead, and 5000 ms left reads "(5s)".
    const seconds = Game.instance.guideTimeCfg[0] || USUAL_SECONDS;
    const end = newDate().getTime() + seconds * 1000;
    countDown(
      this.m_btn_Go,
      end,
      (ms) => `${getLang(Lang.goFighting)}(${ms / 1000}s)`,
      () => this.expire(),
    );
  }
}
