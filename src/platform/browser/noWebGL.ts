/**
 * Puts a note in Chinese and English into the page as ordinary elements, which need no WebGL to be
 * seen.
 */
const WORDS = [
  ['zh-CN', '这个浏览器无法使用 WebGL，所以游戏画面无法显示。'],
  ['zh-CN', '请在浏览器的设置中打开硬件加速，或换用新版的 Chrome、Edge、Firefox 或 Safari。'],
  ['en', 'The game cannot be shown, because this browser offers no WebGL.'],
  [
    'en',
    'Switch on hardware acceleration in its settings, or use a current Chrome, Edge, Firefox or Safari.',
  ],
] as const;

/** Says in the page itself why nothing can be drawn. */
export function tellNoWebGL(container: HTMLElement): void {
  const note = document.createElement('div');
  // With all four edges at 0, automatic margins centre the note. Its text can be selected, even if
  // the page around it forbids that.
  note.style.cssText =
    'position: absolute; top: 0; right: 0; bottom: 0; left: 0; max-width: 26em; margin: auto; ' +
    'height: fit-content; padding: 24px; ' +
    'color: #e3def9; font: 17px/1.6 sans-serif; user-select: text; -webkit-user-select: text;';
  for (const [lang, words] of WORDS) {
    const line = document.createElement('p');
    // The language is set per line, so the browser can choose fitting glyphs.
    line.lang = lang;
    line.textContent = words;
    note.append(line);
  }
  container.append(note);
}
