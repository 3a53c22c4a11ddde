/*
 * Decides the dots for a hero's pets, from the growth hub down to the buttons on one pet. canFeed,
 * canLevel and canStar judge one action; canRaise joins them for the list, whose cells and summary
 * follow slightly different rules. Feeding and levelling also need their feature to be open.
 */
import { prop_PointEntity } from '../defs/models/pointEntity';
import { id_c_open as opening } from '../defs/tables/rowIds';
import { Game } from '../core/app/Game';
import { checkOpen, type DotTable } from './dots';
import { type AboutHero, heroes } from './heroes';

interface AboutPet extends AboutHero {
  petId: number;
}

const TEN = 10;

const pets = () => Game.getEntity('heroTalismanEntity');

const canFeed = ({ petId, index }: AboutPet, times = 1): boolean =>
  checkOpen(opening.trumpXiLian) && pets().checkPetFeed(petId, index, times).success;
const canLevel = ({ petId, index }: AboutPet): boolean =>
  checkOpen(opening.trumpstr) && pets().checkPetStrength(petId, index).success;
const canStar = ({ petId, index }: AboutPet): boolean => pets().checkPetUpStar(petId, index).success;

const canRaise = (pet: AboutPet): boolean => canFeed(pet) || canLevel(pet) || canStar(pet);

/** An active pet counts here only while another of its kind is in the bag; its cell has a dot either way. */
const checkPetList = ({ index }: AboutHero): boolean =>
  pets()
    .getPetList(index)
    .some(({ id, isHave, isActive }) => isHave && (!isActive || canRaise({ petId: id, index })));

/**
 * Gives one object for each pet, in list order; an empty one means no dot.
 */
const cellDots = ({ index }: AboutHero) =>
  pets()
    .getPetList(index)
    .map(({ id, isHave, isActive }) => {
      // An inactive pet gets the first dot when it is in the bag and is not asked about raising,
      // so the second dot is left to active pets.
      if (!isActive) return isHave ? { [prop_PointEntity.rd_default1]: true } : {};
      return canRaise({ petId: id, index }) ? { [prop_PointEntity.rd_default2]: true } : {};
    });

/** The pets' entry in the growth hub. */
export const checkGrowPet = (): boolean =>
  checkOpen(opening.openTrump) && heroes().heroList.some((_, index) => checkPetList({ index }));

export const petDots = {
  rd_petGrow: checkPetList,
  rd_petList: { tells: { rd_petList: cellDots }, isLit: checkPetList, always: true },
  rd_petDetail: {
    tells: { rd_petDetailFeed: canFeed, rd_petDetailUp: canLevel, rd_petDetailStar: canStar },
    always: true,
  },
  rd_petFeedGroup1: { tells: { rd_petFeed1: canFeed, rd_petFeed10: (pet: AboutPet) => canFeed(pet, TEN) } },
  rd_petStrength: canLevel,
  rd_petUpStar: canStar,
} satisfies DotTable;
