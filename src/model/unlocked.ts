import { getOpenConditon } from '../defs/util/rowReaders';
import { player } from './player';

/** Whether the player has come far enough for a feature, by its `id_c_open`. */
export const isUnlocked = (openId: number): boolean => player().checkOpen(getOpenConditon(openId)).isOpen;
