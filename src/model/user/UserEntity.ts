import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { userExDataKey as extra, type UserExData } from '../../defs/enums/player';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import type { SoulSlot } from '../../rules/starSigns';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    userEntity: UserEntity;
  }
}

type ById<T> = Readonly<Record<string, T | undefined>>;
/** Entries of the extra data by `userExDataKey`. */
export type ExData = Record<number, unknown>;

/** The star chart's entry of the property data. */
const STAR_SOUL = 3;

/** The player's own record as the server keeps it, with getters for its fields. */
export class UserEntity extends FeatureModel('userEntity', key, features) {
  /** The player has just been made. */
  isNew = false;

  override init(player: PlainRecord): void {
    this.set(player);
    this.publish('cp_lvlandexp');
  }

  private number(field: number): number {
    return this.get<number>(field) || 0;
  }

  getId(): number {
    return this.get(key.id)!;
  }
  /** With the server before the first point. */
  getName(): string {
    return this.get(key.nickName)!;
  }
  getServerId(): number {
    return this.get(key.serverId)!;
  }
  getCreateTime(): number {
    return this.number(key.createTime);
  }
  getLoginDays(): number {
    return this.number(key.loginDays);
  }
  getIconId(): number {
    return this.number(key.iconId);
  }
  getGold(): number {
    return this.number(key.gold);
  }
  getDiamond(): number {
    return this.number(key.diamond);
  }
  getPrestige(): number {
    return this.number(key.prestige);
  }
  getGenuineQi(): number {
    return this.number(key.genuineQi);
  }
  getCombat(): number {
    return this.number(key.combat);
  }
  getLvl(): number {
    return this.number(key.lvl);
  }
  getExp(): number {
    return this.number(key.expc);
  }
  /** Levels beyond the highest one. */
  getMagisterLvl(): number {
    return this.number(key.magicLvl);
  }
  isMaxLvl(): boolean {
    return this.getLvl() >= (getItemById(cfg_c_game, id_c_game.initCfg)?.[0] ?? 0);
  }
  getActivity(): unknown {
    return this.get(key.activity);
  }
  getAffixHistory(): readonly number[] {
    return this.get<number[]>(key.getAffixHistory) ?? [];
  }
  getElfWakingData(): ById<number> {
    return this.get<ById<number>>(key.elfWakingData) ?? {};
  }
  getElfAppearData(): number {
    return this.number(key.elfWakingAppear);
  }
  /** The trays by the place of their star sign. */
  getStarSoulData(): ById<readonly SoulSlot[]> | undefined {
    return this.get<ById<ById<SoulSlot[]>>>(key.propertyData)?.[STAR_SOUL];
  }

  // ---- extra data

  getExData(): ExData {
    return this.get<ExData>(key.exData) ?? {};
  }
  /** Changes entries here until the server sends its own. */
  setExData(changes: { readonly [E in UserExData]?: unknown }): void {
    this.setOne(key.exData, Object.assign(this.getExData(), changes));
  }
  getTimeError(): number {
    return (this.getExData()[extra.timeError] as number) || 0;
  }
  getPopUpData(): unknown {
    return this.getExData()[extra.newPopUp] ?? 0;
  }
  getAchieveSkill(): readonly number[] {
    return (this.getExData()[extra.achieveSkill] as number[] | undefined) ?? [];
  }
  getGuideExt(name: string | number): unknown {
    return (this.getExData()[extra.guideExt] as ById<unknown> | undefined)?.[name];
  }
}
