/*
 * Lays out the guild battle: the cells for enemies and pillars on the map, and a dialog with two
 * rankings, one of guilds and one of players. One row type serves both rankings by holding two
 * groups of texts in the same place. Heads and values go through the same cell helper with the
 * same column constants, which is what keeps them in line. Several texts share a position and
 * differ in their hidden flag, so showing one means hiding its partner.
 */
import { img, txt, type TextOptions } from '../../kit/controls';
import { box, list, tabButton } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { oneOf } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';

/**
 * Goes to the backgrounds of the map cells and to the box that fills the scores dialog.
 */
const TAPS = { mouseEnabled: true };
/**
 * The const assertion keeps the colour as a literal type. Where it is spread after other options,
 * it overrides any colour they bring.
 */
const WHITE = { colour: '#ffffff' } as const;

/** The names stand beside the head: low cells leave the fight its room. */
const ENEMY = { x: 66, w: 94, h: 22, look: 'least' } as const;

/** One of the enemies on the map: his head and his names. */
const enemy = view(
  'GuildBattleEnemyItem',
  { w: 164, h: 58 },
  img('', 'night', { name: 'ImgBg', x: 0, y: 0, w: 164, h: 58, props: TAPS }),
  portrait('m_img_Enemy', 44, { x: 14, y: 7 }),
  img('m_img_Select', 'ui_comm4/border_light.png', { x: 10, y: 3, w: 52, h: 52, hidden: true }),
  txt('m_txt_Name', '', { ...ENEMY, y: 7, ...WHITE, sample: oneOf('暮色旅人', 'S26.发光的小火苗', '星见') }),
  txt('m_txt_guildName', '', { ...ENEMY, y: 29, sample: '暮光行会' }),
  txt('m_txt_Pillar', '占领中...', { ...ENEMY, y: 29, colour: '#ffd476', hidden: true }),
);

/** A button, for the pillar on the map takes no taps. */
const pillar = view(
  'GuildBattlePillarItem',
  { w: 200, h: 58 },
  img('', 'miniStill', { name: 'ImgPillar', x: 0, y: 0, w: 200, h: 58, props: TAPS }),
  img('', 'ui_fight/war_pillar.png', { x: 10, y: 5, w: 28, h: 48 }),
  txt('m_txt_Holding', '占领中...', {
    x: 114,
    y: 4,
    w: 76,
    h: 22,
    look: 'least',
    colour: '#ffd476',
    text: 'right',
    hidden: true,
    sample: true,
  }),
  txt('', '所属行会', { x: 46, y: 4, w: 68, h: 22, look: 'least' }),
  txt('m_txt_GName', '', { x: 46, y: 24, w: 144, h: 26, look: 'note', ...WHITE, sample: '银月骑士团' }),
);

/** Columns of both rankings; heads and rows share them. */
const GUILDS = [
  { x: 10, w: 90 },
  { x: 130, w: 200 },
  { x: 360, w: 100 },
] as const;
/**
 * Players need four columns, which end at 60, 244, 390 and 476 and so stay within the row's 480.
 * As a const tuple its length is known to the compiler, so an index past 3 is a type error.
 */
const PLAYERS = [
  { x: 0, w: 60 },
  { x: 64, w: 180 },
  { x: 250, w: 140 },
  { x: 396, w: 80 },
] as const;

/**
 * Spread order decides: the defaults come first, then the column, then the options, and the later
 * one wins. A column thus gives x and w, and could replace y or h for itself.
 */
const cell = (member: string, words: string, column: TextOptions, options: TextOptions): Piece =>
  txt(member, words, { y: 0, h: 40, text: 'center', ...column, ...options });
/**
 * Value of a row, without fixed words. The samples are collected by the rest parameter and handed
 * to oneOf, so one or several can be given.
 */
const value = (member: string, column: TextOptions, ...samples: string[]): Piece =>
  cell(member, '', column, { look: 'small', ...WHITE, sample: oneOf(...samples) });
/**
 * Head of a column; it differs from a value in look and size, never in place.
 */
const head = (member: string, words: string, column: TextOptions): Piece =>
  cell(member, words, column, { look: 'gold', size: 20 });

/**
 * Size of a row and of the groups inside it. The head groups in the dialog have it too and stand
 * at x 50 like the list, so the second guild column is at 50 + 130 = 180 in both.
 */
const ROW = { w: 480, h: 40 };

/**
 * Both groups fill the whole row. The guild's is seen first; for the players' ranking it has to be
 * hidden and m_grp_Player shown, together with the matching head group. The scores are m_txt_Score
 * and m_txt_Score2 because both exist in the same view. The line at y 39 is the last unit of the
 * 40.
 */
const rankRow = view(
  'GuildBattleRankItem',
  { ...ROW, surface: 'night' },
  img('', 'lineAcross', { x: 0, y: 39, w: 480, h: 1, props: { alpha: 0.5 } }),
  box(
    'm_grp_Guild',
    { x: 0, y: 0, ...ROW },
    value('m_txt_Num', GUILDS[0], '1', '2', '3', '4'),
    value('m_txt_Name', GUILDS[1], '银月骑士团', '长名字的行会', '暮光'),
    value('m_txt_Score', GUILDS[2], '128600'),
  ),
  box(
    'm_grp_Player',
    { x: 0, y: 0, ...ROW, hidden: true },
    value('m_txt_Rank', PLAYERS[0], '1', '2', '3', '4'),
    value('m_txt_UserName', PLAYERS[1], '暮色旅人'),
    value('m_txt_GuildName', PLAYERS[2], '银月骑士团'),
    value('m_txt_Score2', PLAYERS[3], '12860'),
  ),
);

/**
 * Two tabs of 170 at x 118 and 292 leave 4 between them and end at 462, so 118 remains on either
 * side of the dialog's 580. Below them, the list's size is given twice and must agree: 182 + 542 =
 * 724, and 760 less a bottom of 36 is 724 as well.
 */
const TAB = { y: 62, w: 170 };

/** The rankings of a running fight. Where there is only one of them, it begins below the ribbon. */
const scores = dialog(
  'battle/BattleScoreRank',
  { h: 760, pad: 0 },
  title('', '战况排行'),
  box(
    'm_box_GRankShow',
    { name: 'GRankShow', x: 0, y: 0, w: 580, h: 760, props: TAPS },
    tabButton('m_btn_GuildRank', '行会排行', { ...TAB, x: 118 }),
    tabButton('m_btn_PersonRank', '个人排行', { ...TAB, x: 292 }),
    box(
      'm_grp_Titl1',
      { x: 50, y: 136, ...ROW },
      head('m_txt_Title1', '排行', GUILDS[0]),
      head('m_txt_Title2', '行会', GUILDS[1]),
      head('m_txt_Title3', '积分', GUILDS[2]),
    ),
    list('m_list_GRank', 'GuildBattleRankItem', {
      x: 50,
      y: 182,
      w: 496,
      h: 542,
      gap: 4,
      props: { top: 182, bottom: 36 },
    }),
    box(
      'm_grp_Titl2',
      { x: 50, y: 136, ...ROW, hidden: true },
      head('', '排行', PLAYERS[0]),
      head('', '昵称', PLAYERS[1]),
      head('', '行会', PLAYERS[2]),
      head('', '积分', PLAYERS[3]),
    ),
    close(),
  ),
);

/**
 * Both map cells, the ranking row and the dialog; the helpers and columns stay private to this
 * module.
 */
export const guildBattle = [enemy, pillar, rankRow, scores];
