import { createHash } from 'node:crypto';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import type { Duplex } from 'node:stream';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import { StartError } from '../services/StartError';
import { contentType, isText } from './contentTypes';

/** What a request may get: a file's content, or nothing when the path is not known here. */
export type FileProvider = (path: string) => Promise<Buffer | undefined>;

type Handler = (request: IncomingMessage, response: ServerResponse) => void;
type SocketHandler = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

interface Service {
  path: string;
  handler: Handler;
  /** Requests without this parameter are none of its business. */
  parameter?: string;
}

interface Packed {
  etag: string;
  plain: Buffer;
  br?: Buffer;
  gzip?: Buffer;
}

const LOOPBACK = /^(localhost|127(\.\d+){3}|\[?::1\]?)$/;
const EVERYWHERE = new Set(['0.0.0.0', '::']);

/** Files without a compressed form beside them are compressed while somebody waits. */
const QUICK = { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } };

const compressBrotli = promisify(brotliCompress);
const compressGzip = promisify(gzip);

/** Serves files compressed and lets browsers keep them. Services add their own paths with `handle`. */
export class WebServer {
  readonly http: Server = createServer((request, response) => {
    this.answer(request, response).catch((error: unknown) => {
      console.error(error);
      if (!response.headersSent) response.writeHead(500);
      response.end();
    });
  });

  /** Takes the requests that nobody else answers, for the live reload of development. */
  fallback: Handler | undefined;

  private readonly providers: {
    prefix: string;
    provide: FileProvider;
    isMaking?: (path: string) => boolean;
  }[] = [];
  private readonly services: Service[] = [];
  private readonly socketHandlers = new Map<string, SocketHandler>();
  private bound: AddressInfo = { address: '', family: '', port: 0 };
  private readonly packed = new WeakMap<Buffer, Packed>();
  /** Requests that wait for a slow file. */
  private held = 0;

  constructor() {
    this.http.on('upgrade', (request, socket, head) => this.openSocket(request, socket, head));
  }

  /**
   * Files below a prefix such as "/files/". The first provider that knows a path answers. `isMaking` tells which of
   * them take longer because they are made first; with it, whoever asks for one that is late has to come again.
   */
  serve(prefix: string, provide: FileProvider, isMaking?: (path: string) => boolean): void {
    this.providers.push({ prefix, provide, isMaking });
  }

  /** Spares a file that stays the same the quick compression while somebody waits. */
  keepPacked(file: Buffer, br: Buffer): void {
    this.pack(file).br = br;
  }

  /** One exact path, for a service; with a parameter only the requests that have it. */
  handle(path: string, handler: Handler, parameter?: string): void {
    this.services.push({ path, handler, parameter });
  }

  /** Sockets of one protocol. */
  handleSocket(protocol: string, handler: SocketHandler): void {
    this.socketHandlers.set(protocol, handler);
  }

  /** Starts and gives the port. Port 0 takes any free one. */
  listen(port: number, host = '127.0.0.1'): Promise<number> {
    return new Promise((done, fail) => {
      this.http.once('error', ({ code }: NodeJS.ErrnoException) => {
        const reason =
          code === 'EADDRINUSE' || code === 'EACCES'
            ? `Port ${port} is taken or not allowed. Choose another one: PORT=8090 npm start`
            : `${host} is no address of this machine (${code}). HOST=0.0.0.0 stands for all of them.`;
        fail(new StartError(reason));
      });
      this.http.listen(port, host, () => {
        this.bound = this.http.address() as AddressInfo;
        done(this.bound.port);
      });
    });
  }

  /** Where browsers find the page. */
  addresses(): string[] {
    const { address, family, port } = this.bound;
    const outer = Object.values(networkInterfaces())
      .flatMap((infos = []) => infos)
      .filter((info) => !info.internal && info.family === 'IPv4');
    const hosts = EVERYWHERE.has(address)
      ? ['localhost', ...outer.map((info) => info.address)]
      : [address === '127.0.0.1' ? 'localhost' : family === 'IPv6' ? `[${address}]` : address];
    return hosts.map((host) => `http://${host}:${port}/`);
  }

  close(): Promise<void> {
    this.http.closeAllConnections();
    return new Promise((done) => void this.http.close(() => done()));
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const path = readPath(request.url);
    if (path === undefined) return void response.writeHead(400).end();
    const query = queryOf(request);
    const service = this.services.find(
      ({ path: own, parameter }) => own === path && (parameter === undefined || query.has(parameter)),
    );
    if (service) return service.handler(request, response);
    if (request.method === 'GET' || request.method === 'HEAD') {
      const file = await this.findInTime(path);
      // A slow picture must not hold one of the browser's few connections; it asks again.
      if (file === LATER) return void response.writeHead(202, { 'retry-after': '1' }).end();
      if (file) return this.send(path, file, request, response);
    }
    if (this.fallback) this.fallback(request, response);
    else response.writeHead(404, { 'content-type': 'text/plain' }).end('not found');
  }

  private openSocket(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    if (!this.admits(request.headers.origin)) return void socket.destroy();
    const wanted = (request.headers['sec-websocket-protocol'] ?? '').split(/\s*,\s*/);
    const protocol = wanted.find((name) => this.socketHandlers.has(name));
    if (protocol !== undefined) this.socketHandlers.get(protocol)!(request, socket, head);
    // The live reload of development takes its own.
    else if (!this.fallback) socket.destroy();
  }

  /** A server for this machine alone takes no sockets from foreign pages that its browser happens to show. */
  private admits(origin: string | undefined): boolean {
    if (origin === undefined || !LOOPBACK.test(this.bound.address)) return true;
    return URL.canParse(origin) && LOOPBACK.test(new URL(origin).hostname);
  }

  private async findInTime(path: string): Promise<Buffer | undefined | typeof LATER> {
    const finding = this.find(path);
    const makers = this.providers.filter(({ prefix, isMaking }) => isMaking && path.startsWith(prefix));
    // Only the game's own loader comes again; browsers fetch the scripts, and ask once.
    if (makers.length === 0) return finding;
    const first = await Promise.race([finding, later(COMES_AT_ONCE)]);
    if (first !== LATER) return first;
    const isMade = makers.some(({ prefix, isMaking }) => isMaking?.(path.slice(prefix.length)));
    if (isMade && this.held >= MOST_HELD) return LATER;
    this.held++;
    return Promise.race([finding, later(PATIENCE)]).finally(() => this.held--);
  }

  private async find(path: string): Promise<Buffer | undefined> {
    for (const { prefix, provide } of this.providers) {
      if (!path.startsWith(prefix)) continue;
      const file = await provide(path.slice(prefix.length));
      if (file) return file;
    }
    return undefined;
  }

  /** The build compresses the program with care. Only names with a hash tell that both belong together. */
  private findPacked(path: string): Promise<Buffer | undefined> {
    return isForGood(path) ? this.find(`${path}.br`) : Promise.resolve(undefined);
  }

  private async send(
    path: string,
    file: Buffer,
    request: IncomingMessage,
    response: ServerResponse,
  ): Promise<void> {
    const packed = this.pack(file);
    const headers: Record<string, string> = {
      'content-type': contentType(path, file),
      'cache-control': isForGood(path) ? 'max-age=31536000, immutable' : 'no-cache',
      etag: packed.etag,
      vary: 'accept-encoding',
      'accept-ranges': 'bytes',
    };
    if (request.headers['if-none-match'] === packed.etag) return void response.writeHead(304, headers).end();
    let body = file;
    if (isText(path) && file.length > 1000) {
      const accepted = request.headers['accept-encoding'] ?? '';
      if (/\bbr\b/.test(accepted)) {
        body = packed.br ??= (await this.findPacked(path)) ?? (await compressBrotli(file, QUICK));
        headers['content-encoding'] = 'br';
      } else if (/\bgzip\b/.test(accepted)) {
        body = packed.gzip ??= await compressGzip(file);
        headers['content-encoding'] = 'gzip';
      }
    }
    const part = body === file ? rangeOf(request, file.length) : undefined;
    if (part) {
      headers['content-range'] = `bytes ${part.first}-${part.last}/${file.length}`;
      body = file.subarray(part.first, part.last + 1);
    }
    headers['content-length'] = String(body.length);
    response.writeHead(part ? 206 : 200, headers);
    response.end(request.method === 'HEAD' ? undefined : body);
  }

  private pack(file: Buffer): Packed {
    let packed = this.packed.get(file);
    if (!packed) {
      const hash = createHash('sha1').update(file).digest('base64url').slice(0, 16);
      this.packed.set(file, (packed = { etag: `"${hash}"`, plain: file }));
    }
    return packed;
  }
}

export const queryOf = ({ url = '' }: IncomingMessage): URLSearchParams =>
  new URLSearchParams(url.replace(/^[^?]*/, ''));

/** Phones play music only when they can ask for parts of it. */
function rangeOf({ headers }: IncomingMessage, size: number): { first: number; last: number } | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(headers.range ?? '') ?? [];
  if (!from && !to) return undefined;
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? { first, last } : undefined;
}

/** Names in "assets" hold a hash of their content. */
const isForGood = (path: string): boolean => path.startsWith('/assets/');

const LATER = 'later';
const COMES_AT_ONCE = 60;
const PATIENCE = 900;
/** Files that come at once need the other connections. */
const MOST_HELD = 2;

const later = (ms: number): Promise<typeof LATER> =>
  new Promise((done) => void setTimeout(done, ms, LATER).unref());

/** The path of a request, decoded; nothing when it is malformed or leaves its folder. */
function readPath(url = '/'): string | undefined {
  try {
    const path = decodeURIComponent(url.split(/[?#]/, 1)[0]);
    return path.startsWith('/') && !/\0|\\|(^|\/)\.\.?(\/|$)/.test(path) ? path : undefined;
  } catch {
    return undefined;
  }
}
