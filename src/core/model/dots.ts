import type { checkers } from '../../defs/models/checkers';

/** A red-dot key that screens can ask for. The other keys are only told, as parts of a group. */
export type AskedKey = keyof typeof checkers;
