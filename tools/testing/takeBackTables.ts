import { afterAll } from 'vitest';
import { presenters } from '../../src/core/app/presenters';
import { setTableSource, useJson } from '../../src/defs/tables/access';

const before = { ...presenters };

// The next file in this thread begins like the services themselves: tables and messages are the clients'.
afterAll(() => {
  setTableSource({ loaded: () => undefined, remoteUrl: () => '', fetch: () => {} });
  useJson(false);
  Object.assign(presenters, before);
});
