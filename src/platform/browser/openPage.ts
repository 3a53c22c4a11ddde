import './olderBrowsers';
import { clock } from '../clock/Clock';
import { remeasure } from '../controls/remeasure';
import { drawing } from '../draw/drawing';
import { PictureSweep } from '../draw/PictureSweep';
import { PixiPainter } from '../draw/pixi/PixiPainter';
import { files } from '../files/Files';
import { sound } from '../sound/SoundPlayer';
import { stage } from '../stage/Stage';
import { storage } from '../store/storage';
import { browserFiles } from './BrowserFiles';
import { BrowserSound } from './BrowserSound';
import { addFonts, measureTexts } from './browserText';
import { followPointer } from './followPointer';
import { followScreen } from './followScreen';
import { followTyping } from './InputHost';
import { tellNoWebGL } from './noWebGL';
import { offerControl } from './offerControl';
import { runClock } from './runClock';

/** More pixels than these cost much and show nothing. */
const MOST_RATIO = 3;

/** Lengths that are whole may be computed a little too short. */
const ROUNDING = 1e-6;

/**
 * How long the canvas is, in the page's pixels and its own. Beside a bar it ends with the last whole pixel: the next one
 * lies only partly under a veil, and the field would shine through as a bright line.
 */
function extentOf(length: number, bar: number, ratio: number): { length: number; pixels: number } {
  if (bar < 1) return { length, pixels: Math.round(length * ratio) };
  const pixels = Math.floor(length * ratio + ROUNDING);
  return { length: pixels / ratio, pixels };
}

/** The canvas covers the stage and nothing else, so bars beside it stay the page's own. */
class StageCanvas {
  private readonly fitted = { x: 0, y: 0, scale: 0, ratio: 0, width: 0, height: 0, colour: '' };

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly painter: PixiPainter,
  ) {}

  /** Follows the stage, which fits itself to the window. */
  fit(): void {
    const { fitted } = this;
    const { view, pixelRatio, width, bgColor } = stage;
    const height = stage.height - stage.spareHeight;
    if (bgColor !== fitted.colour) this.painter.setBackground((fitted.colour = bgColor));
    if (
      view.x === fitted.x &&
      view.y === fitted.y &&
      view.scale === fitted.scale &&
      pixelRatio === fitted.ratio &&
      width === fitted.width &&
      height === fitted.height
    ) {
      return;
    }
    Object.assign(fitted, view, { ratio: pixelRatio, width, height });
    const { style } = this.canvas;
    style.left = `${view.x}px`;
    style.top = `${view.y}px`;
    const ratio = Math.min(pixelRatio, MOST_RATIO);
    const across = extentOf(width * view.scale, view.x, ratio);
    const down = extentOf(height * view.scale, view.y, ratio);
    style.width = `${across.length}px`;
    style.height = `${down.length}px`;
    this.painter.setView(across.pixels, down.pixels, view.scale * ratio);
  }
}

/** A browser may forbid the page to keep anything; then texts last as long as the page. */
function keepTexts(): void {
  try {
    storage.store = localStorage;
  } catch {
    console.warn('this browser keeps no data');
  }
}

/** Shows the stage in a page and gives it everything that only a browser has. `startClock` lets time pass. */
export async function openPage(container: HTMLElement, startClock = runClock): Promise<void> {
  const canvas = document.createElement('canvas');
  canvas.style.position = 'absolute';
  container.append(canvas);
  files.source = browserFiles;
  sound.device = new BrowserSound();
  keepTexts();
  measureTexts();

  // Sharp displays need no smoothing of edges.
  const painter = await PixiPainter.create(canvas, devicePixelRatio < 2).catch((fault: unknown) => {
    canvas.remove();
    tellNoWebGL(container);
    throw fault;
  });
  const place = new StageCanvas(canvas, painter);
  drawing.attach(painter, stage);
  clock.onDraw(() => {
    place.fit();
    drawing.endFrame();
  });
  const useFont = (): void => {
    remeasure(stage);
    painter.redrawTexts();
  };
  void addFonts(() => clock.post(useFont));
  new PictureSweep(stage).start();
  followScreen();
  followPointer(container);
  followTyping(container);
  offerControl();
  startClock();
}
