/*
 * Lays out two pass pages, each a banner, a line of text and a list of rewards, and after each
 * page the row its list repeats. The list names its row without the folder, so AbyssPassItem there
 * has to match activity/AbyssPassItem below it.
 */
import { activityPage, asked, banner, claim, rewardRow, rowRewards } from '../../kit/activity';
import { txt } from '../../kit/controls';
import { hbox, list } from '../../kit/groups';
import { icons, oneOf } from '../../kit/samples';

/**
 * Both rows spread these three members, so renaming one here renames it in both passes.
 */
const CLAIM = ['m_btn_Get', 'm_btn_GoTo', 'm_img_Done'] as const;
/**
 * Gives a width and a grow factor but no height, unlike lists placed by x, y, w and h.
 */
const ROWS = { w: 592, grow: 1 } as const;

export const passes = [
  activityPage(
    'activity/AbyssPass',
    {},
    banner('m_img_Bg', 'ui_bg/activity_target.jpg'),
    txt('m_txt_RemainingTime', '', {
      look: 'value',
      size: 20,
      w: 580,
      text: 'center',
      sample: '活动剩余时间：2天12:30:00',
    }),
    list('m_list_Reward', 'AbyssPassItem', ROWS),
  ),

  rewardRow(
    'activity/AbyssPassItem',
    {},
    asked('m_txt_Title', oneOf('通关深渊第10层', '通关深渊第20层', '通关深渊第30层')),
    hbox('m_grp_Reward', { x: 20, y: 52, w: 400, h: 80, gap: 10, sample: icons(3, 0.8, 90) }),
    ...claim(CLAIM),
  ),

  activityPage(
    'activity/GoldPass',
    {},
    banner('m_img_Bg', 'ui_bg/activity_login.jpg'),
    txt('', '最美女神等你来守护', { look: 'gold', text: 'center', w: 580 }),
    list('m_list_Reward', 'GoldPassItem', ROWS),
  ),

  rewardRow(
    'activity/GoldPassItem',
    {},
    asked('m_txt_Title', oneOf('守护女神10波', '守护女神20波', '守护女神30波')),
    rowRewards('m_list_Rewards'),
    ...claim(CLAIM),
  ),
];
