// The red dots of every feature: one line for each file.
export { bagDots } from './bagDots';
export { abyssDots } from './abyssDots';
export { contractDots } from './contractDots';
export { devilArmsDots } from './devilArmsDots';
export { inheritDots } from './inheritDots';
export { spiritDots } from './spiritDots';
export { copyDots } from './copyDots';
export { forgeDots } from './forgeDots';
export { roleDots } from './heroDots';
export { menuDots } from './menuDots';
export { mercenaryDots } from './mercenaryDots';
export { nobleDots } from './nobleDots';
export { ratingDots } from './ratingDots';
export { shareDots } from './shareDots';
export { shopDots } from './shopDots';
export { signDots } from './signDots';
export { taskDots } from './taskDots';
