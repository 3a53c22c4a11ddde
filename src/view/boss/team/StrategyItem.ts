/*
 * Draws one monster's cell: picture, name, danger level in its own colour, and advice as HTML. The
 * style of the advice is set once on awake, and dataChanged rewrites the rest from the current
 * row.
 */
import * as Lang from '../../../defs/lang';
import type { Row } from '../../../defs/tables/access';
import { t_monster_danger, t_monster_strategy } from '../../../defs/tables/columns';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import { cellText } from '../../../rules/text/cellText';
import { StrategyItemUI } from '../../../ui/zel';
import { headOf, nameOf } from '../bossTexts';

/**
 * The position is the danger number from the table, so the order matters: 2 gives dangerHigh in
 * '#c41c1c'.
 */
const DANGERS = [
  [Lang.dangerLow, '#1b9933'],
  [Lang.dangerMiddle, '#e37d04'],
  [Lang.dangerHigh, '#c41c1c'],
  [Lang.dangerHighest, '#bb115d'],
] as const;
const STYLE = 34;
const WIDTH = 350;

/** One monster with the advice against it. */
export class StrategyItem extends StrategyItemUI {
  declare dataSource: Row<'t_monster'>;

  override onAwake(): void {
    // The width comes last and so wins over one in the shared style.
    Object.assign(this.m_div_Info.style, getStyle(STYLE), { width: WIDTH });
  }

  dataChanged(): void {
    const monster = this.dataSource;
    // A missing danger counts as 0, the lowest. The number must lie between 0 and 3, as there is
    // no entry to unpack beyond that.
    const [word, colour] = DANGERS[monster[t_monster_danger]?.[0] ?? 0];
    this.m_img_Boss.skin = headOf(monster);
    this.m_txt_Name.text = nameOf(monster);
    this.m_txt_Danger.text = getLang(word);
    this.m_txt_Danger.color = colour;
    this.m_div_Info.innerHTML = cellText(monster[t_monster_strategy]);
  }
}
