import { type Lead, Tween } from '../clock/Tween';
import { Change } from '../draw/drawing';
import type { Piece } from '../draw/pieces';
import { StageNode } from '../node/StageNode';
import { barSkin, Skin } from './Skin';

/** What was lost stays long enough to be seen at a glance, and then shrinks. */
const SHRINK = { ms: 350, delay: 350 };
const goal = { lost: 0 };

/** A track with a bar in it. The bar's picture has the name of the track's and "_bar". */
export class ProgressBar extends StageNode {
  private _value = 0;
  private readonly track = new Skin(() => this.lookChanged());
  private readonly bar = new Skin(() => this.lookChanged());
  private readonly shown: Piece[] = [];
  private _lost = 0;
  private pale: Skin | undefined;
  private shrinking: Tween | undefined;

  get skin(): string {
    return this.track.path;
  }
  set skin(path: string) {
    if (path === this.track.path) return;
    this.track.path = path;
    this.bar.path = barSkin(path);
  }

  get sizeGrid(): string {
    return this.track.grid;
  }
  set sizeGrid(grid: string) {
    this.track.grid = grid;
    this.bar.grid = grid;
  }

  /** The filled part, 0 to 1. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    const fair = Math.min(1, Math.max(0, value || 0));
    if (fair === this._value) return;
    this._value = fair;
    this.redraw(Change.pieces);
  }

  /** Falls to a value. The part that was lost shows this picture for a moment. */
  fallTo(value: number, picture: string): void {
    this.pale ??= new Skin(() => this.lookChanged());
    this.pale.path = picture;
    this.pale.grid = this.bar.grid;
    this.lost = Math.max(this._lost, this._value);
    this.value = value;
    goal.lost = this._value;
    this.shrinking = (this.shrinking?.aim(this, goal, SHRINK) ?? new Tween(this, goal, SHRINK)).start();
  }

  /** Where the part ends that was lost last. */
  get lost(): number {
    return this._lost;
  }
  set lost(lost: number) {
    if (lost === this._lost) return;
    this._lost = lost;
    this.redraw(Change.pieces);
  }

  /** What was lost shrinks all the time, and fractions that take another way get a box each. */
  override followLeads(leads: readonly Lead[]): void {
    if (leads[0].key === 'lost') this.lost = leads[0].value;
    else super.followLeads(leads);
  }

  override get pieces(): readonly Piece[] {
    const { shown, track, bar, pale, width, height } = this;
    shown.length = 0;
    if (track.loaded) shown.push(track.draw(0, 0, width, height));
    if (pale?.loaded && this._lost > this._value) shown.push(this.fill(pale, this._lost));
    if (bar.loaded && this._value > 0) shown.push(this.fill(bar, this._value));
    return shown;
  }

  /** The round ends keep their form, so the shortest bar consists of them alone. */
  private fill(skin: Skin, share: number): Piece {
    const { width, height } = this;
    return skin.draw(0, 0, Math.max(width * share, Math.min(width, skin.endsWidth)), height);
  }

  protected override measure(): void {
    this.measuredWidth = this.track.width;
    this.measuredHeight = this.track.height;
  }

  private lookChanged(): void {
    this.redraw(Change.pieces);
    this.contentChanged();
  }
}
