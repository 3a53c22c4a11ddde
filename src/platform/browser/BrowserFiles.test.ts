import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { browserFiles } from './BrowserFiles';

afterEach(() => void vi.unstubAllGlobals());

test('a file that the server still makes is asked for again; a missing one is an error', async () => {
  const answers = [
    new Response('', { status: 202, headers: { 'retry-after': '2' } }),
    new Response('ready'),
    new Response('', { status: 404, statusText: 'Not Found' }),
  ];
  const fetched = vi.fn(async () => answers.shift());
  vi.stubGlobal('fetch', fetched);

  const text = browserFiles.text('slow.json');
  await vi.waitFor(() => expect(fetched).toHaveBeenCalledTimes(1));
  clock.advance(1900);
  expect(fetched).toHaveBeenCalledTimes(1);
  await vi.waitFor(() => {
    clock.advance(200);
    expect(fetched).toHaveBeenCalledTimes(2);
  });
  expect(await text).toBe('ready');
  await expect(browserFiles.text('gone.json')).rejects.toThrow('404 Not Found');
});
