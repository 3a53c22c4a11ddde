/*
 * Spends what the player has gathered on lasting growth: equipment, runes, wings, pets, partners,
 * star signs and more. Work on heroes goes through eachHero, which selects one hero after another
 * and hands over his index; raise builds on it for steps on single pieces of equipment. Other runs
 * act for the player as a whole. Many commands are given without checking the price first, since a
 * refusal only ends a repetition or is passed over.
 */
import { parameters, rowOf, rowsOf } from '../../content/data';
import { FIRST_SOULS } from '../../content/tables/starSoul';
import { petsOwned } from '../../server/features/pet/pets';
import { jobsOf } from '../../server/players/story';
import { GENERAL_PARTS, mayWear, pieceIn } from '../../server/players/worn';
import { heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { magicBookTypeKey, wingFosTypeKey, wingStrengthKey } from '../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../src/defs/enums/tasks';
import { cmdID as army } from '../../src/defs/models/armyGradeEntity';
import { cmdID as bag } from '../../src/defs/models/bagEntity';
import { cmdID as cafe } from '../../src/defs/models/demonLotusEntity';
import { cmdID as signs } from '../../src/defs/models/heartStuntEntity';
import { cmdID as heroes } from '../../src/defs/models/heroManagerEntity';
import { cmdID as pets } from '../../src/defs/models/heroTalismanEntity';
import { cmdID as rating } from '../../src/defs/models/rebirthEntity';
import { cmdID as account } from '../../src/defs/models/userEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { getEquipTypeByPart } from '../../src/defs/util/equipSlots';
import { partnerStarId, starOf } from '../../src/rules/partner';
import { stockUp } from './collecting';
import type { Errand, Errands } from './Errand';
import type { Opening, Traveller } from './Traveller';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const JOBS = [1, 2, 3, 4];
/**
 * In the order in which heroes join: with one hero the first entry applies, with three the last.
 */
const HERO_OPENINGS: readonly Opening[] = ['openRole2', 'openRole3', 'openRole4'];
const SPARE_GOLD = 2_000_000;
/**
 * Spare pieces are left lying until there are this many.
 */
const FURNACE = 9;
const FIRST_SIGN = 1000;
const FIRST_CRYSTAL = heroEquipIndexKey.paralysisRing;

/** Does something with each hero selected, the weakest first: his steps are the cheapest. */
const eachHero =
  (work: (me: Traveller, index: number) => Promise<unknown>): Errand['run'] =>
  async (me) => {
    // The powers are read once, so the order stays fixed even though the work changes them. Powers
    // of 500, 200 and 300 give the order 1, 2, 0.
    const powers = me.player.state.heroes.map((record) => record[hero.combat]);
    for (const index of [...powers.keys()].toSorted((a, b) => powers[a] - powers[b])) {
      // Has to come before the work: commands such as skillUp2 or runeWearAll name no hero and
      // rely on the one selected here.
      await me.tries(heroes.heroChange, { index });
      await work(me, index);
    }
  };

/**
 * Finds for each part the unworn piece with the highest score that suits the hero's job and that
 * he may wear.
 */
async function dress(me: Traveller, index: number): Promise<void> {
  for (const part of GENERAL_PARTS) {
    const { player } = me;
    // An empty place counts as score 0, so any fitting piece with a positive score is better than
    // none.
    const worn = pieceIn(player, player.state.heroes[index], part)?.[2] ?? 0;
    const [best] = Object.entries(player.user[user.equipBag])
      .filter(([, [template, , score, isWorn]]) => {
        // Spirits lie in the same bag.
        const { job, type } = rowOf('t_itemEquip', template) ?? {};
        const fits = job === jobsOf(player)[index] && type === Number(getEquipTypeByPart(part));
        // The score must be strictly higher. With equal scores he would swap two pieces back and
        // forth at every run.
        return fits && !isWorn && score > worn && mayWear(player, template);
      })
      .sort(([, a], [, b]) => b[2] - a[2]);
    if (best) await me.tries(heroes.equipChange, { part, equipId: best[0] });
  }
}

async function smelt(me: Traveller): Promise<void> {
  // Counts the pieces in the bag that are not worn, anew at each call.
  const spare = () => Object.values(me.player.user[user.equipBag]).filter((piece) => !piece[3]).length;
  if (spare() < FURNACE) return;
  await me.go(to.EquipSmelt);
  // Goes on only while the last round has made the bag emptier, so a melt without effect ends it.
  // Infinity lets the first round pass. If each round took 9 pieces, 20 would become 11 and then
  // 2, and he would stop.
  for (let before = Infinity; spare() < before && spare() >= FURNACE;) {
    before = spare();
    await me.tap('Melting');
    await me.wait(1500);
  }
}

/**
 * Commands that need nothing but the part. The hero is the one that eachHero has selected.
 */
type Raising =
  | typeof heroes.equipUpStar
  | typeof heroes.equipUpGem
  | typeof heroes.equipEnchant
  | typeof heroes.equipRefine;

/** One step on each part whose dot is lit, the lowest parts first. */
const raise = (
  command: Raising,
  type: number,
  levels?: typeof hero.starArr | typeof hero.refineArr,
): Errand['run'] =>
  eachHero(async (me, index) => {
    // Without a list of levels every part counts as 0, and the stable sort keeps the usual order.
    // The dot is asked for again before each part, so when the means run out the lowest parts have
    // already had their step.
    const levelOf = (part: number) => (levels ? (me.player.state.heroes[index][levels][part] ?? 0) : 0);
    for (const part of GENERAL_PARTS.toSorted((a, b) => levelOf(a) - levelOf(b)))
      if (await me.seesDot('rd_forgeEquipList', { type, index })) await me.tries(command, { part });
  });

/** Where the red dots call for spending. */
export const growing: Errands = {
  calling: {
    every: 1,
    async run(me) {
      const jobs = jobsOf(me.player);
      // With one hero the place is 0, with two it is 1. Once all jobs are taken no job is found
      // below, so a place beyond the list does no harm.
      const opening = HERO_OPENINGS[jobs.length - 1];
      const job = JOBS.find((one) => !jobs.includes(one));
      if (job && me.may(opening)) await me.tries(heroes.callHero, { job });
    },
  },
  dressing: { every: 1, run: eachHero(dress) },
  smelting: { every: 4, tasks: [task.equipSmelt], entrusts: [entrust.smeltEquip], run: smelt },
  stars: { opening: 'star', every: 4, run: raise(heroes.equipUpStar, 1, hero.starArr) },
  starBreaks: {
    opening: 'star',
    every: 10,
    tasks: [task.equipUpStar],
    run: eachHero(async (me, index) => {
      // Stars are compared with the highest number that the row for the part's break level allows.
      // A part at that limit gets its break first, and then a star step is tried on every part,
      // whether its dot is lit or not.
      const { [hero.starArr]: stars, [hero.starTopArr]: breaks } = me.player.state.heroes[index];
      for (const part of GENERAL_PARTS) {
        if (stars[part] === rowOf('c_lvl', breaks[part])!.maxUpStarLvl)
          await me.tries(heroes.equipStarTop, { part });
        await me.tries(heroes.equipUpStar, { part });
      }
    }),
  },
  refining: { opening: 'strength', every: 6, run: raise(heroes.equipRefine, 4, hero.refineArr) },
  gems: { opening: 'stone', every: 6, tasks: [task.gemUp], run: raise(heroes.equipUpGem, 2) },
  enchanting: {
    opening: 'enchant',
    every: 10,
    entrusts: [entrust.equipEnchantLvl],
    run: raise(heroes.equipEnchant, 3),
  },
  runes: {
    opening: 'ream',
    entrusts: [entrust.wearRuneNum],
    every: 5,
    run: eachHero(async (me, index) => {
      // Leaves out this hero only; eachHero goes on with the next.
      if (!(await me.seesDot('rd_runeGroup1', { index }))) return;
      await me.tries(heroes.runeWearAll);
      await me.tries(heroes.runeUpgrade);
    }),
  },
  // Before the training, which uses up the same plumage.
  praying: {
    opening: 'fairyPray',
    every: 10,
    run: eachHero((me) => me.tries(heroes.fairyPray, { type: wingStrengthKey.left, isReplace: false })),
  },
  fairies: {
    opening: 'wing',
    every: 10,
    tasks: [task.wingTrain],
    entrusts: [entrust.activeWing, entrust.wingFos],
    run: eachHero(async (me) => {
      // Activation comes first and evolution last, with the training in between. The answers are
      // ignored, as activation may have been granted long ago.
      await me.tries(heroes.fairyActivate);
      await me.tries(heroes.fairyFos, { fosType: wingFosTypeKey.comFoster });
      // One common training is tried in any case, but more follow only if he holds at least this
      // much gold. The amount is checked once, before the repeating starts.
      if (me.has(item.gold, SPARE_GOLD))
        await me.repeats(heroes.fairyFos, { fosType: wingFosTypeKey.comFoster });
      // Repeats until a refusal or until the limit in repeats is reached.
      if (me.has(item.plumage, 5)) await me.repeats(heroes.fairyFos, { fosType: wingFosTypeKey.advFoster });
      await me.tries(heroes.fairyEvolution);
    }),
  },
  pets: {
    opening: 'trumpstr',
    tasks: [task.petFeedCandy],
    entrusts: [entrust.giftStrength],
    every: 10,
    // Every pet he owns gets one try for a star, then as many levels as are granted.
    async run(me) {
      for (const trumpId of petsOwned(me.player)) {
        await me.tries(pets.upTrumpStar, { trumpId });
        await me.repeats(pets.upTrumpLvl, { trumpId });
      }
    },
  },
  partnerStars: {
    opening: 'partnerBiography',
    every: 10,
    async run(me) {
      for (const [key, partner] of Object.entries(me.player.user[user.heroData])) {
        const heroId = Number(key);
        // The needs are those of the partner's present star. Without a row nothing is composed,
        // but the step is still tried.
        const { needItems = [] } = rowOf('t_heroStar', partnerStarId(heroId, starOf(partner))) ?? {};
        for (const [compoundId, count] of needItems) {
          // Only what is missing is composed: if 10 are needed and he has 7, it is 3. Zero or less
          // means that he has enough.
          const compoundNum = count - me.player.count(compoundId);
          if (compoundNum > 0) await me.tries(bag.itemCompose, { compoundId, compoundNum });
        }
        await me.tries(heroes.heroUpStar, { heroId });
      }
    },
  },
  crystals: {
    opening: 'teamBoss',
    every: 15,
    run: eachHero(async (me, index) => {
      // The place in the configured list gives the part, counted from FIRST_CRYSTAL, and the value
      // gives the first crystal for it.
      for (const [place, first] of parameters[id_c_game.parRingCfg]!.entries()) {
        const part = FIRST_CRYSTAL + place;
        // A part that already holds a crystal has it broken through. An empty one gets the first
        // crystal, but only if composing it was granted, as there would be nothing to wear
        // otherwise.
        const itemId = me.player.state.heroes[index][hero.equipData][part];
        if (itemId) await me.tries(heroes.crystalBreak, { part, itemId });
        else if (await me.tries(bag.itemCompose, { compoundId: first! }))
          await me.tries(heroes.crystalWear, { itemId: first! });
      }
    }),
  },
  // The best pet first: what it eats raises all that its levels give.
  feeding: {
    opening: 'trumpXiLian',
    entrusts: [entrust.giftTouShi],
    every: 20,
    async run(me) {
      // Gathers the pets of all heroes into one list and compares them by the first value of their
      // data, the highest first. Without pets there is no best one and nothing is fed.
      const owned = me.player.state.heroes.flatMap((record) => Object.entries(record[hero.talismanData]));
      const [best] = owned.toSorted(([, [a]], [, [b]]) => b - a);
      if (best) await me.repeats(pets.baptizeTrump, { trumpId: Number(best[0]), isCheck: false, num: 1 });
    },
  },
  composing: {
    opening: 'petCompose',
    every: 10,
    async run(me) {
      // Looks for a kind of which he holds two, because the same id is handed over for both
      // places.
      const spare = rowsOf('t_talisman').find(({ id }) => me.has(id, 2));
      const id = String(spare?.id);
      // The check of spare comes first, so the text made from a missing id is never sent.
      return !!spare && me.tries(pets.talismanConpound, { trumpId1: id, trumpId2: id });
    },
  },
  // Before the cafe, which uses up the same coffee.
  maid: { opening: 'expBox', every: 10, run: (me) => me.tries(cafe.treasureTrain) },
  cafe: {
    opening: 'expBox',
    entrusts: [entrust.decorationLvl],
    every: 10,
    async run(me) {
      await me.tries(cafe.getInfo);
      await me.tries(cafe.getRevenue);
      // The errand's answer is whether at least one step was granted.
      return me.repeats(cafe.upLotus);
    },
  },
  rating: {
    opening: 'rebirth',
    entrusts: [entrust.rebirthLvl],
    every: 10,
    run: (me) => me.tries(rating.upRebirth),
  },
  militaryRank: { opening: 'pkOut', every: 15, run: (me) => me.tries(army.lvUp) },
  starSign: {
    opening: 'heartStunt1',
    entrusts: [entrust.heartStunt, entrust.wearSoulNum],
    every: 15,
    // The steps build on one another: the sign is set at index 0, a soul is worn if he has one,
    // and then the star at that same index is raised until it is refused.
    async run(me) {
      await me.tries(signs.getInfo);
      await me.tries(signs.signStar, { id: FIRST_SIGN, index: 0 });
      if (me.has(FIRST_SOULS[0]))
        await me.tries(signs.wearStarSoul, { slotIndex: 1, starSoulId: FIRST_SOULS[0] });
      await me.repeats(signs.upgradeStar, { starIndex: 0 });
    },
  },
  abyssGear: {
    opening: 'roleAbyss',
    entrusts: [entrust.hellComposeNum],
    async run(me) {
      await me.go(to.RoleAbyss);
      await me.tap('Compose');
    },
  },
  spirits: {
    opening: 'spiritOpen',
    entrusts: [entrust.spiritLotteryNum],
    async run(me) {
      await me.go(to.SpiritTreasure);
      await me.tap('Explore1');
    },
  },
  presents: {
    opening: 'partnerPledge',
    entrusts: [entrust.intimacy],
    every: 20,
    // Gives to one hero until a refusal before turning to the next, so the first in the list are
    // served best when presents are short.
    async run(me) {
      for (const { [hero.tempId]: heroId } of me.player.state.heroes)
        await me.repeats(heroes.heroGiveGift, { heroId });
    },
  },
  devilArms: {
    opening: 'devilArm',
    entrusts: [entrust.magicKingMoral],
    every: 20,
    run: eachHero(async (me, index) => {
      // The arms carry the same number as the hero's job, so no table is needed to find them.
      const armsId = jobsOf(me.player)[index];
      await me.tries(heroes.devilArmsDeformed, { armsId });
    }),
  },
  awakening: {
    opening: 'fairyAwaken',
    entrusts: [entrust.elfNectar],
    every: 20,
    // Works on the first elf of the table alone. Activation is tried at every run, and the level
    // step follows whatever the answer was.
    async run(me) {
      const [{ id: elfId }] = rowsOf('t_elfWaking');
      await me.tries(account.activeElf, { elfId });
      await me.tries(account.upLvlElf, { elfId });
    },
  },
  magicSchool: {
    opening: 'magister',
    entrusts: [entrust.skillMagicLvl],
    every: 20,
    run: eachHero((me) => me.repeats(heroes.magicBookUp, { type: magicBookTypeKey.skill })),
  },
  skills: { every: 1, run: eachHero((me) => me.tries(heroes.skillUp2)) },
  strengthening: {
    opening: 'strength',
    every: 1,
    run: eachHero(async (me, index) => {
      // One command for each hero and not one for each part, as it names no part.
      if (await me.seesDot('rd_forgeEquipList', { type: 0, index })) await me.tries(heroes.equipStrenght2);
    }),
  },
  stones: { opening: 'shop', tasks: [task.equipStrengthNum], run: (me) => stockUp(me, item.intensify, 50) },
};
