/*
 * Leads four buttons of the maid screen to the checks of the pages behind them, each answered by
 * the cafe's entity.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { any, checkOpen, type DotTable } from './dots';

const cafe = () => Game.getEntity('demonLotusEntity');

/**
 * The lock is asked only here. The dots below do not check it, so code that reads rd_maidGroup1
 * directly must do so itself.
 */
export const checkGrowMaid = (): boolean => checkOpen(id_c_open.expBox) && any('rd_maidGroup1')({});

export const cafeDots = {
  rd_maidGroup1: {
    tells: {
      rd_maidProfit: any('rd_maidProfitGet'),
      rd_maidDecorate: any('rd_maidDecorateShop'),
      rd_maidPropaganda: any('rd_maidPropagandaShop'),
      rd_maidUpgrade: any('rd_maidTrain'),
    },
  },
  rd_maidProfitGet: () => cafe().checkMaidGetProfit(),
  rd_maidDecorateShop: () => cafe().checkMaidDecorateShop().success,
  rd_maidPropagandaShop: () => cafe().checkMaidPropagandaShop().success,
  rd_maidTrain: () => cafe().checkMaidTrain().success,
} satisfies DotTable;
