import { guard } from '../clock/guard';
import { StageNode } from '../node/StageNode';
import type { Surface } from '../text/ink';

/** What views, dialogs and scenes share: an address, a way to open and a way to close. */
export abstract class Screen extends StageNode {
  /** The address of the layout that it was opened by. */
  url = '';
  autoDestroyAtClosed = false;
  /** What it lies on, for texts that reach beyond its own ground. */
  surface: Surface | '' = '';

  /**
   * Builds the children while the base is constructed, so that a subclass finds its members ready. Plain
   * fields of a subclass would overwrite them and must be declared only.
   */
  protected createChildren(): void {}

  /** Called after every opening, also when it was open already. */
  onOpened(_params?: unknown): void {}

  /** Called when what it shows may have changed. */
  onRefresh(): void {}

  /** Called with what closed it: the name of a button, or nothing. */
  onClosed(_kind: string): void {}

  close(kind = ''): void {
    this.detach();
    guard(this, () => this.onClosed(kind));
    if (this.autoDestroyAtClosed) this.destroy();
  }
}
