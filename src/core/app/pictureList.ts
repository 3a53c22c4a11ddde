import type { FileConfig } from '../../platform/files/contents';
import { files } from '../../platform/files/Files';
import { SHOWN_SMALL } from '../../defs/consts/resources';

/** The places of all pictures, and the edition of the tables. */
export const PICTURES = 'fileconfig.json';

export interface PictureList extends FileConfig {
  /** Changes with the tables, which hold the prices. */
  tables: string;
}

type Edition = Pick<PictureList, 'pages' | 'tables'>;

/** Where this page cuts its pictures out, and what its tables are; once it has asked, those of the update. */
let known: Edition | undefined;
/** One answer counts for all updates before it. */
let isAsking = false;

export function usePictureList(done: () => void): void {
  files.load<PictureList>(PICTURES, (config) => {
    if (config) files.configure(config, SHOWN_SMALL);
    known = config && editionOf(config);
    // Else it would be taken for the list of the server for ever.
    files.drop(PICTURES);
    done();
  });
}

/**
 * Reads the list again, and asks once for each update that has moved pictures or changed tables. The page cuts those
 * that it has still to fetch out of the wrong places then, and shows old prices.
 */
export function checkForUpdate(ask: (refused: () => void) => void): void {
  if (!known) return;
  const hear = (config: PictureList | undefined): void => {
    if (!known || !config) return;
    if (config.tables === known.tables && !hasMoved(known.pages, config.pages)) return;
    known = editionOf(config);
    if (isAsking) return;
    isAsking = true;
    ask(() => (isAsking = false));
  };
  files.load<PictureList>(PICTURES, hear, { keep: false });
}

const editionOf = ({ pages, tables }: PictureList): Edition => ({ pages, tables });

const hasMoved = (from: Edition['pages'], to: Edition['pages']): boolean =>
  Object.entries(from).some(([page, pictures]) =>
    Object.entries(pictures).some(([name, place]) => String(to[page]?.[name]) !== String(place)),
  );
