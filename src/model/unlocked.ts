import { getOpenConditon } from '../defs/util/rowReaders';
import { player } from './player';

const opening = (openId: number) => player().checkOpen(getOpenConditon(openId));

/** Whether the player has come far enough for a feature, by its `id_c_open`. */
export const isUnlocked = (openId: number): boolean => opening(openId).isOpen;

/** The player's level that a feature asks for, by its `id_c_open`. */
export const levelToUnlock = (openId: number): number => opening(openId).need ?? 0;
