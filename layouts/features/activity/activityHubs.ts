/*
 * Describes two hub pages that list activities, the picture row used in those lists, a page that
 * sells a bundle at a reduced price, and a one-line row for the history of rewards. Both hubs come
 * from the same function and differ only in their name, so a change there reaches both. Rows are
 * separate views which a list refers to by name, without the folder, so renaming one means
 * changing the list as well. Fixed texts are defaults, and samples give typical content for the
 * members.
 */
import { rewards } from '../../kit/activity';
import { btn, img, rich, txt } from '../../kit/controls';
import { box, list } from '../../kit/groups';
import { host } from '../../kit/host';
import type { LayoutSource } from '../../kit/layout';
import { oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';

/** Every running activity has a picture that opens its page. */
const hub = (name: string): LayoutSource =>
  page(
    name,
    { menu: false, endsEarly: 'm_img_Castle' },
    host('activity'),
    list('m_list_Activity', 'OptimizationActivityItem', { w: 580, grow: 1, gap: 14 }),
  );

/**
 * The hub row is as wide as its list, 580, and with a gap of 14 the rows follow each other every
 * 194. Its picture keeps mouseEnabled, since it is what gets tapped, and the title lies over it.
 * On the selling page three texts of about 200 share the line at y 868: old price from 24 to 216,
 * new price from 220 to 420, discount from 424 to 616. Widening one makes it run into its
 * neighbour. The struck old price sits in a box of its own, so text and strike can be hidden
 * together.
 */
export const activityHubs = [
  hub('activity/OptimizationActivity'),
  hub('activity/TimeLimitActivity'),

  view(
    'activity/OptimizationActivityItem',
    { w: 580, h: 180 },
    img('m_img_Bg', '', {
      name: 'Bg',
      x: 0,
      y: 0,
      w: 580,
      h: 180,
      props: { mouseEnabled: true, left: 0, right: 0, top: 0, bottom: 0 },
      sample: oneOf('ui_activity/everyday.png', 'ui_activity/bank.png', 'ui_activity/rechargeGift.png'),
    }),
    txt('m_txt_Title', '', {
      x: 220,
      y: 58,
      w: 330,
      h: 60,
      look: 'screenTitle',
      size: 42,
      surface: 'picture',
      text: 'center',
      sample: oneOf('每日登录转盘', '幸运抽奖', '成长基金', '收集兑换', '天使与恶魔'),
    }),
  ),

  page(
    'activity/Feeding',
    { menu: false, ground: 'magister_bg' },
    img('', 'heroWindow', { x: 131, y: 250, w: 378, h: 430 }),
    img('', 'pedestal', { x: 198, y: 640, w: 244, h: 56 }),
    img('m_img_RoleBg', '', { x: 159, y: 270, w: 323, h: 400, sample: 'ui_hero/r_avatar_1.png' }),
    img('m_img_Text0', '', { x: 90, y: 106, w: 260, h: 56, sample: 'ui_activity/j3_1_txt1.png' }),
    img('m_img_Text1', '', { x: 290, y: 106, w: 260, h: 56, sample: 'ui_activity/j3_1_txt2.png' }),
    img('m_img_Text2', '', { x: 120, y: 176, w: 200, h: 44, sample: 'ui_activity/j3_1_txt3.png' }),
    img('m_img_Text3', '', { x: 320, y: 176, w: 200, h: 44, sample: 'ui_activity/j3_1_txt4.png' }),
    img('', 'well', { x: 16, y: 712, w: 608, h: 140 }),
    rewards('m_list_Reward', { x: 78, y: 732, w: 500, h: 100, gap: [28, 0], props: { mouseEnabled: true } }),
    box(
      'm_grp_OldPrice',
      { x: 24, y: 868, w: 192, h: 36 },
      txt('m_txt_OldPrice', '平日价：999', {
        x: 0,
        y: 0,
        w: 192,
        h: 36,
        look: 'note',
        text: 'center',
        surface: 'picture',
        props: { struck: true },
        sample: '平日价：1280',
      }),
    ),
    txt('m_txt_NewPrice', '限购价：999', {
      x: 220,
      y: 868,
      w: 200,
      h: 36,
      look: 'gold',
      text: 'center',
      surface: 'picture',
      sample: '限购价：328',
    }),
    btn('m_btn_Buy', '立即购买', { role: 'wide', x: 154, y: 920 }),
    txt('m_txt_Discount', '', {
      x: 424,
      y: 868,
      w: 192,
      h: 36,
      look: 'good',
      text: 'center',
      surface: 'picture',
      sample: '立减1152元',
    }),
    txt('m_txt_Desc', '', {
      x: 16,
      y: 1008,
      w: 608,
      h: 32,
      look: 'note',
      text: 'center',
      surface: 'picture',
      sample: '已有1280位冒险者购买',
    }),
    txt('m_txt_Desc2', '', {
      x: 16,
      y: 1044,
      w: 608,
      h: 32,
      look: 'note',
      text: 'center',
      surface: 'picture',
      sample: '小队等级达到60级可购买',
    }),
  ),

  view(
    'activity/RewardHistoryItem',
    { w: 540, h: 28, surface: 'night' },
    rich('m_div_History', {
      x: 0,
      y: 0,
      w: 540,
      h: 28,
      look: 'note',
      sample: oneOf(
        '恭喜 <span color="#7ff0ec">银月守望者</span> 获得 <span color="#ffd476">星辉圣剑×1</span>',
        '恭喜 <span color="#7ff0ec">星野</span> 获得 <span color="#ffd476">钻石×500</span>',
      ),
    }),
  ),
];
