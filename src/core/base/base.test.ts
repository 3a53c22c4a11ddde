/*
 * Pins down how listeners are called and removed, when keyed data counts as changed, and what
 * comparing, copying, flags, object reuse and local storage give back. The emitter tests share a
 * list in which listeners write their names, so one comparison shows both the order and the number
 * of calls. It is renewed before each of them, together with the emitter.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { storage } from '../../platform/store/storage';
import { BaseMap } from './BaseMap';
import { Emitter } from './Emitter';
import { clearFlagsAfterPos, hasOneFlag, setFlag } from './flags';
import { localStore } from './localStore';
import { get, remove, restore } from './pool';
import { clone, equal, swapArray } from './values';

describe('Emitter', () => {
  let emitter: Emitter;
  let calls: string[];
  const listener = (name: string) => (): void => void calls.push(name);

  beforeEach(() => {
    emitter = new Emitter();
    calls = [];
  });

  test('calls the last registered first, each pair of callback and target once', () => {
    const [a, b, c] = ['a', 'b', 'c'].map(listener);
    for (const one of [a, b, c, a]) emitter.on('event', one);
    // b is registered already, so this changes nothing, not even to a single call: the second
    // emission still reaches it.
    emitter.once('event', b);
    emitter.emit('event');
    emitter.emit('event');
    expect(calls.join('')).toBe('cbacba');
  });

  test('a listener removed during an emission is not called, even when its record is used again', () => {
    const first = listener('first');
    emitter.on('event', first);
    emitter.on('event', () => {
      calls.push('second');
      // Emission runs from the last listener to the first. This removal leaves a gap at index 0,
      // and the new listener goes to the end, which the loop has passed, though it may reuse the
      // freed record.
      emitter.off('event', first);
      emitter.on('event', listener('added'));
    });
    emitter.emit('event');
    expect(calls).toEqual(['second']);
    emitter.off('event');
    expect(emitter.hasEvent('event')).toBe(false);
  });

  test('registering again inside its own single call leaves nothing behind', () => {
    const again = (): void => {
      calls.push('once');
      // The running listener is still registered here, so nothing is added, and it is removed
      // after the call.
      emitter.once('event', again);
    };
    emitter.once('event', again);
    emitter.emit('event');
    emitter.emit('event');
    expect(calls).toEqual(['once']);
  });

  test('removing by target takes adjacent listeners and no others', () => {
    const target = {};
    emitter.on('event', listener('other'), {});
    emitter.on('event', listener('one'), target);
    emitter.on('event', listener('two'), target);
    emitter.off('event', undefined, target);
    emitter.emit('event');
    expect(calls).toEqual(['other']);
  });
});

test('keyed data lists numbers first and is dirty only after a change', () => {
  const map = new BaseMap();
  for (const key of ['b', 10, 'a', 2]) map.set(key, key);
  expect(map.get('10')).toBe(10);
  // An absent value equals undefined, so nothing differs and the missing key is not even stored.
  map.markDirty({ b: 'b', 2: 2, missing: undefined });
  expect([map.dirty, map.has('missing')]).toEqual([false, false]);
  map.markDirty({ b: 'c', 2: 3 });
  expect([map.dirty, map.get('b'), map.get(2)]).toEqual([true, 'c', 3]);
  // An array is no plain record, so its indexes do not become keys.
  map.set([1, 2]);
  expect(map.has(0)).toBe(false);
});

test.each([
  [{ a: 1, b: [2] }, { b: [2], a: 1 }, true],
  [[], {}, false],
  [[], null, false],
  [[], [], true],
  [1, '1', false],
  [{ a: undefined }, { b: undefined }, true],
])('%j and %j are equal: %s', (a, b, result) => {
  expect(equal(a, b)).toBe(result);
});

test('a copy shares nothing with its source', () => {
  const source = { list: [{ deep: 1 }] };
  const copy = clone(source);
  copy.list[0].deep = 2;
  expect(source.list[0].deep).toBe(1);
});

// The results fit swaps of mirrored places: with 4, places 1 and 3 are swapped twice and end as
// they began. A count of 9 exceeds the length and changes nothing.
test.each([
  [2, [4, 3, 2, 1, 0]],
  [3, [4, 3, 2, 1, 0]],
  [4, [4, 1, 2, 3, 0]],
  [9, [0, 1, 2, 3, 4]],
])('exchanging %i elements', (count, result) => {
  expect(swapArray([0, 1, 2, 3, 4], count)).toEqual(result);
});

test('flags', () => {
  // Shifting 0x30006 right by 16 leaves 3, and shifting back gives 0x30000.
  expect(clearFlagsAfterPos(0x30006, 16)).toBe(0x30000);
  expect(setFlag(0b110, 0b010, false)).toBe(0b100);
  expect([hasOneFlag(0b110, [1, 4]), hasOneFlag(0b110, [1, 8])]).toEqual([4, undefined]);
});

test('the pool takes an object once and refuses destroyed ones', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  class Thing {
    destroyed = false;
  }
  const thing = get('Thing', Thing);
  restore('Thing', thing);
  // Were it taken twice, two later callers would share one object.
  restore('Thing', thing);
  expect(get('Thing', Thing)).toBe(thing);
  expect(get('Thing', Thing)).not.toBe(thing);
  thing.destroyed = true;
  restore('Thing', thing);
  expect(log).toHaveBeenCalledWith('restore obj destroyed');
  remove();
});

test('local storage gives back what was stored and survives damaged text', () => {
  for (const value of [1, [1, 2], { a: 1 }, 'text']) {
    localStore.set('NAME', value);
    expect(localStore.get('NAME')).toEqual(value);
  }
  // Text that cannot be parsed reads as if nothing were stored.
  storage.set('ZEL_NAME', '{broken');
  expect(localStore.get('NAME')).toBeUndefined();
  localStore.set('NAME', 1);
  // A value that is no record is wrapped under its full key, and reading unwraps a record with
  // just that key.
  expect(storage.get('ZEL_NAME')).toBe('{"ZEL_NAME":1}');
});
