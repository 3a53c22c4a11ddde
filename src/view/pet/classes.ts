export { PetInfo } from './PetInfo';
