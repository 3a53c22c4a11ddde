import { propertyDataKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { SoulSlot } from '../../../src/rules/starSigns';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { keepsake } from '../Feature';

const { propertyData } = dsConsts.UserEntity;

/** The signed star signs, in the order of their places. */
export const signsOf = keepsake<number[]>('starSigns', () => []);

/** Lit stars by sign. They stand in the player's record, where fights and openings read them. */
export const litOf = ({ user }: Player) => user[propertyData][propertyDataKey.heartStunt] as ById<number>;

/** The trays by the place of their sign. */
export const traysOf = ({ user }: Player) => user[propertyData][propertyDataKey.starSoul] as ById<SoulSlot[]>;

/** The sign at a place that a client has named. */
export function signAt(player: Player, index: unknown) {
  const place = whole(index);
  const id = signsOf(player)[place] ?? refuse('noActivate');
  return { place, id, lit: litOf(player)[id] };
}
