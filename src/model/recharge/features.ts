export { Checks, checks } from './checks';
export { Credits, credits } from './credits';
export { offers } from './offers';
export { Paying, paying } from './paying';
