/*
 * Starts the Chromium installed on this machine, with WebGL computed by SwiftShader on the
 * processor, and throws an install hint if there is none.
 */
import { type Browser, chromium } from 'playwright-core';
import { findChromium, INSTALL_HINT } from '../chromium';
import { PATIENCE } from './page';

/** A browser that draws without a graphics card. */
export function openBrowser(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error(`No Chromium was found. ${INSTALL_HINT}`);
  return chromium.launch({
    executablePath,
    timeout: PATIENCE,
    args: ['--no-sandbox', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
  });
}
