/*
 * Draws one past fight: its outcome, the enemy, the time since then, the gains and the items.
 * Text, colour and caption come from the SIDES table, picked first by attack or defence and then
 * by the result.
 */
import { newDate } from '../../core/base/serverClock';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getLang } from '../../defs/util/lang';
import { isDefence } from '../../model/arena/duels';
import type { PkRecord } from '../../model/fieldPk/records';
import { formatByWan } from '../../rules/text/numbers';
import { getBetweenTimeString } from '../../rules/time/timeTexts';
import { PKRecordItemUI } from '../../ui/zel';
import { showRewards } from '../../widgets/controls/rewardCells';

const field = dsConsts.ArenaRecordEntity;

/** Text and colour of each outcome, and the caption of the items. */
const SIDES = {
  attack: { won: [Lang.attackWon, 205], lost: [Lang.attackLost, 503], items: Lang.robbedItems },
  defence: { won: [Lang.defenceWon, 302], lost: [Lang.defenceLost, 402], items: Lang.lostItems },
} as const;

export class PKRecordItem extends PKRecordItemUI {
  declare dataSource: PkRecord;

  dataChanged(): void {
    const { recordDate: record, items } = this.dataSource;
    // Values missing from the fight data count as 0, so the texts below still get numbers.
    const { killValue = 0, gold = 0, expc = 0 } = record[field.fightData];
    const side = isDefence(record) ? SIDES.defence : SIDES.attack;
    // A defence with isWin set takes defenceWon in colour 302, without it defenceLost in 402. The
    // caption of the items depends on the side alone.
    const [outcome, colour] = record[field.isWin] ? side.won : side.lost;
    this.m_txt_Result.text = getLang(outcome);
    this.m_txt_Result.color = color[colour];
    this.m_txt_Name.text = record[field.enemyName];
    this.m_txt_Time.text = getBetweenTimeString(record[field.fightTime], newDate());
    // The plus is fixed text: 3 shows as +3, a missing value as +0.
    this.m_txt_Pk.text = `+${killValue}`;
    this.m_txt_Gold.text = formatByWan(gold);
    this.m_txt_Exp.text = formatByWan(expc);
    this.m_txt_Tips.text = getLang(side.items);
    showRewards(this.m_grp_Item, items, 0.7);
  }
}
