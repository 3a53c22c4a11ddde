/*
 * Gives the rows of a slot dialog their button, their red dot and the closing of the dialog after
 * a piece is put on. Offers builds the rows through GradualRows and keeps the dots by position, so
 * a row gets its dot whether it is built before or after they arrive. A subclass calls wear, which
 * sends the command with the row as receiver of the answer.
 */
import { type Answer, isUnanswered } from '../../core/model/answers';
import { Panel } from '../../platform/controls/Panel';
import { StageNode } from '../../platform/node/StageNode';
import { dialogs } from '../../platform/screen/dialogs';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { GradualRows } from '../../widgets/controls/GradualRows';
import { PieceRow } from './PieceRow';

/** A row with a button that puts its piece on, and a red dot when that is worth it. */
export abstract class OfferRow extends PieceRow {
  /**
   * Remembered because Offers calls showRed before it hands the row over; onAwake applies the
   * state again once the dot has its place.
   */
  private isRed = false;
  private closeAsked = (): void => {};

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [110, -5], parent: this.m_btn_Choose }]);
    this.setupRedPoint(dot.rd_default1, this.isRed);
  }

  showRed(show: boolean): void {
    this.isRed = show;
    this.setupRedPoint(dot.rd_default1, show);
  }

  protected wear(part: number, { equipId }: { equipId: string }): void {
    this.closeAsked = dialogs.toClose();
    exeCmd(cmdID.equipChange, { part, equipId }, this);
  }

  on_cmd_heroManager_equipChange(answer: Answer): void {
    // Without an answer the dialog stays open.
    if (!isUnanswered(answer)) this.closeAsked();
  }
}

/** The rows of a dialog that offers something for a slot. */
export class Offers<R extends OfferRow> {
  private readonly rows: GradualRows<R['dataSource'], R>;
  private dots: readonly boolean[] = [];

  constructor(
    private readonly dialog: { m_pan_ChooseEquip: Panel; m_grp_ChooseEquip: StageNode },
    RowClass: new () => R,
  ) {
    this.rows = new GradualRows(dialog.m_grp_ChooseEquip, (dataSource, place) => {
      // The record is set before the row is handed over, because onAwake of a row may read it.
      const row = Object.assign(new RowClass(), { dataSource });
      row.showRed(this.dots[place] ?? false);
      return row;
    });
  }

  show(records: readonly R['dataSource'][]): void {
    const { m_pan_ChooseEquip: panel } = this.dialog;
    // The old dots belong to the previous list and would otherwise light new rows at the same
    // places.
    this.dots = [];
    this.rows.show(records);
    panel.scrollTo(0, 0);
    noteWhenEmpty(panel, records.length === 0);
  }

  /** Rows that are still to come get theirs when they do. */
  showDots(dots: readonly boolean[]): void {
    this.dots = dots;
    this.rows.rows.forEach((row, i) => row.showRed(dots[i] ?? false));
  }
}
