/*
 * Gathers the dots of the other tables into the buttons of the main menu, the menus beside the
 * field and the city, and into one flag for each hero on the hero bar. Buttons pass the question
 * down by key, and those made with entry stay dark while their screen cannot be entered. The hero
 * bar picks a test from TOPICS by the number in ut and runs it for every hero; two main menu
 * buttons reuse that to learn whether some hero lights.
 */
import { Game } from '../core/app/Game';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import { id_c_open } from '../defs/tables/rowIds';
import { checkTowerStrength } from './copyDots';
import { any, checkOpen, type DotName, type DotTable, entry, type Part } from './dots';
import { heroes } from './heroes';
import { checkNobleSectionGift } from './nobleDots';

/** The topics of the bar with the heroes, and what lights a hero of it. */
const TOPICS: Readonly<Record<number, Part | undefined>> = {
  [dot.rd_heroRole]: any('rd_roleEquipList', 'rd_roleContract', 'rd_roleCrystalList', 'rd_roleGroup1'),
  [dot.rd_heroContract]: any('rd_contractGroup1'),
  // Renames ext to part, the field that the crystal check reads, and keeps the hero's index. From
  // { ext: 3, index: 1 } comes { index: 1, part: 3 }.
  [dot.rd_heroCrystal]: ({ ext, ...about }: Topic) => ask('rd_crystalBreak', { ...about, part: ext }),
  [dot.rd_heroSkill]: any('rd_skillUpgrade'),
  [dot.rd_heroRune]: any('rd_runeGroup1'),
  [dot.rd_heroAbyss]: any('rd_abyssGroup1'),
  [dot.rd_heroInherit]: any('rd_inheritEquipList'),
  [dot.rd_heroForge]: any(
    (about: Topic) => [0, 1, 2, 3, 4].some((type) => ask('rd_forgeEquipList', { ...about, type })),
    'rd_spiritList',
  ),
  [dot.rd_heroRefine]: any('rd_equipRefineList'),
  [dot.rd_heroMagicSchool]: any('rd_magicSchoolGroup1'),
  [dot.rd_heroPet]: any('rd_petGrow'),
  [dot.rd_heroFairy]: any('rd_fairyGroup1'),
  [dot.rd_heroPray]: any('rd_prayGroup1'),
};

interface Topic {
  /** Which growth the heroes are looked at for. */
  ut?: number;
  /** The part of the hero on show. */
  ext?: unknown;
}

const ask = (key: DotName, about: object): boolean => any(key)(about);

const heroDots = (about: Topic): boolean[] => {
  // A ut that has no row in TOPICS lights no hero; a missing one is looked up as 0.
  const topic = any(TOPICS[about.ut ?? 0] ?? (() => false));
  // The index is spread last, so the place in heroList replaces one that the screen may have sent.
  return heroes().heroList.map((_, index) => topic({ ...about, index }));
};
/**
 * Returns the whole list and leaves it to the surrounding any to find a true entry. All heroes are
 * checked even when the first one lights.
 */
const someHero =
  (ut: number): Part =>
  () =>
    heroDots({ ut });

/**
 * These buttons are told beside the arena and also make up the isLit of their group. A button
 * added here can light rd_homeMain; one added next to rd_homeArena cannot.
 */
const cityDots = {
  rd_homeNoble: entry('Noble', () => checkNobleSectionGift(0, false), 'rd_nobleJoin'),
  // Membership comes first, so a player without a guild causes no guild dot to be asked.
  rd_homeGuild: (about: object) =>
    Game.getEntity('guildEntity').isHaveGuild() &&
    entry('GuildMain', 'rd_guildGroup1', 'rd_guildManage')(about),
  rd_homeTower: entry('TowerMain', checkTowerStrength, 'rd_towerExplore'),
  rd_homeBoss: entry('WorldBossMain', 'rd_worldBossGroup1'),
};

/** The buttons around the field, in the city, and the bar with the heroes. */
export const menuDots = {
  rd_mainMenuGroup1: {
    always: true,
    tells: {
      rd_roleMain: any(someHero(dot.rd_heroRole), 'rd_abyssBag', 'rd_inheritBag', 'rd_devilGroup1'),
      rd_partnerMain: entry('PartnerMain', 'rd_partnerGroup1'),
      rd_forgeMain: any(someHero(dot.rd_heroForge), 'rd_spiritGroup1'),
      rd_growMain: entry('GrowMain', 'rd_growList'),
      rd_bagMain: any('rd_bagGroup1'),
      rd_shopMain: entry('ShopMain', 'rd_shopGroup1'),
    },
  },

  rd_fightLeftMenuGroup1: {
    always: true,
    tells: {
      rd_employMain: entry('EmployMain', 'rd_employSpeed', () =>
        Game.getEntity('employEntity').checkEmployReward(),
      ),
      rd_pkMain: entry('PKMain', 'rd_pkMilitaryUp'),
      rd_copyMain: entry('CopyEntrance', 'rd_copyGroup1'),
      rd_bossMain: entry('BossWar', 'rd_bossGroup'),
      // Neither city group is asked before the main city is open. The bottom one answers with its
      // isLit, so an arena fight alone leaves this button dark.
      rd_homeMain: (about) =>
        checkOpen(id_c_open.mainCity) && any('rd_cityTopMenuGroup1', 'rd_cityBottomMenuGroup1')(about),
    },
  },

  rd_fightRightMenuGroup1: {
    always: true,
    tells: {
      rd_shareAward: entry('DailyShare', 'rd_shareAward'),
      rd_mailMain: any('rd_mailReceive'),
      rd_taskMain: any('rd_taskGroup1'),
      rd_achievementMain: entry('Achievement', 'rd_achievementUp', 'rd_achievementGroup1'),
      rd_firstRecharge: any('rd_firstRecharge', 'rd_everydayRecharge'),
      rd_everydayRecharge: any('rd_everydayRecharge'),
    },
  },

  rd_cityTopMenuGroup1: {
    tells: { rd_homeSignIn: any('rd_signInList'), rd_homeGuildGift: any('rd_guildGiftList') },
  },

  rd_cityBottomMenuGroup1: {
    tells: { ...cityDots, rd_homeArena: entry('ArenaMain', 'rd_arenaFight') },
    // There are fights in the arena all day long: they do not call the player into the city.
    isLit: any(...Object.values(cityDots)),
  },

  rd_heroMenuGrup1: heroDots,
} satisfies DotTable;
