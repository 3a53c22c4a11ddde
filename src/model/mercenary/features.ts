export { Expeditions, expeditions } from './expeditions';
export { hiring } from './hiring';
