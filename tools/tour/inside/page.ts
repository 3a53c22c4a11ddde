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

let lastFile: Promise<unknown> = Promise.resolve();

/** Files arrive in the order of asking, so that a stop plays the same every time. */
function inTurn<T>(file: Promise<T>): Promise<T> {
  lastFile = Promise.allSettled([lastFile, file]).then(() => {});
  return lastFile.then(() => file);
}

/** The client in a page whose clock stands, and which draws only for a picture. */
drawing.paused = true;
await openPage(document.body, () => {});
const web = webFiles(pause);
files.source = {
  text: (address) => inTurn(web.text(address)),
  bytes: (address) => inTurn(web.bytes(address)),
  picture: (address) => inTurn(web.picture(address)),
};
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
