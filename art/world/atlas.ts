import sharp from 'sharp';
import type { FrameAtlas } from '../kind';
import { type Frame, crop, emptyFrame, paste, visibleBox } from '../toon/frame';

/** Frames of one size whose middle is the point that the game places, turns and mirrors. */
export interface Animation {
  density: number;
  frames: Frame[];
  /** Wide, soft light, on which lost steps of its cover would show as rings. */
  soft?: boolean;
}

export interface Packed {
  atlas: FrameAtlas;
  picture: Frame;
  soft?: boolean;
}

/** Keeps the edges of neighbours apart when the picture is scaled. */
const GAP = 2;

/** Cuts every frame down to what is visible and lays the pieces in rows, tall ones first. */
export function pack({ density, frames, soft }: Animation, picture: string): Packed {
  const pieces = frames.map((frame) => ({ frame, box: visibleBox(frame) }));
  const area = pieces.reduce((sum, { box }) => sum + (box.width + GAP) * (box.height + GAP), 0);
  const widest = Math.max(...pieces.map(({ box }) => box.width));
  const limit = Math.max(widest + GAP, Math.ceil(Math.sqrt(area * 1.15)));
  const places = new Map<(typeof pieces)[number], [x: number, y: number]>();
  let x = 0;
  let y = 0;
  let row = 0;
  let width = 0;
  for (const piece of [...pieces].sort((a, b) => b.box.height - a.box.height)) {
    if (x + piece.box.width > limit) {
      x = 0;
      y += row + GAP;
      row = 0;
    }
    places.set(piece, [x, y]);
    x += piece.box.width + GAP;
    row = Math.max(row, piece.box.height);
    width = Math.max(width, x - GAP);
  }
  const sheet = emptyFrame(width, y + row);
  for (const piece of pieces) paste(crop(piece.frame, piece.box), sheet, ...places.get(piece)!);
  const inDesign = (pixels: number) => +(pixels / density).toFixed(2);
  return {
    picture: sheet,
    soft,
    atlas: {
      picture,
      density,
      frames: pieces.map((piece) => ({
        frame: [...places.get(piece)!, piece.box.width, piece.box.height],
        offset: [inDesign(piece.box.left), inDesign(piece.box.top)],
        source: [inDesign(piece.frame.width), inDesign(piece.frame.height)],
      })),
    },
  };
}

/** Broad colours inside dark lines: even enlarged, more quality shows no difference. */
export const webp = ({ width, height, pixels }: Frame, soft = false) =>
  sharp(pixels, { raw: { width, height, channels: 4 } })
    .webp({ quality: 50, alphaQuality: soft ? 100 : 72, effort: 4, smartSubsample: true })
    .toBuffer();
