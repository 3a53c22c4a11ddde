/*
 * Lights the sharing rewards that can be claimed, one flag for each row of the two reward lists,
 * and the share button as the player model decides.
 */
import { CommonState } from '../defs/consts/states';
import { player } from '../model/player';
import type { DotTable } from './dots';

const canClaim = ({ state }: { state: number }): boolean => state === CommonState.reward_can;

export const shareDots = {
  rd_shareAward: {
    tells: {
      rd_threeAwardList: () => player().getShareRewardList().map(canClaim),
      rd_shareBtn: () => player().CheckShareBtn(),
      rd_fiveAwardList: () => player().getInviteRewardList().map(canClaim),
    },
  },
} satisfies DotTable;
