/*
 * Plays the dungeons from their entrance to their reward: tower, experience and gold trials,
 * abyss, maze and stories. Most stops pick a player whose strength decides the outcome, open a
 * page by taps or by link, and wait for the result screen and then for the page or field behind
 * it. Where the screen alone proves too little, they read the player's records through copiesOf,
 * or write them beforehand to skip the fights that would lead there.
 */
import { rowOf } from '../../../content/data';
import { type Entrust, recordOf, taskOf } from '../../../server/features/task/taskRecord';
import type { Player } from '../../../server/players/Player';
import { addEntries } from '../../../server/players/copyEntries';
import { copiesOf } from '../../../server/players/story';
import { type CopyType, copyTypeKey } from '../../../src/defs/enums/fights';
import { callTrader } from '../../../server/features/shop/abyssTrader';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

/**
 * Both are keys into the record that copiesOf returns, hence the square brackets wherever they are
 * used.
 */
const { copyStar, timesPerDay } = dsConsts.CopyProgressEntity;
/**
 * Its presence means that the player is back in the field. Where a stop starts there, the text has
 * to be seen gone first, or waiting for it would succeed before the fight has begun.
 */
const field = 'm_txt_WinPro';
/**
 * For stops that choose their dungeon from m_list_Challenge; the others jump to a page by link.
 */
const entrance = master.tap('Monster');
/**
 * Level 60 opens the pages, while strength 0, quality 1 and a single hero make sure that the
 * fights are lost.
 */
const weakling = novice.career({ level: 60, strength: 0, quality: 1, heroes: 1 });
/**
 * Gives undefined for a dungeon without an entry, which is how the stop of the goddess proves that
 * leaving a trial has recorded nothing.
 */
const starsOf = (player: Player, type: CopyType, copyId: number): number | undefined =>
  copiesOf(player, type)[dsConsts.CopyProgressEntity.copyStar][copyId];

/** Its smelting is done. */
function onSecondEntrust(player: Player): void {
  // The tasks come from the content table, so the record follows its changes. The first one starts
  // at its target value and the others at 0: ids a, b, c give [a, target, 0], [b, 0, 0], [c, 0,
  // 0].
  const tasks = rowOf('c_entrust', 1)!.taskIds!.map((id, place): Entrust['tasks'][number] => [
    id,
    place === 0 ? taskOf(id).targetValue! : 0,
    0,
  ]);
  // The first entry is empty and done, which leaves the second, filled from row 1, as the entrust
  // in progress.
  recordOf(player)[dsConsts.TaskEntity.entrustTasks] = [
    { tasks: [], isDone: 1 },
    { tasks, isDone: 0 },
  ];
}

/**
 * In the stop of the late result, Right moves on to another trial while the slow answer to Sweep
 * is still on its way. Again must repeat the swept trial, so the day's entries may hold the key
 * 2001 alone; had it followed the page, the keys would join to '2001,2002'. In the maze the seed
 * is set right before Open, because any random draw in between could change whether the door
 * opens. The lost abyss starts with one ticket: a second fight is possible only because the first
 * gave it back, and the count must still be 1 after that one is left.
 */
export default {
  'the tower is climbed floor after floor, and opens its treasury': entrance
    .tap(['m_list_Challenge', '探险', 'Copy'])
    .wait(1)
    .photo('tower')
    .tap(['TowerMain', 'Fight'])
    .wait(3)
    .photo('floor')
    .until('CopyWinOrFail')
    .tap('BtnPaTaNext')
    .until('CopyWinOrFail')
    .tap('BtnPaTaExit')
    .see(['m_txt_Floor', /^3$/])
    .wait(1)
    .photo('third floor')
    .tap('Reward')
    .see('m_txt_OpenNeed')
    .tap('close', 'Explore')
    .photo('treasury')
    .tap('Strength')
    .see('TowerGain')
    .wait(1)
    .tap('Again')
    .see(/1\/3/)
    .photo('drawn'),

  'a lost floor leads back to the tower': novice
    .career({ level: 22, strength: 0, quality: 1, heroes: 1 })
    .link(LinkMainId.TowerMain)
    .tap(['TowerMain', 'Fight'])
    .until('BtnFailOK', 600)
    .wait(1)
    .photo('lost')
    .until('TowerMain'),

  'the second entrust leads through a trial and three stories': novice
    .career({ level: 18, stage: 12, strength: 12 })
    .with(onSecondEntrust)
    .tap('Entrust', 'Get', 'Go', 'Go')
    .until('CopyWinOrFail')
    .until(field)
    .tap('Entrust', 'Get', 'Get', 'Go', ['m_list_Copy', 1, 'Bg'], ['CopyLoot', 'Fight'])
    .until('CopyWinOrFail')
    .see('BtnOK')
    .until(field)
    .tap('Entrust', 'Get', 'Go', 'Go')
    .until('NpcTalk')
    .wait(2)
    .photo('story')
    .until(field)
    .tap('Entrust', 'Get', 'Get', 'Go', 'Go')
    .until('CopyGoldWin')
    .see('3/3')
    .until(field)
    .tap('Entrust', 'Get', 'Check')
    .see('UrgentTaskSucc'),

  'a floor is left': weakling
    .link(LinkMainId.TowerMain)
    .tap(['TowerMain', 'Fight'])
    .wait(2)
    .tap('BtnQuit', '确定')
    .until(field),

  'an experience trial is won and swept': novice
    .career({ level: 30, strength: 25 })
    .has([item.realmTessera, 3])
    .link(LinkMainId.CopyExp)
    .photo('list')
    .tap(['m_list_Copy', 1, 'Bg'])
    .photo('loot')
    .tap(['CopyLoot', 'Fight'])
    .wait(2)
    .photo('opening')
    .see('快速点击')
    .until('CopyWinOrFail', 120)
    .wait(1)
    .photo('won')
    .check((player) => starsOf(player, copyTypeKey.state, 3001) === 3)
    .until(field)
    .comeBack('Tue 10:00')
    .until('OfflineGain')
    .tap('sure')
    .link(LinkMainId.CopyExp)
    .tap(['m_list_Copy', 1, 'Bg'], 'Sweep', 'BtnAdd')
    .see(['m_txt_CurTimes', '2'])
    .photo('how often')
    .tap('BtnDo')
    .see('CopySweepReward')
    .gains(610),

  'no page tells of less than no entries': novice
    .career({ level: 30, strength: 25 })
    .with((player, { now }) => {
      // Writes the three stars that a won trial would bring, so that the stop can reach the Sweep
      // page without fighting.
      copiesOf(player, copyTypeKey.state)[dsConsts.CopyProgressEntity.copyStar][3001] = 3;
      // Taking nine entries away pushes the count below zero, and the pages must still show 0. The
      // patterns are strict for that reason: /^0$/ turns down '-9', and /\D0$/ wants a character
      // other than a digit before the 0, so '10' does not pass either.
      addEntries(player, copyTypeKey.state, 3001, -9, now);
      // The same for the gold trial, whose page has to read '0次'.
      addEntries(player, copyTypeKey.hell, 2001, -9, now);
    })
    .link(LinkMainId.CopyGold)
    .see(['m_txt_TimeLeft', '0次'])
    .link(LinkMainId.CopyExp)
    .see(['m_list_Copy', 1, 'm_txt_Num', /\D0$/])
    .tap(['m_list_Copy', 1, 'Bg'])
    .see(['m_txt_LeftNum', /^0$/])
    .tap('Sweep')
    .see(['m_txt_Times', /^0$/]),

  'a gold trial is survived and swept': entrance
    .tap(['m_list_Challenge', '金币试炼', 'Copy'])
    .wait(1)
    .photo('trials')
    .hurry('前往保护', 2)
    .wait(5)
    .gone('Back')
    .see('1/4')
    .photo('waves')
    .until('CopyGoldWin', 120)
    .see('4/4')
    .wait(1)
    .photo('won')
    .until('CopyGold')
    .tap('Left', 'Left', 'Sweep')
    .see('CopySweepReward')
    .photo('swept'),

  'a late result is that of the gold trial that was swept': entrance
    .with((player) => void (copiesOf(player, copyTypeKey.hell)[copyStar] = { 2001: 3, 2002: 3 }))
    .link(LinkMainId.CopyGold)
    .tap(['m_list_Boss', 0])
    .network('slow')
    .tap('Sweep', 'Right')
    .tap(['CopySweepReward', 'Again'])
    .wait(3)
    .check((player) => Object.keys(copiesOf(player, copyTypeKey.hell)[timesPerDay]).join() === '2001'),

  'the goddess falls, and a trial that is left brings nothing': novice
    .career({ level: 18, strength: 0, quality: 1, heroes: 1 })
    .has([item.bossTessera, 2])
    .with((player) => void (player.state.heroes[0][dsConsts.HeroEntity.equipData] = {}))
    .link(LinkMainId.CopyGold)
    .photo('locked')
    .tap('前往保护')
    .wait(3)
    .tap('BtnQuit', '确定')
    .until(field)
    .check((player) => starsOf(player, copyTypeKey.hell, 2001) === undefined)
    .link(LinkMainId.CopyGold)
    .tap('前往保护')
    .until('CopyGoldWin', 400)
    .gone('m_img_AllPass')
    .wait(1)
    .photo('fallen')
    .until(field),

  'an abyss is won for twice the tickets': entrance
    .tap(['m_list_Challenge', '深渊派对', 'Copy'])
    .photo('abysses')
    .tap(['m_list_Copy', 0, 'Fight'])
    .photo('multiple')
    .tap('Fight1')
    .spends(item.shenyuanTessera, 6)
    .wait(2)
    .photo('opening')
    .until('CopyWinOrFail', 120)
    .gains(950)
    .wait(1)
    .photo('won')
    .until('CopyAbyss')
    .see(['m_txt_CurPoint', '20']),

  'a lost abyss gives its ticket back': weakling
    .has([item.shenyuanTessera, 1])
    .link(LinkMainId.CopyAbyss)
    .photo('locked')
    .tap(['m_list_Copy', 0, 'Fight'])
    .until('CopyWinOrFail', 120)
    .see('m_txt_Desc')
    .wait(1)
    .photo('lost')
    .until('CopyAbyss')
    .tap(['m_list_Copy', 0, 'Fight'])
    .wait(1)
    .tap('BtnQuit', '确定')
    .until('CopyWinOrFail')
    .until('CopyAbyss')
    .see(['m_txt_TicketNum', /^1$/]),

  'the trader of the abyss stands above its page': weakling
    .with((player, { services }) => services.game.actFor(player, callTrader))
    .has([item.shenyuanTessera, 1])
    .link(LinkMainId.CopyAbyss)
    .tap(['m_list_Copy', 0, 'Fight'])
    .until('CopyWinOrFail', 120)
    .until('ShopAbyss')
    .wait(2)
    .gone('CopyAbyss')
    .photo('cards'),

  'a door of the maze opens at its hour': master
    .at('Tue 12:10')
    .link(LinkMainId.MazeMain)
    .until('Door0')
    .tap('Door0')
    .photo('door')
    // With this seed the door opens.
    .with((_player, { services }) => services.game.world.random.seed(7))
    .tap('Open')
    .spends(item.copperKey, 1)
    .until('MazeReward', 5)
    .wait(2)
    .photo('reward')
    .tap('OK')
    .until('Door1')
    .tap('Rank')
    .photo('rewards')
    .tap('排行榜')
    .see('MazeRankItem')
    .photo('ranks'),

  'a door that opens behind another screen leaves the maze in order': master
    .at('Tue 12:10')
    .link(LinkMainId.MazeMain)
    .until('Door0')
    .tap('Door0')
    .with((_player, { services }) => services.game.world.random.seed(7))
    .network('slow')
    .tap('Open', 'Rank')
    .network('usual')
    .tap(['MazeReward', 'OK'], 'Back')
    .until('Door1')
    .tap('Door1', 'Open')
    .told(/获得.*分/),

  ...Object.fromEntries(
    [
      'a pet runs away',
      'a slime divides',
      'moonlight is not lent',
      'the goddess needs help',
      'demons take a toll',
    ].map((name, chapter) => [
      `story: ${name}`,
      novice
        .career({ level: 10 })
        .link(LinkMainId.StoryFight, chapter)
        .photo('poster')
        .tap('Go')
        .wait(3)
        .gone(field)
        .photo('opening')
        .until(field, 150),
    ]),
  ),

  'the poster of the stage': novice
    .wait(60)
    .link(LinkMainId.NoticeNomalCopy)
    .see('NormalCopyPoster')
    .wait(1)
    .photo()
    .tap('Go')
    .wait(3)
    .gone('NormalCopyPoster'),
} satisfies Stops;
