/*
 * Lays a bright picture on the city map and fades it out and in for as long as it is switched on.
 * The light field also tells whether a glow is running, so setting shines to true twice starts one
 * glow.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { Picture } from '../../platform/controls/Picture';
import { MapView } from '../MapView';

const PICTURE = 'ui_bg/ccenter3.jpg';
const PLACE = { x: 458, y: 835 };

/** The square shines while the goddess is there. */
export class GoddessGlow {
  private light: Picture | undefined;
  private pulse: Timeline | undefined;

  set shines(shines: boolean) {
    if (!shines) this.end();
    else if (!this.light) this.begin();
  }

  private begin(): void {
    const light = new Picture();
    light.skin = PICTURE;
    light.blendMode = 'lighter';
    light.moveTo(PLACE.x, PLACE.y);
    light.zOrder = -1;
    light.mouseEnabled = false;
    MapView.instance!.addChild(light);
    this.light = light;
    this.pulse = new Timeline()
      .to<Picture>(light, { alpha: 0 }, { ms: 1000 })
      .to<Picture>(light, { alpha: 1 }, { ms: 1000 })
      .play({ loop: true });
  }

  /**
   * Clearing light lets the next begin draw a new picture.
   */
  end(): void {
    this.pulse?.stop();
    this.light?.destroy();
    this.light = undefined;
  }
}
