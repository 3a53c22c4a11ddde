import { fileConfig } from '../../art/kinds';
import type { FileSource } from '../../src/platform/files/FileSource';
import { files } from '../../src/platform/files/Files';
import { stage } from '../../src/platform/stage/Stage';
import { SampleViews } from '../SampleViews';
import { previewData } from '..';
import { faultsOf } from './faults';

const never = (): Promise<never> => new Promise(() => {});
/** No file ever arrives. */
export const NO_FILES: FileSource = { text: never, bytes: never, picture: never };

/** Views with sample data where nobody looks: pictures have their sizes, but no file ever arrives. */
export function headlessViews(): SampleViews {
  files.source = NO_FILES;
  files.configure(fileConfig());
  return new SampleViews(previewData());
}

/** What is wrong with the looks of a layout, with its lists full. */
export function looksOf(views: SampleViews, name: string): string[] {
  views.restart();
  const view = stage.add(views.make(name));
  const found = faultsOf(name, views.preview.layouts[`zel/${name}.json`], view);
  view.destroy();
  return found;
}
