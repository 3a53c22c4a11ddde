import { readColour } from './colour';

/** What a span changes in the look of its text. */
export interface SpanLook {
  colour?: string;
  size?: number;
  bold?: boolean;
  stroke?: number;
  strokeColour?: string;
}

export interface TextRun {
  readonly kind: 'text';
  readonly text: string;
  readonly look: SpanLook;
  readonly href: string | undefined;
}

export interface PictureRun {
  readonly kind: 'picture';
  readonly path: string;
  /** 0 where the picture's own size counts. */
  readonly width: number;
  readonly height: number;
  readonly href: string | undefined;
}

export type Run = TextRun | PictureRun;

const ENTITIES: Record<string, string> = {
  amp: '&',
  nbsp: '\u00a0',
  lt: '<',
  gt: '>',
  quot: '"',
  brkl: '[',
  brkr: ']',
};

const ENTITY = /&(amp|nbsp|lt|gt|quot|brkl|brkr);/g;
const LOOSE_AMPERSAND = /&(?!(?:amp|nbsp|lt|gt|quot|brkl|brkr);)/g;
const TAG = /^(\/?)\s*(br|span|a|img)(?:[\s/]([^]*))?$/i;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'/]+))/g;

/**
 * Makes a text from a player or a server safe to stand in markup. Entities stay, because chat lines arrive
 * with some of their signs written so.
 */
export function escapeMarkup(text: string): string {
  return text
    .replace(LOOSE_AMPERSAND, '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;');
}

/** The readers of a span's keys, which stand in its `style` or are attributes of their own. */
const LOOKS: Record<string, (value: string) => SpanLook> = {
  color: (value) => ({ colour: readColour(value) }),
  fontsize: (value) => ({ size: readSize(value) }),
  fontweight: (value) => ({ bold: value.trim() === 'bold' }),
  bold: (value) => ({ bold: value.trim() !== 'false' }),
  stroke: (value) => ({ stroke: readSize(value) }),
  strokecolor: (value) => ({ strokeColour: readColour(value) }),
};

function readSize(value: string): number | undefined {
  const size = Number.parseFloat(value);
  return size >= 0 && size <= 200 ? size : undefined;
}

/** Adds what a key says, unless its value makes no sense. */
function addLook(look: SpanLook, key: string, value: string): void {
  const name = key.trim().toLowerCase().replaceAll('-', '');
  if (!Object.hasOwn(LOOKS, name)) return;
  for (const [part, said] of Object.entries(LOOKS[name](value))) {
    if (said !== undefined) Object.assign(look, { [part]: said });
  }
}

function readAttributes(text: string): Map<string, string> {
  const found = new Map<string, string>();
  for (const [, key, double, single, bare] of text.matchAll(ATTRIBUTE)) {
    found.set(key.toLowerCase(), readEntities(double ?? single ?? bare));
  }
  return found;
}

/** The signs that stand for themselves again, for a text outside markup. */
export const readEntities = (text: string): string =>
  text.replace(ENTITY, (_, name: string) => ENTITIES[name]);

interface Open {
  tag: string;
  look: SpanLook;
  href: string | undefined;
}

/**
 * Reads the few tags that texts may use; everything else stays plain text.
 *
 * - `<br>`
 * - `<span style="color:#ffffff;font-size:20;font-weight:bold;stroke:2;stroke-color:#000000">`, each key also
 *   as an attribute of its own: `<span color="#ffffff">`
 * - `<a href="go">`, or `href` in a span
 * - `<img src="ui_comm1/ico_red.png" width="28" height="28">`
 */
export function readMarkup(markup: string, complain: (fault: string) => void = () => {}): Run[] {
  const runs: Run[] = [];
  const open: Open[] = [{ tag: '', look: {}, href: undefined }];
  let text = '';

  const flush = (): void => {
    const { look, href } = open.at(-1)!;
    if (text) runs.push({ kind: 'text', text: readEntities(text), look, href });
    text = '';
  };

  const openSpan = (tag: string, attributes: Map<string, string>): void => {
    const outer = open.at(-1)!;
    const look = { ...outer.look };
    for (const part of attributes.get('style')?.split(';') ?? []) {
      const colon = part.indexOf(':');
      if (colon > 0) addLook(look, part.slice(0, colon), part.slice(colon + 1));
    }
    for (const [key, value] of attributes) addLook(look, key, value);
    open.push({ tag, look, href: attributes.get('href') ?? outer.href });
  };

  const readTag = (closes: boolean, tag: string, rest: string): void => {
    if (tag === 'br') {
      text += '\n';
      return;
    }
    flush();
    if (closes) {
      const place = open.findLastIndex((one) => one.tag === tag);
      if (place > 0) open.length = place;
      return;
    }
    const attributes = readAttributes(rest);
    if (tag !== 'img') return openSpan(tag, attributes);
    const path = attributes.get('src');
    if (!path) return;
    const size = (key: string): number => readSize(attributes.get(key) ?? '') ?? 0;
    const { href } = open.at(-1)!;
    runs.push({ kind: 'picture', path, width: size('width'), height: size('height'), href });
  };

  let at = 0;
  let end = -1;
  while (at < markup.length) {
    const start = markup.indexOf('<', at);
    if (start < 0) break;
    if (end < start) end = markup.indexOf('>', start);
    if (end < 0) break;
    const found = TAG.exec(markup.slice(start + 1, end));
    if (found) {
      text += markup.slice(at, start);
      readTag(found[1] === '/', found[2].toLowerCase(), found[3] ?? '');
      at = end + 1;
    } else {
      complain(`foreign tag ${markup.slice(start, end + 1)}`);
      text += markup.slice(at, start + 1);
      at = start + 1;
    }
  }
  text += markup.slice(at);
  flush();
  if (open.length > 1) complain(`<${open.at(-1)!.tag}> is not closed`);
  return runs;
}
