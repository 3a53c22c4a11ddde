/*
 * Walks through the shops and checks what each purchase costs, yields and shows, also when the
 * network is slow, cut or silent. The chains share a few prepared players, and then add their own
 * goods, level or mishap before the taps that depend on them. Some steps go past the screen,
 * asking the services directly or changing the saved state, to reach an offer or a moment that
 * taps alone would not bring about.
 */
import { rowsOf } from '../../../content/data';
import { callTrader } from '../../../server/features/shop/abyssTrader';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { shopTypeKey } from '../../../src/defs/enums/shop';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { Random } from '../../../src/platform/clock/random';
import { ME, master, novice, type Stops } from '../Stop';

/**
 * Key of a hero's talismans. After ten pulls at least one hero must have an entry there, which
 * shows that the pets reached the player's state and not just the result page.
 */
const { talismanData } = dsConsts.HeroEntity;

/**
 * Serves as the type in the request, as the key of the saved offer and as the filter on the shop
 * rows, so all three have to mean the same shop.
 */
const MYSTERY = shopTypeKey.mystery;
/**
 * The grocer sells it, and the machine takes it in place of diamonds: with 3 in stock, ten pulls
 * cost 7 × 100 = 700 diamonds.
 */
const CAT_FOOD = 1807;
const STAR_STONE = 19;
/**
 * Sent to the services before the visit, since without the card the flash sale answers a purchase
 * with a message about it.
 */
const MONTH_CARD = { cardId: 0 };

/**
 * For stops that need no special purse or level. The wait lets the shop page settle before the
 * next tap.
 */
const hub = master.tap('Shop').wait(2);
/**
 * The purse is set to suit the prices below: a renewal at 50 or a single pull at 100 is
 * affordable, but after ten pulls at 700 a second round is refused. Stops that need more add to it
 * themselves.
 */
const customer = novice.career({ level: 45 }).has([item.diamond, 1000]);
/**
 * Already stands at the pet machine, so anything a stop adds, such as more diamonds or cat food,
 * arrives while that page is open.
 */
const machine = customer.career({ heroes: 3 }).tap('Shop').wait(2).tap('Pet');

/**
 * A mishap or slow network is set just before the tap it should disturb, so that the page itself
 * opens normally. A check for 0 diamonds after a second tap proves that it was not charged again
 * while the first was under way. Coming back 30 seconds short of three hours leaves the old offer
 * on show for a moment, and the renewal then happens while the player watches.
 */
export default {
  'the grocer sells up to his limit': hub
    .photo('hub')
    .tap('Groce')
    .photo('grocer')
    .tap(['m_list_Goods', '皇家猫粮'], 'Max')
    .see(['m_txt_Num', '3'], ['m_txt_CostItemNum', '240'])
    .photo('how many')
    .tap('Sure')
    .spends(item.diamond, 240)
    .gains(CAT_FOOD, 3)
    .see(['m_list_Goods', '皇家猫粮', 'm_img_Received'])
    .wait(3)
    .photo('sold out'),

  'the mystery merchant sells, renews for diamonds, and by himself': master
    .asks(ME, 'a_shop_getInfo', { type: 11 })
    .comeBack(3 * 3600 - 30)
    .tap(['OfflineGain', 'sure'], 'Shop')
    .wait(2)
    .tap('Mystic')
    .wait(1)
    .photo('mystery')
    .tap(['m_list_Goods', 5])
    .see(/本轮限购/)
    .photo('purchase')
    .tap('Sure')
    .wait(1)
    .tap('Refresh')
    .spends(item.diamond, 50)
    .until(['m_txt_RefreshTime', /^02.*59/], 40),

  'a purchase is not confirmed for goods that a renewal has replaced': master
    .asks(ME, 'a_shop_getInfo', { type: MYSTERY })
    // Goods lie in the order of their numbers, so the last of all never lies first in the next offer.
    .with(({ state }) => {
      // Destructuring throws if this shop has no saved entry, which is why the shop's information
      // is asked for before this step.
      const { slots } = (state.more.shops as Record<number, { slots: [number, number][] }>)[MYSTERY];
      // Rows of other shops count as 0 and so cannot win: with ids 5 and 9 here and 12 elsewhere,
      // the result is 9. Only the first slot is replaced, the one that is tapped after the return.
      slots[0] = [Math.max(...rowsOf('c_shop').map(({ id, type }) => (type === MYSTERY ? id : 0))), 0];
    })
    .comeBack(3 * 3600 - 30)
    .tap(['OfflineGain', 'sure'], 'Shop')
    .wait(2)
    .tap('Mystic')
    .wait(1)
    .tap(['m_list_Goods', 0])
    .see('ShopBuyConfirm')
    .untilGone('ShopBuyConfirm', 40),

  'a paid renewal under way keeps the old offer from being bought': customer
    .tap('Shop')
    .wait(2)
    .tap('Mystic')
    .wait(1)
    .network('slow')
    .tap('Refresh')
    .spends(item.diamond, 50)
    .tap(['m_list_Goods', 5], 'Sure')
    .spends(item.diamond, 0)
    .told(/稍等/)
    .wait(2)
    // Other goods will lie there.
    .tap('Refresh', ['m_list_Goods', 0])
    .untilGone('ShopBuyConfirm', 3),

  'a paid renewal shows its goods though the link was lost before the answer': customer
    .tap('Shop')
    .wait(2)
    .tap('Mystic')
    .wait(1)
    .mishap('cmd_shop_refresh', 'lost')
    .tap('Refresh')
    .wait(15)
    .changes('m_list_Goods')
    .spends(item.diamond, 50),

  'the mystery merchant sells as soon as a lost link is back': customer
    .tap('Shop')
    .wait(2)
    .tap('Mystic')
    .wait(1)
    .tap(['m_list_Goods', 5])
    .network('slow')
    .mishap('*', 'cut')
    .wait(6)
    .tap('Sure')
    .wait(3)
    .spends(item.diamond),

  'the flash sale wants the month card': hub
    .tap('Seckill')
    // The second child is the foot of the card, which hangs below its cell.
    .tap(['m_list_Goods', 0, 'm_grp_Info', 1], 'Sure')
    .told(/月卡/),
  'the flash sale and the arena': master
    .asks(ME, 'a_user_buyMonthlyOrWeekCard', MONTH_CARD)
    .tap('Shop')
    .wait(2)
    .tap('Seckill', ['m_list_Goods', 2], 'Sure')
    .see(['m_list_Goods', 2, 'm_img_Received'])
    .wait(3)
    .photo('flash sale')
    .tap('Back')
    .tap('Arena')
    .photo('arena')
    .tap(['m_list_Goods', 0], 'Sure')
    .spends(item.prestige, 600)
    .changes('m_txt_Prestige'),

  'gold for diamonds': customer
    .tap('Gold')
    .photo('gold')
    .tap(['m_list_Exchange', 1, 'Buy'])
    .spends(item.diamond, 50)
    .tap(['m_list_Exchange', 5, 'Buy'])
    .told(/钻石不够/),

  'what is missing is bought at once': customer
    .lacks(STAR_STONE)
    .tap('Make', '升星', ['ForgeStar', 'UpStar'])
    .photo('quick purchase')
    .tap('Buy')
    .gains(STAR_STONE)
    .gone('GainWay'),

  'the trader of the abyss': customer
    .career({ level: 57 })
    .has([item.dScore, 30])
    .with((player, { now }) => callTrader({ player, now, random: new Random(1) }))
    .link(to.ShopAbyss)
    .see('首次免费')
    .photo('face up')
    .wait(5)
    .tap('m_grp_Item2')
    .see(['m_txt_Cost', '20'])
    .tap('m_grp_Item4')
    .spends(item.dScore, 20)
    .wait(3)
    .photo('two are open')
    .tap('m_grp_Item0')
    .see('GainWay')
    .tap('close', 'Back')
    .told(/还有卡牌/)
    .tap('yes')
    .gone('ShopAbyss'),

  'one pull; the lever waits for its answer, but not for ever': machine
    .photo('machine')
    .mishap('cmd_shop_laba', 'silence')
    .tap('GanZi', 'GanZi')
    .spends(item.diamond, 0)
    .wait(10)
    .tap('GanZi')
    .spends(item.diamond, 100)
    .wait(3)
    .photo('reels')
    .wait(2.6)
    .photo('egg')
    .until('PetInfo', 10)
    .wait(1)
    .photo('pet')
    .tap('Sure'),

  'the lever waits for ten more pulls': machine
    .has([item.diamond, 10_000])
    .tap('m_ckb_Ten', 'GanZi')
    .until('ShopPetResult', 5)
    .wait(2)
    .network('slow')
    .tap('Again')
    .spends(item.diamond, 1000)
    .tap('GanZi')
    .spends(item.diamond, 0)
    .until('ShopPetResult', 5),

  'ten pulls, with cat food first': machine
    .has([CAT_FOOD, 3])
    .tap('m_ckb_Ten', 'GanZi')
    .spends(item.diamond, 700)
    .until('ShopPetResult', 5)
    .check(({ state }) => state.heroes.some((hero) => Object.keys(hero[talismanData]).length > 0))
    .wait(2)
    .see(['m_txt_Diamond', '1000'])
    .photo('ten pets')
    .tap('Again')
    .refused('noDiamond')
    .gone('m_img_Protect'),
} satisfies Stops;
