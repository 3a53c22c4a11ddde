import { clock } from '../clock/Clock';
import type { FileSource } from '../files/FileSource';
import type { PageSource } from '../files/Texture';

const MOST_TRIES = 60;

/** "Accepted": the file is being made. */
const LATER = 202;
const UNAVAILABLE = 503;

type Pause = (ms: number) => Promise<void>;

/**
 * A server that needs time for a file, for example to draw it, may ask to come again later. That leaves the
 * few connections of a browser to files that are ready.
 */
async function fetchFile(address: string, pause: Pause): Promise<Response> {
  for (let tries = 1; ; tries++) {
    const response = await fetch(address);
    const isLater = response.status === LATER || response.status === UNAVAILABLE;
    if (response.ok && !isLater) return response;
    const seconds = Number(response.headers.get('retry-after'));
    if (!isLater || !(seconds > 0) || tries === MOST_TRIES) {
      throw new Error(`${response.status} ${response.statusText}`.trim());
    }
    await pause(seconds * 1000);
  }
}

/** Files from the web server, decoded beside the running game. */
export const webFiles = (pause: Pause): FileSource => ({
  text: (address) => fetchFile(address, pause).then((response) => response.text()),
  bytes: (address) => fetchFile(address, pause).then((response) => response.arrayBuffer()),
  async picture(address): Promise<PageSource> {
    const content = await (await fetchFile(address, pause)).blob();
    return createImageBitmap(content, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });
  },
});

export const browserFiles = webFiles((ms) => new Promise((done) => clock.timers.once(ms, {}, done)));
