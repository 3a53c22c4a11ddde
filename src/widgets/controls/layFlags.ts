import { prop_PointEntity as dot } from '../../defs/models/pointEntity';

/** Writes red-dot flags into the records of a list by position, and redraws those cells. A boolean is the cell's first dot. */
export function layFlags(list: List, flags: readonly (boolean | object)[]): void {
  flags.slice(0, list.length).forEach((flag, index) => {
    const dots = typeof flag === 'boolean' ? { [dot.rd_default1]: flag } : flag;
    list.setRecord(index, Object.assign(list.recordAt(index) as object, dots));
  });
}
