/** The live configuration: built-in values, under "config.json", under what the player saved. */
export interface ClientConfig {
  width?: number;
  height?: number;
  soundEnable?: boolean;
  musicEnable?: boolean;
}
