import { BossBattleUI } from '../../../ui/battle';
import { OwnerHud } from './OwnerHud';

/** The screen of the field boss and the secret boss. */
export class BossBattle extends OwnerHud(BossBattleUI) {}
