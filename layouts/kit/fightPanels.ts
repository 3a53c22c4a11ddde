import { bar, btn, img, nested, type Options, txt } from './controls';
import { box, carrying, hbox, list, pile, vbox } from './groups';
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
const ACTION = { y: OWNER.h, h: 44 } as const;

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
    { ...OWNER, h: ACTION.y + ACTION.h, surface: 'night', props: { mouseEnabled: true } },
    img('', 'night', { x: 0, y: 0, w: OWNER.w, h: OWNER.h }),
    ...parts.map((part) => (typeof part === 'string' ? ownerParts[part]() : part)),
  );

/** What one can do about the owner, right below him. The panels there make room when it shows. */
export const ownerAction = (name: string, words: string): Piece =>
  carrying(
    img(`m_img_${name}`, 'miniStill', {
      name: `Img${name}`,
      x: 0,
      ...ACTION,
      w: OWNER.w,
      hidden: true,
      props: { mouseEnabled: true },
    }),
    txt('', words, { x: 0, y: 7, w: OWNER.w, h: 26, look: 'small', ...WHITE, text: 'center' }),
  );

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

const PLACE = { x: 36, w: COLUMN.w - 42, h: 22, look: 'least' } as const;

/** The three who did most: beside their badges their names, and the damage right below. */
export const topThree = (y: number, sample: string): Piece[] =>
  [0, 1, 2].map((place) =>
    box(
      `m_box_rank${place}`,
      { x: COLUMN.x, y: y + place * 44, w: COLUMN.w, h: 44 },
      img('', `ui_comm2/rank_ico${place + 1}.png`, { x: 7, y: 7, w: 25, h: 27 }),
      txt('', '虚位以待', { ...PLACE, name: 'TxtName', y: 0, ...WHITE, sample }),
      txt('', '', { ...PLACE, name: 'TxtDamage', y: 19, colour: '#ffd476', sample: '128.6万' }),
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
/** The same in a row, for fights that have no room beside them. */
export const attackersBelow = (x: number, y: number, w: number): Piece =>
  nested('m_GrpBeAttacked', 'GrpBeAttacked', { x, y, w, h: ATTACKER.y + ATTACKER.h, sample: true });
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

/** Who did most, with a way to the whole ranking; the screen writes the rows. */
export const ranking = (): Piece =>
  box(
    'm_box_Rank',
    { x: COLUMN.x, y: 312, w: COLUMN.w, h: 138, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: COLUMN.w, h: 138 }),
    txt('m_txt_TitleType', '个人输出排行', { ...NAME, w: 100, look: 'least', colour: '#ffd476' }),
    txt('m_txt_Detail', '查看', {
      name: 'TxtDetail',
      x: COLUMN.w - 44,
      y: 5,
      w: 36,
      h: 24,
      look: 'least',
      colour: '#7ff0ec',
      text: 'right',
      props: { underline: true, mouseEnabled: true },
    }),
    txt('m_txt_RankMy', '', { ...NAME, y: 108, look: 'least', sample: '我的排名：12' }),
    vbox('m_box_RankTop', { x: 6, y: 34, w: COLUMN.w - 12, h: 72, gap: 0 }),
  );

const ATTACKER = { y: 34, h: 80 } as const;

/** Members of a panel that names who attacks the player's team: as many rows and columns as it has room for. */
export const whoAttacks = (): Piece[] => [
  txt('m_txt_BeAttack', '受到攻击', { x: 0, y: 0, w: COLUMN.w, h: 34, look: 'bad', text: 'center' }),
  list('m_list_BeAttacked', 'TeamBossAttackItem', {
    x: 0,
    y: ATTACKER.y,
    w: COLUMN.w,
    h: 296,
    gap: 6,
    cell: [COLUMN.w, ATTACKER.h],
    props: { left: 0, right: 0, top: ATTACKER.y, bottom: 0 },
  }),
];
