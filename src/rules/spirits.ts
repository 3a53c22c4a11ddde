import { heroEquipIndexKey as slot } from '../defs/enums/equipment';
import type { Pairs } from '../defs/tables/cells';
import { id_c_open } from '../defs/tables/rowIds';

export interface SpiritValue {
  id: number;
  value: number;
  factor: number;
  /** Among all factors of the piece, also those without a base. */
  place: number;
}

/** A spirit's properties: the base values of its template times the factors of the piece. */
export function spiritValues(bases: Pairs | undefined, factors: Pairs | null | undefined): SpiritValue[] {
  return (factors ?? []).flatMap(([id, factor], place) => {
    const base = bases?.find(([property]) => property === id);
    return base ? [{ id, value: Math.floor(base[1] * factor), factor, place }] : [];
  });
}

/** Bracelet and ring open together. */
export const spiritOpening = (part: number): number =>
  Math.min(id_c_open.spiritWeapon + part - slot.spiritWeapon, id_c_open.spiritBraceletAndRing);

/** Why a slot whose condition is not met stays locked. */
export const spiritRefusal = (part: number) => (part < slot.spiritBracelet ? 'nonstandard' : 'NoLvlOpen');
