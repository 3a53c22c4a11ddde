import { activityId } from '../../../content/activities/calendar';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';

const { activity } = dsConsts.UserEntity;

/** The id of the activity that sells the fund. Its buyers have an entry in their progress of activities. */
export const DESTINY_FUND = activityId('tmFund');

export const hasDestinyFund = ({ user }: Player): boolean => user[activity][DESTINY_FUND] !== undefined;
