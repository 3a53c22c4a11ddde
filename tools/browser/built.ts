import { existsSync, readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Settings } from '../../src/core/bridge/Settings';
import { BUILD_FOLDER } from '../../server/program';
import { startServices } from '../../server/services/startServices';
import { contentType } from '../../server/web/contentTypes';
import { WebServer } from '../../server/web/WebServer';
import { firstWave } from './firstWave';
import { openBrowser } from './openBrowser';
import { runCheck } from './runCheck';

/**
 * Plays what `npm run build` has made as it would be deployed: its files come from a folder of a plain file
 * server, and the services, which have no files at all here, stand on another port. The server's security policy is the
 * one that README.md gives.
 */
if (!existsSync(join(BUILD_FOLDER, 'files'))) throw new Error('Run `npm run build` first.');

const PATH = '/games/';

const web = new WebServer();
const services = startServices(web, {});
const there = `//localhost:${await web.listen(0)}`;
const settings: Settings = { version: `http:${there}`, account: there, trace: there, rows: there };

const README = readFileSync(new URL('../../README.md', import.meta.url), 'utf8');
const [, policy] = /^Content-Security-Policy: (.*)$/m.exec(README)!;
const headers = {
  'content-security-policy': policy.replace(/https:\S+ wss:\S+/, `http:${there} ws:${there}`),
};

const files = createServer(({ url = '/' }, response) => {
  const name = new URL(url, 'http://localhost').pathname.slice(PATH.length) || 'index.html';
  const content =
    name === 'settings.json'
      ? Promise.resolve(Buffer.from(JSON.stringify(settings)))
      : readFile(join(BUILD_FOLDER, name));
  content.then(
    (body) => response.writeHead(200, { ...headers, 'content-type': contentType(name, body) }).end(body),
    () => response.writeHead(404).end(),
  );
});
await new Promise<void>((done) => files.listen(0, '127.0.0.1', done));

const browser = await openBrowser();
const passed = await runCheck(
  browser,
  'built',
  firstWave,
  `http://localhost:${(files.address() as AddressInfo).port}${PATH}`,
);
await browser.close();
await services.close();
process.exit(passed ? 0 : 1);
