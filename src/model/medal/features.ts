export { Capsules, capsules } from './capsules';
export { Cup, cup } from './cup';
export { MedalProperties } from './properties';
export { Titles, titles } from './titles';
