/*
 * Shows what can be drawn from the treasury, checks the price and handles the draw. One parameter
 * row drives it: position 0 is the item paid with, 1 and 2 are the prices of one and ten draws,
 * and 5 lists the ids on show. A command passes checkSpiritExplore before it draws, and the answer
 * is told as cp_spiritLottery, which the value of that name merely reads back.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { cmdID, prop_EquipEntity as key } from '../../defs/models/equipEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_c_game, cfg_t_item, cfg_t_itemEquipSpirit } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode } from '../../defs/tables/rowIds';
import { itemObjArr2ObjArr } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import type { EquipEntity } from './EquipEntity';

interface SpiritRows {
  itemCfg: Row<'t_item'> | null;
  spiritCfg: Row<'t_itemEquipSpirit'> | null;
}

export interface DrawPrice {
  costCfg: Row<'t_item'> | null;
  /** How many the player holds. */
  costNum: number;
  cost1: number;
  /** Only shown; ten draws cost ten times one. */
  cost10: number;
}

export interface SpiritTreasure extends DrawPrice {
  showArr: SpiritRows[];
  video: number;
}

export interface SpiritLottery extends DrawPrice {
  reward: (SpiritRows & { num: number })[];
}

/** Whether something can be done; if not, the message with its values. */
export interface CheckResult {
  success: boolean;
  code?: number;
  codeData?: readonly number[];
}

const parameters = () => getItemById(cfg_c_game, id_c_game.spiritCfg);

/**
 * One id serves both tables, and either row can be null.
 */
const rowsOf = (id: number): SpiritRows => ({
  itemCfg: getItemById(cfg_t_item, id),
  spiritCfg: getItemById(cfg_t_itemEquipSpirit, id),
});

function price({ user }: EquipEntity): DrawPrice {
  // Without the parameter row everything falls back to 0, so readers still get numbers.
  const [costItem = 0, cost1 = 0, cost10 = 0] = (parameters() ?? []) as readonly number[];
  return { costCfg: getItemById(cfg_t_item, costItem), costNum: user.getItemNum(costItem), cost1, cost10 };
}

export function checkSpiritExplore(count: number): CheckResult {
  const [costItem = 0, cost = 0] = (parameters() ?? []) as readonly number[];
  // With a price of 10, 10 draws and 95 held, 5 are missing and the failure carries [costItem, 5].
  // Holding exactly 100 gives 0, which succeeds.
  const missing = Math.trunc(cost) * count - Game.getEntity('bagEntity').getItemNum(costItem);
  if (missing <= 0) return { success: true };
  return { success: false, code: id_c_msgCode.gainWay, codeData: [costItem, missing] };
}

/** The treasury from which spirit weapons are drawn. */
export const spirits = {
  values: {
    cp_spiritTreasure: (equips: EquipEntity): SpiritTreasure => ({
      showArr: readNumbers(parameters()?.[5]).map(rowsOf),
      ...price(equips),
      video: 0,
    }),
    cp_spiritLottery: (equips: EquipEntity) => equips.get<SpiritLottery>(key.cp_spiritLottery),
  },

  commands: {
    [cmdID.spiritLottery]: (equips: EquipEntity, { count }: { count: number }) => {
      const { success, code, codeData } = checkSpiritExplore(count);
      // The code is set whenever success is false, which is what the assertion below relies on.
      if (success) equips.draw(cmdID.spiritLottery, 'a_equip_spiritLottery', { count });
      else equips.error(code!, codeData);
    },
  },

  answers: {
    [cmdID.spiritLottery]: (equips: EquipEntity, answer?: Readonly<Record<number, unknown>>) => {
      // An answer without items becomes an empty list, so an empty reward is still told.
      const drawn = (answer?.[dsConsts.ExActivityData.lotteryItemsArr] ?? []) as readonly Counts[];
      const reward = itemObjArr2ObjArr(drawn).map(({ itemId, count }) =>
        Object.assign(rowsOf(itemId), { num: count }),
      );
      // The price is worked out anew, so costNum is the number held when the answer is handled and
      // not when the draw was asked for.
      equips.tell('cp_spiritLottery', { reward, ...price(equips) });
      return drawn;
    },
  },
} satisfies Feature<'equipEntity'>;
