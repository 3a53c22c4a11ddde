import { type Family, single } from '../family';
import { crescent } from '../ornaments';
import { tone } from '../palette';
import { circle, path, rect, shaded, stroke } from '../svg';

const EDGE = '#1c0f2b';
const RIM = `stroke="${EDGE}" stroke-width="4.5" stroke-linejoin="round"`;
const PAPER = [tone.m50, tone.m100, tone.m300];
const SHADOW = [tone.m200, tone.m400];

/** Both are drawn in a square of 80. */
const sealed = () =>
  rect(6, 18, 68, 48, 7, shaded(PAPER), RIM) +
  stroke('M9 62 L32 42 M71 62 L48 42', tone.m400, 2.5) +
  path('M8 20 H72 L44 47 Q40 50 36 47Z', shaded([tone.m50, tone.m200]), RIM) +
  circle(40, 45, 13, shaded([tone.e300, tone.e600]), `stroke="${EDGE}" stroke-width="3.5"`) +
  crescent(39, 45, 7, '#fff3cf');

/** A corner of the letter still looks out. */
const opened = () =>
  path('M7 34 L36 9 Q40 6 44 9 L73 34Z', shaded(SHADOW), RIM) +
  rect(16, 16, 48, 44, 4, shaded(['#ffffff', tone.m100]), RIM) +
  stroke('M25 26 H55 M25 34 H46', tone.m400, 3) +
  path('M6 34 L36 55 Q40 58 44 55 L74 34 V61 Q74 68 67 68 H13 Q6 68 6 61Z', shaded(PAPER), RIM) +
  stroke('M10 64 L31 52 M70 64 L49 52', tone.m400, 2.5);

export const MAIL: readonly Family[] = [
  single('ui_left/mail_new.png', [80, 80], sealed),
  single('ui_left/mail_read.png', [80, 80], opened),
];
