export { AvatarItem } from './AvatarItem';
export { AvatarSetting } from './AvatarSetting';
export { NickSetting } from './NickSetting';
export { UserPolicy } from './UserPolicy';
export { UserSetting } from './UserSetting';
