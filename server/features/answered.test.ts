import { expect, test } from 'vitest';
import { UNANSWERED } from '../services/unanswered';
import { features } from './index';

test('no route that is answered stands in the list of the unanswered', () => {
  const answered = new Set(features.flatMap(({ answers = {} }) => Object.keys(answers)));
  expect(UNANSWERED.filter((route) => answered.has(route))).toEqual([]);
});
