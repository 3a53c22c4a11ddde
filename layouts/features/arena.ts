/*
 * Describes the arena's screens as plain data: calls to the kit's builders run once, when the
 * module loads, and their results form one exported array. A list names the view of its cells by a
 * string, such as 'ArenaItem' in 'ArenaMain', so the name in the list and the name of the cell
 * must change together. The same holds for the log, the ranking and the reward table. Names
 * beginning with m_ mark what can be filled or switched later, while pieces with an empty first
 * argument keep the words and pictures given here. The reward amounts share one helper, which
 * takes the two member names.
 */
import { btn, coin, img, rich, tapArea, txt } from '../kit/controls';
import { alt, card, col, hbox, list, row } from '../kit/groups';
import { portrait } from '../kit/portrait';
import { placeMark } from '../kit/placeMark';
import { SAMPLE } from '../kit/samples';
import { close, dialog, page, rowCell, title, view } from '../kit/templates';

/** Reward amounts beside their pictures. */
const rewards = (first: string, second: string) =>
  row(
    { gap: 6 },
    coin('', 'gold'),
    txt(first, '', { look: 'value', w: 96, sample: '12.5万' }),
    coin('', 'horn'),
    txt(second, '', { look: 'value', w: 80, sample: '300' }),
  );

/**
 * Built once and taken apart in 'ArenaRankItem', where its plain, badge and number parts are laid
 * in that order, before the column with the name. They are three separate pieces, so a cell that
 * wants the mark must list each of them. Both arguments are 10. The portrait of that cell begins
 * at 76 and is 92 wide, so it ends at 168; the column's pad of 178 leaves 10 more before the text.
 * Whoever widens the portrait or moves it to the right has to raise that pad by as much, or the
 * name runs into the picture.
 */
const arenaPlace = placeMark(10, 10);

/**
 * Sizes here depend on each other. In 'ArenaMain' the list ends at 322 + 690 = 1012, 8 above the
 * buttons at 1020. In 'ArenaItem' the tap area reaches from 390 to 390 + 155 = 545, the cell's
 * right edge, over its full height of 140. The sweep button starts hidden and shares its place
 * with the challenge button. 'ArenaRank' calls the reward helper twice, so the player's own
 * amounts need other member names than the leader's. In 'ArenaRewardItem' the texts take 204 + 110
 * + 110 = 424 and four gaps 24, which leaves 52 of 500 for both coins.
 */
export const arena = [
  page(
    'ArenaMain',
    { pad: 0, menu: false },
    img('', 'night', { x: 47, y: 98, w: 545, h: 172 }),
    img('', 'glow', { x: 51, y: 122, w: 124, h: 124, props: { alpha: 0.7 } }),
    img('', 'ui_task/task_5.png', { x: 67, y: 138, w: 92, h: 92 }),
    txt('', '挑战次数：', { x: 180, y: 150, h: 30, look: 'note' }),
    txt('m_txt_Times', '', { x: 282, y: 150, w: 140, h: 30, look: 'value', sample: '5/10' }),
    txt('m_txt_CDTime', '', { x: 180, y: 184, w: 250, h: 28, look: 'small', sample: '00:12:30后恢复1次' }),
    txt('m_txt_MyRank', '', { x: 180, y: 108, w: 250, h: 38, look: 'head', sample: '我的排名：128' }),
    coin('', 'horn', { x: 180, y: 218, w: 30, h: 30 }),
    txt('m_txt_MyCup', '', { x: 216, y: 218, w: 140, h: 30, look: 'value', sample: '3600' }),
    txt('m_txt_RefreshCd', '', {
      x: 296,
      y: 1094,
      w: 292,
      h: 30,
      look: 'small',
      text: 'center',
      sample: '00:30后可更换对手',
    }),
    txt('m_txt_BuyTimes', '', {
      x: 300,
      y: 280,
      w: 292,
      h: 34,
      look: 'note',
      text: 'right',
      sample: '可购买次数：8/12',
    }),
    list('m_list_Battle', 'ArenaItem', { x: 47, y: 322, w: 560, h: 690, gap: 10 }),
    btn('', '排行榜', { name: 'Rank', role: 'small', x: 442, y: 114 }),
    btn('', '兑换', { name: 'Exchange', role: 'small', x: 442, y: 190 }),
    btn('', '换一批', { name: 'Refresh', role: 'second', x: 342, y: 1020 }),
    btn('', '战斗记录', { name: 'Record', role: 'second', x: 98, y: 1020 }),
    txt('', '可挑战', { x: 47, y: 280, h: 34, look: 'subHead' }),
  ),

  rowCell(
    'ArenaItem',
    { w: 545, h: 140 },
    col(
      { grow: 1, gap: 2, pad: [0, 0, 0, 116] },
      txt('m_txt_Name', '', { look: 'subHead', w: 250, sample: 'Lv.86 星月旅人' }),
      portrait('m_img_Avatar', 108, { x: 16, y: 16 }),
      txt('m_txt_Rank', '', { look: 'note', w: 250, sample: '排名：127' }),
      txt('m_txt_Combat', '', { look: 'value', w: 250, sample: '战斗力：128.6万' }),
    ),
    // The button's upper corner lies under the red dot.
    col(
      { gap: 6, across: 'center', pad: [0, 0, 28, 0] },
      hbox(
        'm_grp_Res',
        { gap: 4 },
        txt('', '消耗', { look: 'small' }),
        coin('', 'diamond', { w: 24, h: 24 }),
        txt('m_txt_Cost', '', { look: 'small', sample: '50' }),
      ),
      tapArea('m_img_Battle', 'Battle', { x: 390, y: 0, w: 155, h: 140 }),
      alt(
        {},
        btn('m_btn_Battle', '挑战', { role: 'go' }),
        btn('m_btn_Sweep', '扫荡一次', { role: 'small', hidden: true }),
      ),
    ),
  ),

  dialog(
    'ArenaLog',
    { h: 760 },
    title('m_txt_Title', '战斗记录'),
    list('m_list_Log', 'ArenaLogItem', { w: 510, grow: 1 }),
    close(),
  ),

  view(
    'ArenaLogItem',
    { w: 510, h: 80, surface: 'night' },
    col(
      { w: 510, gap: 2, across: 'stretch' },
      txt('m_txt_Time', '', { look: 'small', sample: '3小时前' }),
      rich('m_div_Des', {
        w: 500,
        lines: 2,
        sample: '你挑战了 <span color="#7ff0ec">星野</span>，大获全胜！',
      }),
    ),
  ),

  page(
    'ArenaRank',
    { menu: false },
    card(
      'night',
      { w: 550 },
      img('', 'ui_comm2/rank_ico1.png', { x: 55, y: 106, w: 54, h: 60 }),
      img('m_img_Role', '', { x: 99, y: 100, w: 115, h: 132, sample: SAMPLE.hero }),
      col(
        { gap: 6, pad: [0, 0, 0, 180] },
        txt('m_txt_Name', '', { look: 'head', w: 330, sample: '银月守望者' }),
        row(
          {},
          txt('', '战斗力：', { look: 'note' }),
          txt('m_txt_Combat', '', { look: 'value', w: 200, sample: '982.4万' }),
        ),
        row({}, txt('', '结算奖励：', { look: 'note' }), rewards('m_txt_Item1', 'm_txt_Item2')),
      ),
    ),
    row(
      { w: 608, grow: 1, pad: [0, 0, 0, 29], across: 'stretch' },
      list('m_list_Rank', 'ArenaRankItem', { w: 574, gap: 10 }),
    ),
    card(
      'night',
      { w: 550, pad: [12, 16, 12, 20], across: 'stretch' },
      row(
        { along: 'spread' },
        txt('', '我的排名：', { look: 'note' }),
        txt('m_txt_MyRank', '', { look: 'value', w: 84, sample: '128' }),
        rewards('m_txt_MyItem1', 'm_txt_MyItem2'),
        btn('', '', { name: 'Info', skin: 'help' }),
      ),
    ),
  ),

  rowCell(
    'ArenaRankItem',
    { w: 550, h: 120 },
    arenaPlace.plain,
    arenaPlace.badge,
    arenaPlace.number,
    col(
      { grow: 1, gap: 2, pad: [0, 0, 0, 178] },
      txt('m_txt_Name', '', { look: 'subHead', w: 320, sample: '长名字的冒险者' }),
      portrait('m_img_Avatar', 92, { x: 76, y: 14 }),
      row(
        {},
        txt('', '战斗力:', { look: 'note' }),
        txt('m_txt_Conbat', '', { look: 'value', w: 200, sample: '886.1万' }),
      ),
      row({}, txt('', '结算奖励：', { look: 'note' }), rewards('m_txt_Item1', 'm_txt_Item2')),
    ),
  ),

  dialog(
    'ArenaReward',
    { h: 800 },
    title('', '竞技场奖励'),
    row(
      { w: 500, across: 'center' },
      txt('', '排名', { look: 'gold', w: 180, text: 'center' }),
      txt('', '奖励', { look: 'gold', grow: 1, text: 'center' }),
    ),
    list('m_list_Reward', 'ArenaRewardItem', { w: 500, grow: 1, gap: 8 }),
    txt('', '排名奖励每日0点结算\n结算后1小时内通过邮件发放', {
      look: 'note',
      text: 'center',
      wrap: true,
      w: 500,
    }),
    btn('', '确定', { name: 'sure' }),
  ),

  view(
    'ArenaRewardItem',
    { surface: 'night' },
    row(
      { w: 500, h: 40, gap: 6 },
      txt('m_txt_Rank', '', { w: 204, text: 'center', sample: '第1001-100000名' }),
      coin('', 'gold'),
      txt('m_txt_Gold', '', { look: 'value', w: 110, sample: '25万' }),
      coin('', 'horn'),
      txt('m_txt_Prestige', '', { look: 'value', w: 110, sample: '800' }),
    ),
  ),
];
