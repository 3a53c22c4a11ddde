import { StageNode } from '../node/StageNode';
import { DESIGN_HEIGHT, Layer, stage } from '../stage/Stage';
import { createScreen } from './createScreen';
import { Screen } from './Screen';

/** The layer of the full screens and scenes. */
class Scenes extends StageNode {
  constructor() {
    super();
    this.name = 'scenes';
    this.zOrder = Layer.scenes;
    this.left = this.right = 0;
    this.height = DESIGN_HEIGHT;
  }

  /** Opens a new screen from its layout, on a later frame. `done` hears nothing when that fails. */
  open(
    url: string,
    closeOthers = false,
    params?: unknown,
    done: (screen: Screen | undefined) => void = () => {},
  ): void {
    createScreen(url, Screen, (screen) => this.show(screen, closeOthers, params), done);
  }

  show(screen: Screen, closeOthers = false, params?: unknown): void {
    if (closeOthers) for (const other of this.screens) if (other !== screen) other.close();
    this.add(screen);
    screen.onOpened(params);
  }

  /** Closes the screens that were opened by an address. */
  close(url: string): void {
    for (const screen of this.screens) if (screen.url === url) screen.close();
  }

  private get screens(): Screen[] {
    return this.children.filter((child) => child instanceof Screen);
  }
}

export const scenes = stage.add(new Scenes());
