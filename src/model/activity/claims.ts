import type { Feature } from '../../core/model/Feature';
import { newActivityTypeKey as type } from '../../defs/enums/activities';
import { cmdID } from '../../defs/models/activityEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Counts } from '../../defs/tables/cells';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { ActivityRecord } from '../../rules/activity/forms';
import { player } from '../player';
import type { ActivityEntity } from './ActivityEntity';
import { knownPartners } from './draws';

const field = dsConsts.ActivityEntity;
const { lotteryItemsArr, exItem } = dsConsts.ExActivityData;
const { activity: noticed } = dsConsts.ExActivity;

export interface Claim {
  id: number;
  /** Its form is the activity's own, and travels unchanged. */
  index?: number | string;
  /** The screen shows what it brings, so it waits for the answers to all earlier claims. */
  isDraw?: boolean;
}

/** Draws and spins answer with their prizes in order, and with what came on top. */
export interface ClaimReply {
  [lotteryItemsArr]?: readonly Counts[];
  [exItem]?: Counts;
  [noticed]?: Partial<ActivityRecord>;
  errorId?: undefined;
}

/** The carnival's claims of a tier's normal or VIP reward. */
const TIER_CLAIM = /^[23]_([^_]*)/;

type Asking = typeof cmdID.receive | typeof cmdID.refreshDayShop | typeof cmdID.getLotteryChest;

/** Remembers the activity of a request, because the reply does not name it. */
function turnTo(model: ActivityEntity, command: Asking, id: number): boolean {
  if (model.getActivity(id)) model.m_activityId = id;
  else model.refuse(command, code.activitiesEnd);
  return model.getActivity(id) !== undefined;
}

const tellLast = (model: ActivityEntity): void => model.tellActivity(model.m_activityId);

/** Claiming, buying and drawing are one command. */
export const claims = {
  commands: {
    [cmdID.receive]: (model: ActivityEntity, { id, index, isDraw = false }: Claim): void => {
      if (isDraw && model.client.isAwaited(cmdID.receive)) return;
      if (!turnTo(model, cmdID.receive, id)) return;
      const tier = model.getActivity(id)!.type === type.carnival && TIER_CLAIM.exec(String(index));
      if (tier) model.m_scrollIndex = tier[1];
      model.partnersBefore = knownPartners();
      model.buy(cmdID.receive, 'a_activity_receive', { activityId: id, index });
    },
    [cmdID.refreshDayShop]: (
      model: ActivityEntity,
      { id, type = 0 }: { id: number; type?: number },
    ): void => {
      if (turnTo(model, cmdID.refreshDayShop, id))
        model.buy(cmdID.refreshDayShop, 'a_activity_refreshDayShop', { activityId: id, type });
    },
    [cmdID.getLotteryChest]: (model: ActivityEntity, { id, index }: Claim): void => {
      if (turnTo(model, cmdID.getLotteryChest, id))
        model.buy(cmdID.getLotteryChest, 'a_activity_getLotteryChest', { activityId: id, index });
    },
  },

  answers: {
    [cmdID.receive]: (model: ActivityEntity, reply: ClaimReply = {}): ClaimReply | undefined => {
      const { errorId } = reply as { errorId?: number };
      if (errorId !== undefined) {
        model.error(errorId);
        return undefined;
      }
      if (model.m_activityId === undefined) {
        // The server pushes this after a purchase, without a request.
        if (reply[noticed]?.[field.type] === type.tmFund) model.error(code.tianmingjijin);
        model.m_activityId = reply[noticed]?.[field.id];
      }
      const kind = model.getActivity(model.m_activityId ?? 0)?.type;
      if (kind === type.firstRecharge || kind === type.everydayRecharge)
        player().publish('cp_fightRightMenu');
      tellLast(model);
      model.tellLists();
      return reply;
    },
    [cmdID.refreshDayShop]: tellLast,
    [cmdID.getLotteryChest]: tellLast,
  },
} satisfies Feature<'activityEntity'>;

export class Claims {
  /** Of the last request. */
  m_activityId: number | undefined = undefined;
  /** The carnival's tier that was claimed last. */
  m_scrollIndex: number | string = -1;
  /** Partners whom the player knew when he last drew. Prizes reach the bag before the answer that shows them. */
  partnersBefore: ReadonlySet<number> | undefined = undefined;
}
