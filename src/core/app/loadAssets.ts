import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import { captions } from '../../platform/text/captions';
import { ProgressType } from '../../defs/enums/app';
import { useJson } from '../../defs/tables/access';
import { platform } from '../bridge/platform';
import type { ClientConfig } from './ClientConfig';

type Report = (kind: ProgressType, fraction: number) => void;

const CAPTIONS = 'lang.lang';
const TABLES = 'data.json';
const FONT_GAP = 100;

/**
 * Loads what the game needs before it is entered; the last report is that of the finished tables. Without all
 * tables and texts nobody can play: while they are out of reach it waits, and when one is missing, or the settings that
 * name them, `failed` is called in the report's place.
 */
export function loadAllAssets(
  config: ClientConfig,
  extra: readonly string[],
  report: Report,
  failed: () => void,
): void {
  const texts = config.lang ? [config.lang] : [];
  files.loadAll(
    [...(config.assets ?? []), ...extra, ...texts],
    () => {
      if (config.lang && !files.get(config.lang)) failed();
      else loadDataAssets(config, report, failed);
    },
    (fraction) => report(ProgressType.load, fraction),
    { waits: texts },
  );
}

function loadDataAssets(config: ClientConfig, report: Report, failed: () => void): void {
  platform.trace(2, 1);
  useCaptions();
  for (const path of [...(config.assets ?? []), ...(config.other_assets ?? [])]) {
    if (path.includes('.plf')) files.drop(path);
  }
  report(ProgressType.unzip, 0);
  loadTables(config, report, failed);
  loadFonts(config.fonts ?? []);
  for (const { delay, arr } of config.delays ?? []) clock.timers.once(delay, arr, () => files.loadAll(arr));
}

/** Translations of the captions that layouts hold. */
function useCaptions(): void {
  const loaded = files.get<Record<string, string>>(CAPTIONS);
  if (!loaded) return;
  const words = new Map(Object.entries(loaded).map(([text, other]) => [text.replaceAll('\\n', '\n'), other]));
  captions.translate = (text) => words.get(text) ?? text;
  files.drop(CAPTIONS);
}

function loadTables(config: ClientConfig, report: Report, failed: () => void): void {
  const progress = (fraction: number): void => report(ProgressType.unzip, fraction);
  const done = (): void => {
    platform.trace(2, 2);
    report(ProgressType.pacth, 1);
  };
  if (config.data_zip && platform.download) {
    useJson(false);
    platform.download(files.address(config.data_zip), progress, done, null);
    return;
  }
  useJson(true);
  const tables = config.data_assets ?? [];
  files.loadAll(
    tables,
    (complete) => {
      if (!complete || tables.length === 0) return failed();
      splitTables();
      done();
    },
    progress,
    { waits: tables },
  );
}

/** Every table becomes a file of its own. */
function splitTables(): void {
  const tables = files.get<Record<string, unknown>>(TABLES);
  for (const [path, table] of Object.entries(tables ?? {})) files.put(path, table);
  files.drop(TABLES);
}

/** Fonts come one after another, so that they do not slow down what the player waits for. */
function loadFonts(fonts: string[]): void {
  const path = fonts.pop();
  if (!path) return;
  files.load(path, () => {
    if (fonts.length > 0) clock.timers.once(FONT_GAP, fonts, () => loadFonts(fonts));
  });
}
