export { Rank } from './Rank';
export { RankItem } from './RankItem';
