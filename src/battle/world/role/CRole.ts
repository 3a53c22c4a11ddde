/*
 * Holds what a fighter is worth and turns it into the numbers of a fight. Base values are copied
 * once from a hero or a monster row into one array, buffs go into a second, and most getters add
 * the two or scale them at the moment of reading. Health, shield and revivals used are state of
 * their own, kept in the component's values and marked as dirty on change. The base values have to
 * be filled before a life begins, because full health is computed from them.
 */
import { random } from '../../../platform/clock/random';
import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { Scale_Num } from '../../../defs/consts/scale';
import { CellSize } from '../../../defs/consts/world';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { CpType, EGroup, EntityEvent } from '../../../defs/enums/world';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_t_medal,
  t_medal_iconId,
  t_monster_attack,
  t_monster_benumbPro,
  t_monster_critical,
  t_monster_damageIncrease,
  t_monster_defense,
  t_monster_disCritical,
  t_monster_displayID,
  t_monster_dodge,
  t_monster_hit,
  t_monster_id,
  t_monster_magicLvl,
  t_monster_maxHp,
  t_monster_name,
} from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { get_t_monster_attackTime, get_t_monster_damageDecrease } from '../../../defs/util/rowReaders';
import {
  get_t_monster_attackType,
  get_t_monster_disBenyumbPro,
  get_t_monster_level,
  get_t_monster_magicDefence,
  get_t_monster_moveSpeed,
  get_t_monster_scale,
  get_t_monster_seeDistance,
} from '../../../rules/monsters';
import { getNobleLvByData } from '../../../rules/player';
import type { CFight } from '../fight/CFight';
import { getRoleSkillList } from '../fight/skillLists';
import type { AffixTexts } from '../../../model/hero/record/devilArms';
import type { Loot } from '../../../rules/battle';
import type { HeroEntity } from '../../../model/hero/record/HeroEntity';
import type { Contract } from '../../../model/hero/record/records';
import type { CAnimRender } from '../render/CAnimRender';
import { Fighting } from '../../../model/hero/record/Fighting';
import {
  criticalFactor,
  defenceAgainst,
  defenceRate,
  families,
  shareOf,
} from '../../../model/hero/record/fightValues';
import { clampGap, suppress } from './levelGap';
import {
  type AchieveInfo,
  getAchiveTitle,
  getRebirthShowInfo,
  type RebirthInfo,
} from '../../../rules/titles';

export interface RoleValues {
  heroInfo?: HeroEntity;
  monsterInfo?: Row<'t_monster'>;
  loot?: Loot | undefined;
}

/**
 * The highest index, not the number of properties: arrays need one more place, 62 in all.
 */
const MAX_PROP = 61;
/** Of all whom no buff has changed yet. */
const NO_BUFFS = new Float64Array(MAX_PROP + 1);
const SEES_ALL = 100_000;
/** The player has to have come this far himself to see the titles of others. */
const TITLES_FROM = 10;

/**
 * What an entity is as a fighter. Its values come from a hero or from a row of the monster table; buffs add
 * to them, and every fight value is computed when it is read, so a buff is felt at once.
 */
export class CRole extends Fighting(Component) {
  static readonly MAX_PROP = MAX_PROP;
  static readonly Scale_Num = Scale_Num;
  static readonly BehaviorPhysics = 1;
  static readonly BehaviorMagic = 2;
  static readonly BehaviorTaoism = 3;
  /** Properties that are shown as percentages. */
  static readonly percentProps: readonly number[] = [
    2, 4, 6, 8, 10, 12, 14, 16, 20, 22, 23, 24, 25, 26, 30, 31, 42, 43, 44, 45, 46, 49, 50, 51, 52, 53, 54,
    55, 56, 57, 58, 59, 60, 61,
  ];

  override type = CpType.Role;
  /**
   * Base values without buffs, by property number.
   */
  readonly m_curProps = new Float64Array(MAX_PROP + 1);
  m_buffProps = NO_BUFFS;

  /**
   * The order matters: reset() reads the maximum of health, which is 0 or wrong until the
   * properties are in. If both sources were given, the monster's columns would overwrite the
   * hero's.
   */
  constructor(values: PlainRecord & RoleValues, entity?: Entity) {
    super(values, entity);
    if (values.heroInfo) this.setHeroProp(values.heroInfo.props);
    if (values.monsterInfo) this.setMonsterInfo(values.monsterInfo);
    this.reset();
  }

  /** Begins a new life: full of health, with all revivals and the hero's present look and skills. */
  reset(): void {
    // The maximum includes buffs, which are not cleared here: whoever begins a new life with a
    // health buff still set starts with the raised amount.
    this.hp = this.maxHpFight;
    this.hp2 = this.maxHp2Fight;
    this.curReviveCount = 0;
    const { entity, heroInfo } = this;
    const fight = entity?.getComponent<CFight>(CpType.Fight);
    if (fight && heroInfo) this.renew(fight, heroInfo);
    // Sent also without a fight component. Companions listen to this event on their owner, and
    // stay as long as he is active.
    entity?.emit(EntityEvent.update, entity);
  }

  private renew(fight: CFight, hero: HeroEntity): void {
    const anim = this.entity?.getComponent<CAnimRender>(CpType.AnimRender);
    const cloth = hero.getClothDisplayID();
    // Compared as text, since the id may be a number. An unchanged look is not assigned again.
    if (anim && String(anim.id) !== cloth) anim.id = cloth;
    const old = fight.skills;
    const skills = getRoleSkillList(hero);
    // The list is built anew from the hero, so levels are the present ones and lost skills vanish.
    // Only the cool-down is taken from the old skill of the same id: a skill raised to level 2
    // with 400 left keeps its 400. A skill that is new to the hero keeps the cool-down it was
    // built with.
    for (const skill of skills) {
      const before = old.find(({ id }) => id === skill.id);
      if (before) skill.curCD = before.curCD;
    }
    fight.skills = skills;
  }

  // ---- properties

  setHeroProp(props: readonly (number | null | undefined)[]): void {
    // Writes each of the 62 places, so nothing of earlier values remains. Without the fallback a
    // gap would become NaN in a typed array and spoil whatever is computed from it.
    for (let i = 0; i <= MAX_PROP; i++) this.m_curProps[i] = props[i] ?? 0;
  }

  /**
   * Sets only the properties for which monsters have a value; the others keep what they had, which
   * is 0 in a new role.
   */
  setMonsterInfo(row: Row<'t_monster'>): void {
    const props = this.m_curProps;
    props[p.maxHp] = row[t_monster_maxHp] ?? 0;
    props[p.attack] = row[t_monster_attack] ?? 0;
    props[p.defence] = row[t_monster_defense] ?? 0;
    props[p.magicDefence] = get_t_monster_magicDefence(row);
    props[p.hit] = row[t_monster_hit] ?? 0;
    props[p.dodge] = row[t_monster_dodge] ?? 0;
    props[p.critical] = row[t_monster_critical] ?? 0;
    props[p.disCritical] = row[t_monster_disCritical] ?? 0;
    props[p.moveSpeed] = get_t_monster_moveSpeed(row);
    props[p.attackInterval] = get_t_monster_attackTime(row);
    props[p.damageIncrease] = row[t_monster_damageIncrease] ?? 0;
    props[p.damageDecrease] = get_t_monster_damageDecrease(row);
    props[p.benumbPro] = row[t_monster_benumbPro] ?? 0;
    props[p.disBenumbPro] = get_t_monster_disBenyumbPro(row);
    // Monsters have no column of their own for the length.
    props[p.benumbProSpan] = row[t_monster_benumbPro] ?? 0;
  }

  getPropByIndex(index: number): number {
    return this.m_curProps[index] ?? 0;
  }
  /**
   * An index beyond MAX_PROP is silently dropped by the typed array, and reading it gives 0.
   */
  setPropByIndex(index: number, value: number): void {
    this.m_curProps[index] = value;
  }
  getBuffPropByIndex(index: number): number {
    return this.m_buffProps[index] ?? 0;
  }
  setBuffPropByIndex(index: number, value: number): void {
    // All roles without buffs share one array of zeros, so it must be replaced before the first
    // write. Otherwise a buff on one fighter would reach the others.
    if (this.m_buffProps === NO_BUFFS) this.m_buffProps = new Float64Array(MAX_PROP + 1);
    // Replaces the value and does not add to it: whoever stacks buffs has to pass the sum.
    this.m_buffProps[index] = value;
  }
  getCurAndBuffPropByIndex(index: number): number {
    return this.getPropByIndex(index) + this.getBuffPropByIndex(index);
  }
  /**
   * The inherited fight values read properties through this, which is how buffs get into them.
   */
  protected override presentProp(index: number): number {
    return this.getCurAndBuffPropByIndex(index);
  }

  /**
   * Adds the two parts of a value, such as attack and its temporary share, and leaves buffs out of
   * both.
   */
  getFightPropByIndexNoBuff(base: number, temp: number): number {
    return Math.floor(this.getPropByIndex(base) + this.getPropByIndex(temp));
  }

  isPercentProp(index: number): boolean {
    return CRole.percentProps.includes(index);
  }

  // ---- fight values

  get luckyValueFight(): number {
    return this.familyValue(families.luckyValue);
  }
  get moveSpeedFight(): number {
    const speed = this.familyValue(families.moveSpeed);
    // A share on top of the finished speed, read from the base values alone. With half of
    // Scale_Num a speed of 300 becomes 450; a negative share slows down.
    const whole = this.getPropByIndex(p.moveSpeedOBuff);
    if (whole === 0) return speed;
    return Math.floor(speed * (1 + whole / Scale_Num));
  }
  get attackIntervalFight(): number {
    return this.familyValue(families.attackInterval);
  }

  /** How long a paralysis lasts, in units of 10 ms. */
  get benumbProSpanFight(): number {
    // Read without buffs, as is the number of revivals below.
    return this.getPropByIndex(p.benumbProSpan);
  }
  get reviveCountFight(): number {
    return this.getPropByIndex(p.reviveCount);
  }
  /** Chance that a revival succeeds. */
  get reviveHPScaleFight(): number {
    return this.ratio(p.reviveHPScale);
  }
  /** A full shield. */
  get maxHp2Fight(): number {
    // Follows the maximum of health, buffs included: 1000 health with a share of a quarter gives
    // 250 points.
    return this.maxHpFight * this.ratio(p.maxHp2);
  }
  get invincibleTimeFight(): number {
    return this.getPropByIndex(p.disMaxHp2);
  }
  get penetrateFight(): number {
    return this.ratio(p.penetrate);
  }
  get dodgeAddHp(): number {
    return this.ratio(p.dodgeAddHp);
  }
  get criticalHurt(): number {
    return this.ratio(p.criticalHurt);
  }
  get deathBlow(): number {
    return this.ratio(p.deathBlow);
  }
  get deathBlowFight(): number {
    return this.deathBlow;
  }
  get criticalDecreaseTemp(): number {
    return this.ratio(p.criticalDecreaseTemp);
  }
  get criticalDamage(): number {
    return this.ratio(p.deathHurt);
  }
  get attackFightNoBuffNoScale(): number {
    return this.getFightPropByIndexNoBuff(p.attack, p.attackTemp);
  }

  get maxHp(): number {
    return this.maxHpFight;
  }
  get hp(): number {
    return this.get('hp') ?? 0;
  }
  set hp(hp: number) {
    // The bounds are those of the moment of writing: with a maximum of 1500, 9999 becomes 1500,
    // and -5 becomes 0. When a health buff ends, the stored value stays above the new maximum
    // until health is set again.
    this.markDirty('hp', Math.max(0, Math.min(hp, this.maxHpFight)));
  }
  /** Points of the shield. */
  get hp2(): number {
    return this.get('hp2') ?? 0;
  }
  set hp2(hp2: number) {
    // Stored as given, without the bounds that health has.
    this.markDirty('hp2', hp2);
  }
  get curReviveCount(): number {
    return this.get('curReviveCount') ?? 0;
  }
  set curReviveCount(count: number) {
    this.markDirty('curReviveCount', count);
  }

  /** When it last hurt one of the player's heroes. */
  hurtOwnAt = -Infinity;
  /** Whom the player fights though not everybody here is an enemy. */
  get isRival(): boolean {
    return this.get('isRival') ?? false;
  }
  set isRival(isRival: boolean) {
    // Unset counts as false, so setting false at the start marks nothing as dirty.
    if (isRival !== this.isRival) this.markDirty('isRival', isRival);
  }

  // ---- chances

  isHitSucc(dodge: number): boolean {
    // The share weighs both values against each other: a hit value of 300 against a dodge of 100
    // lands three times in four.
    return random.next() <= shareOf(this.hitFight, dodge);
  }
  isCritical(disCritical: number): boolean {
    return random.next() <= shareOf(this.criticalFight, disCritical);
  }
  getCritDamage(disCritical: number): number {
    // The factor grows with the same share that decides whether the hit is critical, and
    // criticalHurt is added on top of it.
    return criticalFactor(shareOf(this.criticalFight, disCritical)) + this.criticalHurt;
  }
  isDeathBlow(): boolean {
    return random.next() <= this.deathBlowFight;
  }
  getDeathBlowDamage(): number {
    return 2;
  }
  isBenumbProSucc(disBenumbPro: number): boolean {
    const rate = this.benumbProFight * (1 - disBenumbPro);
    // Resistance takes its share off the chance: 0.5 against a resistance of 0.6 leaves 0.2. The
    // check for more than 0 is needed because a roll of exactly 0 would pass the comparison even
    // without any chance.
    return rate > 0 && random.next() <= rate;
  }
  get isReviveSuccess(): boolean {
    // Strictly less, so that a chance of 0 fails even on a roll of 0.
    return random.next() < this.reviveHPScaleFight;
  }

  /** The share of an attack that this role's defence takes away. */
  getDefence(attackType: number, level: number, attack: number): number {
    // First the defence that counts against this type of attack is found, then it is turned into a
    // share by level and attack.
    return defenceRate(defenceAgainst(attackType, this.defenceFight, this.magicDefenceFight), level, attack);
  }

  /** Damage to this role after the difference of magic levels, which only ever helps monsters. */
  calculateMagicDamage(damage: number, attacker: CRole): number {
    // Damage is negative here; 0 and above pass unchanged, and so does damage between two heroes.
    if (damage >= 0 || (this.heroInfo && attacker.heroInfo)) return damage;
    const gap = clampGap(attacker.magicLevel - this.magicLevel);
    // A monster drops a gap above 0 and a hero one below 0. With levels 100 for the monster and 40
    // for the hero, the gap is 60 when the monster strikes, so he suffers more, and -60 when he
    // strikes, so it suffers less. A hero who is ahead gets 0 both ways.
    return suppress(damage, this.monsterInfo ? Math.min(gap, 0) : Math.max(gap, 0));
  }

  // ---- who it is

  get heroInfo(): HeroEntity | undefined {
    return this.get('heroInfo');
  }
  get monsterInfo(): Row<'t_monster'> | undefined {
    return this.get('monsterInfo');
  }
  get loot(): Loot | undefined {
    return this.get('loot');
  }

  get id(): number {
    // Relies on a role having either a hero or a monster row; with neither this throws, as level
    // and attackType do.
    return this.heroInfo?.id ?? this.monsterInfo![t_monster_id];
  }
  get isMain(): boolean {
    return this.entity?.group === EGroup.main;
  }

  /** The player's name on the leading hero, a hero's own name on his fellows. */
  get name(): string | undefined {
    const { heroInfo, monsterInfo } = this;
    if (!heroInfo) return getLang(monsterInfo?.[t_monster_name] ?? 0);
    // Asked before the group, since in the enemy group it is the only source of a hero's name.
    if (heroInfo.playerName) return heroInfo.playerName;
    if (this.isMain) return heroInfo.userEntity.get(dsConsts.UserEntity.nickName);
    return this.entity?.group === EGroup.friend ? heroInfo.name : undefined;
  }
  get userId(): number | string | null {
    const { heroInfo } = this;
    if (!heroInfo) return null;
    // An id of 0 or an empty one also means that the hero belongs to the player himself, so his
    // own id is taken.
    return heroInfo.playerId || (heroInfo.userEntity.get<number>(dsConsts.UserEntity.id) ?? 0);
  }
  get playerName(): string | null {
    return this.heroInfo?.playerName ?? null;
  }
  get playerId(): number | string {
    return this.heroInfo?.playerId ?? 0;
  }
  get guildId(): number | string {
    return this.heroInfo?.guildId ?? 0;
  }
  get guildName(): string | null {
    return this.heroInfo?.guildName ?? null;
  }

  get level(): number {
    return this.heroInfo?.lvl ?? get_t_monster_level(this.monsterInfo!);
  }
  get magicLevel(): number {
    return this.heroInfo?.magicLvl ?? this.monsterInfo?.[t_monster_magicLvl] ?? 0;
  }
  get rebirthLevel(): number {
    return this.heroInfo?.rebirthLvl ?? 0;
  }
  get rebirthInfo(): RebirthInfo | null {
    const { rebirthLevel } = this;
    return rebirthLevel > 0 ? getRebirthShowInfo(rebirthLevel) : null;
  }
  get nobelLevel(): number {
    return getNobleLvByData(this.heroInfo?.noble || null);
  }
  get achieveInfo(): AchieveInfo | null {
    const { heroInfo } = this;
    const own = heroInfo?.achieveEntity.get<number>(dsConsts.UserEntity.achieveLvl) ?? 0;
    // The player's own level decides whether a title shows, and the level in the hero's record
    // decides which. Exactly 10 is not enough yet.
    return heroInfo && own > TITLES_FROM ? getAchiveTitle(heroInfo.achieveLvl) : null;
  }

  // ---- what it looks like and how it fights

  get angelDevilEquip(): Contract | null {
    return this.heroInfo?.angelDevilEquip ?? null;
  }
  get equipData(): HeroEntity['equipData'] | null {
    return this.heroInfo?.equipData ?? null;
  }
  getCiZhuiStringShow(armId: number | string): AffixTexts | null {
    return this.heroInfo?.getCiZhuiStringByArmsId(armId) ?? null;
  }
  get clothesID(): number | string {
    return this.heroInfo?.getClothDisplayID() ?? this.monsterInfo?.[t_monster_displayID] ?? 0;
  }
  get tempId(): number {
    return this.heroInfo?.tempId ?? this.monsterInfo?.[t_monster_displayID] ?? 0;
  }
  get wingID(): number | string {
    return this.heroInfo?.getWingDisplayID() ?? 0;
  }
  get medalID(): number {
    return this.heroInfo?.medalTitle ?? 0;
  }
  get medalAnime(): number | null {
    const { medalID } = this;
    // Without a medal the table is not asked. A missing row and an icon of 0 both end as null.
    return (medalID && getItemById(cfg_t_medal, medalID)?.[t_medal_iconId]) || null;
  }
  /** A hero strikes by his job. */
  get attackType(): number {
    return this.heroInfo?.job ?? get_t_monster_attackType(this.monsterInfo!);
  }
  get casterEffectScale(): number {
    return this.monsterInfo ? get_t_monster_scale(this.monsterInfo) / Scale_Num : 1;
  }
  get seeDistance(): number {
    // The flag on the entity goes before everything else. Without it a hero sees 0 far, and a
    // monster the cells of its row turned into map units.
    if (this.entity?.get('infSeeDistance')) return SEES_ALL;
    return this.monsterInfo ? get_t_monster_seeDistance(this.monsterInfo) * CellSize : 0;
  }
  get spr_atk_distance(): number {
    return 1;
  }
  get spr_range(): number {
    return 1;
  }
  get spr_atkSpeed(): number {
    return 1;
  }
  get speed(): number {
    const { moveSpeedFight } = this;
    // A speed of 0 falls back to 0.25 rather than to standing still; 300 gives 0.33.
    return moveSpeedFight === 0 ? 0.25 : moveSpeedFight * 0.001 * 1.1;
  }
}
