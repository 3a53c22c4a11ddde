import { msgType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../app/Game';
import { localStore } from '../base/localStore';
import { Scene } from '../screen/Scene';
import type { BridgeAnswer, Payment, PaymentOffer, Shared } from './Bridge';
import { BrowserBridge } from './BrowserBridge';
import type { Hooks } from './Hooks';

const ON_HOME_SCREEN = 'practiceHomeScreen';
const SHORTCUT_SHOWN = 'practiceShortcutShown';
/**
 * The shortcut is offered to those who play up to the first level. From the second on playing from the home screen is
 * rewarded each day: the shortcut follows that, and leaves its place above the field to the evenings' events.
 */
const SHORTCUT_LEVEL = 30;
const SAVING_LEVEL = 50;
/** Nothing else has opened for so long, looked at so many times. */
const QUIET = 1000;
const QUIET_LOOKS = 4;

/** Simulates the shell's payment, sharing and home screen in a browser. It takes no money. */
export class PracticeBridge extends BrowserBridge {
  protected override readonly canShare = true;
  /** The price from the last `prePay`. The order passed to `pay` comes from the server and may not name one. */
  private price = 0;
  private isShortcutDue = false;
  /** Its reward has not been taken. */
  private isShortcutOpen = false;
  private quietLooks = 0;

  override prePay(offer: { price?: number }, answer: BridgeAnswer<PaymentOffer>, target?: unknown): void {
    this.price = offer.price ?? 0;
    super.prePay(offer, answer, target);
  }

  override pay(_order: object, answer: BridgeAnswer<Payment>, target?: unknown): void {
    Game.instance.msgBox({
      type: msgType.confirm,
      text: getLang(Lang.practicePayment, this.price),
      cb: (button: string) =>
        answer.call(
          target,
          button === 'yes' ? { ret: 0, check: 1 } : { ret: 1, code: Lang.paymentCancelled },
        ),
    });
  }

  override share(_order: object, answer: BridgeAnswer<Shared>, target?: unknown): void {
    clock.post(() => answer.call(target, { success: true }));
  }

  get fromHomeScreen(): 'YES' | 'NO' {
    return localStore.get(ON_HOME_SCREEN) ? 'YES' : 'NO';
  }

  /** The button goes when the day's reward is taken. */
  readonly fixed_ShowSave: Hooks['fixed_ShowSave'] = (menu, show) => {
    const isRewarded = menu.m_img_Save.visible && !show;
    menu.m_img_Save.visible = show;
    if (isRewarded && this.isShortcutOpen) this.awaitQuiet(screens.Shortcut.url);
  };

  /** Opens the dialog by itself once. */
  readonly fixed_ShowShortcut: Hooks['fixed_ShowShortcut'] = (_scene, url, level, show) => {
    this.isShortcutOpen = show;
    if (level > 0 && level < SHORTCUT_LEVEL) this.isShortcutDue = true;
    if (!this.isShortcutDue || level < SHORTCUT_LEVEL || !show) return;
    this.isShortcutDue = false;
    if (!localStore.get(SHORTCUT_SHOWN)) this.awaitQuiet(url);
  };

  /** The dialog opens in the field: fights, and what a victory shows, go first. */
  private awaitQuiet(url: string): void {
    this.quietLooks = 0;
    clock.timers.loop(QUIET, this, this.offerShortcut, url);
  }

  private offerShortcut(url: string): void {
    const isQuiet = Scene.isRootView && Scene.isNoDialog && !Scene.topViewInfo.notNormalBattle;
    this.quietLooks = isQuiet ? this.quietLooks + 1 : 0;
    if (this.quietLooks < QUIET_LOOKS) return;
    clock.timers.clear(this, this.offerShortcut);
    localStore.set(SHORTCUT_SHOWN, true);
    Scene.loadDialog(url);
  }

  readonly fixed_ShortcutReward: Hooks['fixed_ShortcutReward'] = (user) =>
    !user.isCollected() && user.getLvl() >= SHORTCUT_LEVEL && user.getLvl() < SAVING_LEVEL;

  fixed_SaveGame(): void {
    localStore.set(ON_HOME_SCREEN, true);
    Game.instance.msgBox(getLang(Lang.practiceShortcut));
  }
}
