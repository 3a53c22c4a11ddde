/*
 * Holds the record of one hero and answers questions about it for screens and fights. init stores
 * the record, builds the skills and, for a fake, replaces the data of the player behind the hero.
 * isSelf decides where that data comes from: the player's own models when it is true, fightData
 * and equipBag when it is false. Stats, gear and growth are read from the record, with a default
 * where a list may be missing. Larger computations sit in helper modules that receive the hero.
 */
import { random } from '../../../platform/clock/random';
import { heroPropKey as p, type HeroJob } from '../../../defs/enums/heroes';
import { propertyDataKey } from '../../../defs/enums/player';
import { prop_HeroEntity as key } from '../../../defs/models/heroEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_t_hero,
  cfg_t_itemAngelDemon,
  t_hero_job,
  t_hero_note,
  t_itemAngelDemon_star,
  t_itemAngelDemon_type,
} from '../../../defs/tables/columns';
import { isAngelDemon, isBreakRing } from '../../../defs/util/equipSlots';
import { getLang } from '../../../defs/util/lang';
import { Game } from '../../../core/app/Game';
import { BaseMap } from '../../../core/base/BaseMap';
import type { ModelOf } from '../../../core/model/Models';
import type { PetMap, ResonanceFlags } from '../../../rules/pet';
import { getDamagePerSec } from './damageEstimate';
import { type AffixTexts, getCiZhuiStringByArmsId } from './devilArms';
import { Fighting } from './Fighting';
import { getGemInfoByPart } from './gems';
import { initSkill } from './initSkill';
import { getClothDisplayID, getWingDisplayID, getWingInFight } from './looks';
import { getMagicLeftNum } from './magicBook';
import {
  type ArmRecord,
  type Contract,
  type EquipBag,
  type EquipRecord,
  type FightData,
  fightPlace,
  type HeroRecord,
  type OtherData,
  wingPlace,
} from './records';
import { checkUpRune, getHeroRealmList, type RealmList } from './runes';
import { type FairySkill, getFairySkillList, getWingOpt, type WingOpt } from './wing';

const user = dsConsts.UserEntity;
/**
 * Shared by the heroes without a wing, so it must not be written to.
 */
const NO_WING: readonly number[] = [0, 0, 0, 0];
/** The titles that made-up players wear. */
const FAKE_TITLES = [11449, 11450, 11451, 11452, 11453, 11454, 11455];

type Levels = readonly (number | undefined)[];
type ById<T> = Readonly<Record<string, T | undefined>>;

/**
 * A hero: of the player, of another player, or a copy that pretends to be another player's. What belongs to
 * the player behind the hero is read from the player's own models or from `fightData`.
 */
export class HeroEntity extends Fighting(BaseMap) {
  /** Ids and levels of the same skills; level 0 is not usable yet. */
  skillIds: number[] = [];
  skillLevels: number[] = [];
  /**
   * Chooses the source for the level, titles, contract and equipment bag. For a hero of another
   * player it has to be false before these are read.
   */
  isSelf = true;
  otherData: OtherData = [];
  /**
   * Values of the player behind the hero, found by the places in fightPlace; used when isSelf is
   * false.
   */
  fightData: FightData = [];
  /**
   * The pieces of another player, by the same keys that equipData holds. For the player's own hero
   * the equipment model is read instead.
   */
  equipBag: EquipBag | undefined = {};
  playerName: string | undefined = undefined;
  playerId: number | string | undefined = undefined;
  guildId: number | string | undefined = undefined;
  guildName: string | undefined = undefined;

  /**
   * The order matters: the skills are built from the stored record, and while a fake still counts
   * as the player's own hero.
   */
  init(record: HeroRecord, isFake = false): void {
    this.set(record);
    this.initSkill();
    if (isFake) this.pretend();
  }

  /** Makes this copy pose as another player's hero. It keeps the skills of the player's own hero. */
  private pretend(): void {
    const { fightData } = this;
    // The level is lowered by a random amount but stays at 1 or more: level 3 less 3 would be 0
    // and becomes 1.
    fightData[fightPlace.lvl] = Math.max(this.lvl - random.whole(0, 4), 1);
    fightData[fightPlace.rebirthLvl] = random.whole(0, 3);
    fightData[fightPlace.medalTitle] = random.pick(FAKE_TITLES);
    // This has to come last, because the level read above would otherwise come from fightData and
    // not from the player.
    this.isSelf = false;
  }

  // ---- models

  get userEntity(): ModelOf<'userEntity'> {
    // The models are looked up at each read and not kept in the hero.
    return Game.getEntity('userEntity');
  }
  get heroManagerEntity(): ModelOf<'heroManagerEntity'> {
    return Game.getEntity('heroManagerEntity');
  }
  get bagEntity(): ModelOf<'bagEntity'> {
    return Game.getEntity('bagEntity');
  }
  get equipEntity(): ModelOf<'equipEntity'> {
    return Game.getEntity('equipEntity');
  }
  get medalEntity(): ModelOf<'medalEntity'> {
    return Game.getEntity('medalEntity');
  }
  get rebirthEntity(): ModelOf<'rebirthEntity'> {
    return Game.getEntity('rebirthEntity');
  }
  get achieveEntity(): ModelOf<'achieveEntity'> {
    return Game.getEntity('achieveEntity');
  }
  get nobleEntity(): ModelOf<'nobleEntity'> {
    return Game.getEntity('nobleEntity');
  }

  // ---- the player behind the hero

  private told(place: number): number {
    // Turns a missing entry into 0, so the getters below give a number for other players too.
    return (this.fightData[place] as number | undefined) || 0;
  }

  get lvl(): number {
    return this.isSelf ? (this.userEntity.get<number>(user.lvl) ?? 0) : this.told(fightPlace.lvl);
  }
  get magicLvl(): number {
    return this.isSelf ? (this.userEntity.get<number>(user.magicLvl) ?? 0) : this.told(fightPlace.magicLvl);
  }
  get medalTitle(): number {
    return this.isSelf
      ? (this.medalEntity.get<number>(user.medalTitle) ?? 0)
      : this.told(fightPlace.medalTitle);
  }
  get cupLvl(): number {
    return this.isSelf ? (this.medalEntity.get<number>(user.cup) ?? 0) : this.told(fightPlace.cup);
  }
  get rebirthLvl(): number {
    return this.isSelf
      ? (this.rebirthEntity.get<number>(user.rebirthLvl) ?? 0)
      : this.told(fightPlace.rebirthLvl);
  }
  get achieveLvl(): number {
    return this.isSelf
      ? (this.achieveEntity.get<number>(user.achieveLvl) ?? 0)
      : this.told(fightPlace.achieveLvl);
  }
  get iconId(): number {
    return this.isSelf ? (this.userEntity.get<number>(user.iconId) ?? 0) : this.told(fightPlace.iconId);
  }
  /**
   * The two sources differ when nothing is there: an empty list for the player, 0 for another
   * player. Callers have to handle both.
   */
  get noble(): readonly unknown[] | 0 {
    return this.isSelf
      ? (this.nobleEntity.get<unknown[]>(user.noble) ?? [])
      : ((this.fightData[fightPlace.noble] as unknown[] | undefined) ?? 0);
  }

  /** Steps learned by star sign. */
  get heartData(): ById<number> {
    // Both sources hold a map of maps, of which only the part for heartStunt is wanted.
    const properties = this.isSelf
      ? this.userEntity.get<ById<ById<number>>>(user.propertyData)
      : (this.fightData[fightPlace.propertyData] as ById<ById<number>> | undefined);
    // Either level may be missing; the empty result lets callers look up a sign without a check.
    return properties?.[propertyDataKey.heartStunt] ?? {};
  }

  /**
   * The contract that the player shows, reduced to type and star. It is a setting of the player
   * and is separate from the piece in the hero's own equipment part.
   */
  get angelDevilEquip(): Contract | undefined {
    const id: unknown = this.isSelf
      ? this.userEntity.get(user.angelDemonId)
      : this.fightData[fightPlace.contract];
    // Not only 0 or a missing value but also an object in this place counts as no contract.
    if (!id || typeof id === 'object') return undefined;
    const row = getItemById(cfg_t_itemAngelDemon, id as number);
    // An id without a table row is logged and then treated like no contract, so that drawing the
    // hero goes on.
    if (!row) {
      console.warn('angel devil equipId:', id);
      return undefined;
    }
    return { type: row[t_itemAngelDemon_type] ?? 0, star: row[t_itemAngelDemon_star] ?? 0 };
  }

  // ---- the hero

  get cfg(): Row<'t_hero'> | null {
    return getItemById(cfg_t_hero, this.tempId);
  }
  /**
   * The cast hides that a hero without a table row has an undefined job.
   */
  get job(): HeroJob {
    return this.cfg?.[t_hero_job] as HeroJob;
  }
  get name(): string {
    return getLang(this.cfg?.[t_hero_note] ?? 0);
  }

  /**
   * Asserted and not checked, so the hero needs its record before this is read.
   */
  get id(): number {
    return this.get(key.id)!;
  }
  get tempId(): number {
    return this.get(key.tempId)!;
  }
  get hp(): number | undefined {
    return this.get(key.hp);
  }
  get combat(): number | undefined {
    return this.get(key.combat);
  }
  get partnerCombat(): number | undefined {
    return this.get(key.partnerCombat);
  }
  get holyCombat(): number | undefined {
    return this.get(key.holyCombat);
  }
  get fightSort(): number | undefined {
    return this.get(key.fightSort);
  }
  /**
   * A getter in spite of its name: it is read without parentheses.
   */
  get getTalismanAdorn(): number {
    return this.get<number>(key.talismanAdorn) ?? 0;
  }
  get talismanData(): PetMap {
    return this.get<PetMap>(key.talismanData) ?? {};
  }
  get talismanFg(): ResonanceFlags {
    return this.get<ResonanceFlags>(key.talismanFg) ?? {};
  }
  get spiritData(): readonly (readonly number[] | undefined)[] {
    return this.get<readonly (readonly number[] | undefined)[]>(key.spiritData) ?? [];
  }
  get holyRes(): ById<number> {
    return this.get<ById<number>>(key.holyRes) ?? {};
  }
  /**
   * Unlike its neighbours this gives undefined when there are no gems, so callers have to allow
   * for that.
   */
  get gemData(): Levels | undefined {
    return this.get(key.gemArr);
  }
  get magicKingData(): ById<ArmRecord> | undefined {
    return this.get(key.magicKingData);
  }
  /**
   * A wing counts only if it has an id. Otherwise four zeros stand in, so that readers can take a
   * place without a check.
   */
  get wingData(): readonly number[] {
    const wing = this.get<readonly number[]>(key.wingArr);
    return wing?.[wingPlace.id] ? wing : NO_WING;
  }

  // ---- properties

  get props(): number[] {
    // Without a stored list this gives a new empty one, and writing to that has no effect on the
    // hero until it is stored.
    return this.get<number[]>(key.propArr) ?? [];
  }

  /**
   * A gap or a missing list reads as 0.
   */
  getPropByIndex(index: number): number {
    return this.get<number[]>(key.propArr)?.[index] ?? 0;
  }

  setPropByIndex(index: number, value: number): void {
    const { props } = this;
    props[index] = value;
    // Storing is needed because props may be a new list. If index 3 is the first one ever set,
    // places 0 to 2 stay empty and read as 0 through getPropByIndex.
    this.set(key.propArr, props);
  }

  /**
   * Leaves out the fourth argument, whose default of 0 switches the second scale off.
   */
  getFightPropByIndexNoScale2(base: number, scale: number, temp: number): number {
    return this.getFightPropByIndex(base, scale, temp);
  }

  /**
   * This and the next four getters divide the stored property by Scale_Num and leave temporary
   * additions out.
   */
  get dodgeAddHp(): number {
    return this.ratio(p.dodgeAddHp);
  }
  get criticalHurt(): number {
    return this.ratio(p.criticalHurt);
  }
  get deathBlow(): number {
    return this.ratio(p.deathBlow);
  }
  get criticalDecreaseTemp(): number {
    return this.ratio(p.criticalDecreaseTemp);
  }
  /**
   * Reads the property deathHurt, although the getter has another name.
   */
  get criticalDamage(): number {
    return this.ratio(p.deathHurt);
  }

  /** The eight main values, to compare before and after a change. */
  getCurProp() {
    // Reading the getters here yields plain numbers, so the result keeps the old state when the
    // hero changes later.
    const { maxHpFight, attackFight, defenceFight, magicDefenceFight } = this;
    const { hitFight, dodgeFight, criticalFight, disCriticalFight } = this;
    return {
      maxHpFight,
      attackFight,
      defenceFight,
      magicDefenceFight,
      hitFight,
      dodgeFight,
      criticalFight,
      disCriticalFight,
    };
  }

  // ---- equipment by part

  get equipData(): ById<number> {
    // What a part holds: for most gear the key of a piece in the equipment bag, for crystals and
    // contracts the item id itself.
    return this.get<ById<number>>(key.equipData) ?? {};
  }

  getEquipDataByPart(part: number): number | undefined {
    return this.equipData[part];
  }

  /**
   * Only null and undefined mean an empty part; a stored 0 counts as equipped.
   */
  isPartEquiped(part: number): boolean {
    return (this.equipData[part] ?? null) !== null;
  }

  /**
   * Goes from the part to the key and from the key to the piece. Another player's hero has to use
   * its own bag, since the same key may mean a different piece in the player's.
   */
  getEquipInfoByPart(part: number): EquipRecord | undefined {
    const bag = this.isSelf ? this.equipEntity.get<EquipBag>(user.equipBag) : this.equipBag;
    return bag?.[this.equipData[part] ?? ''];
  }

  /** The item in a part. Crystals and contracts are no pieces of the equipment bag. */
  getEquipTempIdByPart(part: number): number | undefined {
    if (isBreakRing(part) || isAngelDemon(part)) return this.getEquipDataByPart(part);
    // The first entry of a piece is its template id: with 701 in part 12 and the bag entry 701
    // starting with 701, the answer is 701. An empty part gives undefined.
    return this.getEquipInfoByPart(part)?.[0];
  }

  /**
   * The first argument is the record key of a list with one level for each part. A missing list or
   * place counts as level 0.
   */
  private levelOf(list: number, part: number): number {
    return this.get<Levels>(list)?.[part] ?? 0;
  }
  getStrLvlByEquipPart(part: number): number {
    return this.levelOf(key.intensifyArr, part);
  }
  getStarLvlByEquipPart(part: number): number {
    return this.levelOf(key.starArr, part);
  }
  getEnchantLvlByEquipPart(part: number): number {
    return this.levelOf(key.enchantArr, part);
  }

  // ---- skills

  /** Builds the skills anew from everything that grants some. */
  initSkill(): void {
    // The bare name is the imported function and not this method, so the call does not repeat
    // itself.
    initSkill(this);
  }

  /** The skills of all pets. */
  getTalismanSkill(): number[] {
    // Place 4 of a pet holds its skills. A pet without any adds nothing, and a skill that two pets
    // share appears twice.
    return Object.values(this.talismanData).flatMap((pet) => Object.values(pet[4] ?? {}));
  }

  // ---- growth

  getWingOpt(): WingOpt {
    return getWingOpt(this);
  }
  isWingActived(): boolean {
    // A hero without a wing has the level 0 here and so counts as not active.
    return Boolean(this.wingData[wingPlace.lvl]);
  }
  getFairySkillList(): FairySkill[] {
    return getFairySkillList(this);
  }

  /** The look; `skinid` chooses among the usual ones: 0 for fights, 1 for showing. */
  getClothDisplayID(skinid = 0): string {
    return getClothDisplayID(this, skinid);
  }
  getWingDisplayID(): number | string | undefined {
    return getWingDisplayID(this);
  }
  /** The companion in fights: the fairy that the player shows, else the wing's. */
  getWingInFight(): number | string | undefined {
    return getWingInFight(this);
  }

  getHeroRealmList(): RealmList {
    return getHeroRealmList(this);
  }
  checkUpRune(): boolean {
    return checkUpRune(this);
  }
  getGemInfoByPart(part: number): Row<'c_gem'> | null {
    return getGemInfoByPart(this, part);
  }
  getCiZhuiStringByArmsId(armId: number | string): AffixTexts | undefined {
    return getCiZhuiStringByArmsId(this, armId);
  }

  /** Learned books: their row by kind. */
  getHeroMagicbookData(): ById<number> {
    // An empty map stands for no books, so callers can look up a kind directly.
    return this.get<ById<number>>(key.magicBookData) ?? {};
  }
  getMagicLeftNum(): number {
    return getMagicLeftNum(this);
  }

  /** An estimate against a monster. */
  getDamagePerSec(monster: Row<'t_monster'>): number {
    return getDamagePerSec(this, monster);
  }
}
