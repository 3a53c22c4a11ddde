import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { Enemy } from '../../model/fieldPk/enemies';

const row = dsConsts.PkOutUserData;
const KEY_BEARER = 7033;

/** Who carries a halidom hides his name and his strength. */
export const enemyName = (enemy: Enemy): string =>
  enemy[row.isTreasure] ? getLang(KEY_BEARER) : enemy[row.name];
export const enemyCombat = (enemy: Enemy): number | string =>
  enemy[row.isTreasure] ? '???' : enemy[row.combat];
