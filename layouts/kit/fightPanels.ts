import { bar, btn, img, nested, type Options, txt } from './controls';
import { box, hbox, list, pile, vbox } from './groups';
import type { Piece } from './Piece';
import { portrait } from './portrait';

/** What several battles show at the same places: the fight itself keeps the middle of the screen. */

const WHITE = { colour: '#ffffff' } as const;
const FILL = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };

/** The owner and the target, below the boss's bar. */
export const topArea = (...pieces: Piece[]): Piece =>
  box('m_box_Top', { x: 0, y: 0, w: 640, h: 1136, props: FILL }, ...pieces);

/**
 * Panels stand in a narrow column at the left edge, so that the boss is seen beside them. A name takes the whole
 * width, and what belongs to it stands below.
 */
export const COLUMN = { x: 6, w: 150 } as const;
const NAME = { x: 8, y: 5, w: COLUMN.w - 16, h: 24 } as const;
const HEAD = { x: 7, y: 30, size: 44 } as const;
/** At the head's right. */
const REST = { x: 56, w: COLUMN.w - 64 } as const;

const OWNER = { x: COLUMN.x, y: 136, w: COLUMN.w, h: 82 } as const;

const ownerParts = {
  type: () =>
    pile(
      { x: 0, y: 0 },
      hbox(
        '',
        { x: REST.x, y: 29, h: 24 },
        txt('m_txt_OwnerType', '', { look: 'least', colour: '#ffd476', sample: '归属者:' }),
      ),
      txt('m_txt_Owner', '', { ...NAME, look: 'least', ...WHITE, sample: '暮色旅人' }),
    ),
  head: () => portrait('m_img_Owner', HEAD.size, { x: HEAD.x, y: HEAD.y }),
  life: () => bar('m_bar_OwnerHp', 'progressTask', { ...REST, y: 52, value: 0.72 }),
  share: () =>
    txt('m_txt_NumHp', '', {
      ...REST,
      y: 50,
      h: 28,
      look: 'least',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      sample: '72%',
    }),
} as const;

type OwnerPart = keyof typeof ownerParts | Piece;

const USUAL: OwnerPart[] = ['type', 'head', 'life', 'share'];

/** Whom the boss belongs to. Layouts hold the same parts in different orders. */
export const owner = (parts: readonly OwnerPart[] = USUAL): Piece =>
  box(
    'm_box_Owner',
    { ...OWNER, surface: 'night', props: { mouseEnabled: true } },
    img('', 'night', { x: 0, y: 0, w: OWNER.w, h: OWNER.h }),
    ...parts.map((part) => (typeof part === 'string' ? ownerParts[part]() : part)),
  );

/** A small sign with its word, at the owner's right. */
export const ownerAction = (name: string, words: string): Piece => ({
  ...img(`m_img_${name}`, 'hudDuel', {
    name: `Img${name}`,
    x: OWNER.w + 20,
    y: 2,
    w: 56,
    h: 56,
    props: { mouseEnabled: true },
  }),
  pieces: [
    txt('', words, {
      x: -16,
      y: 56,
      w: 88,
      h: 24,
      look: 'least',
      ...WHITE,
      text: 'center',
      surface: 'picture',
    }),
  ],
});

const TARGET = { x: COLUMN.x, y: 224, w: COLUMN.w, h: 82 } as const;

const targetParts = {
  head: () => portrait('m_img_AttackHead', HEAD.size, { x: HEAD.x, y: HEAD.y }),
  caption: () => txt('', '正在攻击', { ...REST, y: 29, h: 24, look: 'least', colour: '#ff8f96' }),
  name: () => txt('m_txt_CurEnemy', '', { ...NAME, look: 'least', ...WHITE, sample: '长名字的守望者' }),
  guild: () => txt('m_txt_GuildName', '', { ...REST, y: 52, h: 24, look: 'least', sample: '银月骑士团' }),
} as const;

/** Whom the player attacks. */
export const target = (headFirst = false): Piece => {
  const { head, caption, name, guild } = targetParts;
  return box(
    'm_box_Attack',
    { ...TARGET, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: TARGET.w, h: TARGET.h }),
    ...(headFirst ? [head, caption, name, guild] : [caption, name, guild, head]).map((part) => part()),
  );
};

/** The second line of a row in a ranking. */
const value = { h: 24, look: 'least', colour: '#ffd476', text: 'right' } as const;

/** The three who did most: their badges, and their damage below their names. */
export const topThree = (y: number, sample: string): Piece[] =>
  [0, 1, 2].map((place) =>
    box(
      `m_box_rank${place}`,
      { x: COLUMN.x, y: y + place * 46, w: COLUMN.w, h: 46 },
      img('', `ui_comm2/rank_ico${place + 1}.png`, { x: 7, y: 21, w: 23, h: 25 }),
      txt('', '虚位以待', { ...NAME, name: 'TxtName', y: 0, look: 'least', ...WHITE, sample }),
      txt('', '', { ...value, name: 'TxtDamage', x: 32, y: 21, w: COLUMN.w - 40, sample: '128.6万' }),
    ),
  );

export const quit = (options: Options = {}): Piece =>
  btn('m_btn_Quit', '退出', { name: 'BtnQuit', role: 'danger', x: 506, y: 140, w: 122, ...options });

/** Who was killed, who attacks the player, and whom to attack: parts with layouts of their own. */
export const killed = (): Piece =>
  nested('m_KillShow', 'KillAnime', {
    x: 60,
    y: 420,
    size: [520, 140],
    hidden: true,
    props: { anchorX: 0.5, anchorY: 0.5 },
  });
export const attackers = (y = 312): Piece =>
  nested('m_GrpBeAttacked', 'GrpBeAttacked', { x: COLUMN.x, y, size: [COLUMN.w, 330], sample: true });
export const choices = (y = 890): Piece => nested('m_GrpBtn', 'GrpBtn', { x: 100, y, size: [440, 73] });

/** Players or bosses that may be attacked, in the column at the right edge. */
export const killable = (member: string, cell: string, step = 110): Piece => {
  const isLong = step > 110;
  // A long list says below the third that there are more.
  const height = step * 3 + (isLong ? 26 : 0);
  const w = 112;
  return box(
    'm_box_Enemy',
    { x: 516, y: 222, w, h: 32 + height, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w, h: 28 }),
    txt('', '可击杀', { x: 0, y: 2, w, h: 24, look: 'least', colour: '#ff8f96', text: 'center' }),
    list(member, cell, {
      x: isLong ? 14 : 0,
      y: 32,
      w: isLong ? 92 : w,
      h: height,
      gap: 6,
      ...(isLong && { select: true }),
    }),
  );
};

/** Monsters or chests of the fight, above the bottom menu. */
export const monsters = (cell = 'BossFightEnemyItem', y = 856): Piece =>
  list('m_list_MEnemy', cell, {
    x: 45,
    y,
    w: 550,
    h: 110,
    gap: 0,
    rows: 1,
    scroll: 'none',
    cell: [110, 110],
  });

/** Names and values stand in one line, for which the panel is a little wider than the others. */
export const RANKS = { w: 166, h: 138 } as const;

/** Who did most, with a way to the whole ranking; the screen writes the rows. */
export const ranking = (): Piece =>
  box(
    'm_box_Rank',
    { x: COLUMN.x, y: 312, ...RANKS, surface: 'night' },
    img('', 'night', { x: 0, y: 0, ...RANKS }),
    txt('m_txt_TitleType', '个人输出排行', { ...NAME, w: 108, look: 'least', colour: '#ffd476' }),
    txt('m_txt_Detail', '查看', {
      name: 'TxtDetail',
      x: 122,
      y: 5,
      w: 36,
      h: 24,
      look: 'least',
      colour: '#7ff0ec',
      text: 'right',
      props: { underline: true, mouseEnabled: true },
    }),
    txt('m_txt_RankMy', '', { ...NAME, y: 108, look: 'least', sample: '我的排名：12' }),
    // Their rows keep a margin of their own.
    vbox('m_box_RankTop', { x: -4, y: 34, w: RANKS.w + 8, h: 72, gap: 0 }),
  );

/** Members of a panel that names who attacks the player's team. */
export const whoAttacks = (): Piece[] => [
  txt('m_txt_BeAttack', '受到攻击', { x: 0, y: 0, w: COLUMN.w, h: 34, look: 'bad', text: 'center' }),
  list('m_list_BeAttacked', 'TeamBossAttackItem', {
    x: 0,
    y: 40,
    w: COLUMN.w,
    h: 290,
    gap: 6,
    cell: [COLUMN.w, 80],
  }),
];
