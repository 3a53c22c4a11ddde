/**
 * Where the services are: the file "settings.json" beside the page. It points a finished build at other
 * services. Addresses have no scheme ("//host:port"), unless their comment says so.
 */
export interface Settings {
  /** With its scheme. */
  version?: string;
  account?: string;
  trace?: string;
  /** Single rows of the tables that are not part of the game's files. */
  rows?: string;
  /** Folder of the game's files, with its scheme. */
  files?: string;
  /** Whether the addresses without scheme are reached over encrypted connections. */
  secure?: boolean;
  /** A browser gets stand-ins for paying, sharing and the home screen. No money is taken. */
  practice?: boolean;
}
