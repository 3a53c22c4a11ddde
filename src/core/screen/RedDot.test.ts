/*
 * Checks which picture a dot names in `upon`, first as the sibling of an icon and then as its
 * child.
 */
import { expect, test } from 'vitest';
import { Picture } from '../../platform/controls/Picture';
import { files } from '../../platform/files/Files';
import { StageNode } from '../../platform/node/StageNode';
import { RedDot } from './RedDot';

test('a red dot waits for the icon in its cell, or for the button that carries it', () => {
  files.configure({ density: 1, pages: {}, sizes: { 'ui_comm1/ico_red.png': [8, 8], 'icon.png': [8, 8] } });
  const [cell, icon, dot] = [new StageNode(), new Picture(), new RedDot()];
  icon.skin = 'icon.png';
  cell.add(icon);
  cell.add(dot);
  // The plain cell has no skin, so the search goes on to its children.
  expect(dot.pieces[0].upon?.page.path).toBe('icon.png');
  icon.add(dot);
  expect(dot.pieces[0].upon?.page.path).toBe('icon.png');
});
