/*
 * Checks how stackPanels places three panels, two under one shifted parent and one on the screen
 * itself.
 */
import { expect, test } from 'vitest';
import { StageNode } from '../../../platform/node/StageNode';
import { stackPanels } from './panels';

const node = (parent: StageNode, y: number, height: number): StageNode => {
  const made = parent.add(new StageNode());
  made.setSize(100, height);
  made.moveTo(0, y);
  return made;
};

test('panels of a column close up over what is hidden, wherever they hang', () => {
  const screen = new StageNode();
  const top = node(screen, -40, 0);
  const [owner, target, rank] = [node(top, 100, 130), node(top, 0, 80), node(screen, 0, 90)];
  const [, action] = [node(owner, 0, 80), node(owner, 80, 44)];
  for (const panel of [target, rank]) node(panel, 0, panel.height);
  const places = (): number[] => {
    stackPanels([owner, target, rank]);
    return [owner, target, rank].map(({ y }) => y);
  };
  // The owner's children end at 124, whatever its own height of 130, so the target goes to 100 +
  // 124 + 6 = 230. The rank is due at 316, less 40 for hanging outside the shifted parent.
  expect(places()).toEqual([100, 230, 276]);
  action.visible = false;
  expect(places()).toEqual([100, 186, 232]);
  owner.visible = false;
  expect(places()).toEqual([100, 100, 146]);
});
