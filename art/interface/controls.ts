import {
  barFill,
  shieldFill,
  shieldTrack,
  type BarKind,
  barTrack,
  input,
  moneyPlate,
  moreBelow,
  scrollThumb,
  scrollTrack,
} from './bars';
import {
  backMark,
  button,
  type ButtonKind,
  type ButtonState,
  checkBox,
  chosenTab,
  crossMark,
  mark,
  minusMark,
  plusMark,
  radio,
  redDot,
  roundButton,
  type RoundKind,
  tab,
} from './buttons';
import {
  badge,
  cityBar,
  cityFoot,
  EMBER,
  heroBar,
  menuBar,
  menuFight,
  menuFightLight,
  menuTab,
  menuTabOn,
  playerBar,
  titleBar,
} from './hud';
import { icon } from './icons';
import { crescent, star } from './ornaments';
import { type MaterialName, tone } from './palette';
import { heroSlot, heroSlotChosen, rankPlace, ringRound, ringSquare, skillSlot, stepArrow } from './rims';
import type { SkinName } from './skins';
import { glow, heroWindow, pedestal, rays, resultMoon, resultRibbon, rewardBand } from './stages';
import {
  arrow,
  bubble,
  costStrip,
  dialog,
  frame,
  headingLine,
  night,
  paper,
  plate,
  seal,
  shade,
  titleRibbon,
  well,
} from './surfaces';
import { circle, group, rect, shaded, slope, stop, text } from './svg';

/** Draws one state of a skin into its size. */
export type DrawSkin = (width: number, height: number, state: number) => string;

const STATES: ButtonState[] = ['up', 'over', 'down'];

const plain =
  (kind: ButtonKind): DrawSkin =>
  (width, height, state) =>
    button(width, height, kind, STATES[state]);

const choice: DrawSkin = (width, height, state) =>
  state === 2
    ? group(0, 6, 1, shade(width, height - 16, 18, 0.62))
    : button(width, height, 'secondary', STATES[state]);

const marked =
  (sign: string): DrawSkin =>
  (width, height, state) =>
    button(width, height, 'secondary', STATES[state]) +
    group(width / 2, height / 2 - (state === 2 ? 0 : 3), 1, sign);

const round =
  (kind: RoundKind, sign = ''): DrawSkin =>
  (size, _, state) =>
    roundButton(size, sign, kind, STATES[state]);

const tabs: DrawSkin = (width, height, state) =>
  state === 2 ? chosenTab(width, height) : tab(width, height, state ? 'over' : 'up');

/** Below each other, the chosen one keeps its distance to both neighbours. */
const sideTabs: DrawSkin = (width, height, state) =>
  state === 2 ? group(0, 3, 1, chosenTab(width, height - 3)) : tabs(width, height, state);

const far = (way: number) =>
  [-9, 3].map((x) => mark(`M${x * way} -8 l${8 * way} 8 l${-8 * way} 8`, '#1d1440', '#fff', 5, 4)).join('');

const fill =
  (kind: BarKind): DrawSkin =>
  (width, height) =>
    barFill(width, height, kind);

const side =
  (name: string, material: MaterialName, caption: string): DrawSkin =>
  () =>
    badge(68, name, material, caption);

const fading = (...way: [number, number, number, number]) =>
  shaded([stop(0, tone.b500, 0), stop(0.5, tone.b500, 0.7), stop(1, tone.b500, 0)], ...way);

export const CONTROLS: Record<SkinName, DrawSkin> = {
  buttonEmber: plain('primary'),
  buttonViolet: plain('secondary'),
  buttonRose: plain('danger'),
  buttonGrey: plain('disabled'),
  buttonChoice: choice,
  buttonStart: plain('primary'),
  smallEmber: plain('primary'),
  smallViolet: plain('secondary'),
  smallRose: plain('danger'),
  smallGrey: plain('disabled'),
  miniEmber: plain('primary'),
  miniViolet: plain('secondary'),
  miniStill: plain('secondary'),

  stepLess: marked(minusMark(9)),
  stepMore: marked(plusMark(9)),
  stepLeast: marked(far(-1)),
  stepMost: marked(far(1)),

  back: round('night', backMark()),
  help: round('night', text(0, 0, '?', { size: 32, align: 'middle', outline: '#2a1445', outlineWidth: 5 })),
  close: round('rose', crossMark(9.5)),
  plus: round('brass', plusMark(7.5)),
  roundTool: round('night'),

  tab: tabs,
  tabSide: sideTabs,
  check: (size, _, state) => checkBox(size, state === 2 ? 'on' : STATES[state]),
  radio: (_width, _height, state) => radio(state === 2 ? 'on' : STATES[state]),
  input: (width, height) => input(width, height, '#8277c9'),
  inputFocus: (width, height) => input(width, height, '#ffb566'),

  vscroll: scrollTrack,
  vscrollBar: scrollThumb,
  vscrollMore: moreBelow,
  hscroll: scrollTrack,
  hscrollBar: scrollThumb,
  progressExp: barTrack,
  progressExpBar: fill('experience'),
  progressLife: barTrack,
  progressLifeBar: fill('health'),
  progressLow: barTrack,
  progressLowBar: fill('low'),
  progressLost: fill('lost'),
  progressFellow: barTrack,
  progressFellowBar: fill('fellow'),
  progressFoe: barTrack,
  progressFoeBar: fill('foe'),
  progressShield: shieldTrack,
  progressShieldBar: shieldFill,
  progressTask: barTrack,
  progressTaskBar: fill('task'),
  progressGuard: barTrack,
  progressGuardBar: fill('health'),
  progressBoss: barTrack,
  progressBossBar: fill('foe'),

  paper: (width, height) => paper(width, height),
  paperMoon: () =>
    crescent(84, 84, 82, '#e6cf9c', 'opacity=".55"') + star(108, 80, 26, '#e6cf9c', 'opacity=".55"'),
  night: (width, height) => night(width, height),
  well: (width, height) => well(width, height),
  shade: (width, height) => shade(width, height, 14, 0.62),
  dialog,
  messageBox: (width, height) => group(0, 30, 1, frame(width, height - 30)) + seal(width / 2, 33),
  ribbon: titleRibbon,
  plate: (width, height) => plate(width, height),
  money: moneyPlate,
  cost: (width, height) => costStrip(width, height, 124),
  redDot,

  headingLine: (width) => headingLine(width),
  lineAcross: (width, height) => rect(0, 0, width, height, 0, fading(0, 0, 1, 0)),
  lineDown: (width, height) => rect(0, 0, width, height, 0, fading(0, 0, 0, 1)),
  arrow,
  previous: (width, height) => stepArrow(width, height, -1),
  next: (width, height) => stepArrow(width, height, 1),
  bubble: (width, height) => bubble(width, height, [tone.m50, tone.m100], tone.b600),
  veil: (width, height) => rect(0, 0, width, height, 0, '#0a0518', 'opacity=".74"'),
  maskRound: (size) => circle(size / 2, size / 2, size / 2, '#fff'),
  maskSquare: (width, height) => rect(0, 0, width, height, 12, '#fff'),
  maskLine: (width, height) =>
    rect(0, 0, width, height, 0, slope([stop(0, '#fff'), stop(1, '#fff', 0)], width - 32, 0, width, 0)),

  titleBar,
  playerBar,
  cityBar,
  cityFoot,
  headerFade: (width, height) =>
    rect(0, 0, width, height, 0, shaded([stop(0, '#0f1640', 0.62), stop(1, '#0f1640', 0)])),
  heroBar,
  menuBar,
  menuFight: () => menuFight('crossed-swords', '战斗'),
  menuFightOn: () => menuFight('crossed-swords', '战斗', EMBER),
  menuRole: () => menuTab('crested-helmet', '角色'),
  menuRoleOn: () => menuTabOn('crested-helmet', '角色'),
  menuPartner: () => menuTab('wing-cloak', '伙伴'),
  menuPartnerOn: () => menuTabOn('wing-cloak', '伙伴'),
  menuMake: () => menuTab('anvil-impact', '锻造'),
  menuMakeOn: () => menuTabOn('anvil-impact', '锻造'),
  menuPromote: () => menuTab('star-formation', '提升'),
  menuPromoteOn: () => menuTabOn('star-formation', '提升'),
  menuBag: () => menuTab('knapsack', '背包'),
  menuBagOn: () => menuTabOn('knapsack', '背包'),
  menuShop: () => menuTab('shop', '商店'),
  menuShopOn: () => menuTabOn('shop', '商店'),
  menuFightLight,
  chatLine: (width, height) =>
    shade(width, height, 21, 0.72, '#a99ff0') + icon('chat-bubble', 9, 6, 30, 'aqua', '#0d0820', 22),
  taskBox: (width, height) => shade(width, height, 20, 0.8, '#c9a45a'),
  ringRound: (size) => ringRound(size),
  ringSquare: (size) => ringSquare(size),
  ringBoss: (size) => ringRound(size, 8),
  heroSlot,
  heroSlotChosen,

  hudMercenary: side('shaking-hands', 'sand', '佣兵'),
  hudDuel: side('crossed-axes', 'ember', 'PK'),
  hudDungeon: side('dungeon-gate', 'azure', '副本'),
  hudBoss: side('spiked-dragon-head', 'ruby', 'BOSS'),
  hudAbyss: side('magic-portal', 'violet', '魔域'),
  hudCity: side('elven-castle', 'gold', '主城'),
  hudMail: side('envelope', 'sand', '邮件'),
  hudTask: side('checklist', 'aqua', '任务'),
  hudAchievement: side('laurels-trophy', 'gold', '成就'),
  hudInvite: side('share', 'leaf', '邀请'),
  hudRecord: side('film-projector', 'ruby', '录像'),
  hudStop: side('stop-sign', 'ruby', '停止'),
  hudSave: side('save', 'azure', '保存'),
  hudShare: side('share', 'aqua', '分享'),
  hudLeave: side('exit-door', 'sand', '退出'),
  hudRank: side('trophy', 'gold', '排行'),
  hudReward: side('present', 'ruby', '奖励'),
  hudInspire: side('bugle-call', 'gold', '鼓舞'),
  toolPets: () => badge(72, 'paw', 'gold', '宠物店'),
  toolInherit: () => badge(72, 'backpack', 'sand', '传承包'),
  toolContract: () => badge(72, 'angel-wings', 'moon', '契约', { face: [tone.b400, tone.b600] }),
  toolProperties: () => badge(72, 'scroll-quill', 'sand', '属性'),
  toolDetails: () => badge(72, 'magnifying-glass', 'aqua', '详情'),

  rankPlace: () => rankPlace(0),
  skillSlot: () => skillSlot(false),
  skillSlotLocked: () => skillSlot(true),
  ribbonVictory: () => resultRibbon('ember'),
  ribbonDefeat: () => resultRibbon('violet'),
  moonVictory: () => resultMoon(true),
  moonDefeat: () => resultMoon(false),
  moonGrade: () => resultMoon(true, false),
  rays,
  glow,
  rewardBand,
  heroWindow,
  pedestal,
};
