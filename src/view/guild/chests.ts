import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { getResPath } from '../../defs/util/resPath';
import type { Chest } from '../../model/guild/work';
import type { Picture } from '../../platform/controls/Picture';
import type { ProgressBar } from '../../platform/controls/ProgressBar';
import type { StageNode } from '../../platform/node/StageNode';

/** A chest that glows while it can be claimed; its pictures begin with `kind`. */
export function showChest(
  picture: Picture,
  glow: StageNode,
  kind: 'we' | 're',
  place: number,
  { state }: Chest,
): void {
  const lid = state === CommonState.reward_already ? 'op' : 'cl';
  picture.skin = getResPath(ResType.rt_commRes, `${kind}_box_${lid}${place}`, ResFolder.ui_right);
  glow.visible = state === CommonState.reward_can;
}

/** Puts a chest where the bar reaches it. */
export function standOnBar(chest: StageNode, bar: ProgressBar, share: number): void {
  chest.x = bar.x + share * bar.width;
}
