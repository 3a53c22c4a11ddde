import { clock } from '../clock/Clock';
import { type FileSource, OutOfReach } from '../files/FileSource';
import type { FreshPicture } from '../files/Texture';

const MOST_TRIES = 60;

/** "Accepted": the file is being made. */
const LATER = 202;
const UNAVAILABLE = 503;
/** What stands between the player and the server answers so while it does not reach that. */
const CUT_OFF = [502, 503, 504];

type Pause = (ms: number) => Promise<void>;

/** A browser only fails to fetch when the way is broken: whatever the server says is an answer. */
const reach = <T>(answer: Promise<T>): Promise<T> =>
  answer.catch((cause: unknown) => {
    throw new OutOfReach(cause instanceof Error ? cause.message : String(cause), { cause });
  });

/**
 * A server that needs time for a file, for example to draw it, may ask to come again later. That leaves the
 * few connections of a browser to files that are ready.
 */
async function fetchFile<T>(
  address: string,
  pause: Pause,
  read: (response: Response) => Promise<T>,
): Promise<T> {
  for (let tries = 1; ; tries++) {
    const response = await reach(fetch(address));
    const isLater = response.status === LATER || response.status === UNAVAILABLE;
    if (response.ok && !isLater) return reach(read(response));
    const seconds = Number(response.headers.get('retry-after'));
    if (!isLater || !(seconds > 0) || tries === MOST_TRIES) {
      const Fault = CUT_OFF.includes(response.status) && !(seconds > 0) ? OutOfReach : Error;
      throw new Fault(`${response.status} ${response.statusText}`.trim());
    }
    await pause(seconds * 1000);
  }
}

/** Files from the web server, decoded beside the running game. */
export const webFiles = (pause: Pause): FileSource => ({
  text: (address) => fetchFile(address, pause, (response) => response.text()),
  bytes: (address) => fetchFile(address, pause, (response) => response.arrayBuffer()),
  async picture(address): Promise<FreshPicture> {
    const file = await fetchFile(address, pause, (response) => response.blob());
    const pixels = await createImageBitmap(file, { premultiplyAlpha: 'premultiply' });
    return Object.assign(pixels, { file });
  },
});

export const browserFiles = webFiles((ms) => new Promise((done) => clock.timers.once(ms, {}, done)));
