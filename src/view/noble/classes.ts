export { Noble } from './Noble';
export { NobleBannerItem } from './NobleBannerItem';
export { NobleLvlUp } from './NobleLvlUp';
