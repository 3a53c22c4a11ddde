/*
 * Goes through the pages of the heroes: sheet, skills, line-up, the unlocking of a third hero and
 * the lesson in which the mage joins. career, with and push put the player into the state that a
 * stop needs before its first tap. Stops that change something look at the outcome afterwards: the
 * line-up is saved, closed and opened again, and only then must 法师 stand in place 0.
 */
import { rowsOf } from '../../../content/data';
import { cmdID } from '../../../src/defs/models/heroManagerEntity';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { GameEventTypeKey } from '../../../src/defs/enums/server';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { GUIDES } from '../../../src/rules/guides';
import { master, novice, type Stops } from '../Stop';

export default {
  'sheet and skills': master
    .tap('Role')
    .see('艾登')
    .photo('hero')
    .tap('RoleProperty')
    .see('生命：')
    .photo('properties')
    .tap('Back', 'Skill', ['m_list_Skill', '余烬斩', 'Upgrade'])
    .see('余烬斩 Lv181')
    .photo('skills'),
  'skills at the top have no price': master
    .with(({ state }) => state.heroes[0][dsConsts.HeroEntity.skillLvlArr].fill(400))
    .tap('Role', 'Skill')
    .see(['m_list_Skill', 'm_btn_Upgrade'])
    .gone(['m_list_Skill', 'm_grp_CostGold'])
    .photo('at the top'),
  'the line-up': master
    .tap('Role', 'Quene')
    .photo()
    .tap(['HeroQuene', '剑士'], ['HeroQuene', '法师'], 'Save')
    .gone('HeroQuene')
    .tap('Quene')
    .see(['HeroQuene', 'm_grp_Hero', 0, '法师']),
  'a third hero joins': novice
    .career({ level: 50 })
    .tap('Role')
    .tap(['HeroMenu', 'HBox', 2])
    .see('UnlockJob')
    .photo()
    .tap('Unlock')
    .check((player) => player.state.heroes.length === 3),
  'a new level is told at the side': novice.until('GainsTip').wait(0.4).photo(),
  'the sleeping mage': novice
    .career({ stage: 2 })
    .with(({ state }) => void state.heroes.splice(1))
    .tap('Alice')
    .wait(3)
    .photo()
    .untilGone('UnlockAlice'),
  'the mage still waits for whoever went on in the middle of her lesson': novice
    .career({ stage: 30, level: 45 })
    .with(({ state, user }) => {
      // Leaves the first hero alone in the team. With the mage already in it, nobody would have to
      // be woken, and the lesson could not go on.
      state.heroes.splice(1);
      // Marks the lesson as begun, so that the player enters in the middle of it. The texts waited
      // for after this come in the order in which the lesson goes on.
      user[dsConsts.UserEntity.exData][extra.guide] = GUIDES.mage;
    })
    .until('那位爱睡觉的法师在等你呢，去找她吧！')
    .photo('lesson')
    .tap('Alice')
    .until('她收拾好了，叫上她吧！')
    .tap('Sure1')
    .until('她愿意和你一起走！')
    .tap('Unlock')
    .until('委托会告诉你接下来做什么。')
    .see('CopyAward')
    .gone('Alice')
    .photo('after it'),
  'a new skill is shown': novice
    .push(cmdID.eventHeroSkin, {
      [dsConsts.GameEvent.evt]: GameEventTypeKey.addSkill,
      [dsConsts.GameEvent.evData]: { type: 0, skillIds: [rowsOf('t_skill')[0].id] },
    })
    .see('GetNewSkill')
    .wait(1),
} satisfies Stops;
