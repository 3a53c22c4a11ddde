import type { FileSource } from '../files/FileSource';
import type { PageSource } from '../files/Texture';

async function fetchFile(address: string): Promise<Response> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`.trim());
  return response;
}

/** Files from the web server, decoded beside the running game. */
export const browserFiles: FileSource = {
  text: (address) => fetchFile(address).then((response) => response.text()),
  bytes: (address) => fetchFile(address).then((response) => response.arrayBuffer()),
  async picture(address): Promise<PageSource> {
    const content = await (await fetchFile(address)).blob();
    return createImageBitmap(content, { premultiplyAlpha: 'premultiply', colorSpaceConversion: 'none' });
  },
};
