/*
 * Handles a player's pets: activating them from bag items, raising their level, star and aptitude,
 * resetting stars and composing two into another. A pet is a short array stored by id in the
 * record of its hero, and the answers change it in place after the checks and any payment. Sibling
 * modules choose the composed pet and turn the entries into properties and talents. Level and star
 * rows are found by adding the step to the pet id.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { CANDY } from '../../../content/tables/pet';
import { Scale_Num } from '../../../src/defs/consts/scale';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey } from '../../../src/defs/enums/player';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { calTrumpAdd, calTrumpPro, calTrumpSub } from '../../../src/defs/formulas';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import type { PetEntry } from '../../../src/rules/pet';
import type { Deeds } from '../../players/Deed';
import { heroOf } from '../../players/heroOf';
import type { Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { flag, key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { dropBonus } from '../activity/dropBonus';
import type { Call, Feature } from '../Feature';
import { composed } from './compose';
import { petProperties, talentsOf } from './worth';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { extData, isGetSkill, isFull, baptizeValue, bagItems } = dsConsts.ExUserData;

/**
 * The names follow the order of the parameter row; a missing entry counts as 0.
 */
const [FOOD = 0, A_FEED = 0, TOP_STAR = 0, TOP_LEVEL = 0, GUARD_PRICE = 0] =
  parameters[id_c_game.trumpCfg] ?? [];
const MOST_FEEDS = 10;
const Rarity = { sr: 2, ssr: 3 };
/** Ready-made players own pets from this level on. */
const FIRST_PET_AT = 34;

/**
 * An entry is [level, aptitude, star, cap step, skills by star]. The cap step is the highest star
 * reached so far.
 */
type Pet = Required<PetEntry>;

const idsOf = (record: HeroRecord): number[] => Object.keys(record[hero.talismanData]).map(Number);
export const petsOwned = ({ state }: Player): number[] => state.heroes.flatMap(idsOf);
const atLeast =
  (rarity: number) =>
  (player: Player): number =>
    petsOwned(player).filter((id) => (rowOf('t_talisman', id)?.skillStar ?? 0) >= rarity).length;

const deeds = {
  petFeeding: { task: task.petFeedCake, entrust: entrust.giftTouShi, opening: 'trumpXiLian' },
  petLevelling: { task: task.petFeedCandy, entrust: entrust.giftStrength, opening: 'trumpstr' },
  pets: { entrust: entrust.activePet, reached: (player) => petsOwned(player).length },
  rarePets: { task: task.petSRNum, reached: atLeast(Rarity.sr) },
  rarerPets: { task: task.petSSRNum, reached: atLeast(Rarity.ssr) },
} satisfies Deeds;

const jobOf = (record: HeroRecord): number | undefined => rowOf('t_hero', record[hero.tempId])?.job;

/**
 * The base limit plus the room won by stars: with cap step 1, pet 2_001_000 reads star row
 * 2_001_001.
 */
const capOf = (id: number, capStep: number): number =>
  (rowOf('t_talisman', id)?.atEnd ?? 0) + (rowOf('t_talismanStar', id + capStep)?.aptitude ?? 0);

/** A hero shows his first pet by himself. */
function activate(record: HeroRecord, id: number, level = 1): void {
  const owned = record[hero.talismanData];
  // This replaces any entry under the id, so a pet that is active already would lose its aptitude,
  // stars and skills.
  owned[id] = [level, 0, 0, 0, {}];
  record[hero.talismanAdorn] ||= id;
  for (const { id: group, resonance = [] } of rowsOf('t_talismanRes')) {
    // The entry is stored above, so the new pet counts. Flags follow the order of the group: with
    // the first and third of three owned they are [1, 0, 1].
    if (resonance.includes(id)) record[hero.talismanFg][group] = resonance.map((one) => flag(one in owned));
  }
}

function petOf(
  player: Player,
  { heroId, trumpId }: { heroId?: unknown; trumpId?: unknown },
): [id: number, pet: Pet] {
  const id = key(trumpId);
  return [id, heroOf(player, heroId)[hero.talismanData][id] ?? refuse('paramsError')];
}

function feed({ player, random }: Call, pet: Pet, cap: number, isGuarded: boolean): void {
  player.pay([
    [FOOD, A_FEED],
    [item.diamond, isGuarded ? GUARD_PRICE : 0],
  ]);
  player.did(deeds.petFeeding);
  const aptitude = pet[1];
  // One roll decides. A hit adds, stopping at the cap: 598 plus 5 under a cap of 600 gives 600. A
  // miss subtracts, stopping at 0, unless the feed is guarded.
  if (random.next() < calTrumpPro(aptitude, cap))
    pet[1] = Math.min(cap, aptitude + calTrumpAdd(aptitude, cap));
  else if (!isGuarded) pet[1] = Math.max(0, aptitude - calTrumpSub(aptitude, cap));
}

/** Pets belong to the hero of their job. */
export const pets: Feature = {
  deeds,

  properties: (_player, record) => petProperties(record),

  career(player, { level, isRich }) {
    if (level < FIRST_PET_AT) return;
    for (const record of player.state.heroes) {
      const ofJob = rowsOf('t_talisman').filter(({ job }) => job === jobOf(record));
      // The rich keep their last pet in the bag, still to be activated.
      const count = isRich ? ofJob.length - 1 : 1 + ((player.id + level) % 2);
      // The first pet activated is the one shown, so the reversed order shows the last of those
      // chosen. Level 70 gives pet level 1 + floor(36 / 4) = 10, unless half of TOP_LEVEL is less.
      for (const { id } of ofJob.slice(0, count).reverse())
        activate(record, id, Math.min(TOP_LEVEL / 2, 1 + Math.floor((level - FIRST_PET_AT) / 4)));
      if (isRich) player.give(ofJob.map(({ id }) => [id, 3]));
    }
    if (isRich)
      player.give([
        [FOOD, 5000],
        [CANDY, 50_000],
      ]);
  },

  answers: {
    a_talisman_useTrumpItem({ player }, { itemId }) {
      const { id, job } = rowOf('t_talisman', key(itemId)) ?? refuse('paramsError');
      const record = player.state.heroes.find((one) => jobOf(one) === job) ?? refuse('noHero');
      // Checked before paying, so the item stays in the bag.
      if (id in record[hero.talismanData]) refuse('isActivate');
      player.pay([[id, 1]]);
      activate(record, id);
      return { [extData]: id };
    },

    a_talisman_wearTrump({ player }, wish) {
      const [id] = petOf(player, wish);
      heroOf(player, wish.heroId)[hero.talismanAdorn] = id;
      return { [extData]: id };
    },

    a_talisman_upTrumpLvl({ player }, wish) {
      const [id, pet] = petOf(player, wish);
      if (pet[0] >= TOP_LEVEL) refuse('lvMax');
      // The row of the present level holds the price of the next: at level 7 it is id + 7.
      player.pay(rowOf('t_talismanLvl', id + pet[0])!.needItems as Goods);
      player.did(deeds.petLevelling);
      pet[0]++;
      return { [extData]: id };
    },

    /** The star always rises; its skill comes by chance. */
    a_talisman_upTrumpStar(call, wish) {
      const { player, random } = call;
      const [id, pet] = petOf(player, wish);
      const [level, , star, , skills] = pet;
      // The limit comes from the pet's level row, not from TOP_STAR.
      if (star >= (rowOf('t_talismanLvl', id + level)?.starLimit ?? 0)) refuse('lvMax');
      const { needItems, skillId, getPro = 0 } = rowOf('t_talismanStar', id + star)!;
      player.pay(needItems as Goods);
      pet[2] = star + 1;
      // The cap step never falls: after a recast from star 3, regaining star 1 leaves it at 3.
      pet[3] = Math.max(pet[3], pet[2]);
      const luck = dropBonus(call).petUpStar ?? 1;
      // getPro is a share of Scale_Num: half of it hits about every second time, and a factor of
      // 1.5 lifts that to three in four.
      if (skillId && random.next() * Scale_Num < getPro * luck) skills[star + 1] = skillId;
      // Must follow the line above, since the talents are gathered anew from the skills.
      player.user[user.exData][userExDataKey.talismanSkill] = talentsOf(player);
      // isGetSkill is also true when the skill was won before a recast and this roll missed.
      return { [extData]: id, [isGetSkill]: star + 1 in skills, [isFull]: star + 1 >= TOP_STAR };
    },

    /** Activated skills stay, and so does the aptitude with its cap. */
    a_talisman_recastTrump({ player }, wish) {
      const [id, pet] = petOf(player, wish);
      pet[2] = 0;
      return { [extData]: id };
    },

    /** Several feeds end at the cap, or when the next one cannot be paid. */
    a_talisman_baptizeTrump(call, wish) {
      const { player } = call;
      const [id, pet] = petOf(player, wish);
      const times = whole(wish.baptizeNum, 1, MOST_FEEDS);
      const isGuarded = flag(wish.isCheck) === 1;
      const [, before, , capStep] = pet;
      const cap = capOf(id, capStep);
      if (before >= cap) refuse('lvMax');
      // Has to match the price that feed takes; otherwise a later feed could be refused after
      // earlier ones were applied.
      const canPay = () =>
        player.count(FOOD) >= A_FEED && (!isGuarded || player.count(item.diamond) >= GUARD_PRICE);
      // The first feed skips the check so that a lack of goods is refused openly; later ones just
      // end the series.
      feed(call, pet, cap, isGuarded);
      for (let done = 1; done < times && pet[1] < cap && canPay(); done++) feed(call, pet, cap, isGuarded);
      // Negative when unguarded feeds lost more than they won, such as 290 - 300 = -10.
      return { [extData]: id, [baptizeValue]: pet[1] - before };
    },

    a_talisman_talismanConpound({ player, random, quiet }, { trumpId1, trumpId2 }) {
      const pair = [key(trumpId1), key(trumpId2)] as const;
      if (!pair.every((id) => rowOf('t_talisman', id)?.showOrder)) refuse('paramsError');
      // Two of the same kind need two copies in the bag.
      player.pay(pair.map((id) => [id, 1]));
      const id = composed(pair, random);
      player.give([[id, 1]]);
      // The dialog of the new pet tells what came of it.
      quiet();
      return { [bagItems]: { [id]: 1 } };
    },
  },
};
