import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { regainStrength } from '../../players/towerStrength';
import type { Call, Feature } from '../Feature';
import { noteBeat, payAway } from './offline';

const login = dsConsts.LoginData;
const copy = dsConsts.CopyProgressEntity;
const { v1 } = dsConsts.CommonRespData;

/** Everything that the client must know from the start. */
export function loginData(call: Call, isNew: boolean): Readonly<Record<number, unknown>> {
  const { state, rules } = call.player;
  regainStrength(call.player, call.now);
  const record = {
    [login.user]: state.user,
    [login.heroList]: state.heroes,
    [login.copyProgressList]: state.copies,
    [login.newUser]: isNew ? 1 : 0,
  };
  for (const feature of rules.features) Object.assign(record, feature.loginData?.(call));
  return record;
}

/** Questions that come right after entering, and later from time to time. */
export const entering: Feature = {
  answers: {
    a_user_heartbeat(call) {
      const { player, now } = call;
      noteBeat(call);
      payAway(call);
      regainStrength(player, now);
      return { [v1]: now };
    },
    /** The client sends a token of its shell, which nobody checks here. */
    a_user_onEnterCheck: () => undefined,
    a_copy_initData({ player }, { types }) {
      const wanted = new Set(Array.isArray(types) ? types : []);
      return player.state.copies.filter((progress) => wanted.has(progress[copy.copyType]));
    },
  },
};
