/** A picture decoded for its first drawing. */
export interface FreshPicture extends ImageBitmap {
  /** Where it comes from, until an image is made of that. */
  file?: Blob;
}

/** What a browser can draw; a headless client has none. */
export type PageSource = FreshPicture | HTMLImageElement | HTMLCanvasElement;

/** A whole picture file, which may hold many textures. It is fetched when something of it is to be seen. */
export interface Page {
  readonly path: string;
  source: PageSource | undefined;
  /** Much finer than it is mostly shown, so that it needs smaller copies of itself to stay calm there. */
  isFine?: boolean;
  /** Frames of an animation. Somebody who came in softly would have no body for a moment. */
  isAnimated?: boolean;
  /** It was to be drawn before it was there, and the painter has not taken it in yet. */
  isAwaited?: boolean;
  /** When it was first to be drawn. */
  wantedAt?: number;
}

/** A picture that is ready to draw: a place in a page. All lengths are design pixels except `frame`. */
export interface Texture {
  readonly page: Page;
  /** Place in the page, in the page's pixels. */
  readonly frame: readonly [x: number, y: number, width: number, height: number];
  readonly width: number;
  readonly height: number;
}

/** One step of a frame animation: a texture and where it stands in the whole frame. */
export interface AtlasFrame {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  /** Size of the whole frame; `undefined` where the file does not tell. */
  readonly width: number | undefined;
  readonly height: number | undefined;
}

export interface Atlas {
  readonly path: string;
  readonly frames: readonly AtlasFrame[];
}
