/*
 * Walks through the boss screens: the lists, the offers, the fields, the rewards, and fights
 * started from those screens. Most stops start from a master, while the guided ones use a weaker
 * learner. Where a screen needs a certain past, the player's record or the server's state is
 * changed directly before the screen is opened. Some checks read the server as well, to see
 * whether the player is still registered for news of a boss list.
 */
import { BossBattleType as kind } from '../../../src/defs/enums/battle';
import { bossFatigueGroupTypeKey as group } from '../../../src/defs/enums/bosses';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { DESTINY_FUND } from '../../../server/features/activity/destinyFund';
import { bossListOf } from '../../../server/features/boss/BossList';
import { addToGroupDay } from '../../../server/features/boss/entries';
import { addBoxScore } from '../../../server/features/boss/scoreBoxes';
import type { Player } from '../../../server/players/Player';
import type { FightRoom } from '../../../server/rooms/FightRoom';
import { roomOf } from '../../../server/rooms/rooms';
import { giveGuild } from '../../../server/testing/fighting';
import { master, novice, type Stops } from '../Stop';
import type { World } from '../World';

/**
 * These are the keys under which the user record keeps its fields, so the record is read as
 * user[exData] and not by a plain property name.
 */
const { exData, activity } = dsConsts.UserEntity;
/**
 * The first stop credits 1600 points to this boss before any list is opened, so that the tap on
 * ProBox finds a box to pay out and item 100222 is gained.
 */
const STRONGEST_ILLUSION = 230_005;

/**
 * Goes in as the last argument of a link to BossWar, after the number of the page: 0 opens the
 * all-people bosses, 1 the field bosses and 2 the destiny bosses. The guided stops need it to end
 * up in the Fake battles instead of the ordinary ones.
 */
const GUIDED = 1;

/** As far as a player is when a task first sends him to a boss. */
const learner = novice.career({ level: 28, stage: 18, heroes: 2, strength: 20 });

/**
 * A player who has no such entry yet counts as following nobody. The empty list matters because
 * the first stop compares the lengths before and after one tap on the follow box: any difference
 * passes, whether the tap added a boss or removed one.
 */
const followed = ({ user }: Player): number[] =>
  (user[exData][extra.followZLBoss] as number[] | undefined) ?? [];

/**
 * Takes the boss type first and returns a check in the shape that check() calls, which is why the
 * unused earlier player keeps his place among the parameters. It asks the server's list and not
 * the screen, so after a cut link it passes only if the player is registered there again. A type
 * for which the server keeps no list would throw.
 */
const hearsOf =
  (type: number) =>
  (player: Player, _before: Player, { services }: World): boolean =>
    bossListOf(services.game, player, type)!.followers.has(player.id);

/** Left to the fight, the last blow may as well be a neighbour's. */
function strikesLast(player: Player, world: World): void {
  // The player must already be in a fight room, which is why the world boss stop waits after
  // joining before it uses this step. The cast hides the case of no room.
  const room = roomOf(world.services.game, player) as FightRoom;
  // Deals exactly as much damage as the boss has left, in the player's own name, so that the last
  // blow counts as his. Both lookups are asserted: without a boss, or without the player among the
  // members, this throws.
  room.hitMonster(room.members.get(player.id)!, room.boss!, room.boss!.hp);
}

/**
 * Times are chosen around the events: the devil field names 21:20 when the guild boss is refused,
 * and the stop that fights him plays at 21:21. Attempts are counted from five, so one fight leaves
 * 4/5 and a multiple fight uses them all up, 0/5. In the stop about the refusing boss the fund is
 * taken away for a single tap and put back before the wait, so that the move from the level 185
 * offer to the level 165 one cannot come from a fund that is still missing.
 */
export default {
  'the lists of the bosses': master
    .has([item.teamBossTessera, 3])
    .with((player) => addBoxScore(player, STRONGEST_ILLUSION, 1600))
    .tap('m_img_Boss')
    .photo('all-people')
    .tap(['m_list_QMBoss', 0, 'm_ckb_Follow'])
    .check((player, before) => followed(player).length !== followed(before).length)
    .tap(['m_list_QMBoss', 0, 'Multiple'], 'Reduce')
    .see(['m_txt_FightNum', '4'])
    .photo('several fights')
    .tap('cancel', '中立BOSS')
    .photo('field')
    .tap('异界BOSS')
    .photo('illusion')
    .tap('Setting')
    .photo('reminders')
    .tap('close', 'ProBox')
    .wait(3)
    .gains(100_222)
    .photo('box'),

  'open lists hear of their bosses also after a lost link': master
    .tap('m_img_Boss')
    .mishap('*', 'cut')
    .wait(20)
    .check(hearsOf(kind.quanMing))
    .step('field', (visit) => visit.ask('closeAll'))
    .tap('Devil')
    .mishap('*', 'cut')
    .wait(20)
    .check(hearsOf(kind.devilBoss)),

  'the offer of the destiny fund': novice
    .career({ level: 60 })
    .link(to.BossWar, 2)
    .see('※购买天命基金才能进入')
    .photo('offer')
    .tap('全民BOSS')
    .see(/需要/)
    .photo('locked rows')
    .tap('掉落记录')
    .photo('drops')
    .tap('天命CLUB', '前往击杀')
    .see('TMFund')
    .tap('Receive', 'yes')
    .wait(2)
    .see(['BossWar', /后刷新/])
    .photo('bought'),

  'destiny bosses of both realms': master
    .with(({ user }) => (user[activity][DESTINY_FUND] = 1))
    .link(to.BossWar, 2)
    .see('m_img_Left', /后刷新/)
    .photo('own')
    .tap('m_ckb_Right')
    .see('m_img_Left')
    .tap(['Right', '点击进入'])
    .see('m_img_Right')
    .photo('across')
    .tap(['m_list_Boss', 0, 'Fight'])
    .until('TMBossBattle', 10)
    .tap('BtnQuit', 'yes')
    .wait(31)
    .check(hearsOf(kind.csTianMingBoss))
    .link(to.BossWar, 2)
    .tap(['m_list_Boss', 0, 'Fight'])
    .until('TMBossBattle', 10),

  'a boss who refuses the player makes way for the next offer': master
    .until(['m_txt_bossLv', '185级'], 20)
    .with(({ user }) => delete user[activity][DESTINY_FUND])
    .tap('MiniFight')
    .told('需要先购买天命基金')
    .with(({ user }) => (user[activity][DESTINY_FUND] = []))
    .until(['m_txt_bossLv', '165级'], 20),

  'an illusion boss is fought from his list': master
    .tap('m_img_Boss', '异界BOSS', ['BossOtherWorld', 'Fight'])
    .until('HJBossBattle', 10)
    .wait(3),
  'a devil is fought from his field': master
    .tap('Devil', ['DevilField', 'Fight'])
    .until('DevilBossBattle', 10)
    .wait(3),
  'who is not let in by a silent service is back in his field': master
    .allow(/waiting indicator/)
    .tap('Devil')
    .mishap('syncEnter', 'silence')
    .tap(['DevilField', 'Fight'])
    .until('DevilBossBattle', 10)
    .untilGone('DevilBossBattle', 12)
    .wait(3)
    .tap('Back')
    .see('MiniFight'),
  'a chosen devil is still heard of when his page has closed': master
    .tap('Devil', 'BossSetting')
    .tap('m_ckb_Setting', 'close')
    .step('field', (visit) => visit.ask('closeAll'))
    .wait(3)
    .check(hearsOf(kind.devilBoss)),
  'the guild boss is fought from the field of the devils': master
    .at('Mon 21:21')
    .with((player, world) => giveGuild(world.services.game, 77, player))
    .wait(3)
    .tap('Devil', ['DevilField', 'Fight'])
    .until('CSGuildBossBattle', 10)
    .wait(3),

  'the devil field': master
    .link(to.DevilField)
    .photo('devils')
    .tap('BtnClearTimes')
    .told('不用喝药水')
    .tap('所罗门', ['m_list_Boss', 1])
    .changes('m_txt_Name')
    .tap('无尽深渊', 'Fight')
    .told('21:20')
    .wait(3)
    .photo('guild boss')
    .tap('Help')
    .photo('rules')
    .tap('真身奖励')
    .photo('rewards'),

  'a potion against the fatigue of the devils is drunk as often as it helps': master
    .has([item.magicKingPotion, 3])
    .with((player, { services }) =>
      services.game.actFor(player, (call) => addToGroupDay(call, group.devil, 'num', 1)),
    )
    .tap('Devil', 'BtnClearTimes')
    .see(['m_txt_Num', '1'])
    .photo('potion')
    .tap('UseItem')
    .spends(item.magicKingPotion, 1)
    .tap('Back', 'Bag', '物品', ['m_list_Bag', '魔王药水'])
    .see(['ItemDetail', 'm_btn_Sure'])
    .gone('UseItem')
    .photo('of no use'),

  'the world boss and his rewards': master
    .at('Mon 20:50')
    .with(({ user }, { services }) => {
      // The time comes from the services' clock, so the record agrees with the hour at which the
      // stop plays. Five zeros mean that no reward has been collected yet. The damage of 6,000,000
      // is enough for the row the stop looks at after collecting: it expects 500万, which is
      // 5,000,000. This must be written before the link opens the page.
      user[exData][extra.wbHurtAward] = { t: services.clock.now(), hurt: 6_000_000, award: [0, 0, 0, 0, 0] };
    })
    .link(to.WorldBossBill)
    .see(/0\d分/)
    .photo('bill')
    .tap('Go')
    .see('m_grp_BossInfo')
    .photo('page')
    .tap('查看奖励')
    .photo('guilds')
    .tap('输出奖励')
    .photo('places')
    .tap('伤害奖励', ['m_list_Damage', 0, 'Receive'])
    .see(['m_list_Damage', 0, '500万'])
    .photo('damage')
    .tap('Back', 'Rank')
    .see('WorldBossRank')
    .photo('ranks'),

  'halidoms and their boxes': master
    .link(to.WorldBossMain)
    .tap('圣物')
    .photo('halidoms')
    .tap(['m_list_Halidom', 0, 'Bg'])
    .see('HalidomBox')
    .photo('boxes')
    .tap(['HalidomBoxItem', 'Bg'])
    .photo('a box')
    .tap('Compound')
    .changes('m_txt_HaveNum'),

  'a team gathers': master
    .link(to.CopyEntrance, 2)
    .tap(['CopyTeamItem', 'Fight'])
    .see(['TeamOrganize', 'ItemIcon'])
    .tap('m_img_Role2')
    .photo('invitation')
    .tap('跨服邀请')
    .told('邀请已经发出')
    .until('踢出', 20)
    .wait(8)
    .photo('team')
    .tap('Chat')
    .photo('chat')
    .tap(['ChatMain', 'Close'], ['m_box_Role2', '踢出'])
    .see('m_img_Role2')
    .tap('BtnBattle')
    .until('m_img_Strategy')
    .wait(3)
    .tap('m_img_Strategy')
    .see('CooperateStrategy')
    .wait(1)
    .photo('strategy')
    .until('BossFightResult')
    .wait(1)
    .photo('result')
    .tap('BtnExit')
    .see('CopyEntrance'),

  'an all-people boss is fought from his list': master
    .link(to.BossWar)
    .tap(['m_list_QMBoss', '118级', 'm_img_Fight'])
    .until('TeamFightResult')
    .wait(1)
    .photo('result')
    .untilGone('TeamFightResult', 11)
    .see(['m_txt_ChallengeNum', '4/5'], /后恢复/),

  'a field boss is fought from his list': master
    .link(to.BossWar, 1)
    .tap(['m_list_ZLBoss', 0, 'Multiple'], ['BossMultipleFight', 'Fight'])
    .until('BossFightBar', 10)
    .tap('m_img_Reward')
    .photo('rewards')
    .until('BossFightResult')
    .wait(1)
    .photo('result')
    .tap('BtnOK')
    .see(['m_txt_ChallengeNum', '0/5'], ['m_list_ZLBoss', /后复活/])
    .photo('dead')
    .tap('掉落记录')
    .photo('drops'),

  'the last blow at the world boss brings a halidom': master
    .at('Mon 21:01')
    .until('worldBoss', 10)
    .tap(['worldBoss', 'Icon'], '立即参战')
    .wait(5)
    .tap('ImgDamage')
    .see('WBossDamageReward')
    .with(strikesLast)
    .until('BossCSWorldResult', 20)
    .wait(1)
    .photo('result')
    .tap('BtnOK')
    .link(to.WorldBossMain, 1)
    .see(['m_list_Halidom', /\d\d:\d\d/], ['m_grp_Msg', '捡到了'])
    .photo('halidoms')
    .tap(['m_list_Halidom', 0])
    .photo('boxes')
    .tap(['m_list_Box', 0, 'Bg'])
    .photo('compose')
    .tap('Compound')
    .see(['m_txt_HaveNum', '2'])
    .tap(['m_list_Box', 3, 'Bg'])
    .see('GainWay'),

  'the guided all-people boss': learner
    .link(to.BossWar, 0, GUIDED)
    .tap(['m_list_QMBoss', '熟睡的余烬古龙', 'm_img_Fight'])
    .wait(14)
    .photo('fight')
    .until('TeamFightResult', 30)
    .wait(1)
    .photo('result')
    .tap('BtnOK')
    .gone('FakeQMBossBattle', 'BossWar'),

  'the guided field boss': learner
    .link(to.BossWar, 1, GUIDED)
    .tap(['m_list_ZLBoss', 0, 'm_img_Fight'])
    .until('TapHint', 10)
    .photo('the owner')
    .tap('TapHint')
    .until('TapHint', 40)
    .photo('he is back')
    .tap('TapHint')
    .until('m_box_Shield', 60)
    .photo('shield')
    .until('BossFightResult', 60)
    .wait(1)
    .photo('result')
    .untilGone('BossFightResult', 11)
    .gone('FakeBossBattle'),
} satisfies Stops;
