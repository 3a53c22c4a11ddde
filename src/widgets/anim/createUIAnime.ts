import { Action, Direction } from '../../defs/enums/world';
import { clock } from '../../platform/clock/Clock';
import { files } from '../../platform/files/Files';
import type { Atlas } from '../../platform/files/Texture';
import type { Animation } from './Animation';

const IDLE_INTERVAL = 130;
const INTERVAL = 80;
/** Folders of figures that are drawn to be shown large. */
const LARGE = /_(stage|arms)\//;
const STANDS_IN_AFTER = 150;
const smallOf = (url: string): string => url.replace(LARGE, '/');
/** The large pictures in whose place animations show small ones. */
const awaited = new WeakMap<Animation, string>();

export interface FigureParams {
  id: number | string;
  /** Folder and first letter of the atlas, or the folder of a medal. Those of a "_stage" are drawn to show large. */
  preix?: string | undefined;
  action?: Action | undefined;
  aspect?: Direction | undefined;
  /** Milliseconds per frame. */
  interval?: number | undefined;
  ledge?: Ledge | undefined;
}

/** Where a figure stands: whoever would reach further down, stand taller or be broader is drawn smaller. */
export interface Ledge {
  /** The usual one. */
  scale: number;
  /** Of the figure's middle. */
  y: number;
  /** From the middle down to the feet. */
  depth: number;
  /** Room from the feet up. */
  height: number;
  width?: number;
}

function standOn(
  { scale, y, depth, height, width = Infinity }: Ledge,
  figure: Animation,
  atlas: Atlas,
): void {
  const [first] = atlas.frames;
  if (!first) return;
  const { width: broad, height: tall } = first.texture;
  const feet = first.y + tall - figure.pivotY;
  const fitting = feet > 0 ? Math.min(scale, depth / feet) : scale;
  figure.scaleY = Math.min(fitting, height / tall, width / broad);
  // Whoever is too tall or too broad keeps his feet where they are.
  figure.y = y + feet * (fitting - figure.scaleY);
  figure.scaleX = Math.sign(figure.scaleX) * figure.scaleY;
}

/** Loads a role, a monster or a medal into an animation of a screen, which turns about its middle. */
export function createUIAnime(animation: Animation, params: FigureParams, isMedal = false): void {
  const { id, preix = 'monster/m', action = Action.idle, aspect = Direction.down } = params;
  animation.interval = params.interval || (action === Action.idle ? IDLE_INTERVAL : INTERVAL);
  // Figures that look to the left are those of the other side, mirrored.
  const isMirrored = aspect >= Direction.up_left;
  const drawn = isMirrored ? aspect - 4 : aspect;
  animation.scaleX = Math.abs(animation.scaleX) * (isMirrored ? -1 : 1);
  const url = isMedal ? `${preix}/${id}.atlas` : `${preix}${id}_${action}/${drawn}.atlas`;
  // Asking anew for what is on its way would leave the place empty once more.
  if (awaited.get(animation) === url && animation.url === smallOf(url)) return;
  awaited.delete(animation);
  const show = (shown: string): void =>
    void animation.loadAtlas(shown, (atlas) => {
      if (!atlas) return;
      animation.setPivot(atlas);
      if (params.ledge) standOn(params.ledge, animation, atlas);
    });
  show(url);
  if (LARGE.test(url)) clock.timers.once(STANDS_IN_AFTER, animation, standIn, animation, url, show);
}

/** While its large picture is late, a figure shows as the field has it. */
function standIn(animation: Animation, url: string, show: (url: string) => void): void {
  if (animation.url !== url || animation.hasPictures) return;
  const small = smallOf(url);
  awaited.set(animation, url);
  show(small);
  const replace = (): void => {
    if (awaited.get(animation) !== url || animation.url !== small) return;
    awaited.delete(animation);
    show(url);
  };
  files.load<Atlas>(url, (atlas) => {
    const page = atlas?.frames[0]?.texture.page;
    if (page) files.load(page.path, replace, { priority: 0 });
  });
}
