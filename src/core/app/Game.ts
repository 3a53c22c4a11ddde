import { clock } from '../../platform/clock/Clock';
import { faults } from '../../platform/clock/guard';
import type { Callback } from '../../platform/clock/Timers';
import { files } from '../../platform/files/Files';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { localLang } from '../../defs/consts/localLang';
import { ClientStateType, GameEvent, msgType, type ProgressType } from '../../defs/enums/app';
import * as Lang from '../../defs/lang';
import type { ModelName } from '../../defs/models/tables';
import { setTableSource } from '../../defs/tables/access';
import { host } from '../../defs/util/host';
import { getLang, setLangTexts } from '../../defs/util/lang';
import { Emitter } from '../base/Emitter';
import { platform } from '../bridge/platform';
import { cmdDispather } from '../model/CmdDispatcher';
import type { Model } from '../model/Model';
import type { ModelOf } from '../model/Models';
import { get } from '../net/request';
import { getClient, type WsClient } from '../net/WsClient';
import { RECEIVE_TIMEOUT } from '../net/timeouts';
import type { ClientConfig } from './ClientConfig';
import { debounceClicks } from './debounce';
import { GameSound } from './GameSound';
import { loadAllAssets } from './loadAssets';
import type { Message, MessageOrder } from './Message';
import { applyConfig, loadConfig, loadIndexes, loadStartConfig, saveConfig, whenFitted } from './startUp';

/** An answer of the unlock test; `tips` tells the player what is missing. */
export interface OpenTest {
  isOpen: boolean;
  tips: string;
}

/**
 * The application: start-up, configuration, the network client, the models and sound. `App` gives the
 * messages and indicators their looks.
 */
export class Game extends Emitter {
  static instance: Game;

  private static readonly s_entityCFs = new Map<ModelName, new () => Model>();
  private static readonly s_entities = new Map<ModelName, Model>();

  clientState: ClientStateType = ClientStateType.cst_init;
  config: ClientConfig = {};
  readonly sound = new GameSound(() => this.config);
  private m_client: WsClient | undefined;
  private readonly starters: (() => void)[] = [];
  private rest: Promise<unknown> | undefined;

  constructor() {
    super();
    Game.instance = this;
  }

  // ---- models

  static registerSEntity(name: ModelName, modelClass: new () => Model): void {
    Game.s_entityCFs.set(name, modelClass);
  }

  /** The model of a registered name. */
  static getEntity<N extends ModelName>(name: N): ModelOf<N> {
    return Game.s_entities.get(name) as ModelOf<N>;
  }

  // ---- start

  preLoad(start: ClientConfig, callback?: Callback, target?: unknown): void {
    loadStartConfig(start, (config) => {
      this.config = config;
      platform.config = config;
      callback?.call(target, config);
      this.setup();
    });
  }

  private setup(): void {
    platform.msgBox = (message, kind) => this.msgBox(message, kind);
    host.hideStatement = this.config.hideStatement;
    if (platform.fixed_getStyle) host.fixed_getStyle = (id) => platform.fixed_getStyle!(id);
    setTableSource({
      loaded: (path) => files.get(path),
      store: platform,
      remoteUrl: () => this.withScheme(this.config.engine?.remoteResUrl ?? ''),
      fetch: (address, answer, target) => get(address, answer, target, false),
    });
    whenFitted(() => loadIndexes(() => this.run()));
    applyConfig(this.config);
  }

  /** Registers a function that `run` calls once the first screen's files are loaded. */
  onRun(start: () => void): void {
    this.starters.push(start);
  }

  /** Called when the first screen's files are loaded: makes the models and starts the command bus. */
  run(): void {
    this.initNetwork();
    dialogs.on('closed', this, () => {
      if (dialogs.count === 0) this.emit(GameEvent.evt_noDialog);
    });
    debounceClicks();
    const { stopScreenAdapt } = this.config;
    if (stopScreenAdapt) clock.timers.once(stopScreenAdapt, stage, () => (stage.adapts = false));
    Game.s_entities.clear();
    this.makeModels();
    clock.timers.frameLoop(1, cmdDispather, cmdDispather.update);
    for (const start of this.starters) start();
    this.setNetTimeoutDuration();
  }

  /** Makes the registered models that are not there yet, in their order. */
  makeModels(): void {
    for (const [name, ModelClass] of Game.s_entityCFs) {
      if (Game.s_entities.has(name)) continue;
      const model = new ModelClass();
      model.name = name;
      Game.s_entities.set(name, model);
    }
  }

  // ---- configuration

  loadConfig(): ClientConfig | undefined {
    return loadConfig();
  }

  /** Keeps exactly these settings for the next start. */
  saveConfig(settings: ClientConfig): void {
    saveConfig(settings);
    Object.assign(this.config, settings);
  }

  get guideTimeCfg(): readonly number[] {
    return this.config.guideTimeCfg ?? [];
  }

  get openMap(): Readonly<Record<string, number>> {
    return this.config.openMap ?? {};
  }

  get localLang(): Readonly<Record<number, string | undefined>> {
    return localLang;
  }

  /** An address of the configuration, which has no scheme. */
  withScheme(address: string): string {
    return address && `${this.config.sslEnable ? 'https:' : 'http:'}${address}`;
  }

  get loginUrl(): string {
    return this.withScheme(this.config.network?.loginUrl ?? '');
  }

  // ---- network

  /** The connection to the game server. It exists before the first model, which registers its commands. */
  get client(): WsClient {
    return (this.m_client ??= getClient());
  }

  /** The network's events go to the handlers of `App`. */
  protected initNetwork(): void {}

  setNetTimeoutDuration(ms?: number): void {
    this.client.setTimeoutDuration(ms ?? this.config.netTimeout ?? RECEIVE_TIMEOUT);
  }

  // ---- loading

  /** `rest` is the loading of the game's code behind the start scene; `loadAllAssets` waits for it. */
  follow(rest: Promise<unknown>): void {
    this.rest = rest;
    rest.catch(faults.report);
  }

  loadAllAssets(extra: readonly string[] = []): void {
    const report = (kind: ProgressType, fraction: number): void => {
      const { lang } = this.config;
      if (lang) setLangTexts(files.get<Record<string, string>>(lang) ?? {});
      this.onLoading(kind, fraction);
    };
    const failed = (): void =>
      this.msgBox({ type: msgType.alert, text: getLang(Lang.filesIncomplete), cb: () => platform.reload() });
    const load = (): void => loadAllAssets(this.config, extra, report, failed);
    if (!this.rest) return load();
    this.rest.then(
      () => clock.post(load),
      () => clock.post(failed),
    );
  }

  onLoading(kind: ProgressType, fraction: number): void {
    this.emit(GameEvent.evt_loading, kind, fraction);
  }

  // ---- sound

  playSound(address: string): void {
    this.sound.playSound(address);
  }
  stopSound(address?: string): void {
    this.sound.stopSound(address);
  }
  playMusic(address: string, loop = true): void {
    this.sound.playMusic(address, loop);
  }
  stopMusic(): void {
    this.sound.stopMusic();
  }
  playTalk(id: number | string): string | undefined {
    return this.sound.playTalk(id);
  }

  // ---- messages; `App` shows them

  /** Shows the message of a code or a text, and answers the screen that waits for a command. */
  error(_message: string | MessageOrder, _command?: { cmd: string; errorId: number }): void {}
  msgBox(_message: string | Message, _kind?: number): void {}
  showWaiting(_show: boolean, _timeout?: number): void {}
  closeWaiting(): void {}
  showWifi(_show: boolean): void {}
  closeWifi(): void {}
  showTip(): void {}
  showHelp(_id: number, _args?: readonly unknown[], _activity?: boolean): void {}
  checkOpen(_url: string, _params?: unknown): OpenTest | undefined {
    return undefined;
  }
}
