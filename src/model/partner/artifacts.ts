/*
 * Lists the artifacts, builds the page of a single one, and sends the wishes to activate, upgrade
 * or wear them. The tables say which partner owns an artifact, and the partner's record says how
 * far it has come: an entry exists once the artifact is active, with the id of its level row first
 * and the worn flag second. Activating and upgrading are checked here before the request goes out.
 * Their answers publish the page again, while the answer to wearing stores the partners and
 * publishes the hero map.
 */
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, getItemKeys, type Row } from '../../defs/tables/access';
import {
  cfg_t_hero,
  cfg_t_heroArms,
  cfg_t_heroArmsLvl,
  t_heroArms_heroId,
  t_heroArms_id,
  t_heroArms_needItems,
  t_heroArmsLvl_lvl,
  t_heroArmsLvl_needItems,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import type { Cost } from '../../rules/item/costs';
import { type Artifact, partnerPlace } from '../../rules/partner';
import { allows, type CheckResult, needOf, type Obstacle, resultOf, shortOf } from '../check';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { type AboutPartner, checkPartner, storePartners } from './partners';

type Level = Row<'t_heroArmsLvl'>;

interface ArtifactRows {
  heroCfg: Row<'t_hero'>;
  artCfg: Row<'t_heroArms'>;
  state: number;
}

export interface ListedArtifact extends ArtifactRows {
  id: number;
  combat: number;
}

/**
 * Before activation there is no current level, and the next one is the first. At the last level
 * both the next level and the needed items are null.
 */
export interface ArtifactPage extends ArtifactRows {
  aid: number;
  artKeys: number[];
  isMax: boolean;
  curArtLvCfg: Level | null;
  nextArtLvCfg: Level | null;
  /** Of the activation, or of the next level. */
  needItems: Cost | null;
}

interface Wish extends AboutPartner {
  armsId: number;
}

const ownerOf = (row: Row<'t_heroArms'>): number => row[t_heroArms_heroId] ?? 0;

/**
 * Undefined in two cases: the partner is not owned, or he is but the artifact is not active.
 * artifactPage tells them apart by looking for the partner once more.
 */
const entryOf = (heroes: HeroManagerEntity, row: Row<'t_heroArms'>): Artifact | undefined =>
  heroes.getSkinById(ownerOf(row))?.[partnerPlace.artifacts]?.[row[t_heroArms_id]];

/**
 * The assertion relies on each artifact row naming a hero that exists in the hero table.
 */
const rowsOfArtifact = (artCfg: Row<'t_heroArms'>) => ({
  artCfg,
  heroCfg: getItemById(cfg_t_hero, ownerOf(artCfg))!,
});

const levelAt = (rowId: number): Level | null => getItemById(cfg_t_heroArmsLvl, rowId);

/**
 * The cost is one flat pair, item and then count, not a list of pairs like the cost of a partner's
 * star.
 */
const lacks = ([item, count]: readonly number[] = []): Obstacle | undefined => shortOf(item, count);

/**
 * Refuses an unknown artifact first, then a missing partner, and asks the callback last. The
 * callback can therefore count on an owned partner, but the entry it gets may still be undefined.
 */
function check(
  heroes: HeroManagerEntity,
  aid: number,
  obstacle: (row: Row<'t_heroArms'>, entry: Artifact | undefined) => Obstacle | undefined,
): CheckResult {
  const row = getItemById(cfg_t_heroArms, aid);
  if (!row) return resultOf([code.paramsError]);
  return checkPartner(heroes, ownerOf(row), () => obstacle(row, entryOf(heroes, row)));
}

export class Artifacts {
  /**
   * Active artifacts are sorted by the number of their state, highest first, and then by id, so
   * the order depends on the values in CommonState. Worn artifacts are not marked here; they count
   * as active.
   */
  getArtifactList(this: HeroManagerEntity): ListedArtifact[] {
    return findItems(cfg_t_heroArms, () => true)
      .map((row): ListedArtifact => {
        const id = row[t_heroArms_id];
        const state = entryOf(this, row) ? CommonState.arms_active : CommonState.arms_disactive;
        return { id, ...rowsOfArtifact(row), state, combat: this.calHeroArmsCombat(id) };
      })
      .sort((a, b) => b.state - a.state || a.id - b.id);
  }

  checkArtifactActive(this: HeroManagerEntity, aid: number): CheckResult {
    // An active artifact is refused before its cost is looked at.
    return check(this, aid, (row, entry) => (entry ? [code.isActivate] : lacks(row[t_heroArms_needItems])));
  }

  checkArtifactUpgrade(this: HeroManagerEntity, aid: number): CheckResult {
    return check(this, aid, (_, entry) => {
      // Has to come first, since the level is read from the entry. The price of a step stands in
      // the row of the level it starts from, not in the row it leads to.
      if (!entry) return [code.noAchieve];
      return levelAt(entry[0] + 1) ? lacks(levelAt(entry[0])?.[t_heroArmsLvl_needItems]) : [code.lvlMaxed];
    });
  }
}

const costOfPair = ([item, count]: readonly number[] = []): Cost => ({
  items: { [item]: needOf(item, count) },
});

function artifactPage(heroes: HeroManagerEntity, { aid }: { aid: number }): ArtifactPage | undefined {
  const row = getItemById(cfg_t_heroArms, aid);
  if (!row) return undefined;
  // The keys are turned into numbers so that they can be compared with aid.
  const page = { ...rowsOfArtifact(row), aid, artKeys: getItemKeys(cfg_t_heroArms).map(Number) };
  const entry = entryOf(heroes, row);
  if (!entry) {
    // Without an entry it still matters whether the partner is there: if so the artifact is merely
    // inactive, otherwise its hero is missing.
    const state = heroes.getSkinById(ownerOf(row)) ? CommonState.arms_disactive : CommonState.arms_nothero;
    // The first level has the artifact's own id as its row id, which is why aid is looked up among
    // the levels. The cost comes from the artifact's row, as no level has been reached yet.
    return {
      ...page,
      state,
      isMax: false,
      curArtLvCfg: null,
      nextArtLvCfg: levelAt(aid),
      needItems: costOfPair(row[t_heroArms_needItems]),
    };
  }
  const [rowId, isWorn] = entry;
  // The levels of one artifact stand in consecutive rows, so the next is one id further. From
  // level 10, a following row of level 11 is a real next level, while level 1, or no row at all,
  // which counts as 0, means that the top is reached.
  const [current, next] = [levelAt(rowId), levelAt(rowId + 1)];
  // The row behind the last level may be the first of another artifact.
  const isMax = (next?.[t_heroArmsLvl_lvl] ?? 0) <= (current?.[t_heroArmsLvl_lvl] ?? 0);
  return {
    ...page,
    state: isWorn ? CommonState.arms_wear : CommonState.arms_active,
    isMax,
    curArtLvCfg: current,
    nextArtLvCfg: isMax ? null : next,
    needItems: isMax ? null : costOfPair(current?.[t_heroArmsLvl_needItems]),
  };
}

/**
 * The answer gives the artifact's id in extData, and the page is built afresh from the partner's
 * record.
 */
const showAgain = (heroes: HeroManagerEntity, answer: PlainRecord = {}): void =>
  heroes.publish('cp_partnerArtifactDetail', { aid: Number(answer[dsConsts.ExUserData.extData]) });

/** Each artifact belongs to one partner, and dresses him while it is worn. */
export const artifacts = {
  values: {
    cp_partnerArtifactList: (heroes: HeroManagerEntity): ListedArtifact[] => heroes.getArtifactList(),
    cp_partnerArtifactDetail: artifactPage,
  },

  commands: {
    // The check needs just the artifact, since its owner comes from the table; heroId is passed on
    // to the server as tempId.
    [cmdID.artifactActivate]: (heroes: HeroManagerEntity, { heroId: tempId, armsId }: Wish): void => {
      if (allows(heroes, heroes.checkArtifactActive(armsId)))
        heroes.ask(cmdID.artifactActivate, 'a_user_heroArmsActivate', { tempId, armsId });
    },
    [cmdID.artifactUpgrade]: (heroes: HeroManagerEntity, { heroId: tempId, armsId }: Wish): void => {
      if (allows(heroes, heroes.checkArtifactUpgrade(armsId)))
        heroes.ask(cmdID.artifactUpgrade, 'a_user_heroArmsUpgrade', { tempId, armsId });
    },
    // Sent as it is, without a check on this side.
    [cmdID.artifactWear]: (
      heroes: HeroManagerEntity,
      wish: { tempId: number; armsId: number; isDress: boolean },
    ): void => heroes.ask(cmdID.artifactWear, 'a_user_heroArmsDress', wish),
  },

  answers: {
    [cmdID.artifactActivate]: showAgain,
    [cmdID.artifactUpgrade]: showAgain,
    [cmdID.artifactWear]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): void => {
      // Stored first, so that the map is published with the new records.
      storePartners(heroes, answer);
      // Otherwise the field would show the old clothes until the next battle.
      heroes.publishHeroMap();
    },
  },
} satisfies Feature<'heroManagerEntity'>;
