export { SignIn } from './SignIn';
export { SignItem } from './SignItem';
