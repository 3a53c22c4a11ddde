import { Game } from '../../core/app/Game';
import type { ModelOf } from '../../core/model/Models';
import type { Row } from '../../defs/tables/access';

/** One of the goods in a shop. */
export interface ShopGoods {
  c_shopData: Row<'c_shop'>;
  /** How many may still be bought, -1 without a limit. */
  locLimit: number;
  itemInfo: Row<'t_item'>;
  currencyInfo: Row<'t_item'>;
}

/** What the bag asks of models that may still be to come. */
interface Partners {
  heroManagerEntity: { checkAffixIsWear(armsId: number, affixId: number): boolean };
  shopEntity: { getShopDatabyType(type: number): { itemList: readonly ShopGoods[] } | null };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
