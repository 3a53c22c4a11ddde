/*
 * Tours the partners: how they join, fight, gain stars, tell their story, receive gifts and wear
 * artifacts. Most stops start from a master at `camp` or `detail`, while the novice ones set
 * stage, level or items first to reach one exact moment. Several hold back or slow down an answer
 * and go on tapping, to see that a late answer neither changes the page nor loses a reward.
 */
import { rowsOf } from '../../../content/data';
import { newPartner } from '../../../server/players/newPlayer';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/heroManagerEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { STAGE_BASE } from '../../../src/rules/copies';
import { starOf } from '../../../src/rules/partner';
import { master, novice, type Stops } from '../Stop';

const { tempId } = dsConsts.HeroEntity;
const { heroData } = dsConsts.UserEntity;
const [GIFT, RING, SAND, STONE, SHARD] = [620, 621, 622, 623, 630];

const camp = master.tap('Partner');
/**
 * The first partner in the list. Stops that go on with Left or Right need neighbours beside him.
 */
const detail = camp.tap(['m_list_AllHero', 0, 'Frame']);

/**
 * Where two purchases follow each other, the second proves the first. After the slow star, the tap
 * on the next partner must raise him and not the former one, so exactly two partners end with 5
 * stars. Had the late answer brought the first one back, both taps would have gone to him. For the
 * pledge, 7 and then 8 gifts are given, 15 in all, before Pledge is tapped.
 */
export default {
  'a newcomer sees who may join': novice
    .tap('Partner')
    .photo('mostly locked')
    .tap('法师')
    .see(['m_txt_Num', '1/5'])
    .tap(['m_list_AllHero', 1, 'Frame'])
    .see('m_grp_Unlock', /观星|星星/)
    .photo('not joined')
    .tap('②升星')
    .locked(/还没有加入/)
    .tap('Back', '出战')
    .photo('two jobs'),

  'prestige brings a partner, whose lock breaks': novice
    .tap('Bag')
    .has([item.prestige, 3000])
    .until('PartnerDetail', 30)
    .wait(0.5)
    .photo('joining')
    .untilGone('PartnerDetail', 6)
    .see('Bag'),

  'progress towards a partner counts in stages': novice
    .career({ stage: 5 })
    .open('PartnerDetail', {
      heroId: rowsOf('t_hero').find(({ getTarget }) => getTarget === 15)!.id,
      isUnlock: true,
    })
    .see(['m_txt_Target', '5/15']),

  'a partner waits in a chest of the story, and sand when he is there already': novice
    .career({ level: 100, stage: 101 })
    .with(({ user, state: { copies } }) => {
      // Marks the chests up to STAGE_BASE + 70 as taken, so that those after it are next. With
      // stage 101 the player is already past that point.
      copies[0][dsConsts.CopyProgressEntity.isPickAward] = { 0: STAGE_BASE + 70 };
      // Partner 402 is there beforehand and 301 is not. The first chest must therefore add 301 to
      // the record, and the second must give 100 of SAND instead of a partner.
      user[heroData][402] = newPartner();
    })
    .tap('CopyAward')
    .see('PartnerDetail')
    .untilGone('PartnerDetail', 6)
    .check(({ user }) => 301 in user[heroData])
    .wait(3)
    .photo('the next one')
    .tap('CopyAward')
    .gains(SAND, 100)
    .see(['GetItem', '同行星砂'])
    .photo('sand')
    .gone('PartnerDetail'),

  "a partner takes the hero's place": camp
    .photo('all')
    .tap('出战', ['m_list_FightHero', '绯音', 'GoBattle'])
    .check(({ state }) => state.heroes[0][tempId] === 101)
    .wait(3)
    .see(['m_txt_BattleName1', '绯音'])
    .photo('fighters')
    .tap('Fight')
    .wait(3)
    .photo('in the field'),

  'stars are paid with composed stones': novice
    .career({ level: 25 })
    .has([SAND, 10])
    .tap('Partner', ['m_list_AllHero', 0, 'Frame'], '②升星', 'm_btn_Star')
    .see('ItemCompose')
    .photo('composing')
    .has([STONE, 1])
    .tap('close', 'm_btn_Star')
    .see(['m_list_Skill', 0, /已激活/])
    .wait(2)
    .photo('first star')
    .tap('③传记')
    .locked(/级/),

  'a chapter is unlocked and read': detail
    .photo('introduction')
    .tap('③传记', 'm_grp_Biog0')
    .photo('task')
    .tap('Unlock')
    .gains(SAND, 30)
    .until('GetRewardsInfo', 5)
    .tap('sure')
    .see(/余烬城的守夜人/)
    .photo('chapter')
    .tap(['PartnerBiography', 'Back'])
    .photo('chapters')
    .tap('Right')
    .changes('m_txt_Title0'),

  'whoever leaves the breaking lock is told the reward all the same': detail
    .tap('③传记', 'm_grp_Biog0')
    .mishap(cmdID.heroReceiveTask, 'silence')
    .tap('Unlock')
    .gains(SAND, 0)
    .wait(10)
    .tap('Unlock')
    .gains(SAND, 30)
    .gone('GetRewardsInfo')
    .tap(['TitleMenu', 'Back'])
    .see('GetRewardsInfo'),

  'gifts lead to the pledge': detail
    .tap('④羁绊', ...Array<string>(7).fill('Gift'))
    .spends(GIFT)
    .wait(2)
    .photo('half a heart')
    .tap(...Array<string>(8).fill('Gift'), 'Pledge')
    .wait(2)
    .photo('pledge')
    .tap('Active')
    .spends(RING, 1)
    .gone('PledgeDetail'),

  'a late answer about one partner leaves the next one on show': detail
    .tap('②升星')
    .network('slow')
    .tap('m_btn_Star', 'Left')
    .wait(4)
    .tap('m_btn_Star')
    .wait(4)
    // Each has one more.
    .check(({ user }) => Object.values(user[heroData]).filter((one) => starOf(one) === 5).length === 2),

  'a late answer about one artifact leaves the next one on show': camp
    .tap('专属神器', ['m_list_Artifact', 0, 'Bg'])
    .wait(1)
    .network('slow')
    .tap('Active', 'Right')
    .wait(4)
    .changes('m_txt_HeroName'),

  'an artifact is activated, raised and worn': camp
    .tap('专属神器')
    .photo('artifacts')
    .tap(['m_list_Artifact', 0, 'Bg'])
    .wait(1)
    .photo('inactive')
    .tap('Active')
    .spends(SHARD, 30)
    .tap('Upgrade')
    .spends(SHARD, 10)
    .tap('Equip', 'Change', 'Run')
    .wait(2)
    .photo('worn')
    .tap('Left')
    .changes('m_txt_HeroName')
    .tap('Back')
    .see(['m_txt_Num', '1/16']),
} satisfies Stops;
