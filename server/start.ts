import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { isDrawing } from '../art/files';
import { previewData } from '../layouts';
import { clientFile } from './clientFiles';
import { packData } from './packData';
import { welcomeGuests } from './players/guests';
import { BUILD_FOLDER, buildProgram, PROGRAM_FOLDER } from './program';
import { openSaves, SAVES_FOLDER } from './saves/openSaves';
import { type ServiceOptions, type Services, startServices } from './services/startServices';
import { type FileProvider, WebServer } from './web/WebServer';

export interface ServerOptions extends ServiceOptions {
  /** Where the saves are; without it they are gone with the program. */
  folder?: string;
  /** 0 takes any free port. */
  port: number;
  /** The address to listen on; without it only this machine can connect. */
  host?: string;
  /** Serves the sources instead of the built program, with live reload unless they are to stand "still". */
  dev?: boolean | 'still';
  /** Names and passwords of players for trying things out, see `welcomeGuests`. */
  guests?: string;
}

export interface RunningServer {
  port: number;
  /** Where browsers find the page. */
  addresses: string[];
  services: Services;
  /** Until then the common data is a little larger on its way to players. */
  packing: Promise<void>;
  close(): Promise<void>;
}

/** Starts everything a player needs: the program, the client's files and the local services. */
export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const web = new WebServer();
  web.serve('/files/', clientFile, isDrawing);
  // Whoever comes first finds the start scene drawn. What goes wrong is told when somebody asks for it.
  clientFile('atlas/start.webp').catch(() => {});
  web.serve('/preview.json', previewFile);
  const services = startServices(web, { saves: await openSaves(options.folder), ...options });
  let stopDev = async (): Promise<void> => {};
  async function close(): Promise<void> {
    try {
      await services.close();
    } finally {
      await stopDev();
      await web.close();
    }
  }
  try {
    await welcomeGuests(options.guests ?? '', services, services.clock.now());
    if (options.dev) {
      const { createServer } = await import('vite');
      const still = options.dev === 'still';
      const vite = await createServer({
        logLevel: still ? 'warn' : 'info',
        server: {
          middlewareMode: true,
          ws: { server: web.http },
          hmr: !still,
          watch: still ? null : { ignored: [BUILD_FOLDER, `**/${SAVES_FOLDER}/**`] },
        },
      });
      web.fallback = vite.middlewares;
      stopDev = () => vite.close();
    } else {
      await buildProgram();
      web.serve('/', programFile);
    }
    const port = await web.listen(options.port, options.host);
    const packing = options.dev ? Promise.resolve() : packData(web);
    return { port, addresses: web.addresses(), services, packing, close };
  } catch (error) {
    await close();
    throw error;
  }
}

let preview: Buffer | undefined;

/** What the page "layouts.html" shows. */
const previewFile: FileProvider = async () => (preview ??= Buffer.from(JSON.stringify(previewData())));

const kept = new Map<string, Buffer>();

/** A file of the built program, kept in memory together with its compressed forms. */
const programFile: FileProvider = async (name) => {
  const path = join(PROGRAM_FOLDER, name || 'index.html');
  const file = kept.get(path) ?? (await readFile(path).catch(() => undefined));
  if (file) kept.set(path, file);
  return file;
};
