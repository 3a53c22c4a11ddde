/*
 * Lays out a ranking page with three tabs and the row that its list repeats. The page puts the
 * reader's own place and level in a card above the list, which asks for its rows by the name
 * GuildRankItem, so that string must match the name of the view below. Each row combines a
 * background, a place shown as a picture or a number, and the guild's details.
 */
import { img, txt } from '../../kit/controls';
import { box, card, carrying, hbox, list, row, tabs } from '../../kit/groups';
import { host } from '../../kit/host';
import { oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';

/**
 * The card's two groups fill its inner width exactly: 570 less 24 on each side is 522, which is
 * 280 + 242. In the row, the background and medal samples have six entries each, with places 1 to
 * 3 first; keep both lists in step when adding a place.
 */
export const guildRank = [
  page(
    'GuildRank',
    { menu: false, endsEarly: 'm_img_Castle' },
    host('guild'),
    tabs('m_tab_Rank', ['行会等级榜', '行会战力榜', '会长战力榜']),
    card(
      'night',
      { w: 570, h: 64, pad: [0, 24, 0, 24] },
      row(
        { grow: 1 },
        hbox(
          '',
          { gap: 4, w: 280, h: 36 },
          txt('m_txt_Title', '我的行会排行:'),
          txt('m_txt_Rank', '', { look: 'gold', sample: '12' }),
        ),
        hbox(
          '',
          { gap: 4, w: 242, h: 36 },
          txt('m_txt_LvlTitle', '行会等级：'),
          txt('m_txt_Lvl', '', { look: 'gold', sample: '12865.4万' }),
        ),
      ),
    ),
    list('m_list_Rank', 'GuildRankItem', { x: 35, y: 242, w: 584, h: 824 }),
    txt('', '※排行榜每小时整点刷新', { look: 'note', x: 16, y: 1078, w: 608, text: 'center' }),
  ),

  view(
    'GuildRankItem',
    { w: 570, h: 90, surface: 'paper' },
    img('m_img_Bg', '', {
      x: 0,
      y: 0,
      w: 570,
      h: 90,
      sample: oneOf(...[1, 2, 3, 4, 4, 4].map((place) => `ui_guild/gu_rank_bg_${place}.png`)),
    }),
    box(
      '',
      { x: 0, y: 0, w: 90, h: 90 },
      img('m_img_Rank', '', {
        x: 7,
        y: 5,
        w: 76,
        h: 76,
        sample: oneOf(...[1, 2, 3].map((place) => `ui_guild/gu_m_rank_${place}.png`), '', '', ''),
      }),
      carrying(
        img('m_img_Place', 'rankPlace', { x: 18, y: 13, hidden: true }),
        txt('m_txt_Rank', '', { x: 4, y: 5, w: 46, h: 38, font: 'num_1', text: 'center', sample: '128' }),
      ),
    ),
    txt('m_txt_Name', '', {
      x: 100,
      y: 12,
      w: 150,
      h: 32,
      look: 'subHead',
      size: 22,
      text: 'center',
      sample: oneOf('银月骑士团', '长名字的行会', '暮光'),
    }),
    txt('m_txt_GuildId', '', {
      x: 100,
      y: 46,
      w: 150,
      h: 28,
      look: 'small',
      text: 'center',
      sample: '行会ID：100286',
    }),
    txt('m_txt_ExtValue', '', {
      x: 282,
      y: 46,
      w: 276,
      h: 28,
      look: 'value',
      size: 20,
      sample: '战斗力：12865.4万',
    }),
    txt('m_txt_Chairman', '', { x: 282, y: 14, w: 276, h: 28, size: 20, sample: '会长：长名字的守望者' }),
  ),
];
