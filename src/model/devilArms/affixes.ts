/*
 * Builds the views of the affixes that devil arms wear, and sends and answers the requests that
 * change them. Worn affixes are ids at place 2 of the arms' record, spare ones are items in the
 * bag; both are joined with table rows into fresh objects for the views. The checks read the same
 * record, and one of them also guards the extend command. Answers that carry a hero change it
 * before anything is published, because the views are worked out from the hero.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { bagTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, iterItems, type Row } from '../../defs/tables/access';
import {
  cfg_t_affix,
  cfg_t_affixRes,
  cfg_t_item,
  cfg_t_magicKing,
  cfg_t_skill,
  cfg_t_talismanSkill,
  t_affix_affixResId,
  t_affix_color,
  t_affix_job,
  t_affixRes_needAffixes,
  t_item_bagTag,
  t_magicKing_job,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import { FIGHTS } from '../../rules/suits';
import { readNumbers } from '../../rules/text/parameters';
import { allows, resultOf } from '../check';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { subjectOf } from '../hero/steps';
import { affixSlots, armsExtension, armsParameter, devilArm, SET_SKILLS } from './worn';

export interface Affix {
  id: number;
  affixResCfg: Row<'t_affixRes'> | null;
  itemInfo: Row<'t_item'> | null;
  affixCfg: Row<'t_affix'>;
}

export type SetSkill =
  | { chartType: typeof FIGHTS; skillCfg: Row<'t_skill'> | null }
  | { chartType: 1; skillCfg: Row<'t_talismanSkill'> | null };

export interface AffixSet {
  affixResCfg: Row<'t_affixRes'>;
  affixArr: { affixCfg: Row<'t_affix'>; itemCfg: Row<'t_item'> | null }[];
  /** For 2, 5 and 8 of its affixes. */
  skills: (SetSkill | null)[];
}

export interface WornSet extends AffixSet {
  hasAffixIdArr: number[];
}

const bag = () => Game.getEntity('bagEntity');
const kernel = (): number => Number(armsParameter(6));
const jobOf = (armsId: number): number => getItemById(cfg_t_magicKing, armsId)?.[t_magicKing_job] ?? 0;
const setSizes = (): string[] => readNumbers(armsParameter(5)).map(String);
const colourOf = ({ affixCfg }: Affix): number => affixCfg[t_affix_color] ?? 0;

function affixOf(id: number): Affix {
  // The id must have a row in t_affix: the next line reads a column of it, so an unknown id
  // throws. The set and the item may be missing and are then null.
  const affixCfg = getItemById(cfg_t_affix, id)!;
  const affixResCfg = getItemById(cfg_t_affixRes, affixCfg[t_affix_affixResId] ?? 0);
  return { id, affixResCfg, itemInfo: getItemById(cfg_t_item, id), affixCfg };
}

/** By ascending id. */
const inBag = (): Affix[] =>
  Object.keys(bag().bag)
    .filter((id) => getItemCfg(id)[t_item_bagTag] === bagTypeKey.affix)
    .map((id) => affixOf(Number(id)));

/** Whether the arms of a job can wear an affix. */
export const fitsJob = ({ [t_affix_job]: own }: Row<'t_affix'>, job: number | undefined): boolean =>
  !own || !job || own === job;

/**
 * The cell's second number chooses the table: FIGHTS looks in t_skill, anything else in
 * t_talismanSkill. An absent cell or an id of 0 gives null, which keeps its place in a set's list
 * of skills.
 */
function skillOf([id, kind]: readonly number[] = []): SetSkill | null {
  if (!id) return null;
  return kind === FIGHTS
    ? { chartType: FIGHTS, skillCfg: getItemById(cfg_t_skill, id) }
    : { chartType: 1, skillCfg: getItemById(cfg_t_talismanSkill, id) };
}

/**
 * SET_SKILLS has integer keys, which JavaScript walks in ascending order, so place 0 of skills
 * belongs to 2 affixes, place 1 to 5 and place 2 to 8.
 */
const setOf = (affixResCfg: Row<'t_affixRes'>): AffixSet => ({
  affixResCfg,
  affixArr: (affixResCfg[t_affixRes_needAffixes] ?? [])
    .map(affixOf)
    .map(({ affixCfg, itemInfo }) => ({ affixCfg, itemCfg: itemInfo })),
  skills: Object.values(SET_SKILLS).map((column) => skillOf(affixResCfg[column])),
});

function editOf(heroes: HeroManagerEntity, { armsId }: { armsId: number }) {
  const armsData = devilArm(heroes, armsId);
  if (!armsData) return undefined;
  const worn = armsData[2] ?? [];
  // An id that is both worn and in the bag is listed once, as worn.
  const spare = inBag().filter(({ id }) => !worn.includes(id));
  // Worn affixes lead in the order of the record, then spare ones from the highest colour down.
  // The sort is stable, so equal colours stay by ascending id: with 7 worn and 3, 5 and 9 spare in
  // colours 1, 2 and 2, the list runs 7, 5, 9, 3.
  const curAffixList = [...worn.map(affixOf), ...spare.sort((a, b) => colourOf(b) - colourOf(a))].map(
    (affix) => Object.assign(affix, { curJob: jobOf(armsId), isSelect: worn.includes(affix.id) }),
  );
  return { armsId, armsData, curAffixList, maxAffixCount: affixSlots(armsData) };
}

function extensionFor(heroes: HeroManagerEntity, { armId }: { armId: number }) {
  const arms = devilArm(heroes, armId);
  if (!arms) return undefined;
  // All three figures follow from the number of kernels in the record; an undefined `next` is what
  // checkAffixExtend refuses.
  const { steps, left, next } = armsExtension(arms);
  return {
    useItemNum: left,
    increaseCizhuiNum: steps,
    curMaxNum: next,
    itemCfg: getItemById(cfg_t_item, kernel())!,
    itemNum: bag().getItemNum(kernel()),
  };
}

function setsFor(heroes: HeroManagerEntity, { armId }: { armId: number }) {
  const arms = devilArm(heroes, armId);
  if (!arms) return undefined;
  const sets: WornSet[] = [];
  iterItems(cfg_t_affixRes, (row) => {
    const hasAffixIdArr = (arms[2] ?? []).filter((id) => row[t_affixRes_needAffixes]?.includes(id));
    sets.push({ ...setOf(row), hasAffixIdArr });
  });
  // Sets with the most worn affixes come first; ties keep the order in which the table was walked.
  // Sets with none worn stay in the list.
  sets.sort((a, b) => b.hasAffixIdArr.length - a.hasAffixIdArr.length);
  return { armsId: armId, affixResArr: sets, skillNeedAffixNumArr: setSizes() };
}

/** The hero model's questions about affixes. */
export class Affixes {
  checkAffixIsWear(this: HeroManagerEntity, armsId: number, affixId: number): boolean {
    return devilArm(this, armsId)?.[2]?.includes(affixId) ?? false;
  }

  checkAffixExtend(this: HeroManagerEntity, armsId: number): CheckResult {
    const arms = devilArm(this, armsId);
    if (!arms) return resultOf([code.noCareer]);
    if (armsExtension(arms).next === undefined) return resultOf([code.systemError]);
    // The bag is asked last, so a missing kernel is reported only when there is something left to
    // extend.
    return resultOf(bag().existItem(kernel()) ? undefined : [code.noItem]);
  }

  /** Whether the arms have a free slot and the bag holds something for it. */
  checkDevilArmsAffix(this: HeroManagerEntity, armsId: number): CheckResult {
    const arms = devilArm(this, armsId);
    if (!arms) return resultOf([code.noCareer]);
    const worn = arms[2] ?? [];
    // A job of 0 on either side fits everything, so only two different jobs exclude each other.
    const fits = ({ id, affixCfg }: Affix): boolean => !worn.includes(id) && fitsJob(affixCfg, jobOf(armsId));
    // Apart from missing arms this gives no reason, just yes or no: 3 worn with 4 slots passes if
    // the bag has one fitting affix that is not worn yet.
    return { success: worn.length < affixSlots(arms) && inBag().some(fits) };
  }
}

/** What devil arms wear in their slots. */
export const affixes = {
  values: {
    cp_affixEdit: editOf,
    // inBag makes new objects on each call, so the count can be put on them and the sort done in
    // place without touching the tables or the bag.
    cp_affixBreak: (_heroes: HeroManagerEntity) => ({
      affixList: inBag()
        .sort((a, b) => colourOf(a) - colourOf(b))
        .map((affix) => Object.assign(affix, { count: bag().getItemNum(affix.id) })),
      jiecaoNum: bag().getItemNum(Number(armsParameter(0))),
    }),
    cp_affixExt: extensionFor,
    cp_affixCompose: setsFor,
    cp_affixDetail: (_heroes: HeroManagerEntity, { affixId }: { affixId: number }) => {
      const { affixCfg, itemInfo, affixResCfg } = affixOf(affixId);
      // Stays null for an affix whose set has no row.
      const affixResData = affixResCfg && setOf(affixResCfg);
      return { t_affix: affixCfg, t_item: itemInfo, affixResData, skillNeedAffixNumArr: setSizes() };
    },
  },

  commands: {
    [cmdID.affixEdit]: (
      heroes: HeroManagerEntity,
      wish: { magicKingId: number; affixArr: readonly number[] },
    ) => heroes.ask(cmdID.affixEdit, 'a_hero_kingAffixEdit', wish),
    [cmdID.affixReset]: (heroes: HeroManagerEntity, { magicKingId }: { magicKingId: number }) =>
      heroes.ask(cmdID.affixReset, 'a_hero_resetAffix', { magicKingId }),
    [cmdID.affixBreak]: (heroes: HeroManagerEntity, { affixArr }: { affixArr: readonly number[] }) =>
      heroes.ask(cmdID.affixBreak, 'a_hero_affixDecompose', { affixArr }),
    [cmdID.affixExtend]: (heroes: HeroManagerEntity, { armsId }: { armsId: number }) => {
      // A refused check ends here, before any request is sent.
      if (!allows(heroes, heroes.checkAffixExtend(armsId))) return;
      heroes.ask(cmdID.affixExtend, 'a_hero_addAffixLimit', { magicKingId: armsId, count: 1 });
    },
  },

  answers: {
    [cmdID.affixEdit]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): { data: PlainRecord } => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_affixEdit', { armsId: subjectOf(answer) });
      heroes.publish('cp_devilArmsList');
      // Some bosses open with the energy of the arms.
      heroes.userEntity.autoFollowBoss();
      return { data: answer };
    },
    [cmdID.affixReset]: (heroes: HeroManagerEntity, answer?: PlainRecord): void => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_devilArmsList');
    },
    [cmdID.affixBreak]: (heroes: HeroManagerEntity): void => {
      heroes.publish('cp_affixBreak');
      heroes.publish('cp_devilArmsList');
    },
    [cmdID.affixExtend]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_affixExt', { armId: subjectOf(answer) });
      heroes.publish('cp_devilArmsList');
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
