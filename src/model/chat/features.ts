export { receiving } from './receiving';
export { sending } from './sending';
