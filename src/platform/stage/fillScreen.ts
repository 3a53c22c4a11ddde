import type { StageNode } from '../node/StageNode';
import { stage } from './Stage';

/** Makes a picture of the design's shape cover the whole screen, without distortion. */
export function fillScreen(picture: StageNode): void {
  const { designWidth, designHeight, width, height } = stage;
  const ratio = designWidth / designHeight;
  const isTall = width / height < ratio;
  const wide = isTall ? ratio * height : width;
  const high = isTall ? height : width / ratio;
  picture.setSize(wide, high);
  picture.moveTo(
    isTall ? (designWidth - wide) / 2 : 0,
    isTall ? designHeight - high : (designHeight - high) / 2,
  );
}
