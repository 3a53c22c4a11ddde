/*
 * Puts real nodes on the stage and looks at them through the global `control`, which is there only
 * after `startControl` has run. One test reads the tree, the other taps nodes by name and reads
 * the log.
 */
import { expect, test } from 'vitest';
import { Button } from './controls/Button';
import { Label } from './controls/Label';
import { startControl } from './control';
import type { control as Control } from './control';
import { StageNode } from './node/StageNode';
import { stage } from './stage/Stage';

startControl();
const { control } = globalThis as unknown as { control: typeof Control };

function button(name: string, x: number, y: number): Button {
  const made = Object.assign(new Button(), { name, label: name });
  made.setSize(100, 50);
  made.moveTo(x, y);
  // The x tells buttons of the same name apart in the log.
  made.on('click', undefined, () => console.info('clicked', name, x));
  return made;
}

test('the tree holds what shows, where it stands on the screen', () => {
  const box = stage.add(new StageNode());
  box.moveTo(100, 200);
  box.scale = 2;
  box.disabled = true;
  box.add(new Label('hidden')).visible = false;
  Object.assign(box.add(button('Go', 10, 0)), { member: 'm_btn_Go' });
  stage.y = 50;
  // The scale of the box counts for its children: x is 100 + 10 * 2, the width 100 * 2. The stage
  // adds its 50 to y, the disabled box disables the button, and the hidden label is left out.
  const [shown] = control.tree().children.find(({ class: kind }) => kind === 'StageNode')!.children;
  expect(shown).toEqual({
    name: 'Go',
    member: 'm_btn_Go',
    class: 'Button',
    text: 'Go',
    enabled: false,
    x: 120,
    y: 250,
    width: 200,
    height: 100,
    children: [],
  });
  stage.y = 0;
  box.destroy();
});

test('a node is tapped by its name; of several, one that can be reached', () => {
  const below = stage.add(button('close', 0, 0));
  const cover = stage.add(new StageNode());
  cover.setSize(640, 500);
  cover.mouseEnabled = true;
  cover.name = 'cover';
  expect(control.tapNode('close')).toBe('cover');
  // Added after the cover, so it lies above it and can be reached, unlike the first one.
  stage.add(button('close', 300, 0));
  expect(control.tapNode('close')).toBe('close');
  expect(control.log().filter((line) => line.startsWith('clicked'))).toEqual(['clicked close 300']);
  below.destroy();
  expect(() => control.tapNode('Nobody')).toThrow('"Nobody"');
});
