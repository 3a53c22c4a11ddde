import { Container, extensions, Ticker, unsafeEvalSupported, WebGLRenderer } from 'pixi.js';
import { clock } from '../../clock/Clock';
import { insist } from '../../files/insist';
import type { StageNode } from '../../node/StageNode';
import { type Drawn, type Painter } from '../drawing';
import { PieceWriter } from './drawPieces';
import { CoverPipe } from './masks';
import { NodeView, viewOf } from './NodeView';
import { Pages } from './Pages';
import { PieceBatcher } from './PieceBatcher';
import { PiecePipe, textsFirst } from './PiecePipe';
import { TextSheets } from './TextSheets';

/**
 * Memory of the graphics card that nothing was drawn from for a while is freed this often. Even a still picture is drawn
 * anew then, since the drawing library gathers what changes out of sight until it draws.
 */
const CLEANING = 30_000;

/** The platform's clock starts only when there is something to draw with. */
const beforeClock = (ms: number): Promise<unknown> => new Promise((done) => setTimeout(done, ms));

/** Draws the stage on a canvas. The picture stays while nothing in sight changes. */
export class PixiPainter implements Painter {
  /** Set by whatever asks for a new drawing. */
  changed = true;
  /** Counts the times at which all pieces had to be read again. */
  edition = 1;
  /** Views with pictures that come in softly. */
  readonly fading = new Set<NodeView>();
  readonly writer: PieceWriter;

  private readonly renderer = new WebGLRenderer();
  private readonly root = new Container();
  private readonly pages = new Pages(() => this.refresh());
  private readonly texts = new TextSheets();
  private cleaned = clock.now;

  private constructor() {
    this.writer = new PieceWriter(this.pages, this.texts);
    CoverPipe.pages = this.pages;
    PiecePipe.texts = this.texts;
    this.root.addEffect(textsFirst);
  }

  static async create(canvas: HTMLCanvasElement, antialias: boolean): Promise<PixiPainter> {
    extensions.add(PieceBatcher, PiecePipe, CoverPipe);
    // The clock of the platform drives everything.
    Ticker.system.autoStart = false;
    // A site's security policy may forbid the library to write functions.
    if (!unsafeEvalSupported()) await insist(() => import('pixi.js/unsafe-eval'), beforeClock);
    const painter = new PixiPainter();
    await painter.renderer.init({
      canvas,
      antialias,
      gcActive: false,
      skipExtensionImports: true,
      powerPreference: 'high-performance',
    });
    // Phones take the card's memory away while the page is hidden.
    canvas.addEventListener('webglcontextrestored', () => painter.redrawTexts());
    // Phones may also lose the picture of a page that nobody looked at.
    document.addEventListener('visibilitychange', () => (painter.changed = true));
    return painter;
  }

  /** Size of the canvas in device pixels, and how many of them are in a design pixel. */
  setView(width: number, height: number, scale: number): void {
    this.renderer.resize(width, height);
    this.root.scale.set(scale);
    this.texts.setScale(scale);
    this.refresh();
  }

  setBackground(colour: string): void {
    this.renderer.background.color = colour;
    this.changed = true;
  }

  /** Has all texts drawn anew, for example because a font has arrived. */
  redrawTexts(): void {
    this.texts.clear();
    this.refresh();
  }

  create(node: StageNode): Drawn {
    return new NodeView(this, node);
  }

  show(root: StageNode): void {
    this.root.removeChildren();
    this.root.addChild(viewOf(root));
  }

  render(): void {
    for (const view of this.fading) view.touch();
    if (this.fading.size > 0) this.changed = true;
    this.fading.clear();
    if (this.texts.full) this.redrawTexts();
    // Whoever waits for a picture reads its pieces again by itself.
    if (this.pages.receive()) this.rebuild();
    const isDue = clock.now - this.cleaned >= CLEANING;
    if (!this.changed && !isDue) return;
    this.changed = false;
    this.renderer.render(this.root);
    if (isDue) this.clean();
  }

  /** Has every visible node read its pieces again. */
  private refresh(): void {
    this.edition++;
    this.rebuild();
  }

  private rebuild(): void {
    this.changed = true;
    const group = this.root.renderGroup;
    if (group) group.structureDidChange = true;
  }

  private clean(): void {
    this.cleaned = clock.now;
    this.renderer.gc.run();
    void this.pages.lighten(this.renderer.uid);
  }
}
