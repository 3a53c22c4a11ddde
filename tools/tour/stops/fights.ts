/*
 * Photographs fights of many kinds at three moments, so that their course can be compared. A stop
 * leads up to a fight, by taps, by link or by starting a battle directly, and passes itself to
 * watch, whose two numbers set the first moment and the gap: the defaults give 6, 12 and 18.
 */
import { BattleType, BossBattleType as boss, FakeBattleType as fake } from '../../../src/defs/enums/battle';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { rowOf } from '../../../content/data';
import { ME, master, novice, type Stop, type Stops } from '../Stop';

/** Three moments of a fight. */
const watch = (fight: Stop, first = 6, between = 6): Stop =>
  fight.wait(first).photo('early').wait(between).photo('later').wait(between).photo('late');

/**
 * Takes the map from the boss's own row, so id and map cannot disagree; an id without a row throws
 * while the stops are being built.
 */
const bossFight = (stop: Stop, type: number, id: number): Stop =>
  stop.battle(BattleType.boss, type, { id, bossId: id, mapId: rowOf('c_bossOther', id)!.mapId });

/**
 * A master with far lower values, so that a boss still stands at the late photo, which with 8 and
 * 8 is taken at 24.
 */
const slow = master.career({
  magicLevel: 0,
  quality: 4,
  strength: 60,
  star: 3,
  starBreak: 0,
  gem: 5,
  enchant: 0,
});
const learner = novice.career({ level: 40 });

/**
 * The war of guilds is watched twice in a row. The second round goes on where the first ended, so
 * after the wait of 30 the moments are 6, 12, 18, 24, 30 and 36.
 */
export default {
  "a beginner's field": watch(novice),
  "a strong player's field": watch(master, 4, 5).wait(5).photo('latest'),
  'the boss of a stage': watch(
    novice.until(['m_txt_WinPro', '第5关']).tap('TouchBoss').until('NormalBattle'),
    2,
    3,
  ),
  'a war of guilds': watch(
    watch(
      master
        .at('Sun 20:18')
        .asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' })
        .link(to.GuildWarMain)
        .tap('GoBattle')
        .until('GuildBattlePillarItem')
        .tap(['m_list_Pillar', 0, 'ImgPillar'])
        .wait(30),
    ),
  ),
  'a duel': watch(
    novice
      .career({ level: 30, strength: 25, quality: 3 })
      .link(to.ArenaMain)
      .tap(['m_list_Battle', 0, 'Battle']),
    2,
    3,
  ),
  'a boss of the other world': watch(bossFight(slow, boss.huanjingBoss, 230_005), 8, 8),
  'the world boss': watch(
    slow.at('Mon 21:01').battle(BattleType.boss, boss.csWorldBoss, { mapType: 18, mapId: 1000 }),
    10,
    10,
  ),
  'a guided fight': watch(learner.battle(BattleType.fake, fake.zhongLi), 8, 8),
  'a boss of the field': watch(bossFight(slow, boss.zhongLi, 220_021), 8, 8),
  'a devil': watch(bossFight(slow, boss.devilBoss, 240_008), 8, 8),
  'a strong duel': watch(master.tap('Pk', 'Rank', ['m_list_Rank', 1, 'BattleItem']), 3, 5),
} satisfies Stops;
