/**
 * A kind of drawn client file: item icons, hero animations, map tiles.
 * Paths are those the client asks for, such as "ui_item/item_000101.png" or "role/r1011_s/4.atlas".
 */
export interface Kind {
  name: string;
  owns(path: string): boolean;
  /** Every file of this kind that the game's data and layouts can ask for; `npm run build` writes them all. */
  paths(): string[];
  /** Width and height in design pixels, known without drawing. Files that are no single picture have none. */
  size?(path: string): readonly [width: number, height: number];
  /** The picture that an atlas cuts its frames from. */
  pictureOf?(atlas: string): string;
  /** The whole file. Pictures hold `DENSITY` pixels per design pixel. */
  make(path: string): Promise<Buffer>;
}

/** Interface pictures are drawn at twice their size, so that they stay sharp on phones. */
export const DENSITY = 2;

/** An atlas and its picture come from one drawing. So many drawings stay with the worker who made them. */
export const KEPT_DRAWINGS = 8;

/**
 * A frame animation, the content of an ".atlas" file. The picture stands beside it.
 * All lengths are design pixels, except `frame`, the place in the picture.
 */
export interface FrameAtlas {
  picture: string;
  /** Picture pixels per design pixel. */
  density: number;
  frames: {
    frame: readonly [x: number, y: number, width: number, height: number];
    /** Where the cut-out piece stands in the untrimmed frame. */
    offset: readonly [x: number, y: number];
    /** Size of the untrimmed frame. */
    source: readonly [width: number, height: number];
  }[];
}
