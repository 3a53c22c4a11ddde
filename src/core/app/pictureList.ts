import type { FileConfig } from '../../platform/files/contents';
import { files } from '../../platform/files/Files';
import { SHOWN_SMALL } from '../../defs/consts/resources';

/** The places of all pictures. */
export const PICTURES = 'fileconfig.json';

type Places = FileConfig['pages'];

/** Where this page cuts its pictures out, until it has told that they have moved. */
let places: Places | undefined;

export function usePictureList(done: () => void): void {
  files.load<FileConfig>(PICTURES, (config) => {
    if (config) files.configure(config, SHOWN_SMALL);
    places = config?.pages;
    // Else it would be taken for the list of the server for ever.
    files.drop(PICTURES);
    done();
  });
}

/**
 * Reads the list again, and tells once in the page's life when pictures have moved. Those that it has still to fetch
 * are cut out of the wrong places then.
 */
export function checkPictureList(moved: () => void): void {
  if (!places) return;
  const hear = (config: FileConfig | undefined): void => {
    if (!places || !config || !hasMoved(places, config.pages)) return;
    places = undefined;
    moved();
  };
  files.load<FileConfig>(PICTURES, hear, { keep: false });
}

const hasMoved = (from: Places, to: Places): boolean =>
  Object.entries(from).some(([page, pictures]) =>
    Object.entries(pictures).some(([name, place]) => String(to[page]?.[name]) !== String(place)),
  );
