/*
 * Turns what the partner model reports into dots for heroes, artifacts and newly joined heroes.
 * Small checks for one hero or artifact are joined into partnerHasNews and artifactHasNews, which
 * serve both the flags of the list rows and the single answer of isLit. The tabs of
 * rd_partnerGroup1 get theirs through any(). Reading the new-hero dots uses the news up, so the
 * tab above must be answered by a check that leaves it in place.
 */
import { CommonState } from '../defs/consts/states';
import { type HeroJob, heroJobKey } from '../defs/enums/heroes';
import { getItemKeys, type Row } from '../defs/tables/access';
import { cfg_t_heroArms, t_hero_job } from '../defs/tables/columns';
import { id_c_open as opening } from '../defs/tables/rowIds';
import { hasJobNews, takeJobNews } from '../model/partner/jobNews';
import { player } from '../model/player';
import { any, checkOpen, type DotTable } from './dots';
import { heroes } from './heroes';

const STARS_FROM = 20;
const NEW_JOBS_FROM = 25;

/** 0 or none stands for all jobs. */
interface AboutJob {
  job?: number;
}

const canStar = (heroId: number): boolean =>
  player().getLvl() >= STARS_FROM && heroes().checkHeroStarCompose(heroId);
const canGift = (heroId: number): boolean => heroes().checkHeroSendGift(heroId).success;
const canPledge = (heroId: number): boolean => heroes().checkHeroActivePledge(heroId).success;
const canBond = (heroId: number): boolean =>
  checkOpen(opening.partnerPledge) && (canGift(heroId) || canPledge(heroId));

/**
 * The flags keep the order of the biography list, because chapter() picks one by its place.
 */
const claimable = (heroId: number): boolean[] =>
  heroes()
    .getHeroBiographyList(heroId)
    .map(({ state }) => state === CommonState.partner_task_can);
/**
 * An index beyond the list gives false: with two biographies, chapter(2) reads undefined.
 */
const chapter =
  (index: number) =>
  (heroId: number): boolean =>
    claimable(heroId)[index] ?? false;
const canRead = (heroId: number): boolean =>
  checkOpen(opening.partnerBiography) && claimable(heroId).includes(true);

const canActivate = (aid: number): boolean => heroes().checkArtifactActive(aid).success;
const canUpgrade = (aid: number): boolean => heroes().checkArtifactUpgrade(aid).success;

const partnerHasNews = (heroId: number): boolean => canStar(heroId) || canRead(heroId) || canBond(heroId);
const artifactHasNews = (aid: number): boolean => canActivate(aid) || canUpgrade(aid);

/**
 * Filtering comes before the flags are made, so the dots line up with the rows of the chosen job
 * and not with the full list.
 */
const ofJob = <T extends { heroCfg: Row<'t_hero'> }>(list: readonly T[], { job }: AboutJob): T[] =>
  list.filter(({ heroCfg }) => !job || heroCfg[t_hero_job] === job);

const showsNewJobs = (): boolean => player().getLvl() >= NEW_JOBS_FROM;
/**
 * Below level 25 it returns undefined before takeJobNews runs, so the news is kept until the level
 * is reached. From then on the first reading gives true and the next one false.
 */
const newHero = (job: HeroJob) => (): boolean | undefined => (showsNewJobs() ? takeJobNews(job) : undefined);

export const partnerDots = {
  rd_partnerGroup1: {
    tells: {
      rd_partnerHero: any('rd_partnerHeroList'),
      rd_partnerFight: any('rd_partnerGroup2'),
      rd_partnerWeapon: any('rd_partnerArtifactList'),
    },
  },
  rd_partnerHeroList: {
    tells: {
      rd_partnerHeroList: (about: AboutJob) =>
        ofJob(heroes().getHeroList(false), about).map(({ heroId }) => partnerHasNews(heroId)),
    },
    isLit: () => Object.keys(heroes().heroSkin).some((heroId) => partnerHasNews(Number(heroId))),
  },
  rd_partnerGroup2: {
    tells: {
      rd_jobNewHero1: newHero(1),
      rd_jobNewHero2: newHero(2),
      rd_jobNewHero3: newHero(3),
      rd_jobNewHero4: newHero(4),
    },
    // hasJobNews only looks. With takeJobNews here, lighting the tab would use up the dot of the
    // job inside it.
    isLit: () => showsNewJobs() && Object.values(heroJobKey).some(hasJobNews),
  },
  rd_partnerArtifactList: {
    tells: {
      rd_partnerArtifactList: (about: AboutJob) =>
        ofJob(heroes().getArtifactList(), about).map(({ id }) => artifactHasNews(id)),
    },
    isLit: () => getItemKeys(cfg_t_heroArms).some((aid) => artifactHasNews(Number(aid))),
  },
  rd_heroDetailGroup1: {
    tells: { rd_heroDetailUpStar: canStar, rd_heroDetailBiography: canRead, rd_heroDetailPledge: canBond },
  },
  rd_heroUpStar: canStar,
  rd_heroBiographyGroup1: {
    tells: { rd_heroBiography1: chapter(0), rd_heroBiography2: chapter(1), rd_heroBiography3: chapter(2) },
    isLit: canRead,
  },
  rd_heroBiographyUnlock: ({ heroId, index }: { heroId: number; index: number }) => chapter(index)(heroId),
  rd_heroPledgeGroup1: { tells: { rd_heroSendGift: canGift, rd_heroPledgeHeart: canPledge } },
  rd_heroPledgeActive: canPledge,
  rd_artifactGroup1: { tells: { rd_artifactActive: canActivate, rd_artifactUpgrade: canUpgrade } },
} satisfies DotTable;
