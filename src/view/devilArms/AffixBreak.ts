/*
 * Shows a tickable cell for each spare affix piece, adds up what the ticked ones yield and sends
 * them off to be broken. The tick lives in the unit objects, which the list uses as its data: a
 * cell writes isSelect and calls onTicked, a quality box writes it for a whole quality, and the
 * total is then summed afresh from the units.
 */
import { CheckBox } from '../../platform/controls/CheckBox';
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { t_affix_color, t_affix_id, t_affix_itemNum } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { confirm } from '../../model/confirm';
import { AffixBreakUI } from '../../ui/zel';
import type { AffixChoice } from './AffixItem';
const Quality = { green: 10, blue: 11, purple: 12, orange: 13, red: 14 } as const;

/**
 * A row without a colour counts as 0, so no quality box picks it and it does not call for the
 * confirmation.
 */
const qualityOf = ({ affixCfg }: AffixChoice): number => affixCfg[t_affix_color] ?? 0;

/** Breaks spare affixes into food for the arms; there is a cell for each piece. */
export class AffixBreak extends AffixBreakUI {
  private m_units: AffixChoice[] = [];

  dataChanged({ affixList, jiecaoNum }: Value<'heroManagerEntity', 'cp_affixBreak'>): void {
    // An entry with a count of 3 becomes three separate objects, so that each piece has its own
    // tick. All of them start unticked, which drops the ticks made on earlier data.
    this.m_units = affixList.flatMap(({ affixCfg, affixResCfg, count }) =>
      Array.from({ length: count }, () => ({ affixCfg, affixResCfg, isSelect: false, delegate: this })),
    );
    this.m_list_Affix.array = this.m_units;
    this.m_list_Affix.visible = this.m_units.length > 0;
    this.m_txt_Empty.visible = this.m_units.length === 0;
    this.m_txt_number.text = jiecaoNum;
    this.onTicked();
  }

  private get ticked(): AffixChoice[] {
    return this.m_units.filter(({ isSelect }) => isSelect);
  }

  /** Of several kinds of gain, the one with the lowest id is shown. */
  onTicked(): void {
    const gains: Record<number, number> = {};
    for (const { affixCfg } of this.ticked) {
      const [id, count] = affixCfg[t_affix_itemNum] ?? [0, 0];
      gains[id] = (gains[id] ?? 0) + count;
    }
    // Whole-number keys of an object are listed in ascending order, not in order of insertion:
    // gains of {7: 4, 3: 2} show 2.
    this.m_txt_GetNum.text = Object.values(gains)[0] ?? 0;
  }

  private tick(units: readonly AffixChoice[], isSelect: boolean): void {
    for (const unit of units) unit.isSelect = isSelect;
    // The units are changed in place and the array stays the same, so the list has to be told to
    // redraw.
    this.m_list_Affix.refresh();
    this.onTicked();
  }

  private tickAll(quality: number, { selected }: CheckBox): void {
    this.tick(
      this.m_units.filter((unit) => qualityOf(unit) === quality),
      selected,
    );
  }

  onSelectRedBox(): void {
    this.tickAll(Quality.red, this.m_ckb_RedBox);
  }
  onSelectOrangeBox(): void {
    this.tickAll(Quality.orange, this.m_ckb_OrangeBox);
  }
  onSelectPurpleBox(): void {
    this.tickAll(Quality.purple, this.m_ckb_PurpleBox);
  }
  onSelectBlueBox(): void {
    this.tickAll(Quality.blue, this.m_ckb_BlueBox);
  }
  onSelectGreenBox(): void {
    this.tickAll(Quality.green, this.m_ckb_GreenBox);
  }

  onClickResolve(): void {
    // The getter filters anew on each read, so its result is held here: the ids that are sent and
    // the ticks that are cleared belong to the same units, even when the answer to the question
    // comes later.
    const { ticked } = this;
    const send = (): void => {
      exeCmd(cmdID.affixBreak, { affixArr: ticked.map(({ affixCfg }) => affixCfg[t_affix_id]) });
      // A second tap would break further pieces of the same affixes.
      if (!this.destroyed) this.tick(ticked, false);
    };
    // One piece of quality 13 or higher is enough to ask first; a choice of nothing above 12 is
    // sent at once.
    const isPrecious = ticked.some((unit) => qualityOf(unit) >= Quality.orange);
    if (isPrecious) confirm(Game.getEntity('heroManagerEntity'), code.isResolveCizhui, [], send);
    else send();
  }
}
