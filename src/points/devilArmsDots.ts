/*
 * Lights the dots of the devil arms from checks of the hero manager, split into a growth set and
 * an engraving set. A list tells one flag for each arm, and the buttons above reduce the same
 * flags to a single yes. Dots for one action run a single check on the arm that the screen names.
 */
import { id_c_open } from '../defs/tables/rowIds';
import { checkOpen, type DotTable, type Part } from './dots';
import { heroes } from './heroes';

const GROWTH = [
  'checkAffixExtend',
  'checkDevilArmsDeformed',
  'checkDevilArmsUp',
  'checkDevilArmsUpGrade',
] as const;
const ENGRAVING = ['checkDevilArmsAffix'] as const;

type Check = (typeof GROWTH | typeof ENGRAVING)[number];

/** For each of the arms, whether any check succeeds; none does for those that the player has not got. */
const eachPasses = (checks: readonly Check[]) => (): boolean[] =>
  heroes()
    .getDevilArmsList()
    .map(({ id }) => checks.some((check) => heroes()[check](Number(id)).success));

/**
 * The opening is tested first, so a closed feature runs no check at all. The two lists are told
 * without this test; only their isLit passes through here.
 */
const somePass = (checks: readonly Check[]) => (): boolean =>
  checkOpen(id_c_open.devilArm) && eachPasses(checks)().includes(true);

const onePasses =
  (check: Check): Part =>
  ({ armsId }: { armsId: number }) =>
    heroes()[check](armsId).success;

/** The devil arms and their affixes. */
export const devilArmsDots = {
  rd_devilGroup1: { tells: { rd_devilArms: somePass(GROWTH), rd_devilAffixEdit: somePass(ENGRAVING) } },
  rd_devilGroup2: {
    tells: {
      rd_devilAffixExtend: onePasses('checkAffixExtend'),
      rd_devilDeformed: onePasses('checkDevilArmsDeformed'),
      rd_devilUpOne: onePasses('checkDevilArmsUp'),
      rd_devilUpAll: onePasses('checkDevilArmsUp'),
      rd_devilUpGrade: onePasses('checkDevilArmsUpGrade'),
    },
  },
  rd_devilArmsList: { tells: { rd_devilArmsList: eachPasses(GROWTH) }, isLit: somePass(GROWTH) },
  rd_devilAffixList: { tells: { rd_devilAffixList: eachPasses(ENGRAVING) }, isLit: somePass(ENGRAVING) },
} satisfies DotTable;
