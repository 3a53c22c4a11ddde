import { CpType } from '../../../defs/enums/world';
import { CAI } from './CAI';

/** Lets the hero of another player, or of a made-up one, take part in a fight. */
export class COtherAI extends CAI {
  override type = CpType.OtherAI;
}
