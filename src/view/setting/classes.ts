import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { AvatarItem } from './AvatarItem';
import { AvatarSetting } from './AvatarSetting';
import { NickSetting } from './NickSetting';
import { UserPolicy } from './UserPolicy';
import { UserSetting } from './UserSetting';

/** The player's own settings. */
export const settingClasses: Readonly<Record<string, NodeClass>> = {
  AvatarItem,
  AvatarSetting,
  NickSetting,
  UserPolicy,
  UserSetting,
};
