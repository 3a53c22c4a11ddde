import { type Frame, visibleBox } from '../toon/frame';
import { Mesh } from '../toon/mesh';
import { type View, render } from '../toon/render';

export type Thing = (mesh: Mesh) => void;

export interface Sight {
  /** Degrees that it is turned away, and how far one looks down on it. */
  turn?: number;
  pitch?: number;
  /** In the middle of its picture; else it stands on the lower edge. */
  centred?: boolean;
}

const mesh = new Mesh();

/** From this scale on, round shapes show their corners unless they are cut more finely. */
const LARGE = 105;

/** Lines grow more slowly than the picture, as those of large figures do. */
const lines = (height: number) => ({ ink: 1.2 + height / 190, innerInk: 0.7 + height / 380 });

export function seen(thing: Thing, view: View): Frame {
  mesh.clear(view.scale > LARGE ? 3 : 1);
  thing(mesh);
  return render(mesh, { samples: 3, ...lines(view.height), ...view });
}

const DRAFT = {
  width: 240,
  height: 240,
  pivotX: 120,
  pivotY: 165,
  scale: 50,
  samples: 1,
  ink: 0,
  innerInk: 0,
};

/** As large as fits into a picture of this size, in pixels. */
export function fitted(
  thing: Thing,
  width: number,
  height: number,
  { turn = -24, pitch = 16, centred = false }: Sight = {},
): Frame {
  const box = visibleBox(seen(thing, { ...DRAFT, yaw: turn, pitch }));
  const rim = Math.ceil(lines(height).ink + 1);
  const zoom = Math.min((width - 2 * rim) / box.width, (height - 2 * rim) / box.height);
  const foot = height - rim - (centred ? (height - 2 * rim - box.height * zoom) / 2 : 0);
  return seen(thing, {
    width,
    height,
    pivotX: width / 2 - (box.left + box.width / 2 - DRAFT.pivotX) * zoom,
    pivotY: foot - (box.top + box.height - DRAFT.pivotY) * zoom,
    scale: DRAFT.scale * zoom,
    yaw: turn,
    pitch,
  });
}
