/*
 * Plays through the arena and the server's ranking lists as named chains of steps that tap, wait,
 * and check messages and spent items. The first three stops share one player already standing in
 * the arena, which works only if a step returns a new stop and leaves the shared one unchanged.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

/**
 * The 500 diamonds pay for the steps that cost 20: the second refresh after a win, and skipping
 * the rest after a fight that was left.
 */
const fighter = novice.career({ level: 30, strength: 25, quality: 3 }).has([item.diamond, 500]);
const arena = fighter.link(LinkMainId.ArenaMain);

export default {
  'a win rises on the ladder; those below are swept': arena
    .photo('opponents')
    // He is offered those next to him until he has won.
    .tap('Refresh')
    .told('没有别的对手')
    .tap(['m_list_Battle', 0, 'Battle'])
    .wait(4)
    .photo('fight')
    .until('PvpWinOrFail', 120)
    .see('排名升至')
    .wait(1)
    .photo('won')
    .until('ArenaMain')

    .tap(['m_list_Battle', 3, 'Sweep'])
    .see('当前排名')
    .gains(item.prestige)
    .tap('BtnOK')
    .tap('Record')
    .see('你击败了')
    .photo('log')
    .tap('close', 'Refresh', 'Refresh')
    .told('换一批')
    .tap('确定')
    .spends(item.diamond, 20)
    .tap('Rank')
    .photo('ranks')
    .tap('Info')
    .photo('rewards'),

  'when somebody else holds the place, the list comes anew': arena
    .with(({ state }) => {
      const { shown } = state.more.arena as { shown: Record<number, number> };
      // Zeroes every recorded value but keeps the places, so the first Battle tap is refused with
      // rankChanged and the second one, on the renewed list, gets through. The list must already
      // be open, or there is nothing here to change.
      for (const rank of Object.keys(shown)) shown[Number(rank)] = 0;
    })
    .tap(['m_list_Battle', 0, 'Battle'])
    .refused('rankChanged')
    .told('刚刚变了')
    .see('ArenaMain')
    .tap(['m_list_Battle', 0, 'Battle'])
    .until('PvpWinOrFail', 200),

  'a fight that is left is lost, and the next must wait': arena
    .tap(['m_list_Battle', 0, 'Battle'])
    .wait(1)
    .tap('BtnQuit', '确定')
    .until('m_txt_WinPro')
    .gone('PvpWinOrFail')
    .link(LinkMainId.ArenaMain)
    .tap(['m_list_Battle', 0, 'Battle'])
    .told('跳过休息')
    .tap('确定')
    .spends(item.diamond, 20)
    .see('ArenaMain'),

  'a lost fight leads back to the ladder': novice
    .career({ level: 20, heroes: 1, quality: 1, strength: 0 })
    .link(LinkMainId.ArenaMain)
    // Who has won often meets stronger rivals.
    .with(({ state }) => ((state.more.arena as { wins: number }).wins = 20))
    .tap('Refresh')
    .tap(['m_list_Battle', 0, 'Battle'])
    .until('PvpWinOrFail', 200)
    .wait(1)
    .photo('lost')
    .tap('BtnFailOK')
    .see('ArenaMain'),

  'the lists of the server': master
    .link(LinkMainId.Rank)
    .wait(2)
    .photo('combat')
    .tap('成就段位')
    .wait(1)
    .photo('achievements')
    .tap('宠物收集', '称号收集', '关卡进度')
    .see(/通过第\d+关/)
    .tap('经验塔')
    .see(/探险第\d+层/),
} satisfies Stops;
