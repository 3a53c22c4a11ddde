import { entering } from './entering';
import type { Feature } from './Feature';
import { notices } from './notices';
import { profile } from './profile';
import { unwritten } from './unwritten';

/** Everything that players can do. */
export const features: readonly Feature[] = [entering, notices, profile, unwritten];
