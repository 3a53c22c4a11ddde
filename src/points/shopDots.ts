/*
 * Decides the dots on the shop's tabs and on the seckill goods. Everything but the pet tab asks
 * for level 50 and an open shop; the seckill asks for a month user as well, for the tab and the
 * list alike.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { player } from '../model/player';
import { checkOpen, type DotTable } from './dots';

/** Younger players are not called to the merchants who change their goods. */
const CALLED_FROM = 50;

const shop = () => Game.getEntity('shopEntity');

const isCalled = (): boolean => player().getLvl() >= CALLED_FROM && checkOpen(id_c_open.shop);
const isInSale = (): boolean => isCalled() && player().isMonthUser();
const checkShopSeckill = (): boolean => isInSale() && shop().checkShopSeckill();

export const shopDots = {
  rd_shopGroup1: {
    tells: {
      rd_shopPet: () => checkOpen(id_c_open.shop) && shop().checkShopPet(),
      rd_shopMystic: () => isCalled() && shop().checkShopMystic(),
      rd_shopSeckill: checkShopSeckill,
    },
  },
  rd_shopSeckill: {
    tells: { rd_shopSeckillList: () => (isInSale() ? shop().checkShopSeckillList() : []) },
    isLit: checkShopSeckill,
  },
} satisfies DotTable;
