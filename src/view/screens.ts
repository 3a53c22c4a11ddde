import type { NodeClass } from '../platform/layout/ClassRegistry';
import { ServerChange } from './start/ServerChange';
import { ServerGroupItem } from './start/ServerGroupItem';
import { ServerItem } from './start/ServerItem';

/** The screens and cells that layouts name, each under its own name. */
export const screenClasses: Readonly<Record<string, NodeClass>> = { ServerChange, ServerGroupItem, ServerItem };
