import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { StageNode } from '../../platform/node/StageNode';
import { bindClickEvent } from '../../core/screen/binding';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import type { ItemData } from '../../rules/item/ItemData';
import type { ItemIcon } from './ItemIcon';

/** The slots of ordinary equipment. */
export const GENERAL_SLOTS = [
  slot.weapon,
  slot.clothes,
  slot.bracelet1,
  slot.ring1,
  slot.ring2,
  slot.bracelet2,
  slot.helmet,
  slot.necklace,
] as const;

export const SPIRIT_SLOTS = [
  slot.spiritWeapon,
  slot.spiritClothes,
  slot.spiritHelmet,
  slot.spiritNecklace,
  slot.spiritBracelet,
  slot.spiritParalysisRing,
] as const;

/** Pages name the cells of their slots by part. */
type Cells<P extends number> = { readonly [M in `m_equip${P}`]: ItemIcon };

/** A dot for each slot. */
export type SlotDots = readonly { part: number; red: boolean }[];

interface Options {
  /** Whether pieces show the effect of their quality. */
  showsEffects?: boolean;
  /** Whether a tap counts as the one that a guide waits for. */
  tellsGuide?: boolean;
  /** Which of the cells' two red dots `mark` sets. */
  dot?: 'm_red0' | 'm_red1';
}

/** The equipment slots around a page, of which one is chosen. */
export class SlotPanel<P extends number> {
  private readonly cells: ReadonlyMap<number, ItemIcon>;
  private readonly showsEffects: boolean;
  private readonly dot: NonNullable<Options['dot']>;
  private _chosen: number | undefined;

  /** A tap on the slot that is already chosen does not call back. */
  constructor(
    page: Cells<P>,
    parts: readonly P[],
    readonly box: StageNode,
    private readonly tapped: (part: number) => void,
    { showsEffects = false, tellsGuide = true, dot = 'm_red0' }: Options = {},
  ) {
    this.cells = new Map(parts.map((part) => [part, page[`m_equip${part}`]]));
    this.showsEffects = showsEffects;
    this.dot = dot;
    if (tellsGuide) bindClickEvent(box, this, this.onTap);
    else box.on('click', this, this.onTap);
  }

  private onTap({ target }: PointerNotice): void {
    for (const [part, cell] of this.cells) {
      if (part !== this._chosen && cell.contains(target)) this.tapped(part);
    }
  }

  /** The chosen slot has a pulsing frame. */
  get chosen(): number | undefined {
    return this._chosen;
  }
  set chosen(part: number | undefined) {
    const old = this._chosen;
    this._chosen = part;
    for (const changed of new Set([old, part])) this.redraw(changed);
  }

  /** Shows a slot's piece. Its red dot stays until new dots are set. */
  show(part: number, data: ItemData): void {
    const cell = this.cells.get(part);
    if (!cell) return;
    data.m_showEffect &&= this.showsEffects;
    data[this.dot] = cell.dataSource?.[this.dot] ?? false;
    cell.dataSource = data;
    this.redraw(part);
  }

  mark(dots: SlotDots): void {
    for (const { part, red } of dots) {
      const data = this.cells.get(part)?.dataSource;
      if (data) data[this.dot] = red;
      this.redraw(part);
    }
  }

  /** The middle of a slot on the stage. */
  middleOf(part: number): readonly [x: number, y: number] {
    const cell = this.cells.get(part)!;
    const { x, y } = cell.toStage({ x: cell.width / 2, y: cell.height / 2 });
    return [x, y];
  }

  private redraw(part: number | undefined): void {
    const cell = part === undefined ? undefined : this.cells.get(part);
    if (!cell?.dataSource) return;
    cell.dataSource.m_select = cell.dataSource.m_selectAni = part === this._chosen;
    cell.refreshView();
  }
}
