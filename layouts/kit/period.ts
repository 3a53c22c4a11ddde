import { img, type Options, txt } from './controls';
import { hbox, pile, row } from './groups';
import type { Piece } from './Piece';

interface PeriodOptions extends Options {
  caption?: string;
  sample?: string;
}

/** How long an activity lasts, on a dark strip: at the lower edge of its banner, or where told. */
export function period(member: string, options: PeriodOptions = {}): Piece {
  const { caption = '活动时间：', sample = '12月20日00:00 - 12月31日00:00', ...rest } = options;
  const { x = 0, y = 262, w = 640, h = 38, ...more } = rest;
  const time = txt(member, '', {
    look: 'note',
    colour: '#ffd476',
    h,
    sample,
    ...more,
    ...(!caption && { w, text: 'center' }),
  });
  const words = caption ? [txt('', caption, { look: 'note', h }), time] : [time];
  const strip = img('', 'ui_comm1/s9_bg24.png', { x, y, w, h });
  const line = caption
    ? hbox('', { x, y, h, gap: 4, props: { centerX: x + w / 2 - 320 } }, ...words)
    : row({ x, y, w, h }, time);
  return pile({ x, y, w, h, surface: 'night' }, strip, line);
}
