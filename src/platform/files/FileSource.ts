import type { PageSource } from './Texture';

/** Why a file did not come when the way to it is broken: it may come later. */
export class OutOfReach extends Error {}

/** Where files come from: a web server, a disk, or a test. A missing file is a rejected promise. */
export interface FileSource {
  text(address: string): Promise<string>;
  bytes(address: string): Promise<ArrayBuffer>;
  /** Nothing where pictures cannot be shown. */
  picture(address: string): Promise<PageSource | undefined>;
}

/** No files at all, the state before the program has its source. */
export const NO_FILES: FileSource = {
  text: (address) => Promise.reject(new Error(`no source for ${address}`)),
  bytes: (address) => Promise.reject(new Error(`no source for ${address}`)),
  picture: () => Promise.resolve(undefined),
};
