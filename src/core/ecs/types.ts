export { CpType, EGroup, EntityEvent } from '../../defs/enums/world';
