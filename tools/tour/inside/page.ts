import { webFiles } from '../../../src/platform/browser/BrowserFiles';
import { openPage } from '../../../src/platform/browser/openPage';
import { typing } from '../../../src/platform/controls/InputHost';
import { drawing } from '../../../src/platform/draw/drawing';
import { files } from '../../../src/platform/files/Files';
import { SILENT, sound } from '../../../src/platform/sound/SoundPlayer';
import type { Exchange } from '../wire';
import { Visitor } from './Visitor';

declare global {
  var exchange: Exchange;
  var visitor: Visitor | undefined;
}

const pause = (ms: number): Promise<void> => new Promise((done) => void setTimeout(done, ms));

/** The client in a page whose clock stands, and which draws only for a picture. */
drawing.paused = true;
await openPage(document.body, () => {});
files.source = webFiles(pause);
sound.device = SILENT;
typing.host = undefined;
// The visitor's clock would not wait for the game's own script, which comes in real time.
await import('../../../src/start/joinGame');
globalThis.visitor = new Visitor({
  exchange,
  idle: () => pause(0),
  draw() {
    drawing.paused = false;
    drawing.flush();
    drawing.paused = true;
  },
  time(work) {
    const start = performance.now();
    work();
    return performance.now() - start;
  },
});
