/*
 * Claims daily tasks, raises the wall, watches timed plays open and close, and follows an entrust
 * to its reward. Where progress or the hour matters, the stop sets it directly and then checks
 * that the page follows.
 */
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, type Stops } from '../Stop';

/**
 * Spread into a longer list of taps, where the same button has to be pressed five times in a row.
 */
const five = (button: string): string[] => Array<string>(5).fill(button);
const tasks = master.tap('Task');

/**
 * The timed plays start at 20:59 and wait 70 seconds, which carries the open list past 21:00, so
 * one play must open and the other end without a new visit. The strength reward may exceed the
 * usual maximum, hence 128/120.
 */
export default {
  'a daily task is claimed, and again next day': tasks
    .photo('daily')
    .tap(['m_list_Task', '新的一天', 'Get'])
    .changes('m_txt_DailyPoint')
    .tap('DailyBox4')
    .see('BoxReward')
    .photo('chest')
    .comeBack('Tue 09:00')
    .until('OfflineGain')
    .tap('sure', 'Task')
    .see(['m_list_Task', '新的一天', '完成'], ['m_txt_DailyPoint', /^0$/]),
  'a daily task gives strength for the tower': tasks
    .with(({ user }) => (user[dsConsts.UserEntity.highPaTa] += 2))
    .tap(['m_list_Task', '步步登高', 'Get'])
    .see(['GetItem', '体力'])
    .photo('strength')
    .link(LinkMainId.TowerMain)
    .see('128/120')
    .photo('tower'),
  'the wall is raised': tasks.tap('次元壁', 'Upgrade').see('次元壁2级'),
  'plays of certain hours open and close while their list shows': tasks
    .at('Tue 20:59')
    .tap('限时玩法')
    .see(['m_list_Limit', 2, '21:00开启'], ['m_list_Limit', 3, '进入'])
    .wait(70)
    .see(['m_list_Limit', 2, '进入'], ['m_list_Limit', 3, '已结束'])
    .photo('hours'),
  'an entrust from its letter to its reward': master
    .tap('Entrust')
    .photo('letter')
    .tap('Accept')
    .see('UrgentTaskItem')
    .wait(2)
    .photo('tasks')
    .tap(
      'Get',
      'Go',
      ...five('Strength'),
      'Fight',
      'Entrust',
      'Get',
      'Go',
      'UpTen',
      'Fight',
      'Entrust',
      'Get',
      'Go',
      'Go',
    )
    .until('NpcTalk')
    .until('Entrust')
    .tap('Entrust', 'Get', 'Check')
    .see('UrgentTaskSucc')
    .wait(2)
    .photo('reward'),
} satisfies Stops;
