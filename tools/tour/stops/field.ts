/*
 * Watches the field itself: waves, boss and next stage, a defeat, the return after an absence, a
 * broken connection and the way to the city and back. comeBack takes either a length, as 2 * 3600
 * for two hours, or a day and hour.
 */
import { pieceId } from '../../../content/tables/equip';
import { daysLater } from '../../../server/services/serverDay';
import { otherBuffIdKey as buff } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

/**
 * 120 of these crowd the bag before the night, so that the welcome page has something to clear
 * away.
 */
const JUNK = pieceId(1, 1, 0, 1);

/**
 * For the morning stop, strength is set to 0 and its restore time to now, so the 120/120 at the
 * tower can only come from the time away. The stops with a mishap wait before they tap, which
 * gives the link time to recover; the award then proves that requests are answered again.
 */
export default {
  'waves lead to the boss, and he to the next stage': novice
    .photo('waves')
    .until(['m_txt_WinPro', '第5关'])
    .tap('TouchBoss')
    .until('NormalBattle')
    .wait(3)
    .photo('boss')
    .until(['m_txt_WinPro', '第6关'])
    .photo('won'),
  'the award of the story': master.tap('CopyAward').see('GetItem'),
  'too weak for the stage': novice.career({ stage: 120 }).until('FightRevive').wait(1),
  'what was earned while away': novice
    .wait(1)
    .comeBack(2 * 3600)
    .until('OfflineGain')
    .wait(1)
    .see('OfflineItem')
    .photo('welcome back'),
  'back in the morning the bag has room, and the tower its strength': master
    .has([JUNK, 120])
    .with(({ user }, { now }) =>
      Object.assign(user, {
        [dsConsts.UserEntity.strength]: 0,
        [dsConsts.UserEntity.strengthReTime]: now,
      }),
    )
    .wait(1)
    .comeBack('Tue 09:00')
    .until('OfflineGain')
    .see(/^最好的都留下了/)
    .tap('sure')
    .link(LinkMainId.TowerMain)
    .see('120/120'),
  'a lost link comes back': novice.wait(1).mishap('*', 'cut').wait(15).tap('CopyAward').see('GetItem'),
  'an answer that cannot be read': novice
    .wait(1)
    .mishap('*', 'garbage')
    .wait(15)
    .tap('CopyAward')
    .see('GetItem'),
  'the city': master.tap('Home').see('会长罗兰').wait(1).photo().tap('Fight').see('m_txt_WinPro'),
  'a card counts down': master
    .with(({ user }, { now }) => (user[dsConsts.UserEntity.buff][buff.week] = [0, daysLater(now, 3)]))
    .see('BuffItem'),
} satisfies Stops;
