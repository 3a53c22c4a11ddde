import type { Piece } from '../score';
import { emberGate } from './emberGate';
import { lanterns } from './lanterns';
import { moonrise } from './moonrise';
import { wayfaring } from './wayfaring';

/** By the names that the client asks for. */
export const PIECES = {
  start: moonrise,
  city: lanterns,
  fight: wayfaring,
  battle1: emberGate,
} satisfies Record<string, Piece>;
