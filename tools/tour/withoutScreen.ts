import { compileFunction } from 'node:vm';
import { MAPS } from '../../art/cast';
import { KINDS, ownerOf } from '../../art/kinds';
import { tiledMap } from '../../art/maps/tiled';
import { clientFile } from '../../server/clientFiles';
import type { FileSource } from '../../src/platform/files/FileSource';
import { atlasOf } from '../fights/quietFiles';
import { buildClient, bundleOf, ENTRY, type Files } from './bundle';
import type { Client, Size, Venue } from './Client';
import type * as Inside from './inside/headless';

const planned = new Set(KINDS.flatMap((kind) => kind.paths()));

const pathOf = (address: string): string => address.replace(/^files\/|\?.*$/g, '');

function mustExist(path: string): void {
  if (!planned.has(path)) throw new Error('no program draws it');
}

/** Each client of this process asks for the same ones, and some take long to make. */
const texts = new Map<string, Promise<string>>();

async function makeText(path: string): Promise<string> {
  const map = MAPS.find(({ id }) => path === `map/${id}.json`);
  if (map) return JSON.stringify(tiledMap(map));
  if (path.endsWith('.atlas')) {
    mustExist(path);
    return JSON.stringify(atlasOf(path));
  }
  const file = await clientFile(path);
  if (!file) throw new Error('not found');
  return file.toString();
}

/** The real data and layouts. Of pictures it only makes sure that they can be had. */
const sourceFor = (asked?: (path: string) => void): FileSource => ({
  async text(address) {
    // Making a file is the server's work, and must not run inside the client's frame that asks for it.
    await Promise.resolve();
    const path = pathOf(address);
    asked?.(path);
    if (!texts.has(path)) texts.set(path, makeText(path));
    const text = await texts.get(path)!;
    if (asked && path.endsWith('.atlas')) asked(ownerOf(path)!.pictureOf!(path));
    return text;
  },
  bytes: () => Promise.reject(new Error('there is no sound')),
  async picture(address) {
    const path = pathOf(address);
    const isItsOwnFile = path.startsWith('data:');
    if (isItsOwnFile || path.endsWith('none.webp')) return undefined;
    mustExist(path);
    asked?.(path);
    return undefined;
  },
});

const quiet = (): void => {};

interface Options {
  /** Hears of every file that the clients ask for, and of every picture that they show. */
  asked?: (path: string) => void;
  /** The built program, where there is one already. */
  client?: Files;
  /** For whoever measures. */
  timesExactly?: boolean;
}

/** Clients in this process. The program is compiled once and run anew for each, so none sees another's state. */
export async function withoutScreen(
  { width, height }: Size,
  { asked, client, timesExactly = false }: Options = {},
): Promise<Venue> {
  const wishes = { fetchesPictures: asked !== undefined, timesExactly };
  const source = sourceFor(asked);
  const built = bundleOf(client ?? (await buildClient('headless')));
  const program = compileFunction(built.files.get(ENTRY)!.toString(), ['exports', 'console'], {
    filename: ENTRY,
  });
  return {
    tries: 1,
    async open(exchange) {
      const inside = {} as typeof Inside;
      program(inside, { ...console, log: quiet, info: quiet, debug: quiet });
      const visitor = inside.arrive(exchange, source, width, height, wishes);
      const ask = async (deed: keyof typeof visitor, ...args: unknown[]) =>
        (visitor[deed] as (...args: unknown[]) => unknown)(...args);
      return { ask: ask as Client['ask'], photograph: () => Promise.resolve(undefined) };
    },
    locate: (text) => built.locate(text),
    close: () => Promise.resolve(),
  };
}
