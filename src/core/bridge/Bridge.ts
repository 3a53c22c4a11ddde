import type { ClientConfig } from '../app/ClientConfig';
import type { Game } from '../app/Game';
import type { Hooks } from './Hooks';

/** A later answer to a call of the bridge. */
export type BridgeAnswer<T extends object = object> = (answer: Partial<T>) => void;

/** How the channel's own login ended. */
export interface ChannelLogin {
  /** 0 when the player is logged in. */
  ret: number;
  sdkData: Record<string, unknown>;
  loginIndexId: number;
}

export interface Payment {
  /** 0 paid, 1 failed, 2 to be paid by scanning a code. */
  ret: number;
  /** The order is to be confirmed. */
  check: unknown;
  /** Language id of the reason for a failure. */
  code: number;
}

export interface PaymentOffer {
  /** The payment may go on. */
  next: number;
  /** Passed on to the server when it creates the order. */
  ext: unknown;
  code: number;
}

export interface Shared {
  success: boolean;
  code: number;
}

/** The player's data as it is reported to the shell. */
export interface PlayerReport {
  serverId?: number | string;
  serverName?: string;
  userId?: number | string;
  userName?: string;
  nickName?: string;
  /** Server time in milliseconds. */
  createTime?: number;
  oldLvl?: number;
  lvl?: number;
  viplvl?: number;
  guildId?: number | string;
  guildName?: string;
  guildPosition?: string;
  scoreNum?: number;
  combat?: number;
}

/** Kinds of systems with a native shell; "" is a browser. */
export type OsKind = 'ios' | 'android' | '';

/**
 * Everything that differs between builds and distribution channels, and the way into the native shell. The
 * hooks are optional: `callHook` tests for them.
 */
export interface Bridge extends Partial<Hooks> {
  /** Address of the version service. Without one no version is asked for. */
  verPath?: string | undefined;
  /** Where the files lie. */
  basePath?: string | undefined;
  /** The account service, without scheme. */
  loginUrl?: string | undefined;
  isQa?: unknown;
  gameVersion: string;
  appVersion: number;
  innerVersion: number;
  channelId: number;
  /** The channel whose accounts have a name and a password. */
  readonly LOCAL: number;
  chid: string;
  pf: string;
  os: OsKind;
  sdkChannelId: number | null;

  /** Current server, game and account travel with every trace. */
  curServerId: number;
  gameId: number;
  account: string | number;

  /** Height of the stage beyond the design. */
  sdHeight: number;
  /** Distance from the top of the screen to the top of the design, 0 where the design fills the screen. */
  srHeight: number;
  /** Height kept free for a notch. */
  fitHeight: number;
  screenScale: number;
  /** The stage has heard "onLoad". */
  isLoad: boolean;

  /** The live configuration, once it is there. */
  config: ClientConfig;
  /** The game's own message box, for use by the channel's code. */
  msgBox?: Game['msgBox'];

  showSwitch: boolean;
  isAutoLogin?: boolean;
  fansRed?: boolean;
  fromHomeScreen?: 'YES' | 'NO';
  showRecord?: boolean;
  rChangeScale?: number;

  onLoad(): void;
  fixedScreen(notchHeight: number): void;
  login(params: { type: number }, answer: BridgeAnswer<ChannelLogin>, target?: unknown): void;
  register(params: object, answer: BridgeAnswer, target?: unknown): void;
  logout(answer?: BridgeAnswer, target?: unknown): void;
  binding(): void;
  /** Starts the whole program again. */
  reload(answer?: BridgeAnswer, target?: unknown): void;
  log(...values: unknown[]): void;
  report(event: string, player?: PlayerReport): void;
  canTrace(): string | undefined;
  getTraceUrl(): string;
  /** Tells the trace service how far the player has come. */
  trace(group: number | string, step: number | string, taskId?: number | string): void;
  canPay(): boolean;
  prePay(order: object, answer: BridgeAnswer<PaymentOffer>, target?: unknown): void;
  pay(order: object, answer: BridgeAnswer<Payment>, target?: unknown): void;
  watchAD(params: unknown, answer: BridgeAnswer, target?: unknown): void;
  share(order: object, answer: BridgeAnswer<Shared>, target?: unknown): void;
  getRankList(answer: BridgeAnswer, target?: unknown): void;
  uploadScore(score: number, answer: BridgeAnswer, target?: unknown): void;
  /** Whether the channel switches a feature off. */
  ignore(feature: number): boolean;
}
