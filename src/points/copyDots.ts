import { Game } from '../core/app/Game';
import { CommonState } from '../defs/consts/states';
import { copyTypeKey as kind, type CopyType } from '../defs/enums/fights';
import { prop_PointEntity as dot } from '../defs/models/pointEntity';
import { id_c_open } from '../defs/tables/rowIds';
import { trialIds } from '../model/copy/copyCards';
import type { VipCopyRow } from '../model/copy/vipCopies';
import { any, checkOpen, type DotTable, entry, type Part } from './dots';

const copies = () => Game.getEntity('copyEntity');

export const checkTowerStrength = (): boolean => checkOpen(id_c_open.paTa) && copies().checkTowerStrength();
const checkTowerExplore = (): boolean => checkOpen(id_c_open.paTa) && copies().checkTowerDiamondExplore();

/** What calls the player into the copies that have a screen of their own. */
const CHALLENGES: { readonly [T in CopyType]?: Part } = {
  [kind.paTa]: entry('TowerMain', checkTowerStrength, checkTowerExplore),
  [kind.abyss]: entry('CopyAbyss', 'rd_copyAbyssList'),
  [kind.state]: entry('CopyExp', 'rd_copyExpList'),
  [kind.hell]: entry('CopyGold', 'rd_copyGoldList'),
};

/** The button to fight has the first dot of a row, the one to sweep the second. */
function entryDots({ open, freeNum, state }: VipCopyRow): object {
  if (!open || freeNum <= 0) return {};
  if (state === CommonState.copy_fight) return { [dot.rd_default1]: true };
  return state === CommonState.copy_sweep ? { [dot.rd_default2]: true } : {};
}

/** The maze can be entered again and again. Fishing is no copy, and its page opens at a level of its own. */
const callsToPlay = (type: CopyType): boolean =>
  type !== kind.maze && (type !== kind.fishing || checkOpen(id_c_open.fishing));

/** Everything that can be fought beside the field. */
export const copyDots = {
  rd_copyGroup1: {
    tells: {
      rd_copyChallenge: any('rd_copyChallengeList'),
      rd_copyNormal: any('rd_copyNormalList'),
      rd_copyTeam: any('rd_copyTeamList'),
    },
    // The stories for teams light only their own tab.
    isLit: any('rd_copyChallengeList', 'rd_copyNormalList'),
  },
  rd_copyChallengeList: (about) =>
    copies()
      .getChallengeCopyList()
      .map(({ type, open }) => open && any(CHALLENGES[type] ?? (() => false))(about)),
  rd_copyNormalList: () => copies().getNormalCopyList().map(entryDots),
  rd_copyTeamList: () =>
    copies()
      .getTeamCopyList()
      .map(({ state }) => state === CommonState.copy_fight),
  rd_copyLimitList: () =>
    copies()
      .getLimitCopyList()
      .map(({ type, open, timeOpen }) => open && timeOpen && callsToPlay(type)),

  rd_copyAbyssList: () =>
    copies()
      .getAbyssCopyList()
      .map(({ copyId }) => copies().checkAbyssCopy(copyId)),
  rd_copyExpList: () =>
    copies()
      .getExpCopyList()
      .map(({ copyId, openData }) =>
        openData.isOpen
          ? { [dot.rd_default2]: copies().checkExpCopyFight(copyId) }
          : { [dot.rd_default1]: checkOpen(id_c_open.ream) && copies().checkExpCopyRune(copyId) },
      ),
  rd_copyGoldList: () =>
    trialIds(kind.hell).map(
      (copyId) => copies().checkGoldCopyFight(copyId) || copies().checkGoldCopySweep(copyId),
    ),
  rd_copyGoldGroup1: {
    always: true,
    tells: {
      rd_copyGoldFight: ({ copyId }: { copyId?: number }) =>
        copyId !== undefined && copies().checkGoldCopyFight(copyId),
      rd_copyGoldSweep: ({ copyId }: { copyId?: number }) =>
        copyId !== undefined && copies().checkGoldCopySweep(copyId),
    },
  },

  rd_towerExplore: checkTowerExplore,
  rd_towerExploreDiamond: checkTowerExplore,

  rd_copyProgressReward: () => copies().checkNormalCopyReward(),
} satisfies DotTable;
