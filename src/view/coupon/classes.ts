export { Coupon } from './Coupon';
