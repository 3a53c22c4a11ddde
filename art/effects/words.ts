import { Path2D, createCanvas } from '@napi-rs/canvas';
import { lettering } from '../interface/letters';
import { type Brush, toFrame } from '../output/canvas';
import { clamp, hex, lerp, mix } from '../toon/math';
import { type Effect, easeOut, lightColor, sparks } from './light';

const css = (color: number[], alpha = 1) =>
  `rgba(${color.map((tone) => Math.round(tone * 255)).join(',')},${alpha})`;

const RIM = '#3a2038';

/** A shape with a line around it. */
function put(brush: Brush, shape: Path2D, fill: Brush['fillStyle'], width: number, line = RIM) {
  brush.lineJoin = 'round';
  brush.strokeStyle = line;
  brush.lineWidth = width;
  brush.stroke(shape);
  brush.fillStyle = fill;
  brush.fill(shape);
}

/** Bright above, coloured below, with a dark rim that keeps it readable on any ground. */
function write(brush: Brush, text: string, size: number, hue: string) {
  const { shape, width } = lettering(text, size, size * 0.04);
  const color = hex(hue);
  brush.translate(-width / 2, size * 0.36);
  const fill = brush.createLinearGradient(0, -size * 0.85, 0, size * 0.08);
  fill.addColorStop(0, css(mix(color, [1, 1, 1], 0.9)));
  fill.addColorStop(0.5, css(mix(color, [1, 1, 1], 0.45)));
  fill.addColorStop(1, css(color));
  put(brush, new Path2D(shape), fill, size * 0.2, css(mix(color, [0.14, 0.06, 0.18], 0.82)));
}

/** A verdict: it lands with a flash, stands for a moment and fades. */
export const verdict = (text: string, size: number, sinks = false): Effect => ({
  frames: 14,
  reach: [size * text.length * 0.75 + 40, size * 1.4],
  backlit: true,
  draw(light, frame, hue = '#ffc23a') {
    const time = frame / 13;
    const color = lightColor(hue);
    const white = lightColor('#ffffff');
    const peak = clamp(1 - Math.abs(frame - 3) / 4);
    light.glow(0, 0, size * 1.3, color, sinks ? 0.5 * peak : 1.3 * peak);
    if (sinks) return;
    light.ring(
      size * text.length * 0.72 * easeOut(clamp(time * 2)),
      4 * (1 - time),
      color,
      1.4 * (1 - time),
      0.5,
    );
    sparks(
      16,
      time,
      (n) => 0.12 + (n / 16) * 0.3,
      0.5,
      (n, age) => {
        const x = Math.cos(n * 2.4) * size * text.length * 0.62;
        light.star(
          x,
          Math.sin(n * 1.9) * size * 0.8 + age * 16,
          10 * Math.sin(age * Math.PI),
          white,
          1.2,
          0.13,
        );
      },
    );
  },
  solid(frame, { width, height }, density) {
    const canvas = createCanvas(width, height);
    const brush = canvas.getContext('2d');
    const landed = clamp(frame / 3);
    const swell = frame < 3 ? lerp(1.9, 0.94, easeOut(landed)) : 1 + 0.02 * Math.max(0, 5 - frame);
    const leaving = clamp((frame - 10) / 3.5);
    brush.globalAlpha = Math.min(1, 0.3 + landed) * (1 - leaving);
    const drift = sinks ? -leaving * 14 : leaving * 12;
    brush.translate(width / 2, height / 2 - drift * density);
    brush.scale(swell * density, swell * density);
    write(brush, text, size, sinks ? '#8f86c8' : '#ffb02e');
    return toFrame(canvas);
  },
});

const PLATE = { width: 150, height: 36 };
/** Where the letters of a title stand. */
const LETTERS = 56;

/** A title over a head: wings of metal, the name, and light that plays around it. Loops. */
export const title = (text: string, hue: string): Effect => ({
  frames: 12,
  reach: [96, 23],
  draw(light, frame) {
    const turn = frame / 12;
    const slant = lerp(-1.1, 2.4, turn) * 80;
    const white = lightColor('#fffbe8');
    // The glint runs along the rims and over the ends, and keeps off the letters.
    light.field(white, [-74, -16, 74, 16], (x, y) =>
      Math.abs(x) < LETTERS && Math.abs(y) < 11
        ? 0
        : 0.6 * clamp(1 - Math.abs(x - slant - y * 0.6) / 13) ** 2,
    );
    for (let n = 0; n < 5; n++) {
      const age = (n / 5 + turn) % 1;
      const [x, y] = [(n % 2 ? 1 : -1) * (LETTERS + 14 + 4 * n), Math.sin(n * 1.7) * 12];
      light.star(x, y, 7 * Math.sin(age * Math.PI), white, 1.2, 0.14);
    }
  },
  solid(_frame, { width, height }, density) {
    const canvas = createCanvas(width, height);
    const brush = canvas.getContext('2d');
    brush.translate(width / 2, height / 2);
    brush.scale(density, density);
    drawPlate(brush, hue);
    const size = Math.min(20, (2 * LETTERS) / text.length);
    brush.translate(0, 0.5);
    write(brush, text, size, '#ffe27a');
    return toFrame(canvas);
  },
});

function drawPlate(brush: Brush, hue: string) {
  const color = hex(hue);
  const gold = brush.createLinearGradient(0, -24, 0, 24);
  gold.addColorStop(0, '#fff0b8');
  gold.addColorStop(0.5, '#f2b63c');
  gold.addColorStop(1, '#9a5f22');
  const { width, height } = PLATE;
  for (const side of [-1, 1])
    for (let i = 0; i < 3; i++) {
      const [x, y] = [side * (width / 2 - 14), -6 + i * 7];
      const tip = side * (width / 2 + 20 - i * 5);
      const feather = new Path2D();
      feather.moveTo(x, y - 5);
      feather.quadraticCurveTo(side * (width / 2 + 12), y - 12 + i * 3, tip, y - 13 + i * 4);
      feather.quadraticCurveTo(side * (width / 2 + 10), y + 5, x, y + 6);
      feather.closePath();
      put(brush, feather, gold, 3);
    }
  const plate = new Path2D();
  plate.roundRect(-width / 2, -height / 2 + 3, width, height - 6, 15);
  const cloth = brush.createLinearGradient(0, -height / 2, 0, height / 2);
  cloth.addColorStop(0, css(mix(color, [1, 1, 1], 0.22)));
  cloth.addColorStop(0.55, css(color));
  cloth.addColorStop(1, css(mix(color, [0.14, 0.08, 0.2], 0.72)));
  put(brush, plate, gold, 7);
  brush.strokeStyle = gold;
  brush.lineWidth = 4;
  brush.stroke(plate);
  put(brush, plate, cloth, 0.5);
}
