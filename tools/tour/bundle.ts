/*
 * Builds the client in memory with Vite and turns places in the built scripts back into places in
 * the sources. `buildClient` gives the scripts and their source maps by file name; `bundleOf`
 * takes such a set of files, and its `locate` reads the maps out of it.
 */
import { SourceMap, type SourceMapPayload } from 'node:module';
import { fileURLToPath } from 'node:url';
import type { Rolldown } from 'vite';

const ROOT = fileURLToPath(new URL('../..', import.meta.url));
const PLACE = /(?:http:\/\/[^/\s]+\/)?([\w/.-]+\.js):(\d+):(\d+)/g;

/** By name. */
export type Files = ReadonlyMap<string, Buffer>;

export interface Bundle {
  files: Files;
  locate(text: string): string;
}

/** The name of a bundle's first file. */
export const ENTRY = 'tour.js';

/** The client with a visitor inside, built in memory: a module for pages, or one script for this process. */
export async function buildClient(entry: 'page' | 'headless'): Promise<Files> {
  const { build } = await import('vite');
  const { output } = (await build({
    root: ROOT,
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    build: {
      write: false,
      minify: false,
      sourcemap: 'hidden',
      target: 'es2022',
      reportCompressedSize: false,
      ssr: entry === 'headless',
      rolldownOptions: {
        input: fileURLToPath(new URL(`inside/${entry}.ts`, import.meta.url)),
        output: {
          keepNames: true,
          entryFileNames: ENTRY,
          ...(entry === 'headless' && { format: 'cjs', codeSplitting: false }),
        },
      },
    },
  })) as Rolldown.RolldownOutput;
  // Hidden source maps come out as files of their own, with no mention in the script, so
  // `tour.js.map` lies here beside `tour.js`, where `locate` looks for it.
  return new Map(
    output.map((file) => [file.fileName, Buffer.from(file.type === 'chunk' ? file.code : file.source)]),
  );
}

export function bundleOf(files: Files): Bundle {
  const maps = new Map<string, SourceMap>();

  function locate(place: string, file: string, line: string, column: string): string {
    const payload = files.get(`${file}.map`);
    if (!payload) return place;
    if (!maps.has(file)) maps.set(file, new SourceMap(JSON.parse(payload.toString()) as SourceMapPayload));
    const origin = maps.get(file)!.findOrigin(Number(line), Number(column));
    // `findOrigin` counts from 1, as stack traces do, and gives an empty object for a place the
    // map doesn't cover; that text then stays as it was. `../../src/a.ts` is shortened to
    // `src/a.ts`.
    return 'fileName' in origin ? `${origin.fileName.replace(/^(\.\.\/)+/, '')}:${origin.lineNumber}` : place;
  }

  return { files, locate: (text) => text.replace(PLACE, locate) };
}
