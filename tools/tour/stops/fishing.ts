/*
 * Fishes during the Sunday contest: a cast by hand, the exchanges beside it, the ranking with its
 * letter, and a chest found on the way. The last stop leaves out the Sunday hour and must be told
 * that the waters are closed.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId } from '../../../src/defs/screens/links';
import { inWeek, pastFirstDays } from '../activityStops';
import { master, ME, type Stop, type Stops } from '../Stop';

const RUNE_DUST = 610;
/**
 * Lies inside the contest; the stop of the ranks comes back at 20:05, when the reward letter has
 * to be there.
 */
const sunday = master.at('Sun 19:10');
const GOLD_CAST = { regionType: 3, baitType: 2, colorType: 1 };

/**
 * Adds the casts as direct requests, which spares a dozen rounds of aiming. It calls itself with
 * one less until 0 is left, and a count of 0 or below returns the stop unchanged.
 */
const afterCasts = (stop: Stop, casts: number): Stop =>
  casts > 0 ? afterCasts(stop.asks(ME, 'a_user_fishing', GOLD_CAST), casts - 1) : stop;

/**
 * The chest is put into the bag first, because the pushed message merely announces it, while Open
 * has to spend a real one.
 */
export default {
  'a cast brings a catch': sunday
    .tap('fish')
    .photo('waters')
    .tap('Fishery3')
    .photo('baits')
    .tap('GoldBait')
    .see('Finish')
    .wait(1)
    .photo('arrow')
    .tap('Finish')
    .see('FishDetail')
    .spends(item.goldFishBait, 1)
    .wait(1)
    .photo('catch'),

  'the catch is swapped at the fish market': pastFirstDays(sunday)
    .tap('fish', '前往兑换')
    .see('CollectExchangeItem'),

  'a second exchange has a tab beside the fish market': inWeek(2)
    .has([RUNE_DUST, 60])
    .tap(['FightTopMenu', 'goddrop2'])
    .see(['ExchangeActivityTabItem', '鱼市'])
    .tap(['m_list_Activity', '旧货摊', 'm_btn_Tab'])
    .photo('two exchanges')
    .tap(['m_list_Exchange', '宝石重磨', 'Exchange'])
    .spends(RUNE_DUST, 60),

  'a heavy fish stands in the ranks, and is paid for': afterCasts(sunday, 12)
    .tap('fish', '大鱼排行')
    .see(/我的最佳：.+T\(第\d+名\)/)
    .photo()
    .comeBack('Sun 20:05')
    .until('OfflineGain')
    .tap('sure', 'Email')
    .see('钓鱼大赛奖励'),

  'a chest is opened on the spot': sunday
    .has([100_305, 1])
    .tap('fish', 'Fishery1')
    .push('cmd_user_fishingActivity', { 1: 0, 5: { 100_305: 1 } })
    .wait(1)
    .photo('chest')
    .tap('Open')
    .see('m_item_Reward')
    .spends(100_305, 1)
    .tap(['GetRewardsInfo', 'sure'])
    .photo('opened')
    .tap('m_btn_Fish')
    .see('Finish'),

  'the waters are closed on other days': master
    .link(LinkMainId.Fishing)
    .tap('Fishery1')
    .told('还没到开放时间'),
} satisfies Stops;
