/*
 * Builds the records a player starts with, as plain data keyed by the protocol's field constants.
 * `newPlayer` puts the user record together with one hero from `newHero`, whose arms come from
 * `newArms`, and one `newCopy` for each kept copy type. Combat and properties start empty here,
 * since they are derived later when the player settles. The numbers must agree with each other:
 * the first piece is number 1, so the next free number is 2.
 */
import { equipTypeKey, heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { copyTypeKey } from '../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { userExDataKey as extra } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { FIRST_STAGE, KEPT_COPY_TYPES } from '../../src/rules/copies';
import type { PartnerRecord } from '../../src/rules/partner';
import { parameters, rowOf, rowsOf } from '../../content/data';
import { pieceId } from '../../content/tables/equip';
import { newPiece } from './goods';
import type { ById, CopyRecord, HeroRecord, PlayerState, UserRecord } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const copy = dsConsts.CopyProgressEntity;

/**
 * Also serves as the first icon and as the key of the first partner in `heroData`. The first piece
 * is picked by this hero's job, so another hero here brings another weapon.
 */
const FIRST_HERO = 1;
const FIRST_GOLD = 1000;
const FIRST_DIAMONDS = 100;
/**
 * Pairs of item id and count. They become the bag through `Object.fromEntries`, so an id listed
 * twice would keep its last count and not the sum.
 */
const FIRST_ITEMS = [
  [item.intensify, 20],
  [item.changeNameCard, 1],
] as const;
/** The first sword waits in the bag until somebody shows how to wear it. */
const FIRST_PIECE = pieceId(1, rowOf('t_hero', FIRST_HERO)!.job!, equipTypeKey.weapon, 1);

/**
 * Taken from the slot names, so the lists that hold one number per slot grow along with them.
 */
const SLOTS = Object.keys(heroEquipIndexKey).length;
const SKILLS = 6;
const RUNES = 6;

/**
 * Makes a new array on each call. The slot lists of a hero are changed one by one, so they must
 * not share one array.
 */
const zeros = (count: number): number[] => Array<number>(count).fill(0);

/** A hero as it joins; its properties follow from the rest. */
export function newHero(userId: number, place: number, template: number): HeroRecord {
  // The id joins the player's id and the hero's place: player 52 at place 3 gives 523. Places must
  // stay below 10, as place 10 would give 530, which is player 53's hero at place 0.
  return {
    [hero.id]: userId * 10 + place,
    [hero.userId]: userId,
    [hero.tempId]: template,
    [hero.intensifyArr]: zeros(SLOTS),
    [hero.starArr]: zeros(SLOTS),
    [hero.gemArr]: zeros(SLOTS),
    [hero.wingArr]: [1, 0, 0, 0, 0, 0, 0],
    [hero.lvl]: 1,
    [hero.equipData]: {},
    [hero.skillLvlArr]: Array<number>(SKILLS).fill(1),
    [hero.propArr]: [],
    [hero.realmLvl]: 0,
    [hero.realmArr]: zeros(RUNES),
    [hero.combat]: 0,
    [hero.refineArr]: zeros(SLOTS),
    [hero.starTopArr]: zeros(SLOTS),
    [hero.talismanAdorn]: 0,
    [hero.talismanData]: {},
    [hero.talismanFg]: {},
    [hero.fightSort]: place,
    [hero.holyArr]: zeros(4),
    [hero.holyCombat]: 0,
    [hero.gemSumLvl]: 0,
    [hero.wingCombat]: 0,
    [hero.partnerCombat]: 0,
    [hero.holyRes]: {},
    [hero.magicBookData]: {},
    [hero.enchantArr]: zeros(SLOTS),
    [hero.magicBookExtraPoint]: 0,
    [hero.magicKingData]: newArms(template),
    [hero.spiritData]: [[], [], [], [], []],
  };
}

/**
 * Only the normal type begins with an entry, the first stage at 0. The other maps can start empty
 * because a reader such as `hasPassed` takes a missing copy as 0 stars.
 */
export const newCopy = (type: number, now: number): CopyRecord => ({
  [copy.copyType]: type,
  [copy.winningStreak]: 0,
  [copy.copyObj]: type === copyTypeKey.normal ? { [FIRST_STAGE]: 0 } : {},
  [copy.refreshTime]: now,
  [copy.copyStar]: {},
  [copy.isPickAward]: {},
  [copy.timesPerDay]: {},
  [copy.resetCounts]: {},
  [copy.resetTime]: 0,
});

/**
 * `id` is the player's own and goes into the hero ids, while `accountId` is that of the login.
 * `serverId` fills both server fields of the record.
 */
export interface Newcomer {
  id: number;
  accountId: number;
  serverId: number;
  name: string;
}

/** A partner who has just joined: a list, of which `partnerPlace` names the places in use. */
export const newPartner = (): Required<PartnerRecord> => [0, 0, 0, 0, {}, 0, 0, 0, {}] as const;

/** What a player has on the first day. */
export function newPlayer({ id, accountId, serverId, name }: Newcomer, now: number): PlayerState {
  // `magicLvl` has to start at 0, because `gainExp` reads the cost of the ordinary level only as
  // long as it is 0. The nested objects and lists are written out here, so no two players share
  // one.
  const player: UserRecord = {
    [user.id]: id,
    [user.accountId]: accountId,
    [user.iconId]: FIRST_HERO,
    [user.nickName]: name,
    [user.gold]: FIRST_GOLD,
    [user.diamond]: FIRST_DIAMONDS,
    [user.lvl]: 1,
    [user.expc]: 0,
    [user.combat]: 0,
    [user.loginDays]: 0,
    [user.strength]: parameters[id_c_game.power]?.[1] ?? 0,
    [user.strengthReTime]: now,
    [user.honor]: 0,
    [user.bag]: Object.fromEntries(FIRST_ITEMS) as ById<number>,
    [user.equipBag]: { 1: newPiece(FIRST_PIECE, []) },
    [user.equipBagBuyCount]: 0,
    [user.sign]: [0, 0],
    [user.activity]: {},
    [user.record]: {},
    [user.exData]: { [extra.guide]: 0 },
    [user.counts]: {},
    [user.countsRefreshTime]: {},
    [user.lastUpdateTime]: 0,
    [user.serverId]: serverId,
    [user.prestige]: 0,
    [user.createTime]: now,
    [user.serverIndexId]: serverId,
    [user.rebirthLvl]: 0,
    [user.rebirthExp]: 0,
    [user.medalTitle]: 0,
    [user.medalData]: {},
    [user.genuineQi]: 0,
    [user.propertyData]: { 1: {}, 2: {}, 3: {} },
    [user.highPaTa]: 0,
    [user.heroData]: { [FIRST_HERO]: newPartner() },
    [user.buff]: {},
    [user.employData]: {},
    [user.achieveLvl]: 0,
    [user.achieveExp]: 0,
    [user.medalNum]: 0,
    [user.cybLvl]: 1,
    [user.cybExp]: 0,
    [user.jxLvl]: 1,
    [user.jxExp]: 0,
    [user.heroNum]: 1,
    [user.cup]: 0,
    [user.capsuleData]: {},
    [user.noble]: [0, 0, 0, 0, {}, [], 0],
    [user.magicLvl]: 0,
    [user.elfWakingData]: {},
    [user.elfWakingAppear]: 0,
    [user.getAffixHistory]: [],
    [user.angelDemonId]: 0,
  };
  // The single hero stands at place 0, so his id is the player's id times 10. `more` stays empty
  // because a keepsake is made when it is first asked for.
  return {
    user: player,
    heroes: [newHero(id, 0, FIRST_HERO)],
    copies: KEPT_COPY_TYPES.map((type) => newCopy(type, now)),
    nextPiece: 2,
    more: {},
  };
}

/** A hero has the devil arms of his job, not yet deformed. */
export function newArms(template: number): HeroRecord[typeof hero.magicKingData] {
  // Arms are matched by job and not by hero, so two heroes of one job get the same ids, each with
  // lists of their own. The third entry is the affix list that `energyOf` adds up, so new arms
  // give 0 energy.
  const own = rowsOf('t_magicKing').filter(({ job }) => job === rowOf('t_hero', template)?.job);
  return Object.fromEntries(own.map(({ id }) => [id, [0, 0, [], 0, []]]));
}
