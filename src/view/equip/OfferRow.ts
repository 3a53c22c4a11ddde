import { Panel } from '../../platform/controls/Panel';
import { StageNode } from '../../platform/node/StageNode';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { PieceRow } from './PieceRow';

/** A row with a button that puts its piece on, and a red dot when that is worth it. */
export abstract class OfferRow extends PieceRow {
  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [110, -5], parent: this.m_btn_Choose }]);
  }

  showRed(show: boolean): void {
    this.setupRedPoint(dot.rd_default1, show);
  }
}

/** Replaces the rows of a dialog that offers something for a slot. */
export function showOffers<R extends OfferRow>(
  dialog: { m_pan_ChooseEquip: Panel; m_grp_ChooseEquip: StageNode },
  RowClass: new () => R,
  records: readonly R['dataSource'][],
): R[] {
  dialog.m_grp_ChooseEquip.destroyChildren();
  dialog.m_pan_ChooseEquip.scrollTo(0, 0);
  noteWhenEmpty(dialog.m_pan_ChooseEquip, records.length === 0);
  return records.map((dataSource) =>
    dialog.m_grp_ChooseEquip.add(Object.assign(new RowClass(), { dataSource })),
  );
}
