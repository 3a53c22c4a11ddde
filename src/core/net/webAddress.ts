import type { ClientConfig } from '../app/ClientConfig';

/** Puts the scheme of the configured services before an address that has none ("//host:port"). */
export const webAddress = (config: ClientConfig, address = ''): string =>
  `${config.sslEnable ? 'https:' : 'http:'}${address}`;
