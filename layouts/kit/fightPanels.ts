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

const OWNER = { x: 12, y: 136, w: 244, h: 92 } as const;

const ownerParts = {
  type: () =>
    pile(
      { x: 0, y: 0 },
      hbox(
        '',
        { x: 94, y: 64, h: 24 },
        txt('m_txt_OwnerType', '', { look: 'least', colour: '#ffd476', sample: '归属者:' }),
      ),
      txt('m_txt_Owner', '', { x: 90, y: 10, w: 150, h: 24, look: 'least', ...WHITE, sample: '暮色旅人' }),
    ),
  head: () => portrait('m_img_Owner', 72, { x: 10, y: 10 }),
  life: () => bar('m_bar_OwnerHp', 'progressTask', { x: 92, y: 38, w: 142, value: 0.72 }),
  share: () =>
    txt('m_txt_NumHp', '', {
      x: 92,
      y: 36,
      w: 142,
      h: 28,
      look: 'small',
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

/** A small sign with its word, at the owner's right; `place` 1 stands beside the first. */
export const ownerAction = (name: string, words: string, place = 0): Piece => ({
  ...img(`m_img_${name}`, 'hudDuel', {
    name: `Img${name}`,
    x: OWNER.w + 24 + place * 76,
    y: 4,
    w: 60,
    h: 60,
    props: { mouseEnabled: true },
  }),
  pieces: [
    txt('', words, {
      x: -20,
      y: 60,
      w: 100,
      h: 24,
      look: 'least',
      ...WHITE,
      text: 'center',
      surface: 'picture',
    }),
  ],
});

const targetParts = {
  head: () => portrait('m_img_AttackHead', 64, { x: 8, y: 8 }),
  caption: () => txt('', '正在攻击', { x: 80, y: 4, w: 120, h: 24, look: 'least', colour: '#ff8f96' }),
  name: () =>
    txt('m_txt_CurEnemy', '', {
      x: 80,
      y: 27,
      w: 136,
      h: 26,
      look: 'small',
      ...WHITE,
      sample: '长名字的守望者',
    }),
  guild: () =>
    txt('m_txt_GuildName', '', { x: 80, y: 51, w: 136, h: 24, look: 'least', sample: '银月骑士团' }),
} as const;

/** Whom the player attacks. */
export const target = (headFirst = false): Piece => {
  const { head, caption, name, guild } = targetParts;
  return box(
    'm_box_Attack',
    { x: 12, y: 236, w: 220, h: 80, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 220, h: 80 }),
    ...(headFirst ? [head, caption, name, guild] : [caption, name, guild, head]).map((part) => part()),
  );
};

const RANK = { x: 12, w: 290, row: 38 } as const;

/** The three who did most: their badges, names and damage. */
export const topThree = (y: number, sample: string): Piece[] =>
  [0, 1, 2].map((place) =>
    box(
      `m_box_rank${place}`,
      { x: RANK.x + 10, y: y + place * RANK.row, w: RANK.w - 20, h: 34 },
      img('', `ui_comm2/rank_ico${place + 1}.png`, { x: 0, y: 1, w: 29, h: 32 }),
      txt('', '虚位以待', { name: 'TxtName', x: 34, y: 3, w: 156, h: 28, look: 'small', ...WHITE, sample }),
      txt('', '', {
        name: 'TxtDamage',
        x: 192,
        y: 3,
        w: 78,
        h: 28,
        look: 'small',
        colour: '#ffd476',
        text: 'right',
        sample: '128.6万',
      }),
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
export const attackers = (y = 494): Piece =>
  nested('m_GrpBeAttacked', 'GrpBeAttacked', { x: 8, y, size: [180, 330], sample: true });
export const choices = (y = 860): Piece => nested('m_GrpBtn', 'GrpBtn', { x: 100, y, size: [440, 73] });

/** Players that may be attacked, in the column at the right edge. */
export const killable = (member: string, cell: string, step = 114): Piece =>
  box(
    'm_box_Enemy',
    { x: 534, y: 210, w: 100, h: 34 + step * 3, surface: 'picture' },
    txt('', '可击杀', { x: 0, y: 0, w: 94, h: 30, look: 'note', colour: '#ff8f96', text: 'center' }),
    list(member, cell, { x: 7, y: 34, w: 92, h: step * 3, gap: 6, ...(step > 114 && { select: true }) }),
  );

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
    { x: 12, y: 326, w: 220, h: 160, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 220, h: 160 }),
    txt('m_txt_TitleType', '个人输出排行', { x: 12, y: 8, w: 140, h: 26, look: 'small', colour: '#ffd476' }),
    txt('m_txt_Detail', '查看', {
      name: 'TxtDetail',
      x: 154,
      y: 8,
      w: 54,
      h: 26,
      look: 'small',
      colour: '#7ff0ec',
      text: 'right',
      props: { underline: true, mouseEnabled: true },
    }),
    txt('m_txt_RankMy', '', { x: 12, y: 128, w: 196, h: 26, look: 'small', sample: '我的排名：12' }),
    vbox('m_box_RankTop', { x: 0, y: 38, w: 220, h: 88, gap: 4 }),
  );
