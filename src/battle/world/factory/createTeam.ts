/*
 * Puts teams of heroes on the battle map: the player's own, another player's, a team of copies
 * that passes for another player's, and a single walker for the city square. The team builders
 * share one pattern: the first hero in the list becomes the leader, and those after him are
 * created with him as their leader, so the order of the list decides who leads. The own team is
 * read from the hero manager anew at each call. checkMyTeam either refreshes the roles that stand
 * on the map or clears them and goes through createMyTeam again.
 */
import { Game } from '../../../core/app/Game';
import type { PlainRecord } from '../../../core/base/values';
import type { Entity } from '../../../core/ecs/Entity';
import { type Direction, EGroup, EType } from '../../../defs/enums/world';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getClothByTempId } from '../../../defs/util/rowReaders';
import { random } from '../../../platform/clock/random';
import type { Point } from '../../../platform/node/geometry';
import { OWN } from '../../../defs/consts/world';
import { type BarNames, CNameRender } from '../bars/CNameRender';
import { battlefield } from '../battlefield';
import { createNewEnemy, type PlayerInfo } from '../../../model/hero/record/createNewEnemy';
import { HeroEntity } from '../../../model/hero/record/HeroEntity';
import {
  type FightData,
  type HeroRecord,
  lookPlace,
  type OtherData,
} from '../../../model/hero/record/records';
import { type EntityInfo, RoleWorld } from '../RoleWorld';
import { roleOf } from '../fight/componentsOf';
import { addCompanions } from './createCompanion';
import { createNameView } from './createNameView';
import { type Cloth, createEnemyRole, createFellowRole, createMainRole, type RoleManner } from './createRole';

type Place = Readonly<Point>;

/** Another player, as the battle service and the city tell of him. */
export interface PlayerRecord extends PlayerInfo, EntityInfo {
  id: number | string;
  /** What the fields of `dsConsts.ShowHeroData` hold. */
  data: { v: Readonly<PlainRecord> };
  /**
   * Matched to heroes by id and not by position in the list; a hero without an entry gets the
   * place 0, 0.
   */
  posArr: readonly { id: number | string; x: number; y: number; dir?: Direction }[];
}

const SHOW = dsConsts.ShowHeroData;
const CITY = dsConsts.WSRoleData;
const USER = dsConsts.UserEntity;

/** Where the people of the city stand around. */
const SQUARE = { x: 960, y: 1160, reach: 200 };

const fightList = (): HeroEntity[] => Game.getEntity('heroManagerEntity').getFightList();

/** Puts the player's heroes on the map anew, behind their first one or behind a given leader. */
export function createMyTeam(position: Place, leader?: Entity): Entity[] {
  // Under a given leader the heroes are friends, so clearing that group alone leaves a leader of
  // the main group standing. Without one, the old leading hero has to go as well.
  const old = RoleWorld.instance.findEntitiesByGT(leader ? EGroup.friend : OWN, EType.hero);
  for (const entity of old) RoleWorld.instance.removeEntity(entity);
  const team: Entity[] = [];
  for (const [slot, hero] of fightList().entries()) {
    // Without a given leader this is undefined for the first hero only, who then becomes the main
    // role at `position`. With one, all heroes follow and `position` is not used.
    const head = leader ?? team[0];
    const role = head ? createFellowRole(hero, head, slot) : createMainRole(hero, position);
    createNameView(role, head ? CNameRender.other : CNameRender.main);
    team.push(role);
  }
  return team;
}

/** Brings the player's heroes on the map up to date. Under another leader the team begins anew. */
export function checkMyTeam(): void {
  const team = RoleWorld.instance.findEntitiesByGroup(OWN);
  const leader = team.find(({ group }) => group === EGroup.main);
  if (!leader) {
    console.log('no main role');
    return;
  }
  const heroes = fightList();
  // Ids are compared, so a mere change of values keeps the team, while another hero at the head of
  // the list rebuilds it. A leader without hero info differs from any hero too.
  if (roleOf(leader)?.heroInfo?.id !== heroes[0]?.id) {
    for (const entity of team) RoleWorld.instance.removeEntity(entity);
    const { map } = battlefield;
    if (!map) return;
    const born = map.getCurBornPoint();
    // Raised after the point has been fetched, so this team still gets the current one.
    map.curPtIndex++;
    createMyTeam(born);
    return;
  }
  for (const [slot, hero] of heroes.entries()) {
    const role = team.map(roleOf).find((one) => one?.heroInfo?.id === hero.id);
    if (role) {
      // The new values must be in before the reset, which refills hit points from them: a role at
      // 5 whose maximum has become 2000 ends at 2000.
      role.setHeroProp(hero.props);
      role.reset();
    } else {
      createFellowRole(hero, leader, slot);
    }
  }
}

export interface TeamOptions extends RoleManner {
  isLeaderOnly?: boolean;
  /** Whether the leader's fairy and pet come along; they do unless told otherwise. */
  hasAngel?: boolean;
  hasPet?: boolean;
}

/** Puts the team of another player on the map. */
export function createEnemyRoles(player: PlayerRecord, options: TeamOptions = {}): Entity[] {
  // What remains in `manner` goes on to createEnemyRole untouched.
  const { isLeaderOnly = false, hasAngel = true, hasPet = true, ...manner } = options;
  const { v } = player.data;
  const records = (v[SHOW.heroList] ?? []) as readonly HeroRecord[];
  // Runs parallel to the hero list: the look at index 1 belongs to the second hero.
  const looks = (v[SHOW.otherDataList] ?? []) as readonly (OtherData | undefined)[];
  const fightData = (v[SHOW.fightData] ?? []) as FightData;
  const team: Entity[] = [];
  for (const [slot, record] of (isLeaderOnly ? records.slice(0, 1) : records).entries()) {
    const hero = createNewEnemy(record, fightData, looks[slot] ?? [], player);
    const leader = team[0];
    // Ids may come as text or as numbers, so '72' has to match 72.
    const place = player.posArr.find(({ id }) => String(id) === String(hero.id)) ?? { x: 0, y: 0 };
    // Only the leader wears the cloth from his record; a 0 there becomes undefined further down
    // and counts as no cloth.
    const cloth = leader ? undefined : (hero.otherData[lookPlace.cloth] as Cloth);
    const role = createEnemyRole(hero, {
      ...manner,
      leader,
      slot,
      position: place,
      cloth: cloth || undefined,
    });
    role.set('info', player);
    role.set('heroId', hero.id);
    if (!leader) addCompanions(hero, role, place, hasAngel ? angelOf(hero) : 0, hasPet);
    team.push(role);
  }
  return team;
}

const angelOf = (hero: HeroEntity): Cloth => hero.otherData[lookPlace.wing] as Cloth;

/** Puts somebody on the square of the city who walks about there. */
export function createFakeRole(record: Readonly<PlainRecord>, hasAngel: boolean, hasPet: boolean): Entity {
  const user = record[CITY.userData] as Readonly<PlainRecord>;
  const look = (record[CITY.otherData] ?? []) as OtherData;
  const info = {
    name: user[USER.nickName] as string,
    id: user[USER.id] as number,
    guildId: '',
    guildName: '',
    isFake: true,
  };
  const hero = createNewEnemy(
    record[CITY.hero] as HeroRecord,
    record[CITY.fightData] as FightData,
    look,
    info,
  );
  // A look without a cloth, or with 0, falls back to the one that belongs to the player's icon.
  const cloth = (look[lookPlace.cloth] as Cloth) || getClothByTempId(user[USER.iconId] as number);
  const { x, y, reach } = SQUARE;
  // Up to 200 pixels to each side, so x lies between 760 and 1160 and y between 960 and 1360. Role
  // and companions share this one point.
  const place = { x: x + random.whole(-reach, reach), y: y + random.whole(-reach, reach) };
  const role = createEnemyRole(hero, { position: place, cloth });
  role.set('info', info);
  addCompanions(hero, role, place, hasAngel ? angelOf(hero) : 0, hasPet);
  return role;
}

/** What heroes wear in place of their own, by job. */
export type Clothes = Readonly<Record<number, Cloth>>;

/** Fills a thin map with a team that looks like another player's: copies of the player's own heroes. */
export function createFakeTeam(position: Place, clothes?: Clothes, names?: BarNames): Entity[] {
  const team: Entity[] = [];
  // Goes through the stored records instead of the fight list, and each copy is a new HeroEntity,
  // so the player's own heroes stay untouched.
  for (const [slot, record] of Game.getEntity('heroManagerEntity').heroBaseData.entries()) {
    const hero = new HeroEntity();
    hero.init(record, true);
    const leader = team[0];
    const role = createEnemyRole(hero, { leader, slot, position, cloth: clothes?.[hero.job], isOther: true });
    // Set after creation, because createEnemyRole puts its roles among the enemies.
    role.group = EGroup.other;
    createNameView(role, leader ? CNameRender.other : CNameRender.main, names);
    team.push(role);
  }
  return team;
}
