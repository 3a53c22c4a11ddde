// The red dots of every feature: one line for each file.
export { bagDots } from './bagDots';
export { copyDots } from './copyDots';
export { forgeDots } from './forgeDots';
export { roleDots } from './heroDots';
export { menuDots } from './menuDots';
export { taskDots } from './taskDots';
