/*
 * Holds the property table against the real controls: each listed key must exist on its control,
 * accept a sample of its kind and give the same value back. A second test feeds fitsKind values
 * that it must refuse.
 */
import { expect, test, vi } from 'vitest';
import { plainControl } from '../layout/controlTypes';
import { type ControlName, fitsKind, type PropKind, PROPS, type PropTable } from './props';

function sample(kind: PropKind): unknown {
  // For a list of words the last one serves, so blendMode is tried with "lighter" and not with its
  // empty word.
  if (typeof kind !== 'string') return kind.at(-1);
  const samples = {
    number: 1,
    boolean: true,
    colour: '#12ab34',
    colours: '#12ab34,#000000',
    insets: '1,2,3,4',
  };
  // Text, caption and picture have no sample of their own and take any word.
  return kind in samples ? samples[kind as keyof typeof samples] : 'sample';
}

test.each(Object.keys(PROPS) as ControlName[])('a layout may set what is listed for %s', (name) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const control = plainControl(name, 'props');
  expect(warn).not.toHaveBeenCalled();
  for (const [key, kind] of Object.entries<PropKind>(PROPS[name] as PropTable)) {
    expect(key in control, key).toBe(true);
    const value = sample(kind);
    expect(fitsKind(kind, value), key).toBe(true);
    Object.assign(control, { [key]: value });
    const held: unknown = Reflect.get(control, key);
    // A setter that rounds, clamps or rewrites its sample fails here.
    expect(held, key).toBe(value);
  }
  warn.mockRestore();
});

test.each<[PropKind, unknown]>([
  ['number', '12'],
  ['number', NaN],
  ['boolean', 1],
  ['colour', '#12'],
  ['colours', '#ffffff,'],
  ['insets', '1,2,x,4'],
  [['left', 'right'], 'middle'],
])('as %s, %j is refused', (kind, value) => {
  expect(fitsKind(kind, value)).toBe(false);
});
