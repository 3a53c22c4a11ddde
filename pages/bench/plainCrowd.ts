/*
 * Builds a scene of sprites once and returns a function that advances a time of its own, moves the
 * figures, changes their pictures and bars, and renders. Paths, picture times and bar widths come
 * from the functions and constants shared with the platform's crowd, so both draw the same motion.
 */
import { Container, Rectangle, Sprite, Texture, WebGLRenderer } from 'pixi.js';
import { type Crowd, FRAME_TIME, life, VIEW, walkX, walkY } from './crowd';

/** The same crowd drawn with the drawing library alone, as lean as it can be. Gives what runs one frame. */
export async function plainCrowd(crowd: Crowd, view: HTMLCanvasElement): Promise<() => void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ canvas: view, width: VIEW.width, height: VIEW.height, skipExtensionImports: true });
  const root = new Container();
  root.scale.set(VIEW.scale);
  // Each cut keeps the source of its sheet and differs only in its rectangle, so no picture is
  // copied.
  const cut = (source: Texture, [x, y, width, height]: readonly [number, number, number, number]): Texture =>
    new Texture({ source: source.source, frame: new Rectangle(x, y, width, height) });
  const page = Texture.from(crowd.page.source as HTMLCanvasElement);
  const sheet = Texture.from(crowd.nameSheet);
  const frames = crowd.atlas.frames.map(({ texture }) => cut(page, texture.frame));
  // This square lies inside the first disc (centre 32,32, radius 20): its corner at 20,20 is about
  // 17 from the centre, so the bars get one flat colour.
  const fill = cut(page, [20, 20, 8, 8]);

  const bodies: Sprite[] = [];
  const bars: Sprite[] = [];
  const figures = crowd.nameFrames.map((place) => {
    const figure = new Container();
    const body = new Sprite(frames[0]);
    const back = new Sprite(fill);
    back.setSize(64, 6);
    const bar = new Sprite(fill);
    bar.setSize(64, 6);
    const name = new Sprite(cut(sheet, place));
    name.y = -24;
    figure.addChild(body, back, bar, name);
    bodies.push(body);
    bars.push(bar);
    return root.addChild(figure);
  });
  let now = 0;
  return () => {
    now += 16;
    for (let i = 0; i < figures.length; i++) {
      figures[i].position.set(walkX(i, now), walkY(i, now));
      // The index shifts the picture: at 208 ms figure 7 shows (2 + 7) % 8 = 1.
      bodies[i].texture = frames[(Math.floor(now / FRAME_TIME) + i) % frames.length];
      bars[i].width = life(i, now);
    }
    renderer.render(root);
  };
}
