/*
 * Computes where a disc, eight lamps and eight prizes go around one centre, and returns them as
 * separate groups, so the caller sets their drawing order.
 */
import { img, item } from './controls';
import { pile } from './groups';
import type { Piece } from './Piece';

const PLACES = Array.from({ length: 8 }, (_, place) => place);
const LAMP = 190;
const PRIZE = 84;

interface Wheel {
  disc: Piece;
  lamps: Piece[];
  prizes: Piece[];
}

/** Eight prizes in a ring, each before the lamp that lights up while the wheel turns. */
export function wheel(x: number, y: number, radius = 165): Wheel {
  const rim = Math.round(radius * 1.48);
  // Takes off half the size, so a lamp and a prize of the same place share a centre: with x 320
  // and radius 165, place 2 puts them at 390 and 443.
  const around = (place: number, size: number): { x: number; y: number } => {
    // Place 0 is at the top, and the others follow clockwise in steps of 45 degrees.
    const angle = ((place - 2) * Math.PI) / 4;
    return {
      x: Math.round(x + Math.cos(angle) * radius - size / 2),
      y: Math.round(y + Math.sin(angle) * radius - size / 2),
    };
  };
  return {
    disc: pile(
      { x: 0, y: 0 },
      img('', 'ui_comm2/wheel.png', { x: x - rim, y: y - rim, w: 2 * rim, h: 2 * rim }),
    ),
    lamps: PLACES.map((place) =>
      img(`m_img_Light${place}`, 'ui_comm2/wheel_lamp.png', {
        ...around(place, LAMP),
        w: LAMP,
        h: LAMP,
        hidden: true,
        ...(place === 1 && { sample: true }),
      }),
    ),
    prizes: PLACES.map((place) =>
      item(`m_item_Item${place}`, { ...around(place, PRIZE), scale: PRIZE / 100 }),
    ),
  };
}
