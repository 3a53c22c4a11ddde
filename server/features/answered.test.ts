/*
 * Compares the routes of the protocol with the handlers of all features, so whoever adds a handler
 * must also take its route out of UNANSWERED.
 */
import { expect, test } from 'vitest';
import { iface } from '../../src/defs/protocol/iface';
import { UNANSWERED } from '../services/unanswered';
import { features } from './index';

test('the routes of the game that nobody answers are exactly the listed ones', () => {
  const answered = new Set(features.flatMap(({ answers = {} }) => Object.keys(answers)));
  const routes = Object.keys(iface).filter((name) => name.startsWith('a_') && !name.endsWith('_args'));
  expect(routes.filter((route) => !answered.has(route)).sort()).toEqual(UNANSWERED.toSorted());
});
