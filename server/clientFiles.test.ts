/*
 * Checks two promises of the served client files: the start layouts use only pictures from their
 * own atlas page, and the tables' mark in the file list changes with the data.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { fileConfig } from '../art/files';
import type { PictureList } from '../src/core/app/pictureList';
import { clientFile } from './clientFiles';

test('the start scene finds all its pictures on one small page', async () => {
  const layouts = (await clientFile('start.json'))!.toString();
  const pictures = new Set(layouts.match(/[\w-]+\/[\w/.-]+\.png/g));
  const page = fileConfig().pages['atlas/start.webp'];
  expect([...pictures].filter((path) => !(path in page))).toEqual([]);
});

test('open pages can tell that a server has started with other tables', async () => {
  onTestFinished(() => {
    vi.doUnmock('../content/data');
    vi.resetModules();
  });
  const editionWith = async (price: number): Promise<string> => {
    // Without the reset, the import below would return the module already evaluated with the
    // earlier price. The mock is registered before that import and replaces only buildData.
    vi.resetModules();
    vi.doMock('../content/data', async (original) => ({
      ...(await original<object>()),
      buildData: () => ({ price }),
    }));
    const started = await import('./clientFiles');
    const list = JSON.parse(String(await started.clientFile('fileconfig.json'))) as PictureList;
    return list.tables;
  };
  const first = await editionWith(15);
  // Equal data must give an equal mark even after a fresh start, so the mark cannot depend on the
  // time of starting.
  expect(await editionWith(15)).toBe(first);
  expect(await editionWith(150)).not.toBe(first);
});
