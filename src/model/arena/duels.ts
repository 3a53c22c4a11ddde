import type { PlainRecord } from '../../core/base/values';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Counts } from '../../defs/tables/cells';
import { createNewEnemy } from '../hero/record/createNewEnemy';
import type { HeroEntity } from '../hero/record/HeroEntity';
import type { FightData, HeroRecord, OtherData } from '../hero/record/records';

const field = dsConsts.ArenaRecordEntity;

/** How the client tells the end of a fight between players. */
export interface FightReport {
  isWin: boolean;
  fightData: Readonly<Record<number, unknown>>;
}

/** A past fight of the arena or of the field. */
export interface FightRecord {
  [field.userId]: number;
  [field.enemyId]: number;
  [field.enemyName]: string;
  [field.isWin]: number;
  [field.fightTime]: number;
  [field.fightData]: {
    curRank?: number;
    changeRank?: number;
    killValue?: number;
    gold?: number;
    expc?: number;
    pkValue?: number;
    items?: Counts;
  };
}

export const isDefence = (record: FightRecord): boolean => record[field.userId] === record[field.enemyId];

/** The heroes of an opponent in their fighting order. With `names` each has his own. */
export function rivalsOf(
  answer: PlainRecord,
  fields: { heroList: number; otherDataList: number; fightData: number },
  names?: readonly string[],
): HeroEntity[] {
  const looks = (answer[fields.otherDataList] ?? []) as readonly (OtherData | undefined)[];
  const fightData = answer[fields.fightData] as FightData | undefined;
  return ((answer[fields.heroList] ?? []) as readonly HeroRecord[])
    .map((record, place) => createNewEnemy(record, fightData, looks[place], names && { name: names[place] }))
    .sort((a, b) => (a.fightSort ?? 0) - (b.fightSort ?? 0));
}
