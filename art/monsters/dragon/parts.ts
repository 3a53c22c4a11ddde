import type { Material } from '../../toon/material';
import type { Color, Matrix } from '../../toon/math';
import { type Mesh, ring } from '../../toon/mesh';
import type { Beat } from '../beat';
import type { MonsterLook } from '../parts';

export type Breed = 'common' | 'flame' | 'thunder' | 'gale' | 'moon' | 'frost' | 'light';

export interface DragonLook extends MonsterLook {
  breed?: Breed;
}

/** What a breed gets to draw its own parts: what its look and movement say. */
export interface DragonParts {
  mesh: Mesh;
  look: DragonLook;
  beat: Beat;
  main: Color;
  third: Color;
  /** How far the wings are raised, from -1 to 1. */
  flap: number;
}

export type PerSide = (parts: DragonParts, frame: Matrix, side: number) => void;

/** A pointed crystal or tongue that grows upwards from the origin of its frame. */
export const spike = (mesh: Mesh, look: Material, frame: Matrix, length: number, width: number, depth = 1) =>
  mesh.lathe(
    look,
    frame,
    [
      ring(0, length, depth),
      ring(width, length * 0.3, depth),
      ring(width * 0.5, 0, depth),
      ring(0, 0, depth),
    ],
    4,
  );
