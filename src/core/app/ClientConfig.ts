/** The live configuration: built-in values, under "config.json", under what the player saved. */
export interface ClientConfig {
  width?: number;
  height?: number;
  soundEnable?: boolean;
  musicEnable?: boolean;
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
