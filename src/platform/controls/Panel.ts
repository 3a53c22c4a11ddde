import { StageNode } from '../node/StageNode';
import { FILLED, ScrollArea } from './ScrollArea';

/** Holds the children of a panel and moves with them. */
class PanelContent extends StageNode {
  constructor(private readonly panel: Panel) {
    super();
  }

  /** The room for the children has another size. */
  roomChanged(): void {
    this.resized();
  }

  protected override get roomWidth(): number {
    return this.panel.width;
  }

  protected override get roomHeight(): number {
    return this.panel.height;
  }
}

/**
 * Cuts its children off at its size and scrolls them. They live in `inner`, which moves; adding and finding
 * them goes through the panel itself.
 */
export class Panel extends ScrollArea {
  readonly inner: StageNode;
  private readonly sheet: PanelContent;
  private fitting = false;

  constructor() {
    super();
    this.clips = true;
    this.inner = this.sheet = new PanelContent(this);
    super.insert(this.sheet, 0);
  }

  override add<T extends StageNode>(child: T): T {
    return this.inner.add(child);
  }

  override insert<T extends StageNode>(child: T, position: number): T {
    return this.inner.insert(child, position);
  }

  override childNamed(name: string): StageNode | undefined {
    return this.inner.childNamed(name);
  }

  override detachChildren(): void {
    this.inner.detachChildren();
  }

  override destroyChildren(): void {
    this.inner.destroyChildren();
  }

  /** Moves the content so that this point of it is at the top left, as far as there is content. */
  scrollTo(x: number, y: number, ms = 0): void {
    this.hScrollBar?.scrollTo(x, ms);
    this.vScrollBar?.scrollTo(y, ms);
  }

  scrollRange(vertical: boolean): number {
    return vertical ? this.inner.height - this.height : this.inner.width - this.width;
  }

  scrolled(): void {
    this.inner.moveTo(-Math.round(this.hScrollBar?.value ?? 0), -Math.round(this.vScrollBar?.value ?? 0));
  }

  protected override measure(): void {
    this.measuredWidth = this.inner.width;
    this.measuredHeight = this.inner.height;
  }

  protected override childrenChanged(): void {
    if (this.fitting) return;
    super.childrenChanged();
    this.keepInside();
  }

  protected override resized(): void {
    if (this.fitting) return;
    this.fitting = true;
    super.resized();
    this.sheet.roomChanged();
    this.fitting = false;
    this.keepInside();
  }

  private keepInside(): void {
    this.vScrollBar?.keepInside();
    this.hScrollBar?.keepInside();
    this.barChanged();
    this.emit(FILLED);
  }
}
