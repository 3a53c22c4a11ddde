import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { clientFile } from '../art/files';
import { buildProgram, PROGRAM_FOLDER } from './program';
import { type FileProvider, WebServer } from './web/WebServer';

export interface ServerOptions {
  /** 0 takes any free port. */
  port: number;
  /** Serves the sources with live reload instead of the built program. */
  dev?: boolean;
}

export interface RunningServer {
  port: number;
  close(): Promise<void>;
}

/** Starts everything a player needs: the program, the client's files and the local services. */
export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const web = new WebServer();
  web.serve('/files/', clientFile);
  let stopDev = async (): Promise<void> => {};
  if (options.dev) {
    const { createServer } = await import('vite');
    const vite = await createServer({ server: { middlewareMode: true, hmr: { server: web.http } } });
    web.fallback = vite.middlewares;
    stopDev = () => vite.close();
  } else {
    await buildProgram();
    web.serve('/', programFile);
  }
  const port = await web.listen(options.port);
  return {
    port,
    async close() {
      await stopDev();
      await web.close();
    },
  };
}

const kept = new Map<string, Promise<Buffer | undefined>>();

/** A file of the built program, kept in memory together with its compressed forms. */
const programFile: FileProvider = (path) => {
  const name = path === '' ? 'index.html' : path;
  let file = kept.get(name);
  if (!file) kept.set(name, (file = readFile(join(PROGRAM_FOLDER, name)).catch(() => undefined)));
  return file;
};
