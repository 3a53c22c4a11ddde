// The screens and cells of every feature: one line for each folder.
export * from '../battle/screens/classes';
export * from '../widgets/classes';
export * from './bag/classes';
export * from './boss/classes';
export * from './chat/classes';
export * from './copy/classes';
export * from './equip/classes';
export * from './forge/classes';
export * from './greeting/classes';
export * from './guide/classes';
export * from './hero/classes';
export * from './hud/classes';
export * from './mail/classes';
export * from './notice/classes';
export * from './otherPlayer/classes';
export * from './setting/classes';
export * from './task/classes';
