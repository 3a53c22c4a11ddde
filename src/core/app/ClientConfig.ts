import type { ScaleMode, Stage } from '../../platform/stage/Stage';

/** The live configuration: built-in values, under "config.json", under what the player saved. */
export interface ClientConfig {
  width?: number;
  height?: number;
  scaleMode?: ScaleMode;
  screenMode?: string;
  alignH?: Stage['alignH'];
  alignV?: Stage['alignV'];
  frameRate?: string;
  bgColor?: string;
  debug?: boolean;
  /** Options of the platform; `remoteResUrl` is the service of single table rows, without scheme. */
  engine?: { remoteResUrl?: string };
  /** Where the files lie; wins over the version service. */
  basePath?: string;
  /** Milliseconds without a sign of life after which the game connection counts as lost. */
  netTimeout?: number;
  /** Opening id of each screen address that must be unlocked. */
  openMap?: Readonly<Record<string, number>>;
  /** Milliseconds after the start at which the stage stops following the window. */
  stopScreenAdapt?: number;
  startScene?: string;
  /** Path of the language table. */
  lang?: string;
  /** What is loaded before the game starts, and what more for players in the tutorial. */
  assets?: readonly string[];
  other_assets?: readonly string[];
  data_assets?: readonly string[];
  /** An archive of the tables that the native shell fetches and serves itself. */
  data_zip?: string;
  fonts?: string[];
  /** Files that load in the background, some milliseconds after the start. */
  delays?: readonly { delay: number; arr: readonly string[] }[];
  /** Sound address of each talk. */
  talkMusic?: Readonly<Record<string, string>>;
  soundEnable?: boolean;
  musicEnable?: boolean;
  /** As many frames as the display shows, in place of a number that spares the battery. */
  frameLevel?: boolean;
  /** Seconds after which two guided dialogs go on by themselves. */
  guideTimeCfg?: readonly number[];
  showLogin2?: boolean;
  hideStatement?: boolean;
  fansTeam?: boolean;
  laba2Channels?: readonly number[];
  /** Text behind a countdown in a button. */
  second?: string;
  aniPosX?: number;
  descWid?: number;
  detailWid?: number;
  propWid?: number;
  countSize?: number;
  bigSize?: number;
  smallSize?: number;
  bossHurtLoop?: number;
  /** Whether addresses without scheme are reached over encrypted connections. */
  sslEnable?: boolean;
  /** Addresses without scheme. */
  network?: { loginUrl?: string };
  /** The trace service, without scheme. */
  biUrl?: string;
  /** Milliseconds until an unopened game connection is given up. */
  connectTimeout?: number;
  /** Added to the index of every server group that is asked for. */
  startServerIndex?: number;
  /** Features that the channel switches off. */
  ignoreCfg?: readonly number[];
}
