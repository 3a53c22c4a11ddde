import { exeCmd } from '../../../core/model/commands';
import { BattleType } from '../../../defs/enums/battle';
import { cmdID } from '../../../defs/models/battleEntity';
import { BattleMgr } from '../../../battle/BattleMgr';

/** A wish about the list of a kind goes to the service that keeps this kind. */
const wish =
  (own: (typeof cmdID)[`${Verb}BossList`], across: (typeof cmdID)[`${Verb}CSBossList`]) =>
  (type: number): void =>
    exeCmd(BattleMgr.checkIsCSBattle(BattleType.boss, type) ? across : own, { type });

type Verb = 'get' | 'follow' | 'unfollow';

export const askList = wish(cmdID.getBossList, cmdID.getCSBossList);
export const followList = wish(cmdID.followBossList, cmdID.followCSBossList);
export const unfollowList = wish(cmdID.unfollowBossList, cmdID.unfollowCSBossList);
