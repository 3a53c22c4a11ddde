import { clock } from '../../platform/clock/Clock';
import { faults } from '../../platform/clock/guard';
import { files } from '../../platform/files/Files';
import type { Layout } from '../../platform/layout/LayoutNode';
import { request } from '../../platform/net/http';
import { DESIGN_HEIGHT, stage } from '../../platform/stage/Stage';
import { callHook, platform } from '../bridge/platform';
import { startBridge } from '../bridge/startBridge';
import { localStore } from '../base/localStore';
import { isPlainObject } from '../base/values';
import type { ClientConfig } from './ClientConfig';
import { PICTURES, usePictureList } from './pictureList';

/** What the version service knows about this build. */
interface Version {
  appVersion?: number;
  resPath?: string;
  loginUrl?: string;
  isQa?: unknown;
}

const SAVED = 'CONFIG';

/** Before the version is asked for again. */
const RETRY_AFTER = 3000;

export const loadConfig = (): ClientConfig | undefined => localStore.get<ClientConfig>(SAVED);

export function saveConfig(settings: ClientConfig): void {
  localStore.set(SAVED, settings);
}

/** Asks for the version until it is known, then reads the version map and the configuration. */
export function loadStartConfig(start: ClientConfig, done: (config: ClientConfig) => void): void {
  if (platform.verPath) {
    askVersion(platform.verPath, (version) => {
      if (!version) return tryAgain(start, done);
      platform.appVersion = version.appVersion ?? 0;
      platform.loginUrl = version.loginUrl;
      platform.isQa = version.isQa;
      if (version.resPath) useBase(version.resPath);
      loadVersionMap(start, done);
    });
    return;
  }
  if (platform.basePath) useBase(platform.basePath);
  loadVersionMap(start, done);
}

/**
 * Nothing that could show a message is loaded yet. The settings are read anew, too: when they failed, the version was
 * asked for at a wrong address. Reloading the page instead would end an app without a network on an error page.
 */
function tryAgain(...start: Parameters<typeof loadStartConfig>): void {
  if (callHook('showNetError')) return;
  clock.timers.once(RETRY_AFTER, undefined, () => {
    void startBridge(location).then(() => loadStartConfig(...start));
  });
}

function useBase(path: string): void {
  platform.basePath = path;
  files.base = path;
}

function askVersion(address: string, done: (version: Version | undefined) => void): void {
  const { channelId, innerVersion, appVersion, pf } = platform;
  const build = appVersion && pf ? `&pf=${encodeURIComponent(pf)}` : '';
  callHook('remoteLog', 'fn: getRemoteVersion begin');
  const answer = (version: unknown): void => {
    const known = isPlainObject(version);
    callHook('remoteLog', `fn: getRemoteVersion finish state: ${known ? 'success' : 'fail'}`);
    done(known ? version : undefined);
  };
  request(
    `${address}/info?c=${channelId}&v=${innerVersion}${build}`,
    {},
    { done: answer, failed: () => answer(undefined) },
  );
}

function loadVersionMap(start: ClientConfig, done: (config: ClientConfig) => void): void {
  const once = { priority: 0, keep: false };
  files.load<Record<string, string>>(
    `version.json?t=${clock.now}`,
    (versions) => {
      files.versions = versions ?? {};
      files.load<ClientConfig>('config.json', (config) => done(mergeConfig(start, config)), once);
    },
    once,
  );
}

/** Later sources override earlier ones key by key; nested records are not merged. */
function mergeConfig(start: ClientConfig, loaded: ClientConfig | undefined): ClientConfig {
  const config: ClientConfig = { ...start, ...loaded };
  if (platform.loginUrl) config.network = { ...config.network, loginUrl: platform.loginUrl };
  return Object.assign(config, loadConfig());
}

/** Frames a second of a game that spares the battery. */
const SPARING = 30;

/** Hands the settings to the platform. */
export function applyConfig(config: ClientConfig): void {
  if (!config.debug) {
    faults.report = (error) => {
      const { message, stack } = error instanceof Error ? error : new Error(String(error));
      platform.log(message, stack);
      console.error(error);
    };
  }
  if (config.bgColor) stage.bgColor = config.bgColor;
  if (config.scaleMode) stage.scaleMode = config.scaleMode;
  if (config.screenMode) stage.screenMode = config.screenMode;
  if (config.alignH) stage.alignH = config.alignH;
  if (config.alignV) stage.alignV = config.alignV;
  if (config.frameRate) stage.frameRate = config.frameRate;
  if (config.basePath) files.base = config.basePath;
  clock.mostFrames = config.frameLevel ? Infinity : SPARING;
}

/** Runs once, at the first resize that gives the stage its true size. */
export function whenFitted(done: () => void): void {
  const fitted = (): void => {
    if (stage.scaleMode === 'noscale' && stage.height === DESIGN_HEIGHT) return;
    stage.off('resize', undefined, fitted);
    platform.onLoad();
    done();
  };
  stage.on('resize', undefined, fitted);
}

const START_LAYOUTS = 'start.json';

/** The places of all pictures and the layouts of the start scene are known before that is made. */
export function loadIndexes(done: () => void): void {
  const use = (): void => {
    useLayouts(START_LAYOUTS);
    done();
  };
  files.load(PICTURES);
  files.load(START_LAYOUTS, () => usePictureList(use));
}

/** Every layout of a loaded file becomes a file of its own. */
export function useLayouts(path: string): void {
  const layouts = files.get<Record<string, Layout>>(path) ?? {};
  for (const [name, layout] of Object.entries(layouts)) files.put(name, layout);
  files.drop(path);
}
