import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { cmdID, prop_DemonLotusEntity as key } from '../../defs/models/demonLotusEntity';
import type { ValueName } from '../../defs/models/tables';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_c_demonLotus, cfg_c_game, cfg_c_lvl } from '../../defs/tables/columns';
import { id_c_game, id_c_open } from '../../defs/tables/rowIds';
import { isUnlocked } from '../unlocked';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    demonLotusEntity: DemonLotusEntity;
  }
}

type CafeValue = Extract<ValueName<'demonLotusEntity'>, `cp_${string}`>;

/** The maid cafe, which earns experience and star dust by itself. */
export class DemonLotusEntity extends FeatureModel('demonLotusEntity', key, features) {
  /** Whether the cafe's record has arrived from the server. */
  isReady = false;
  /** Values that were asked for before it came. */
  private readonly awaited = new Set<CafeValue>();

  override init(): void {
    if (isUnlocked(id_c_open.expBox)) {
      this.ask(cmdID.getInfo, 'a_demonLotus_getInfo');
    }
  }

  /**
   * Whether a value can be built now. A cafe unlocked during this session has no record yet; the value is then
   * published when the record arrives.
   */
  canTell(value: CafeValue): boolean {
    if (this.isReady) return true;
    this.awaited.add(value);
    this.init();
    return false;
  }

  takeRecord(answer: PlainRecord): void {
    const record = answer[dsConsts.ExDemonLotusData.demonLotusData] as PlainRecord | undefined;
    if (!record) return;
    this.set(record);
    this.isReady = true;
    for (const value of this.awaited) this.publish(value);
    this.awaited.clear();
  }

  get lvl(): number {
    return this.get<number>(key.lvl) ?? 0;
  }
  get advanceLvl(): number {
    return this.get<number>(key.advanceLvl) ?? 0;
  }
  get treasureLvl(): number {
    return this.get<number>(key.treasureLvl) ?? 0;
  }

  get luxury(): Row<'c_lvl'> {
    return getItemById(cfg_c_lvl, this.lvl)!;
  }
  get reputation(): Row<'c_demonLotus'> {
    return getItemById(cfg_c_demonLotus, this.advanceLvl)!;
  }
  get maid(): Row<'c_demonLotus'> {
    return getItemById(cfg_c_demonLotus, this.treasureLvl)!;
  }

  get rules() {
    const row = getItemById(cfg_c_game, id_c_game.demonLotusCfg)!;
    const { 0: coffee = 0, 1: maxLv = 0, 3: openingPrices, 4: streakStep = 0, 5: streakCap = 0 } = row;
    return { coffee, maxLv, openingPrices, streakStep, streakCap };
  }
}
