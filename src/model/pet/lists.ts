/*
 * Builds the views of a hero's pets: the full list for his job, the pet he shows, the active ones
 * he can choose from, and the resonance groups. Each view is computed from the hero's record and
 * the tables when it is asked for. The commands ask the server to activate or show a pet, and
 * their answers publish the views that have changed.
 */
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, type Row } from '../../defs/tables/access';
import {
  cfg_t_talisman,
  cfg_t_talismanRes,
  t_talisman_id,
  t_talisman_isOpen,
  t_talisman_job,
  t_talismanRes_id,
  t_talismanRes_resonance,
} from '../../defs/tables/columns';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import type { PetEntry } from '../../rules/pet';
import type { HeroEntity } from '../hero/record/HeroEntity';
import type { PetCombatInfo } from './combat';
import type { HeroTalismanEntity } from './HeroTalismanEntity';
import { type PetRows, rarityOf, rowsOfPet } from './rows';

export interface ListedPet extends PetRows {
  id: number;
  /** Its item is in the bag. */
  isHave: boolean;
  isActive: 0 | 1;
  combat: number;
  petData: Readonly<PetEntry> | undefined;
}

export interface PetChoice extends PetRows {
  petData: Readonly<PetEntry>;
  /** 1 for the pet that the hero shows. */
  state: 0 | 1;
}

export interface Resonance {
  gongMingCfg: Row<'t_talismanRes'>;
  /**
   * Undefined when the hero's record has no entry for this group.
   */
  flag: readonly number[] | undefined;
  perArr: PetRows[];
}

/**
 * The table rows are optional because a hero may show no pet.
 */
export interface ShownPet extends Partial<PetRows> {
  petId: number;
  combatInfo: PetCombatInfo;
  petData: Readonly<PetEntry> | undefined;
  job: number;
}

/**
 * Ids of the pets that are open and belong to the hero's job, whether he has them or not.
 */
const petIdsOf = (hero: HeroEntity): number[] =>
  findItems(cfg_t_talisman, (row) => row[t_talisman_job] === hero.job && !!row[t_talisman_isOpen]).map(
    (row) => row[t_talisman_id],
  );

/** Pets that wait to be activated come first, then the active ones. */
const groupOf = ({ isHave, isActive }: ListedPet): number => (isActive ? 1 : isHave ? 0 : 2);

export class PetLists {
  /**
   * Lists active and inactive pets alike, and an inactive one has a combat power of 0. Without a
   * hero the list is empty.
   */
  getPetList(this: HeroTalismanEntity, index?: number | null): ListedPet[] {
    const hero = this.heroAt(index);
    if (!hero) return [];
    const listed = petIdsOf(hero).map((id): ListedPet => {
      const petData = hero.talismanData[id];
      return {
        id,
        ...rowsOfPet(id),
        isHave: hero.bagEntity.existItem(id),
        isActive: petData ? 1 : 0,
        combat: petData ? this.calTaliCombatById(hero.talismanData, id)[0] : 0,
        petData,
      };
    });
    // Rarity decides only within a group. An active rare pet still comes after a common one that
    // waits in the bag, because the first difference is not 0.
    return listed.sort((a, b) => groupOf(a) - groupOf(b) || rarityOf(b) - rarityOf(a));
  }

  /** The cell at which the tutorial points. */
  getUnlockedPetIndex(this: HeroTalismanEntity): number {
    // The search gives -1 when no pet is active, which is raised to 0, the first cell. If one pet
    // waits in the bag and the next is active, the result is 1.
    return Math.max(
      0,
      this.getPetList(0).findIndex(({ isActive }) => isActive),
    );
  }
}

/**
 * Here the least rare pets come first, the reverse of the order within the full list.
 */
function choices(hero: HeroEntity): PetChoice[] {
  return Object.entries(hero.talismanData)
    .map(([id, petData]): PetChoice => ({
      ...rowsOfPet(id),
      petData,
      state: Number(id) === hero.getTalismanAdorn ? 1 : 0,
    }))
    .sort((a, b) => rarityOf(a) - rarityOf(b));
}

/** A group is listed under its first member. */
function resonances(hero: HeroEntity): Resonance[] {
  // Matching the first member alone lists a group of three once instead of three times. A group is
  // missing when its first member is closed or belongs to another job.
  return petIdsOf(hero)
    .flatMap((id) => findItems(cfg_t_talismanRes, (row) => row[t_talismanRes_resonance]?.[0] === id))
    .map((row) => ({
      gongMingCfg: row,
      flag: hero.talismanFg[row[t_talismanRes_id]],
      perArr: (row[t_talismanRes_resonance] ?? []).map(rowsOfPet),
    }));
}

/**
 * The combat information covers all active pets of the hero, not just the one he shows.
 */
function shownPet(pets: HeroTalismanEntity, hero: HeroEntity): ShownPet {
  const petId = hero.getTalismanAdorn;
  return {
    ...(petId ? rowsOfPet(petId) : {}),
    petId,
    combatInfo: pets.calTaliCombat(hero.id),
    petData: hero.talismanData[petId],
    job: hero.job,
  };
}

/** Which pets the selected hero has, and which one he shows. */
export const lists = {
  values: {
    // Undefined without a selected hero, whereas getPetList itself would give an empty list.
    cp_petList: (pets: HeroTalismanEntity): ListedPet[] | undefined => pets.heroAt() && pets.getPetList(),
    cp_petShow: (pets: HeroTalismanEntity): ShownPet | undefined => {
      const hero = pets.heroAt();
      return hero && shownPet(pets, hero);
    },
    cp_petChange: (pets: HeroTalismanEntity): PetChoice[] | undefined => {
      const hero = pets.heroAt();
      return hero && choices(hero);
    },
    cp_petGongMing: (pets: HeroTalismanEntity): Resonance[] | undefined => {
      const hero = pets.heroAt();
      return hero && resonances(hero);
    },
  },

  commands: {
    [cmdID.useTrumpItem]: (pets: HeroTalismanEntity, { itemId }: { itemId: number }): void =>
      pets.ask(cmdID.useTrumpItem, 'a_talisman_useTrumpItem', { itemId }),

    [cmdID.wearTrump]: (pets: HeroTalismanEntity, { trumpId }: { trumpId: number }): void => {
      const hero = pets.heroAt();
      if (hero) pets.ask(cmdID.wearTrump, 'a_talisman_wearTrump', { heroId: hero.id, trumpId });
    },
  },

  answers: {
    /** A hero shows his first pet at once; the leader's must then join the team in the field. */
    [cmdID.useTrumpItem]: (pets: HeroTalismanEntity, answer: PlainRecord = {}): void => {
      const [leader] = pets.heroes.getFightList();
      if (leader.getTalismanAdorn === answer[dsConsts.ExUserData.extData]) pets.heroes.publishHeroMap();
      pets.publish('cp_petList');
    },

    [cmdID.wearTrump]: (pets: HeroTalismanEntity): void => {
      const { heroes } = pets;
      const hero = heroes.selectedHero;
      // Only the hero at place 0 needs this further notice; a change to another hero concerns just
      // the two pet views below.
      if (hero && heroes.selectedIndex === 0) heroes.tell('cp_gift_equip_changed', hero);
      pets.publish('cp_petShow');
      pets.publish('cp_petChange');
    },
  },
} satisfies Feature<'heroTalismanEntity'>;
