/*
 * Lets owned partners grow through stars, gifts, a pledge and artifacts, and turns that growth
 * into properties of the hero who shares their job. The answers look up an owned partner, check
 * the conditions and take any payment before they change a record, so a refusal leaves it as it
 * was. Table rows supply prices, skills and properties, and several fields of a partner hold row
 * ids. The follow step takes in partners who came as items or were earned.
 */
import { itemGetTypeKey } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { partnerPlace as place, type PartnerRecord, partnerStarId, starOf } from '../../../src/rules/partner';
import { rowOf, rowsOf } from '../../../content/data';
import { PARTNER_GOODS } from '../../../content/tables/partner';
import type { Feature } from '../Feature';
import type { Deeds } from '../../players/Deed';
import { heroOf } from '../../players/heroOf';
import type { Goods, Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { strengthen } from '../../players/strength';
import { flag, key } from '../../services/input';
import { refuse } from '../../services/refuse';
import { unpackPartners, welcomeEarned } from './joining';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { userData, extData } = dsConsts.ExUserData;

const SSR = 3;

type Partner = Required<PartnerRecord>;

/**
 * Record keys are strings and become numbers here for the table lookups. The partners are the
 * stored records, so changing one changes the player.
 */
const owned = (player: Player): [id: number, partner: Partner][] =>
  Object.entries(player.user[user.heroData]).map(([id, partner]) => [Number(id), partner]);

export function partnerOf(player: Player, tempId: unknown): [id: number, partner: Partner] {
  const id = key(tempId);
  return [id, player.user[user.heroData][id] ?? refuse('noHero')];
}

function artifactOf(player: Player, { tempId, armsId }: { tempId?: unknown; armsId?: unknown }) {
  const [id, partner] = partnerOf(player, tempId);
  const row = rowOf('t_heroArms', key(armsId));
  // An artifact of another partner is refused just like an unknown one.
  return { row: row?.heroId === id ? row : refuse('paramsError'), artifacts: partner[place.artifacts] };
}

/**
 * An artifact's needItems is one flat pair, while pay takes a list of pairs.
 */
const payPair = (player: Player, [item, count]: readonly number[] = []): void => player.pay([[item, count]]);

const answer = (player: Player, about: number) => ({
  [userData]: { [user.heroData]: player.user[user.heroData] },
  [extData]: about,
});

/** Star skills, intimacy and pledge. */
const bondsOf = (id: number, partner: Partner): Pairs => [
  ...Object.values(partner[place.skills]).flatMap((skill) => rowOf('t_talismanSkill', skill)?.effect ?? []),
  ...(rowOf('t_heroGift', partner[place.intimacy])?.properties ?? []),
  ...((partner[place.pledge] && rowOf('t_heroPledge', id)?.properties) || []),
];

/**
 * Each artifact is [level row id, worn flag]. The flag is not read here, so an artifact adds its
 * properties whether it is worn or not.
 */
const armsOf = (partner: Partner): Pairs =>
  Object.values(partner[place.artifacts]).flatMap(([level]) => {
    const { propertys = [], skillPropertys = [] } = rowOf('t_heroArmsLvl', level) ?? {};
    return [...propertys, ...skillPropertys];
  });

/** All partners of a job strengthen its hero, whichever of them fights. */
function partnersOfHero(player: Player, record: HeroRecord) {
  // The job comes from the partner now fighting. Choosing another one requires the same job, so
  // the group stays the same.
  const job = rowOf('t_hero', record[hero.tempId])?.job;
  return owned(player).filter(([id]) => rowOf('t_hero', id)?.job === job);
}

function raiseStar(id: number, partner: Partner): void {
  // The row is read for the old star and the skill is stored under the new one: at star 2 the row
  // of star 2 is used, and its skill goes to skills[3]. The caller must make sure that the row
  // exists.
  const { skillId } = rowOf('t_heroStar', partnerStarId(id, partner[place.star]++))!;
  if (skillId) partner[place.skills][partner[place.star]] = skillId;
}

const deeds = {
  rarePartners: {
    task: task.heroSkinSSRNum,
    reached: (player) =>
      owned(player).filter(([id]) => (rowOf('t_hero', id)?.talismanstar ?? 0) >= SSR).length,
  },
  partnerStars: {
    task: task.heroStar,
    reached: (player) => Math.max(...owned(player).map(([, one]) => starOf(one))),
  },
  intimacy: {
    entrust: entrust.intimacy,
    reached: (player) =>
      Math.max(...owned(player).map(([, one]) => rowOf('t_heroGift', one[place.intimacy])?.level ?? 0)),
  },
  artifacts: {
    entrust: entrust.activateHeroArms,
    reached: (player) => owned(player).flatMap(([, one]) => Object.keys(one[place.artifacts])).length,
  },
} satisfies Deeds;

/** Who fights for a job, and how partners grow. */
export const partners: Feature = {
  deeds,

  appraisedIn: dsConsts.HeroEntity.partnerCombat,
  properties: (player, record) =>
    partnersOfHero(player, record).flatMap(([id, one]) => [...bondsOf(id, one), ...armsOf(one)]),

  follow(call) {
    // Items come first: if an earned partner joined before his item was unpacked, the item would
    // turn into sand.
    unpackPartners(call, itemGetTypeKey.copy);
    welcomeEarned(call);
  },

  career(player, { level, isRich }) {
    for (const [id, partner] of owned(player)) {
      // Level 100 gives 2 stars, and from level 160 on the limit is 4. Stars rise one by one so
      // that the skill of each is added.
      while (partner[place.star] < Math.min(4, Math.floor(level / 40))) raiseStar(id, partner);
    }
    if (isRich) player.give(PARTNER_GOODS.map((id) => [id, 5000]));
  },

  answers: {
    a_hero_saveHeroTmpId({ player }, { hid, tid }) {
      const record = heroOf(player, hid);
      const [id] = partnerOf(player, tid);
      if (rowOf('t_hero', id)?.job !== rowOf('t_hero', record[hero.tempId])?.job) refuse('paramsError');
      record[hero.tempId] = id;
      strengthen(player);
      return record;
    },

    a_talisman_upHeroStar({ player }, { tempId }) {
      const [id, partner] = partnerOf(player, tempId);
      // The row of the current star holds the price of the next; no row means there is none.
      const row = rowOf('t_heroStar', partnerStarId(id, partner[place.star])) ?? refuse('lvlMaxed');
      player.pay(row.needItems as Goods);
      raiseStar(id, partner);
      return answer(player, id);
    },

    a_talisman_giveGiftToHero({ player }, { tempId }) {
      const [id, partner] = partnerOf(player, tempId);
      const current = rowOf('t_heroGift', partner[place.intimacy]);
      // intimacy holds a row id, not a level. Without a row the first gift leads to the partner's
      // level 1 row; later gifts follow nextId until it ends.
      const next = current
        ? rowOf('t_heroGift', current.nextId ?? 0)
        : rowsOf('t_heroGift').find(({ heroId, level }) => heroId === id && level === 1);
      if (!next) refuse('lvlMaxed');
      // Here the price stands in the row being reached, unlike the stars, which take it from the
      // current row.
      player.pay(next.cost as Goods);
      partner[place.intimacy] = next.id;
      return answer(player, id);
    },

    a_talisman_activeForever({ player }, { tempId }) {
      const [id, partner] = partnerOf(player, tempId);
      const { level = 0, cost } = rowOf('t_heroPledge', id)!;
      if (partner[place.pledge]) refuse('isActivate');
      if ((rowOf('t_heroGift', partner[place.intimacy])?.level ?? 0) < level) refuse('heartLvlUnenough');
      player.pay(cost as Goods);
      partner[place.pledge] = 1;
      return answer(player, id);
    },

    a_user_heroArmsActivate({ player }, wish) {
      const { row, artifacts } = artifactOf(player, wish);
      if (row.id in artifacts) refuse('isActivate');
      payPair(player, row.needItems);
      // The artifact's own id doubles as the id of its first level row; 0 means not worn.
      artifacts[row.id] = [row.id, 0];
      return answer(player, row.id);
    },

    a_user_heroArmsUpgrade({ player }, wish) {
      const { row, artifacts } = artifactOf(player, wish);
      const artifact = artifacts[row.id] ?? refuse('noAchieve');
      const { lvl = 0, needItems } = rowOf('t_heroArmsLvl', artifact[0])!;
      // An upgrade moves to the next row id, which may already belong to another artifact. After
      // lvl 10, a row with lvl 1 is not the 11 expected and ends the upgrade.
      if (rowOf('t_heroArmsLvl', artifact[0] + 1)?.lvl !== lvl + 1) refuse('lvlMaxed');
      payPair(player, needItems);
      artifact[0]++;
      return answer(player, row.id);
    },

    a_user_heroArmsDress({ player }, wish) {
      const { row, artifacts } = artifactOf(player, wish);
      (artifacts[row.id] ?? refuse('noAchieve'))[1] = flag(wish.isDress);
      return answer(player, row.id);
    },
  },
};
