/*
 * Draws the backgrounds of whole screens, the panels behind the outcome of a fight, and small
 * plates and strips. SCENES lists them as families, each with a path, a size and a function that
 * draws it, and takes in the horizons and the pictures over bars from their own modules. Pages
 * share one night sky tinted by a named colour, and outcomes share one layout that differs by
 * victory and title. Nearly everything is put together from helpers that return SVG strings, with
 * later ones on top.
 */
import { CONSTELLATIONS } from '../../../src/defs/consts/constellations';
import { constellation, orbits, STAR_SIGNS } from '../constellations';
import { type Family, fromTable, single, type Size } from '../family';
import { iconPicture } from '../icons';
import { nightSky } from '../landscape';
import { crescent } from '../ornaments';
import { tone } from '../palette';
import { strip } from '../surfaces';
import { circle, clipped, group, radial, rect, shaded, stop, stroke, text } from '../svg';
import { glow, rays, resultMoon, resultRibbon, rewardBand } from '../stages';
import { HORIZONS } from './horizon';
import { OVER_BARS } from './overBars';
import { landscape, SKIES, type SkyName } from './scenery';

/** A whole screen. Taller displays show it larger. */
const SCREEN: Size = [640, 1136];

type Scene = readonly [sky: SkyName, motif: string];

/** The night of all pages in another colour, with one large faint sign of what the page is about, if that has room. */
function page([sky, motif]: Scene): string {
  const [light, middle, dark] = SKIES[sky];
  // The sky is tinted by half-transparent layers, strongest at the top for the middle colour, so
  // its stars still show through. The sign comes last and is very faint, since the contents of the
  // page lie over it.
  return (
    nightSky(motif.length + 3) +
    rect(0, 0, 640, 1136, 0, shaded([stop(0, middle, 0.45), stop(0.45, middle, 0.2), stop(1, dark, 0.2)])) +
    circle(320, 420, 330, radial([stop(0, light, 0.25), stop(1, light, 0)])) +
    // Between cards and rows a large sign would only look like smudges: pages full of them have none.
    (motif && crescent(330, 420, 230, '#fff', 'opacity=".07"')) +
    (motif && `<g opacity=".1">${group(200, 300, 1, iconPicture([motif, 'ivory'], 240, 0))}</g>`)
  );
}

/**
 * The keys are file names: bg_heart becomes ui_bg/bg_heart.jpg.
 */
const PAGES: Record<string, Scene> = {
  bg_heart: ['night', 'star-prominences'],
  magister_bg: ['violet', ''],
  pet_trader_bg: ['leaf', ''],
  pet_trader_bg1: ['lagoon', ''],
  employ_wtask: ['azure', ''],
  sign_bg: ['azure', ''],
  sign_bg1: ['gold', ''],
  sign_bg2: ['violet', ''],
  sign_bg3: ['rose', ''],
};

/** A paved terrace under the evening sky, for those who stand on it. Its lower corners are square. */
function terrace(width: number, height: number): string {
  const ground = height * 0.7;
  // Joints are 52 apart at the back and 84 at the front, which makes the floor look deep. The
  // outer ones leave the picture: at a width of 476 the first runs from 30 to -98, and the clip
  // cuts it off.
  const joints = Array.from({ length: 9 }, (_, i) => {
    const aside = i - 4;
    return stroke(
      `M${width / 2 + aside * 52} ${ground}L${width / 2 + aside * 84} ${height}`,
      tone.n800,
      2,
      'opacity=".6"',
    );
  });
  const corners = `M0 ${height}V14A14 14 0 0 1 14 0H${width - 14}A14 14 0 0 1 ${width} 14V${height}Z`;
  // The landscape is made 16% taller than the part that stays visible, and the floor then covers
  // its lower end, so no gap can show between them.
  return clipped(
    `<path d="${corners}"/>`,
    landscape(width, ground * 1.16, 'rose', 0.5) +
      rect(0, ground, width, height - ground, 0, shaded([tone.n400, tone.n700])) +
      joints.join('') +
      rect(0, ground + 26, width, 2, 0, tone.n800, 'opacity=".6"') +
      rect(0, ground, width, 3, 0, tone.n300),
  );
}

/** Behind the outcome of a fight: moon, ribbon with the word, and a band for the rewards. */
function result(won: boolean, title: string): string {
  // Rays and glow are there only after a victory and lie behind the moon. The ribbon comes after
  // the band because it overlaps its upper edge, and the title is last. All positions are meant
  // for a picture 640 wide.
  return (
    (won ? group(120, -20, 1, rays(400)) + group(200, 60, 1.2, glow(200)) : '') +
    group(190, 47, 1, resultMoon(won)) +
    rewardBandAt(352, 370) +
    group(80, 300, 1, resultRibbon(won ? 'ember' : 'violet')) +
    text(320, 333, title, {
      size: 38,
      align: 'middle',
      fill: '#fffaf0',
      outline: won ? '#84290c' : '#221a4a',
      outlineWidth: 8,
      spacing: 12,
    })
  );
}

const rewardBandAt = (y: number, height: number) => group(0, y, 1, rewardBand(640, height));

const NOTICE = [
  '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
  '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
];

/**
 * The two lines stand at 28% and 74% of the height, which is 16.8 and 44.4 on a plate of 60. A
 * third would fall at 120%, outside the picture.
 */
const notice = (width: number, height: number) =>
  NOTICE.map((line, i) =>
    text(width / 2, height * (0.28 + i * 0.46), line, {
      size: 16,
      align: 'middle',
      fill: '#d9d3f7',
      outline: '#17103f',
      outlineWidth: 3,
    }),
  ).join('');

/**
 * In the plates made of nested rectangles the corner radius shrinks by as much as the inset, for
 * example from 12 to 10.5 at an inset of 1.5. This keeps the border equally wide around the
 * corners.
 */
export const SCENES: readonly Family[] = [
  single('ui_bg/bg_forge.jpg', SCREEN, () => nightSky()),
  ...HORIZONS,
  ...OVER_BARS,
  single('ui_bg/champions.png', [476, 256], terrace),
  ...Object.entries(PAGES).map(([name, scene]) => single(`ui_bg/${name}.jpg`, SCREEN, () => page(scene))),
  fromTable(
    'ui_bg/fairy_bg*.jpg',
    SCREEN,
    { 1: ['ember', 'fairy'], 2: ['violet', 'fairy'], 3: ['leaf', 'fairy'], 4: ['azure', 'fairy'] } as Record<
      string,
      Scene
    >,
    page,
  ),
  {
    path: 'ui_bg/heart_bg_*.png',
    words: STAR_SIGNS,
    size: [560, 490],
    // Signs without an entry in CONSTELLATIONS get orbits instead. Their centre, 280 and 245, is
    // that of the picture, so a new size needs new numbers here.
    draw: (id) => (id in CONSTELLATIONS ? constellation(id, 13, 3) : orbits(280, 245, 230)),
  },
  ...['battle_win_bg2', 'battle_win_bg3'].map((name) =>
    single(`ui_bg/${name}.png`, [640, 740], () => result(true, '胜利')),
  ),
  ...['battle_fail_bg1', 'battle_fail_bg2', 'battle_fail_bg3'].map((name) =>
    single(`ui_bg/${name}.png`, [640, 740], () => result(false, '失败')),
  ),
  single('ui_bg/battle_end_bg.png', [640, 740], () => result(false, '战斗结束')),
  single(
    'ui_bg/ccenter3.jpg',
    [924, 570],
    (w, h) =>
      rect(0, 0, w, h, 0, '#000') +
      `<g transform="translate(${w / 2} ${h / 2}) scale(1 .6)">${circle(0, 0, 460, radial([stop(0, '#d9a85a'), stop(0.45, '#6b4219'), stop(1, '#000')]))}</g>`,
  ),
  single('ui_index/index_tips.png', [560, 60], notice),
  single('ui_index/index_tips2.png', [560, 60], notice),

  single('ui_comm1/s9_bg24.png', [400, 50], (w, h) => strip(w, h, '#0d0820', 0.88)),
  single('ui_comm1/msg_tip_bg.png', [560, 54], (w, h) => strip(w, h, '#0d0820', 0.88)),
  single(
    'ui_comm1/combat_tip_bg.png',
    [64, 36],
    (w, h) => rect(0, 0, w, h, 12, tone.b500) + rect(1.5, 1.5, w - 3, h - 3, 10.5, tone.n900),
  ),
  single('ui_comm1/battle_load.png', [640, 130], (w, h) => strip(w, h, '#1c1442', 0.95)),
  single(
    'ui_comm1/s9_po0.png',
    [150, 150],
    (w, h) =>
      rect(0, 0, w, h, 18, '#170d2c') +
      rect(1.5, 1.5, w - 3, h - 3, 16.5, shaded([tone.b200, tone.b500])) +
      rect(4.5, 4.5, w - 9, h - 9, 13.5, shaded(['#463a88', '#2a2159'])),
  ),
  single(
    'ui_city/statues_name.png',
    [170, 32],
    (w, h) =>
      rect(0, 0, w, h, 10, '#1b0e2c') +
      rect(1.5, 1.5, w - 3, h - 3, 8.5, shaded([tone.b200, tone.b500])) +
      rect(3.5, 3.5, w - 7, h - 7, 6.5, '#241a52'),
  ),
];
