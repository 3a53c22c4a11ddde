/*
 * Follows the guardian fairy from sleep to its highest level: waking, training, prayers,
 * awakening, and the guide that an entrust starts. The stops write the hero's and user's data
 * first and let toFairy open the page afterwards, so that it opens on the prepared state. Later
 * steps read costs, texts and the chosen appearance.
 */
import { rowsOf } from '../../../content/data';
import { TASK_GUIDES } from '../../../content/tables/guide';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { recordOf } from '../../../server/features/task/taskRecord';
import type { Player } from '../../../server/players/Player';
import { master, novice, type Stop, type Stops } from '../Stop';

const { wingArr } = dsConsts.HeroEntity;
const { elfWakingData, elfWakingAppear, lvl } = dsConsts.UserEntity;
const NECTAR = 100_245;

/**
 * Returns the first hero's own array. The stops below splice it in place, so handing out a copy
 * here would leave their preparations without effect.
 */
const wingOf = ({ state }: Player): number[] => state.heroes[0][wingArr];
/**
 * Adds the way to the page behind whatever the given stop has prepared, which is why the setup is
 * passed in and not chained after it.
 */
const toFairy = (stop: Stop): Stop => stop.tap('Promote', ['m_list_Grow', '守护精灵', 'ImgBg']);

/**
 * In the stop of the prayers, splice(4, 3, 12, 12, 24) replaces entries 4 to 6 and leaves 0 to 3
 * as they were; the second skill must then still ask for level 25.
 */
export default {
  'a first fairy is woken, trained and evolved': toFairy(
    novice
      .with(({ user }) => (user[lvl] = 30))
      .has([item.plumage, 12], [item.gold, 100_000], [item.diamond, 500]),
  )
    .photo('asleep')
    .tap('m_btn_Active')
    .see('1阶')
    .tap('Normal')
    .tap('High')
    .spends(item.plumage, 10)
    .tap('OneKey', 'm_ckb_UseDiamond')
    .see(/预计消耗\d+钻石/)
    .photo('one key')
    .tap('Train')
    .spends(item.diamond)
    .tap('Evolution')
    .see('2阶')
    .tap('Pray')
    .locked(/115/),

  'skills wait for prayers, which cost tears': toFairy(
    master.with((player) => wingOf(player).splice(4, 3, 12, 12, 24)),
  )
    .photo('fairy')
    .tap(['m_list_Skill', 1, 'Skill'])
    .see('精灵祈愿达到25级激活')
    .photo('skill')
    .tap('close', 'm_img_Pray', 'Heart')
    .photo('prayer')
    .tap('m_btn_Pray')
    .spends(item.plumage, 29),

  'a great fairy is awakened, raised and shown': toFairy(master.has([NECTAR, 500]))
    .tap('Awaken')
    .photo('awakened')
    .tap(['m_list_Fairy', 2])
    .see('夜歌达到10级后可以觉醒')
    .photo('waiting')
    .tap(['m_list_Fairy', 1], 'm_btn_Awaken')
    .spends(NECTAR, 40)
    .tap('Show')
    .check(({ user }) => user[elfWakingAppear] === 12)
    .tap('Upgrade', 'Upgrade')
    .see('GetNewSkill'),

  'an entrust leads to the first fairy, and a guide out again': novice
    .with((player) => {
      // Finds the task by the guide that it starts, so no task id is fixed here. If no row carries
      // that guide, taking the id from the missing row throws and the stop fails.
      const { id } = rowsOf('c_task').find(({ guideId }) => guideId === TASK_GUIDES[entrust.activeWing].id)!;
      player.user[lvl] = 30;
      // Replaces all entrusts by a single one whose only task has no progress yet, so that Go has
      // nowhere else to lead.
      recordOf(player)[dsConsts.TaskEntity.entrustTasks] = [{ tasks: [[id, 0, 0]] }];
    })
    .tap('Entrust', 'Go')
    .until('她在等你叫醒她呢', 5)
    .wait(1)
    .photo('guide')
    .tap('m_btn_Active')
    .until('从这儿回去吧', 5)
    .photo('way back')
    .wait(1)
    .tap('Back')
    .gone('FairyMain'),

  'at the top': toFairy(
    master.with((player) => {
      // Overwrites entries 0 to 6 in one go. The first is the number of rows in t_wing, so the
      // fairy stays at the top when the table grows.
      wingOf(player).splice(0, 7, rowsOf('t_wing').length, 24, 10, 0, 50, 50, 100);
      // Needed for the last page of this stop, which has to read 已满级 after Awaken.
      player.user[elfWakingData][11] = 2911;
    }),
  )
    .see('等级已达最大')
    .photo('top fairy')
    .tap('m_img_Pray')
    .see('强化已达最高等级')
    .photo('top prayer')
    .tap('Back', 'Awaken')
    .see('已满级')
    .photo('top awakening'),
} satisfies Stops;
