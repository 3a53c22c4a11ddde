/*
 * Plays the hiring of a mercenary from the hall to the reward, including slow answers, a refused
 * box and the weekly tasks. All stops grow from `employer`, some through `underWay`, which hires
 * by request and then rewrites the stored journey, so that success and the time of return are
 * known beforehand. The remaining steps work on the screens and compare what was gained or spent.
 */
import type { Player } from '../../../server/players/Player';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { ME, novice, type Stops } from '../Stop';

const employer = novice.career({ level: 45 }).has([item.diamond, 1000], [item.gold, 50_000]);

/**
 * Returns the stored object itself, so `underWay` changes the player's state by assigning to it.
 * The journey exists only while one is going on: the hire must come before the assignment, which
 * would throw on undefined, and the failure stop ends by checking that it is undefined again.
 */
const journeyOf = ({ state }: Player) =>
  (state.more.mercenaries as { journey: { succ: boolean; ends: number } }).journey;

/** The mercenary comes back in some seconds. */
const underWay = (succ: boolean, seconds: number) =>
  employer
    .asks(ME, 'a_employ_getInfo')
    .asks(ME, 'a_employ_employ', { idx: 0 })
    .with((player, { now }) => Object.assign(journeyOf(player), { succ, ends: now + seconds * 1000 }));

/**
 * The times are chosen to fit the limits that follow them. `comeBack(2 * 3600 - 20)` is 7180, 20
 * short of two hours, and an `until` of 40 covers the rest. A failed journey of 20 seconds is
 * awaited for up to 30. With 9000 seconds to go, four speed items must not be enough and a fifth
 * must be, so one of the six is left over.
 */
export default {
  'hiring, and no way to hurry him': employer
    .tap('Employ')
    .photo('hall')
    .tap(['m_list_Employ', 0, '雇佣'])
    .photo('offer')
    .tap(['EmployInfo', /^雇佣$/])
    .see('EmployExplore')
    .photo('under way')
    .tap('Speed')
    .see('GainWay'),

  'who goes on to another page before the hall opens stays there': employer
    .network('slow')
    .tap('Employ', 'Make')
    .wait(4)
    .see('ForgeMain')
    .gone('EmployMain'),

  'nor does it open over the city': employer.network('slow').tap('Employ', 'Home').wait(4).gone('EmployMain'),

  'the list is renewed by itself, for nothing': employer
    .asks(ME, 'a_employ_getInfo')
    .comeBack(2 * 3600 - 20)
    .tap('Employ')
    .until(['m_txt_Time', /^01.*59/], 40)
    .spends(item.diamond, 0),

  'the best ones leave when the player agrees': employer
    .asks(ME, 'a_employ_getInfo')
    .with(({ state }) => {
      const { offers } = state.more.mercenaries as { offers: { id: number }[] };
      // Only the first offer gets id 5, the others get 1. The offers are changed in place, so the
      // list has to be requested first.
      for (const [i, offer] of offers.entries()) offer.id = i === 0 ? 5 : 1;
    })
    .comeBack(2 * 3600 - 20)
    .tap('Employ')
    .until('cancel', 40)
    .tap('cancel', 'sure')
    .wait(10)
    .gone('cancel')
    .tap('Change', 'yes')
    .until(['m_txt_Time', /^01.*59/], 10)
    .spends(item.diamond, 0),

  'a success: two of six boxes': underWay(true, 900)
    .has([item.employSpeed, 1])
    .tap('Employ', 'Speed')
    .see('EmploySucc')
    .photo('face up')
    .wait(4)
    .mishap('cmd_employ_employReward', { refuse: 'systemError' })
    .tap('Box1')
    .refused('systemError')
    .tap('Box1')
    .see('还可以挑选1份')
    .wait(3)
    .photo('one is open')
    .tap('Back', 'Employ')
    .wait(4)
    .tap('Box4')
    .link(to.BossWar)
    .wait(7)
    .see('BossWar')
    .tap('Back')
    .see('EmployMain'),

  'every quick tap hurries him': underWay(true, 9000)
    .has([item.employSpeed, 6])
    .tap('Employ')
    .hurry('Speed', 4)
    .spends(item.employSpeed, 4)
    // He is back with the next, and the last tap takes nothing.
    .hurry('Speed', 2)
    .spends(item.employSpeed, 1)
    .see('EmploySucc'),

  'a failure pays back twice': underWay(false, 20)
    .tap('Employ')
    .until('EmployFail', 30)
    .wait(1)
    .photo('failure')
    .tap('这波不亏')
    .see('EmployMain')
    .check((player) => journeyOf(player) === undefined),

  'the tasks of the week count hires': employer
    .career({ level: 50 })
    .with((player) => {
      // Counts three for each deed that opens with the mercenary, without any hiring, so that the
      // reward of the week can be taken at once.
      for (const deed of player.rules.deeds.keys()) if (deed.opening === 'mercenary') player.did(deed, 3);
    })
    .tap('mainAct', ['m_list_Activity', '佣兵福利', 'Bg'])
    .photo('week')
    .tap(['m_list_EmployTask', '营地开张', 'Achieve'])
    .gains(item.employSpeed, 4)
    .tap(['m_list_EmployTask', 0, 'BtnGo'])
    .see('EmployMain'),
} satisfies Stops;
