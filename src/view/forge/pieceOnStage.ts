import { ResFolder, ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';

/** The icon of a piece as it is drawn for the stage, where it stands large. */
export const pieceOnStage = (iconId: number | string = 0): string =>
  getResPath(ResType.rt_commRes, `piece_${iconId}`, ResFolder.ui_item);
