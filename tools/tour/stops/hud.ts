/*
 * Tries what the main field offers by itself: small offers for gifts, pieces and bosses, the icon
 * in the middle that changes with the hour, guides, and buttons that are locked until a level.
 * What is offered depends on the player's record and on the clock, so a stop sets both before it
 * looks. For the guides, guided gives the player a single task, follows its pointer and hands the
 * stop back, and the caller adds the gain, the cost or the page that proves the tap went to the
 * right place.
 */
import { rowOf, rowsOf } from '../../../content/data';
import { pieceId, tierOfLevel } from '../../../content/tables/equip';
import { TASK_GUIDES } from '../../../content/tables/guide';
import { DESTINY_FUND } from '../../../server/features/activity/destinyFund';
import { recordOf } from '../../../server/features/task/taskRecord';
import type { Player } from '../../../server/players/Player';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import type { Moment } from '../moments';
import { master, novice, type Stop, type Stops } from '../Stop';

/**
 * Overwritten whole by the stops: guided puts in one open task, and the stop about the followed
 * boss an entry without tasks that is marked as done.
 */
const { entrustTasks } = dsConsts.TaskEntity;
const { activity } = dsConsts.UserEntity;
/**
 * Kept as a whole under a short name, since its keys are used on the record of a hero and not on
 * that of the user.
 */
const hero = dsConsts.HeroEntity;

/**
 * One is given, and tapping the offer must use it up. In the stop where the server refuses it with
 * noItem, the offer must make way for the better piece and still be gone after a wait of 5.
 */
const FIRST_GIFT = 1680;
/**
 * Stock for the guides, or their yield: 100 stones are given for strengthening, while smelting
 * twelve pieces must bring some in. The lever gets a single portion of cat food, the runes 1000
 * dust.
 */
const [STONE, DUST, CAT_FOOD] = [18, 610, 1807];

/** The icon in the middle of the field. */
const event = (moment: Moment): Stop => master.at(moment).tap(['FightMidMenu', 'Icon']);

/** The player goes to an entrust's task, and taps where its guide points. */
const guided = (stop: Stop, kind: number): Stop =>
  stop
    .with((player) => {
      // Goes from the kind to its guide and from there to the first task that points to it. Both
      // must exist: without an entry in TASK_GUIDES or a row in c_task with that guideId this
      // throws before anything is tapped.
      const { id } = rowsOf('c_task').find(({ guideId }) => guideId === TASK_GUIDES[kind].id)!;
      // One group with one task, in place of all entrusts the player had. It has to be there
      // before EntrustGo is tapped, as that button leads to the task found here.
      recordOf(player)[entrustTasks] = [{ tasks: [[id, 0, 0]] }];
    })
    .tap('EntrustGo')
    .wait(1)
    .see('GuideTips')
    .photo()
    .step('follow the guide', (visit) => visit.act('followGuide'))
    .gone('__guide_mask');

/** Runes that are worn already would count for the entrust. */
function withoutRunes({ state }: Player): void {
  // Goes through the whole team, so that a rune on a second hero cannot fulfil the entrust before
  // the guide is followed.
  for (const record of state.heroes) {
    // Level and slots are cleared together, so that no level is left over for runes that are gone.
    record[hero.realmLvl] = 0;
    // fill empties each slot and keeps the length of the list.
    record[hero.realmArr].fill(0);
  }
}

/** He has a better piece than he wears. */
const wellOff = novice.career({ level: 30, quality: 1 }).has([pieceId(5, 1, 0, tierOfLevel(30)), 1]);

/**
 * The limits follow from what is waited for. The world boss is looked for at 20:29 and must be
 * missing after 5; the 70 that follow leave room for the clock to reach 20:30. The piece on a bad
 * link is offered three times: silence and a cut each swallow one attempt, the offer returns
 * within 15, and the third tap must raise the combat value. The novice of level 11 stands one
 * point of experience below what his row asks, so the next gain lifts him.
 */
export default {
  'a gift is offered before a better piece': wellOff
    .has([FIRST_GIFT, 1])
    .see('m_grp_MiniLvUpGift')
    .photo('gift')
    .tap('MiniLvUpGift')
    .spends(FIRST_GIFT, 1)
    .step('close', (visit) => visit.ask('closeAll'))
    .see('m_grp_MiniEquip')
    .photo('better piece')
    .tap('MiniEquip')
    .combat(),

  'a better piece that a silent or dying link keeps from its hero is offered again': wellOff
    .see('m_grp_MiniEquip')
    .mishap('cmd_heroManager_equipChange', 'silence')
    .tap('MiniEquip')
    .gone('m_grp_MiniEquip')
    .until('m_grp_MiniEquip', 15)
    .mishap('cmd_heroManager_equipChange', 'cut')
    .tap('MiniEquip')
    .gone('m_grp_MiniEquip')
    .until('m_grp_MiniEquip', 15)
    .tap('MiniEquip')
    .combat(),
  'a gift that is refused makes room for what waits behind it': wellOff
    .has([FIRST_GIFT, 1])
    .see('m_grp_MiniLvUpGift')
    .mishap('cmd_bag_itemUse', { refuse: 'noItem' })
    .tap('MiniLvUpGift')
    .refused('noItem')
    .until('m_grp_MiniEquip', 5)
    .tap('MiniEquip')
    .combat()
    .wait(5)
    .gone('m_grp_MiniLvUpGift'),

  'a followed boss is announced, and fought from the field': master
    // He would be offered bosses of destiny first.
    .with(({ user: record }) => delete record[activity][DESTINY_FUND])
    .has([item.teamBossTessera, 3])
    .with((player) => (recordOf(player)[entrustTasks] = [{ tasks: [], isDone: 1 }]))
    .tap('m_img_Boss', ['m_list_QMBoss', 0, 'm_ckb_Follow'], 'Back')
    .until('m_grp_MiniBoss', 10)
    .photo('reminder')
    .see(['m_grp_MiniBoss', /^消耗\d次$/])
    .tap('MiniFight')
    .until('BossFightBar', 10)
    .tap('BtnQuit', 'yes')
    .until('m_grp_MiniBoss', 10)
    .gone(['m_grp_MiniBoss', /^消耗\d次$/])
    .photo('paid for'),

  'the guide tells of the icon that a new level brings': novice
    .career({ level: 11 })
    .with(({ user: record }) => (record[dsConsts.UserEntity.expc] = rowOf('c_lvl', 11)!.reqExp! - 1))
    .until('GuideTips', 60)
    .wait(1)
    .see('限时')
    .photo('guide')
    .tap('Bag')
    .see('m_txt_Capacity')
    .gone('GuideTips', '__guide_mask'),

  'the grid folds all but its lasting icons away': master
    .see('mainAct')
    .photo('grid')
    .tap('Shrink')
    .gone('mainAct')
    .see('limitAct')
    .photo('folded')
    .tap('Shrink', 'mainAct')
    .see('OptimizationActivity'),

  'the maze calls at noon': event('Tue 12:10').see('MazeMain'),
  'the goddess calls in the evening': event('Tue 18:10').told('女神在的时候'),
  'the fish call on Sunday': event('Sun 19:10').see('Fishing'),
  'the devils call at night': event('Mon 21:21').see('DevilField'),
  'the third hero calls': novice
    .career({ level: 90, stage: 90 })
    .tap(['FightMidMenu', 'Icon'])
    .see('UnlockJob'),

  'the world boss is announced half an hour before': master
    .at('Mon 20:29')
    .wait(5)
    .gone('worldBoss')
    .until('worldBoss', 70)
    .tap('worldBoss')
    .see('WorldBossBill'),
  'the war of the guilds is announced on its day': master
    .at('Sun 10:00')
    .tap('guildBattle')
    .see('GuildWarMain'),

  'taps too many on the way back open nothing': master
    .tap('Bag')
    .hurry('Back', 3)
    .wait(1)
    .gone('UserSetting'),
  'pages that open later say when': novice
    .career({ level: 25 })
    .at('Sun 19:10')
    .tap('Pk')
    .locked(/26级/)
    .tap('Employ')
    .locked(/33级/)
    .link(to.Fishing)
    .locked(/31级/)
    .photo('fishing')
    .tap('Task')
    .gone(['限时玩法', 'RedDot'])
    .tap('限时玩法', ['m_list_Limit', '进入'])
    .locked(/31级/),

  'a guide to strengthening': guided(novice.has([STONE, 100]), entrust.equipStrength).combat(),
  'a guide to skills': guided(master, entrust.upSkill).combat(),
  'a guide to smelting': guided(novice.has([pieceId(1, 1, 0, 1), 12]), entrust.smeltEquip).gains(STONE),
  'a guide to the lever': guided(master.has([CAT_FOOD, 1]), entrust.labaPet).spends(CAT_FOOD),
  'a guide to runes': guided(master.has([DUST, 1000]).with(withoutRunes), entrust.wearRuneNum).spends(DUST),
  'a guide to candy': guided(master, entrust.giftStrength).see('PetDetail'),
  'a guide to cake': guided(master, entrust.giftTouShi).see('PetDetail'),
} satisfies Stops;
