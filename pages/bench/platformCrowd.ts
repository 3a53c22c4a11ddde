/*
 * Builds the crowd from the platform's own nodes and controls, and hangs moving and drawing on the
 * platform's clock. The function it returns only steps that clock, so the time of a call covers
 * the handlers that the step runs. Stage, files and clock are shared by the whole page, not owned
 * by this crowd.
 */
import { clock } from '../../src/platform/clock/Clock';
import { FrameAnimation } from '../../src/platform/controls/FrameAnimation';
import { Label } from '../../src/platform/controls/Label';
import { Picture } from '../../src/platform/controls/Picture';
import { drawing } from '../../src/platform/draw/drawing';
import { PixiPainter } from '../../src/platform/draw/pixi/PixiPainter';
import { files } from '../../src/platform/files/Files';
import { StageNode } from '../../src/platform/node/StageNode';
import { stage } from '../../src/platform/stage/Stage';
import { type Crowd, FRAME_TIME, life, VIEW, walkX, walkY } from './crowd';

/** The crowd as the game shows it. Gives what runs one frame. */
export async function platformCrowd(crowd: Crowd, view: HTMLCanvasElement): Promise<() => void> {
  const painter = await PixiPainter.create(view, false);
  painter.setView(VIEW.width, VIEW.height, VIEW.scale);
  files.put('crowd.atlas', crowd.atlas);
  // Both files are put in place before the figures are made, because the controls below ask for
  // them by name.
  files.put('bar.png', { page: crowd.page, frame: [20, 20, 8, 8], width: 8, height: 8 });

  const bars: Picture[] = [];
  const figures = crowd.names.map((name, i) => {
    const figure = stage.add(new StageNode());
    figure.setSize(64, 64);
    const body = figure.add(new FrameAnimation());
    body.interval = FRAME_TIME;
    // The starting number runs from 0 to 7 and begins again, so neighbours are not all at the same
    // picture.
    body.load('crowd.atlas', () => body.play(i % crowd.atlas.frames.length));
    const back = figure.add(Object.assign(new Picture(), { skin: 'bar.png' }));
    back.setSize(64, 6);
    const bar = figure.add(Object.assign(new Picture(), { skin: 'bar.png' }));
    bar.setSize(64, 6);
    bars.push(bar);
    const label = figure.add(Object.assign(new Label(name), { fontSize: 18 }));
    label.moveTo(0, -24);
    return figure;
  });
  drawing.attach(painter, stage);
  clock.onMove((now) => {
    for (let i = 0; i < figures.length; i++) {
      figures[i].moveTo(walkX(i, now), walkY(i, now));
      // The width runs from 4 to just under 64, so the bar does not outgrow its back.
      bars[i].width = life(i, now);
    }
  });
  clock.onDraw(() => drawing.flush());
  // The same 16 ms as a frame of the plain crowd, so both cover the same distance in a call.
  return () => clock.step(16);
}
