/*
 * Builds the screens that close a fight. Each goes through `result`, which hands its builder two
 * heights: `top`, from which the contents are measured, and `foot`, where the buttons stand.
 * Several outcomes of one fight lie over each other in the same room, and those that start hidden
 * wait for the screen's code to show them and to hide their counterparts. Helpers supply the parts
 * that recur, such as reward lists, dividing lines and hints after a defeat. Some of them place
 * things by fixed heights and so fit only into a box that itself begins at `top`.
 */
import { btn, coin, img, txt } from '../../kit/controls';
import { box, carrying, col, hbox, list, type ListOptions, row, tool, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { result } from '../../kit/result';
import { icons } from '../../kit/samples';

/** Rewards stand in fours, their names below them. */
const rewards = (y: number, h: number, options: ListOptions = {}, member = 'm_list_Reward'): Piece =>
  list(member, 'ItemIcon', {
    x: 75,
    y,
    w: 500,
    h,
    columns: 4,
    gap: [30, 34],
    centred: true,
    ...options,
  });

/** Both outcomes have their button on the same spot. */
const MIDDLE = 220;

/**
 * The picture itself is dark in either case; `lit` only chooses the sample. Lighting a star that
 * was earned is left to the screen's code.
 */
const star = (lit: boolean): Piece =>
  img('', 'ui_comm2/star_dark.png', {
    w: 38,
    h: 38,
    sample: `ui_comm2/star_${lit ? 'light' : 'dark'}.png`,
  });

const WHITE = { colour: '#ffffff' } as const;

/**
 * Leaves 90 on both sides of the 640 wide screen. The height counts from the parent, so inside a
 * box it is given without `top`.
 */
const line = (y: number): Piece => img('', 'lineAcross', { x: 90, y, w: 460 });

/**
 * Each entry holds the button's name, its picture and its label. The order is that on the screen,
 * from left to right at 84, 204, 324 and 444; a fifth entry would begin at 564.
 */
const WAYS = [
  ['Starup', 'ui_comm2/star_light.png', '升星'],
  ['Gem', 'ui_role/gem_1.png', '宝石'],
  ['Wing', 'ui_item/item_000564.png', '守护精灵'],
  ['Equip', 'ui_item/item_111022.png', '刷装备'],
] as const;
/**
 * Drawn from the table above, so a new way is preloaded without further change. It goes to the two
 * results that call `ways`.
 */
const SIGNS = WAYS.map(([, sign]) => sign);

/** Ways to grow stronger, after a defeat. */
const ways = (y: number, below = 74): Piece =>
  box(
    'm_box_Upwarn',
    { x: 20, y, w: 600, h: below + 112, hidden: true },
    txt('', '很遗憾您失败了，请选择以下方法提升战力', { x: 40, y: 30, w: 520, text: 'center' }),
    ...WAYS.map(([name, sign, word], place) =>
      tool('', sign, word, { name, x: 84 + place * 120, y: 30 + below }),
    ),
  );

/**
 * The stars are 38 high with gaps of 4, so they begin at 0, 42 and 84 below `top`, the same steps
 * as the three conditions beside them. The rewards end at 150 + 260 = 410, exactly the room asked
 * for. The hints begin at 154, over the rewards, and end at 154 + 186 = 340, clear of the note at
 * 380. Only the plain confirm button shows at first; the exit and next pair and the confirm button
 * for a defeat start hidden.
 */
const copyResult = result('CopyWinOrFail', { room: 410, preloads: SIGNS }, (top, foot) => [
  vbox('m_box_Star', { x: 228, y: top, w: 38, gap: 4 }, star(true), star(true), star(false)),
  txt('', '战斗胜利', { x: 280, y: top, h: 38, ...WHITE }),
  txt('', '无角色死亡', { x: 280, y: top + 42, h: 38, ...WHITE }),
  txt('m_txt_TimeUse', '30s内通关', { x: 280, y: top + 84, w: 220, h: 38, ...WHITE }),
  line(top + 134),
  rewards(top + 150, 260),
  btn('m_btn_PaTaExit', '退出', { name: 'BtnPaTaExit', role: 'second', x: 98, y: foot, hidden: true }),
  btn('m_btn_PaTaNext', '下一关', { name: 'BtnPaTaNext', x: 342, y: foot, hidden: true }),
  btn('m_btn_FailOK', '确认', { name: 'BtnFailOK', role: 'second', x: MIDDLE, y: foot, hidden: true }),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot }),
  ways(top + 154),
  txt('m_txt_Desc', '※失败返还全部深渊入场券', {
    x: 60,
    y: top + 380,
    w: 520,
    look: 'note',
    text: 'center',
    hidden: true,
  }),
]);

/** To whom the boss went. */
const whoWon = (title: string, head: string, name: string): Piece[] => [
  txt(title, '归属者', { x: 306, y: 14, w: 260, look: 'note' }),
  portrait(head, 106, { x: 180, y: 0 }),
  txt(name, '', { x: 306, y: 48, w: 290, look: 'head', sample: '长名字的银月守望者' }),
  line(124),
];
/**
 * Its height fits between the line at 124, drawn by `whoWon`, and the rewards at 176, so it
 * belongs in a box that holds both.
 */
const prizesOf = (words: string): Piece =>
  txt('', words, { x: 90, y: 134, w: 460, look: 'gold', text: 'center' });
/**
 * Stands 6 below rewards that run from 176 to 436. An empty member leaves the note fixed, as in
 * the share box.
 */
const byMail = (member: string): Piece =>
  txt(member, '※BOSS奖励通过邮件发送', { x: 60, y: 442, w: 520, look: 'small', text: 'center' });

/**
 * The two boxes cover the same 468, and the lost one starts hidden. Its share list has a member of
 * its own, since the view already has an m_list_Reward; the empty options are there only to reach
 * that fourth argument. The share has its own box, so it can be hidden while the winner above it
 * stays.
 */
const bossResult = result('BossFightResult', { room: 468 }, (top, foot) => [
  box(
    'm_box_Win',
    { x: 0, y: top, w: 640, h: 468 },
    ...whoWon('m_txt_Title', 'm_img_Head', 'm_txt_Name'),
    prizesOf('归属奖励'),
    rewards(176, 260),
    byMail('m_txt_Tips'),
  ),
  box(
    'm_box_Lost',
    { x: 0, y: top, w: 640, h: 468, hidden: true },
    ...whoWon('', 'm_img_Winner', 'm_txt_Winner'),
    box(
      'm_box_Share',
      { x: 0, y: 0, w: 640, h: 468 },
      prizesOf('你的参与奖励'),
      rewards(176, 260, {}, 'm_list_Share'),
      byMail(''),
    ),
  ),
  btn('m_btn_Exit', '退出', { name: 'BtnExit', role: 'second', x: 98, y: foot, hidden: true }),
  btn('m_btn_Next', '下一关', { name: 'BtnNext', x: 342, y: foot, hidden: true }),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot }),
]);

/**
 * The rank's picture and its text share one place and one middle, 283 + 37 and 220 + 100, both
 * 320. The picture starts hidden, so the words for being unranked show until the screen's code
 * changes them.
 */
const guildBossResult = result(
  'BossCSGuildResult',
  { room: 410, won: 'battle_win_bg2', lost: 'battle_fail_bg2' },
  (top, foot) => [
    img('m_img_Rank', '', { x: 283, y: top, w: 74, h: 82, hidden: true, sample: 'ui_comm2/rank_ico1.png' }),
    txt('m_txt_Rank', '未上榜', { x: 220, y: top + 20, w: 200, look: 'head', text: 'center' }),
    hbox(
      '',
      { x: 60, y: top + 90, h: 34, gap: 6, props: { centerX: 0 } },
      txt('', '第一行会：', { look: 'note' }),
      txt('m_txt_Name', '', { look: 'gold', sample: '银月骑士团' }),
    ),
    line(top + 134),
    rewards(top + 150, 260),
    txt('m_txt_Own', '', {
      x: 60,
      y: top + 170,
      w: 520,
      h: 200,
      wrap: true,
      text: 'center',
      sample: '行会排名：4\n行会积分：2.1万',
    }),
    btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot }),
  ],
);

/** One fact of a fight; the captions of all of them end on one line. */
const fact = (caption: string, value: Piece): Piece =>
  row({ gap: 8 }, txt('', caption, { look: 'note', w: 190, text: 'right' }), value);

/**
 * Both columns of facts begin at 60, so captions of 190 end at 250 and the values follow after the
 * gap of 8, at 258.
 */
const FACTS = { x: 60, w: 520, gap: 4, across: 'stretch' } as const;

/**
 * Heights build on one another: the list begins at 96 and ends at 356, the second line follows at
 * 366 and the last facts at 376, which leaves them 70 of the room of 446. Moving one step means
 * moving those below it.
 */
const worldBossResult = result('BossCSWorldResult', { room: 446 }, (top, foot) => [
  col(
    { ...FACTS, y: top },
    fact('我的排名：', txt('m_txt_Rank', '', { look: 'gold', grow: 1, sample: '12' })),
    fact('我的伤害：', txt('m_txt_DamageNum', '', { look: 'gold', grow: 1, sample: '12860.5万' })),
  ),
  line(top + 80),
  rewards(top + 96, 260),
  line(top + 366),
  col(
    { ...FACTS, y: top + 376 },
    fact('最佳勇士：', txt('m_txt_First', '', { grow: 1, sample: '长名字的银月守望者' })),
    fact('最佳行会：', txt('m_txt_GFirst', '', { grow: 1, sample: '银月骑士团' })),
  ),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot }),
]);

/**
 * Handed over whole where a text needs nothing more, and spread where a sample or a place is
 * added.
 */
const VALUE = { look: 'subHead', colour: '#ffffff' } as const;
const TROPHY = 'ui_grow/co_cup_3.png';

/** Where captions and what belongs to them begin. */
const SPOILS_OF = { cup: 120, cups: 186, loot: 318, coins: 404 } as const;

/** Whom the player met, how the duel changed his place, and what it brought. */
const duel = (top: number): Piece =>
  box(
    'm_box_PK',
    { x: 0, y: top, w: 640, h: 260, hidden: true },
    box(
      'm_box_Rival',
      { x: 170, y: 0, w: 424, h: 106 },
      portrait('m_img_Rival', 106),
      txt('m_txt_Rival', '', { x: 124, y: 18, w: 300, look: 'head', sample: '长名字的银月守望者' }),
      txt('m_txt_CombatR', '', { x: 124, y: 56, w: 300, look: 'note', sample: '战斗力：128.6万' }),
    ),
    line(120),
    hbox(
      'm_box_CurRank',
      { x: 240, y: 128, h: 44, gap: 12, props: { centerX: 0 } },
      txt('', 'PK排名', { look: 'note' }),
      txt('m_txt_Rank', '', { look: 'gold', size: 32, sample: '1286' }),
    ),
    box(
      'm_box_Up',
      { x: SPOILS_OF.coins + 12, y: 128, w: 150, h: 44 },
      img('', 'ui_comm2/moving_up.png', { x: 0, y: 3, w: 46, h: 38 }),
      txt('m_txt_UpNum', '', { x: 50, y: 4, w: 100, h: 36, look: 'good', size: 26, sample: '128' }),
    ),
    box(
      'm_box_NoChange',
      { x: SPOILS_OF.coins + 12, y: 128, w: 150, h: 44, hidden: true },
      txt('', '无变化', { x: 0, y: 4, h: 36, look: 'note' }),
    ),
    txt('', '奖杯：', { x: SPOILS_OF.cup, y: 178, h: 38, look: 'note' }),
    img('', TROPHY, { x: SPOILS_OF.cups - 3, y: 178, w: 38, h: 38 }),
    txt('m_txt_CupNum', '', { x: SPOILS_OF.cups + 42, y: 178, w: 80, h: 38, ...VALUE, sample: '35' }),
    txt('', '战利品：', { x: SPOILS_OF.loot, y: 178, h: 36, look: 'note' }),
    coin('', 'gold', { x: SPOILS_OF.coins, y: 180 }),
    img('', 'ui_item/item_000087.png', { x: SPOILS_OF.coins, y: 218, w: 32, h: 32 }),
    vbox(
      '',
      { x: SPOILS_OF.coins + 42, y: 178, gap: 2 },
      txt('m_txt_Gold', '0', { w: 150, h: 36, ...VALUE, sample: '128.6万' }),
      txt('m_txt_Exp', '', { w: 150, h: 36, ...VALUE, sample: '86500' }),
    ),
    txt('m_txt_Tips', '※切磋不会有奖杯奖励', { x: SPOILS_OF.cup, y: 218, w: 190, h: 32, look: 'small' }),
  );

/** A side of an arena fight. */
const side = (x: number, head: string, name: string, combat: string, sample: string): Piece[] => [
  portrait(head, 106, { x: x + 72, y: 0 }),
  txt(name, '', { x, y: 112, w: 250, text: 'center', colour: '#ffffff', sample }),
  txt(combat, '', { x, y: 142, w: 250, look: 'note', text: 'center', sample: '战斗力：128.6万' }),
];

/**
 * Copies the picture and replaces its whole place, so a coin and an item's picture both become 40
 * by 40, and a position given before is dropped. The piece passed in stays unchanged. Only the key
 * passes a member, so only its group can be switched by itself.
 */
const gain = (name: string, picture: Piece, amount: Piece, member = ''): Piece =>
  hbox(
    member,
    { h: 44, gap: 6 },
    { ...picture, place: { w: 40, h: 40 } },
    txt('', name, { h: 40, look: 'note' }),
    amount,
  );

/**
 * The sides are 250 wide at 60 and 330, so they lie evenly about the middle at 320. Each portrait
 * is centred over its name: 72 + 53 = 125. The line after a defeat and the row after a victory
 * take the same strip near 186; the defeat's starts hidden.
 */
const arenaFight = (top: number): Piece =>
  box(
    'm_box_Arena',
    { x: 0, y: top, w: 640, h: 276, hidden: true, sample: true },
    ...side(60, 'm_img_My', 'm_txt_Name', 'm_txt_CombatM', '暮色旅人'),
    ...side(330, 'm_img_Enemy', 'm_txt_Enemy', 'm_txt_CombatE', '长名字的银月守望者'),
    txt('', 'VS', { x: 270, y: 28, w: 100, h: 56, look: 'screenTitle', size: 42, text: 'center' }),
    line(178),
    txt('m_txt_Fail', '', {
      x: 140,
      y: 188,
      w: 360,
      look: 'head',
      text: 'center',
      hidden: true,
      sample: '当前排名：1286',
    }),
    hbox(
      '',
      { x: 200, y: 184, h: 42, gap: 10, props: { centerX: 0 } },
      txt('m_txt_Win', '', { look: 'gold', size: 26, sample: '排名升至：1286' }),
      img('m_img_WinR', 'ui_comm2/moving_up.png', { w: 50, h: 42 }),
    ),
    hbox(
      '',
      { y: 224, h: 44, gap: 26, props: { centerX: 0 } },
      gain('荣誉号角', coin('', 'horn'), txt('m_txt_Hnum', '22', VALUE)),
      gain(
        '铜钥匙',
        img('', 'ui_item/item_001545.png'),
        txt('m_txt_Knum', '', { ...VALUE, sample: '3' }),
        'm_box_Key',
      ),
      gain('金币', coin('', 'gold'), txt('m_txt_Gnum', '', { ...VALUE, sample: '12.5万' })),
    ),
  );

/**
 * Portrait and texts are all centred on 320: 255 + 65, 140 + 180 and 100 + 220. Keep the sums when
 * a width changes.
 */
const sparring = (top: number): Piece =>
  box(
    'm_box_QieCuo',
    { x: 0, y: top, w: 640, h: 250, hidden: true },
    portrait('m_img_Head', 130, { x: 255, y: 10 }),
    txt('', '获胜者', { x: 140, y: 150, w: 360, look: 'gold', text: 'center' }),
    txt('m_txt_Qicuo', '', {
      x: 100,
      y: 186,
      w: 440,
      look: 'head',
      text: 'center',
      sample: '长名字的银月守望者',
    }),
  );

/**
 * Three kinds of fight share `top`, and their boxes, the rewards and both buttons start hidden, so
 * the screen's code must show one box and one button. The rewards begin at 276, right under the
 * tallest box, and end at 402 within the room of 414. The hints overlap them from 250 to 404;
 * their smaller `below` of 42 instead of 74 makes them fit.
 */
const pvpResult = result('PvpWinOrFail', { room: 414, preloads: SIGNS }, (top, foot) => [
  duel(top),
  arenaFight(top),
  sparring(top),
  rewards(top + 276, 126, { hidden: true }),
  btn('m_btn_FailOK', '确认', { name: 'BtnFailOK', role: 'second', x: MIDDLE, y: foot, hidden: true }),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot, hidden: true, sample: true }),
  ways(top + 250, 42),
]);

/** Icons that the screen puts in; the group keeps to the middle. */
const SPOILS = { scaleX: 0.9, scaleY: 0.9, centerX: 0 };

/**
 * The caption of the badge counts from the badge's own corner, hence 0 and the same width of 180,
 * and it is hidden and shown with it. The sure gains are 100 high, scaled to 90, so they end near
 * 224, well above the caption of the extra ones at 262.
 */
const goldResult = result('CopyGoldWin', { room: 412, lost: 'battle_end_bg' }, (top, foot) => [
  txt('m_txt_Progress', '5/5', { x: 220, y: top - 4, w: 200, h: 50, look: 'gold', size: 40, text: 'center' }),
  carrying(
    img('m_img_AllPass', 'ui_comm2/ti_e2.png', { x: 230, y: top + 48, w: 180, hidden: true, sample: true }),
    txt('', '全部守住', { x: 0, y: 0, w: 180, h: 38, text: 'center', surface: 'picture' }),
  ),
  btn('m_btn_OK', '确认', { name: 'BtnOK', x: MIDDLE, y: foot }),
  txt('m_txt_Get', '必定获得', { x: 90, y: top + 98, w: 460, look: 'note', text: 'center' }),
  hbox('m_box_Get', { y: top + 134, h: 100, gap: 22, props: SPOILS, sample: icons(4) }),
  txt('m_txt_PGet', '额外奖励', { x: 90, y: top + 262, w: 460, look: 'note', text: 'center' }),
  box('m_box_PGet', { y: top + 298, props: SPOILS, sample: icons(2, 1, 122) }),
]);

export const results = [copyResult, goldResult, bossResult, guildBossResult, worldBossResult, pvpResult];
