import type { NodeClass } from '../platform/layout/ClassRegistry';
import * as classes from './classes';

type Classes = typeof classes;

declare module '../core/screen/Screens' {
  // oxlint-disable-next-line typescript/no-empty-object-type -- takes its members from the list
  interface Screens extends Classes {}
}

/** The screens and cells of the game that layouts name, each under its own name. */
export const screenClasses: Readonly<Record<string, NodeClass>> = classes;
