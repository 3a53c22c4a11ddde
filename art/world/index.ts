import type { Kind } from '../kind';
import { LIGHTS } from './effectSeries';
import { FIGURES } from './figureSeries';
import { maps } from './maps';
import { toKind } from './series';

/** Everything that moves or lies in the world: figures, effects, titles and maps. */
export const WORLD_KINDS: Kind[] = [...[...FIGURES, ...LIGHTS].map(toKind), maps];
