/*
 * Checks that `nextField` keeps to one screen and goes round its fields in tree order, passing
 * over the other `BaseView` and the hidden page.
 */
import { expect, test } from 'vitest';
import { Box } from '../controls/Box';
import { TextInput } from '../controls/TextInput';
import { BaseView } from '../screen/BaseView';
import { nextField } from './nextField';

test('Tab goes round the shown fields of one screen', () => {
  const layer = new Box();
  layer.add(new BaseView()).add(new TextInput());
  const form = layer.add(new BaseView());
  const first = form.add(new TextInput());
  const hiddenPage = form.add(new Box());
  hiddenPage.add(new TextInput());
  hiddenPage.visible = false;
  const second = form.add(new Box()).add(new TextInput());
  const third = form.add(new TextInput());
  const fields = [first, second, third];
  // Back from the first field, (0 - 1) % 3 is -1, which `at` takes as the last one.
  const places = (step: 1 | -1): number[] => fields.map((field) => fields.indexOf(nextField(field, step)));
  expect([places(1), places(-1)]).toEqual([
    [1, 2, 0],
    [2, 0, 1],
  ]);
});
