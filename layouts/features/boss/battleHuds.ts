/*
 * Describes the full-screen overlays shown during boss fights and the guild war. Most go through
 * one helper that sets the name prefix and the screen size, and combine panels from the fight kit
 * with pieces built here; the guild war is written out by hand because nearly everything in it is
 * its own. Several pieces are constants placed in more than one view, so an edit to one shows in
 * each view that lists it. Positions are absolute, and neighbours keep clear of each other only
 * through their numbers.
 */
import { ani, bar, btn, check, effect, img, txt } from '../../kit/controls';
import { alt, box, carrying, hbox, list, pile, tabButton } from '../../kit/groups';
import {
  COLUMN,
  attackers,
  attackersBelow,
  choices,
  killable,
  killed,
  monsters,
  owner,
  ownerAction,
  quit,
  ranking,
  target,
  topArea,
  topThree,
  whoAttacks,
} from '../../kit/fightPanels';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { view } from '../../kit/templates';

/**
 * Size of each view here and of the root box of the guild war. Centred pieces are worked out by
 * hand from the width: a strip of 300 starts at (640 - 300) / 2 = 170.
 */
const SCREEN = { w: 640, h: 1136 };
/**
 * Passed as props, or spread into them where a text also needs an underline, for pieces that must
 * take presses themselves.
 */
const TAPS = { mouseEnabled: true };
/**
 * Puts the anchor in the centre, so x and y name the middle of an animation and not its top left
 * corner. At 42, 42 it sits in the middle of the chest picture of 84 by 84.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * The const assertion keeps the colour a literal type when it is spread into the options of a
 * text.
 */
const WHITE = { colour: '#ffffff' } as const;
/**
 * A line of words in the column, 8 in from both sides. It has no y, so each line adds its own.
 * Overrides must follow the spread: in the damage ranking the label cuts w to 68, and the value
 * starts at x + 68 with w - 68, so the two fill the line without overlapping.
 */
const WORDS = { x: COLUMN.x + 8, w: COLUMN.w - 16, h: 24 } as const;
/**
 * Marks the time left in the fight with team mates.
 */
const RED = { colour: '#ff5a5a' } as const;

/** Below the fight, where no numbers rise: above the row of monsters, or in the place of the buttons to attack. */
const countdown = (member: string, y: number, sample: string): Piece =>
  carrying(
    img('', 'night', { x: 170, y, w: 300, h: 34, hidden: true, sample: true }),
    txt(member, '', {
      x: 0,
      y: 2,
      w: 300,
      h: 30,
      look: 'note',
      colour: '#ffb3b8',
      text: 'center',
      surface: 'night',
      sample,
    }),
  );

/** Below the ranking, on a ground of its own: it shows only now and then. */
const stronger = hbox(
  'm_box_DamageUp',
  { x: COLUMN.x, y: 338, w: COLUMN.w, h: 54 },
  carrying(
    img('', 'night', { w: COLUMN.w, h: 54 }),
    txt('', '输出提升中:', { x: 8, y: 4, w: COLUMN.w - 16, h: 24, look: 'least', surface: 'night' }),
    txt('m_txt_DamageUp', '2倍输出', {
      x: 8,
      y: 26,
      w: COLUMN.w - 16,
      h: 24,
      look: 'least',
      colour: '#ffd476',
      text: 'right',
      surface: 'night',
    }),
  ),
);

/** The damage ranking of a boss that many fight. */
const damage = (caption: string, own: string, name: string, rises = true): Piece[] => [
  img('', 'night', { x: COLUMN.x, y: 136, w: COLUMN.w, h: 198 }),
  ...(rises ? [stronger] : []),
  txt('', caption, { ...WORDS, y: 141, look: 'least', colour: '#ffd476', surface: 'night' }),
  ...topThree(168, name),
  txt('', own, { ...WORDS, w: 68, y: 303, look: 'least', surface: 'night' }),
  txt('m_txt_MyDamage', '', {
    x: WORDS.x + 68,
    y: 303,
    w: WORDS.w - 68,
    h: 24,
    look: 'least',
    colour: '#ffffff',
    text: 'right',
    surface: 'night',
    sample: '12.8万',
  }),
];

/**
 * Stands in both rankings of damage where other players can be hidden. The check box has no label
 * of its own, because the caption above it does that work; at x 41 with a width of 40 it is
 * centred in 122. The box ends at y 296, which leaves 16 before the picture at 312 in the world
 * boss view.
 */
const hide = box(
  'm_box_Hide',
  { x: 506, y: 226, w: 122, h: 70, surface: 'night' },
  img('', 'night', { x: 0, y: 0, w: 122, h: 70 }),
  txt('m_txt_Hide', '屏蔽其他玩家', { x: 4, y: 3, w: 114, h: 24, look: 'least', ...WHITE, text: 'center' }),
  check('m_ckb_Hide', '', { x: 41, y: 26, w: 40 }),
);

/**
 * Coordinates are relative to the parent. The world boss view puts it straight on the screen at
 * 519, 824, while the boxed form uses 35, 0 inside a box at 484, 824, which is the same spot. Move
 * both when the button has to move.
 */
const inspire = (x: number, y: number): Piece =>
  img('m_btn_Inspire', 'hudInspire', { name: 'BtnInspire', x, y, props: TAPS });
/**
 * Returns loose pieces, to be spread into the parent, with x and y as the corner of the words. The
 * shade starts one above and is 54 high, so it covers both lines, which end at y + 52. Like the
 * button it has two callers that meet on screen: 484, 914 directly, and 0, 90 inside the box at
 * 484, 824.
 */
const inspireNote = (x: number, y: number): Piece[] => [
  img('', 'shade', { x: x + 1, y: y - 1, w: 148, h: 54 }),
  txt('', '*鼓舞可加强攻击力', { x, y, w: 150, h: 24, look: 'least', ...WHITE, text: 'center' }),
  txt('m_txt_Inspire', '', {
    x,
    y: y + 24,
    w: 150,
    h: 28,
    look: 'small',
    colour: '#ffd476',
    text: 'center',
    sample: '攻击力+30%',
  }),
];

/** In the corner, where nobody fights. */
const encouraged = box(
  'm_box_other',
  { x: 484, y: 824, w: 150, h: 146, props: TAPS },
  ...inspireNote(0, 90),
  inspire(35, 0),
);

/** Wider than the other panels, for names and values in one line; nobody fights there. */
const RANKS = { w: 166, h: 138 } as const;

/**
 * Takes places from 0 to 2, which go into the member name and the height: y is 34, 58 and 82. The
 * last row ends at 106, just above the line about the player's own guild at 108, so a fourth row
 * would not fit. Name and score take 100 and 50 of the 150 in the row. Neither text has a member
 * or name, so keep their order in the box.
 */
const guildRow = (place: number): Piece =>
  box(
    `m_box_GRank${place}`,
    { x: 8, y: 34 + place * 24, w: RANKS.w - 16, h: 24 },
    txt('', '', { x: 0, y: 0, w: 100, h: 24, look: 'least', ...WHITE, sample: '1.银月骑士团' }),
    txt('', '', {
      x: 100,
      y: 0,
      w: RANKS.w - 116,
      h: 24,
      look: 'least',
      colour: '#ffd476',
      text: 'right',
      sample: '12860',
    }),
  );

/**
 * Stretches the root box over its view. As it covers the whole fight, mouseThrough is needed:
 * presses that hit none of its children go on to what lies beneath instead of ending here.
 */
const ALL = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };
/**
 * Shared by the closed and the open chest, so that swapping them does not make the picture jump.
 * The animation and the opening effect are placed at half this size and must follow if it changes.
 */
const CHEST = { x: 0, y: 0, w: 84, h: 84 };
/**
 * All that a war has is above the fight or below it: the pillars at the top, the enemies right above the chat, and
 * those who attack the player right above them.
 */
const WAR = { x: 12, below: 132, foes: 908 } as const;
/**
 * Centred across the screen: (640 - 580) / 2 = 30. Both ranking lists inside use one rectangle,
 * and so do the headings for guild and nickname; one of each pair starts hidden, and they have to
 * be switched together with the tabs.
 */
const BOARD = { x: 30, y: 300, w: 580, h: 560 };

/**
 * The heights build on one another. Pillars end at 60 + 58 = 118, the ranking starts at 132 and
 * ends at 270, and the panel of the current target follows 6 lower at 276. At the bottom the enemy
 * list starts at 908 with its caption 30 higher, and the chest is placed from the same number.
 * Across, the list ends at 12 + 508 = 520, while the ground of the chest begins at 528, so a wider
 * list would run under it. The ranking board comes late among the children so that it covers the
 * panels before it.
 */
const guildWar = view(
  'battle/GuildBattle',
  SCREEN,
  box(
    'm_box_GuildBattle',
    { x: 0, y: 0, ...SCREEN, props: ALL },
    box(
      'm_box_Top',
      { x: 0, y: 0, w: 640, h: 320, props: { mouseThrough: true } },
      box(
        'm_box_GRank',
        { x: COLUMN.x, y: WAR.below, ...RANKS, surface: 'night', props: TAPS },
        img('', 'night', { x: 0, y: 0, ...RANKS }),
        txt('', '排行榜', { x: 8, y: 5, w: 60, h: 24, look: 'least', colour: '#ffd476' }),
        txt('m_txt_GInfo', '查看', {
          name: 'TxtGInfo',
          x: 98,
          y: 5,
          w: 60,
          h: 24,
          look: 'least',
          colour: '#7ff0ec',
          text: 'right',
          props: { underline: true, ...TAPS },
        }),
        txt('m_txt_GMyGuild', '', {
          x: 8,
          y: 108,
          w: RANKS.w - 12,
          h: 24,
          look: 'least',
          sample: '我的行会排名：暂无',
        }),
        ...[0, 1, 2].map(guildRow),
      ),
    ),
    carrying(
      img('', 'night', { name: 'EnemyCaption', x: WAR.x, y: WAR.foes - 30, w: 76, h: 28 }),
      txt('', '可击杀', {
        name: 'TxtEnemy',
        x: 0,
        y: 2,
        w: 76,
        h: 24,
        look: 'least',
        colour: '#ff8f96',
        text: 'center',
        surface: 'night',
      }),
    ),
    // Below the fight, which needs the room up to the right edge.
    list('m_list_GEnemy', 'GuildBattleEnemyItem', {
      x: WAR.x,
      y: WAR.foes,
      w: 508,
      // Its bar lies below the cells.
      h: 68,
      rows: 1,
      gap: 8,
      scroll: 'across',
    }),
    box(
      'm_box_GCurAttack',
      { x: COLUMN.x, y: WAR.below + RANKS.h + 6, w: COLUMN.w, h: 82, surface: 'night' },
      img('', 'night', { x: 0, y: 0, w: COLUMN.w, h: 82 }),
      portrait('m_img_GEnemy', 44, { x: 7, y: 30 }),
      bar('m_bar_GEnemy', 'progressTask', { x: 56, y: 52, w: 86, value: 0.6 }),
      txt('m_txt_GEnemyPer', '', {
        x: 56,
        y: 50,
        w: 86,
        h: 28,
        look: 'least',
        ...WHITE,
        text: 'center',
        surface: 'picture',
        sample: '60%',
      }),
      txt('', '正在攻击', { x: 56, y: 29, w: 86, h: 24, look: 'least', colour: '#ff8f96' }),
      txt('m_txt_GEnemy', '', { x: 8, y: 5, w: WORDS.w, h: 24, look: 'least', ...WHITE, sample: '暮色旅人' }),
    ),
    // Between the fighters and those whom the player may attack.
    attackersBelow(WAR.x, 756, 2 * COLUMN.w + 6),
    killed(),
    carrying(
      img('m_img_Bg', 'night', { x: 170, y: 6, w: 300, h: 44, props: { centerX: 0, top: 6 } }),
      txt('m_txt_GTime', '', {
        x: 0,
        y: 4,
        w: 300,
        h: 36,
        look: 'value',
        text: 'center',
        surface: 'night',
        sample: '剩余时间 12:30',
      }),
    ),
    box(
      'm_box_Chest',
      { name: 'BoxChest', x: 534, y: WAR.foes - 78, w: 92, h: 136, props: TAPS },
      img('', 'night', { x: -6, y: 78, w: 100, h: 58 }),
      img('m_img_chest', 'ui_left/hj_box1.png', CHEST),
      img('m_img_chestOpen', 'ui_left/hj_box2.png', { ...CHEST, hidden: true }),
      ani('m_anime_Box', 'ue/ue56.atlas', {
        x: 42,
        y: 42,
        plays: true,
        light: true,
        plain: true,
        hidden: true,
        props: MIDDLE,
      }),
      txt('', '个人积分', { x: -8, y: 82, w: 100, h: 24, look: 'small', ...WHITE, text: 'center' }),
      txt('m_txt_score', '', {
        x: -8,
        y: 106,
        w: 100,
        h: 26,
        look: 'small',
        colour: '#ffd476',
        text: 'center',
        sample: '860/1000',
      }),
      img('m_img_ChestRed', 'redDot', { x: 68, y: -4, hidden: true }),
      effect('m_ani_Open', 'ue/ue131.atlas', { x: 42, y: 42, hidden: true }),
    ),
    list('m_list_Pillar', 'GuildBattlePillarItem', {
      x: WAR.x,
      y: 60,
      w: 616,
      h: 58,
      columns: 3,
      rows: 1,
      gap: [8, 0],
      scroll: 'none',
    }),
    box(
      'm_box_GRankShow',
      { name: 'GRankShow', ...BOARD, hidden: true },
      img('', 'dialog', { name: 'RankBg', x: 0, y: 0, w: BOARD.w, h: BOARD.h, props: TAPS }),
      tabButton('m_btn_GuildRank', '行会排行', { x: 112, y: 40, w: 160 }),
      tabButton('m_btn_PersonRank', '个人排行', { x: 308, y: 40, w: 160 }),
      btn('', '', { name: 'Close', skin: 'close', x: 534, y: -18 }),
      txt('', '排行', { x: 50, y: 120, w: 100, look: 'gold', text: 'center' }),
      txt('', '行会', { x: 170, y: 120, w: 200, look: 'gold', text: 'center' }),
      txt('m_txt_Nickname', '昵称', { x: 170, y: 120, w: 200, look: 'gold', text: 'center', hidden: true }),
      txt('', '积分', { x: 410, y: 120, w: 100, look: 'gold', text: 'center' }),
      list('m_list_GRank', 'GuildBattleRankItem', { x: 50, y: 166, w: 496, h: 360 }),
      list('m_list_PRank', 'GuildBattleRankItem', { x: 50, y: 166, w: 496, h: 360, hidden: true }),
    ),
    ani('m_anime_Guild', 'ue/ue75.atlas', { x: 320, y: 400, plain: true, hidden: true, props: MIDDLE }),
    quit(),
  ),
);

/**
 * Keeps name and size uniform: fight('BossBattle', ...) becomes the view battle/BossBattle at 640
 * by 1136. The pieces are passed on in the order given, so what should lie on top belongs later in
 * the call.
 */
const fight = (name: string, ...pieces: Piece[]) => view(`battle/${name}`, SCREEN, ...pieces);

/**
 * One piece used by five views. Three list it directly among the parts of the owner panel; the
 * other two pair it with a second action at the same place, giving up the claim or clearing the
 * damage. A new caption or name here reaches all five.
 */
const atOwner = ownerAction('FightOwner', '攻击归属者');

/**
 * The order of target and owner in the top area, and of the parts inside the owner panel, differs
 * between views and is part of each layout. The numbers handed to the shared panels make room for
 * what stands above them: the score box ends at 312 + 92 = 404, so the attackers there start from
 * 410. The last ranking passes false to leave out the strip about raised damage. In the wave line,
 * the text for the last wave and the box for the next one share the spot 104, 2, so only one of
 * them may show at a time.
 */
export const battleHuds = [
  fight(
    'BossBattle',
    topArea(target(true), owner(['life', atOwner, 'type', 'share', 'head'])),
    quit(),
    killed(),
    choices(),
    attackers(),
  ),

  fight(
    'CooperateBossBattle',
    topArea(
      box(
        'm_box_LeftTime',
        { x: 160, y: 142, w: 320, h: 44 },
        img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 0, w: 320, h: 44 }),
        txt('m_txt_TimeLeft', '', {
          x: 0,
          y: 4,
          w: 320,
          h: 36,
          look: 'subHead',
          ...RED,
          text: 'center',
          sample: '剩余时间 04:30',
        }),
      ),
    ),
    box(
      'm_box_Team',
      { x: 8, y: 210, w: 104, h: 410 },
      txt('', '我的队友', { x: 0, y: 0, w: 100, h: 30, look: 'note', ...WHITE, text: 'center' }),
      list('m_list_Cooperate', 'CooperateTeamItem', { x: 0, y: 36, w: 100, h: 370, rows: 3, gap: 8 }),
    ),
    monsters(),
    quit(),
  ),

  fight(
    'CSGuildBossBattle',
    topArea(owner(), target()),
    killable('m_list_Enemy', 'BossEnemyItemN'),
    ranking(),
    attackers(456),
    countdown('m_txt_Refresh', 816, 'BOSS刷新倒计时 12:30'),
    killed(),
    monsters(),
    quit(),
  ),

  fight(
    'CSWorldBossBattle',
    ...damage('※公会输出排行', '公会输出', '银月骑士团'),
    hide,
    inspire(519, 824),
    ...inspireNote(484, 914),
    img('m_img_Mvp', 'hudRank', { name: 'ImgMvp', x: 548, y: 312, props: TAPS }),
    img('m_img_Damage', 'hudReward', { name: 'ImgDamage', x: 548, y: 402, props: TAPS }),
    quit(),
  ),

  fight(
    'DevilBossBattle',
    topArea(
      owner([
        'type',
        'head',
        'life',
        'share',
        alt({ x: 0, y: 0 }, pile({}, atOwner), pile({}, ownerAction('ClearDamage', '伤害清零'))),
      ]),
      target(),
    ),
    killable('m_list_Enemy', 'BossEnemyItemN'),
    ranking(),
    countdown('m_txt_Refresh', 816, 'BOSS刷新倒计时 12:30'),
    attackers(456),
    killed(),
    monsters(),
    quit(),
  ),

  guildWar,

  fight(
    'HJBossBattle',
    topArea(
      target(),
      owner([
        'type',
        'head',
        'life',
        'share',
        alt({ x: 0, y: 0 }, pile({}, ownerAction('GiveUp', '放弃归属')), pile({}, atOwner)),
      ]),
    ),
    killable('m_list_Enemy', 'BossEnemyItemN'),
    countdown('m_txt_Reborn', 900, 'BOSS复活倒计时 00:12:30'),
    box(
      'm_grp_Score',
      { x: COLUMN.x, y: 312, w: COLUMN.w, h: 92, surface: 'night' },
      img('', 'night', { x: 0, y: 0, w: COLUMN.w, h: 92 }),
      txt('m_txt_ScoreTitle', '归属者可累计进度', {
        x: 8,
        y: 6,
        w: 134,
        h: 24,
        look: 'least',
        colour: '#ffd476',
      }),
      txt('', '本次累计：', { x: 8, y: 32, w: 82, h: 24, look: 'least' }),
      txt('m_txt_ScoreValue', '', { x: 88, y: 32, w: 54, h: 24, look: 'least', ...WHITE, sample: '128' }),
      txt('m_txt_ScoreCheck', '查看规则', {
        name: 'ScoreCheck',
        x: 8,
        y: 60,
        w: 80,
        h: 26,
        look: 'least',
        colour: '#7ff0ec',
        props: { underline: true, ...TAPS },
      }),
    ),
    attackers(410),
    killed(),
    monsters('HJBossBoxItem', 772),
    quit(),
    btn('', '', { name: 'Share', skin: 'hudShare', x: 548, y: 612, props: { stateNum: 1 } }),
    choices(),
  ),

  fight('QMBossBattle', ...damage('※人物输出排行', '我的输出', '长名字的旅人'), hide, encouraged, quit()),

  fight(
    'TMBossBattle',
    topArea(target(true), owner(['type', 'head', 'life', 'share', atOwner])),
    killable('m_list_TianMing', 'BossEnemyItem', 130),
    killed(),
    attackers(),
    quit(),
    choices(),
  ),

  fight(
    'FakeBossBattle',
    topArea(target(true), owner(['type', 'head', 'life', 'share', atOwner])),
    box('m_box_BeAttacked', { x: COLUMN.x, y: 312, w: COLUMN.w, h: 330 }, ...whoAttacks()),
    box(
      'm_box_Btn',
      { x: 100, y: 890, w: 440, h: 73 },
      btn('m_btn_AttackBoss', '攻击BOSS', { name: 'BtnAttackBoss', role: 'choice', x: 0, y: 0, w: 210 }),
      btn('m_btn_AttackOwner', '攻击归属者', {
        name: 'BtnAttackOwner',
        role: 'choice',
        x: 230,
        y: 0,
        w: 210,
      }),
    ),
    quit(),
  ),

  fight(
    'FakeQMBossBattle',
    ...damage('※人物输出排行', '我的输出', '长名字的旅人', false),
    encouraged,
    quit(),
  ),

  fight(
    'GodnessBattle',
    // One line right under the goddess's life: whoever fights there can still be seen.
    box(
      'm_grp_Wave',
      { x: 174, y: 207, w: 272, h: 26, hidden: true },
      img('', 'shade', { w: 272, h: 26 }),
      txt('m_txt_Last', '最后一波，守住女神！', {
        x: 104,
        y: 2,
        h: 22,
        look: 'least',
        colour: '#ffffff',
        hidden: true,
      }),
      hbox(
        'm_box_Next',
        { x: 104, y: 2, h: 22, gap: 0 },
        txt('', '下波到来时间：', { look: 'least', colour: '#ffffff' }),
        txt('m_txt_TimeNext', '', { look: 'least', colour: '#ffd476', sample: '00:12' }),
      ),
      txt('', '波次', { x: 10, y: 2, h: 22, look: 'least', colour: '#ffffff' }),
      txt('m_txt_WaveNum', '', {
        x: 48,
        y: 2,
        w: 50,
        h: 22,
        look: 'least',
        colour: '#ffd476',
        sample: '12/30',
      }),
    ),
    txt('m_txt_Tips', '※疯狂点击屏幕为女神恢复生命', {
      x: 140,
      y: 938,
      w: 360,
      h: 36,
      look: 'gold',
      text: 'center',
      hidden: true,
    }),
    quit(),
  ),
];
