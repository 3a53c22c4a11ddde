import { clock } from './Clock';

/** The player before the page. Without a browser he always sees it. */
class Viewer {
  private isThere = true;
  private cameBack = 0;

  get seesPage(): boolean {
    return this.isThere;
  }
  set seesPage(sees: boolean) {
    if (sees && !this.isThere) this.comeBack();
    this.isThere = sees;
  }

  /** The next frame also holds the time that he was away. */
  comeBack(): void {
    clock.post(() => (this.cameBack = clock.frameTime));
  }

  /** For how many milliseconds without a break he has seen what shows since a moment. */
  hasSeen(since: number): number {
    return this.isThere ? Math.max(0, clock.now - Math.max(since, this.cameBack)) : 0;
  }
}

export const viewer = new Viewer();
