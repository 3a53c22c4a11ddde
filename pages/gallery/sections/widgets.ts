/*
 * Shows the shared game widgets with made-up records over real table rows, so that they can be
 * tried without playing. Once the game data is there, build fills a long list of item cells and
 * lays out one button for each entry of samples(). A button's function either opens a dialog or
 * message, or adds nodes to the page it is given. Dialogs get their record by assignment after
 * opening, through open and its fill callback.
 */
import { Button } from '../../../src/platform/controls/Button';
import { List } from '../../../src/platform/controls/List';
import type { StageNode } from '../../../src/platform/node/StageNode';
import type { BaseDialog } from '../../../src/platform/screen/BaseDialog';
import { dialogs } from '../../../src/platform/screen/dialogs';
import { App } from '../../../src/core/app/App';
import { CommonState } from '../../../src/defs/consts/states';
import { msgType } from '../../../src/defs/enums/app';
import { getItemById, getItemKeys } from '../../../src/defs/tables/access';
import {
  cfg_c_compound,
  cfg_t_affix,
  cfg_t_affixRes,
  cfg_t_gainWay,
  cfg_t_item,
  cfg_t_itemAngelDemon,
  cfg_t_itemBreak,
  cfg_t_itemEquip,
  cfg_t_itemLogic,
  cfg_t_itemRealm,
  cfg_t_medal,
  cfg_t_talismanSkill,
  t_affix_affixResId,
  t_affixRes_needAffixes,
  t_affixRes_skill2,
  t_affixRes_skill5,
  t_item_dropId,
  t_itemLogic_create,
  t_itemLogic_needItems,
} from '../../../src/defs/tables/columns';
import { CityRole } from '../../../src/widgets/banner/CityRole';
import { CityStatue } from '../../../src/widgets/banner/CityStatue';
import { GuideTips } from '../../../src/widgets/banner/GuideTips';
import { playBattleEnterAnime, showBossComing, showLevelUp } from '../../../src/widgets/banner/banners';
import { WordBubble } from '../../../src/widgets/banner/WordBubble';
import { battle } from '../../../src/rules/battle';
import { BoxReward } from '../../../src/widgets/item/BoxReward';
import { GainWay } from '../../../src/widgets/item/GainWay';
import { GetNewSkill } from '../../../src/widgets/item/GetNewSkill';
import { GetRewardsInfo } from '../../../src/widgets/item/GetRewardsInfo';
import { ItemCompose } from '../../../src/widgets/item/ItemCompose';
import { ItemDetail } from '../../../src/widgets/item/ItemDetail';
import { ItemIcon } from '../../../src/widgets/item/ItemIcon';
import type { ItemDetailRecord, ItemGainWayRecord } from '../../../src/rules/item/records';
import { getItemData, type ItemData } from '../../../src/rules/item/ItemData';
import { countedItem } from '../../../src/rules/item/lootLists';
import { createRewardItems } from '../../../src/rules/item/rewards';
import { LootItem } from '../../../src/widgets/loot/LootItem';
import { loadGame } from '../loadGame';
import { heading, put, type Section, wear } from '../parts';

const BAG = CommonState.item_oper_bag;

/** An item in all the states that a cell can show. */
function items(): ItemData[] {
  const ids = getItemKeys(cfg_t_item);
  return Array.from({ length: 1000 }, (_, index) => {
    const item = countedItem(getItemData(ids[(index * 37) % ids.length])!, index + 1);
    item.m_select = index === 1 || index === 2;
    item.m_selectAni = index === 2;
    item.m_equipLock = index === 3;
    item.m_isGray = index === 4;
    item.m_red0 = index === 5;
    item.m_rare = index === 6;
    item.m_des1 = index % 10 === 0 ? `Lv${index}` : null;
    item.m_color3 = index % 7 === 0 ? '#ffe9ae' : null;
    return item;
  });
}

/**
 * Builds the record that an item tip reads, from whatever tables know the item. The item itself
 * must exist in cfg_t_item; the other rows are looked up by the same id and need not apply to it.
 * The fields in more are spread last, so a sample can replace any default, such as the amount of
 * 25 or the bag as the place of operation.
 */
function detail(itemId: number, more: Partial<ItemDetailRecord> = {}): ItemDetailRecord {
  const boxCfg = getItemById(cfg_t_itemLogic, itemId);
  // An item without a logic row, or without needed items, leaves key undefined. Then needItem is
  // not set at all, and rewards becomes an empty list in the same way.
  const [key, oneCost] = boxCfg?.[t_itemLogic_needItems] ?? [];
  return {
    itemId,
    itemCfg: getItemById(cfg_t_item, itemId)!,
    itemOper: BAG,
    state: 0,
    userLv: 60,
    num: 25,
    equipCfg: getItemById(cfg_t_itemEquip, itemId),
    realmCfg: getItemById(cfg_t_itemRealm, itemId),
    breakCfg: getItemById(cfg_t_itemBreak, itemId),
    angelDemonCfg: getItemById(cfg_t_itemAngelDemon, itemId),
    boxCfg,
    rewards: (boxCfg?.[t_itemLogic_create] ?? []).map(([id, count]) => ({
      id,
      count,
      cfg: getItemById(cfg_t_item, id)!,
    })),
    ...(key && { needItem: { id: key, cfg: getItemById(cfg_t_item, key)!, oneCost, count: 7 } }),
    ...more,
  };
}

/** An affix whose set is half worn. */
function affix(itemId: number): ItemDetailRecord {
  const affixCfg = getItemById(cfg_t_affix, itemId)!;
  const groupCfg = getItemById(cfg_t_affixRes, affixCfg[t_affix_affixResId] ?? 0)!;
  // A group without the skill passes undefined, and the lookup is then made with id 0.
  const bonus = (suitNum: number, id = 0) => ({ suitNum, talismaCfg: getItemById(cfg_t_talismanSkill, id) });
  return detail(itemId, {
    itemOper: CommonState.item_oper_normal,
    affixCfg,
    groupCfg,
    groupArr: (groupCfg[t_affixRes_needAffixes] ?? []).map((id, index) => ({
      isWear: index < 4,
      cfg: getItemById(cfg_t_item, id)!,
    })),
    suitArr: [bonus(2, groupCfg[t_affixRes_skill2]?.[0]), bonus(5, groupCfg[t_affixRes_skill5]?.[0])],
  });
}

function gainWays(itemId: number, shop: boolean): ItemGainWayRecord {
  const itemCfg = getItemById(cfg_t_item, itemId)!;
  return {
    itemCfg,
    gainWayArr: (itemCfg[t_item_dropId] ?? []).flatMap(([id, param]) => {
      // An entry whose id has no row in cfg_t_gainWay is dropped; flatMap lets the empty array
      // vanish from the result.
      const way = getItemById(cfg_t_gainWay, id);
      return way ? [{ cfg_t_gainWay: way, param }] : [];
    }),
    ...(shop && {
      shopBuyData: { shopType: 0, buyIndex: 3, price: 20, costItemId: 200, limitNum: 30 },
    }),
  };
}

/** Opens a dialog as the game does and gives it what a model would publish. */
function open<T extends BaseDialog>(url: string, params: object, fill: (dialog: T) => void = () => {}): void {
  dialogs.open(url, false, params, (dialog) => dialog && fill(dialog as T));
}

/**
 * Returns a function, so a tip can stand in the sample list and open on a click. The record itself
 * is made earlier, when the argument is evaluated, and repeated clicks show the same object.
 */
const tip = (record: ItemDetailRecord) => (): void =>
  open<ItemDetail>(ItemDetail.url, { itemId: record.itemId, operType: record.itemOper }, (dialog) => {
    dialog.cp_itemDetail = record;
  });

type Sample = [caption: string, show: (page: StageNode) => void];

/**
 * The order of the entries is the order of the buttons. Calls such as tip(detail(53)) look up
 * their table rows while this list is being built, not on the click, which is why build calls it
 * inside the loadGame callback.
 */
function samples(): Sample[] {
  const { instance } = App;
  // Wraps finished nodes in a function that adds them to a page; the city sample calls that
  // function at once.
  const show =
    (...views: StageNode[]) =>
    (page: StageNode): void =>
      views.forEach((view) => page.add(view));
  // Item ids with their amounts, shared by the chest and the reward samples. The chest turns them
  // into reward items first, while the reward dialog takes the plain object.
  const rewards = { 99: 25000, 511004: 1, 53: 3, 1421: 2, 200: 300, 40114: 1 };
  return [
    ['Alert', () => instance.msgBox({ type: msgType.alert, text: '背包里的装备已经满了，请先去熔炼。' })],
    [
      'Question',
      () =>
        instance.msgBox({
          type: msgType.confirm,
          text: '钻石不足，是否前往充值？',
          actionType: 2,
          isCheck: true,
        }),
    ],
    [
      'Long text',
      () => instance.msgBox({ type: msgType.alert, text: '千年之前，燃烧的月亮坠入海底。<br>'.repeat(24) }),
    ],
    ['Texts', () => ['强化成功', '金币不足', '等级达到80级开启'].forEach((text) => instance.msgBox(text))],
    [
      'Gains',
      () =>
        [99, 87, 53, 1421, 40114, 511004].forEach((itemId) =>
          instance.msgBox({ type: msgType.getItem, getItemInfo: { itemId, itemNum: 120 } }),
        ),
    ],
    [
      'Power',
      () => instance.msgBox({ type: msgType.combat, combatInfo: { curCombat: 128000, addCombat: 3250 } }),
    ],
    ['Equipment', tip(detail(511004, { equipData: [511004, []], equipId: 1, num: 1, userLv: 20 }))],
    ['To use', tip(detail(53))],
    ['Box', tip(detail(5101))],
    ['Choice', tip(detail(1501))],
    ['Affix', tip(affix(800101))],
    ['Rune', tip(detail(50010, { itemOper: CommonState.item_oper_wear, state: 3 }))],
    [
      'Sale',
      tip(detail(1100011, { exchangeItem: [{ id: 99, cfg: getItemById(cfg_t_item, 99)!, price: 10 }] })),
    ],
    [
      'Compose',
      () => {
        // Takes the fifth key of the compound table, so the sample follows the table instead of a
        // fixed id. The table needs at least five rows.
        const itemId = Number(getItemKeys(cfg_c_compound)[4]);
        open<ItemCompose>(ItemCompose.url, { itemId }, (dialog) => {
          const material = (id: number, num: number) => ({
            itemCfg: getItemById(cfg_t_item, id)!,
            needNum: 5,
            num,
          });
          // Both materials need 5 pieces. Item 53 has 2 and item 1421 has 8, so one is short and
          // the other is enough.
          dialog.cp_itemComp = {
            itemId,
            itemCfg: getItemById(cfg_t_item, itemId)!,
            haveItemNum: 3,
            needItems: { 53: material(53, 2), 1421: material(1421, 8) },
          };
        });
      },
    ],
    ...([false, true] as const).map((shop): Sample => [
      shop ? 'Buy' : 'Ways',
      () =>
        open<GainWay>(GainWay.url, { itemId: 53, buyNum: 5 }, (dialog) => {
          dialog.cp_itemGainWay = gainWays(53, shop);
        }),
    ]),
    [
      'Chest',
      () =>
        open(BoxReward.url, { reward: createRewardItems(rewards), state: CommonState.reward_can, exeId: '' }),
    ],
    ['Rewards', () => open(GetRewardsInfo.url, { itemData: rewards })],
    ['New skill', () => open(GetNewSkill.url, { skillIcon: 'ui_skill/skill_1001.png', skillName: '炽月斩' })],
    ['Battle', () => playBattleEnterAnime('影焰魔龙')],
    ['Level', () => showLevelUp(1)],
    ['Levels', () => showLevelUp(12)],
    ['Warning', () => showBossComing(false)],
    [
      'Bubbles',
      (page) => {
        const words = ['看招！', '前面的路我走过，跟紧一点，别被影子拖住了脚步。', '点这里领取奖励'];
        words.forEach((word, index) => {
          // The three words try the types 1 to 3, at y 120, 250 and 380, so that the bubbles stand
          // below each other.
          const bubble = new WordBubble();
          page.add(bubble);
          bubble.dataChanged({ type: index + 1, word, posX: 250, posY: 120 + index * 130, showTime: 1000 });
        });
      },
    ],
    [
      'Tips',
      (page) => {
        for (const type of [1, 2]) {
          const guideTips = new GuideTips();
          page.add(guideTips);
          guideTips.dataChanged({ type, langId: 97, px: 100, py: 200 + type * 100, cx: -70 });
        }
      },
    ],
    [
      'City',
      (page) => {
        const role = new CityRole();
        role.dataChanged({ userId: 1 });
        const statue = new CityStatue();
        const medalCfg = getItemById(cfg_t_medal, getItemKeys(cfg_t_medal)[3]);
        statue.dataChanged({ rank: 0, name: '月夜行者', iconId: 1, medalCfg });
        role.moveTo(60, 200);
        statue.moveTo(400, 300);
        show(role, statue)(page);
      },
    ],
    [
      'Loot',
      (page) => {
        // Points the shared battle object at this page, so nodes handed to addToMap appear here.
        // The assignment stays after the sample has run, and the next click on it replaces it with
        // the same kind of function.
        battle.addToMap = (node) => page.add(node);
        [99, 200, 1421, 40114, 511004].forEach((id, index) =>
          LootItem.get([id, 1], true, LootItem.picType.autoPic).playDrop(120 + index * 100, 420, 320, 300),
        );
      },
    ],
  ];
}

/** The widgets that all screens share, live. */
export const widgets: Section = {
  name: '物品',
  build(page) {
    loadGame(() => {
      // Loading can outlast the page; if the visitor has moved on by then, nothing may be added to
      // the destroyed node.
      if (page.destroyed) return;
      heading(page, 4, 'A list of 1,000 item cells: a tap opens the tip');
      const list = put(page, new List(), 34, 44, {
        vScrollBarSkin: wear('vscroll').skin,
        width: 590,
        height: 490,
        repeatX: 5,
        spaceX: 19,
        spaceY: 34,
        elasticEnabled: true,
        cellFactory: () => new ItemIcon(),
        renderHandler: (cell, index) => (cell as ItemIcon).dataChanged(index),
        mouseHandler: ({ kind, target }) => {
          // Yields an id only for a release on an ItemIcon that holds an item; in the other cases
          // the value is false or undefined and the tap does nothing. The record is built at that
          // moment and uses the normal operation instead of the bag.
          const itemId = kind === 'release' && target instanceof ItemIcon && target.dataSource?.itemId;
          if (itemId) tip(detail(itemId, { itemOper: CommonState.item_oper_normal }))();
        },
      });
      list.array = items();
      for (const [index, [label, show]] of samples().entries()) {
        // Five buttons to a row: index 7 lands at x 16 + 2 * 122 = 260 and y 570 + 62 = 632. New
        // samples extend the grid downwards.
        const button = put(page, new Button(), 16 + (index % 5) * 122, 570 + Math.floor(index / 5) * 62, {
          ...wear('miniViolet'),
          label,
          name: label,
        });
        button.setSize(116, 52);
        button.on('click', undefined, () => show(page));
      }
    });
  },
};
