export { TeamBribery } from './TeamBribery';
export { TeamBriberyItem } from './TeamBriberyItem';
export { TeamRating } from './TeamRating';
