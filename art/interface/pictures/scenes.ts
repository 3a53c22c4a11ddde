import { CONSTELLATIONS } from '../../../src/defs/consts/constellations';
import { constellation, orbits, STAR_SIGNS } from '../constellations';
import { type Family, fromTable, single, type Size } from '../family';
import { iconPicture } from '../icons';
import { nightSky, skyOverBar } from '../landscape';
import { crescent } from '../ornaments';
import { type MaterialName, tone } from '../palette';
import { strip } from '../surfaces';
import { circle, clipped, group, radial, rect, shaded, slope, stop, stroke, text } from '../svg';
import { glow, rays, resultMoon, resultRibbon, rewardBand } from '../stages';
import { landscape, SKIES, type SkyName } from './cards';
import { word } from './words';

/** A whole screen. Taller displays show it larger. */
const SCREEN: Size = [640, 1136];

type Scene = readonly [sky: SkyName, motif: string, material?: MaterialName];

/** The night of all pages in another colour, with one large faint sign of what the page is about, if that has room. */
function page([sky, motif]: Scene): string {
  const [light, middle, dark] = SKIES[sky];
  return (
    nightSky(motif.length + 3) +
    rect(0, 0, 640, 1136, 0, shaded([stop(0, middle, 0.45), stop(0.45, middle, 0.2), stop(1, dark, 0.2)])) +
    circle(320, 420, 330, radial([stop(0, light, 0.25), stop(1, light, 0)])) +
    // Between cards and rows a large sign would only look like smudges: pages full of them have none.
    (motif && crescent(330, 420, 230, '#fff', 'opacity=".07"')) +
    (motif && `<g opacity=".1">${group(200, 300, 1, iconPicture([motif, 'ivory'], 240, 0))}</g>`)
  );
}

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

/** A wide picture over a page: a landscape, what it is about, and room for words at the left. */
function banner([sky, motif, material = 'gold']: Scene, width: number, height: number, title = ''): string {
  const size = Math.min(height * 0.62, width * 0.36);
  const [x, y] = [width - size * 0.5 - width * 0.07, height * 0.5];
  return (
    landscape(width, height, sky, x / width) +
    circle(x, y, size * 0.72, radial([stop(0, '#fff3cf', 0.75), stop(1, '#fff3cf', 0)])) +
    group(x - size / 2, y - size / 2, 1, iconPicture([motif, material], size)) +
    (title && group(width * 0.04, height * 0.22, 1, word(width * 0.52, height * 0.4, title, 'gold', 52)))
  );
}

/** A paved terrace under the evening sky, for those who stand on it. Its lower corners are square. */
function terrace(width: number, height: number): string {
  const ground = height * 0.7;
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
  return clipped(
    `<path d="${corners}"/>`,
    landscape(width, ground * 1.16, 'rose', 0.5) +
      rect(0, ground, width, height - ground, 0, shaded([tone.n400, tone.n700])) +
      joints.join('') +
      rect(0, ground + 26, width, 2, 0, tone.n800, 'opacity=".6"') +
      rect(0, ground, width, 3, 0, tone.n300),
  );
}

const BANNER: Size = [640, 230];

/** As wide as the screen, with a rim like that of the bars where the page begins. */
const headBanner = (scene: Scene, width: number, height: number, title = ''): string =>
  banner(scene, width, height, title) +
  rect(0, height - 5, width, 5, 0, '#170d2c') +
  rect(0, height - 4, width, 3, 0, slope([tone.b600, tone.b400, tone.b600], 0, 0, width, 0));

/** Offers and events whose names the program or the activities know. */
const BANNERS: Record<string, readonly [Scene, title: string]> = {
  kaifu_equip: [['ember', 'anvil-impact', 'steel'], '装备评分'],
  kaifu_lvl: [['gold', 'rank-3', 'ember'], '小队等级'],
  mrkj_banner_1: [['leaf', 'present', 'leaf'], ''],
  mrkj_banner_2: [['azure', 'present', 'azure'], ''],
  mrkj_banner_3: [['violet', 'present', 'violet'], ''],
  mrkj_banner_4: [['rose', 'present', 'gold'], ''],
  carnival_banner_0: [['rose', 'party-popper', 'gold'], '嘉年华'],
  carnival_banner_1: [['gold', 'trophy', 'gold'], '嘉年华'],
  carnival_banner_2: [['azure', 'present', 'ruby'], '嘉年华'],
  carnival_banner_3: [['violet', 'shopping-bag', 'violet'], '嘉年华'],
  dream_text01: [['lagoon', 'fairy-wings', 'aqua'], '精灵副本双倍'],
  dream_text02: [['night', 'devil-mask', 'violet'], '深渊掉落双倍'],
  dream_text03: [['gold', 'coin-heap', 'gold'], '金币试炼双倍'],
  dream_text04: [['rose', 'paw-heart', 'ruby'], '宠物升星加成'],
  dream_text05: [['leaf', 'fairy', 'leaf'], '精灵暴击双倍'],
  dream_text06: [['violet', 'night-sleep', 'moon'], '异界掉落双倍'],
  activity_partner1: [['rose', 'crossed-swords', 'ruby'], '绯音的行囊'],
  activity_partner2: [['violet', 'lunar-wand', 'violet'], '星砂的行囊'],
  activity_partner3: [['gold', 'sun-spear', 'gold'], '曦光的行囊'],
  activity_pets: [['leaf', 'paw-heart', 'ruby'], '神宠羁绊'],
  activity_spending: [['azure', 'gems', 'azure'], '消耗返利'],
  activity_abyss: [['night', 'devil-mask', 'violet'], '深渊讨伐令'],
  activity_goddess: [['gold', 'angel-outfit', 'moon'], '守护女神令'],
  activity_lucky: [['lagoon', 'present', 'gold'], '幸运礼盒'],
  activity_alchemy: [['violet', 'round-bottom-flask', 'aqua'], '等价交换'],
  activity_bank: [['azure', 'strongbox', 'gold'], '莱斯银行'],
  activity_dragon: [['ember', 'spiked-dragon-head', 'ruby'], '屠龙远征'],
  activity_gift: [['rose', 'present', 'ruby'], '活动礼包'],
  activity_turntable: [['violet', 'cartwheel', 'gold'], '幸运转盘'],
  activity_fund: [['leaf', 'piggy-bank', 'gold'], '天命基金'],
  activity_card: [['azure', 'id-card', 'gold'], '特权卡'],
  activity_shop: [['ember', 'shopping-bag', 'ruby'], '限时特惠'],
  shop_market: [['violet', 'shop', 'gold'], '余烬城集市'],
  shop_gold: [['gold', 'coin-heap', 'gold'], '金币兑换'],
  shop_diamond: [['azure', 'cut-diamond', 'azure'], '钻石商店'],
  activity_recharge: [['gold', 'cut-diamond', 'azure'], '充值有礼'],
  activity_login: [['lagoon', 'calendar', 'aqua'], '登录有礼'],
  activity_exchange: [['leaf', 'swap-bag', 'leather'], '收集兑换'],
  activity_lottery: [['rose', 'lucky-ticket', 'leaf'], '幸运抽奖'],
  activity_contract: [['azure', 'angel-wings', 'moon'], '天使与恶魔'],
  activity_rank: [['ember', 'trophy', 'gold'], '冲榜大赛'],
  activity_target: [['gold', 'archery-target', 'ruby'], '七日目标'],
  activity_rate: [['violet', 'falling-star', 'gold'], '掉落翻倍'],
};

/** Packs that stand below each other, each with what it is about. */
const OFFERS: Record<string, readonly [Scene, title: string]> = {
  growth_30: [['leaf', 'swap-bag', 'leather'], '30级礼包'],
  growth_60: [['azure', 'key', 'gold'], '60级礼包'],
  growth_100: [['violet', 'feather', 'gold'], '100级礼包'],
  growth_150: [['ember', 'locked-chest', 'steel'], '150级礼包'],
  growth_200: [['rose', 'locked-chest', 'gold'], '200级礼包'],
  lucky_0: [['lagoon', 'present', 'azure'], '幸运礼盒'],
  lucky_1: [['gold', 'present', 'ruby'], '豪华礼盒'],
  alchemy_0: [['leaf', 'cauldron', 'steel'], '学徒的坩埚'],
  alchemy_1: [['violet', 'round-bottom-flask', 'aqua'], '术士的烧瓶'],
  alchemy_2: [['gold', 'scales', 'gold'], '贤者的天平'],
};

const DAYS: readonly Scene[] = [
  ['leaf', 'upgrade', 'leaf'],
  ['azure', 'crested-helmet', 'steel'],
  ['gold', 'anvil-impact', 'gold'],
  ['violet', 'gems', 'violet'],
  ['lagoon', 'fairy-wings', 'aqua'],
  ['rose', 'paw-heart', 'ruby'],
  ['ember', 'crossed-swords', 'ember'],
  ['night', 'star-formation', 'gold'],
];

const days = Object.fromEntries(DAYS.map((scene, i) => [i, scene]));
const entrusts = Object.fromEntries(
  [...DAYS, ...DAYS, ...DAYS].map(([sky], i): [number, Scene] => [i, [sky, 'tied-scroll', 'sand']]),
);

/** Behind the outcome of a fight: moon, ribbon with the word, and a band for the rewards. */
function result(won: boolean, title: string): string {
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

export const SCENES: readonly Family[] = [
  single('ui_bg/bg_forge.jpg', SCREEN, () => nightSky()),
  single('ui_bg/sky_over_bar.jpg', [640, 420], skyOverBar),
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
  ...Object.entries(BANNERS).map(([name, [scene, title]]) =>
    single(`ui_bg/${name}.jpg`, BANNER, (w, h) => headBanner(scene, w, h, title)),
  ),
  fromTable('ui_bg/offer_*.jpg', [608, 150], OFFERS, ([scene, title], w, h) => banner(scene, w, h, title)),
  fromTable('ui_bg/s7_rank_*.jpg', BANNER, days, (scene, w, h) => headBanner(scene, w, h, '排行冲刺')),
  fromTable('ui_bg/s7_task_*.jpg', BANNER, days, (scene, w, h) => headBanner(scene, w, h, '每日目标')),
  fromTable('ui_bg/entrust_gift*.jpg', [580, 220], entrusts, (scene, w, h) =>
    banner(scene, w, h, '紧急委托'),
  ),
  fromTable(
    'ui_bg/vip_mbanner*.jpg',
    [560, 200],
    Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i, DAYS[i % DAYS.length][0]])),
    (sky, w, h, level) => banner([sky, 'crown', 'gold'], w, h, `贵族 ${Number(level) + 1}`),
  ),
  {
    path: 'ui_bg/heart_bg_*.png',
    words: STAR_SIGNS,
    size: [560, 490],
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
  single('ui_city/statues_name.png', [170, 42], (w, h) => strip(w, h, '#0d0820', 0.9)),
];
