/*
 * Gives every bridge its shared state and default behaviour, while subclasses supply the channel's
 * identity, login, payment and the way to the shell. Settings from the constructor are laid over
 * each configuration that is assigned, and tracing, feature switches and addresses are then read
 * from the result. Most actions without a shell simply answer at once, so callers can go on in the
 * same way on all channels.
 */
import { clock } from '../../platform/clock/Clock';
import { request } from '../../platform/net/http';
import { stage } from '../../platform/stage/Stage';
import type { ClientConfig } from '../app/ClientConfig';
import { newDate } from '../base/serverClock';
import type {
  Bridge,
  BridgeAnswer,
  ChannelLogin,
  OsKind,
  Payment,
  PaymentOffer,
  PlayerReport,
  Shared,
} from './Bridge';
import { fitScreen } from './fitScreen';
import type { Settings } from './Settings';

/** The player events that shells want to know. */
const REPORTED = new Set(['createRole', 'lvlUp', 'enterGame']);

/** What the bridges of all builds have in common. */
export abstract class BaseBridge implements Bridge {
  /**
   * Subclasses fill these fields only after this constructor has run, so the constructor must not
   * read them.
   */
  abstract channelId: number;
  abstract chid: string;
  abstract pf: string;
  abstract os: OsKind;
  readonly LOCAL = 99999;
  sdkChannelId: number | null = null;

  verPath: string | undefined;
  basePath: string | undefined;
  loginUrl: string | undefined;
  gameVersion = '1.0.1';
  appVersion = 1;
  innerVersion = 2;

  curServerId = 0;
  gameId = 0;
  account: string | number = 0;

  sdHeight = 0;
  srHeight = 0;
  fitHeight = 90;
  screenScale = 1;
  isLoad = true;
  showSwitch = false;

  private readonly settings: Settings;
  private current: ClientConfig;

  constructor(settings: Settings = {}) {
    this.settings = settings;
    this.verPath = settings.version;
    this.basePath = settings.files;
    this.loginUrl = settings.account;
    // Needs settings and loginUrl to be assigned already, because complete reads both.
    this.current = this.complete({ sslEnable: true });
  }

  get config(): ClientConfig {
    return this.current;
  }
  set config(config: ClientConfig) {
    // Keeps and changes the very object that was passed in, so its other holders see the
    // overridden values too.
    this.current = this.complete(config);
  }

  /** Addresses that the bridge was given win over those in the game's files. */
  private complete(config: ClientConfig): ClientConfig {
    const { secure, trace, rows, account } = this.settings;
    // A loginUrl that is set on the bridge later wins over the setting, but reaches the
    // configuration only when one is assigned again. An empty address leaves the configuration's
    // own in place.
    const loginUrl = this.loginUrl ?? account;
    if (secure !== undefined) config.sslEnable = secure;
    if (trace !== undefined) config.biUrl = trace;
    // The nested engine record is copied before the change, so a record shared with others keeps
    // its address; network is treated likewise.
    if (rows !== undefined) config.engine = { ...config.engine, remoteResUrl: rows };
    if (loginUrl) config.network = { ...config.network, loginUrl };
    return config;
  }

  onLoad(): void {
    this.fixedScreen(0);
    stage.on('resize', this, this.refit);
  }

  /** The notch stays as the shell has told it. */
  private refit(): void {
    this.fixedScreen(this.fitHeight);
  }

  fixedScreen(notchHeight: number): void {
    fitScreen(this, notchHeight);
    // The flag starts as true, so "onLoad" goes out only after other code has set it to false. It
    // is raised before the event, so that a listener which calls fixedScreen again does not cause
    // a second one.
    if (this.isLoad) return;
    this.isLoad = true;
    stage.emit('onLoad');
  }

  abstract login(params: { type: number }, answer: BridgeAnswer<ChannelLogin>, target?: unknown): void;

  /** The parameters may hold a password and stay out of the console. */
  register(_params: object, answer: BridgeAnswer, target?: unknown): void {
    console.log('register');
    answer.call(target, {});
  }

  logout(answer?: BridgeAnswer, target?: unknown): void {
    console.log('logout');
    answer?.call(target, {});
  }

  binding(): void {}

  reload(answer?: BridgeAnswer, target?: unknown): void {
    console.log('reload');
    location.reload();
    answer?.call(target, {});
  }

  log(...values: unknown[]): void {
    console.log('log', ...values);
  }

  report(event: string, player?: PlayerReport): void {
    if (!player || !REPORTED.has(event)) return;
    // Milliseconds become whole seconds: 1700000000999 gives 1700000000. A missing or zero time
    // becomes the present on the server's clock.
    const createTime = Math.floor(newDate(player.createTime).getTime() / 1000);
    // The last two fields follow the spread, so they win over fields of the same name in the
    // player's data.
    this.tellShell(JSON.stringify({ ...player, op: event, createTime }));
  }

  protected abstract tellShell(report: string): void;

  canTrace(): string | undefined {
    return this.config.biUrl;
  }

  getTraceUrl(): string {
    return `${this.config.sslEnable ? 'https:' : 'http:'}${this.config.biUrl}`;
  }

  trace(group: number | string, step: number | string, taskId: number | string = 0): void {
    // Without a trace address nothing is sent, and callers need not test for it themselves.
    if (!this.canTrace()) return;
    const query = new URLSearchParams({
      gameid: String(this.gameId),
      account: String(this.account),
      serverId: String(this.curServerId),
      tid: String(group),
      step: String(step),
      taskId: String(taskId),
      time: String(Math.round(clock.now)),
      channelId: String(this.channelId),
    });
    // Traces are sent without waiting for a result, so a lost one does not disturb the game.
    const unheard = (): void => {};
    request(`${this.getTraceUrl()}/step?${query}`, { answer: 'text' }, { done: unheard, failed: unheard });
  }

  canPay(): boolean {
    return true;
  }

  prePay(_order: object, answer: BridgeAnswer<PaymentOffer>, target?: unknown): void {
    answer.call(target, { next: 1 });
  }

  abstract pay(order: object, answer: BridgeAnswer<Payment>, target?: unknown): void;

  watchAD(params: unknown, answer: BridgeAnswer, target?: unknown): void {
    console.log('watch ad', params);
    answer.call(target, {});
  }

  /** Never calls back: only a native shell can share. */
  share(_order: object, _answer: BridgeAnswer<Shared>, _target?: unknown): void {}

  getRankList(answer: BridgeAnswer, target?: unknown): void {
    answer.call(target, {});
  }

  uploadScore(_score: number, answer: BridgeAnswer, target?: unknown): void {
    answer.call(target, {});
  }

  ignore(feature: number): boolean {
    // Without a list in the configuration no feature is switched off here; subclasses may add
    // their own cases.
    return this.config.ignoreCfg?.includes(feature) ?? false;
  }
}
