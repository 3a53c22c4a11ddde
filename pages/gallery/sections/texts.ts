/*
 * Puts text rendering on one page for comparison by eye: markup with a link, one long sentence
 * under three layout settings, and a sample string in each bitmap font. The parts are independent
 * of each other, except that a tap on the link writes its target into the label below the rich
 * text.
 */
import { Label } from '../../../src/platform/controls/Label';
import { RichText } from '../../../src/platform/controls/RichText';
import { heading, picture, put, type Section } from '../parts';

/**
 * The last piece leaves its span open on purpose and has to stay last, because the span runs to
 * the end of the joined text.
 */
const MARKUP = [
  '<span color="#ff643a">炽月长剑</span>熔于第七次月蚀，<span color="#fffc69" fontSize="28">攻击 +12850</span>。',
  '消耗 <img src="ui_comm1/ico_red.png" width="24" height="24"/> 三枚，<a href="go"><span color="#7fe6e0">前往锻造</span></a>或稍后再来。<br/>',
  'Foreign tags <b>stay text</b>, and an unclosed <span color="#7fe6e0">span ends with the text.',
].join('');

const FONTS = ['num_1', 'num_2', 'num_3', 'num_4', 'num_5', 'num_6', 'num_7', 'num_8', 'num_9', 'num_20'];

/** Rich text, wrapping, fitting and bitmap fonts. */
export const texts: Section = {
  name: '文字',
  build(page) {
    heading(page, 8, 'Rich text; a tap on the link shows where it leads');
    picture(page, 'night', 16, 44, 608, 190);
    const rich = put(page, new RichText(), 36, 64, { width: 568, leading: 8 });
    rich.innerHTML = MARKUP;
    const heard = put(page, new Label('—'), 36, 196, { color: '#a6ee8a', fontSize: 20 });
    rich.on('link', page, (href: string) => (heard.text = `link: ${href}`));

    heading(page, 252, 'Wrapped, shrunk, cut off');
    const long = '月光落在灰烬上，旅人们说那里仍有火种 (embers never die)，等着下一个夜晚。';
    // Text, width and font size are the same in all three boxes, so a difference comes from the
    // look alone; the middle one sets neither wrapping nor overflow.
    for (const [i, look] of [{ wordWrap: true }, {}, { overflow: 'hidden' as const }].entries()) {
      picture(page, 'paper', 16 + i * 206, 288, 196, 150);
      put(page, new Label(long), 32 + i * 206, 302, {
        width: 164,
        fontSize: 20,
        color: '#5c411f',
        leading: 5,
        ...look,
      });
    }

    heading(page, 456, 'Bitmap fonts');
    for (const [i, font] of FONTS.entries()) {
      // Two columns, filled row by row: index 9 lands at x 340 and y 786.
      const x = 20 + (i % 2) * 320;
      const y = 490 + Math.floor(i / 2) * 74;
      put(page, new Label(font), x, y + 8, { fontSize: 16, bold: false, color: '#cdc7f2' });
      put(page, new Label('+128.5%'), x + 66, y, { font });
    }
  },
};
