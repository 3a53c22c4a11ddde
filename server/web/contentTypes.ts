/**
 * Maps the ending of a path to the MIME type a file is sent with, and from the same table tells
 * which files count as text.
 */
const TYPES: Record<string, string> = {
  html: 'text/html; charset=utf-8',
  js: 'text/javascript; charset=utf-8',
  css: 'text/css; charset=utf-8',
  json: 'application/json; charset=utf-8',
  atlas: 'application/json; charset=utf-8',
  fnt: 'application/json; charset=utf-8',
  lang: 'application/json; charset=utf-8',
  map: 'application/json; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
  svg: 'image/svg+xml',
  png: 'image/png',
  jpg: 'image/jpeg',
  webp: 'image/webp',
  woff2: 'font/woff2',
  mp3: 'audio/mpeg',
  ogg: 'audio/ogg',
};

/**
 * A path without a dot comes back whole, since -1 + 1 slices from 0.
 */
const extension = (path: string): string => path.slice(path.lastIndexOf('.') + 1).toLowerCase();

/** Drawn pictures are WebP whatever their path ends in, so the content decides. */
export function contentType(path: string, content: Buffer): string {
  // A WebP file holds this mark in bytes 8 to 11; shorter content yields a shorter string and
  // falls through.
  if (content.toString('latin1', 8, 12) === 'WEBP') return TYPES.webp;
  return path.endsWith('/') ? TYPES.html : (TYPES[extension(path)] ?? 'application/octet-stream');
}

/**
 * An unlisted ending becomes an empty string, which does not match.
 */
export const isText = (path: string): boolean =>
  /^(text|application\/json|image\/svg)/.test(TYPES[extension(path)] ?? '');
