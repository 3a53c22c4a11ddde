import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import type { Enemy } from '../../model/fieldPk/enemies';

const row = dsConsts.PkOutUserData;

/** Who carries a halidom hides his name and his strength. */
export const enemyName = (enemy: Enemy): string =>
  enemy[row.isTreasure] ? getLang(Lang.keyBearer) : enemy[row.name];
export const enemyCombat = (enemy: Enemy): number | string =>
  enemy[row.isTreasure] ? '???' : enemy[row.combat];
