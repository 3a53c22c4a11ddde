import type { MaterialName } from '../palette';
import { type Family, fromTable, single } from '../family';
import { activity, badge } from '../hud';
import { iconPicture } from '../icons';
import { roundButton } from '../buttons';
import { circle, group, rect, shaded, text } from '../svg';
import { tone } from '../palette';

/** Faces of the activity pictures. */
const FACES = {
  rose: ['#ff9aa0', '#a8254a'],
  lagoon: ['#8ff0dc', '#1d7f86'],
  brass: ['#ffd98a', '#c7621f'],
  violet: ['#d3a8ff', '#5a2ba8'],
  azure: ['#a8e6ff', '#2253b4'],
  ember: ['#ffc27a', '#b3401c'],
  leaf: ['#c9ff9e', '#2f8f45'],
  night: ['#a99ff0', '#3b3078'],
};

type Entry = readonly [icon: string, face: keyof typeof FACES, caption: string];

const MENU: Record<string, Entry> = {
  mainAct: ['party-popper', 'brass', '精彩活动'],
  limitAct: ['hourglass', 'ember', '限时'],
  goddrop2: ['swap-bag', 'leaf', '兑换'],
  changeName: ['quill-ink', 'azure', '改名'],
  code: ['ticket', 'lagoon', '兑换码'],
  fans: ['three-friends', 'rose', '粉丝团'],
  binding: ['linked-rings', 'azure', '绑定'],
  shortcut: ['house', 'leaf', '收藏'],
  guildBattle: ['swords-emblem', 'rose', '遗迹争夺战'],
  fish: ['fishing-pole', 'azure', '钓鱼'],
  worldBoss: ['spiked-dragon-head', 'ember', '世界BOSS'],
  rank: ['trophy', 'brass', '排行榜'],
  sign: ['calendar', 'lagoon', '签到'],
  setting: ['gears', 'night', '设置'],
  notice: ['newspaper', 'brass', '公告'],
  advice: ['discussion', 'azure', '客服'],
  guildGift: ['present', 'violet', '行会礼包'],
  firstRecharge: ['present', 'rose', '首充'],
  feeding: ['cat', 'brass', '投喂'],
  lvGift: ['upgrade', 'leaf', '等级礼包'],
  dropRate: ['falling-star', 'violet', '掉落翻倍'],
  dayLimit: ['price-tag', 'ember', '每日特惠'],
  weekShop: ['shopping-bag', 'leaf', '特惠'],
  everyday: ['coin-heap', 'brass', '每日充值'],
  turntable: ['cartwheel', 'violet', '转盘'],
  rechargeGift: ['cut-diamond', 'azure', '成长礼包'],
  rebate: ['return-arrow', 'leaf', '返利'],
  sevenTarget: ['archery-target', 'rose', '七日目标'],
  lottery: ['lucky-ticket', 'leaf', '抽奖'],
  contract: ['angel-wings', 'azure', '契约'],
  collect: ['jigsaw-piece', 'violet', '屠龙'],
  fitPlan: ['biceps', 'ember', '健身'],
  pool: ['gems', 'azure', '衣橱'],
  carnival: ['party-popper', 'rose', '嘉年华'],
  heroGift: ['crested-helmet', 'brass', '伙伴礼包'],
  online: ['stopwatch', 'lagoon', '在线抽奖'],
  recruit: ['cartwheel', 'ember', '招募'],
  luckyBox: ['present', 'lagoon', '幸运礼盒'],
};

/** Events that take the middle of the battle view. */
const EVENTS: Record<string, readonly [icon: string, MaterialName]> = {
  fm_noble: ['crown', 'gold'],
  fm_job: ['crested-helmet', 'steel'],
  fm_godness: ['angel-outfit', 'moon'],
  fm_guildBattle: ['swords-emblem', 'ember'],
  fm_syshop: ['swap-bag', 'violet'],
  fm_maze: ['maze', 'azure'],
  fm_fishing: ['fishing-pole', 'aqua'],
  fm_devil: ['devil-mask', 'ruby'],
};

const BUFFS: Record<string, readonly [icon: string, MaterialName]> = {
  speed: ['wingfoot', 'leaf'],
  sprite: ['upgrade', 'aqua'],
  week: ['id-card', 'gold'],
  month: ['id-card', 'azure'],
  alchemist: ['crown', 'ember'],
};

const CITY: Record<string, readonly [icon: string, MaterialName, caption: string]> = {
  noble: ['crown', 'gold', '贵族'],
  guild: ['swords-emblem', 'ember', '行会'],
  tower: ['white-tower', 'azure', '探险'],
  boss: ['spiked-dragon-head', 'ruby', 'BOSS'],
  arena: ['trophy', 'gold', '竞技'],
  godness: ['angel-outfit', 'moon', '女神'],
};

/** "on" or "off" as a word on the rim of the toggle. */
const toggle = (on: boolean) => () =>
  badge(
    72,
    'cycle',
    on ? 'leaf' : 'ivory',
    on ? '自动中' : '自动',
    on ? {} : { face: ['#7f7996', '#55506a'] },
  );

export const MENUS: readonly Family[] = [
  fromTable('ui_comm3/ico_mi_*.png', [76, 74], MENU, ([name, face, caption]) =>
    group(4, 0, 1, activity(name, FACES[face], caption)),
  ),
  fromTable(
    'ui_comm3/fm_*.png',
    [92, 92],
    Object.fromEntries(Object.entries(EVENTS).map(([name, picture]) => [name.slice(3), picture])),
    ([name, material], size) =>
      roundButton(size, group(-26, -27, 1, iconPicture([name, material], 52)), 'ember'),
  ),
  fromTable(
    'ui_comm1/bf_*.png',
    [44, 44],
    BUFFS,
    (picture, size) =>
      rect(0, 0, size, size, 12, '#1b0e2c') +
      rect(2, 2, size - 4, size - 4, 10, shaded([tone.b200, tone.b500])) +
      rect(4, 4, size - 8, size - 8, 8, shaded(['#7264c6', '#342a70'])) +
      // Its lower part belongs to a caption.
      group(8, 3, 1, iconPicture(picture, 28)),
  ),
  fromTable('ui_comm1/qu_*.png', [84, 84], CITY, ([name, material, caption]) =>
    badge(72, name, material, caption),
  ),
  single('ui_comm1/am_bg.png', [42, 42], (size) => roundButton(size, '', 'brass')),
  single('ui_comm1/auto_open.png', [84, 84], toggle(true)),
  single('ui_comm1/auto_close.png', [84, 84], toggle(false)),
  single('ui_comm1/fy_rechage1.png', [92, 92], () =>
    badge(80, 'present', 'ruby', '首充', { face: ['#ffd98a', '#c7621f'] }),
  ),
  single('ui_comm1/fy_rechage2.png', [92, 92], () =>
    badge(80, 'cut-diamond', 'azure', '充值', { face: ['#ffd98a', '#c7621f'] }),
  ),
  single('ui_left/en_look.png', [84, 84], () => badge(72, 'magnifying-glass', 'aqua', '查看')),
  single('ui_left/en_done.png', [84, 84], () =>
    badge(72, 'check-mark', 'leaf', '完成', { face: ['#ffb566', '#a8381c'] }),
  ),
  single('ui_left/al_house.png', [92, 92], () => badge(80, 'coffee-cup', 'sand', '咖啡厅')),
  single('ui_role/aby_res.png', [84, 84], () => badge(72, 'sonic-boom', 'moon', '共鸣')),
  single('ui_role/aby_res_act.png', [84, 84], () =>
    badge(72, 'sonic-boom', 'gold', '共鸣', { face: ['#b77bf2', '#4a1f8c'] }),
  ),
  single('ui_grow/fa_pray.png', [84, 84], () => badge(72, 'prayer', 'moon', '祈愿')),
  single('ui_grow/fa_awaken.png', [84, 84], () => badge(72, 'fairy-wings', 'aqua', '觉醒')),
  single('ui_grow/fa_show.png', [84, 84], () => badge(72, 'fairy', 'leaf', '显示')),
  single('ui_grow/fa_hide.png', [84, 84], () =>
    badge(72, 'fairy', 'ivory', '隐藏', { face: ['#7f7996', '#55506a'] }),
  ),
  single('ui_guild/gu_search.png', [84, 84], () => badge(72, 'magnifying-glass', 'azure', '')),
  single('ui_guild/gu_create.png', [84, 84], () => badge(72, 'swords-emblem', 'gold', '')),
  single('ui_bg/ico_notice_t_1.png', [250, 130], (w, h) =>
    noticeBoard(w, h, 'newspaper', 'azure', '系统公告'),
  ),
  single('ui_bg/ico_notice_t_2.png', [250, 130], (w, h) =>
    noticeBoard(w, h, 'party-popper', 'gold', '活动公告'),
  ),
];

function noticeBoard(
  width: number,
  height: number,
  name: string,
  material: MaterialName,
  caption: string,
): string {
  return (
    rect(0, 4, width, height - 4, 18, '#070312', 'opacity=".45"') +
    rect(0, 0, width, height - 4, 18, shaded([tone.b200, tone.b500])) +
    rect(4, 4, width - 8, height - 12, 15, shaded(['#7264c6', '#2c2260'])) +
    circle(62, height / 2 - 2, 44, '#fff', 'opacity=".12"') +
    group(28, height / 2 - 36, 1, iconPicture([name, material], 68)) +
    text(118, height / 2 - 2, caption, { size: 27, outline: '#1a0f30', outlineWidth: 6, spacing: 1 })
  );
}
