import { prop_HeroManagerEntity as key } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { ModelOf } from '../../core/model/Models';
import type { PartnerRecord } from '../../rules/partner';
import type { CheckResult } from '../equip/spirits';
import { enchanting } from '../forge/enchanting';
import { gemming } from '../forge/gems';
import { refining } from '../forge/refining';
import { type ForgeEquip, getForgeEquipList } from '../forge/slots';
import { starBreaking, starring } from '../forge/stars';
import { strengthening } from '../forge/strengthening';
import { check } from '../forge/track';
import { checkCallHero } from './calling';
import * as features from './features';
import { byFightSort } from './lineUp';
import { HeroEntity } from './record/HeroEntity';
import type { HeroRecord } from './record/records';
import {
  type BetterEquip,
  type EquipChange,
  getBetterEquip,
  getEquipChangeInfo,
  getRoleEquipList,
  type RoleEquip,
} from './wearing';

declare module '../../core/model/Models' {
  interface Models {
    heroManagerEntity: HeroManagerEntity;
  }
}

export type HeroMap = Record<string, HeroEntity>;
export type PartnerMap = Readonly<Record<string, PartnerRecord | undefined>>;

type Place = number | null | undefined;

const ALL_HEROES = 4;
/** The heroes are kept under this name, which the server does not know. */
const HERO_MAP = 'heroMap';
const { id: heroId } = dsConsts.HeroEntity;

/** The player's heroes, one for each job, and his partners. */
export class HeroManagerEntity extends FeatureModel('heroManagerEntity', key, features) {
  /** Every hero as it was first received. */
  heroBaseData: HeroRecord[] = [];
  /** The part of a hero that the last request was about. */
  curEquipPart = 0;

  constructor() {
    super();
    this.set({ [HERO_MAP]: {}, [key.cp_heroChange]: 0 });
  }

  override init(player: PlainRecord, records: HeroRecord[] = []): void {
    const { heroData, heroNum } = dsConsts.UserEntity;
    this.set({ [key.heroData]: player[heroData], [key.heroNum]: player[heroNum] });
    const heroes: HeroMap = {};
    for (const record of records) {
      const hero = new HeroEntity();
      hero.init(record);
      heroes[hero.id] = hero;
    }
    this.heroBaseData = records;
    this.heroMap = heroes;
    this.publish('cp_heroList');
  }

  // ---- heroes

  get heroMap(): HeroMap {
    return this.get<HeroMap>(HERO_MAP)!;
  }
  set heroMap(heroes: HeroMap) {
    this.setOne(HERO_MAP, heroes);
  }
  /** Makes the battle world rebuild the team. */
  publishHeroMap(): void {
    this.heroMap = this.get<HeroMap>(HERO_MAP)!;
  }

  /** By their ids; the first one is the player's first hero. */
  get heroList(): HeroEntity[] {
    return Object.values(this.heroMap).sort((a, b) => a.id - b.id);
  }
  get mainHero(): HeroEntity | undefined {
    return this.heroList[0];
  }

  /** Place of the hero that the screens work on. */
  get selectedIndex(): number {
    return this.get(key.cp_heroChange)!;
  }
  set selectedIndex(index: number) {
    if (index !== this.selectedIndex) this.tell('cp_heroChange', index);
  }
  get selectedHero(): HeroEntity | undefined {
    return this.heroList[this.selectedIndex];
  }

  getHeroById(id: number | string): HeroEntity | undefined {
    return this.heroMap[id];
  }
  getHeroByIndex(index: number): HeroEntity | undefined {
    return this.heroList[index];
  }
  getHeroByJob(job: number): HeroEntity | undefined {
    return this.heroList.find((hero) => hero.job === job);
  }
  hasHeroByJob(job: number): boolean {
    return this.getHeroByJob(job) !== undefined;
  }
  hasHeroJobData(tempId: number): HeroEntity | undefined {
    return Object.values(this.heroMap).find((hero) => hero.tempId === tempId);
  }
  isHeroInBattle(tempId: number): boolean {
    return this.hasHeroJobData(tempId) !== undefined;
  }
  isGetAllHero(): boolean {
    return this.heroList.length >= ALL_HEROES;
  }
  checkCallHero(job: number): boolean {
    return checkCallHero(this, job);
  }

  /** The heroes as they stand in a fight; the first one leads. */
  getFightList(): HeroEntity[] {
    return this.heroList.sort(byFightSort);
  }
  updateHeroList(): void {
    this.publish('cp_heroList');
  }

  /** After the player has gained skills that all his heroes share. */
  renewSkills(): void {
    for (const hero of this.heroList) hero.initSkill();
  }

  /** Takes over what the server sent of a hero; other fields stay as they are. */
  updateHeroEntity(record: HeroRecord | null | undefined): HeroEntity | undefined {
    const id = record?.[heroId] as number | undefined;
    if (!record || !id) return undefined;
    const hero = (this.heroMap[id] ??= new HeroEntity());
    hero.set(record);
    hero.initSkill();
    if (!this.heroBaseData.some((known) => known[heroId] === id)) this.heroBaseData.push(record);
    return hero;
  }
  updateHeroEntityEx(answer: PlainRecord | null | undefined): HeroEntity | undefined {
    return this.updateHeroEntity(answer?.[dsConsts.ExUserData.heroData] as HeroRecord | undefined);
  }

  // ---- what the heroes wear

  /** Of the selected hero when no place is named. */
  getRoleEquipList(index: number = this.selectedIndex): RoleEquip[] {
    return getRoleEquipList(this.getHeroByIndex(index));
  }
  getEquipChangeInfo(part: number): EquipChange | undefined {
    return getEquipChangeInfo(this.selectedHero, part);
  }
  getBetterEquipByHeroIndex(index: number): BetterEquip | undefined {
    return getBetterEquip(this.getHeroByIndex(index));
  }
  /** For the first hero who finds something better in the bag. */
  getBetterEquip(): BetterEquip | undefined {
    for (const hero of this.heroList) {
      const better = getBetterEquip(hero);
      if (better) return better;
    }
    return undefined;
  }
  isEquipInpart(index: number, part: number): boolean {
    return this.getHeroByIndex(index)?.getEquipInfoByPart(part) !== undefined;
  }
  getEquipData(heroId: number): Readonly<Record<string, number | undefined>> {
    return this.getHeroById(heroId)?.equipData ?? {};
  }

  // ---- the forge. Without a place it is about the selected hero

  getForgeEquipList(index?: Place): ForgeEquip[] {
    return getForgeEquipList(this.getHeroByIndex(index ?? this.selectedIndex));
  }
  checkEquipStrength(index: Place, part: number): CheckResult {
    return check(this, strengthening, index, part);
  }
  checkEquipRefine(index: Place, part: number): CheckResult {
    return check(this, refining, index, part);
  }
  checkEquipStarUp(index: Place, part: number): CheckResult {
    return check(this, starring, index, part);
  }
  checkEquipStarBreak(index: Place, part: number): CheckResult {
    return check(this, starBreaking, index, part);
  }
  checkEquipGemUp(index: Place, part: number): CheckResult {
    return check(this, gemming, index, part);
  }
  checkEquipEnchant(index: Place, part: number): CheckResult {
    return check(this, enchanting, index, part);
  }

  // ---- partners

  get heroSkin(): PartnerMap {
    return this.get<PartnerMap>(key.heroData) ?? {};
  }
  getSkinById(tempId: number | string): PartnerRecord | undefined {
    return this.heroSkin[tempId];
  }

  // ---- other models

  get userEntity(): ModelOf<'userEntity'> {
    return Game.getEntity('userEntity');
  }
}
