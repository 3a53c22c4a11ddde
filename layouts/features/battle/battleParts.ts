/*
 * Builds four views shown during fights: the column of attackers, the choice between boss and
 * owner, the announcement of a kill, and the marker of a pillar. The two targets and the two
 * fighters each come from one helper, so a change there alters both sides at once.
 */
import { behind, ani, btn, img, txt } from '../../kit/controls';
import { COLUMN, whoAttacks } from '../../kit/fightPanels';
import { box, carrying, cutOut } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { SAMPLE } from '../../kit/samples';
import { view } from '../../kit/templates';

/**
 * Used for the kill's root and for the pillar's effect, whose x of 85 is half the view's width of
 * 170.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const WHITE = { colour: '#ffffff' } as const;
/**
 * Relative to the pillar's bar box, which has the same 125 by 22. The ground, the filling, its
 * mask and the caption all take it, so they cover each other exactly; change the box along with
 * it.
 */
const BAR = { x: 0, y: 0, w: 125, h: 22 };

const attackers = view('battle/GrpBeAttacked', { w: COLUMN.w, h: 330 }, ...whoAttacks());

/** Whom the player fights. */
const target = (name: string, label: string, x: number): Piece =>
  btn(`m_btn_${name}`, label, { name: `Btn${name}`, role: 'choice', x, y: 0, w: 210 });

/**
 * Two buttons of 210 at 0 and 230 leave 20 between them and end at 440, the full width of the
 * view.
 */
const targets = view(
  'battle/GrpBtn',
  { w: 440, h: 73 },
  box(
    '',
    { x: 0, y: 0, w: 440, h: 73, props: { mouseEnabled: true, centerX: 0 } },
    target('AttackBoss', '攻击BOSS', 0),
    target('AttackOwner', '攻击归属者', 230),
  ),
);

/**
 * The argument `ring` is the sample name under the portrait; the ring's picture is fixed. Only the
 * box gets a member, so both fighters can repeat the inner names ImgHead and TxtName. Head, ring
 * and name share the middle at 75: 32 + 43, 27 + 48 and -20 + 95.
 */
const fighter = (member: string, x: number, ring: string, sample: string): Piece =>
  box(
    member,
    { x, y: 8, w: 150, h: 124 },
    cutOut(img('', '', { name: 'ImgHead', x: 32, y: 4, w: 86, h: 86, sample })),
    img('', 'ringRound', { x: 27, y: 0, w: 96, h: 99 }),
    txt('', '', {
      name: 'TxtName',
      x: -20,
      y: 94,
      w: 190,
      h: 30,
      look: 'note',
      ...WHITE,
      text: 'center',
      sample: ring,
    }),
  );

/** It shakes about its middle. */
const kill = view(
  'battle/KillAnime',
  { w: 520, h: 140, root: MIDDLE },
  img('', 'rewardBand', { x: -60, y: 6, w: 640, h: 128 }),
  fighter('m_box_Kill', 40, '暮色旅人', SAMPLE.head),
  txt('', '击杀了', { x: 190, y: 40, w: 140, h: 50, look: 'screenTitle', colour: '#ff8f96', text: 'center' }),
  fighter('m_box_BeKilled', 330, '长名字的守望者', 'ui_hero/r_head_3.png'),
  ani('m_anime_Kill', 'ue/ue122.atlas', { x: 320, y: -34, plain: true, hidden: true }),
);

/** Marks a pillar on the war map. The bar shows as far as its mask has grown. */
const pillar = view(
  'PillarItemInMap',
  { w: 170, h: 280 },
  img('', 'ui_fight/war_pillar.png', { x: 30, y: 80, w: 110, h: 190, props: { mouseEnabled: true } }),
  // The stones of the ruin are pale: full light would burn them out.
  behind(
    ani('m_anime_Pillar', 'ue/ue61.atlas', {
      x: 85,
      y: 150,
      plays: true,
      light: true,
      props: { ...MIDDLE, alpha: 0.4 },
    }),
  ),
  // Above the fighters at its foot.
  carrying(
    img('', 'shade', { x: 0, y: 2, w: 170, h: 56 }),
    txt('', '所属行会', { x: 0, y: 3, w: 170, h: 22, look: 'least', text: 'center' }),
    txt('m_txt_GuildName', '', {
      x: 0,
      y: 25,
      w: 170,
      h: 26,
      look: 'note',
      ...WHITE,
      text: 'center',
      sample: '银月骑士团',
    }),
  ),
  box(
    'm_box_PillarBar',
    { x: 22, y: 56, w: 125, h: 22 },
    img('', 'progressLife', BAR),
    carrying(
      img('m_img_PillarBar', 'ui_fight/pickBar1.png', BAR),
      img('m_img_PillarMask', 'ui_fight/pickBar1.png', { ...BAR, props: { renderType: 'mask' } }),
    ),
    // Else it would look like somebody's life.
    txt('', '占领中', { ...BAR, look: 'least', ...WHITE, text: 'center', surface: 'picture' }),
  ),
);

export const battleParts = [attackers, targets, kill, pillar];
