/*
 * Taps faster than anybody reads, and checks that nothing is paid for which the player has not
 * knowingly chosen. hurry taps a named control again and again, while tapFast and tapAt hit a
 * fixed point, whatever has come to lie there meanwhile. Many stops then expect spends with 0 and
 * follow it with one calm tap that does cost something, which proves that the button works and
 * that the quick taps alone were held back. A slow network stretches the time between a tap and
 * its result.
 */
import { copiesOf } from '../../../server/players/story';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { pieceId, tierOfLevel } from '../../../content/tables/equip';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { getInitCopyId } from '../../../src/rules/copies';
import { during } from '../activityStops';
import { master, novice, type Stops } from '../Stop';

/**
 * Keys of stored records, used to write a player's past straight into them before the first tap.
 */
const { copyStar } = dsConsts.CopyProgressEntity;
const { heroData, highPaTa } = dsConsts.UserEntity;

/** Its row ends where the next sweep is offered. */
const [CANDY, FAIRY] = [copyTypeKey.vip19, copyTypeKey.vip7];
/**
 * A path that narrows down step by step: the list, the row with this text, the button in that row.
 * Unlike a point it finds the button wherever the row lies.
 */
const SWEEP = ['m_list_Normal', '糖果副本', 'Sweep'];
/** The edge of the cross that lies next to the first button for a sweep. */
const RESULT_CROSS = { x: 593, y: 380 };
/**
 * A point and not a path, because the finger has to stay where it is when the result covers the
 * row. It must be kept in line with the layout: a tap that lands beside the button costs nothing
 * either, and the stop would prove nothing.
 */
const CANDY_SWEEP = { x: 527, y: 692 };
/** The price comes to lie just under it when the dialog has shrunk to its prizes. */
const CANDY_SWEEP_EDGE = { x: 527, y: 658 };
/**
 * The stop calls lacks before has, so that exactly 20 are there, whatever the master owned. The
 * first draw takes ten and the next one the other ten, after which only diamonds are left.
 */
const CAT_FOOD = 1807;
/**
 * Taken away altogether, so that composing a rune leads on to buying gold.
 */
const RUNE_DUST = 610;
/**
 * The novice gets 30 and must still have them all after two quick taps: the first may open the
 * choice, the second may not answer it.
 */
const RARE_EGG = 1980;
/** In a cell of the bag, where the choice has its button. */
const BOX = { x: 320, y: 665 };
/** Low on the button of the second abyss, where the choice has that for three times the tickets. */
const SECOND_ABYSS = { x: 519, y: 682 };
/** On the button of whatever the field offers to do at once. */
const QUICK_OFFER = { x: 271, y: 866 };
/**
 * Lies 31 to the right of QUICK_OFFER and 46 above it, so a finger that taps on at the offer does
 * not refuse by accident.
 */
const QUICK_REFUSAL = { x: 302, y: 820 };
/**
 * The button in the fishery, not the bait itself, which is item.goldFishBait. Once the single bait
 * is used up, this button and Finish together cost 40 diamonds, so a cast like that has to be
 * asked for anew.
 */
const GOLD_BAIT = 'm_btn_GoldBait';
/**
 * Forty quick taps on the artifact may take none of these; the one tap on Active takes 30.
 */
const SHARD = 630;
/** Quick taps of somebody who does not look. */
const ON_AND_ON = 40;
/**
 * Tickets show how spends counts here: of 20, Lottery10 takes ten and the hurried taps ten more,
 * yet 10 is expected. The count runs from the latest taps, not from the start of the stop. The
 * calm tap after it then costs 100 dScore.
 */
const TEN_MORE = ['LotteryResult', 'Lottery10'];
/** There ten draws are offered on the page of a lottery and on its result. */
const TEN_DRAWS = { x: 456, y: 843 };
/** A partner, and where the lottery has him among its prizes. */
const SWORDSMAN = { id: 103, place: 1 };

/**
 * The common start of the stops about sweeps: it ends on the list of dungeons with nothing swept
 * yet. The first sweep costs nothing and the next one 60 diamonds, so any diamond spent too early
 * betrays a tap that went through.
 */
const freeSweep = master
  .with((player) => {
    // Three stars in the first dungeon of both kinds, as one stop sweeps the two in a row. The
    // assignment replaces the whole record of stars for that kind, so no other dungeon in it keeps
    // any.
    for (const type of [CANDY, FAIRY]) copiesOf(player, type)[copyStar] = { [getInitCopyId(type)]: 3 };
  })
  .tap('Monster', ['CopyEntrance', 'item1']);

/**
 * One better piece is offered, and twelve taps go on at the same place after it has been put on.
 * By then a boss lies under the finger, and seeing his offer still open shows that the surplus
 * taps did not start the fight. The two stops that use this go on to accept or to refuse him.
 */
const lastPiece = master
  .career({ quality: 3 })
  .has([pieceId(5, 1, 0, tierOfLevel(200)), 1])
  .until('m_grp_MiniEquip', 5)
  .step('taps on', (visit) => visit.act('tapFast', QUICK_OFFER, 800, 12))
  .see('m_grp_MiniBoss');

/** Of a finger that taps on, only the first tap counts where something has come to cost diamonds meanwhile. */
export default {
  'a sweep that was free is not repeated for diamonds': freeSweep
    .see(SWEEP)
    // Before it closes by itself.
    .step('taps on', (visit) => visit.act('tapFast', CANDY_SWEEP_EDGE, 300, 20))
    .see(['CopySweepReward', 'm_txt_NeedNum'])
    .spends(item.diamond, 0)
    .wait(1)
    .tap(['CopySweepReward', 'Again'])
    .spends(item.diamond, 60),

  'nor just before its result is there': freeSweep
    .network('slow')
    .see(SWEEP)
    .step('taps on', (visit) => visit.act('tapFast', CANDY_SWEEP, 150, 8))
    .wait(2)
    .spends(item.diamond, 0),

  'nor when its result has closed by itself': freeSweep
    .see(SWEEP)
    .step('taps on', (visit) => visit.act('tapFast', CANDY_SWEEP, 300, 45))
    .gone('CopySweepReward')
    .spends(item.diamond, 0),

  'nor when its result is late': freeSweep
    .network('slow')
    .hurry(SWEEP, 1)
    .until('CopySweepReward', 5)
    .step('the next tap', (visit) => visit.act('tapAt', CANDY_SWEEP))
    .wait(2)
    .spends(item.diamond, 0),

  'whoever sweeps two dungeons before the first result reads the price of his next sweep': freeSweep
    .network('slow')
    .tap(SWEEP, ['m_list_Normal', '精灵副本', 'Sweep'])
    .until(['CopySweepReward', 'm_txt_NeedNum'], 5)
    .wait(2)
    .spends(item.diamond, 0),

  'whoever taps on until a late sweep for diamonds is there pays for that one alone': freeSweep
    .tap(SWEEP)
    .see(['CopySweepReward', 'm_txt_NeedNum'])
    .wait(2)
    .network('slow')
    .hurry(['CopySweepReward', 'Again'], 12)
    .wait(5)
    .spends(item.diamond, 60),

  'but a result with no price under the finger is closed at once': freeSweep
    .tap(['m_list_Normal', '精灵副本', 'Sweep'])
    .see(['CopySweepReward', 'm_txt_NeedNum'])
    .step('a tap on its cross', (visit) => visit.act('tapAt', RESULT_CROSS))
    .gone('CopySweepReward'),

  'a ware is not bought by the tap that shows its price': master
    .tap('Shop')
    .wait(2)
    .tap('Groce')
    // In the middle of its cell, where the question has its button.
    .hurry(['m_list_Goods', 7], 3)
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

  'a box is not opened by the tap that shows its choice': novice
    .has([RARE_EGG, 30])
    .tap('Bag', '宝箱')
    .step('two quick taps', (visit) => visit.act('tapFast', BOX, 300))
    .see('SelectReward')
    .wait(2)
    .spends(RARE_EGG, 0),

  'who lacks a ticket is not sold one for a second tap': master
    .lacks(item.shenyuanTessera)
    .link(to.CopyAbyss)
    .tap(['m_list_Copy', 0, 'Fight'])
    .hurry('双倍进入', 3)
    .see('GainWay')
    .spends(item.diamond, 0)
    .tap(['GainWay', 'Buy'])
    .spends(item.diamond, 300),

  'an abyss is not entered by the tap that asks how many times': master
    .link(to.CopyAbyss)
    .see('多倍挑战')
    .step('quick taps', (visit) => visit.act('tapFast', SECOND_ABYSS, 300, 3))
    .see('CopyAbyssMultiple')
    .spends(item.shenyuanTessera, 0)
    .tap('三倍进入')
    .spends(item.shenyuanTessera, 9),

  'a question about diamonds is read before it is answered': master
    .link(to.ArenaMain)
    .tap(['m_list_Battle', 0, 'Battle'])
    .tap('BtnQuit', '确定')
    .until('m_txt_WinPro')
    .link(to.ArenaMain)
    .hurry(['m_list_Battle', 2, 'Battle'], 2)
    .see(/跳过休息/)
    .spends(item.diamond, 0),

  'who goes to buy gold chooses how much': master
    .lacks(RUNE_DUST)
    .tap('Role', 'Rune', 'm_rune3', 'Comp', ['ItemCompose', '合成'])
    .hurry('充值', 2)
    .see('StoreGold')
    .spends(item.diamond, 0),

  'who goes where gold is sold chooses how much': master
    .lacks(item.gold)
    .tap('Promote', ['m_list_Grow', '星灵契约', 'ImgBg'], ['m_list_Star', 0, 'Strength'], 'Add')
    // Below the left part of the row lies a pack of gold.
    .hurry(['m_list_Way1', '金币商店', 'm_txt_Order'], 2)
    .see('StoreGold')
    .spends(item.diamond, 0),

  'whoever draws on at the pet machine does not pay when his cat food is gone': master
    .lacks(CAT_FOOD)
    .has([CAT_FOOD, 20])
    .link(to.ShopPet)
    .tap('m_ckb_Ten', 'GanZi')
    .until('ShopPetResult', 5)
    .wait(1)
    .hurry('Again', ON_AND_ON)
    .spends(CAT_FOOD, 10)
    .spends(item.diamond, 0)
    .tap('Again')
    .spends(item.diamond, 1000),

  'nor does a slow link make him pay for a cast that he took for one with bait': master
    .at('Sun 19:10')
    .lacks(item.goldFishBait)
    .has([item.goldFishBait, 1])
    .tap('fish', 'Fishery3', GOLD_BAIT)
    .network('slow')
    .tap('Finish')
    .tap(GOLD_BAIT)
    .until('FishDetail', 5)
    .tap(['FishDetail', 'close'], 'Finish')
    .wait(3)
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

  'ten prizes do not lead to ten more for diamonds': during('poolLottery')
    .tap('pool')
    .hurry('Lottery10', ON_AND_ON)
    .spends(item.diamond, 720)
    .wait(1)
    .step('a calm tap', (visit) => visit.act('tapAt', TEN_DRAWS))
    .spends(item.diamond, 720),

  'nor for score, when the tickets are gone': master
    .lacks(item.lottery)
    .has([item.lottery, 20])
    .tap('lottery', 'Lottery10')
    .hurry(TEN_MORE, ON_AND_ON)
    .spends(item.lottery, 10)
    .spends(item.dScore, 0)
    .tap(TEN_MORE)
    .spends(item.dScore, 100),

  'nor at the paid turntable': during('twoWeekTurnTable')
    .tap('recruit', 'm_ckb_Ten', 'Turn')
    .hurry('Again', ON_AND_ON)
    .spends(item.diamond, 600)
    .tap('Again')
    .spends(item.diamond, 600),

  'a partner who is drawn does not leave the finger on the next ten draws': master
    .with(({ user }, { services }) => {
      // He must be missing before the draw, so that he comes as a new partner and PartnerDetail
      // opens over the button.
      delete user[heroData][SWORDSMAN.id];
      // The replacement ignores its arguments, so every weighted choice made through this object
      // gives place 1. The ten draws are thus sure to bring him, and the taps that follow may
      // close his page but not use up another ten tickets.
      services.game.world.random.weighted = () => SWORDSMAN.place;
    })
    .tap('lottery')
    .step('taps until he has come', (visit) => visit.act('tapFast', TEN_DRAWS, 300, 8))
    .see('PartnerDetail')
    .spends(item.lottery, 10)
    .step('taps until he has gone', (visit) => visit.act('tapFast', TEN_DRAWS, 300, ON_AND_ON))
    .gone('PartnerDetail')
    .spends(item.lottery, 0),

  'the last ticket for the treasury of the tower is not followed by diamonds': master
    .with(({ user }) => (user[highPaTa] = 1))
    .lacks(item.paTaTreasuryTessera)
    .has([item.paTaTreasuryTessera, 2])
    .link(to.TowerMain, 1)
    .tap('Diamond')
    .hurry('Again', ON_AND_ON)
    .spends(item.paTaTreasuryTessera, 1)
    .spends(item.diamond, 0)
    .tap('Again')
    .spends(item.diamond, 1000),

  'an artifact is not activated by the tap that shows it': master
    .tap('Partner', '专属神器')
    // In the third row, where the page has its button.
    .hurry(['m_list_Artifact', 9, 'm_txt_HeroName'], ON_AND_ON)
    .see('PartnerArtifactDetail')
    .spends(SHARD, 0)
    .tap('Active')
    .spends(SHARD, 30),

  'a boss is not fought by a tap that was meant for one more piece': lastPiece
    .tap('MiniFight')
    .until('BtnQuit', 10),

  'but it can be refused at once': lastPiece
    .step('a tap beside', (visit) => visit.act('tapAt', QUICK_REFUSAL))
    // The next boss takes its place.
    .changes('m_txt_MiniTitle'),
} satisfies Stops;
