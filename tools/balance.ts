/*
 * Plays the main story as a player who only looks on: he wears what he finds, smelts the rest and spends what
 * he gets. Prints when he reaches each stage.
 */
import { parameters, rowOf } from '../content/data';
import { combatOf, fightValue, propertiesOf, type Hero, type Properties, type Slot } from '../content/growth';
import { rollExtra, rollLoot, scoreOf, smeltOf } from '../content/spoils';
import { lootOfStage, STAGES, waveSize } from '../content/tables/copy/stages';
import { heroPropKey as prop } from '../src/defs/enums/heroes';
import type { NamedRow } from '../src/defs/tables/namedRows';
import { getEquipTypeByPart } from '../src/defs/util/equipSlots';
import { random } from '../src/platform/clock/random';

type Monster = NamedRow<'t_monster'>;

/**
 * Skill damage is counted in ten-thousandths of a blow, so a damage of -10,000 is one whole blow.
 */
const RATE = 10_000;
const GENERAL_SLOTS = [0, 1, 2, 3, 8, 9, 10, 11] as const;
/**
 * In seconds, like the two below.
 */
const TO_NEXT_WAVE = 5.3;
const BOSS_ENTRANCE = 6;
const REVIVE = 5;
/**
 * In minutes, like the player's own count: 60 days.
 */
const LONGEST = 60 * 24 * 60;
const STRENGTH_STONE = 18;
const STAR_STONE = 19;
const FIRST_WEAPON = 111001;

const chance = () => random.next();

/** Share of a hit that a defence takes away. */
const shield = (defence: number, level: number) =>
  Math.min(0.6, (0.002 * defence) / (1 + 0.015 * level + 0.002 * defence));

/**
 * Share of own in the sum of both: 300 against 100 gives 0.75. Two zeros give 0, since the 1 keeps
 * the division from yielding NaN.
 */
const beats = (own: number, other: number) => own / (own + other || 1);

interface Champion extends Hero {
  slots: Record<number, Slot & { score: number }>;
  skills: number[];
}

class Player {
  level = 1;
  exp = 0;
  gold = 0;
  stones = 0;
  starStones = 0;
  stage = 1;
  minutes = 0;
  pieces = 0;
  readonly team: Champion[] = [];
  /**
   * Kept until changed() drops it, so whatever alters level, team, pieces, strength, stars or
   * skills has to call that, or fights go on with old numbers.
   */
  private strongest: { properties: Properties[]; combat: number } | undefined;

  constructor() {
    this.join(1);
  }

  private join(template: number): void {
    const slots = Object.fromEntries(GENERAL_SLOTS.map((slot) => [slot, { strength: 0, star: 0, score: 0 }]));
    this.team.push({ template, level: this.level, slots, skills: [1, 1, 1, 1, 1] });
    this.changed();
  }

  changed(): void {
    this.strongest = undefined;
  }

  get power() {
    if (!this.strongest) {
      // A hero keeps the level at which he joined, so the present level of the player is laid over
      // it here.
      const properties = this.team.map((hero) => propertiesOf({ ...hero, level: this.level }));
      const combat = properties.reduce((sum, own) => sum + combatOf(own), 0);
      this.strongest = { properties, combat };
    }
    return this.strongest;
  }

  /** Damage of the whole team in a second. */
  damage(monster: Monster): number {
    const { properties } = this.power;
    return this.team.reduce((sum, hero, i) => sum + this.damageOf(hero, properties[i], monster), 0);
  }

  /**
   * Adds up what each open skill deals in a second. Defence, hit and critical shape one common
   * blow, and a skill is worth a multiple of it. A critical share of 0.5 makes the blow 1 + 0.5 *
   * 3 * 0.5 = 1.75 times as strong.
   */
  private damageOf(hero: Champion, own: Properties, monster: Monster): number {
    const attack = fightValue(own, prop.attack, prop.attackTemp);
    const hit = beats(fightValue(own, prop.hit, prop.hitTemp), monster.dodge ?? 0);
    const critical = beats(fightValue(own, prop.critical, prop.criticalTemp), monster.disCritical ?? 0);
    const blow =
      attack * (1 - shield(monster.defense ?? 0, this.level)) * hit * (1 + critical * 3 * critical);
    // The level from which each skill place counts, in the order of the places.
    const opening = parameters[3]![4]!.split(',').map(Number);
    const { skillIds = [] } = rowOf('t_hero', hero.template)!;
    return skillIds.slice(0, 5).reduce((sum, id, place) => {
      const skill = rowOf('t_skill', id)!;
      // Only negative damage hurts; skills with zero or more add nothing here.
      if (this.level < opening[place] || (skill.damage ?? 0) >= 0) return sum;
      // With damage -12,000, damageScaleA -100 and skill level 11 this is 13,000 / 10,000 = 1.3
      // blows. A cd of 300 then spreads them over 3 seconds.
      const worth = -(skill.damage! + (skill.damageScaleA ?? 0) * (hero.skills[place] - 1)) / RATE;
      return sum + (blow * worth) / (skill.cd! / 100);
    }, 0);
  }

  /** Seconds that the team stands against somebody. */
  stands(monster: Monster, enemies = 1): number {
    // Health is stretched by what defence and dodging keep off: 1,000 health with a shield of 0.2
    // and a hit share of 0.5 lasts like 1,000 / (0.8 * 0.5) = 2,500. A monster with no hit at all
    // gives Infinity, which outlasts any fight.
    const { properties } = this.power;
    const share = properties.map((own) => {
      const defence = fightValue(own, prop.defence, prop.defenceTemp);
      const hit = beats(monster.hit ?? 0, fightValue(own, prop.dodge, prop.dodgeTemp));
      return fightValue(own, prop.maxHp, prop.maxHpTemp) / ((1 - shield(defence, monster.level ?? 0)) * hit);
    });
    // A monster without a list of skills strikes with skill 1.
    const skills = (monster.skillIds ?? [1]).map((id) => rowOf('t_skill', id)!);
    const worth = skills.reduce((sum, { damage, cd }) => sum - damage! / RATE / (cd! / 100), 0);
    return share.reduce((sum, health) => sum + health, 0) / (monster.attack! * worth * enemies);
  }

  pass(seconds: number): void {
    this.minutes += seconds / 60;
  }

  private learn(exp: number): void {
    this.exp += exp;
    // One gain can lift several levels, and the rest is carried over: with needs of 100 and 250, a
    // gain of 400 gives two levels and leaves 50. The joining of heroes is checked inside the loop
    // so that no level is jumped over.
    for (let need = this.need(); need > 0 && this.exp >= need; need = this.need()) {
      this.exp -= need;
      this.level++;
      this.changed();
      if (this.level === 50) this.join(3);
      if (this.level === 100) this.join(4);
    }
  }

  private need(): number {
    // Zero means that there is no further level, which ends the loop in learn().
    return rowOf('c_lvl', this.level + 1)?.reqExp ? rowOf('c_lvl', this.level)!.reqExp! : 0;
  }

  private get jobs(): number[] {
    return this.team.map(({ template }) => rowOf('t_hero', template)!.job!);
  }

  private loot(lootId: number): void {
    const { gold, items } = rollLoot(lootId, this.jobs, chance);
    this.gold += gold;
    for (const [item, count] of items) this.take(item, count);
  }

  /**
   * Smelting in wear() hands its yield back to this method. Items of no other use here are
   * dropped.
   */
  private take(item: number, count: number): void {
    if (item === STRENGTH_STONE) this.stones += count;
    else if (item === STAR_STONE) this.starStones += count;
    else if (rowOf('t_itemEquip', item)) this.wear(item);
  }

  /** Puts a piece where it helps most; it or the old one is smelted. */
  private wear(piece: number): void {
    this.pieces++;
    const extra = rollExtra(piece, chance);
    const score = scoreOf(piece, extra);
    const { job, type } = rowOf('t_itemEquip', piece)!;
    // Undefined while nobody in the team has the job; the piece is then smelted at once.
    const hero = this.team.find((one) => rowOf('t_hero', one.template)!.job === job);
    const fits = GENERAL_SLOTS.filter((slot) => Number(getEquipTypeByPart(slot)) === type);
    // Where several slots fit, the one with the lowest score is up for replacement.
    const slot = hero && fits.map((of) => hero.slots[of]).sort((a, b) => a.score - b.score)[0];
    const isReady = (rowOf('t_item', piece)!.level ?? 1) <= this.level;
    // What goes to the smelter: the new piece if it is not put on, or else the former one, which
    // is undefined for an empty slot.
    const old = slot && isReady && score > slot.score ? slot.piece : piece;
    if (slot && old !== piece) {
      // Strength and stars belong to the slot and are left alone, so they outlast a change of
      // piece.
      Object.assign(slot, { piece, extra, score });
      this.changed();
    }
    if (old !== undefined) for (const [item, count] of smeltOf(old)) this.take(item, count);
  }

  /** Spends everything, the lowest first. */
  private spend(): void {
    // The array makes all three run in every round, where || would stop at the first success and
    // starve the others. The loop ends when none can be paid for or all have reached their limits.
    while ([this.strengthen(), this.raiseSkill(), this.raiseStar()].some(Boolean)) this.changed();
  }

  /**
   * Empty slots are left out, so the result is undefined while nothing is worn. Among equals the
   * earlier hero and slot come first.
   */
  private lowest(key: 'strength' | 'star') {
    const worn = this.team
      .flatMap((hero) => GENERAL_SLOTS.map((slot) => hero.slots[slot]))
      .filter((of) => of.piece);
    return worn.sort((a, b) => a[key]! - b[key]!)[0];
  }

  private pay(gold: number, item: 'stones' | 'starStones' | undefined, count = 0): boolean {
    // Both prices are checked before either is taken, so a refusal leaves everything as it was.
    if (this.gold < gold || (item && this[item] < count)) return false;
    this.gold -= gold;
    if (item) this[item] -= count;
    return true;
  }

  private strengthen(): boolean {
    const slot = this.lowest('strength');
    // The row of the present strength holds the price of the next step.
    const row = slot && rowOf('c_lvl', slot.strength!);
    if (!row || slot.strength! >= 200) return false;
    if (!this.pay(row.equipStrengthGold!, 'stones', row.equipStrengthNum)) return false;
    slot.strength!++;
    return true;
  }

  private raiseStar(): boolean {
    const slot = this.lowest('star');
    const row = slot && rowOf('c_lvl', slot.star!);
    if (this.level < 30 || !row?.upStarGold || slot.star! >= 10) return false;
    if (!this.pay(row.upStarGold, 'starStones', row.upStarNum)) return false;
    slot.star!++;
    return true;
  }

  private raiseSkill(): boolean {
    // Each entry refers to the hero's own array, so that raising the lowest one below reaches the
    // hero himself.
    const places = this.team.flatMap(({ skills }) =>
      skills.map((level, place) => ({ skills, level, place })),
    );
    const [lowest] = places.sort((a, b) => a.level - b.level);
    // No skill rises above the level of the player, nor above 200.
    if (lowest.level >= Math.min(this.level, 200)) return false;
    if (!this.pay(rowOf('c_lvl', lowest.level)!.skillNeedGold!, undefined)) return false;
    lowest.skills[lowest.place]++;
    return true;
  }

  /**
   * Experience comes first, since a new level may allow a found piece to be worn and raises the
   * limit for skills. Spending comes last, when the loot is in.
   */
  gain(lootId: number, beaten: readonly Monster[]): void {
    this.learn(beaten.reduce((sum, { userExp }) => sum + userExp!, 0));
    this.loot(lootId);
    this.spend();
  }

  winStage(): void {
    this.stage++;
    // The stage is already counted up, so 2 means that the first one has just been won.
    if (this.stage === 2) this.take(FIRST_WEAPON, 1);
    if (this.stage === 4) this.join(2);
  }
}

/** Plays a stage to its end and tells how long a wave took. */
function playStage(player: Player): number {
  // The stage and its boss share one number: stage 7 is 100,007 in both tables.
  const id = 100_000 + player.stage;
  const copy = rowOf('t_copy', id)!;
  const boss = rowOf('t_monster', id)!;
  const folk = copy.randMonsters!.map((monster) => rowOf('t_monster', monster)!);
  const loot = lootOfStage(player.stage);
  for (let won = 0; ;) {
    // The kinds take turns: 5 enemies of 3 kinds are 0, 1, 2, 0, 1.
    const enemies = Array.from({ length: waveSize(player.stage) }, (_, i) => folk[i % folk.length]);
    // The first enemy's defences stand for the whole wave: 10 enemies of 500 health at 250 damage
    // a second take 20 seconds.
    const seconds = enemies.reduce((sum, { maxHp }) => sum + maxHp!, 0) / player.damage(enemies[0]);
    player.pass(seconds + TO_NEXT_WAVE);
    // The enemies fall one after the other, so half of them strike on average.
    if (seconds < player.stands(enemies[0], enemies.length / 2)) won++;
    else player.pass(REVIVE);
    player.gain(loot.wave, enemies);
    if (won < Number(copy.monsterCount)) continue;
    const fight = boss.maxHp! / player.damage(boss);
    // A boss who would outlast the team costs no time; another wave is fought for its gains, and
    // he is weighed again after it. Past the longest time he counts as beaten, so that this loop
    // can end.
    if (fight > player.stands(boss) && player.minutes < LONGEST) continue;
    player.pass(fight + BOSS_ENTRANCE);
    player.gain(loot.boss, [boss]);
    player.winStage();
    return seconds;
  }
}

/**
 * 90 becomes "90.0 min", 150 becomes "2.5 h" and 4,320 becomes "3.0 days".
 */
const show = (minutes: number) => {
  if (minutes < 120) return `${minutes.toFixed(1)} min`;
  return minutes < 2880 ? `${(minutes / 60).toFixed(1)} h` : `${(minutes / 1440).toFixed(1)} days`;
};

const player = new Player();
const last = Number(process.argv[2] ?? STAGES);
const print = (...cells: string[]) => console.log(cells.map((cell) => cell.padStart(10)).join(''));

print('stage', 'reached', 'took', 'level', 'combat', 'wave', 'pieces', 'strength');
while (player.stage <= last && player.minutes < LONGEST) {
  // Read before the stage is played, since playing it moves both on.
  const { stage, minutes } = player;
  const wave = playStage(player);
  // Beyond stage 30 only every tenth gets a line, though all are played.
  if (stage > 30 && stage % 10 > 0) continue;
  print(
    String(stage),
    show(player.minutes),
    show(player.minutes - minutes),
    String(player.level),
    String(player.power.combat),
    `${wave.toFixed(1)} s`,
    String(player.pieces),
    String(player.team[0].slots[0].strength),
  );
}
