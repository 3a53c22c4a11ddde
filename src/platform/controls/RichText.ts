/*
 * Turns markup into runs, lays these out as a flow of placed spots, and makes the pieces to draw
 * from the spots. Flow and pieces are caches: changes to markup, style, surface or size only drop
 * them, and the next read of a size, a piece or a link builds them again. Pictures in the text
 * load through skins kept per run, and a skin that changes later causes a new layout. Taps are
 * matched against the same spots that are drawn.
 */
import { Change } from '../draw/drawing';
import type { Piece } from '../draw/pieces';
import type { PointerNotice } from '../input/PointerNotice';
import { Matrix } from '../node/geometry';
import { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { readColour } from '../text/colour';
import { type Flow, type FlowSpot, flowRuns } from '../text/flowRuns';
import { styleOn, type Surface } from '../text/ink';
import { type PictureRun, readMarkup, type Run } from '../text/markup';
import type { Align, Valign } from './Label';
import { Skin } from './Skin';
import { theme } from './theme';

/** The base look of a rich text. Records of text styles are copied into it whole. */
export interface RichStyle {
  fontSize: number;
  bold: boolean;
  color: string;
  align: Align;
  valign: Valign;
  /** Room between two lines. */
  leading: number;
  stroke: number;
  strokeColor: string;
  /** Width at which lines break; the width of the text area where it is not set. */
  width: number | undefined;
  wordWrap: boolean;
}

/** Room around a link that still takes taps. */
const LINK_BORDER = 10;

/**
 * A text with markup: colours, sizes, links and small pictures in its lines. A tap on a link is the event
 * "link" with its `href`, before the ordinary click.
 */
export class RichText extends StageNode {
  /** Writing a field takes effect at once. */
  readonly style: RichStyle;

  // The fields of the style, for layouts.
  declare fontSize: number;
  declare bold: boolean;
  declare color: string;
  declare align: Align;
  declare valign: Valign;
  declare leading: number;
  declare stroke: number;
  declare strokeColor: string;
  declare wordWrap: boolean;

  private _surface: Surface | '' = '';
  private markup = '';
  private runs: readonly Run[] = [];
  private flow: Flow | undefined;
  /**
   * Keyed by the run object, so two runs with the same path have a skin each.
   */
  private readonly pictures = new Map<PictureRun, Skin>();
  private shown: Piece[] | undefined;

  constructor() {
    super();
    const { size, bold, colour, align, leading, stroke, strokeColour } = theme.text;
    const style: RichStyle = {
      fontSize: size,
      bold,
      color: colour,
      align,
      valign: 'top',
      leading,
      stroke,
      strokeColor: strokeColour,
      width: undefined,
      wordWrap: true,
    };
    // The trap does not compare values: writing the same value again also drops the layout, and
    // `Object.assign` with four fields does so four times. It must return true, or the assignment
    // throws in strict code.
    this.style = new Proxy(style, {
      set: (target, key, value) => {
        Reflect.set(target, key, value);
        this.reflow();
        return true;
      },
    });
    this.hitArea = { contains: (x, y) => this.takes(x, y) };
  }

  get innerHTML(): string {
    return this.markup;
  }
  set innerHTML(markup: string) {
    // Untyped callers may pass null or undefined; both count as empty text.
    markup ??= '';
    if (markup === this.markup) return;
    this.markup = markup;
    // The skins belong to runs of the old markup, which are about to be replaced.
    this.pictures.clear();
    this.runs = readMarkup(markup, (fault) => this.complain(fault));
    this.reflow();
  }

  /** What the text lies on: colours that are hard to read there are drawn darker or lighter. */
  get surface(): Surface | '' {
    return this._surface;
  }
  set surface(surface: Surface | '') {
    this._surface = surface;
    this.reflow();
  }

  /** Width of the longest line. */
  get contentWidth(): number {
    return this.flowed.width;
  }

  get contentHeight(): number {
    return this.flowed.height;
  }

  remeasure(): void {
    this.reflow();
  }

  override get pieces(): readonly Piece[] {
    return (this.shown ??= this.flowed.spots.map((spot) => this.piece(spot)));
  }

  override handlePointer(notice: PointerNotice): void {
    // The link event is sent only for a click on this node itself.
    if (notice.kind !== 'click' || notice.target !== this) return;
    // A copy, since the two conversions below change the point in place: first out of the stage's
    // own matrix, then into this node's coordinates, in which the spots lie.
    const point = { x: notice.x, y: notice.y };
    stage.readMatrix(new Matrix()).undo(point);
    this.fromStage(point);
    const href = this.linkAt(point.x, point.y);
    if (href !== undefined) this.emit('link', href);
  }

  protected override get clickable(): boolean {
    return this.runs.some((run) => run.href !== undefined);
  }

  protected override measure(): void {
    this.measuredWidth = this.contentWidth;
    this.measuredHeight = this.contentHeight;
  }

  /**
   * The width may decide where lines break, and with them the height. The old flow therefore goes
   * first, and the size is measured anew before the base class carries on.
   */
  protected override resized(): void {
    this.flow = this.shown = undefined;
    this.measure();
    super.resized();
  }

  /**
   * Clears both caches together, since the pieces are made from the flow and would otherwise show
   * old places.
   */
  private reflow(): void {
    this.flow = this.shown = undefined;
    this.redraw(Change.pieces);
    this.contentChanged();
  }

  private get flowed(): Flow {
    return (this.flow ??= this.flowText());
  }

  private flowText(): Flow {
    const { fontSize, bold, color, align, valign, leading, stroke, strokeColor, width, wordWrap } =
      this.style;
    // The style's width wins over the node's. With neither set, lines have no limit, because the
    // node's width is then itself measured from this layout. An area of 0 does not break lines
    // either.
    const area = width ?? (this.widthIsSet ? this.width : undefined);
    return flowRuns(this.runs, {
      style: {
        ...theme.text,
        size: fontSize,
        bold,
        colour: readColour(color) ?? theme.text.colour,
        align,
        leading,
        stroke,
        strokeColour: readColour(strokeColor) ?? theme.text.strokeColour,
      },
      room: wordWrap && area !== undefined && area > 0 ? area : Infinity,
      alignRoom: area,
      middle: valign === 'middle',
      sizeOf: (run) => this.pictureSize(run),
    });
  }

  private pictureSize(run: PictureRun): { width: number; height: number } {
    let skin = this.pictures.get(run);
    if (!skin) {
      // The flow is still unset while `flowText` runs, so a skin that reports during the layout
      // does not start another one inside it. Once a flow exists, a report replaces it.
      this.pictures.set(run, (skin = new Skin(() => this.flow && this.reflow())));
      skin.path = run.path;
    }
    // Each side falls back by itself, and 0 counts as not given. With only a width of 40, a
    // picture of 100 by 100 becomes 40 by 100.
    return { width: run.width || skin.width, height: run.height || skin.height };
  }

  private piece(spot: FlowSpot): Piece {
    const { x, y, width, height } = spot;
    // Relies on the layout having asked for the size of this run, which is what creates its skin.
    if (!('text' in spot)) return this.pictures.get(spot.run)!.draw(x, y, width, height);
    // The spot's `x` already includes the alignment, so the piece is drawn from the left;
    // otherwise it would be shifted twice.
    return {
      kind: 'text',
      text: spot.text,
      style: styleOn(this._surface, { ...spot.style, align: 'left' }),
      x,
      y,
      width,
    };
  }

  /** With links alone to tap, the rest of the text leaves taps to what lies behind. */
  private takes(x: number, y: number): boolean {
    const inside = x >= 0 && y >= 0 && x < this.width && y < this.height;
    // `mouseEnabled` has to be exactly true here; left unset, it does not claim the whole area.
    const whole = this.mouseEnabled === true || this.hasListener('click');
    return (whole && inside) || this.linkAt(x, y) !== undefined;
  }

  private linkAt(x: number, y: number): string | undefined {
    const near = (border: number): FlowSpot | undefined =>
      this.flowed.spots.find(
        (spot) =>
          spot.run.href !== undefined &&
          x >= spot.x - border &&
          x < spot.x + spot.width + border &&
          y >= spot.y - border &&
          y < spot.y + spot.height + border,
      );
    // Exact hits come first. With links at 0 to 40 and 45 to 85, a tap at 47 is also within the
    // first one's border, yet belongs to the second.
    return (near(0) ?? near(LINK_BORDER))?.run.href;
  }

  private complain(fault: string): void {
    console.warn(`${this.member || this.name || 'rich text'}: ${fault}`);
  }
}

const STYLE_KEYS = [
  'fontSize',
  'bold',
  'color',
  'align',
  'valign',
  'leading',
  'stroke',
  'strokeColor',
  'wordWrap',
] as const;

// Accessors on the prototype work because the class only declares these fields; real fields on the
// instance would hide them.
for (const key of STYLE_KEYS) {
  Object.defineProperty(RichText.prototype, key, {
    get(this: RichText) {
      return this.style[key];
    },
    set(this: RichText, value: unknown) {
      // Writes through the proxy, so a field set by a layout also causes a new flow.
      Object.assign(this.style, { [key]: value });
    },
  });
}
