/*
 * Compares the routes that features answer with the lists of missing ones, so whoever answers a
 * route must also strike it there.
 */
import { expect, test } from 'vitest';
import { UNANSWERED } from '../services/unanswered';
import { features } from './index';
import { toCome } from './toCome';

test('no route that is answered stands in a list of what is missing', () => {
  const answered = new Set(features.flatMap(({ answers = {} }) => Object.keys(answers)));
  const listed = [...toCome.flatMap(({ routes }) => routes), ...UNANSWERED];
  expect(listed.filter((route) => answered.has(route))).toEqual([]);
});
