import { RADIANS } from '../../node/geometry';
import type { PicturePiece, ShapePiece } from '../pieces';

const LIGHT = { colour: 0xcdc7f2, alpha: 0.14 };
/** The moon's radius: a share of the room, and the most in pixels. */
const SHARE = 0.22;
const LARGEST = 56;
/** The circle that is cut out of a moon whose radius is 1. */
const SHADOW = { x: 0.42, radius: 0.8 };

/** From horn to horn along the moon, and back along the shadow. */
const POINTS = [...arc(0, 1, 50.3, 309.7), ...arc(SHADOW.x, SHADOW.radius, 285.9, 74.1)];

function arc(x: number, radius: number, start: number, end: number): [x: number, y: number][] {
  const steps = 16;
  return Array.from({ length: steps }, (_, i) => {
    const angle = (start + ((end - start) * i) / steps) * RADIANS;
    return [x + Math.cos(angle) * radius, Math.sin(angle) * radius];
  });
}

/** Stands faintly in the middle of a place whose picture is late. */
export function crescent({ x, y, width, height }: PicturePiece, light: number): ShapePiece {
  const radius = Math.min(Math.min(width, height) * SHARE, LARGEST);
  const points = POINTS.flatMap(([right, down]) => [width / 2 + right * radius, height / 2 + down * radius]);
  const fill = { ...LIGHT, alpha: LIGHT.alpha * light };
  return { kind: 'shape', x, y, outline: { form: 'polygon', points }, fill };
}
