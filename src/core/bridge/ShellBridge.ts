/*
 * Carries login, payment, reports and the back key to a native shell through a single route,
 * `callNative`, and turns the JSON text that comes back into objects. The native class is created
 * at the first call and kept for all later ones. Login and payment ask asynchronously and are
 * answered on the clock, while the other calls have their answer before they return. The `fixed_`
 * members do not touch the shell: they change screens of the game by member name and pass over
 * what a screen lacks.
 */
import { clock } from '../../platform/clock/Clock';
import { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import { isPlainObject } from '../base/values';
import { BaseBridge } from './BaseBridge';
import type { BridgeAnswer, ChannelLogin, OsKind, Payment } from './Bridge';
import type { NativeClass, NativeShell } from './NativeShell';
import type { Settings } from './Settings';

const CLASSES = { ios: 'JSBridge', android: 'zel.JSBridge' };

type Members = Record<string, StageNode | undefined>;

/** The bridge of the app for phones: login, payment and reports go to its native shell. */
export class ShellBridge extends BaseBridge {
  channelId = 17;
  chid = 'android';
  pf = 'android';
  os: OsKind;

  private readonly shell: NativeShell;
  private native: NativeClass | undefined;

  constructor(shell: NativeShell, settings: Settings = {}) {
    super(settings);
    this.shell = shell;
    this.os = shell.os;
  }

  override onLoad(): void {
    super.onLoad();
    this.shell.onBackKey = () => {
      console.log('press back ');
      this.callNative('callExit');
    };
  }

  login(_params: { type: number }, answer: BridgeAnswer<ChannelLogin>, target?: unknown): void {
    this.callNative('callLogin', undefined, answer, target, true);
  }

  pay(order: object, answer: BridgeAnswer<Payment>, target?: unknown): void {
    this.callNative('callPay', JSON.stringify(order), answer, target, true);
  }

  protected tellShell(report: string): void {
    this.callNative('callReport', report);
  }

  /**
   * On iOS a method's name ends in a colon, so `callLogin` goes out as `callLogin:`. Without
   * `params` the finished name is sent in their place.
   */
  callNative(
    method: string,
    params?: string,
    answer?: BridgeAnswer,
    target?: unknown,
    asynchronous = false,
  ): void {
    this.native ??= this.shell.create(CLASSES[this.shell.os]);
    const name = this.os === 'ios' ? `${method}:` : method;
    // Without a listener the argument is not evaluated either, so the text that a report gets back
    // is neither parsed nor logged.
    const hear = (text: string): void => answer?.call(target, parse(text));
    // The shell may answer at any moment. Posting brings the answer into a step of the game's
    // clock.
    if (asynchronous) this.native.ask((text) => clock.post(() => hear(text)), name, params ?? name);
    else hear(this.native.call(name, params ?? name));
  }

  fixed_policy(screen: StageNode): void {
    show(screen, 'm_btn_Policy', true);
  }

  fixed_hideRedClrear(screen: StageNode): void {
    show(screen, 'm_btn_Clear', false);
  }

  /** Turns the slot machine of the pet shop into a plain trader. */
  fixed_resetLabaView(screen: StageNode): void {
    for (const name of ['m_grp_Tips', 'm_ani_Ganzi', 'm_grp_SSR', 'm_img_GanZiDown', 'm_img_GanZi']) {
      show(screen, name, false);
    }
    const { m_img_bg, m_list_History, m_ckb_Ten } = screen as unknown as Members;
    if (m_img_bg instanceof Picture) m_img_bg.skin = 'ui_bg/pet_trader_bg1.jpg';
    if (m_list_History) m_list_History.top = 780;
    if (m_ckb_Ten) m_ckb_Ten.top = 724;
    show(screen, 'm_btn_Go', true);
  }
}

function show(screen: StageNode, name: string, visible: boolean): void {
  const member = (screen as unknown as Members)[name];
  if (member) member.visible = visible;
}

/**
 * Text that is no JSON, or JSON that is no plain object, becomes `{}`, so listeners get an object
 * even then, but one without `ret`.
 */
function parse(text: string): object {
  try {
    const answer: unknown = JSON.parse(text);
    if (isPlainObject(answer)) return answer;
  } catch {
    // Told below.
  }
  console.log('json pase error');
  return {};
}
