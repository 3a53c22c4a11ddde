import { CONSTELLATIONS } from '../../../src/defs/consts/constellations';
import { constellation, orbits, STAR_SIGNS } from '../constellations';
import { type Family, fromTable, single } from '../family';
import { flatIcon, iconPicture } from '../icons';
import { crescent, star } from '../ornaments';
import { type MaterialName, type Quality, QUALITY, tone } from '../palette';
import { circle, clipped, group, path, radial, rect, shaded, slope, stop, text } from '../svg';
import { landscape, type SkyName } from './scenery';

/** A brass frame around a picture; its shadow takes the lowest 4 pixels. */
export const framed = (width: number, full: number, inner: string, radius = 16): string => {
  const height = full - 4;
  return (
    rect(0, 4, width, height, radius, '#070312', 'opacity=".45"') +
    rect(0, 0, width, height, radius, '#170d2c') +
    rect(1.5, 1.5, width - 3, height - 3, radius - 1.5, shaded([tone.b200, tone.b500])) +
    clipped(`<rect x="4.5" y="4.5" width="${width - 9}" height="${height - 9}" rx="${radius - 4}"/>`, inner)
  );
};

/** Star signs; 0 is a place without one. */
const starSign = (id: string, width: number, height: number) =>
  framed(
    width,
    height,
    rect(0, 0, width, height, 0, shaded(['#3f2f8a', '#1c1446'])) +
      circle(90, height / 2, 66, radial([stop(0, '#8f79e6', 0.6), stop(1, '#8f79e6', 0)])) +
      circle(90, height / 2, 62, 'none', `stroke="${tone.b400}" stroke-opacity=".7" stroke-width="2"`) +
      (id === '0'
        ? flatIcon('padlock', 64, height / 2 - 26, 52, '#8277c9')
        : id in CONSTELLATIONS
          ? group(40, height / 2 - 44, 0.18, constellation(id, 46, 12))
          : orbits(90, height / 2, 56)),
  );

const JOB_SKIES: Record<string, SkyName> = { 1: 'ember', 2: 'violet', 3: 'gold', 4: 'azure' };

const portraitSky = (sky: SkyName, width: number, height: number) => landscape(width, height, sky, 0.5);

/** Medals of the first places, with ribbons. */
const medal = (place: number, size: number) => {
  const [light, dark] = [
    ['#fff3c4', '#d9861c'],
    ['#ffffff', '#7d88b0'],
    ['#f6c9a0', '#8a4a24'],
    ['#c3b8ff', '#4a3d8c'],
  ][Math.min(place, 4) - 1];
  const half = size / 2;
  return (
    path(
      `M${half - 20} ${half} L${half - 26} ${size - 4} L${half - 10} ${size - 14} L${half} ${half} L${half + 10} ${size - 14} L${half + 26} ${size - 4} L${half + 20} ${half}Z`,
      shaded([tone.r400, tone.r600]),
      'stroke="#1b0e2c" stroke-width="3" stroke-linejoin="round"',
    ) +
    circle(half, half - 8, size * 0.33, '#1b0e2c') +
    circle(half, half - 8, size * 0.33 - 3, shaded([light, dark])) +
    circle(half, half - 8, size * 0.33 - 9, 'none', 'stroke="#fff" stroke-opacity=".55" stroke-width="2"') +
    text(half, half - 8, String(place), {
      size: size * 0.36,
      align: 'middle',
      outline: '#2a1445',
      outlineWidth: 5,
    })
  );
};

/** Places for star souls: defence, attack and the last one. */
const soulPlace = (color: readonly [string, string], state: 'lock' | 'open' | 'wear') => (size: number) => {
  const half = size / 2;
  const [light, dark] = state === 'lock' ? ['#8d87a3', '#3a3550'] : color;
  return (
    star(half, half, half - 2, dark, 'opacity=".55"') +
    circle(half, half, half * 0.72, '#170d2c') +
    circle(half, half, half * 0.72 - 3, shaded([light, dark])) +
    circle(
      half,
      half,
      half * 0.72 - 8,
      radial(state === 'wear' ? [light, dark, '#170d2c'] : ['#2c2358', '#150f2b']),
    ) +
    (state === 'lock' ? flatIcon('padlock', half - 20, half - 22, 40, '#dcd6ee') : '') +
    (state === 'open' ? star(half, half, 20, light, 'opacity=".5"') : '')
  );
};

const SOULS = { de: ['#9fd8ff', '#2253b4'], at: ['#ff9a9c', '#a81838'], fi: ['#ffd98a', '#b4701c'] } as const;

/** The colours that the cells of pets have at each rarity. */
const PET_GRADES: Record<string, Quality> = {
  0: 'white',
  1: 'green',
  2: 'blue',
  3: 'purple',
  4: 'orange',
  5: 'red',
};

const rankRow = (colors: string[]) => (width: number, height: number) =>
  rect(0, 4, width, height - 4, 16, '#0b0620', 'opacity=".45"') +
  rect(0, 0, width, height - 4, 16, shaded(colors)) +
  rect(3, 3, width - 6, height - 10, 13, shaded([tone.m50, tone.m100])) +
  rect(3, 3, 96, height - 10, 13, slope([stop(0, colors[0], 0.8), stop(1, colors[0], 0)], 0, 0, 96, 0));

export const CARDS: readonly Family[] = [
  { path: 'ui_grow/st_sp_bg_*.png', words: ['0', ...STAR_SIGNS], size: [560, 170], draw: starSign },
  single('ui_grow/fa_select.png', [180, 88], (w, h) =>
    rect(2, 2, w - 4, h - 6, 15, 'none', 'stroke="#fff3c4" stroke-width="4"'),
  ),
  fromTable(
    'ui_role/ct_ico_*.png',
    [110, 110],
    { 0: ['angel-wings', 'moon'], 1: ['batwing-emblem', 'ember'] } as Record<string, [string, MaterialName]>,
    (picture, size) => iconPicture(picture, size),
  ),
  fromTable('ui_partner/job_bg*.jpg', [130, 275], JOB_SKIES, portraitSky),
  fromTable('ui_role/quene_bg*.jpg', [120, 248], JOB_SKIES, portraitSky),
  fromTable('ui_shop/pet_bg_*.png', [190, 230], PET_GRADES, (quality, w, h) => {
    const { frame, back } = QUALITY[quality];
    return (
      rect(0, 4, w, h - 4, 18, '#070312', 'opacity=".45"') +
      rect(0, 0, w, h - 4, 18, '#170d2c') +
      rect(2, 2, w - 4, h - 8, 16, shaded(frame)) +
      rect(6, 6, w - 12, h - 16, 12, radial(back, 0.5, 0.36, 0.7)) +
      crescent(w / 2, h * 0.4, 62, '#fff', 'opacity=".12"')
    );
  }),
  // Behind a new pet, twice as large.
  {
    ...fromTable('ui_shop/pet_light_*.png', [180, 180], PET_GRADES, (quality, size) => {
      const [light, body] = QUALITY[quality].frame;
      const shine = [stop(0, light, 0.9), stop(0.45, body, 0.5), stop(0.75, body, 0.18), stop(1, body, 0)];
      return circle(size / 2, size / 2, size / 2, radial(shine));
    }),
    soft: true,
  },
  fromTable('ui_guild/gu_m_rank_*.png', [90, 90], { 1: 1, 2: 2, 3: 3 }, medal),
  fromTable(
    'ui_guild/gu_w_rank_*.png',
    [90, 90],
    { 0: 1, 1: 1, 2: 2, 3: 3, 4: 4, 5: 5, 6: 6, 7: 7, 8: 8 },
    medal,
  ),
  fromTable('ui_limit/mz_ra*.png', [90, 90], { 0: 1, 1: 2, 2: 3, 3: 4, 4: 5, 5: 6 }, medal),
  single('ui_guild/gu_rank_bg_1.png', [570, 90], rankRow(['#ffd257', '#b4701c'])),
  single('ui_guild/gu_rank_bg_2.png', [570, 90], rankRow(['#cfd6ea', '#7d88b0'])),
  single('ui_guild/gu_rank_bg_3.png', [570, 90], rankRow(['#e0a070', '#8a4a24'])),
  single('ui_guild/gu_rank_bg_4.png', [570, 90], rankRow(['#c4a46b', '#8c5718'])),
  ...Object.entries(SOULS).flatMap(([kind, color]) =>
    (['lock', 'open', 'wear'] as const).map((state) =>
      single(`ui_grow/ss_${kind}_${state}.png`, [140, 140], soulPlace(color, state)),
    ),
  ),
  single(
    'ui_right/ta_bg1.png',
    [560, 110],
    (w, h) =>
      rect(0, 0, w, h, 16, shaded([tone.b300, tone.b500])) +
      rect(3, 3, w - 6, h - 6, 13, shaded(['#fff6dc', '#fbe3b0'])),
  ),
  single(
    'ui_right/ta_bg2.png',
    [560, 110],
    (w, h) =>
      rect(0, 0, w, h, 16, shaded([tone.b400, tone.b600])) +
      rect(3, 3, w - 6, h - 6, 13, shaded([tone.m50, tone.m100])),
  ),
];
