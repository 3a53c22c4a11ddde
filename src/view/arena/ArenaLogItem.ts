/*
 * Writes one line of the fight log: when the fight was, whom it was against and how it ended for
 * the player.
 */
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { type FightRecord, isDefence } from '../../model/arena/duels';
import { span } from '../../rules/text/spans';
import { timeFormat } from '../../rules/time/timeTexts';
import { ArenaLogItemUI } from '../../ui/zel';

const field = dsConsts.ArenaRecordEntity;
const NAME_COLOUR = '#7ff0ec';

/**
 * The side comes first, then the result, then whether the rank moved. A lost defence with
 * `changeRank` 0 gives `arenaBeaten`, with 3 `arenaDisplaced`; a defence that was won or an attack
 * that failed ignores the move.
 */
function textOf(record: FightRecord): number {
  const hasMoved = Boolean(record[field.fightData].changeRank);
  if (isDefence(record))
    return record[field.isWin] ? Lang.arenaHeldOff : hasMoved ? Lang.arenaDisplaced : Lang.arenaBeaten;
  return record[field.isWin] ? (hasMoved ? Lang.arenaRose : Lang.arenaWon) : Lang.arenaFailed;
}

export class ArenaLogItem extends ArenaLogItemUI {
  declare dataSource: FightRecord;

  dataChanged(): void {
    const record = this.dataSource;
    this.m_txt_Time.text = timeFormat(record[field.fightTime]);
    // The name arrives wrapped in a coloured span, so the text has to be set as HTML.
    this.m_div_Des.innerHTML = getLang(
      textOf(record),
      span(record[field.enemyName], NAME_COLOUR),
      record[field.fightData].curRank,
    );
  }
}
