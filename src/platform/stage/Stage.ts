import { clock } from '../clock/Clock';
import { StageNode } from '../node/StageNode';

/** The screen as the game was drawn for. */
export const DESIGN_WIDTH = 640;
export const DESIGN_HEIGHT = 1136;

/** Layers on the stage, by `zOrder`. */
export const Layer = {
  background: -100,
  scenes: 0,
  /** News that need no answer. */
  news: 900,
  dialogs: 999,
  guide: 2000,
  gains: 2001,
  /** Takes every tap while it is up. */
  mask: 3000,
} as const;

/**
 * - "noscale": not fitted yet, the state before the settings arrive
 * - "fixedauto": the screen is filled, and whatever it has beside the design's shape belongs to the stage
 * - "showall": the design as it is, with bars beside it
 */
export type ScaleMode = 'noscale' | 'fixedauto' | 'showall';

type Align = 'left' | 'top' | 'center' | 'right' | 'bottom';

/** Where the stage lies in the window, in the window's pixels. */
export interface StageView {
  x: number;
  y: number;
  scale: number;
}

/**
 * The root of everything shown. It fits itself to the screen; "resize" comes at the end of the frame in
 * which a setting or the screen changed, even when the size is the same as before.
 */
export class Stage extends StageNode {
  readonly designWidth = DESIGN_WIDTH;
  readonly designHeight = DESIGN_HEIGHT;
  /** All lengths are design pixels, whatever the display. */
  readonly retina = false;
  readonly view: StageView = { x: 0, y: 0, scale: 1 };
  /** What the player looks at; nothing in tests and scripts. */
  display: 'none' | 'phone' | 'desktop' = 'none';
  bgColor = '#000000';
  /** Accepted and kept; `clock.mostFrames` limits the frames. */
  frameRate = '';
  screenMode = '';
  /** At the bottom, where no screen reaches. It is not drawn. */
  spareHeight = 0;
  /** False keeps the stage as it is when the window changes. */
  adapts = true;

  private _clientWidth = DESIGN_WIDTH;
  private _clientHeight = DESIGN_HEIGHT;
  private _pixelRatio = 1;
  private _scaleMode: ScaleMode = 'noscale';
  private _alignH: Align = 'center';
  private _alignV: Align = 'center';
  private telling = false;

  constructor() {
    super();
    this.name = 'stage';
    this.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    this.beStage();
  }

  /** Size of the window, and its device pixels per pixel. */
  setScreen(width: number, height: number, pixelRatio = 1): void {
    this._clientWidth = width;
    this._clientHeight = height;
    this._pixelRatio = pixelRatio;
    if (this.adapts) this.fit();
  }

  get pixelRatio(): number {
    return this._pixelRatio;
  }

  /** In device pixels, like `screenHeight`. */
  get screenWidth(): number {
    return this._clientWidth * this._pixelRatio;
  }

  get screenHeight(): number {
    return this._clientHeight * this._pixelRatio;
  }

  get scaleMode(): ScaleMode {
    return this._scaleMode;
  }
  set scaleMode(mode: ScaleMode) {
    this._scaleMode = mode;
    this.fit();
  }

  get alignH(): Align {
    return this._alignH;
  }
  set alignH(align: Align) {
    this._alignH = align;
    this.fit();
  }

  get alignV(): Align {
    return this._alignV;
  }
  set alignV(align: Align) {
    this._alignV = align;
    this.fit();
  }

  override emit(type: string, ...args: unknown[]): void {
    if (type !== 'resize' || this.telling) super.emit(type, ...args);
  }

  private fit(): void {
    const { _clientWidth: wide, _clientHeight: tall, view } = this;
    if (!(wide > 0 && tall > 0)) return;
    const fills = this._scaleMode === 'fixedauto';
    const scale = Math.min(wide / DESIGN_WIDTH, tall / DESIGN_HEIGHT);
    const width = fills ? wide / scale : DESIGN_WIDTH;
    const height = fills ? tall / scale : DESIGN_HEIGHT;
    view.scale = scale;
    view.x = (wide - width * scale) * share(this._alignH);
    view.y = (tall - height * scale) * share(this._alignV);
    this.setSize(width, height);
    clock.timers.callLater(this, this.tellSize);
  }

  private tellSize(): void {
    this.telling = true;
    try {
      this.emit('resize');
    } finally {
      this.telling = false;
    }
  }
}

/** The share of the free room that lies before the stage. */
function share(align: Align): number {
  if (align === 'center') return 0.5;
  return align === 'right' || align === 'bottom' ? 1 : 0;
}

export const stage = new Stage();
