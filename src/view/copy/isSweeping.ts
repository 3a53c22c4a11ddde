import { isUnderWay } from '../../core/model/commands';
import { cmdID } from '../../defs/models/copyEntity';

/** Until a sweep has its result no other one may begin, for answers do not say which copy they are for. */
export const isSweeping = (): boolean => isUnderWay(cmdID.copyWipe) || isUnderWay(cmdID.buyCopyCount);
