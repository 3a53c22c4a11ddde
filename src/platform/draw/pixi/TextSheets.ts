import { CanvasSource, Texture } from 'pixi.js';
import type { TextStyle } from '../../text/TextStyle';
import { BASELINE, cssFont } from '../cssFont';
import { Shelves } from './Shelves';

const WIDTH = 2048;
const HEIGHT = 512;

/** Sheets beyond those in use now that may fill up before all are cleared. */
const SPARE = 2;

/** One line of text as a picture. Lengths are design pixels from the line's upper left corner. */
export interface TextPicture {
  readonly texture: Texture;
  readonly left: number;
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Around the outline of glossy letters, on each side. */
const EDGE = { width: 5, colour: '#1c0f2b' };

/** Laid over letters of any colour: bright at their upper edge, deeper at their foot. */
function gloss(context: CanvasRenderingContext2D, top: number, bottom: number): CanvasGradient {
  const light = context.createLinearGradient(0, top, 0, bottom);
  light.addColorStop(0.1, 'rgba(255, 255, 255, 0.85)');
  light.addColorStop(0.5, 'rgba(255, 255, 255, 0)');
  light.addColorStop(0.9, 'rgba(36, 20, 51, 0.4)');
  return light;
}

class Sheet {
  readonly context = document.createElement('canvas').getContext('2d')!;
  readonly texture: Texture;
  readonly shelves = new Shelves(WIDTH, HEIGHT);
  /** Set when something new stands on it. */
  changed = false;

  constructor() {
    const { canvas } = this.context;
    canvas.width = WIDTH;
    canvas.height = HEIGHT;
    this.context.lineJoin = 'round';
    this.texture = new Texture({ source: new CanvasSource({ resource: canvas }) });
  }

  /** Sends all new texts of a frame to the graphics card together. */
  upload(): void {
    if (this.changed) this.texture.source.update();
    this.changed = false;
  }
}

/**
 * Lines of text, drawn once in the display's own pixels and kept side by side on a few sheets, so that all
 * texts of a screen go to the graphics card together. Full sheets are cleared and what shows is drawn anew.
 */
export class TextSheets {
  /** Display pixels in a design pixel. */
  private scale = 1;
  private sheets: Sheet[] = [];
  private most = Infinity;
  private readonly pictures = new Map<string, TextPicture | undefined>();
  private readonly meter = document.createElement('canvas').getContext('2d')!;

  setScale(scale: number): void {
    this.scale = scale;
    this.clear();
  }

  clear(): void {
    for (const sheet of this.sheets) sheet.texture.destroy(true);
    this.sheets = [];
    this.pictures.clear();
    this.most = Infinity;
  }

  /** True when the sheets should be cleared before the next drawing. */
  get full(): boolean {
    return this.sheets.length > this.most;
  }

  /** To be called before each drawing, when all texts in view have their picture. */
  upload(): void {
    for (const sheet of this.sheets) sheet.upload();
    if (this.most === Infinity) this.most = this.sheets.length + SPARE;
  }

  /** The picture of a line; nothing for a line without ink. */
  get(text: string, style: TextStyle): TextPicture | undefined {
    const { colour, stroke, strokeColour, glossy } = style;
    const key = `${cssFont(style)} ${colour} ${stroke} ${strokeColour} ${glossy} ${text}`;
    let picture = this.pictures.get(key);
    if (!picture && !this.pictures.has(key)) this.pictures.set(key, (picture = this.draw(text, style)));
    return picture;
  }

  private draw(text: string, style: TextStyle): TextPicture | undefined {
    let { scale } = this;
    let box = this.inkOf(text, style, scale);
    if (box.width > WIDTH || box.height > HEIGHT) {
      scale *= Math.min(WIDTH / box.width, HEIGHT / box.height) * 0.98;
      box = this.inkOf(text, style, scale);
    }
    const { left, ascent, width, height } = box;
    if (width <= 0) return undefined;

    const { sheet, x, y } = this.place(width, height);
    const { context } = sheet;
    context.font = this.meter.font;
    if (style.glossy) {
      context.lineWidth = (style.stroke + EDGE.width * 2) * scale;
      context.strokeStyle = EDGE.colour;
      context.strokeText(text, x + left, y + ascent);
    }
    if (style.stroke > 0) {
      context.lineWidth = style.stroke * scale;
      context.strokeStyle = style.strokeColour;
      context.strokeText(text, x + left, y + ascent);
    }
    context.fillStyle = style.colour;
    context.fillText(text, x + left, y + ascent);
    if (style.glossy) {
      context.fillStyle = gloss(context, y, y + height);
      context.fillText(text, x + left, y + ascent);
    }
    sheet.changed = true;
    return {
      texture: sheet.texture,
      left: x / WIDTH,
      top: y / HEIGHT,
      right: (x + width) / WIDTH,
      bottom: (y + height) / HEIGHT,
      x: -left / scale,
      y: (Math.round(style.size * BASELINE * scale) - ascent) / scale,
      width: width / scale,
      height: height / scale,
    };
  }

  /** The room that a line's ink takes, in whole pixels, with its distance to the writing's start. */
  private inkOf(
    text: string,
    style: TextStyle,
    scale: number,
  ): { left: number; ascent: number; width: number; height: number } {
    const { meter } = this;
    meter.font = cssFont(style, style.size * scale);
    const size = meter.measureText(text);
    const stroke = (style.stroke / 2 + (style.glossy ? EDGE.width : 0)) * scale;
    // One pixel of air keeps neighbours on the sheet from shining through.
    const left = Math.ceil(size.actualBoundingBoxLeft + stroke) + 1;
    const ascent = Math.ceil(size.actualBoundingBoxAscent + stroke) + 1;
    const width = left + Math.ceil(size.actualBoundingBoxRight + stroke) + 1;
    const height = ascent + Math.ceil(size.actualBoundingBoxDescent + stroke) + 1;
    const empty = size.actualBoundingBoxRight + size.actualBoundingBoxLeft <= 0;
    return { left, ascent, width: empty ? 0 : width, height };
  }

  private place(width: number, height: number): { sheet: Sheet; x: number; y: number } {
    for (const sheet of this.sheets) {
      const spot = sheet.shelves.take(width, height);
      if (spot) return { sheet, ...spot };
    }
    const sheet = new Sheet();
    this.sheets.push(sheet);
    return { sheet, ...sheet.shelves.take(width, height)! };
  }
}
