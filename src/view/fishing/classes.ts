export { FishDetail } from './FishDetail';
export { FishRank } from './FishRank';
export { FishRankItem } from './FishRankItem';
export { Fishery } from './Fishery';
export { Fishing } from './Fishing';
