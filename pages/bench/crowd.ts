import type { Atlas, Page } from '../../src/platform/files/Texture';

/** What both ways of drawing have in common: the same pictures, the same way to walk. */
export const COUNT = 500;
export const FRAMES = 8;
export const FRAME_TIME = 100;

/** A small view, so that a slow graphics card does not hold up the script that is measured. */
export const VIEW = { width: 160, height: 284, scale: 0.25 };

const SIZE = 64;
const NAME_WIDTH = 128;
const NAME_HEIGHT = 24;
const SHEET = 1024;

export interface Crowd {
  page: Page;
  atlas: Atlas;
  names: readonly string[];
  /** Where the names stand on the sheet, for drawing them without the platform. */
  nameFrames: readonly (readonly [x: number, y: number, width: number, height: number])[];
  nameSheet: HTMLCanvasElement;
}

function canvas(width: number, height: number): CanvasRenderingContext2D {
  const element = document.createElement('canvas');
  element.width = width;
  element.height = height;
  return element.getContext('2d')!;
}

export function drawCrowd(): Crowd {
  const figures = canvas(SIZE * FRAMES, SIZE);
  for (let i = 0; i < FRAMES; i++) {
    figures.fillStyle = `hsl(${i * 40} 70% 60%)`;
    figures.beginPath();
    figures.arc(i * SIZE + SIZE / 2, SIZE / 2, 20 + i, 0, 7);
    figures.fill();
  }
  const page: Page = { path: 'crowd.png', source: figures.canvas };
  const frames = Array.from({ length: FRAMES }, (_, i) => ({
    texture: { page, frame: [i * SIZE, 0, SIZE, SIZE] as const, width: SIZE, height: SIZE },
    x: 0,
    y: 0,
    width: SIZE,
    height: SIZE,
  }));

  const sheet = canvas(SHEET, SHEET * 2);
  sheet.font = 'bold 18px sans-serif';
  sheet.fillStyle = 'white';
  const names = Array.from({ length: COUNT }, (_, i) => `英雄${i}`);
  const columns = SHEET / NAME_WIDTH;
  const nameFrames = names.map((name, i) => {
    const x = (i % columns) * NAME_WIDTH;
    const y = Math.floor(i / columns) * NAME_HEIGHT;
    sheet.fillText(name, x, y + 18);
    return [x, y, NAME_WIDTH, NAME_HEIGHT] as const;
  });
  return { page, atlas: { path: 'crowd.atlas', frames }, names, nameFrames, nameSheet: sheet.canvas };
}

export const walkX = (index: number, now: number): number => 280 + Math.sin(now / 900 + index) * 260;
export const walkY = (index: number, now: number): number => 540 + Math.cos(now / 1300 + index * 1.7) * 500;
export const life = (index: number, now: number): number => ((now / 40 + index * 7) % 60) + 4;
