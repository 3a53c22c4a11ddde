import { clock } from '../../platform/clock/Clock';
import type { StageNode } from '../../platform/node/StageNode';
import { ignoreKeys } from '../../defs/consts/switches';
import { BaseBridge } from './BaseBridge';
import type { BridgeAnswer, ChannelLogin, OsKind, Payment, PlayerReport } from './Bridge';
import { passwordManager } from './passwordManager';
import { fillIn, type LoginForm, remember } from './rememberLogin';

/** The bridge of a page without a shell. Players have local accounts, with a name and a password. */
export class BrowserBridge extends BaseBridge {
  channelId = 99999;
  chid = '';
  pf = 'web';
  os: OsKind = '';
  /** Roles are a little larger than their pictures, to stand out beside the buttons. */
  rChangeScale = 0.15;

  /** Until the player is in the game. */
  private loginForm: LoginForm | undefined;

  /** Whether friends can be invited: only a shell can share. */
  protected readonly canShare: boolean = false;

  /** Hides the paid way to clear a red name; in a browser it only wears off with time. */
  fixed_hideRedClrear(screen: StageNode): void {
    (screen as StageNode & { m_btn_Clear: StageNode }).m_btn_Clear.visible = false;
  }

  /** The box to remember the password shows where the browser's password manager can do that. */
  fixed_showSwithch(screen: StageNode): void {
    const form = screen as LoginForm;
    form.m_txt_Account.autofill = 'username';
    form.m_txt_Password.autofill = 'current-password';
    form.m_ckb_Remember.visible = passwordManager.isThere;
    if (!passwordManager.isThere) return;
    this.loginForm = form;
    fillIn(form);
  }

  override report(event: string, player?: PlayerReport): void {
    super.report(event, player);
    if (event !== 'enterGame' || !this.loginForm) return;
    remember(this.loginForm);
    this.loginForm = undefined;
  }

  override ignore(feature: number): boolean {
    return (feature === ignoreKeys.invite && !this.canShare) || super.ignore(feature);
  }

  login(_params: { type: number }, answer: BridgeAnswer<ChannelLogin>, target?: unknown): void {
    clock.post(() => answer.call(target, {}));
  }

  /** A browser cannot take payments, so this always fails. */
  pay(_order: object, answer: BridgeAnswer<Payment>, target?: unknown): void {
    clock.post(() => answer.call(target, { ret: 1 }));
  }

  protected tellShell(): void {}
}
