import { copiesOf } from '../../../server/players/story';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { getInitCopyId } from '../../../src/rules/copies';
import { during } from '../activityStops';
import { master, type Stops } from '../Stop';

const { copyStar } = dsConsts.CopyProgressEntity;

/** Its row ends where the next sweep is offered. */
const CANDY = copyTypeKey.vip19;
const RUNE_DUST = 610;
const GOLD_BAIT = 'm_btn_GoldBait';

/** Of a finger that taps on, only the first tap counts where something has come to cost diamonds meanwhile. */
export default {
  'a sweep that was free is not repeated for diamonds': master
    .with((player) => {
      copiesOf(player, CANDY)[copyStar] = { [getInitCopyId(CANDY)]: 3 };
    })
    .tap('Monster', ['CopyEntrance', 'item1'])
    .hurry(['m_list_Normal', '糖果副本', 'Sweep'], 2)
    .see(['CopySweepReward', 'm_txt_NeedNum'])
    .spends(item.diamond, 0)
    .wait(1)
    .tap(['CopySweepReward', 'Again'])
    .spends(item.diamond, 60),

  'a ware is not bought by the tap that shows its price': master
    .tap('Shop')
    .wait(2)
    .tap('Groce')
    // In the middle of its cell, where the question has its button.
    .hurry(['m_list_Goods', 7], 2)
    .see('ShopBuyConfirm')
    .spends(item.diamond, 0)
    .tap(['ShopBuyConfirm', 'Sure'])
    .spends(item.diamond, 80),

  'nor is one of the weekly offers': during('weekLimitShop')
    .tap('limitAct', ['m_list_Activity', '每周限购', 'Bg'])
    .hurry(['m_list_Goods', '神圣金属', 'm_txt_Des2'], 2)
    .see('WeekLimitItemInfo')
    .spends(item.diamond, 0)
    .tap(['WeekLimitItemInfo', 'Sure'])
    .spends(item.diamond, 40),

  'who lacks a ticket is not sold one for a second tap': master
    .lacks(item.shenyuanTessera)
    .link(to.CopyAbyss)
    .tap(['m_list_Copy', 0, 'Fight'])
    .hurry('双倍进入', 2)
    .see('GainWay')
    .spends(item.diamond, 0)
    .tap(['GainWay', 'Buy'])
    .spends(item.diamond, 300),

  'a question about diamonds is read before it is answered': master
    .link(to.ArenaMain)
    .tap(['m_list_Battle', 0, 'Battle'])
    .tap('BtnQuit', '确定')
    .until('m_txt_WinPro')
    .link(to.ArenaMain)
    .hurry(['m_list_Battle', 2, 'Battle'], 2)
    .see(/马上开始/)
    .spends(item.diamond, 0),

  'who goes to buy gold chooses how much': master
    .lacks(RUNE_DUST)
    .tap('Role', 'Rune', 'm_rune3', 'Comp', ['ItemCompose', '合成'])
    .hurry('充值', 2)
    .see('StoreGold')
    .spends(item.diamond, 0),

  'after the last bait a cast is not paid for unasked': master
    .at('Sun 19:10')
    .lacks(item.goldFishBait)
    .has([item.goldFishBait, 1])
    .tap('fish', 'Fishery3', GOLD_BAIT, 'Finish')
    .see('FishDetail')
    .hurry('继续垂钓', 8)
    .wait(2)
    .spends(item.diamond, 0)
    .tap(GOLD_BAIT, 'Finish')
    .see('FishDetail')
    .spends(item.diamond, 40)
    .tap('继续垂钓')
    .see('Finish'),
} satisfies Stops;
