import type { Visitor } from './inside/Visitor';
import type { Exchange } from './wire';

type Deeds = {
  [K in keyof Visitor as Visitor[K] extends (...args: never[]) => unknown ? K : never]: Visitor[K];
};

export type Deed = keyof Deeds;
export type ArgsOf<D extends Deed> = Parameters<Deeds[D]>;
export type ResultOf<D extends Deed> = Promise<Awaited<ReturnType<Deeds[D]>>>;

/** A running client, in a page or in this process. */
export interface Client {
  ask<D extends Deed>(deed: D, ...args: ArgsOf<D>): ResultOf<D>;
  /** Nothing without a screen. */
  photograph(): Promise<Buffer | undefined>;
}

export interface Size {
  width: number;
  height: number;
}

/** Where clients run, one at a time. */
export interface Venue {
  /** A browser can time out or crash by itself, so a stop that fails in one is told and played once more. */
  readonly tries: number;
  open(exchange: Exchange): Promise<Client>;
  /** Turns the places in a stack trace into those of the sources. */
  locate(text: string): string;
  close(): Promise<void>;
}
