import { rowOf, rowsOf } from '../../content/data';
import { heroJobKey } from '../../src/defs/enums/heroes';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { UserRecord } from './records';

const user = dsConsts.UserEntity;

/**
 * The partner who lends a neighbour's hero his clothes; neighbours with successive numbers get different ones. Players
 * begin in the usual ones of their jobs, and should not take him for one of their own.
 */
export function lenderOf(number: number, job: number): number {
  const partners = rowsOf('t_hero').filter((row) => row.job === job && row.id !== job);
  return partners[number % partners.length].id;
}

/** What a neighbour's hero of a job wears. The first one, a swordsman, looks like the neighbour's portrait. */
export function costumeOf(neighbour: UserRecord, job: number): number {
  const lender = job === heroJobKey.zs ? neighbour[user.iconId] : lenderOf(neighbour[user.accountId], job);
  return parseInt(rowOf('t_hero', lender)!.displayID!);
}
