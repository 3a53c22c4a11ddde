/*
 * Waits for a folder and a time from its parent, starts the services on those saves and sends back
 * what listening gives, which the parent takes as the port.
 */
import { openSaves } from '../../server/saves/openSaves';
import { startServices } from '../../server/services/startServices';
import { WebServer } from '../../server/web/WebServer';

process.once('message', async ({ folder, startAt }: { folder: string; startAt: number }) => {
  const web = new WebServer();
  startServices(web, { saves: await openSaves(folder), startAt });
  process.send!(await web.listen(0));
});
// When the parent is gone the channel closes, and this process ends too.
process.once('disconnect', () => process.exit());
