import { type Family, single } from '../family';
import { crescent, star } from '../ornaments';
import { tone } from '../palette';
import { circle, path, radial, rect, shaded, stop, stroke } from '../svg';

const FIELDS = 8;

/** A point on a ring; 0 is at the top. */
const at = (middle: number, radius: number, turn: number): [x: number, y: number] => {
  const angle = (turn - 0.25) * 2 * Math.PI;
  return [middle + Math.cos(angle) * radius, middle + Math.sin(angle) * radius];
};

/** A slice whose middle stands before a prize. */
function field(middle: number, radius: number, place: number): string {
  const from = at(middle, radius, (place - 0.5) / FIELDS).join(' ');
  const to = at(middle, radius, (place + 0.5) / FIELDS).join(' ');
  const slice = `M${middle} ${middle} L${from} A${radius} ${radius} 0 0 1 ${to}Z`;
  return path(slice, place % 2 ? tone.n700 : tone.n500) + stroke(slice, tone.b600, 2, 'opacity=".7"');
}

const PLACES = Array.from({ length: FIELDS }, (_, place) => place);

/** A wheel of fortune with eight fields in a brass rim. */
function disc(size: number): string {
  const middle = size / 2;
  const ring = (radius: number, fill: string) => circle(middle, middle, radius, fill);
  const studs = PLACES.map((place) => {
    const [x, y] = at(middle, middle - 18, (place + 0.5) / FIELDS);
    return circle(x, y, 7, tone.e700) + circle(x, y, 5, tone.b200);
  });
  const signs = PLACES.map((place) => {
    const [x, y] = at(middle, middle * 0.42, place / FIELDS);
    return place % 2 ? crescent(x, y, 11, tone.n400) : star(x, y, 14, tone.n300);
  });
  return (
    ring(middle - 2, '#1a0f30') +
    ring(middle - 6, shaded([tone.b200, tone.b400, tone.b600])) +
    ring(middle - 30, '#3a1f12') +
    PLACES.map((place) => field(middle, middle - 34, place)).join('') +
    ring(middle - 34, radial(['rgba(255,233,174,.28)', 'rgba(16,11,34,0)', 'rgba(16,11,34,.34)'])) +
    signs.join('') +
    studs.join('')
  );
}

/** The light behind a prize: a white-hot frame in a halo, with sparks at its corners. */
function lamp(size: number): string {
  const middle = size / 2;
  const frame = (half: number, fill: string) =>
    rect(middle - half, middle - half, 2 * half, 2 * half, half * 0.36, fill);
  const sparks = [1, 3, 5, 7].map((eighth) => star(...at(middle, 72, eighth / 8), 15, '#fff'));
  return (
    circle(
      middle,
      middle,
      middle,
      radial([stop(0.45, '#fff3cf'), stop(0.66, tone.b300, 0.7), stop(1, tone.e400, 0)]),
    ) +
    frame(53, tone.b300) +
    frame(49, '#fff') +
    sparks.join('')
  );
}

export const WHEEL: readonly Family[] = [
  single('ui_comm2/wheel.png', [540, 540], disc),
  single('ui_comm2/wheel_lamp.png', [190, 190], lamp),
];
