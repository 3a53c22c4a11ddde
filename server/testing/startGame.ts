/*
 * Runs the services behind a web server within the test's own process, once the console, the
 * presenters and the table source are set. Those three are shared by the whole process, while
 * services and port belong to one game.
 */
import { vi } from 'vitest';
import { buildData } from '../../content/data';
import { presenters } from '../../src/core/app/presenters';
import { setTableSource, useJson } from '../../src/defs/tables/access';
import { welcomeGuests } from '../players/guests';
import { openSaves } from '../saves/openSaves';
import { type Services, type ServiceOptions, startServices } from '../services/startServices';
import { WebServer } from '../web/WebServer';
import { sinceMorning } from './morning';

const tables = buildData();

export interface RunningGame {
  port: number;
  services: Services;
  stop(): Promise<void>;
}

/** The services for a test, and what its clients need beside them: tables, and nobody who shows messages. */
export async function startGame(
  { folder, ...options }: ServiceOptions & { folder?: string } = {},
  guests = '',
): Promise<RunningGame> {
  for (const kind of ['log', 'warn'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = presenters.gains = () => {};
  setTableSource({ loaded: (path) => tables[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
  const web = new WebServer();
  // `options` comes last, so a test can replace the saves, the seed or the clock given here.
  const services = startServices(web, {
    saves: await openSaves(folder),
    seed: 1,
    now: sinceMorning,
    ...options,
  });
  // Guests are welcomed before the server listens, so no client can connect ahead of them.
  await welcomeGuests(guests, services, services.clock.now());
  const port = await web.listen(0);
  return {
    port,
    services,
    async stop() {
      await services.close();
      await web.close();
    },
  };
}
